import { Controller, useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { requiredField } from '@/components/forms/person/personRules';
import { RadioRow } from '@/components/forms/RadioRow';
import { SecondaryText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { PaperTicketSingleType, PaperTicketType, TicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TicketPaperDailyExample } from '@/theme/pictures/pictures';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { ExampleHint } from '../wizard/ExampleHint';
import { TicketForm } from './TicketForm';
import { TicketJourneyFields } from './TicketJourneyFields';
import { CostField, ShortNumberField } from './ticketFields';
import {
  createCostRule,
  noTicketJourney,
  requireJourney,
  shortNumber,
  ticketJourneyFields,
} from './ticketRules';

const rules = z
  .object({
    ticketCost: createCostRule(requiredField),
    ticketNumber: shortNumber,
    ...ticketJourneyFields,
    ticketType: z.enum(PaperTicketSingleType),
  })
  .superRefine(requireJourney(() => !Config.isHVL));

const types = Object.values(PaperTicketSingleType);

const PaperTypeField = () => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<z.input<typeof rules>>();
  return (
    <Controller
      control={control}
      name="ticketType"
      render={({ field: { value, onChange } }) => (
        <View role="radiogroup" aria-label={formatMessage('drClaim.typeTitle.sr')}>
          <SecondaryText aria-hidden>
            {formatMessage('drClaim.ticketPaperManualInput.form.ticketTypeTitle')}
          </SecondaryText>
          {types.map((type) => (
            <RadioRow
              key={type}
              label={formatMessage(`drClaim.ticketPaperManualInput.${type}Option`)}
              isSelected={type === value}
              onSelect={() => onChange(type)}
            />
          ))}
        </View>
      )}
    />
  );
};

type TicketParerManualInputProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT
>;

/** Asks for the details of a paper single or return. */
export const TicketParerManualInput = ({ navigation }: TicketParerManualInputProps) => (
  <TicketForm
    title="drClaim.ticketPaperManualInput.title"
    rules={rules}
    initial={{
      ticketCost: '',
      ticketNumber: '',
      ...noTicketJourney,
      ticketType: PaperTicketSingleType.SINGLE,
    }}
    onDone={(ticketDetails) =>
      navigation.navigate(Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE, {
        ticketType: TicketType.PAPER_TICKET,
        paperTicketType: PaperTicketType.SINGLE_RETURN,
        ticketDetails,
      })
    }
  >
    <ExampleHint question="drClaim.ticketPaperManualInput.subTitle">
      <TicketPaperDailyExample resizeMode="contain" style={{ width: '100%', height: 426 }} />
    </ExampleHint>
    <CostField />
    <ShortNumberField />
    {!Config.isHVL && <TicketJourneyFields />}
    <PaperTypeField />
  </TicketForm>
);
