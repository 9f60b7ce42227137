import { z } from 'zod';
import { DRJourneyType } from '@/config/delayRepay';
import { OysterTicketType } from '@/config/delayRepayTickets';
import type { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { createClaimTicket, toPrice } from './claimTicket';
import { TicketForm } from './TicketForm';
import { CostField } from './ticketFields';
import { createCostRule } from './ticketRules';
import { useTicketEnd } from './useTicketEnd';

const rules = z.object({ ticketCost: createCostRule() });

type TicketOysterDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_OYSTER_DETALES>;

export const TicketOysterDetails = ({ route }: TicketOysterDetailsProps) => {
  const { attachedFiles, selectedJourneyType } = route.params ?? {};
  const { run: end, isRunning } = useTicketEnd();
  const type =
    selectedJourneyType === DRJourneyType.SINGLE_RETURN
      ? OysterTicketType.CONTACTLESS
      : OysterTicketType.SEASON;
  return (
    <TicketForm
      title="drClaim.oysterDetails.title"
      rules={rules}
      initial={{ ticketCost: '' }}
      isBusy={isRunning}
      isIncomplete={({ ticketCost }) => !ticketCost}
      onDone={({ ticketCost }) =>
        end({
          // The photo shows a statement, so the ticket itself counts as known.
          ticket: createClaimTicket({ type, price: toPrice(ticketCost), previousUpload: true }),
          filesAttached: attachedFiles,
        })
      }
    >
      <CostField />
    </TicketForm>
  );
};
