import { FlexiSeasonTicketTypes } from '@/config/seasonTickets';
import { construct, fields, resolveWith } from '@/model/build';
import { Fare } from '@/model/journeyPlan/Fare';
import { Station } from '@/model/Station';

class SeasonStation extends Station {
  /** Contactless cards never pay more in a week than a weekly ticket costs. */
  readonly weeklyCapAvailable?: boolean;

  constructor(record?: object) {
    super(record);
    construct<SeasonStation>(this, record, { weeklyCapAvailable: fields.boolean });
  }
}

const countOf = (count: number, unit: string) =>
  count ? `${count} ${unit}${count > 1 ? 's' : ''}` : '';

/** A season fare on offer, its ticket type under the name of the result group. */
export class SeasonTicket extends Fare {
  override readonly origin?: SeasonStation = undefined;
  override readonly destination?: SeasonStation = undefined;
  /** Pence per day of travel. */
  readonly bestValueInfo?: { readonly costPerDay?: number };
  /** The same season in first class, offered along with this one. */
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

  /** "2 Months 3 Days"; a length of whole months ends in a blank, as some groups' names do. */
  getCustomLengthLabel(days: number, months: number, name: string) {
    return `${countOf(months, 'Month')}${months ? ' ' : ''}${countOf(days, 'Day')}` || name;
  }
}
