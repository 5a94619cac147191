import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { type PartKey, PUZZLE_PARTS, type PuzzlePiecePosition } from './mascotParts';
import { Piece, VANISHES } from './Piece';

interface Events {
  onSound: (sound: 'pick' | 'drop' | 'cheer') => void;
  /** The body lies where it belongs: from now on everything goes by feel. */
  onBody: () => void;
  onComplete: (positions: readonly PuzzlePiecePosition[]) => void;
  /** Hints or buttons come or go. */
  onChange: () => void;
}

/** The body is taken from below this line, in stage heights, and has to be dropped above it. */
const LINE = 0.6;

/** After the first one of a pair, the second one doesn't hide its place. */
const FIRST_OF_PAIR: readonly PartKey[] = ['left_eye', 'left_cheek'];
const BESIDE = 0.02 * SCREEN_HEIGHT;

/**
 * The mascot is put together from twelve pieces. Each one vanishes where it was dropped, and nobody sets it
 * right: how he looks is seen at the end.
 */
export class Assembly {
  readonly pieces = PUZZLE_PARTS.map((part) => new Piece(part));
  /** Of the pieces that were dropped, in their order. */
  positions: readonly PuzzlePiecePosition[] = [];
  isDragging = false;
  /** Where the piece in the hand was taken up. */
  private from: Point = { x: 0, y: 0 };
  private readonly change = new Timeline();

  constructor(
    private readonly events: Events,
    /** What the phone's edge takes from the stage's upper end. */
    private readonly inset = 0,
  ) {
    this.reset();
  }

  get isComplete(): boolean {
    return this.positions.length === this.pieces.length;
  }

  /** Nothing has been dropped yet. */
  get isUntouched(): boolean {
    return this.positions.length === 0;
  }

  update(dt: number): void {
    this.change.update(dt);
    for (const piece of this.pieces) piece.update(dt);
  }

  render(): void {
    for (const piece of this.pieces) piece.render();
  }

  /** False leaves the touch alone. */
  take(at: Point): boolean {
    const piece = this.current;
    if (!piece || this.isDragging) return false;
    if (this.isUntouched && at.y < LINE * SCREEN_HEIGHT) return false;
    // Whoever is quick doesn't have to wait until the last piece has gone.
    this.change.clear();
    for (const one of this.pieces) one.showAtOnce(one === piece);
    piece.isBeating = false;
    this.from = { x: piece.x, y: piece.y };
    piece.hold(at);
    this.isDragging = true;
    this.events.onSound('pick');
    this.events.onChange();
    return true;
  }

  move(at: Point): void {
    if (this.isDragging) this.current?.hold(at);
  }

  /** A piece can't be moved again, so one whose touch is taken away goes back. */
  drop(at: Point, isTakenAway = false): void {
    const piece = this.current;
    if (!piece || !this.isDragging) return;
    this.isDragging = false;
    piece.hold(at);
    if (isTakenAway) {
      Object.assign(piece, this.from);
      piece.isBeating = this.isUntouched;
    } else if (this.isUntouched && at.y > LINE * SCREEN_HEIGHT + this.inset) {
      piece.wait(0.65);
      piece.isBeating = true;
    } else this.place(piece, at);
    this.events.onChange();
  }

  /** The next mascot. */
  reset(): void {
    this.change.clear();
    this.isDragging = false;
    this.positions = [];
    this.pieces.forEach((piece, i) => {
      piece.wait(0.68);
      piece.showAtOnce(i === 0);
      piece.isBeating = i === 0;
    });
    this.events.onChange();
  }

  private get current(): Piece | undefined {
    return this.pieces[this.positions.length];
  }

  private place(piece: Piece, at: Point): void {
    const { events } = this;
    events.onSound('drop');
    if (this.isUntouched) events.onBody();
    this.positions = [...this.positions, piece.position];
    const next = this.current;
    if (!next) {
      for (const one of this.pieces) one.appear();
      events.onSound('cheer');
      events.onComplete(this.positions);
      return;
    }
    piece.vanish();
    const isFirst = FIRST_OF_PAIR.includes(piece.part.key);
    this.change.after(VANISHES, () => {
      next.hold({ x: at.x + (isFirst ? BESIDE : 0), y: at.y });
      next.appear();
    });
  }
}
