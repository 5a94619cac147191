/** Where the views are on the screen, once moved, turned and scaled. Nothing is ever scrolled. */
import type { Point, Size } from '../../../src/platform/contract.ts';
import {
  drawnPropsOf,
  type PhoneView,
  type Props,
  propsOf,
  shownChildren,
  type ViewNode,
} from './views.ts';

export interface Box extends Size {
  left: number;
  top: number;
}

/**
 * In the order of CSS's `matrix()`: x becomes `a * x + c * y + e`, and y becomes `b * x + d * y +
 * f`.
 */
type Matrix = readonly [number, number, number, number, number, number];
type Pair = readonly [x: number, y: number];

const STILL: Matrix = [1, 0, 0, 1, 0, 0];

/**
 * The right matrix acts on a point first. With a shift by 10 on the left and a scale of 2 on the
 * right, x = 5 becomes 20, and the other way round 30.
 */
const times = ([a, b, c, d, e, f]: Matrix, [A, B, C, D, E, F]: Matrix): Matrix => [
  a * A + c * B,
  b * A + d * B,
  a * C + c * D,
  b * C + d * D,
  a * E + c * F + e,
  b * E + d * F + f,
];
const all = (matrices: Matrix[]) => matrices.reduce(times, STILL);
const shift = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y];
const apply = ([a, b, c, d, e, f]: Matrix, [x, y]: Pair): Pair => [
  a * x + c * y + e,
  b * x + d * y + f,
];
/**
 * The inverse of `apply`. What is scaled to nothing has a `size` of 0, and the result is then
 * infinite or NaN, which `viewAt` counts as outside.
 */
const undo = ([a, b, c, d, e, f]: Matrix, [x, y]: Pair): Pair => {
  const size = a * d - b * c;
  return [(d * (x - e) - c * (y - f)) / size, (a * (y - f) - b * (x - e)) / size];
};

type Length = number | string;

/**
 * `'25%'` of 80 is 20, while a number stays as it is.
 */
const length = (value: Length, full: number) =>
  String(value).endsWith('%') ? (Number.parseFloat(String(value)) / 100) * full : Number(value);
const radians = (value: Length) =>
  Number.parseFloat(String(value)) * (String(value).endsWith('deg') ? Math.PI / 180 : 1);

const STEPS: { [step: string]: (by: Length, box: Size) => Matrix } = {
  translateX: (x, { width }) => shift(length(x, width), 0),
  translateY: (y, { height }) => shift(0, length(y, height)),
  scale: (by) => [Number(by), 0, 0, Number(by), 0, 0],
  scaleX: (by) => [Number(by), 0, 0, 1, 0, 0],
  scaleY: (by) => [1, 0, 0, Number(by), 0, 0],
  // As y grows downwards, a positive angle turns clockwise.
  rotate: (by) => {
    const [sin, cos] = [Math.sin(radians(by)), Math.cos(radians(by))];
    return [cos, sin, -sin, cos, 0, 0];
  },
};

/** A style's `transform` as a matrix of the view's own square. */
export const transformOf = ({ transform, transformOrigin }: Props, box: Size): Matrix => {
  if (!transform?.length) return STILL;
  const [x = '50%', y = '50%'] = transformOrigin ?? [];
  const [left, top] = [length(x, box.width), length(y, box.height)];
  const steps = transform.flatMap(Object.entries) as [string, Length][];
  // The origin is moved to zero, the steps act from the last to the first, and the origin is moved
  // back. At a width of 100 and a scale of 2, the left edge goes from 0 to -50, to -100 and to
  // -50. A step that `STEPS` doesn't know changes nothing.
  return all([
    shift(left, top),
    ...steps.map(([name, value]) => STEPS[name]?.(value, box) ?? STILL),
    shift(-left, -top),
  ]);
};

/** From the view's own square to the screen. */
const matrixOf = ({ parent, box, node }: PhoneView, look = drawnPropsOf): Matrix => {
  if (!box || !node) return STILL;
  if (!parent) return shift(box.left, box.top);
  const own = transformOf(look(node), box);
  return all([matrixOf(parent, look), shift(box.left, box.top), own]);
};

/** The upright rectangle around a square that was moved. */
const around = ({ width, height }: Size, matrix: Matrix): Point & Size => {
  // All four corners count, since a turn can make any of them the outermost: 100 by 20 turned by
  // 90 degrees is 20 by 100.
  const corners = [0, width].flatMap((x) => [0, height].map((y) => apply(matrix, [x, y])));
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
};

/**
 * `left` and `top` stay measured from the parent, while `x`, `y` and the size are those on the
 * screen. Null before the first layout. With `propsOf` as `look`, animations are left out.
 */
export const boxOf = (view: PhoneView, look = drawnPropsOf): (Box & Point) | null =>
  view.box ? { ...view.box, ...around(view.box, matrixOf(view, look)) } : null;

export const clips = ({ name }: PhoneView, { overflow }: Props): boolean =>
  overflow === 'hidden' || name.endsWith('ScrollView');

/** Lowest first. */
export const inLayers = (nodes: ViewNode[]): ViewNode[] => {
  const layerOf = (node: ViewNode) => drawnPropsOf(node).zIndex ?? 0;
  // The sort is stable, so with equal layers the later sibling stays on top. It also makes a copy,
  // which callers may reverse without touching the tree.
  return nodes.toSorted((a, b) => layerOf(a) - layerOf(b));
};

/** The view that a finger at this point touches, by React Native's rules. */
export const viewAt = (node: ViewNode, point: Pair): PhoneView | null => {
  const { view } = node;
  const props = propsOf(node);
  const { pointerEvents = 'auto' } = props;
  if (!view.box || pointerEvents === 'none' || props.display === 'none') return null;
  // The point stays in the screen's measure all the way down, as each view undoes its whole matrix
  // by itself.
  const [x, y] = undo(matrixOf(view), point);
  const isInside = x >= 0 && y >= 0 && x < view.box.width && y < view.box.height;
  // A child that sticks out can still be touched, unless its parent clips.
  if (clips(view, props) && !isInside) return null;
  if (pointerEvents !== 'box-only' && view.name !== 'RCTText') {
    for (const child of inLayers(shownChildren(node)).reverse()) {
      const touched = viewAt(child, point);
      if (touched) return touched;
    }
  }
  // With `box-none` the view lets the touch through, but its children have had their turn above.
  return isInside && pointerEvents !== 'box-none' ? view : null;
};

/**
 * React Native's search for the script, in what the script has drawn. Unlike a finger it knows no
 * animations, and inside of what is scaled it goes wrong.
 */
export const nodeAt = (node: ViewNode, [x, y]: Pair): ViewNode | null => {
  const { view } = node;
  const props = propsOf(node);
  const { pointerEvents = 'auto' } = props;
  if (!view.box || pointerEvents === 'none') return null;
  const place = around(view.box, transformOf(props, view.box));
  // From here on the point is measured from the corner of the transformed rectangle. A view at
  // 100, 50 wide and scaled by 2, has a `place.x` of -25, so a point at 80 becomes 5.
  const [left, top] = [x - view.box.left - place.x, y - view.box.top - place.y];
  const isInside = left >= 0 && top >= 0 && left < place.width && top < place.height;
  if (isInside && pointerEvents === 'box-only') return node;
  if (!isInside && clips(view, props)) return null;
  for (const child of inLayers(node.children).reverse()) {
    const found = nodeAt(child, [left, top]);
    if (found) return found;
  }
  return isInside && pointerEvents !== 'box-none' ? node : null;
};
