import { DRC_DATE_FORMAT } from '@/config/dates';
import { QorbTransactionType } from '@/config/qorbs';
import { ServiceTime } from '@/model/ServiceTime';

interface ClaimTicket {
  readonly transaction?: string;
  /** Both tickets of a changeover share the part before the first "-". */
  readonly transactionNumber?: string;
  readonly startDate: string;
}

const getChangeover = ({ transactionNumber = '' }: ClaimTicket) => transactionNumber.split('-')[0];

const isOf = (transaction: QorbTransactionType) => (ticket: ClaimTicket) =>
  ticket.transaction === transaction;

/** The tickets of one changeover that were valid on the day: on the day of the change, both. */
const filterPair = <Ticket extends ClaimTicket>(tickets: readonly Ticket[], date: string) => {
  const newTicket = tickets.findLast(isOf(QorbTransactionType.CHANGEOVER));
  const oldTicket = tickets.findLast(isOf(QorbTransactionType.CHANGED_OVER));
  const changeDay = newTicket && new ServiceTime(newTicket.startDate, DRC_DATE_FORMAT).formatDate();
  return [
    newTicket && changeDay && date >= changeDay ? newTicket : [],
    oldTicket && (!changeDay || date <= changeDay) ? oldTicket : [],
  ].flat() as Ticket[];
};

/** Of tickets that were changed for another, keeps the one that was valid on the day, "yyyy-MM-dd". */
export const filterChangedOverQorbs = <Ticket extends ClaimTicket>(
  tickets: readonly Ticket[],
  date: string,
): readonly Ticket[] => {
  const isChanged = (ticket: Ticket) =>
    isOf(QorbTransactionType.CHANGEOVER)(ticket) || isOf(QorbTransactionType.CHANGED_OVER)(ticket);
  const changed = tickets.filter(isChanged);
  const changeovers = [...new Set(changed.map(getChangeover))];
  return [
    ...changeovers.flatMap((changeover) =>
      filterPair(
        changed.filter((ticket) => getChangeover(ticket) === changeover),
        date,
      ),
    ),
    ...tickets.filter((ticket) => !isChanged(ticket)),
  ].sort((a, b) =>
    `${b.transactionNumber}`.localeCompare(`${a.transactionNumber}`, 'en', { numeric: true }),
  );
};
