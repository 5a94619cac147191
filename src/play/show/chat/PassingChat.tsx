import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ChatLine } from '../../../api/records';
import { translationOf } from '../../../i18n/translationOf';
import { usePicturesAhead } from '../../../kit/hooks/usePicturesAhead';
import { ChatRow } from './ChatRow';

/** In ms: how long a line stays, and how long nobody speaks then. */
const SAID = 3200;
const SILENCE = 1800;

export interface PassingChatHandle {
  /** Somebody can't wait to say something. */
  next: () => void;
}

interface Props {
  lines: readonly ChatLine[];
  /** False while there is something better to look at. */
  isOn: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PassingChatHandle>;
}

/** What viewers throw in while a show goes on: one line at a time. */
export const PassingChat = ({ lines, isOn, style, ref }: Props) => {
  /** Odd while a line is there. */
  const [turn, setTurn] = useState(0);
  const isShown = isOn && turn % 2 === 1;
  usePicturesAhead(lines.map(({ profileImagePath }) => profileImagePath));

  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setTurn(turn + 1), turn % 2 ? SAID : SILENCE);
    return () => clearTimeout(timer);
  }, [turn, isOn]);
  useImperativeHandle(ref, () => ({ next: () => setTurn((now) => now + 2 - (now % 2 ? 0 : 1)) }));

  const line = turn > 0 && lines[Math.floor((turn - 1) / 2) % lines.length];
  if (!line) return null;
  const text = translationOf(line.chatTranslations)?.content ?? line.content;
  return (
    <View pointerEvents="none" style={[styles.place, style]}>
      <ChatRow line={line} text={text} isShown={isShown} />
    </View>
  );
};

const styles = StyleSheet.create({ place: { position: 'absolute', left: 10 } });
