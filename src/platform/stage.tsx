import { Dimensions, StatusBar, StyleSheet, View } from 'react-native';
import type { Point, StageProps } from './contract';
import { stageTouches } from './phoneTouches';

const screen = Dimensions.get('screen');
const window = Dimensions.get('window');

/** Read once: sizes that are computed from them at load must stay true. */
export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;
export const WINDOW_WIDTH = window.width;
export const WINDOW_HEIGHT = window.height;

/** From a touch event's page position to the stage. */
export const toStage = (pageX: number, pageY: number): Point => ({ x: pageX, y: pageY });

export const Stage = ({ children }: StageProps) => (
  <View style={styles.stage} {...stageTouches}>
    <StatusBar hidden />
    {children}
  </View>
);

const styles = StyleSheet.create({ stage: { flex: 1, overflow: 'hidden' } });
