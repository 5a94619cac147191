import { useEffect, useSyncExternalStore } from 'react';
import { Back } from './back';
import type * as Contract from './contract';
import { DIALOG_MASCOT, DialogCard } from './DialogCard';
import { Listeners } from './Listeners';
import { Pictures } from './pictures';

interface Open {
  id: number;
  dialog: Contract.Dialog;
}

const changes = new Listeners();
let waiting: readonly Open[] = [];
let count = 0;

/** Whatever closes a dialog, only the first thing runs. */
const close = (id: number, then?: () => void) => {
  if (!waiting.some((open) => open.id === id)) return;
  waiting = waiting.filter((open) => open.id !== id);
  changes.tell();
  then?.();
};

export const Dialogs: Contract.Dialogs = {
  show(dialog) {
    const id = ++count;
    waiting = [...waiting, { id, dialog }];
    changes.tell();
    return () => close(id);
  },
};

const Current = ({ id, dialog }: Open) => {
  const { title, message, buttons = [], onDismiss } = dialog;
  const dismiss = () => onDismiss && close(id, onDismiss);

  useEffect(
    () =>
      Back.handle(() => {
        if (onDismiss) close(id, onDismiss);
        return true;
      }),
    [id, onDismiss],
  );

  return (
    <DialogCard
      title={title}
      message={message}
      buttons={(buttons.length > 0 ? buttons : [{ text: 'OK' }]).map((button) => ({
        ...button,
        onPress: () => close(id, button.onPress),
      }))}
      onPressBeside={dismiss}
    />
  );
};

const subscribe = (onChange: () => void) => changes.add(onChange);

export const useIsDialogOpen = () => useSyncExternalStore(subscribe, () => waiting.length > 0);

/** Mounted last inside the stage, so that dialogs lie above everything, one after the other. */
export const DialogLayer = () => {
  const [first] = useSyncExternalStore(subscribe, () => waiting);
  // Most are about a dead line, which brings none.
  useEffect(() => Pictures.ahead([DIALOG_MASCOT]), []);
  return first ? <Current key={first.id} {...first} /> : null;
};
