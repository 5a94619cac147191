import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { FilledTray } from '../../../api/LunchInfo';
import { SkyView } from '../../../engine/SkyView';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { useParameters } from '../../../kit/navigation';
import { Reports } from '../../../platform/reports';
import { useLoop } from '../../../platform/useLoop';
import { createHaunts } from '../../../play/show/effects/createHaunting';
import { EffectsBehind } from '../../../play/show/effects/EffectsBehind';
import { GaugeCmp } from '../../../play/show/gauge/GaugeCmp';
import { gaugeStyleOf } from '../../../play/show/gauge/GaugeStyle';
import { DUSK } from '../../../play/show/useAnsweredShow';
import { FoodMoverCmp } from '../../../play/table/FoodMoverCmp';
import { TableScene } from '../../../play/table/TableScene';
import { useIsChristmas } from '../useIsChristmas';
import { LunchFoodCmp } from './LunchFoodCmp';
import { CloudSeat, DeskCmp, LunchTrayCmp, RainbowSky } from './Scenery';
import { useLunchShow } from './useLunchShow';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    LunchEating: FilledTray;
  }
}

/** Above the bunting, and beside the streamer. */
const HAUNTS = createHaunts(
  [
    [0.2, 0.35, 0.5],
    [0.15, 0.38, 0.62, 0.9],
  ],
  [
    [0.2, 0.25, 0.35, 0.2],
    [0.1, 0.2, 0.5, 0.7, 0.9],
  ],
);

/** In rainbow hour nobody needs a chair. */
const FLOAT = {
  duration: 7000,
  isEven: true,
  steps: [
    { at: 0 },
    { at: 0.3, y: -0.015 * SCREEN_HEIGHT, rotation: 3 },
    { at: 0.5, y: -0.025 * SCREEN_HEIGHT },
    { at: 0.7, y: -0.015 * SCREEN_HEIGHT, rotation: -3 },
    { at: 1 },
  ],
};

const RAINBOW_GAUGE = {
  track: ImageAssets.rainbowGaugeBg,
  fill: ImageAssets.rainbowGauge,
  flash: ImageAssets.rainbowGaugeEffect,
};

/** The tray is eaten before the camera. */
export const LunchEatingScreen = () => {
  const tray = useParameters('LunchEating');
  const { lunchSchool: school } = tray.lunchInfo;
  const isChristmas = useIsChristmas();
  const show = useLunchShow(tray);
  const { table, course, isRainbow } = show;
  const isRainbowTime = course !== 'tray';
  const float = useLoop(isRainbowTime && FLOAT);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a show opens once
  useEffect(() => {
    Reports.attribution('Lunch_Eating_Enter', { action: isChristmas ? 'lunch-christmas2' : '' });
  }, []);

  return (
    <TableScene
      show={show}
      title={school.lunchLiveTitleText}
      background={school.eatingBgImage}
      behind={
        <>
          <RainbowSky isRainbowTime={isRainbowTime} />
          <EffectsBehind effects={table.effects} haunts={HAUNTS} />
        </>
      }
      // A rainbow tray has brought its music along.
      music={isRainbow ? undefined : school.eatingBgMusic}
      question={school.lunchExitMessageText}
      animStyle={isRainbowTime ? float : undefined}
      experiment="image_improvement_lunch_eating"
      dusk={{ from: 'result', duration: DUSK }}
    >
      {isRainbow && <CloudSeat isRainbowTime={isRainbowTime} animStyle={float} />}
      <DeskCmp picture={school.eatingDeskImage} isRainbowTime={isRainbowTime} />
      <LunchTrayCmp
        picture={school.trayImage}
        isRainbowTray={isRainbow}
        isRainbowTime={isRainbowTime}
      />
      {show.foods.map(
        (one) =>
          one.isTreat === (course === 'treats') && (
            <LunchFoodCmp
              key={one.index}
              table={table}
              one={one}
              isOpen={show.phase === 'play'}
              isWaiting={show.isLastLeft(one)}
              isLeaving={isRainbowTime}
            />
          ),
      )}
      <SkyView sky={show.stars} style={styles.stars} />
      <FoodMoverCmp table={table} hand={table.hand} />
      <GaugeCmp
        gauge={show.gauge}
        look={{ ...gaugeStyleOf(school), pictures: isRainbow ? RAINBOW_GAUGE : undefined }}
      />
    </TableScene>
  );
};

const styles = StyleSheet.create({ stars: { zIndex: 12 } });
