import { Controller, useFormContext } from 'react-hook-form';
import { z } from 'zod';
import { requiredField } from '@/components/forms/person/personRules';
import { SelectModal } from '@/components/select/SelectModal';
import { Config } from '@/config/Config';
import { PaperSeasonTicketType, PaperTicketType, TicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PaperTicketNumberExample } from '@/theme/pictures/pictures';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { ExampleHint } from '../wizard/ExampleHint';
import { TicketForm } from './TicketForm';
import { TicketJourneyFields } from './TicketJourneyFields';
import { CostField, PhotocardNumberField, ShortNumberField } from './ticketFields';
import {
  createCostRule,
  noTicketJourney,
  photocardNumber,
  requireJourney,
  shortNumber,
  ticketJourneyFields,
} from './ticketRules';

const { WEEK, SIX_MONTHLY } = PaperSeasonTicketType;

const lengths = Object.values(PaperSeasonTicketType);
const isOffered = (length: PaperSeasonTicketType) => !(Config.isHVL && length === SIX_MONTHLY);

const asksForJourney = (length: PaperSeasonTicketType) => length === WEEK && !Config.isHVL;

const rules = z
  .object({
    ticketCost: createCostRule(requiredField),
    ticketType: z.enum(PaperSeasonTicketType),
    ticketNumber: shortNumber,
    photocardNumber,
    ...ticketJourneyFields,
  })
  .superRefine(requireJourney(({ ticketType }) => asksForJourney(ticketType)));

const LengthField = () => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<z.input<typeof rules>>();
  return (
    <Controller
      control={control}
      name="ticketType"
      render={({ field: { value, onChange } }) => (
        <SelectModal
          fieldLabel={formatMessage('drClaim.ticketPaperSeasonManualInput.ticketType')}
          required
          options={lengths.filter(isOffered).map((length) => ({
            label: formatMessage(`drClaim.ticketPaperSeasonManualInput.form.types.${length}`),
            value: length,
          }))}
          value={value}
          onSelect={onChange}
        />
      )}
    />
  );
};

const WeeklyFields = () => {
  const { watch } = useFormContext<z.input<typeof rules>>();
  return asksForJourney(watch('ticketType')) && <TicketJourneyFields />;
};

type TicketPaperSeasonDetailsProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT
>;

export const TicketPaperSeasonDetails = ({ navigation }: TicketPaperSeasonDetailsProps) => (
  <TicketForm
    title="drClaim.ticketPaperSeasonManualInput.title"
    rules={rules}
    initial={{
      ticketCost: '',
      ticketType: PaperSeasonTicketType.ANNUAL,
      ticketNumber: '',
      photocardNumber: '',
      ...noTicketJourney,
    }}
    onDone={(ticketDetails) =>
      navigation.navigate(Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE, {
        ticketType: TicketType.PAPER_TICKET,
        paperTicketType: PaperTicketType.SEASON,
        ticketDetails,
      })
    }
  >
    <CostField />
    <LengthField />
    <ShortNumberField
      hint={
        <ExampleHint question="drClaim.ticketPaperSeasonManualInput.ticketNumberSubtitle">
          <PaperTicketNumberExample
            resizeMode="contain"
            style={{ alignSelf: 'center', width: '100%', maxWidth: 357, height: 210 }}
          />
        </ExampleHint>
      }
    />
    <PhotocardNumberField />
    <WeeklyFields />
  </TicketForm>
);
