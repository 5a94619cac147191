import { useEffect, useImperativeHandle, useRef } from 'react';
import { PixelRatio } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import type * as Contract from './contract';
import { loadPicture } from './pictureRequests';
import { useAttempt } from './useAttempt';

export const WipedPicture = ({
  ref,
  source,
  brush,
  onReady,
  width,
  height,
}: Contract.WipedPictureProps) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const sharpness = Math.min(2, PixelRatio.get());
  const newest = useRef(onReady);
  newest.current = onReady;
  const [attempt, fail] = useAttempt(source);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt draws anew
  useEffect(() => {
    const pen = canvas.current?.getContext('2d');
    let isClosed = false;
    const draw = async () => {
      const image = await loadPicture(source);
      if (!pen || isClosed) return;
      pen.drawImage(image, 0, 0, width * sharpness, height * sharpness);
      pen.scale(sharpness, sharpness);
      pen.globalCompositeOperation = 'destination-out';
      pen.lineWidth = brush;
      pen.lineCap = 'round';
      newest.current();
    };
    draw().catch(() => !isClosed && fail());
    return () => {
      isClosed = true;
    };
  }, [source, attempt, fail, brush, width, height, sharpness]);

  useImperativeHandle(ref, () => ({
    wipe: (from, to) => {
      const pen = canvas.current?.getContext('2d');
      pen?.beginPath();
      pen?.moveTo(from.x, from.y);
      pen?.lineTo(to.x, to.y);
      pen?.stroke();
    },
  }));

  return unstable_createElement('canvas', {
    ref: canvas,
    width: width * sharpness,
    height: height * sharpness,
    style: { position: 'absolute', left: 0, top: 0, width, height },
  });
};
