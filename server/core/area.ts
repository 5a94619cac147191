import { type Static, type TObject, type TProperties, Type } from 'typebox';
import type { Player } from './player';
import type { Records } from './Records';
import type { Switch } from './switches';

export interface Call<Input> {
  /** The caller. Change it freely: it is saved before the answer goes out. */
  player: Player;
  /** The checked query and body fields. */
  input: Input;
  now: number;
  random: () => number;
  isOn: (name: Switch) => boolean;
  /** What belongs to no single player, such as gifts. */
  records: Records;
}

export interface Route {
  method: 'GET' | 'POST';
  path: string;
  fields: TObject;
  answer: (call: Call<never>) => object | Promise<object>;
}

export interface Area {
  path: string;
  routes: Route[];
}

const route =
  (method: Route['method']) =>
  <Fields extends TProperties>(
    path: string,
    fields: Fields,
    answer: (call: Call<Static<TObject<Fields>>>) => object | Promise<object>,
  ): Route => ({
    method,
    path,
    fields: Type.Object(fields, { additionalProperties: false }),
    answer,
  });

export const get = route('GET');
export const post = route('POST');
