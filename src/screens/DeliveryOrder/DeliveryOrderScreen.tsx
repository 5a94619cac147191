import { useNavigation } from '@react-navigation/native';
import { PobbiPhone } from '../../play/phone/PobbiPhone';
import { DeliveryPage } from './DeliveryPage';

declare module '../../kit/navigation' {
  interface RouteParameters {
    DeliveryOrder: undefined;
  }
}

/** The streamer takes out the phone, over Home. */
export const DeliveryOrderScreen = () => {
  const home = useNavigation();
  const putAway = () => home.setParams({ over: undefined } as never);
  return (
    <PobbiPhone onClose={putAway}>
      {(lock) => <DeliveryPage lock={lock} putAway={putAway} />}
    </PobbiPhone>
  );
};
