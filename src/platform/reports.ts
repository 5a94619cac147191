import type * as Contract from './contract';

const KEPT = 200;

const kept: { kind: string; name: string; attributes?: Record<string, unknown> }[] = [];

const keep = (kind: string, name: string, attributes?: Record<string, unknown>) => {
  kept.push({ kind, name, attributes });
  if (kept.length > KEPT) kept.shift();
};

// Many rules of what is reported can only be checked here.
if (process.env.EXPO_PUBLIC_TOOLS) Object.assign(globalThis, { __reports: kept });

/** Nothing leaves the device while no analytics service is set up. */
export const Reports: Contract.Reports = {
  event: (name, attributes) => keep('event', name, attributes),
  attribution: (name, attributes) => keep('attribution', name, attributes),
  setUser: (uid) => keep('user', String(uid)),
  crash: (error, where) => keep('crash', String(error), { where }),
};
