import { StyleSheet, View } from 'react-native';
import type { GlacetteTheme, KitchenFruit } from '../../api/KitchenInfo';
import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { useParameters } from '../../kit/navigation';
import { DeskPicture } from '../../play/room/DeskPicture';
import { HomeBackground } from '../../play/room/HomeBackground';
import { BubbleChat } from '../../play/show/chat/BubbleChat';
import { useAskToQuit } from '../../play/show/useAskToQuit';
import { LiveShow } from './LiveShow';
import type { ShowSettings } from './ShowSettings';
import { useShowSetUp } from './useShowSetUp';

declare module '../../kit/navigation' {
  interface RouteParameters {
    /** The skewer in the order in which it was threaded; an empty one opens a gift link. */
    GlacetteEating: {
      fruitList: readonly KitchenFruit[];
      selectedTheme: GlacetteTheme | null;
    };
  }
}

const SETTINGS: ShowSettings = {
  sticks: { x: 0.15, apart: 0.16, y: 0.65 },
  cooldown: 1000,
  sponsorWaits: 5000,
  question: { limit: 5, firstDay: 1, ownType: -1 },
  createChat: (lines, isAnswering, till) => new BubbleChat(lines, isAnswering, till),
};

/** The live stream on which five copies of a skewer are eaten. */
export const GlacetteEatingScreen = () => {
  const { fruitList, selectedTheme } = useParameters('GlacetteEating');
  const show = useShowSetUp(fruitList, SETTINGS);
  useBackHandler(useAskToQuit());
  if (!show) {
    return (
      <View style={StyleSheet.absoluteFill}>
        <HomeBackground />
        <DeskPicture />
      </View>
    );
  }
  return <LiveShow {...show} settings={SETTINGS} selectedTheme={selectedTheme} />;
};
