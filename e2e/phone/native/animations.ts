import type { Clock } from '../Clock.ts';
import type { Props, Views } from '../screen/views.ts';

const FRAME = 1000 / 60;
/** Springs are drawn roughly: they come to rest after this time, in ms. */
const SPRING = 500;

interface Motion {
  type: string;
  toValue: number;
  /** How much of the way is done at each frame. */
  frames?: number[];
  /** -1 goes on for ever. */
  iterations?: number;
}

type Tags = { [name: string]: number };

/** A value, or what is worked out from others, as the script describes it. */
interface Config {
  type: string;
  value?: number;
  offset?: number;
  input: number[];
  modulus: number;
  inputRange: number[];
  outputRange: unknown[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
  transforms: { property: string; nodeTag?: number; value?: unknown }[];
  style: Tags;
  props: Tags;
}

type TellEnd = (end: { finished: boolean; value: number; offset: number }) => void;

interface AnimatedNode {
  config: Config;
  value: number;
  offset: number;
  parent?: number;
  run?: { id: number; motion: Motion; onEnd: TellEnd; timer: number; since: number; from: number };
}

/** Whoever asks for more values in one moment never stops asking, and time would never go on. */
const ENDLESS = 10_000;

const interpolate = (config: Config, input: number): unknown => {
  const { inputRange, outputRange, extrapolateLeft, extrapolateRight } = config;
  const last = inputRange.length - 1;
  const edge = (i: number) => inputRange[i] ?? 0;
  let x = input;
  if (extrapolateLeft === 'clamp') x = Math.max(x, edge(0));
  if (extrapolateRight === 'clamp') x = Math.min(x, edge(last));
  const next = inputRange.findIndex((to, i) => i > 0 && (x <= to || i === last));
  const [from, to] = [outputRange[next - 1], outputRange[next]];
  if (typeof from !== 'number' || typeof to !== 'number') return from;
  const width = edge(next) - edge(next - 1);
  return width ? from + ((x - edge(next - 1)) / width) * (to - from) : to;
};

/**
 * Animations that the display side plays by itself. Nothing runs here per frame: a value is worked out
 * when somebody looks, and only the end of an animation is an event.
 */
export const createAnimations = (clock: Clock, views: Views) => {
  const nodes = new Map<number, AnimatedNode>();
  const animatedBy = new Map<number, number>();
  let moment = { now: 0, created: 0 };

  const nodeOf = (tag: number): AnimatedNode => {
    const node = nodes.get(tag);
    if (!node) throw new Error(`Nothing is animated as ${tag}`);
    return node;
  };

  const progress = (motion: Motion, since: number) => {
    const time = clock.now - since;
    const { frames, iterations = 1 } = motion;
    if (!frames) return 1 - Math.exp(-time / 90);
    const frame = Math.floor(time / FRAME);
    const isOver = iterations !== -1 && frame >= frames.length * iterations;
    return (isOver ? frames.at(-1) : frames[frame % frames.length]) ?? 1;
  };

  const numberOf = ({ run, value }: AnimatedNode) =>
    run ? run.from + progress(run.motion, run.since) * (run.motion.toValue - run.from) : value;

  const each = (tags: Tags): Props =>
    Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, at(tag)]));

  const join = ({ input }: Config, merge: (a: number, b: number) => number) =>
    input.map((tag) => Number(at(tag))).reduce(merge);

  const KINDS: { [type: string]: (node: AnimatedNode) => unknown } = {
    value: (node) => numberOf(node) + node.offset,
    interpolation: ({ config, parent = 0 }) => interpolate(config, Number(at(parent))),
    addition: ({ config }) => join(config, (a, b) => a + b),
    subtraction: ({ config }) => join(config, (a, b) => a - b),
    multiplication: ({ config }) => join(config, (a, b) => a * b),
    modulus: ({ config, parent = 0 }) => Number(at(parent)) % config.modulus,
    transform: ({ config }) =>
      config.transforms.map(({ property, nodeTag, value }) => ({
        [property]: nodeTag === undefined ? value : at(nodeTag),
      })),
    style: ({ config }) => each(config.style),
    props: ({ config: { props } }) => {
      const { style, ...others } = props;
      return { ...each(others), ...(style !== undefined && (at(style) as Props)) };
    },
  };
  const at = (tag: number): unknown => {
    const node = nodeOf(tag);
    return KINDS[node.config.type]?.(node);
  };

  const end = (node: AnimatedNode, finished: boolean) => {
    const { run } = node;
    if (!run) return;
    node.value = finished ? run.motion.toValue : numberOf(node);
    node.run = undefined;
    clock.cancel(run.timer);
    const { value, offset } = node;
    clock.after(0, () => run.onEnd({ finished, value, offset }));
  };

  return {
    createAnimatedNode(tag: number, config: Config) {
      if (clock.now > moment.now) moment = { now: clock.now, created: 0 };
      moment.created += 1;
      if (moment.created > ENDLESS) throw new Error('Views are animated anew without end');
      nodes.set(tag, { config, value: config.value ?? 0, offset: config.offset ?? 0 });
    },
    updateAnimatedNodeConfig: (tag: number, config: Config) =>
      Object.assign(nodeOf(tag), { config }),
    connectAnimatedNodes: (parent: number, child: number) =>
      Object.assign(nodeOf(child), { parent }),
    connectAnimatedNodeToView(tag: number, viewTag: number) {
      animatedBy.set(viewTag, tag);
      Object.assign(views.withTag(viewTag) ?? {}, { animated: () => at(tag) });
    },
    disconnectAnimatedNodeFromView(tag: number, viewTag: number) {
      // Another one may have taken over by then.
      if (animatedBy.get(viewTag) !== tag) return;
      Object.assign(views.withTag(viewTag) ?? {}, { animated: () => ({}) });
    },
    startAnimatingNode(id: number, tag: number, motion: Motion, onEnd: TellEnd) {
      const node = nodeOf(tag);
      end(node, false);
      const { frames, iterations = 1 } = motion;
      const time = frames ? frames.length * FRAME * iterations : SPRING;
      const timer = iterations === -1 ? 0 : clock.after(time, () => end(node, true));
      node.run = { id, motion, onEnd, timer, since: clock.now, from: node.value };
    },
    stopAnimation(id: number) {
      for (const node of nodes.values()) if (node.run?.id === id) end(node, false);
    },
    setAnimatedNodeValue(tag: number, value: number) {
      const node = nodeOf(tag);
      end(node, false);
      node.value = value;
    },
    setAnimatedNodeOffset: (tag: number, offset: number) => Object.assign(nodeOf(tag), { offset }),
    getValue: (tag: number, tell: (value: unknown) => void) => tell(at(tag)),
    dropAnimatedNode: (tag: number) => nodes.delete(tag),
  };
};
