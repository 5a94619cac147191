import { QuestTaskArea } from '../../../api/enums';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { ExitButton } from '../../../kit/widgets/ExitButton';
import { useLeaving } from '../../../play/result/useLeaving';
import { LiveContainer } from '../../../play/store/LiveContainer';

interface Props {
  info: ParfaitInfo;
  /** While a quest asks for something that is here. */
  onPressQuest?: () => void;
}

/** The way out, and the streamer, who watches. */
export const CafeButtons = ({ info, onPressQuest }: Props) => {
  const askToLeave = useLeaving(info.parfaitTheme.parfaitExitMessageText);
  return (
    <>
      <ExitButton onPress={askToLeave} />
      <LiveContainer isExcited area={QuestTaskArea.parfait} onPressQuest={onPressQuest} />
    </>
  );
};
