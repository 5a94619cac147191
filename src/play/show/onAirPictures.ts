import { ImageAssets } from '../../kit/ImageAssets';

/** The frame of a show, and the streamer's first faces. */
export const onAirPictures = () => [
  ImageAssets.upperShader,
  ImageAssets.liveIcon,
  ImageAssets.phoneBar,
  ImageAssets.defaultFace,
  ImageAssets.wangFace,
  ImageAssets.eatingFace,
  ImageAssets.shineFace,
];
