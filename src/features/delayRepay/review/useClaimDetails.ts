import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { Routes } from '@/config/routes';
import { asMessageId, type FormatMessage } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';
import type { PickedFile } from '@/platform/imagePicker';
import { describeRepayment } from '../compensation/describeRepayment';
import { getDelayedDay } from '../drafts/claimDay';
import type { DelayRepayDetailsItem, DelayRepayReimbursement } from '../drafts/claimDraft';
import { getClaimStations } from './claimStations';
import { getDepartureTime } from './useDescribeClaim';

interface DetailsLine {
  readonly value: string;
  readonly image?: PickedFile;
}

/** The steps that the review can open. */
export type EditScreen =
  | typeof Routes.DELAY_REPAY_CLAIM_DATE_SELECTION
  | typeof Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION
  | typeof Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT
  | typeof Routes.DELAY_REPAY_DELAY_REASON
  | typeof Routes.DELAY_REPAY_COMPENSATION;

/** One card of the review. */
export interface ClaimDetailsSection {
  readonly title: string;
  readonly detailsArr: readonly DetailsLine[];
  readonly editScreen?: EditScreen;
}

/** What is not known yet has no line. */
const toLines = (...values: readonly string[]): readonly DetailsLine[] =>
  values.filter((value) => value !== '').map((value) => ({ value }));

const textOf = (prefix: string, end: string, formatMessage: FormatMessage) =>
  formatMessage(asMessageId(`${prefix}.${end}`), undefined, end);

const describeDay = (
  { delayedDate }: DelayRepayDetailsItem,
  formatMessage: FormatMessage,
): string => {
  if (!delayedDate) {
    return '';
  }
  const day = getDelayedDay(delayedDate);
  if (day === ServiceTime.now().formatDate()) {
    return formatMessage('drClaim.dateSelection.today');
  }
  return day === ServiceTime.now().minus({ days: 1 }).formatDate()
    ? formatMessage('drClaim.dateSelection.yesterday')
    : new ServiceTime(delayedDate).format('EEEE MMM dd');
};

const describeTicket = (
  { ticket: { type, price } }: DelayRepayDetailsItem,
  formatMessage: FormatMessage,
) => {
  const name = textOf('drClaim.claimDetails.detailsItem.ticketType', type, formatMessage);
  return price ? `${name}\n\n£ ${getPriceUtil(price)}` : name;
};

const describeJourney = (claim: DelayRepayDetailsItem, formatMessage: FormatMessage) => {
  const { origin, destination, via } = getClaimStations(claim);
  if (!origin) {
    return '';
  }
  const to = formatMessage('drClaim.claimDetails.detailsItem.to');
  const way = `${getDepartureTime(claim)} ${origin} ${to} ${destination}`;
  return via ? `${way}\n${formatMessage('drClaim.claimDetails.detailsItem.via')} ${via}` : way;
};

const describeLength = (
  { delay: { length, lengthTitle } }: DelayRepayDetailsItem,
  formatMessage: FormatMessage,
) => lengthTitle || (length ? formatMessage(`drClaim.delayLength.${length}`) : '');

const getSections = (
  claim: DelayRepayDetailsItem,
  formatMessage: FormatMessage,
): readonly ClaimDetailsSection[] => [
  {
    title: formatMessage('drClaim.claimDetails.detailsItem.delayTitle'),
    detailsArr: toLines(describeDay(claim, formatMessage)),
    editScreen: Routes.DELAY_REPAY_CLAIM_DATE_SELECTION,
  },
  {
    title: formatMessage('drClaim.claimDetails.detailsItem.ticketTypeTitle'),
    detailsArr: [{ value: describeTicket(claim, formatMessage), image: claim.filesAttached?.[0] }],
    editScreen: Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION,
  },
  {
    title: formatMessage('drClaim.claimDetails.detailsItem.journeyTitle'),
    detailsArr: toLines(describeJourney(claim, formatMessage)),
    editScreen: Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT,
  },
  {
    title: formatMessage('drClaim.claimDetails.detailsItem.delayedTitle'),
    detailsArr: toLines(
      textOf('drClaim.delayReason.reason', claim.delay.reason, formatMessage),
      describeLength(claim, formatMessage),
    ),
    editScreen: Routes.DELAY_REPAY_DELAY_REASON,
  },
];

/** What the review shows: the cards of each claim, and the one for how all of them are paid. */
export const useClaimDetails = (
  claims: readonly DelayRepayDetailsItem[],
  reimbursement: DelayRepayReimbursement,
) => {
  const formatMessage = useFormatMessage();
  // It names today and yesterday.
  useRedrawAfterAMinute();
  const repaymentObject: ClaimDetailsSection = {
    title: formatMessage('drClaim.claimDetails.detailsItem.repaymentTitle'),
    detailsArr: toLines(
      describeRepayment(reimbursement, 'drClaim.claimDetails.detailsItem.bacs', formatMessage),
    ),
    editScreen: Routes.DELAY_REPAY_COMPENSATION,
  };
  return {
    claimsDetailsArr: claims.map((claim) => getSections(claim, formatMessage)),
    repaymentObject,
  };
};
