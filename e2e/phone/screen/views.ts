import type { Point } from '../../../src/platform/contract.ts';
import type { WebPage } from '../native/webPage.ts';
import { type Box, nodeAt } from './places.ts';

/** What React tells a view, as far as it counts here. */
export interface Props {
  [name: string]: unknown;
  accessibilityLabel?: string;
  accessible?: boolean;
  display?: string;
  fontSize?: number;
  /** Of a web page. */
  injectedJavaScriptBeforeContentLoaded?: string;
  newSource?: { html: string };
  opacity?: number;
  overflow?: string;
  pointerEvents?: string;
  source?: { uri?: string } | { uri?: string }[];
  text?: string;
  transform?: { [step: string]: number | string }[];
  transformOrigin?: (number | string)[];
  zIndex?: number;
}

/** React never changes a node: it clones the node and hands in the new tree. What lasts is its view. */
export interface ViewNode {
  view: PhoneView;
  props: Props;
  children: ViewNode[];
}

export interface PhoneView {
  tag: number;
  name: string;
  /** By which React knows it. */
  instance: object;
  /** What was written past React. */
  written: Props;
  /** What an animation makes of it at this moment. */
  animated: () => Props;
  /** As it was laid out last. */
  node?: ViewNode;
  parent?: PhoneView;
  /** Measured from its parent. Nothing is laid out before it has one. */
  box?: Box;
  /** As React was told last. */
  toldBox?: string;
  /** Of its picture. */
  address?: string;
  page?: WebPage;
}

/** React names a node by itself, or by what it keeps about it. */
type Reference = ViewNode | { node: ViewNode } | { stateNode: { node: ViewNode } };

const nodeOf = (reference: Reference): ViewNode => {
  if ('stateNode' in reference) return reference.stateNode.node;
  return 'node' in reference ? reference.node : reference;
};

type TellReact = (instance: object, type: string, payload: object) => void;
type Tell = (...place: number[]) => void;

const DISCRETE = 2;
const CONTINUOUS = 8;
const DEFAULT = 32;
const PRIORITIES: { [type: string]: number } = {
  topTouchStart: DISCRETE,
  topTouchEnd: DISCRETE,
  topTouchMove: CONTINUOUS,
};

/** They change how a view is drawn, but neither its size nor its neighbours. */
const ONLY_DRAWN = new Set(['transform', 'opacity', 'zIndex', 'backgroundColor']);

/** What React changes later replaces what was written past it. */
const renew = ({ view, props }: ViewNode, changes: Props): Props => {
  for (const name in changes) if (name in view.written) view.written[name] = changes[name];
  return { ...props, ...changes };
};

interface Events {
  /** There may be something to lay out. */
  onChange: () => void;
  /** On the screen, after everything is laid out. */
  boxOf: (view: PhoneView) => (Box & Point) | null;
}

/** The views as React Native's renderer keeps them. */
export class Views {
  /** What lies in the phone's window, lowest first. */
  roots: ViewNode[] = [];
  layoutIsStale = false;
  private readonly byTag = new Map<number, PhoneView>();
  private tellReact: TellReact = () => {};
  private priority = DEFAULT;
  private responder: PhoneView | null = null;

  constructor(private readonly events: Events) {}

  withTag(tag: number): PhoneView | undefined {
    return this.byTag.get(tag);
  }

  send(view: PhoneView, type: string, payload: object = {}): void {
    this.priority = PRIORITIES[type] ?? DEFAULT;
    this.tellReact(view.instance, type, { target: view.tag, ...payload });
    this.priority = DEFAULT;
  }

  /** Whether a view around this one has taken the touch. Android then cancels it inside. */
  isTakenFrom({ parent }: PhoneView): boolean {
    return parent !== undefined && (parent === this.responder || this.isTakenFrom(parent));
  }

  private change() {
    this.layoutIsStale = true;
    this.events.onChange();
  }

