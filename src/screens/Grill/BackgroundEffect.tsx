import type { ComponentProps } from 'react';
import { GrillBackgroundEffectType } from '../../api/enums';
import type { GrillTheme } from '../../api/GrillInfo';
import { BackgroundEffectLayer } from '../../play/room/BackgroundEffectLayer';
import { Fireflies } from '../../play/room/Fireflies';
import { listOf } from '../../play/table/EdibleFood';

interface Props extends Omit<ComponentProps<typeof Fireflies>, 'pictures'> {
  theme: Pick<GrillTheme, 'backgroundEffectType' | 'backgroundEffectImages'>;
}

/** What flies about in the camp's air, over the parent. */
export const BackgroundEffect = ({ theme, ...fireflies }: Props) => {
  const pictures = listOf(theme.backgroundEffectImages);
  if (pictures.length === 0) return null;
  switch (theme.backgroundEffectType) {
    case GrillBackgroundEffectType.FIREFLY:
      return <Fireflies {...fireflies} pictures={pictures} />;
    case GrillBackgroundEffectType.SNOW:
      return <BackgroundEffectLayer imgPathList={pictures} />;
    default:
      return null;
  }
};
