import { Config } from '@/config/Config';
import { PaperSeasonTicketType, PaperTicketType, TicketType } from '@/config/delayRepayTickets';
import type { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { PhotoStep } from './PhotoStep';
import { type PhotoParameters, toTypedTicket } from './typedTicket';
import { useTicketEnd } from './useTicketEnd';

const paperTexts = {
  title: 'drClaim.ticketPaperUploadImage.title',
  buttonLabel: 'drClaim.ticketPaperUploadImage.uploadBtn',
} as const;
const eTicketTexts = {
  title: 'drClaim.EticketUploadImage.title',
  buttonLabel: 'drClaim.EticketUploadImage.uploadBtn',
} as const;
const qorbTexts = {
  title: 'drClaim.qorbUploadImage.title',
  subtitle: 'drClaim.qorbUploadImage.subTitle',
  buttonLabel: 'drClaim.qorbUploadImage.uploadBtn',
} as const;

const getTexts = (medium: TicketType) => {
  switch (medium) {
    case TicketType.E_TICKET:
      return eTicketTexts;
    case TicketType.QORB:
      return qorbTexts;
    default:
      return paperTexts;
  }
};

/** Only seasons last longer than one claim. */
const mayBeKnown = ({
  ticketType,
  selectedTicket,
  paperTicketType,
  ticketDetails,
}: PhotoParameters) => {
  const isShort = Config.isHVL && ticketDetails?.ticketType === PaperSeasonTicketType.WEEK;
  return (
    ticketType === TicketType.QORB ||
    selectedTicket !== undefined ||
    (paperTicketType === PaperTicketType.SEASON && !isShort)
  );
};

type TicketImageUploadProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE>;

/** Asks for a photo of the ticket. It goes out with the claim. */
export const TicketImageUpload = ({ route: { params } }: TicketImageUploadProps) => {
  const { run: end, isRunning } = useTicketEnd();
  return (
    <PhotoStep
      {...getTexts(params.ticketType)}
      note="drClaim.ticketPaperUploadImage.uploadSubtitle"
      statement={mayBeKnown(params) ? 'drClaim.ticketPaperUploadImage.providedStatment' : undefined}
      isBusy={isRunning}
      onNext={(filesAttached, previousUpload) =>
        end({
          ticket: { ...(params.selectedTicket ?? toTypedTicket(params)), previousUpload },
          filesAttached,
        })
      }
    />
  );
};
