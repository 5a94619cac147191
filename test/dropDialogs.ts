const open: (() => void)[] = [];
let isWatching = false;

/** Screens share one line of dialogs. From here on it is known who stands in it. */
export const watchDialogs = async () => {
  if (isWatching || typeof document === 'undefined') return;
  isWatching = true;
  const { Dialogs } = await import('../src/platform/dialogs');
  const { show } = Dialogs;
  Dialogs.show = (dialog) => {
    const close = show(dialog);
    open.push(close);
    return close;
  };
};

/** A dialog that one test file leaves unanswered would stand before those of the next. */
export const dropDialogs = () => {
  for (const close of open.splice(0)) close();
};
