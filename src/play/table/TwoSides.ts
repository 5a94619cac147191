type Side = 0 | 1;

/** Two views that take turns: the next picture loads on the hidden one, and only then is it seen. */
export class TwoSides<Shown> {
  readonly pictures: [Shown | null, Shown | null];
  seen: Side = 0;
  private wanted: Shown | null;
  private readonly loaded: [Shown | null, Shown | null] = [null, null];

  constructor(first: Shown | null) {
    this.pictures = [first, null];
    this.wanted = first;
  }

  private get hidden(): Side {
    return this.seen === 0 ? 1 : 0;
  }

  /** Of two wishes the later one counts. */
  ask(picture: Shown | null): void {
    this.wanted = picture;
    if (picture !== this.pictures[this.seen]) this.pictures[this.hidden] = picture;
    this.turn();
  }

  /** A picture that is asked for again may be there already, and doesn't load once more. */
  load(side: Side, picture: Shown | null): void {
    this.loaded[side] = picture;
    this.turn();
  }

  private turn(): void {
    const { wanted, hidden } = this;
    if (wanted === this.pictures[this.seen]) return;
    if (wanted === this.pictures[hidden] && wanted === this.loaded[hidden]) this.seen = hidden;
  }
}
