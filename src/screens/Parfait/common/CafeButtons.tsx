import { QuestTaskArea } from '../../../api/enums';
import type { ParfaitInfo } from '../../../api/ParfaitInfo';
import { ExitButton } from '../../../kit/widgets/ExitButton';
import { Fade } from '../../../kit/widgets/Fade';
import { useLeaving } from '../../../play/result/useLeaving';
import { LiveContainer } from '../../../play/store/LiveContainer';

interface Props {
  info: ParfaitInfo;
  /** The streamer comes and goes with the glass. */
  isHere?: boolean;
  /** While a quest asks for something that is here. */
  onPressQuest?: () => void;
}

/** The way out, and the streamer, who watches. */
export const CafeButtons = ({ info, isHere = true, onPressQuest }: Props) => {
  const askToLeave = useLeaving(info.parfaitTheme.parfaitExitMessageText);
  return (
    <>
      <ExitButton onPress={askToLeave} />
      <Fade isShown={isHere} duration={300}>
        <LiveContainer
          isExcited
          area={onPressQuest && QuestTaskArea.parfait}
          onPressQuest={onPressQuest}
        />
      </Fade>
    </>
  );
};
