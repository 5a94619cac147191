import type { Flight, Look, LoopStep } from '../platform/contract';
import type { GameObject } from './GameObject';

/** Nobody steers it once it has left: an emoji, a coin, a spark, a snowflake. */
export interface Thrown<Shown extends Look = Look> extends Pick<GameObject, 'update' | 'place'> {
  readonly look: Shown;
  /** It has faded, or left the stage. */
  readonly isOver: boolean;
  /** Asked when it is over: true when it flies once more, from where it now is. */
  comesAgain?(): boolean;
  /** How finely its way is worked out, in ms. */
  readonly step?: number;
}

type Step = Required<LoopStep>;

const FRAME = 16;
/** What never ends was a mistake. */
const LONGEST = 60_000;

type Parts = Omit<Step, 'at'>;

/** How far a thing of this size may be drawn beside its true way: too little to see. */
const tolerance = (width: number, height: number): Parts => ({
  x: 1,
  y: 1,
  // On its rim that is one unit too.
  rotation: 115 / Math.max(width, height),
  scaleX: 2 / width,
  scaleY: 2 / height,
  opacity: 0.03,
});

/** How far a step lies beside the straight way between two others, in tolerances. */
const missOf = (step: Step, from: Step, to: Step, unseen: Parts) => {
  const share = (step.at - from.at) / (to.at - from.at);
  let miss = 0;
  for (const key in unseen) {
    const part = key as keyof Parts;
    const drawn = from[part] + share * (to[part] - from[part]);
    miss = Math.max(miss, Math.abs(drawn - step[part]) / unseen[part]);
  }
  return miss;
};

/** Only the steps where the way bends: the fewer there are, the cheaper it starts. */
const straighten = (steps: readonly Step[], unseen: Parts): readonly Step[] => {
  let last = 0;
  return steps.filter((_, i) => {
    const [from, middle, to] = [steps[last], steps[(last + i + 1) >> 1], steps[i + 1]];
    const goesOn = from && middle && to && missOf(middle, from, to, unseen) <= 1;
    if (i > 0 && goesOn) return false;
    last = i;
    return true;
  });
};

/** Steps a thing to its end and notes down its way. It leaves after `delay` ms, unseen until then. */
export const planFlight = (thing: Thrown, delay = 0): Flight => {
  const { step = FRAME } = thing;
  const places = [thing.place];
  do {
    thing.update(step);
    places.push(thing.place);
  } while (!thing.isOver && places.length * step < LONGEST);

  // Drawn in its largest size, so that it is sharp in every other.
  const width = Math.max(1, ...places.map((place) => place.width ?? 0));
  const height = Math.max(1, ...places.map((place) => place.height ?? 0));
  const duration = delay + step * (places.length - 1);
  const steps = places.map((place, i): Step => {
    const { left = 0, top = 0, scaleX = 1, scaleY = 1, rotation = 0, opacity = 1 } = place;
    const own = { width: place.width ?? 0, height: place.height ?? 0 };
    return {
      at: (delay + step * i) / duration,
      x: left + (own.width - width) / 2,
      y: top + (own.height - height) / 2,
      rotation,
      scaleX: (scaleX * own.width) / width,
      scaleY: (scaleY * own.height) / height,
      opacity,
    };
  });
  const waiting = steps.slice(0, delay ? 1 : 0).flatMap((first) => [
    { ...first, at: 0, opacity: 0 },
    { ...first, opacity: 0 },
  ]);
  return {
    width,
    height,
    duration,
    steps: [...waiting, ...straighten(steps, tolerance(width, height))],
  };
};
