import type { CollabTheme } from '../../api/CollabAPI';
import { skinOf } from '../../play/skewer/syrup/skinOf';

/** The syrup station in the show's look. */
export const collabSkin = (theme: CollabTheme | null) =>
  skinOf(
    theme && {
      sugarScreen: {
        ...theme,
        background: theme.sugarBackground,
        gasStoveButtons: [theme.gasStoveButtonInactive, theme.gasStoveButtonActive],
      },
    },
  );
