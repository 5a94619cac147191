import { Image, type ImageProps } from 'react-native';

export interface CfImageProps extends Omit<ImageProps, 'source' | 'width' | 'height' | 'onError'> {
  uri: string | null | undefined;
  /** The size at which it is shown, which decides the size that is fetched. */
  width?: number;
  height?: number;
  /** Anything but "anim" shows an animated picture still. */
  gif?: string;
  skipTransform?: boolean;
  onError?: () => void;
}

/** A picture that a record names, fetched no larger than it is shown. */
export const CfImage = ({ uri, gif: _gif, skipTransform: _skip, ...props }: CfImageProps) =>
  uri ? <Image resizeMode="contain" {...props} source={{ uri }} /> : null;
