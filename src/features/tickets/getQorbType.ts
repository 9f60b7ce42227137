import { JPResultsType } from '@/config/seasonTickets';
import { roversRangersTypes } from '@/config/ticketTypes';
import type { QorbRecord } from '@/model/order/QorbRecord';

const FLEXI_SEASON = 'FL1';

const typesByPeriod: Readonly<Record<string, JPResultsType>> = {
  '1200': JPResultsType.AS,
  '0100': JPResultsType.MS,
  '0007': JPResultsType.WS,
};

/** The group of season tickets that a barcode ticket belongs to. */
export const getQorbType = ({
  ticketTypeCode = '',
  validityPeriod = '',
}: Pick<QorbRecord, 'ticketTypeCode' | 'validityPeriod'>): JPResultsType => {
  if (ticketTypeCode === FLEXI_SEASON) {
    return JPResultsType.FS;
  }
  if (roversRangersTypes.includes(ticketTypeCode)) {
    return JPResultsType.RS;
  }
  return typesByPeriod[validityPeriod] ?? JPResultsType.CS;
};
