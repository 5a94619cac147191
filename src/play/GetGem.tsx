import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GetGemProps {
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const GetGem = ({ onEnd }: GetGemProps) => {
  useEffect(() => {
    const timer = setTimeout(() => onEnd?.(), 3400);
    return () => clearTimeout(timer);
  }, [onEnd]);
  return null;
};
