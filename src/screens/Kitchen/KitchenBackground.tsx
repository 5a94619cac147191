import { StyleSheet, View } from 'react-native';
import type { GlacetteTheme } from '../../api/KitchenInfo';
import { ImageAssets } from '../../kit/ImageAssets';
import { Picture } from '../../platform/pictures';
import { ThemeLayer } from './ThemeLayer';

interface KitchenBackgroundProps {
  themes: readonly GlacetteTheme[];
  selectedTheme: GlacetteTheme | null;
}

export const KitchenBackground = ({ themes, selectedTheme }: KitchenBackgroundProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Picture source={ImageAssets.kitchenBackground} style={StyleSheet.absoluteFill} />
    {themes.map((theme) => (
      <ThemeLayer key={theme.kitchenScreen.background} isChosen={theme === selectedTheme}>
        <Picture source={theme.kitchenScreen.background} style={StyleSheet.absoluteFill} />
      </ThemeLayer>
    ))}
  </View>
);
