import { TycoonGameCustomerType } from '../../api/enums';
import type { TycoonGameCustomer } from '../../api/TycoonGameAPI';
import { SPRINGY, Visitor } from '../../play/arcade/Visitor';
import {
  CUSTOMER_HIDE_RATIO_1,
  CUSTOMER_HIDE_RATIO_2,
  SPECIAL_CUSTOMER_INCREASE_RATIO,
  TABLE_TOP,
  TYCOON_IMAGE_SIZE,
} from './bakeryLayout';
import { type Mission, MissionStatus } from './Mission';

export enum CustomerStatus {
  Waiting = 0,
  StartOrder = 1,
  EndOrder = 2,
  failOrder = 3,
}

const { width, height } = TYCOON_IMAGE_SIZE.customerImage;

const hiddenBy = (share: number) => TABLE_TOP + (share - 0.5) * height;

/** The heights at which a customer's middle may be. */
const LEVELS = {
  behind: hiddenBy(1.05),
  waiting: hiddenBy(CUSTOMER_HIDE_RATIO_1),
  ordering: hiddenBy(CUSTOMER_HIDE_RATIO_2),
};

/** Somebody in the bakery's queue. The place in the middle is 1, the next one's 2. */
export class Customer extends Visitor {
  status = CustomerStatus.Waiting;
  currentMissionIdx = 0;

  constructor(
    readonly cliendId: number,
    readonly data: TycoonGameCustomer,
    readonly missons: readonly Mission[],
    idx: number,
  ) {
    const isSpecial = data.type === TycoonGameCustomerType.SPECIAL;
    const wide = isSpecial ? SPECIAL_CUSTOMER_INCREASE_RATIO : 1;
    super(idx * width, LEVELS[isSpecial ? 'behind' : 'waiting'], wide * width, height);
  }

  get isSpecial(): boolean {
    return this.data.type === TycoonGameCustomerType.SPECIAL;
  }

  get currentMission(): Mission | undefined {
    return this.missons[this.currentMissionIdx];
  }

  /** Ticks the thing that is due. */
  take(): void {
    if (this.currentMission) this.currentMission.missionStatus = MissionStatus.Success;
    this.currentMissionIdx += 1;
  }

  startOrder(): void {
    this.status = CustomerStatus.StartOrder;
  }

  endOrder(isServed: boolean): void {
    this.status = isServed ? CustomerStatus.EndOrder : CustomerStatus.failOrder;
    this.feel(isServed ? 'good' : 'bad');
  }

  moveUp(places: number, duration: number): void {
    this.step(-places * width, duration);
  }

  goTo(level: keyof typeof LEVELS, duration: number): void {
    this.go({ y: LEVELS[level] }, duration, level === 'ordering' ? SPRINGY : undefined);
  }
}
