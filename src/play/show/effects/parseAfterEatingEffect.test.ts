import { expect, it } from 'vitest';
import { ConvenienceFoodAfterEffectType as Type } from '../../../api/enums';
import { parseAfterEatingEffect } from './parseAfterEatingEffect';

it.each([
  ['no text', ''],
  ['a text that was cut', '{"type":2,"effectImages":["a.p'],
  ['no record', 'null'],
  ['an unknown type', '{"type":99,"effectImages":["a.png"]}'],
  ['a shower without pictures', '{"type":2}'],
])('%s is no effect', (_, text) => {
  expect(parseAfterEatingEffect(text)).toBeNull();
});

it('fills in what a record leaves out', () => {
  const text = '{"type":2,"effectImages":["a.png"],"size":null,"effectSound":"a.mp3"}';
  expect(parseAfterEatingEffect(text)).toMatchObject({
    type: Type.Drop,
    size: 1,
    isRotate: false,
    effectSound: 'a.mp3',
  });
  expect(parseAfterEatingEffect('{"type":0}')?.type).toBe(Type.CharacterChange);
});
