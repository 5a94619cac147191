import { useGo } from '../../kit/navigation';
import { PobbiPhone } from '../../play/phone/PobbiPhone';
import { DeliveryPage } from './DeliveryPage';

declare module '../../kit/navigation' {
  interface RouteParameters {
    DeliveryOrder: undefined;
  }
}

/** The streamer takes out the phone, over Home. */
export const DeliveryOrderScreen = () => {
  const go = useGo();
  return <PobbiPhone onClose={go.back}>{(lock) => <DeliveryPage lock={lock} />}</PobbiPhone>;
};
