import type { KitchenFruit } from '../../../api/KitchenInfo';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import {
  CharacterStatus,
  EaterEntity,
  type EaterSettings,
} from '../../../play/skewer/sticks/EaterEntity';
import { SkewerShow } from '../../../play/skewer/sticks/SkewerShow';
import { StickEntity } from '../../../play/skewer/sticks/StickEntity';

const CHARACTER_X_GAP = 0.1 * SCREEN_HEIGHT;
const COOLDOWN = 700;
const NUM_OF_STICKS = 6;

/** What the show does when something happens to a skewer. */
interface ShowEvents {
  onBite: () => void;
  onPick: () => void;
  onRelease: (stick: CollabStick) => void;
}

class Host extends EaterEntity {
  constructor(
    show: CollabEatingManager,
    settings: Omit<EaterSettings, 'cooldown'>,
    private readonly onBite: () => void,
  ) {
    super(show, { ...settings, cooldown: COOLDOWN });
  }

  protected override onEating(): void {
    this.onBite();
  }
}

/** It points at whoever sits on its side of the table. */
class CollabStick extends StickEntity {
  constructor(
    private readonly table: CollabEatingManager,
    index: number,
    fruits: readonly KitchenFruit[],
  ) {
    super(table, { x: 0.12 + 0.14 * index, y: 0.6, layer: 1 }, fruits);
  }

  protected override mouth(heldX: number) {
    const { myCharacterEntity: me, guestCharacterEntity: guest } = this.table;
    return (heldX < SCREEN_WIDTH / 2 ? guest : me).mousePosition;
  }

  protected override onPick(): void {
    this.table.events.onPick();
  }

  /** Who has eaten makes the face of the fruit, and the other one looks on. */
  protected override onRelease(): void {
    const eater = this.isAtLeastEaten ? this.lastEater : null;
    for (const host of this.table.hosts) {
      if (!eater) host.setStatus(CharacterStatus.Default);
      else if (host !== eater) host.setStatus(CharacterStatus.Reaction);
      else host.setStatus(CharacterStatus.AfterEating, this.lastEatenFruit?.afterEatingImage);
      host.letGo();
    }
    this.table.events.onRelease(this);
  }
}

/** One show at a table for two: three copies of each skewer, and two mouths. */
export class CollabEatingManager extends SkewerShow {
  readonly myCharacterEntity: EaterEntity;
  readonly guestCharacterEntity: EaterEntity;
  readonly glacetteStickEntities: readonly StickEntity[];

  constructor(
    private readonly fruitList: readonly KitchenFruit[],
    private readonly guestFruits: readonly KitchenFruit[],
    readonly events: ShowEvents,
  ) {
    super();
    const host = (side: -1 | 1) =>
      new Host(
        this,
        { xGap: side * CHARACTER_X_GAP, mouthSide: side === 1 ? -1 : 1 },
        events.onBite,
      );
    this.myCharacterEntity = host(1);
    this.guestCharacterEntity = host(-1);
    this.glacetteStickEntities = Array.from(
      { length: NUM_OF_STICKS },
      (_, i) => new CollabStick(this, i, i % 2 ? guestFruits : fruitList),
    );
  }

  get hosts(): readonly EaterEntity[] {
    return [this.myCharacterEntity, this.guestCharacterEntity];
  }

  start(): void {
    this.open([...this.fruitList, ...this.guestFruits]);
  }

  override close(): void {
    super.close();
    for (const host of this.hosts) host.stop();
  }
}
