import type { ConvenienceFoodAfterEffectType } from '../../api/enums';
import type { PetMotion } from '../../api/records';
import { AfterEffects } from '../show/effects/AfterEffects';
import { besideStreamer } from './bursts';
import { CharacterEntity, type CharacterPlace } from './CharacterEntity';
import type { Hand } from './Eater';
import type { HandEvents } from './FoodMoverEntity';
import { PetEntity } from './PetEntity';

interface Seats {
  character: CharacterPlace;
  /** What foods may do to this show when they have been tasted. */
  effects?: readonly ConvenienceFoodAfterEffectType[];
}

/** The streamer and a pet at a table. What a food does to them holds up every bite until it is over. */
export class Diners {
  readonly character: CharacterEntity;
  readonly pet: PetEntity | null;
  readonly effects: AfterEffects;

  /** `petMotions` are those of a pet that sits at the table. */
  constructor(
    hand: Hand,
    /** With the same one for both, the pet has what is brought to its side. */
    petHand: Hand,
    { character, effects = [] }: Seats,
    private readonly events: HandEvents,
    petMotions: readonly PetMotion[],
  ) {
    this.character = new CharacterEntity(hand, character);
    this.pet = petMotions.length ? new PetEntity(petHand, petMotions) : null;
    this.effects = new AfterEffects(this.character, effects);
    if (!this.pet || petHand !== hand) return;
    this.pet.isServed = () => this.isPets(hand.x);
    this.character.isServed = () => !this.isPets(hand.x);
    this.pet.burst = besideStreamer(0.44, 0.85, false);
  }

  /** Whether that is the pet's side of the table. */
  isPets(x: number): boolean {
    const { pet } = this;
    return !!pet?.isSeated && x >= pet.x - pet.width / 2;
  }

  get isPaused(): boolean {
    return this.effects.isRunning || this.events.isPaused?.() === true;
  }

  /** The pet may still be chewing when a show ends. */
  get isEating(): boolean {
    return this.character.isEating || this.isPaused;
  }

  update(dt: number): void {
    for (const entity of [this.character, this.pet, this.effects]) entity?.update(dt);
  }

  render(): void {
    for (const entity of [this.character, this.character.body, this.pet]) entity?.render();
  }
}

/** What a hand does that feeds them. */
export const feeding = (events: HandEvents, diners: () => Diners): HandEvents => ({
  ...events,
  onTasted: (food) => {
    events.onTasted?.(food);
    if (food.effect) diners().effects.start(food.effect);
  },
  isPaused: () => diners().isPaused,
});
