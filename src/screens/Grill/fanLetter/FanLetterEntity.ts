import type { GrillFanLetter } from '../../../api/GrillFanLetter';

export interface FanLetterHandle {
  /** Somebody brings it. */
  showEnterFlyAnim: () => void;
  /** Opens it, once it lies on the table. */
  onPressLetter: () => void;
}

/** A letter that comes when something has been eaten up. The show doesn't end before it was read. */
export class FanLetterEntity {
  isFanLetterShown = false;
  isFanLetterFinished = false;
  private cmpRef: FanLetterHandle | null = null;

  constructor(readonly fanLetter: GrillFanLetter) {}

  setCmp(handle: FanLetterHandle | null): void {
    this.cmpRef = handle;
  }

  /** It is on its way, lies there or is being read. */
  get isOpen(): boolean {
    return this.isFanLetterShown && !this.isFanLetterFinished;
  }

  showFanLetter(): void {
    if (this.isFanLetterShown || !this.cmpRef) return;
    this.isFanLetterShown = true;
    this.cmpRef.showEnterFlyAnim();
  }

  /** Nobody has touched it so far. */
  onPressLetter(): void {
    this.cmpRef?.onPressLetter();
  }
}
