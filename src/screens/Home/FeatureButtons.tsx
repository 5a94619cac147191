import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { useGo } from '../../kit/navigation';
import { Reports } from '../../platform/reports';
import { ButtonColumn } from './ButtonColumn';
import { FreeToolTip } from './FreeToolTip';
import { type Feature, isOn, LEFT_FEATURES, labelOf, RIGHT_FEATURES } from './features';
import type { HomeButtonProps } from './HomeButton';

interface FeatureButtonsProps {
  openFeature: (feature: Feature) => void;
  openBoard: () => unknown;
}

/** Both columns: what can be done beside the live show. */
export const FeatureButtons = ({ openFeature, openBoard }: FeatureButtonsProps) => {
  const { homeButtonInfo, userInfo } = useAuth();
  const go = useGo();
  const marksOf = (key: Feature['key']) => {
    const entry = homeButtonInfo[key];
    return { isNew: entry?.isNew, isBeating: entry?.pulseAnimation };
  };

  const buttonOf = (feature: Feature): HomeButtonProps => {
    const entry = homeButtonInfo[feature.key];
    const isDull = feature.key === 'tycoonGame' && userInfo.userStage.stageId === 1;
    return {
      ...marksOf(feature.key),
      picture: (isDull && entry?.inactiveImagePath) || entry?.imagePath || '',
      text: labelOf(feature),
      onPress: () => openFeature(feature),
    };
  };
  const shown = (features: readonly Feature[]) =>
    features.filter((feature) => isOn(feature, homeButtonInfo)).map(buttonOf);

  const shops: HomeButtonProps[] = [
    {
      ...marksOf('decor'),
      picture: ImageAssets.shopButtonIcon,
      text: Translator.t('DecorateIconText'),
      onPress: () => go.to('Shop', {}),
    },
    {
      ...marksOf('inAppPurchase'),
      picture: ImageAssets.shopIcon,
      text: Translator.t('Shop'),
      onPress: () => {
        Reports.event('open_inapp_purchase', { place_type: 'direct_tap' });
        go.to('InappPurchase', {});
      },
      children: <FreeToolTip />,
    },
  ];
  const { attendanceEvent } = homeButtonInfo;
  const stampBoard: HomeButtonProps | undefined = attendanceEvent && {
    ...marksOf('attendanceEvent'),
    picture: attendanceEvent.imagePath,
    text: Translator.t('AttendanceEventIcon'),
    onPress: openBoard,
  };

  return (
    <>
      <ButtonColumn side="left" buttons={shown(LEFT_FEATURES)} />
      <ButtonColumn
        side="right"
        buttons={[...shops, ...shown(RIGHT_FEATURES), ...(stampBoard ? [stampBoard] : [])]}
      />
    </>
  );
};
