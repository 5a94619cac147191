import { render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { fakeStoreFood } from '../../../../test/fakeStoreFood';
import { slideOnto } from '../../../../test/finger';
import { SCREEN_HEIGHT as H } from '../../../kit/layout';
import { PackageFoodCmp } from './PackageFoodCmp';
import { PackageFoodEntity } from './PackageFoodEntity';
import { LASER } from './tillLayout';

it('is read as soon as a finger slides onto its upper edge, which lifts it to the laser', () => {
  const onScan = vi.fn();
  const { container } = render(
    <PackageFoodCmp
      food={new PackageFoodEntity(0, fakeStoreFood())}
      isHint={false}
      onHold={() => {}}
      onScan={onScan}
      onScanned={() => {}}
    />,
  );
  const box = container.querySelector('[style*="touch-action"]') ?? container;
  slideOnto(box, [LASER.x, LASER.y + 0.1 * H]);
  expect(onScan).toHaveBeenCalledOnce();
});
