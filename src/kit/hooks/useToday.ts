import { useState, useSyncExternalStore } from 'react';
import { Device } from '../../platform/device';

const MINUTE = 60_000;

const subscribe = (onChange: () => void) => {
  const timer = setInterval(onChange, MINUTE);
  // Timers sleep with the device.
  const stopListening = Device.onVisible(onChange);
  return () => {
    clearInterval(timer);
    stopListening();
  };
};

const read = () => new Date().toDateString();

/** The player's own day. A game that is left open lives to see the next one, but not while `isHeld`. */
export const useToday = (isHeld = false) => {
  const today = useSyncExternalStore(subscribe, read);
  const [day, setDay] = useState(today);
  if (!isHeld && day !== today) setDay(today);
  return day;
};
