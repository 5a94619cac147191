import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { fakeFruit } from '../../../../test/fakeFruit';
import { slideOnto } from '../../../../test/finger';
import { AuthContext } from '../../../contexts/AuthContext';
import { FruitListItem } from './FruitListItem';

it.each([
  { does: 'takes a fruit that the player has', owned: true, presses: 1 },
  { does: 'buys none', owned: false, presses: 0 },
])('a finger that slides on $does', ({ owned, presses }) => {
  const onPressFruit = vi.fn();
  render(
    <AuthContext value={fakeAuth()}>
      <FruitListItem
        kitchenFruit={fakeFruit({ owned })}
        width={50}
        height={50}
        slideOn
        onPressFruit={onPressFruit}
        onMoveFruit={() => {}}
        onReleaseFruit={() => {}}
        isAskedFor={() => false}
      />
    </AuthContext>,
  );
  slideOnto(screen.getByLabelText('Strawberry'));
  expect(onPressFruit).toHaveBeenCalledTimes(presses);
});
