import type { RedeemedItem } from '../../api/PromoCodeAPI';
import type { QuestTask } from '../../api/QuestAPI';
import { getLangaugeLabel } from '../../i18n/getLangaugeLabel';

/** The thing that a quest step pays. Undefined for money. */
export const thingIn = (task: QuestTask): RedeemedItem | undefined =>
  task.itemType === 'money' ? undefined : task[task.itemType];

/** The picture of a thing, which is named after its kind. */
export const pictureOf = ({ normalImage, thumbImage, imagePath }: RedeemedItem) =>
  normalImage ?? thumbImage ?? imagePath;

export const translationsOf = (thing: RedeemedItem) =>
  thing.characterTranslations ??
  thing.backgroundTranslations ??
  thing.deskTranslations ??
  thing.deskItemTranslations ??
  thing.petTranslations;

export const nameOf = (thing: RedeemedItem) => getLangaugeLabel(thing.name, translationsOf(thing));
