import type { TycoonGameFood } from '../../api/TycoonGameAPI';

export enum MissionStatus {
  pending = 0,
  Success = 1,
  Failed = 2,
}

/** One thing of an order. */
export class Mission {
  missionStatus = MissionStatus.pending;

  constructor(readonly food: TycoonGameFood) {}
}
