import { Type } from 'typebox';
import { type Area, get, post } from '../core/area';
import { userRecord } from '../core/userRecord';

const name = Type.String({ minLength: 1, maxLength: 20 });

export const user: Area = {
  path: '/user',
  routes: [
    get('/userInfo', { offsetHour: Type.Optional(Type.Number()) }, ({ player, input }) => {
      player.offsetHour = input.offsetHour ?? player.offsetHour;
      return { userInfo: userRecord(player) };
    }),

    post('/setUserProfile', { creatorName: name, viewerName: name }, ({ player, input }) => {
      player.profile = { creatorName: input.creatorName, viewerName: input.viewerName };
      return {};
    }),
  ],
};
