import type { CategorizeGameInfo } from '../../api/CategorizeGameAPI';
import { ActorCmp } from '../../engine/ActorCmp';
import type { SideButton } from './SideButton';

interface Props {
  button: SideButton;
  info: CategorizeGameInfo;
}

/** A side's button, and above it the dolls that belong there. */
export const SideButtonCmp = ({ button, info }: Props) => {
  const { side, arrow, icons } = button;
  const { uiResources, poppingTimeCharacter } = info;
  const kinds = info[`${side}CategorizeGameCharacters`];
  return (
    <>
      {icons.map((icon, i) => (
        <ActorCmp
          key={kinds[i]?.normalImage}
          actor={icon}
          pictures={{
            kind: kinds[i]?.normalImage ?? '',
            golden: poppingTimeCharacter.normalImage,
          }}
        />
      ))}
      <ActorCmp
        actor={arrow}
        pictures={{
          idle: uiResources[`${side}Button`],
          pressed: uiResources[`${side}ButtonActive`],
        }}
      />
    </>
  );
};
