/*
 * Turns the view trees into boxes by letting Yoga compute them for one window. `rulesOf` builds a
 * Yoga node for each view, with the style copied through `SETTERS`, and `layOut` hangs these trees
 * under a node of the window's size. After the calculation, `read` walks both trees side by side
 * and writes the results into the views. The two walks pair children by index, so both have to
 * stop at the same place, which is `RCTText`.
 */
import Yoga, { type Node as Rules } from 'yoga-layout';
import type { Size } from '../../../src/platform/contract.ts';
import { measureText } from './text.ts';
import { type PhoneView, propsOf, type ViewNode } from './views.ts';

const rulesWith = (errata: number) => {
  const config = Yoga.Config.create();
  config.setErrata(errata);
  return config;
};
/** React Native keeps old mistakes, except inside a strict `LayoutConformance`. */
const USUAL = rulesWith(Yoga.ERRATA_ALL);
const STRICT = rulesWith(Yoga.ERRATA_NONE);

const SIZES = [
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
  ...['width', 'minWidth', 'maxWidth', 'height', 'minHeight', 'maxHeight'],
];
/**
 * From the style's name to the prefix of Yoga's constants: `justifyContent: 'space-between'`
 * becomes `JUSTIFY_SPACE_BETWEEN`.
 */
const CHOICES = {
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  display: 'DISPLAY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const EDGES = ['left', 'right', 'top', 'bottom', 'start', 'end', 'horizontal', 'vertical'];
const GAPS = { gap: Yoga.GUTTER_ALL, rowGap: Yoga.GUTTER_ROW, columnGap: Yoga.GUTTER_COLUMN };

type Length = number | `${number}%` | undefined;
type Setter = (rules: Rules, value: unknown) => void;

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
/**
 * Only the first hyphen is replaced, which is enough for values of two words. A name that Yoga
 * lacks gives 0: `nowrap` makes `WRAP_NOWRAP`, and 0 is Yoga's value for not wrapping.
 */
const constant = (kind: string, value: unknown) => {
  const name = `${kind}_${String(value).toUpperCase().replace('-', '_')}`;
  return (Yoga as unknown as { [name: string]: number | undefined })[name] ?? 0;
};

/** On the rules of a view, by the names of their setters. */
const call = (rules: Rules, setter: string, ...values: unknown[]) =>
  (rules as unknown as { [name: string]: (...values: unknown[]) => void })[setter]?.(...values);

/** Each way to set something: the style's name, and what to do with its value. */
const SETTERS: [name: string, set: Setter][] = [
  ...SIZES.map((name): [string, Setter] => [
    name,
    (rules, value) => call(rules, `set${capital(name)}`, value),
  ]),
  ...Object.entries(CHOICES).map(([name, kind]): [string, Setter] => [
    name,
    (rules, value) =>
      call(
        rules,
        `set${name === 'position' ? 'PositionType' : capital(name)}`,
        constant(kind, value),
      ),
  ]),
  ...Object.entries(GAPS).map(([name, gap]): [string, Setter] => [
    name,
    (rules, value) => rules.setGap(gap, value as Length),
  ]),
  ...['inset', ...EDGES].flatMap((name) => {
    const edge = name === 'inset' ? Yoga.EDGE_ALL : constant('EDGE', name);
    const end = name === 'inset' ? '' : capital(name);
    // For `left` these are `left`, `marginLeft`, `paddingLeft` and `borderLeftWidth`. For `inset`
    // the ending is empty, which gives the plain `margin`, `padding` and `borderWidth`.
    const setters: [string, Setter][] = [
      [name, (rules, value) => call(rules, 'setPosition', edge, value)],
      [`margin${end}`, (rules, value) => call(rules, 'setMargin', edge, value)],
      [`padding${end}`, (rules, value) => call(rules, 'setPadding', edge, value)],
      [`border${end}Width`, (rules, value) => call(rules, 'setBorder', edge, value)],
    ];
    return setters;
  }),
];

/**
 * The config is handed down to the children, so a strict one holds for everything inside.
 */
const rulesOf = (node: ViewNode, outside = USUAL): Rules => {
  const { name } = node.view;
  const style = propsOf(node);
  const config = name === 'LayoutConformance' && style.mode === 'strict' ? STRICT : outside;
  const rules = Yoga.Node.create(config);
  for (const [key, set] of SETTERS) {
    // A list's `horizontal` is no length.
    if (style[key] != null && style[key] !== true) set(rules, style[key]);
  }
  // It fills its stack without saying so.
  if (name === 'RNSScreen') {
    // Set after the styles, so that these values win.
    rules.setPositionType(Yoga.POSITION_TYPE_ABSOLUTE);
    rules.setWidth('100%');
    rules.setHeight('100%');
  }
  if (name === 'RNSScreenStackHeaderConfig') rules.setDisplay(Yoga.DISPLAY_NONE);
  if (name.endsWith('ScrollView')) rules.setOverflow(Yoga.OVERFLOW_SCROLL);
  if (name === 'RCTText') {
    // Without a limit Yoga passes no usable width. Infinity then keeps each line of the text
    // whole.
    rules.setMeasureFunc((width, mode) =>
      measureText(node, mode === Yoga.MEASURE_MODE_UNDEFINED ? Number.POSITIVE_INFINITY : width),
    );
    // Yoga allows no children in a node that measures itself. Texts inside of a text therefore get
    // no box of their own.
    return rules;
  }
  for (const [i, child] of node.children.entries()) rules.insertChild(rulesOf(child, config), i);
  return rules;
};

/** Lays the trees out in a window, and leaves each view's `box`. Returns all views. */
export const layOut = (roots: ViewNode[], { width, height }: Size): Set<PhoneView> => {
  const views = new Set<PhoneView>();
  const read = (node: ViewNode, rules: Rules, parent?: PhoneView) => {
    const { view } = node;
    const { left, top, width, height } = rules.getComputedLayout();
    // An undefined `parent` is written too, so a view that has become a root forgets its old one.
    Object.assign(view, { node, parent, box: { left, top, width, height } });
    views.add(view);
    if (view.name === 'RCTText') return;
    for (const [i, child] of node.children.entries()) read(child, rules.getChild(i), view);
  };

  const window = Yoga.Node.create(USUAL);
  window.setWidth(width);
  window.setHeight(height);
  for (const [i, root] of roots.entries()) window.insertChild(rulesOf(root), i);
  window.calculateLayout(width, height, Yoga.DIRECTION_LTR);
  for (const [i, root] of roots.entries()) read(root, window.getChild(i));
  // Yoga's nodes are not garbage collected. The boxes are plain numbers by now, and the configs
  // stay for the next layout.
  window.freeRecursive();
  return views;
};
