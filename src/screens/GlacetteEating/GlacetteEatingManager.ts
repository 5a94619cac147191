import { CHAT_TYPE_ID } from '../../api/enums';
import type { KitchenFruit } from '../../api/KitchenInfo';
import type { UserMission } from '../../api/records';
import { UserAPI } from '../../api/UserAPI';
import { HolderEntity } from '../../engine/HolderEntity';
import { Timeline } from '../../engine/Timeline';
import { checkAndTriggerHaptic } from '../../kit/utils/checkAndTriggerHaptic';
import { Reports } from '../../platform/reports';
import type { CoinDisplayHandle } from '../../play/money/CoinDisplay';
import type { GetMoneyHandle } from '../../play/money/GetMoneyCmp';
import type { ShowChat } from '../../play/show/chat/ShowChat';
import type { ShowTill } from '../../play/show/ShowTill';
import { SkewerShow } from '../../play/skewer/sticks/SkewerShow';
import type { ShowSettings } from './ShowSettings';
import type { SponsorHandle } from './SponsorCmp';
import type { UserMissionHandle } from './UserMissionCmp';

enum MissionSuccess {
  FAIL = 0,
  SUCCESS = 1,
}

const NUM_OF_STICKS = 5;
const PAUSE_BEFORE_CHAT = 5000;

/** One live show: five copies of a skewer, and what viewers and sponsors do while they are eaten. */
export class GlacetteEatingManager implements ShowTill {
  readonly table: SkewerShow;
  readonly chats: ShowChat;
  readonly getMoney = new HolderEntity<GetMoneyHandle>();
  readonly coinDisplay = new HolderEntity<CoinDisplayHandle>();
  readonly userMission = new HolderEntity<UserMissionHandle>();
  readonly sponsor = new HolderEntity<SponsorHandle>();
  /** The viewers begin to talk when nothing is eaten for a while. */
  readonly silence = new Timeline();
  missionSuccess = MissionSuccess.FAIL;
  private numOfRemovedStick = 0;

  constructor(
    /** In the order in which they were threaded. */
    readonly fruitList: readonly KitchenFruit[],
    private readonly mission: UserMission | null,
    { sticks, cooldown }: Pick<ShowSettings, 'sticks' | 'cooldown'>,
    createChat: (till: ShowTill) => ShowChat,
  ) {
    this.chats = createChat(this);
    const skewers = Array.from({ length: NUM_OF_STICKS }, () => fruitList);
    this.table = new SkewerShow(skewers, sticks, [{ cooldown }], {
      onBite: () => this.chats.firePresetChat(CHAT_TYPE_ID.EATING_START, 700),
      onPick: () => this.silence.clear(),
      onRelease: ({ isRemoved }) => {
        this.silence
          .clear()
          .after(PAUSE_BEFORE_CHAT, () =>
            this.chats.firePresetChat(CHAT_TYPE_ID.EATING_PAUSE, 700),
          );
        if (isRemoved) this.countRemovedStick();
      },
    });
  }

  /** Money that a viewer or the sponsor gives. It only shows: the server counts it itself. */
  pay = (amount: number): void => {
    this.getMoney.cmpRef?.showMoneyAnim();
    this.coinDisplay.cmpRef?.increaseMoney(amount);
  };

  thump = (): void => {
    checkAndTriggerHaptic('impactHeavy');
  };

  update(dt: number, isOn: boolean): void {
    this.table.update(dt, isOn);
    this.silence.update(dt);
  }

  close(): void {
    this.table.close();
    this.chats.stopChat();
  }

  /** The first empty stick fulfils the viewer's mission, the second calls the sponsor. */
  private countRemovedStick(): void {
    this.numOfRemovedStick += 1;
    if (this.numOfRemovedStick === 1) {
      this.rewardUserMission().catch(({ message }: Error) => console.warn(message));
    }
    if (this.numOfRemovedStick === 2) this.sponsor.cmpRef?.showPhoneAnim();
  }

  private async rewardUserMission(): Promise<void> {
    const { mission } = this;
    if (!mission) return;
    const claim = { fruitIdList: this.fruitList.map(({ id }) => id), missionId: mission.id };
    const { missionResult } = await UserAPI.missionReward(claim);
    if (!missionResult.success) return;
    Reports.event('mission_complete', {
      mission_id: mission.id,
      reward_amount: mission.rewardAmount,
    });
    Reports.attribution('Earn_credit', {
      action: 'mission',
      label: 'complete_mission',
      value: missionResult.mission.rewardAmount,
    });
    this.missionSuccess = MissionSuccess.SUCCESS;
    this.userMission.cmpRef?.startAppearAnim();
  }
}
