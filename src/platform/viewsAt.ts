import type { View, ViewProps } from 'react-native';
import type { Point } from './contract';

interface DrawnView {
  currentProps: ViewProps;
  publicInstance: View | null;
}

/** A component as React keeps it. Only what the phone draws is `canonical`. */
interface Instance {
  return: Instance | null;
  stateNode: { node: object; canonical?: DrawnView } | null;
}

declare const nativeFabricUIManager: {
  /** Tells at once. */
  findNodeAtPoint(
    node: object | undefined,
    x: number,
    y: number,
    tell: (touched: Instance | null) => void,
  ): void;
};

/**
 * What a finger at this place in `root` touches: the view that lies on top, and those around it there.
 * React Native has this for its inspector, and no other way to ask.
 */
export const viewsAt = (root: View | null, { x, y }: Point): DrawnView[] => {
  const views: DrawnView[] = [];
  if (!root) return views;
  const { __internalInstanceHandle: own } = root as unknown as {
    __internalInstanceHandle: Instance;
  };
  nativeFabricUIManager.findNodeAtPoint(own.stateNode?.node, x, y, (touched) => {
    for (let instance = touched; instance; instance = instance.return) {
      const view = instance.stateNode?.canonical;
      if (view?.publicInstance === root) break;
      if (view) views.push(view);
    }
  });
  return views;
};
