import { StyleSheet } from 'react-native';
import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { PressableOpacity } from '../../kit/widgets/PressableOpacity';
import { Picture } from '../../platform/pictures';

/** Opens the card of the viewer's mission, which tells when there is none. */
export const MissionButton = ({ onPressButton }: { onPressButton: () => void }) => {
  const { userMission } = useAuth();
  const icon = userMission ? ImageAssets.missionIconActive : ImageAssets.missionIconInactive;
  return (
    <PressableOpacity
      accessibilityLabel={Translator.t('Mission')}
      onPress={onPressButton}
      style={styles.button}
    >
      <Picture source={icon} fit="contain" style={StyleSheet.absoluteFill} />
    </PressableOpacity>
  );
};

const styles = StyleSheet.create({ button: { width: 360 / 7, height: 60 } });
