import type { Ref } from 'react';
import { createContext, useContext } from 'react';
import { View, type ViewProps } from 'react-native';

const IsCaptured = createContext(false);

export const useIsCaptured = () => useContext(IsCaptured);

/** What `Share.capture` can make a picture of. */
export const CapturedView = (props: ViewProps & { ref?: Ref<View> }) => (
  <IsCaptured value={true}>
    <View {...props} collapsable={false} />
  </IsCaptured>
);
