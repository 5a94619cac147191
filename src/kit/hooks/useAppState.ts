import { useSyncExternalStore } from 'react';
import { Device } from '../../platform/device';

const read = () => (Device.isVisible() ? 'active' : 'background');

export const useAppState = (): 'active' | 'background' =>
  useSyncExternalStore(Device.onVisible, read);
