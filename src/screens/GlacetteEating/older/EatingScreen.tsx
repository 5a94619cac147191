import { useRoute } from '@react-navigation/native';
import { CHAT_TYPE_ID } from '../../../api/enums';
import { useBlockBackNavigation } from '../../../kit/hooks/useBlockBackNavigation';
import type { RouteParameters } from '../../../kit/navigation';
import { LiveShow } from '../LiveShow';
import type { ShowSettings } from '../ShowSettings';
import { useShowSetUp } from '../useShowSetUp';
import { askReview } from './askReview';
import { PanelChat } from './PanelChat';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    /** As for GlacetteEating. */
    Eating: RouteParameters['GlacetteEating'];
  }
}

const SETTINGS: ShowSettings = {
  sticks: { x: 0.15, apart: 0.15, y: 0.58 },
  question: { limit: 3, firstDay: 3, ownType: CHAT_TYPE_ID.LIVE_START },
  createChat: (lines, isAnswering) => new PanelChat(lines, isAnswering),
  onLeave: askReview,
};

/** The live show as it was first. Only its own address leads here. */
export const EatingScreen = () => {
  const { fruitList, selectedTheme } = useRoute().params as RouteParameters['Eating'];
  const show = useShowSetUp(fruitList);
  useBlockBackNavigation();
  return show && <LiveShow {...show} settings={SETTINGS} selectedTheme={selectedTheme} />;
};
