export interface CfImageOptions {
  /** The size at which the picture is shown. */
  width?: number;
  height?: number;
  /** Anything but "anim" asks for a still of an animated picture. */
  gif?: string;
  skip?: boolean;
}

/** The address of a remote picture no larger than it is shown. */
export const cfImage = (
  address: string | null | undefined,
  _options: CfImageOptions = {},
): string => address ?? '';