  /** What the script finds as `nativeFabricUIManager`. */
  readonly manager = {
    createNode: (tag: number, name: string, _: number, props: Props | null, instance: object) => {
      const view: PhoneView = { tag, name, instance, written: {}, animated: () => ({}) };
      this.byTag.set(tag, view);
      return { view, props: props ?? {}, children: [] };
    },
    cloneNode: (node: ViewNode) => ({ ...node }),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => ({
      ...node,
      children,
    }),
    cloneNodeWithNewProps: (node: ViewNode, changes: Props) => ({
      ...node,
      props: renew(node, changes),
    }),
    cloneNodeWithNewChildrenAndProps: (
      node: ViewNode,
      ...[first, second]: [Props] | [ViewNode[], Props]
    ) =>
      Array.isArray(first)
        ? { ...node, children: first, props: renew(node, second ?? {}) }
        : { ...node, children: [], props: renew(node, first) },
    createChildSet: () => [],
    appendChild: (node: ViewNode, child: ViewNode) => {
      node.children = [...node.children, child];
      return node;
    },
    appendChildToSet: (set: ViewNode[], child: ViewNode) => set.push(child),
    completeRoot: (_: number, set: ViewNode[]) => {
      this.roots = set;
      this.change();
    },
    registerEventHandler: (handler: TellReact) => {
      this.tellReact = handler;
    },
    setNativeProps: (reference: Reference, props: Props) => {
      const { view } = nodeOf(reference);
      const before = view.written;
      view.written = { ...before, ...props };
      const isResized = Object.keys(props).some(
        (name) => !ONLY_DRAWN.has(name) && props[name] !== before[name],
      );
      if (isResized) this.change();
    },
    dispatchCommand: () => {},
    measure: (reference: Reference, tell: Tell) => {
      const { view } = nodeOf(reference);
      const place = this.events.boxOf(view);
      if (!place || !view.box) return;
      tell(view.box.left, view.box.top, place.width, place.height, place.x, place.y);
    },
    measureInWindow: (reference: Reference, tell: Tell) => {
      const place = this.events.boxOf(nodeOf(reference).view);
      if (place) tell(place.x, place.y, place.width, place.height);
    },
    getBoundingClientRect: (reference: Reference) => {
      const place = this.events.boxOf(nodeOf(reference).view);
      return place ? [place.x, place.y, place.width, place.height] : [0, 0, 0, 0];
    },
    findNodeAtPoint: (
      reference: Reference,
      x: number,
      y: number,
      tell: (instance: object | null) => void,
    ) => {
      const { view } = nodeOf(reference);
      this.events.boxOf(view);
      tell((view.node && nodeAt(view.node, [x, y])?.view.instance) ?? null);
    },
    setIsJSResponder: (reference: Reference, isResponder: boolean) => {
      this.responder = isResponder ? nodeOf(reference).view : null;
    },
    unstable_DefaultEventPriority: DEFAULT,
    unstable_DiscreteEventPriority: DISCRETE,
    unstable_ContinuousEventPriority: CONTINUOUS,
    unstable_IdleEventPriority: 2 ** 28,
    unstable_getCurrentEventPriority: () => this.priority,
  };
}

export const propsOf = ({ view, props }: ViewNode): Props => ({ ...props, ...view.written });
export const drawnPropsOf = (node: ViewNode): Props => ({
  ...propsOf(node),
  ...node.view.animated(),
});

/** Of a stack of screens only the top one is seen. */
export const shownChildren = ({ view, children }: ViewNode): ViewNode[] =>
  view.name === 'RNSScreenStack' ? children.slice(-1) : children;

export interface PieceOfText {
  text: string;
  style: Props;
}

/** The text of a view, as pieces that each have a style. */
export const piecesOf = (node: ViewNode): PieceOfText[] => {
  if (node.view.name === 'RCTRawText') return [{ text: node.props.text ?? '', style: {} }];
  const own = propsOf(node);
  return node.children.flatMap((child) =>
    piecesOf(child).map(({ text, style }) => ({ text, style: { ...own, ...style } })),
  );
};

export const textOf = (node: ViewNode): string =>
  piecesOf(node)
    .map(({ text }) => text)
    .join('');
