import { StyleSheet } from 'react-native';
import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { useGo } from '../../kit/navigation';
import { PressableOpacity } from '../../kit/widgets/PressableOpacity';
import { Picture } from '../../platform/pictures';

/** The way to the store's shelf that takes secret codes. */
export const SecretCodeBanner = () => {
  const { homeButtonInfo } = useAuth();
  const go = useGo();
  const store = homeButtonInfo.miniMart ? 'MiniMartStand' : 'ConvenienceStand';
  return (
    <PressableOpacity
      accessibilityLabel={Translator.t('SecretCodeFieldPlaceholder')}
      onPress={() => go.replace(store, { goToSecretCode: true })}
    >
      <Picture source={ImageAssets.settingsSecretCodeBanner} fit="contain" style={styles.banner} />
    </PressableOpacity>
  );
};

const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 1179 / 374 } });
