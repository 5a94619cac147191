import { type ReactNode, useEffect, useState } from 'react';
import { Fade } from './Fade';

interface Props {
  isOpen: boolean;
  /** In ms. */
  duration: number;
  children: ReactNode;
}

/** Lies over a screen until that can be seen. Then it fades, and is gone. */
export const Curtain = ({ isOpen, duration, children }: Props) => {
  const [isGone, setIsGone] = useState(isOpen);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsGone(true), duration);
    return () => clearTimeout(timer);
  }, [isOpen, duration]);
  if (isGone) return null;
  return (
    <Fade isShown={!isOpen} duration={duration}>
      {children}
    </Fade>
  );
};
