import { type GestureResponderEvent, View } from 'react-native';
import type * as Contract from './contract';
import { toStage } from './stage';

const at = ({ nativeEvent }: GestureResponderEvent) =>
  toStage(nativeEvent.pageX, nativeEvent.pageY);

export const TouchView = ({
  onTouchStart,
  onTouchMove,
  onTouchEnd,
  slideOn,
  ...props
}: Contract.TouchViewProps) => (
  <View
    {...props}
    onStartShouldSetResponder={(event) => onTouchStart?.(at(event)) !== false}
    onResponderMove={(event) => onTouchMove?.(at(event))}
    onResponderRelease={(event) => onTouchEnd?.(at(event), false)}
    onResponderTerminate={(event) => onTouchEnd?.(at(event), true)}
    onResponderTerminationRequest={() => false}
  />
);
