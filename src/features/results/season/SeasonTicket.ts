import { FlexiSeasonTicketTypes } from '@/config/seasonTickets';
import { construct, fields, resolveWith } from '@/model/build';
import { Fare } from '@/model/journeyPlan/Fare';
import { Station } from '@/model/Station';

class SeasonStation extends Station {
  /** Whether contactless payments in a week are capped at the price of a weekly ticket. */
  readonly weeklyCapAvailable?: boolean;

  constructor(record?: object) {
    super(record);
    construct<SeasonStation>(this, record, { weeklyCapAvailable: fields.boolean });
  }
}

const countOf = (count: number, unit: string) =>
  count ? `${count} ${unit}${count > 1 ? 's' : ''}` : '';

/** A season fare whose ticket type is named after its group in the results. */
export class SeasonTicket extends Fare {
  override readonly origin?: SeasonStation = undefined;
  override readonly destination?: SeasonStation = undefined;
  /** `costPerDay` is in pence per day of travel. */
  readonly bestValueInfo?: { readonly costPerDay?: number };
  /** The same ticket in first class. */
  override readonly ticketToCompareWith?: SeasonTicket = undefined;

  constructor(record?: object) {
    super(record);
    construct<SeasonTicket>(this, record, {
      origin: resolveWith(SeasonStation),
      destination: resolveWith(SeasonStation),
      bestValueInfo: fields.identity,
      ticketToCompareWith: resolveWith(SeasonTicket),
      ticketType: { ...this.ticketType, name: this.getGroupName() },
    });
  }

  private getGroupName() {
    const { code, name = '' } = this.ticketType ?? {};
    const days = this.outwardValidity?.period?.days ?? 0;
    const months = this.outwardValidity?.period?.months ?? 0;
    return (
      FlexiSeasonTicketTypes[`${code}D${days}M${months}`] ??
      this.getCustomLengthLabel(days, months, name)
    );
  }

  /**
   * Such as "2 Months 3 Days". The trailing space after whole months matches the names of some
   * groups.
   */
  getCustomLengthLabel(days: number, months: number, name: string) {
    return `${countOf(months, 'Month')}${months ? ' ' : ''}${countOf(days, 'Day')}` || name;
  }
}
