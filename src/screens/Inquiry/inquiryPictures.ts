import { ImageAssets } from '../../kit/ImageAssets';

export const inquiryPictures = () => [ImageAssets.inQuiryThumbnail];
