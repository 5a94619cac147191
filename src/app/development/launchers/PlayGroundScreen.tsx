import { BasicEatingScreenBtn } from './BasicEatingScreenBtn';
import { Launcher } from './Launcher';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    PlayGround: undefined;
  }
}

export const PlayGroundScreen = () => (
  <Launcher title="Play Ground">
    <BasicEatingScreenBtn />
  </Launcher>
);
