import { ETicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TypeSelection } from './TypeSelection';

type ETicketTypeSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION>;

export const ETicketTypeSelection = ({ navigation }: ETicketTypeSelectionProps) => (
  <TypeSelection
    title="drClaim.EticketTypeSelection.title"
    subtitle="drClaim.EticketTypeSelection.subtitle"
    types={[
      [ETicketType.SINGLE, 'drClaim.EticketTypeSelection.singleOption'],
      [ETicketType.RETURN, 'drClaim.EticketTypeSelection.returnOption'],
    ]}
    onSelect={(selectedETicketType) =>
      navigation.navigate(Routes.DELAY_REPAY_ETICKET_DETAILS, { selectedETicketType })
    }
  />
);
