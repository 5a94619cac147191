import type { ReactNode, Ref } from 'react';
import type { Animated, LayoutChangeEvent, LayoutRectangle, View } from 'react-native';
import { PetMotionType } from '../../../api/enums';
import { useAuth } from '../../../contexts/AuthContext';
import { Pet } from './Pet';

/** How many sounds of each food are kept ready. */
export const NUM_OF_SOUND = 1;

/** An eating show's own idea of the pet. */
export interface UserPetEntity {
  x: number;
  y: number;
  width: number;
  height: number;
  setMousePosition(x: number, y: number): void;
  /** What the pet looks like after its last meal, in place of its idle picture. */
  readonly currentAfterEatingImageRef?: View | null;
}

/** A show that feeds the pet hides every picture and then shows exactly one. */
export interface UserPetHandle {
  readonly containerRef: View | null;
  clearAllImages(): void;
  readonly defaultPetMotionRef?: View;
  readonly pickedPetMotionRef?: View;
  readonly shineImageRef?: View;
  readonly beforeEatingImageRef?: View;
  readonly eatingImageRef?: View;
  /** By the id of the motion, which the eaten food names. */
  readonly afterEatingImageMapRef: ReadonlyMap<number, View>;
  fireEatingSound(foodIndex: number): void;
  /** Shows the pet as picked up. */
  picked(): void;
  readonly userPetLayout: LayoutRectangle;
}

export interface UserPetProps {
  /** The left edge of its idle picture in the parent, on whose top edge it stands. */
  petLeftPosition: number;
  sizeRatio: number;
  onPickedUp?: () => void;
  onPickedDown?: () => void;
  userPetEntity?: UserPetEntity;
  /** The parent's top on the stage, for the entity. */
  parentTopPosition?: number;
  /** What is eaten in the show, for its sounds. */
  convenienceFoods?: readonly { eatingSound: string }[];
  /** The small jump with which it takes food. */
  petActiveAnimStyle?: Animated.WithAnimatedObject<object>;
  disableTouch?: boolean;
  initialMotionType?: PetMotionType.Default | PetMotionType.Picked;
  ignoreLeftMargin?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
  ref?: Ref<UserPetHandle>;
}

/** The player's pet. */
export const UserPetCmp = (props: UserPetProps) => {
  const pet = useAuth().userInfo.userPet?.pet;
  const idle = pet?.petMotions.find(({ type }) => type === PetMotionType.Default);
  return idle ? <Pet key={pet?.id} {...props} motions={pet?.petMotions ?? []} idle={idle} /> : null;
};
