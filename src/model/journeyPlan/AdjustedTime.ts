/*
 * Pairs a scheduled time with its adjusted one, and falls back to the scheduled time when no
 * readable adjustment came.
 */
import { construct, fields, Model } from '../build';
import type { ServiceTime } from '../ServiceTime';

export class AdjustedTime extends Model {
  readonly id?: string;
  readonly scheduledTime?: ServiceTime;
  readonly adjustedTime?: ServiceTime;
  readonly confidence?: string;
  readonly delayed?: boolean;

  constructor(record?: object) {
    super();
    construct<AdjustedTime>(this, record, {
      id: fields.string,
      scheduledTime: fields.serviceTime,
      adjustedTime: fields.serviceTime,
      confidence: fields.string,
      delayed: fields.boolean,
    });
  }

  getTime(adjusted = true) {
    return adjusted ? (this.adjustedTime ?? this.scheduledTime) : this.scheduledTime;
  }

  isAdjusted() {
    // Compares timestamps because two `ServiceTime` objects for the same moment are never
    // identical. Without an adjusted time both sides are the scheduled one, giving false.
    return this.getTime()?.getTimestamp() !== this.scheduledTime?.getTimestamp();
  }
}
