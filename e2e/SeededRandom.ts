/** Random choices that are the same for the same seed, so that a fault can be found again. */
export class SeededRandom {
  constructor(private state: number) {
    // Skip the first numbers, which are similar for neighbouring seeds.
    for (let turn = 0; turn < 3; turn += 1) this.next();
  }

  /** Returns a number from 0 (inclusive) to 1 (exclusive). */
  next(): number {
    this.state = (this.state * 48_271) % 2_147_483_647;
    return this.state / 2_147_483_647;
  }

  oneIn(cases: number): boolean {
    return this.next() < 1 / cases;
  }

  pick<Choice>(choices: readonly Choice[]): Choice | undefined {
    return choices[Math.floor(this.next() * choices.length)];
  }
}
