import { MiniMartAPI } from '../../../api/MiniMartAPI';
import type { MiniMartFood, MiniMartInfo } from '../../../api/MiniMartInfo';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo } from '../../../kit/navigation';
import { tell } from '../../../kit/utils/tell';
import { Launcher } from './Launcher';
import { ScreenBtn } from './ScreenBtn';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    MiniMartTmp: undefined;
  }
}

const SNACK = 1;

interface Basket {
  miniMartInfo: MiniMartInfo;
  miniMartFoods: MiniMartFood[];
}

export const MiniMartTmpScreen = () => {
  const go = useGo();
  const motions = useAuth().userInfo.userPet?.pet.petMotions;

  /** With five of the same. */
  const open = (show: (basket: Basket) => unknown) => async () => {
    const petMotionIds = motions?.map(({ id }) => id);
    const { miniMartInfo } = await MiniMartAPI.getMiniMartInfo({ petMotionIds });
    const snack = miniMartInfo.miniMartStands
      .flatMap(({ miniMartPlacements }) => miniMartPlacements)
      .map(({ miniMartContainer }) => miniMartContainer.miniMartFood)
      .find((food) => food?.id === SNACK);
    if (!snack) return tell(`No mini mart food ${SNACK} found`);
    return show({ miniMartInfo, miniMartFoods: Array.from({ length: 5 }, () => snack) });
  };

  return (
    <Launcher title="MiniMartTmpScreen">
      <ScreenBtn label="MiniMartStandScreen" onPress={() => go.to('MiniMartStand')} />
      <ScreenBtn
        label="MiniMartCheckoutScreen"
        onPress={open((basket) => go.to('MiniMartCheckout', basket))}
      />
      <ScreenBtn
        label="MiniMartEatingScreen"
        onPress={open((basket) => go.to('MiniMartEating', basket))}
      />
      <ScreenBtn
        label="MiniMartResultScreen"
        onPress={open((basket) =>
          go.to('MiniMartResult', { ...basket, numOfViewers: 286_509_483 }),
        )}
      />
    </Launcher>
  );
};
