import { View } from 'react-native';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { ThemeColors } from '../../kit/ThemeColors';
import { StrokeText } from '../../kit/widgets/StrokeText';
import { LobbyButton } from '../../play/arcade/LobbyButton';

interface Props {
  text: string;
  fontSize: number;
  width: number;
  height: number;
  onPress: () => unknown;
}

/** The wide button that leads on in the photo chase. */
export const PhotoButton = ({ text, fontSize, width, height, onPress }: Props) => (
  <LobbyButton
    source={ImageAssets.catchButton}
    fit="fill"
    onPress={onPress}
    style={{ width, height }}
  >
    <View style={{ marginBottom: 0.1 * height }}>
      <StrokeText
        text={text}
        fontSize={fontSize}
        fontFamily={Translator.t('font')}
        color={ThemeColors.white}
        strokeColor="#2F6FC4"
        strokeWidth={1.6}
        align="center"
        numberOfLines={1}
        width={0.8 * width}
      />
    </View>
  </LobbyButton>
);
