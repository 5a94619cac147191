/** From one card to the next, and how long the cards fly by, in ms. */
const FLIP = 60;
const SEARCH = 2000;

/** Turns over the cards of all candidates until it stops at the one who comes. */
export class GuestSearch {
  /** The card that is up; none at first, and none for a guest who isn't among them. */
  shown = -1;
  isOver = false;
  private sinceFlip = 0;
  private time = 0;
  private next = 0;

  constructor(
    private readonly numOfCards: number,
    private readonly guest: number,
  ) {}

  /** True when another card is up than before. */
  update(dt: number): boolean {
    if (this.isOver) return false;
    this.time += dt;
    this.sinceFlip += dt;
    if (this.sinceFlip < FLIP) return false;
    this.sinceFlip = 0;
    this.isOver = this.time > SEARCH;
    this.next = (this.next + 1) % this.numOfCards;
    this.shown = this.isOver ? this.guest : this.next;
    return true;
  }
}
