import { GrillContainerType } from '../../../api/enums';
import type { GrillContainerData, GrillInfo } from '../../../api/GrillInfo';
import { addEulReul } from '../../../i18n/particles';
import { Translator } from '../../../i18n/Translator';
import { Reports } from '../../../platform/reports';
import { UnlockedFoods } from '../../../play/counter/UnlockedFoods';
import { nameOf } from './grillStands';

interface Props {
  info: GrillInfo;
  unlocked: readonly GrillContainerData[];
  scrollTo: (containerId: number) => void;
}

/** What the last show has opened, one after the other. */
export const NewFoods = ({ info, unlocked, scrollTo }: Props) => {
  const places = info.grillTheme.grillStands.flatMap(({ grillPlacements }) => grillPlacements);
  const ratioOf = ({ id }: GrillContainerData) => {
    const place = places.find(({ grillContainer }) => grillContainer.id === id);
    return place?.width && place.height ? place.width / place.height : 1;
  };
  return (
    <UnlockedFoods
      foods={unlocked.map((container) => ({
        id: container.id,
        picture: container.containerImage,
        ratio: ratioOf(container),
        text: Translator.t('GrillIngredientUnlock', {
          ingredientName: addEulReul(nameOf(container.grillFood)),
        }),
      }))}
      onConfirm={(id) =>
        Reports.attribution('Camping_unlock_popup', {
          action: 'camping',
          label: unlocked.find((container) => container.id === id)?.grillFood.name ?? '',
        })
      }
      onEnd={() => {
        const last = unlocked.filter(({ type }) => type === GrillContainerType.NORMAL).at(-1);
        if (last) scrollTo(last.id);
      }}
    />
  );
};
