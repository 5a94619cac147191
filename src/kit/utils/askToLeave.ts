import { Translator } from '../../i18n/Translator';
import type { Off } from '../../platform/contract';
import { Dialogs } from '../../platform/dialogs';
import { touches } from '../../platform/Touches';

export interface LeavingQuestion {
  title: string;
  yes?: 'Yes' | 'Quit' | 'Terminate';
  /** `goOn` is for a way out that keeps the screen. */
  leave: (goOn: () => void) => void;
  /** For what stands still meanwhile. */
  stay?: () => void;
}

type Step = () => void;

/** What has come due while the player thinks about it. */
let due: Step[] | undefined;

/** For the next step of a game: at once, or when a player who is asked whether to leave has chosen to stay. */
export const ifStaying = (step: Step): void => {
  if (due) due.push(step);
  else step();
};

/** Lets go of what a finger holds. All but the next step runs on meanwhile. */
export const askToLeave = ({ title, yes = 'Yes', leave, stay }: LeavingQuestion): Off => {
  touches.cancel();
  const steps: Step[] = [];
  due = steps;
  const end = () => {
    if (due === steps) due = undefined;
  };
  const goOn = () => {
    end();
    stay?.();
    for (const step of steps) step();
  };
  const close = Dialogs.show({
    title,
    buttons: [
      {
        text: Translator.t(yes),
        role: yes === 'Yes' ? undefined : 'destructive',
        onPress: () => {
          end();
          leave(goOn);
        },
      },
      { text: Translator.t('No'), role: 'cancel', onPress: goOn },
    ],
    onDismiss: goOn,
  });
  return () => {
    end();
    close();
  };
};
