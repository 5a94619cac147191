import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import type * as Contract from './contract';
import { fillUnlessSized } from './fillUnlessSized';
import { useAttempt } from './useAttempt';

/** The bundler turns a shipped picture into its address, alone or in a record. */
const addressOf = (source: Contract.PictureSource | null | undefined): string | undefined =>
  typeof source === 'object' ? source?.uri : (source as string | undefined);

/** Like every view: else a picture lies below whatever is placed absolutely. */
const LAID_OUT = { position: 'relative' } as const;

/** How often it is looked whether all are there, in ms. */
const LOOK = 200;

const loaded = new Map<string, Promise<HTMLImageElement>>();
/** How many of them are still on their way. */
let coming = 0;

/** Keeps the decoded picture, so that it is drawn in the very frame in which it is asked for. */
const load = (address: string) => {
  const known = loaded.get(address);
  if (known) return known;
  const image = new Image();
  image.src = address;
  coming += 1;
  const loading = image
    .decode()
    .then(() => image)
    .finally(() => {
      coming -= 1;
    });
  loaded.set(address, loading);
  loading.catch(() => loaded.delete(address));
  return loading;
};

export const Pictures: Contract.Pictures = {
  async preload(sources) {
    const addresses = sources.map(addressOf).filter((address) => address !== undefined);
    await Promise.allSettled(addresses.map(load));
  },
  async settled(limit) {
    const end = Date.now() + limit;
    const isMissing = ({ complete }: HTMLImageElement) => !complete;
    do await new Promise((resolve) => setTimeout(resolve, LOOK));
    while (
      Date.now() < end &&
      (coming > 0 || [...document.querySelectorAll('img')].some(isMissing))
    );
  },
  async sizeOf(source) {
    const image = await load(addressOf(source) ?? '');
    return { width: image.naturalWidth, height: image.naturalHeight };
  },
  clearMemory: () => loaded.clear(),
};

const maskOf = (address: string, fit: Contract.PictureProps['fit']) => {
  const size = fit === 'fill' ? '100% 100%' : fit;
  return { mask: `url("${address}") center / ${size} no-repeat` } as ViewStyle;
};

export const Picture = ({
  source,
  fit = 'cover',
  tint,
  onLoad,
  onLoadEnd,
  onError,
  style,
  ...props
}: Contract.PictureProps) => {
  const plain = addressOf(source);
  const [attempt, fail] = useAttempt(plain);
  // Another fragment makes the browser ask for the same picture again.
  const address = plain && attempt > 0 ? `${plain}#${attempt}` : plain;

  useEffect(() => {
    if (!tint || !address) return;
    let closed = false;
    load(address)
      .then((image) => {
        if (!closed) onLoad?.({ width: image.naturalWidth, height: image.naturalHeight });
      })
      .catch(() => {
        if (closed) return;
        fail();
        onError?.();
      })
      .finally(() => !closed && onLoadEnd?.());
    return () => {
      closed = true;
    };
  }, [tint, address, fail, onLoad, onLoadEnd, onError]);

  if (!address) return unstable_createElement('div', { ...props, style });
  if (tint) {
    return unstable_createElement('div', {
      ...props,
      style: [style, maskOf(address, fit), { backgroundColor: tint }],
    });
  }
  return unstable_createElement('img', {
    ...props,
    src: address,
    alt: '',
    draggable: false,
    decoding: 'sync',
    style: [LAID_OUT, fillUnlessSized(style), style, { objectFit: fit }],
    onLoad: ({ currentTarget }: { currentTarget: HTMLImageElement }) => {
      currentTarget.style.visibility = '';
      onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
      onLoadEnd?.();
    },
    onError: ({ currentTarget }: { currentTarget: HTMLImageElement }) => {
      // Else the browser draws a torn page in its place.
      currentTarget.style.visibility = 'hidden';
      fail();
      onError?.();
      onLoadEnd?.();
    },
  });
};

export const Mask = ({ mask, style, children }: Contract.MaskProps) => (
  <View style={[style, maskOf(addressOf(mask) ?? '', 'fill')]}>{children}</View>
);
