import { expect, it } from 'vitest';
import type { ParfaitFood } from '../../../api/ParfaitFood';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { specialOf } from './specials';

const info = {
  parfaitStands: [
    ['', '{"parfaitContainerIds":[1,2,2]}'],
    ['torn {', '{"parfaitContainerIds":[1,2,3]}'],
  ].map((infos) => ({
    parfaitPlacements: infos.map((combinationInfo) => ({ parfaitContainer: { combinationInfo } })),
  })),
} as unknown as ParfaitInfo;

it.each([
  { ids: [2, 1, 2], special: '{"parfaitContainerIds":[1,2,2]}' },
  { ids: [3, 2, 1], special: '{"parfaitContainerIds":[1,2,3]}' },
  { ids: [1, 2], special: undefined },
  { ids: [1, 1, 2], special: undefined },
])('the foods of $ids are $special', ({ ids, special }) => {
  const foods = ids.map((parfaitContainerId) => ({ parfaitContainerId }) as ParfaitFood);
  expect(specialOf(info, foods)?.combinationInfo).toBe(special);
});
