import { StyleSheet, View } from 'react-native';
import type { GlacetteTheme } from '../../api/KitchenInfo';
import { ImageAssets } from '../../kit/ImageAssets';
import { Fade } from '../../kit/widgets/Fade';
import { Picture } from '../../platform/pictures';

interface KitchenBackgroundProps {
  themes: readonly GlacetteTheme[];
  selectedTheme: GlacetteTheme | null;
}

export const KitchenBackground = ({ themes, selectedTheme }: KitchenBackgroundProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Picture source={ImageAssets.kitchenBackground} style={StyleSheet.absoluteFill} />
    {themes.map((theme) => (
      <Fade key={theme.kitchenScreen.background} isShown={theme === selectedTheme} duration={500}>
        <Picture source={theme.kitchenScreen.background} style={StyleSheet.absoluteFill} />
      </Fade>
    ))}
  </View>
);
