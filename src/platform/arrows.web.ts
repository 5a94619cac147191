import type * as Contract from './contract';

const SIDES: { [key: string]: Contract.ArrowSide | undefined } = {
  ArrowLeft: 'left',
  ArrowRight: 'right',
};

export const Arrows: Contract.Arrows = {
  handle(onPress, onRelease) {
    const listening = new AbortController();
    const { signal } = listening;
    window.addEventListener(
      'keydown',
      ({ key, repeat }) => {
        const side = SIDES[key];
        if (side && !repeat) onPress(side);
      },
      { signal },
    );
    window.addEventListener(
      'keyup',
      ({ key }) => {
        const side = SIDES[key];
        if (side) onRelease(side);
      },
      { signal },
    );
    return () => listening.abort();
  },
};
