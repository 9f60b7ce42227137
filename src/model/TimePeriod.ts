/** A duration as the back end sends it; requests must return it unchanged. */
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
