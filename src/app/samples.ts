import type { RouteParameters } from '../kit/navigation';

type Sample<Parameters> = Parameters | (() => Promise<Parameters>);

/**
 * What the development list opens each screen with: ready-made parameters, or a function that
 * asks the server for them. Players' builds have none of it.
 */
export const samples: { [Name in keyof RouteParameters]-?: Sample<RouteParameters[Name]> } = {
  Home: undefined,
};
