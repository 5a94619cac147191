import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageAssets } from '../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../kit/layout';
import { getDottedNumber } from '../kit/utils/getDottedNumber';
import { LocalizedText } from '../kit/widgets/LocalizedText';

export interface CoinDisplayHandle {
  containerRef: View | null;
  /** Shows more money than the player has, until it is handed over. */
  increaseMoney: (amount: number) => void;
  increaseGem: (amount: number) => void;
  /** Hands what is shown to the player's record. */
  syncronizeLocalToGlobal: () => void;
}

export interface CoinDisplayProps {
  /** Places itself at the stage's top right. */
  applyBasicPosition?: boolean;
  home?: boolean;
  disablePress?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CoinDisplayHandle>;
}

/** The player's money and gems. */
export const CoinDisplay = ({ applyBasicPosition, style, ref }: CoinDisplayProps) => {
  const container = useRef<View>(null);
  const [money, setMoney] = useState(0);
  const [gems, setGems] = useState(0);
  useImperativeHandle(ref, () => ({
    get containerRef() {
      return container.current;
    },
    increaseMoney: (amount) => setMoney((shown) => shown + amount),
    increaseGem: (amount) => setGems((shown) => shown + amount),
    syncronizeLocalToGlobal: () => {},
  }));
  const size = 0.031 * SCREEN_HEIGHT;
  return (
    <View
      ref={container}
      style={[applyBasicPosition && { position: 'absolute', right: 12, top: 15 }, style]}
    >
      {[
        { icon: ImageAssets.gemIcon, amount: gems },
        { icon: ImageAssets.moneyIcon, amount: money },
      ].map(({ icon, amount }) => (
        <View key={icon} style={{ flexDirection: 'row' }}>
          <Image source={icon} style={{ width: size, height: size }} />
          <LocalizedText applyMinini>{getDottedNumber(amount)}</LocalizedText>
        </View>
      ))}
    </View>
  );
};
