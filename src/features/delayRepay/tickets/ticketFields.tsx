import type { ComponentType, ReactNode } from 'react';
import { Controller, useFormContext } from 'react-hook-form';
import { FormPriceInput } from '@/components/forms/FormPriceInput';
import { FormText } from '@/components/forms/FormText';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PictureProps } from '@/theme/ThemeImage';
import { PhotocardHint } from '../claimant/PhotocardHint';
import type { TypedTicket } from '../wizard/claimParameters';
import { ExampleHint } from '../wizard/ExampleHint';

/* The fields of a `TicketForm`. */

/** What the ticket cost, in pounds. */
export const CostField = () => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<TypedTicket>();
  return (
    <Controller
      control={control}
      name="ticketCost"
      render={({ field: { onChange, ...field }, fieldState: { error } }) => (
        <FormPriceInput
          {...field}
          onChangeText={onChange}
          label={formatMessage('drClaim.ticketPaperManualInput.form.ticketCostTitle')}
          accessibilityLabel={formatMessage(
            'drClaim.ticketPaperManualInput.form.ticketCostTitle.sr',
          )}
          required
          isShort
          autoCorrect={false}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
        />
      )}
    />
  );
};

/** The number of an e-ticket or a Qorb. */
export const LongNumberField = ({ Example }: { Example: ComponentType<PictureProps> }) => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<TypedTicket>();
  return (
    <FormText
      control={control}
      name="ticketNumber"
      isTrimmed
      autoCorrect={false}
      label={formatMessage('drClaim.EticketDetails.ticketNumber')}
      accessibilityLabel={formatMessage('drClaim.EticketDetails.ticketNumber.sr')}
      subtitleComponent={
        <ExampleHint question="drClaim.EticketDetails.ticketNumberSubtitle">
          <Example resizeMode="contain" style={{ alignSelf: 'center', width: 249, height: 166 }} />
        </ExampleHint>
      }
    />
  );
};

/** The number of a paper ticket. */
export const ShortNumberField = ({ hint }: { hint?: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<TypedTicket>();
  return (
    <FormText
      control={control}
      name="ticketNumber"
      required
      isTrimmed
      keyboardType="numeric"
      autoCorrect={false}
      label={formatMessage('drClaim.ticketPaperManualInput.form.ticketNumberTitle')}
      accessibilityLabel={formatMessage('drClaim.ticketPaperManualInput.form.ticketNumberTitle.sr')}
      subtitleComponent={hint}
    />
  );
};

/** The number of the photocard that a season ticket was bought with. */
export const PhotocardNumberField = () => {
  const formatMessage = useFormatMessage();
  const { control } = useFormContext<Pick<TypedTicket, 'photocardNumber'>>();
  return (
    <FormText
      control={control}
      name="photocardNumber"
      required
      isTrimmed
      autoCorrect={false}
      label={formatMessage('drClaim.ticketPaperManualInput.form.photocardNumber')}
      accessibilityLabel={formatMessage('drClaim.ticketPaperManualInput.form.photocardNumber.sr')}
      subtitleComponent={<PhotocardHint />}
    />
  );
};
