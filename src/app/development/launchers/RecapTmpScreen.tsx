import { useEffect } from 'react';
import { RecapAPI } from '../../../api/RecapAPI';
import { Translator } from '../../../i18n/Translator';
import { useGo } from '../../../kit/navigation';
import { ThemeColors } from '../../../kit/ThemeColors';
import { createRaceData } from '../../../screens/Recap/race/raceData';
import { sampleAward } from '../../../screens/Recap/sampleAward';
import { Launcher } from './Launcher';
import { ScreenBtn } from './ScreenBtn';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    RecapTmp: undefined;
  }
}

const ask = () => RecapAPI.postRecapAward({ languageCode: Translator.locale });

/** A player who has finished no show gets the sample's award. */
const askAward = async () => {
  const { userRecapAward, characterRewarded = false, chatTypes = [] } = await ask();
  const award = userRecapAward ? { userRecapAward, characterRewarded } : sampleAward;
  return { award, chatTypes };
};

export const RecapTmpScreen = () => {
  const go = useGo();
  useEffect(() => {
    ask().catch(console.error);
  }, []);

  const screens = {
    // It asks by itself.
    RecapIntro: () => go.to('RecapIntro'),
    RecapAnimation: async () => {
      const { award, chatTypes } = await askAward();
      return go.to('RecapAnimation', { ...award, raceData: createRaceData(), chatTypes });
    },
    RecapResult: async () => go.to('RecapResult', (await askAward()).award),
    RecapShare: async () => go.to('RecapShare', (await askAward()).award),
  };
  return (
    <Launcher title="This screen is for testing the recap feature.">
      {Object.entries(screens).map(([name, onPress]) => (
        <ScreenBtn key={name} label={name} color={ThemeColors.green} onPress={onPress} />
      ))}
    </Launcher>
  );
};
