import { TicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { ETicketExample } from '@/theme/pictures/pictures';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TicketForm } from './TicketForm';
import { CostField, LongNumberField } from './ticketFields';
import { longNumberRules } from './ticketRules';

type ETicketDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_ETICKET_DETAILS>;

export const ETicketDetails = ({ navigation, route }: ETicketDetailsProps) => (
  <TicketForm
    title="drClaim.EticketDetails.title"
    rules={longNumberRules}
    initial={{ ticketNumber: '', ticketCost: '' }}
    onDone={(ticketDetails) =>
      navigation.navigate(Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE, {
        ticketType: TicketType.E_TICKET,
        ticketDetails,
        selectedETicketType: route.params.selectedETicketType,
      })
    }
  >
    <LongNumberField Example={ETicketExample} />
    <CostField />
  </TicketForm>
);
