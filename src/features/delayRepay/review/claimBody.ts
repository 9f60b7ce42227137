import { Config } from '@/config/Config';
import { DRClaimType } from '@/config/delayRepay';
import { OysterTicketType } from '@/config/delayRepayTickets';
import { asMessageId, type FormatMessage } from '@/i18n/formatMessage';
import type {
  DelayRepayDetailsItem,
  DRClaimDelay,
  DRClaimTicket,
  DRJourney,
} from '../drafts/claimDraft';
import { parseAdditionalInfo } from '../drafts/claimJourney';

/** One claim, as the back end takes it. */
export interface DRClaimBodyItem {
  readonly claimType: DRClaimType;
  readonly delay: Pick<DRClaimDelay, 'additionalInformation' | 'length' | 'reason'>;
  readonly journey: Partial<DRJourney>;
  readonly ticket: DRClaimTicket;
}

type PhotoId = string | number;

const withPhoto = (ticket: DRClaimTicket, photoId?: PhotoId): DRClaimTicket => {
  if (photoId === undefined) {
    return ticket;
  }
  // For these the photo shows what was paid.
  const isReceipt = Config.isHVL && ticket.type === OysterTicketType.CONTACTLESS;
  return { ...ticket, [isReceipt ? 'receiptImageId' : 'ticketImageId']: photoId };
};

/** `photoId` is what the back end has answered to the claim's photo. */
export const toClaimBody = (
  { claimType, delay, journey, ticket }: DelayRepayDetailsItem,
  formatMessage: FormatMessage,
  photoId?: PhotoId,
): DRClaimBodyItem => ({
  claimType: claimType ?? DRClaimType.DELAY_REPAY,
  delay: {
    additionalInformation: Config.isHVL
      ? delay.additionalInformation
      : parseAdditionalInfo(journey ?? {}, delay.additionalInformation),
    length: delay.length,
    // An automatic claim has the text already.
    reason: formatMessage(
      asMessageId(`drClaim.delayReason.reason.value.${delay.reason}`),
      undefined,
      delay.reason,
    ),
  },
  journey: { ...journey },
  ticket: withPhoto({ ...ticket, price: Math.round(ticket.price) }, photoId),
});
