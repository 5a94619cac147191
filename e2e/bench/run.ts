/**
 * `npm run bench [NAME]`: speed as it would be on a cheap phone. Figures of one run are compared with
 * each other, never with those of another machine. Nothing here can fail a test.
 */
import { readdirSync } from 'node:fs';
import { launchChromium } from '../chromium.ts';
import { serve } from '../serve.ts';
import type { Measurement, Row } from './measure.ts';

const [only = ''] = process.argv.slice(2);
const names = readdirSync(import.meta.dirname).filter((file) => file.endsWith('.bench.ts'));

const verdict = ({ value, most = Infinity, least = -Infinity }: Row): string => {
  if (most === Infinity && least === -Infinity) return '';
  const bar = most === Infinity ? `at least ${least}` : `at most ${Number(most.toFixed(2))}`;
  return `${value <= most && value >= least ? '✓' : '✗'} ${bar}`;
};

const browser = await launchChromium();
const server = await serve({ BUILD: 'bench' });
try {
  for (const file of names.filter((name) => name.includes(only)).sort()) {
    const { default: measurement } = (await import(`./${file}`)) as { default: Measurement };
    console.log(`\n${measurement.name}`);
    for (const row of await measurement.run({ browser, address: server.address })) {
      const value = `${row.value.toFixed(2)} ${row.unit}`;
      console.log(`  ${row.what.padEnd(48)} ${value.padEnd(14)} ${verdict(row)}`);
    }
  }
} finally {
  await server.remove();
  await browser.close();
}
