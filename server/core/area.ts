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

type Answer<Input> = (call: Call<Input>) => object | Promise<object>;

interface Route {
  method: 'GET' | 'POST';
  path: string;
  fields: TObject;
  answer: Answer<never>;
  /** Its key is remembered in the list of reports. */
  isReport?: true;
  /** Answers a report that has been counted, where the first answer isn't kept. */
  again?: Answer<never>;
}

export interface Area {
  path: string;
  routes: Route[];
}

const route =
  (method: Route['method'], isReport?: true) =>
  <Fields extends TProperties>(
    path: string,
    fields: Fields,
    answer: Answer<Static<TObject<Fields>>>,
    again?: Answer<Static<TObject<Fields>>>,
  ): Route => ({
    method,
    path,
    fields: Type.Object(fields, { additionalProperties: false }),
    answer,
    isReport,
    again,
  });

export const get = route('GET');
export const post = route('POST');

/**
 * How a game ended, or whatever else the game keeps until it has been told. It may come again after
 * days and counts once. `again` answers then in place of a first answer that is large or grows old.
 */
export const report = route('POST', true);
