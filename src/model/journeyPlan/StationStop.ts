/*
 * Models one stop of a journey, with its station, platform and times, reading each field from a
 * raw record through the resolver named for it in the constructor.
 */
import { construct, fields, Model, resolveWith } from '../build';
import { Station } from '../Station';
import { AdjustedTime } from './AdjustedTime';

export class StationStop extends Model {
  readonly id?: string;
  readonly added?: boolean;
  readonly boardAlight?: string;
  readonly cancelled?: boolean;
  readonly pattern?: string;
  readonly platform?: string;
  readonly station?: Station;
  readonly time?: AdjustedTime;

  constructor(record?: object) {
    super();
    construct<StationStop>(this, record, {
      id: fields.string,
      added: fields.boolean,
      boardAlight: fields.string,
      cancelled: fields.boolean,
      pattern: fields.string,
      platform: fields.string,
      station: resolveWith(Station),
      time: resolveWith(AdjustedTime),
    });
  }

  isAdjustedTime() {
    // A stop without a time counts as not adjusted.
    return this.time?.isAdjusted() ?? false;
  }
}
