import { playSound } from '../../kit/utils/playSound';
import { Eater, FaceStatus } from './Eater';
import type { TableFoodEntity } from './TableFoodEntity';

/** How long it is busy with a bite, with a whole piece, and with what it is heard chewing afterwards. */
const BITE = 1000;
const PIECE = 1500;
const CHEWY = 700;

/** Somebody who is seen whole in each picture, such as a pet, and chews without a second face. */
export abstract class MotionEater<Motion> extends Eater<Motion> {
  protected override bite(food: TableFoodEntity, hasJustArrived: boolean): void {
    if (hasJustArrived) {
      this.chomp(food);
    } else {
      this.face = this.faceFor(FaceStatus.BeforeEating, food);
      this.biteAgain(food, () => this.chomp(food));
    }
  }

  private chomp(food: TableFoodEntity): void {
    this.face = this.faceFor(FaceStatus.Eating, food);
    const { eatingSound } = food.record;
    if (eatingSound) playSound(eatingSound);
    this.eat();
    if (food.way.isChewy) this.chew(food);
    else this.bites.after(food.way.takes === 'piece' ? PIECE : BITE, () => this.finishBite());
  }

  private chew({ eatenRecord }: TableFoodEntity): void {
    const { eatingDuration, chewingSound, chewingDuration } = eatenRecord;
    const duration = (chewingSound && chewingDuration) || 0;
    this.bites
      .after(eatingDuration || CHEWY, () => chewingSound && duration > 0 && playSound(chewingSound))
      .after(duration, () => this.finishBite());
  }
}
