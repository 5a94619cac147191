import { QuestTaskArea, SHOP_TAB_ID } from '../../../api/enums';
import { useAuth } from '../../../contexts/AuthContext';
import { useGo } from '../../../kit/navigation';
import { type Feature, featureOfQuest } from '../features';

const SHOP_TABS: { [Area in QuestTaskArea]?: SHOP_TAB_ID } = {
  [QuestTaskArea.character]: SHOP_TAB_ID.clothes,
  [QuestTaskArea.background]: SHOP_TAB_ID.background,
  [QuestTaskArea.desk]: SHOP_TAB_ID.table,
  [QuestTaskArea.deskItem]: SHOP_TAB_ID.deskItem,
  [QuestTaskArea.pet]: SHOP_TAB_ID.pet,
};

interface Ways {
  startLive: () => Promise<unknown>;
  openNames: () => void;
  openCollab: () => void;
  openFeature: (feature: Feature) => void;
}

/** Where the steps of the quest are done. */
export const useQuestRedirect = ({ startLive, openNames, openCollab, openFeature }: Ways) => {
  const { homeButtonInfo } = useAuth();
  const go = useGo();
  return (area: QuestTaskArea): unknown => {
    const initialTab = SHOP_TABS[area];
    if (initialTab !== undefined) return go.to('Shop', { initialTab });
    if (area === QuestTaskArea.glacette) return startLive();
    if (area === QuestTaskArea.setProfile) return openNames();
    if (area === QuestTaskArea.collab) return openCollab();
    const feature = featureOfQuest(area, homeButtonInfo);
    return feature && openFeature(feature);
  };
};
