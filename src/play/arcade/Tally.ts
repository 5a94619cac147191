interface TallyHandle {
  show(amount: number): void;
}

/** Points or money that grow during play. A JumpingCount shows them. */
export class Tally {
  amount = 0;
  private cmpRef: TallyHandle | null = null;

  setCmp(cmpRef: TallyHandle | null): void {
    this.cmpRef = cmpRef;
  }

  add(amount: number): void {
    this.set(this.amount + amount);
  }

  set(amount: number): void {
    if (amount === this.amount) return;
    this.amount = amount;
    this.cmpRef?.show(amount);
  }
}
