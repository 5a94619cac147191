import { type DimensionValue, View } from 'react-native';
import { Overlay, type OverlayProps } from './Overlay';

export interface Overlay2Props extends OverlayProps {
  modalWidth?: DimensionValue;
  modalHeight?: DimensionValue;
}

/** Like Overlay, but the content lies beside the backdrop, where its parent's layout puts it. */
export const Overlay2 = ({ modalWidth, modalHeight, children, ...backdrop }: Overlay2Props) =>
  backdrop.isVisible ? (
    <>
      <Overlay
        {...backdrop}
        overlayStyle={[{ backgroundColor: 'rgba(0,0,0, 0.5)', zIndex: 999 }, backdrop.overlayStyle]}
      />
      <View
        style={{
          zIndex: 1001,
          alignItems: 'center',
          justifyContent: 'center',
          width: modalWidth,
          height: modalHeight,
        }}
      >
        {children}
      </View>
    </>
  ) : null;
