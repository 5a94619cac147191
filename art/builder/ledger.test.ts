// @vitest-environment node
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { Order } from './job.ts';
import { openLedger } from './ledger.ts';

test('what an earlier build made is known, unless it was broken off or nobody wants it any more', () => {
  const folder = mkdtempSync(join(tmpdir(), 'ledger-'));
  const order = (file: string): Order => ({ file, print: 'new', recipe: '', maker: '', cost: 0 });
  const [done, begun, unwanted] = [order('done'), order('begun anew'), order('unwanted')];
  const first = openLedger(folder, 'files');
  for (const one of [done, begun, unwanted]) {
    writeFileSync(join(folder, one.file), '');
    first.add(one);
  }
  openLedger(folder, 'files').forget(begun);

  openLedger(folder, 'files').prune(new Set([done.file, begun.file]));
  const later = openLedger(folder, 'files');
  expect([done, begun, unwanted].map(later.has)).toEqual([true, false, false]);
  expect(existsSync(join(folder, unwanted.file))).toBe(false);
  rmSync(folder, { recursive: true });
});
