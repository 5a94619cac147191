import type { GuestCharacterMotionType, PackageBoxType } from './enums';

/** A present's box, with what rises when it is opened. */
export interface PackageBox {
  id: number;
  type: PackageBoxType;
  boxImage: string;
  /** Addresses with commas between them. */
  ballonImages: string;
}

export interface PackageDeco {
  id: number;
  /** The card alone, and as it lies on a box. */
  thumbImage: string;
  decoImage: string;
}

/** What the foods of the Christmas market are wrapped in. Both lists hold something. */
export interface ChristmasPackageInfo {
  packageBoxList: PackageBox[];
  packageDecoList: PackageDeco[];
}

/** Somebody famous who eats along. Sizes are thousandths of the stage's height. */
export interface GuestCharacterInfo {
  size: number;
  /** Of the pictures, and in their units how far the guest is raised and moved to the left. */
  width: number;
  height: number;
  overlapHeight: number;
  rightMargin: number;
  guestCharacterMotions: { id: number; type: GuestCharacterMotionType; motionImage: string }[];
}
