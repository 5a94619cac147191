import { expect, it, vi } from 'vitest';
import { SugarWaterStack, SugarWaterStackStatus } from './SugarWaterStack';
import { POT } from './syrupLayout';

const openPot = () => {
  const on = { enoughSugar: vi.fn(), potFull: vi.fn() };
  return { on, level: new SugarWaterStack(on) };
};

it('rises while something is poured, and adds the pours up', () => {
  const { on, level } = openPot();
  level.update(5000);
  expect(level.height).toBeCloseTo(0.06 * POT.height);
  level.sugarGoUp();
  level.update(1200);
  level.stop();
  level.update(5000);
  level.sugarGoUp();
  level.update(1200);
  expect(on.enoughSugar).not.toHaveBeenCalled();
  level.update(60);
  expect(on.enoughSugar).toHaveBeenCalledOnce();
  expect(level.status).toBe(SugarWaterStackStatus.SugarCompleted);
});

it('stops at each mark, however long a frame was, and stands on the pot', () => {
  const { on, level } = openPot();
  level.sugarGoUp();
  level.update(60_000);
  expect(level.height).toBeCloseTo(0.62 * POT.height);
  level.waterGoUp();
  level.update(60_000);
  level.update(60_000);
  expect(level.height).toBeCloseTo(POT.height);
  expect(level.y + level.height / 2).toBeCloseTo(POT.height);
  expect(on.potFull).toHaveBeenCalledOnce();
});
