import { API_FORMAT } from '@/config/dates';
import { DRC_EXPIRATION_LENGTH, DRC_TYPE } from '@/config/digitalRailcards';
import type { FormatMessage } from '@/i18n/formatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { CustomerDRC } from './railcardRecords';

/** "Family & Friends" of "Family and Friends Railcard". */
export const getDRCShortName = (
  { railcardCode, railcardName }: Pick<CustomerDRC, 'railcardCode' | 'railcardName'>,
  formatMessage: FormatMessage,
) =>
  railcardCode === DRC_TYPE.TSU
    ? formatMessage('drc.presentation.railcard16-17')
    : railcardName.replace(' and ', ' & ').replace(' Railcard', '');

export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

export const getHolderName = (firstName?: string | null, lastName?: string | null) =>
  [firstName, lastName].map(capitalizeFirstLetter).join(' ').trim();

/** Each line of a railcard's information is a paragraph. */
export const parseRailcardInfo = (info?: string | null) => ({
  content: info?.replaceAll('\n', '\n\n') ?? '',
});

interface Validity {
  /** Of the railcard that is renewed. */
  readonly oldValidUntil?: string;
  readonly selectedYearsLength?: DRC_EXPIRATION_LENGTH;
  readonly todayDate: ServiceTime;
}

/** Until when a railcard bought today will be valid: a renewal adds to what is left of the old one. */
export const getRailcardValidUntilText = ({
  oldValidUntil,
  selectedYearsLength,
  todayDate,
}: Validity) => {
  const yesterday = todayDate.minus({ days: 1 });
  const old = oldValidUntil ? new ServiceTime(oldValidUntil, API_FORMAT) : yesterday;
  const isOver = !old.isValid || old.formatDate() < todayDate.formatDate();
  const years = selectedYearsLength === DRC_EXPIRATION_LENGTH.YEAR_1 ? 1 : 3;
  return (isOver ? yesterday : old).plus({ years }).format('dd MMM yyyy');
};
