import { Dimensions } from 'react-native';

const screen = Dimensions.get('window');

export const SCREEN_HEIGHT = screen.height;
export const SCREEN_WIDTH = Math.min(screen.width, screen.height * 0.5625);
export const WINDOW_WIDTH = SCREEN_WIDTH;
export const WINDOW_HEIGHT = SCREEN_HEIGHT;
