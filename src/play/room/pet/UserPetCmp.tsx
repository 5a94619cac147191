import type { ReactNode, Ref } from 'react';
import type { Animated, LayoutChangeEvent } from 'react-native';
import { PetMotionType } from '../../../api/enums';
import type { PetMotion } from '../../../api/records';
import { useAuth } from '../../../contexts/AuthContext';
import type { Point, Size } from '../../../platform/contract';
import { Pet } from './Pet';

/** Whoever feeds the pet in a show. */
export interface PetEater {
  /** The pet's middle and size on the stage. */
  sit(place: Point & Size): void;
  /** What the pet goes back to when it has been played with. */
  readonly picture: PetMotion | null;
}

export interface UserPetHandle {
  /** One of its own motions; the idle one for null. */
  show(motion: PetMotion | null): void;
}

export interface UserPetProps {
  /** The left edge of its idle picture in the parent, on whose top edge it stands. */
  petLeftPosition: number;
  sizeRatio: number;
  onPickedUp?: () => void;
  onPickedDown?: () => void;
  eater?: PetEater;
  /** The parent's top on the stage, for the eater. */
  parentTopPosition?: number;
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
