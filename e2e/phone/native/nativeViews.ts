/** Views that tell React something by themselves. */
import type { Size } from '../../../src/platform/contract.ts';
import type { Clock } from '../Clock.ts';
import type { PhoneView, Views } from '../screen/views.ts';
import type { Line } from './line.ts';
import { INSETS } from './reactNative.ts';
import { openWebPage } from './webPage.ts';

const SCREEN_TIME = 350;
/** Until a web page runs, in ms. */
const PAGE_TIME = 80;

const PICTURE = /^(ViewManagerAdapter_ExpoImage|RCTImageView)$/;

interface Phone {
  clock: Clock;
  line: Line;
  views: Views;
  window: Size;
  /** Something that the script has registered. */
  call: (name: string, method: string, ...values: unknown[]) => void;
}

export const createNativeViews = ({ clock, line, views, window, call }: Phone) => {
  let mounted = new Set<PhoneView>();

  const showPicture = async (view: PhoneView) => {
    const [source] = [view.node?.props.source ?? []].flat();
    const address = source?.uri;
    if (address === view.address) return;
    view.address = address;
    if (!address) return;
    const tell = (type: string, payload: object) => {
      if (!mounted.has(view) || view.address !== address) return;
      clock.run(() => views.send(view, type, payload));
    };
    await line.picture(address).then(
      (size) => tell('topLoad', { source: { url: address, ...size } }),
      ({ message }) => tell('topError', { error: message }),
    );
  };

  const openPage = (view: PhoneView) => {
    const {
      newSource,
      messagingModuleName,
      injectedJavaScriptBeforeContentLoaded: injected,
    } = view.node?.props ?? {};
    const tell = (data: string) =>
      call('RNCWebViewMessagingModule', 'onMessage', {
        messagingModuleName,
        nativeEvent: { data },
      });
    clock.after(PAGE_TIME, () => {
      view.page = openWebPage({ clock, html: newSource?.html ?? '', injected, tell });
    });
  };

  const onMount: { [name: string]: (view: PhoneView) => void } = {
    RNCSafeAreaProvider: (view) =>
      views.send(view, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...window } }),
    RNCWebView: openPage,
    RNSScreen(view) {
      views.send(view, 'topWillAppear');
      const isSudden = view.node?.props.stackAnimation === 'none';
      clock.after(isSudden ? 0 : SCREEN_TIME, () => views.send(view, 'topAppear'));
    },
  };

  return {
    /** To be called after every layout. */
    update(laidOut: Set<PhoneView>) {
      const before = mounted;
      mounted = laidOut;
      for (const view of mounted) {
        if (PICTURE.test(view.name)) showPicture(view);
        if (!before.has(view)) onMount[view.name]?.(view);
        if (!view.node?.props.onLayout || !view.box) continue;
        const { left: x, top: y, width, height } = view.box;
        const told = JSON.stringify([x, y, width, height]);
        if (view.toldBox === told) continue;
        view.toldBox = told;
        views.send(view, 'topLayout', { layout: { x, y, width, height } });
      }
    },
  };
};
