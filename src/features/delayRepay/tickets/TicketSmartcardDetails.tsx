import { useFormContext } from 'react-hook-form';
import { z } from 'zod';
import { FormText } from '@/components/forms/FormText';
import type { Mask } from '@/components/forms/mask';
import { SmartcardTicketType, TicketTypesDR } from '@/config/delayRepayTickets';
import type { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { createClaimTicket, getSmartcardType, toPrice } from './claimTicket';
import { TicketForm } from './TicketForm';
import { CostField } from './ticketFields';
import { createCostRule } from './ticketRules';
import { useTicketEnd } from './useTicketEnd';

const digit = /\d/;
const group = ['-', digit, digit, digit, digit];
/** Every smartcard of the railway begins with the same digits. */
const mask: Mask = [...'633597', ...group, ...group, ...group];

const rules = z.object({
  smartcardNumber: z
    .string()
    .transform((masked) => masked.replaceAll('-', ''))
    .refine((number) => /^\d{18}$/.test(number), {
      error: 'forms.error.cardNumber' satisfies MessageId,
    }),
  ticketCost: createCostRule(),
});

const SmartcardNumberField = () => {
  const { control } = useFormContext<z.input<typeof rules>>();
  return (
    <FormText
      control={control}
      name="smartcardNumber"
      mask={mask}
      required
      keyboardType="number-pad"
      autoCorrect={false}
      label={useFormatMessage()('drClaim.smartcardDetails.smartcardNumber')}
    />
  );
};

type TicketSmartcardDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_SMARTCARD_DETAILS>;

export const TicketSmartcardDetails = ({ route }: TicketSmartcardDetailsProps) => {
  const { smartcard, selectedTicketType } = route.params;
  const { run: end, isRunning } = useTicketEnd();
  const isFlexi = selectedTicketType === SmartcardTicketType.SMARTCARD_FLEXI;
  return (
    <TicketForm
      title="drClaim.smartcardDetails.title"
      rules={rules}
      initial={{ smartcardNumber: smartcard, ticketCost: '' }}
      isBusy={isRunning}
      onDone={({ smartcardNumber, ticketCost }) =>
        end({
          ticket: createClaimTicket({
            type: isFlexi ? TicketTypesDR.SMART_FLEXI : getSmartcardType(),
            price: toPrice(ticketCost),
            smartcardNumber,
          }),
        })
      }
    >
      <SmartcardNumberField />
      <CostField />
    </TicketForm>
  );
};
