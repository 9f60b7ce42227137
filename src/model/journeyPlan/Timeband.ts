import { addHours, max, min } from 'date-fns';
import { produce } from 'immer';
import { JP_WINDOW_TIME_HOURS, TimeTypes } from '@/config/journeyPlanner';
import { construct, fields, Model } from '../build';
import { ServiceTime } from '../ServiceTime';

interface Limits {
  readonly truncateStart?: Date;
  readonly truncateEnd?: Date;
}

/** The time window of a journey search: some hours after the selected time, or before it. */
export class Timeband extends Model {
  readonly datetime?: ServiceTime;
  readonly arriveDepart: TimeTypes = TimeTypes.DEPART;
  /** In hours. */
  readonly windowLength: number = JP_WINDOW_TIME_HOURS;

  constructor(record?: object) {
    super();
    construct<Timeband>(this, record, {
      datetime: fields.serviceTime,
      arriveDepart: fields.identity,
      windowLength: fields.number,
    });
  }

  private getDate() {
    return new ServiceTime(this.datetime).toDate();
  }

  getWindowLength() {
    return { hours: this.windowLength };
  }

  getStart() {
    return this.arriveDepart === TimeTypes.DEPART ? this.getDate() : this.getEarlier();
  }

  getEnd() {
    return this.arriveDepart === TimeTypes.ARRIVE ? this.getDate() : this.getLater();
  }

  getEarlier() {
    return addHours(this.getDate(), -this.windowLength);
  }

  getLater() {
    return addHours(this.getDate(), this.windowLength);
  }

  setEarlier() {
    return this.setTime(new ServiceTime(this.getEarlier()));
  }

  setLater() {
    return this.setTime(new ServiceTime(this.getLater()));
  }

  setArriveDepart(arriveDepart: TimeTypes) {
    return produce<Timeband>(this, (timeband) => {
      timeband.arriveDepart = arriveDepart;
    });
  }

  setTime(datetime: ServiceTime) {
    return produce<Timeband>(this, (timeband) => {
      timeband.datetime = datetime;
    });
  }

  /**
   * The window in a request, cut to the limits. If it ends before they begin, its end comes before
   * its start and nothing is found.
   */
  toRange({ truncateStart, truncateEnd }: Limits = {}) {
    const start = max([this.getStart(), truncateStart ?? this.getStart()]);
    const end = min([this.getEnd(), truncateEnd ?? this.getEnd()]);
    return {
      rangeStart: new ServiceTime(start).formatISOForAPI(),
      rangeEnd: new ServiceTime(end).formatISOForAPI(),
      arriveDepart: this.arriveDepart,
    };
  }
}
