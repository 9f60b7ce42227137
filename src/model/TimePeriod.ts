/** A length of time as the back end sends it; it goes back exactly as it came. */
export class TimePeriod {
  readonly days?: number;
  readonly [key: string]: unknown;

  constructor(period: object = {}) {
    Object.assign(this, period);
  }

  serialize() {
    return { ...this };
  }
}
