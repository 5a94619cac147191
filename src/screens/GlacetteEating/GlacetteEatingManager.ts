import { CHAT_TYPE_ID } from '../../api/enums';
import type { KitchenFruit } from '../../api/KitchenInfo';
import type { UserMission } from '../../api/records';
import { UserAPI } from '../../api/UserAPI';
import { Reports } from '../../platform/reports';
import type { ShowTill } from '../../play/show/ShowTill';
import { SkewerShow } from '../../play/skewer/sticks/SkewerShow';
import type { EatingEntities } from './EatingEntities';

export enum MissionSuccess {
  FAIL = 0,
  SUCCESS = 1,
}

const PAUSE_BEFORE_CHAT = 5000;

/** The running show: through it its entities and views reach one another. */
class EatingManager extends SkewerShow implements ShowTill {
  entityInfo: EatingEntities | null = null;
  userMission: UserMission | null = null;
  /** In the order in which the fruits were threaded. */
  fruitList: readonly KitchenFruit[] = [];
  missionSuccess = MissionSuccess.FAIL;
  private numOfRemovedStick = 0;
  private eatingPauseChatTimeout?: ReturnType<typeof setTimeout>;

  start(
    entities: EatingEntities,
    fruits: readonly KitchenFruit[],
    mission: UserMission | null,
  ): void {
    this.open(fruits);
    this.entityInfo = entities;
    this.userMission = mission;
    this.fruitList = fruits;
    this.missionSuccess = MissionSuccess.FAIL;
    this.numOfRemovedStick = 0;
  }

  override close(): void {
    super.close();
    this.clearEatingPauseChatTimeout();
    this.entityInfo?.myCharacterEntity.stop();
    this.entityInfo?.chats.stopChat();
    this.entityInfo = null;
  }

  /** Money that a viewer or the sponsor gives. It only shows: the server counts it itself. */
  pay = (amount: number): void => {
    this.entityInfo?.getMoneyEntity.cmpRef?.showMoneyAnim();
    this.entityInfo?.coinDisplayEntity.cmpRef?.increaseMoney(amount);
  };

  thump = (): void => this.fireVibration();

  /** The viewers begin to talk when nothing is eaten for a while. */
  startEatingPauseChatTimeout(): void {
    this.clearEatingPauseChatTimeout();
    this.eatingPauseChatTimeout = setTimeout(() => {
      this.entityInfo?.chats.firePresetChat(CHAT_TYPE_ID.EATING_PAUSE, 700);
    }, PAUSE_BEFORE_CHAT);
  }

  clearEatingPauseChatTimeout(): void {
    clearTimeout(this.eatingPauseChatTimeout);
  }

  /** The first empty stick fulfils the viewer's mission, the second calls the sponsor. */
  countRemovedStick(): void {
    this.numOfRemovedStick += 1;
    if (this.numOfRemovedStick === 1) {
      this.rewardUserMission().catch(({ message }: Error) => console.warn(message));
    }
    if (this.numOfRemovedStick === 2) this.entityInfo?.sponsorEntity.cmpRef?.showPhoneAnim();
  }

  private async rewardUserMission(): Promise<void> {
    const { userMission, entityInfo } = this;
    if (!userMission) return;
    const claim = {
      fruitIdList: this.fruitList.map(({ id }) => id),
      missionId: userMission.id,
    };
    const { missionResult } = await UserAPI.missionReward(claim);
    if (!missionResult.success) return;
    Reports.event('mission_complete', {
      mission_id: userMission.id,
      reward_amount: userMission.rewardAmount,
    });
    Reports.attribution('Earn_credit', {
      action: 'mission',
      label: 'complete_mission',
      value: missionResult.mission.rewardAmount,
    });
    // Another show may have begun while the answer was on its way.
    if (entityInfo !== this.entityInfo) return;
    this.missionSuccess = MissionSuccess.SUCCESS;
    entityInfo?.userMissionEntity.cmpRef?.startAppearAnim();
  }
}

export const GlacetteEatingManager = new EatingManager();
