import type { Ref } from 'react';
import { createContext, useContext } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

/** Android keeps expo's pictures where they can't be copied from. React Native's own show none that moves. */
const isStill = Platform.OS === 'android';

const IsCaptured = createContext(false);

export const usePlainPictures = () => useContext(IsCaptured) && isStill;

/** What `Share.capture` can make a picture of. */
export const CapturedView = (props: ViewProps & { ref?: Ref<View> }) => (
  <IsCaptured value={true}>
    <View {...props} collapsable={false} />
  </IsCaptured>
);

/** For a CapturedView: a picture that moves, or its still twin where it would not be seen. */
export const inCapture = <Source,>(moving: Source, still: Source): Source =>
  isStill ? still : moving;
