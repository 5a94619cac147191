import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GetMoneyProps {
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const GetMoney = ({ onEnd }: GetMoneyProps) => {
  useEffect(() => {
    const timer = setTimeout(() => onEnd?.(), 3400);
    return () => clearTimeout(timer);
  }, [onEnd]);
  return null;
};
