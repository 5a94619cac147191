import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { hasRoute, useGo } from '../../kit/navigation';
import { Reports } from '../../platform/reports';
import { ButtonColumn } from './ButtonColumn';
import { HOME_BUTTON_FONT_SIZE } from './buttonSizes';
import { FreeToolTip } from './FreeToolTip';
import { type Feature, isOn, LEFT_FEATURES, labelOf, RIGHT_FEATURES } from './features';
import { HomeButton } from './HomeButton';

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

  const buttonOf = (feature: Feature) => {
    const entry = homeButtonInfo[feature.key];
    const isDull = feature.key === 'tycoonGame' && userInfo.userStage.stageId === 1;
    return (
      <HomeButton
        key={feature.key}
        {...marksOf(feature.key)}
        picture={(isDull && entry?.inactiveImagePath) || entry?.imagePath || ''}
        text={labelOf(feature)}
        numOfLines={feature.lines}
        fontSize={feature.lines ? 0.86 * HOME_BUTTON_FONT_SIZE : undefined}
        onPress={() => openFeature(feature)}
      />
    );
  };
  const shown = (features: readonly Feature[]) =>
    features.filter((feature) => isOn(feature, homeButtonInfo)).map(buttonOf);

  return (
    <>
      <ButtonColumn side="left">{shown(LEFT_FEATURES)}</ButtonColumn>
      <ButtonColumn side="right">
        {hasRoute('Shop') && (
          <HomeButton
            {...marksOf('decor')}
            picture={ImageAssets.shopButtonIcon}
            text={Translator.t('DecorateIconText')}
            onPress={() => go.to('Shop', {})}
          />
        )}
        {hasRoute('InappPurchase') && (
          <HomeButton
            {...marksOf('inAppPurchase')}
            picture={ImageAssets.shopIcon}
            text={Translator.t('Shop')}
            onPress={() => {
              Reports.event('open_inapp_purchase', { place_type: 'direct_tap' });
              go.to('InappPurchase', {});
            }}
          >
            <FreeToolTip />
          </HomeButton>
        )}
        {shown(RIGHT_FEATURES)}
        {homeButtonInfo.attendanceEvent && (
          <HomeButton
            {...marksOf('attendanceEvent')}
            picture={homeButtonInfo.attendanceEvent.imagePath}
            text={Translator.t('AttendanceEventIcon')}
            onPress={openBoard}
          />
        )}
      </ButtonColumn>
    </>
  );
};
