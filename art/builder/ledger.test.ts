// @vitest-environment node
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { Order } from './job.ts';
import { openLedger } from './ledger.ts';

test('what an earlier build made is known, unless that was broken off, a power cut came, or nobody wants it any more', () => {
  const folder = mkdtempSync(join(tmpdir(), 'ledger-'));
  const order = (file: string): Order => ({ file, print: 'new', recipe: '', maker: '', cost: 0 });
  const names = ['done', 'begun anew', 'emptied', 'unwanted'] as const;
  const orders = names.map(order);
  const first = openLedger(folder, 'files');
  for (const one of orders) {
    writeFileSync(join(folder, one.file), one.file);
    first.add(one);
  }
  openLedger(folder, 'files').forget(order('begun anew'));
  writeFileSync(join(folder, 'emptied'), '');

  openLedger(folder, 'files').prune(new Set(names.slice(0, -1)));
  const later = openLedger(folder, 'files');
  expect(orders.map(later.has)).toEqual([true, false, false, false]);
  expect(existsSync(join(folder, 'unwanted'))).toBe(false);
  rmSync(folder, { recursive: true });
});
