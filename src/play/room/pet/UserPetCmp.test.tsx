import { render, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { PetMotionType } from '../../../api/enums';
import type { PetMotion } from '../../../api/records';
import { AuthContext } from '../../../contexts/AuthContext';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import { type PetEater, UserPetCmp, type UserPetHandle } from './UserPetCmp';

const { Default, Tap, Eating, AfterEatingImage } = PetMotionType;

const motion = (id: number, type: PetMotionType): PetMotion => ({
  id,
  type,
  motionImage: `motion-${id}.webp`,
  motionSound: '',
  size: 100,
  width: 10,
  height: 10,
  overlapHeight: 2,
  waterOverlapHeight: 0,
  leftMargin: 0,
  duration: 1500,
});

const show = (petMotions: PetMotion[], eater?: PetEater) => {
  const auth = fakeAuth();
  const pet = createRef<UserPetHandle>();
  render(
    <AuthContext
      value={{ ...auth, userInfo: { ...auth.userInfo, userPet: { pet: { id: 1, petMotions } } } }}
    >
      <UserPetCmp ref={pet} petLeftPosition={50} sizeRatio={1} eater={eater} />
    </AuthContext>,
  );
  return pet;
};

/** The pictures that can be seen, by their motion's id. */
const seen = () =>
  [...document.querySelectorAll('img')]
    .filter((picture) => !picture.closest('[style*="visibility: hidden"]'))
    .map((picture) => Number(/motion-(\d+)/.exec(picture.src)?.[1]));

const [idle, eating, fed] = [motion(1, Default), motion(2, Eating), motion(3, AfterEatingImage)];

test('a show that feeds the pet shows one picture at a time', async () => {
  const pet = show([idle, eating, fed], { sit: () => {}, picture: null });
  expect(seen()).toEqual([1]);
  for (const { id, ...look } of [eating, fed]) {
    pet.current?.show({ id, ...look });
    await waitFor(() => expect(seen()).toEqual([id]));
  }
  pet.current?.show(null);
  expect(seen()).toEqual([1]);
});

test('a pet that nobody feeds has no pictures of its meals', () => {
  show([idle, eating, motion(4, Tap), fed]);
  expect(document.querySelectorAll('img')).toHaveLength(2);
});

test('who feeds the pet hears where it sits on its line', () => {
  const sit = vi.fn();
  show([motion(1, Default)], { sit, picture: null });
  const height = 0.1 * SCREEN_HEIGHT;
  const [place] = sit.mock.lastCall ?? [];
  expect(place.x).toBeCloseTo(50 + height / 2);
  expect(place.y).toBeCloseTo(-0.3 * height);
});

test('nothing is drawn for a pet without an idle picture', () => {
  show([motion(2, Eating)]);
  expect(seen()).toEqual([]);
});
