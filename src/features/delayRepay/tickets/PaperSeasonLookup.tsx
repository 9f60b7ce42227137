import { useFormContext } from 'react-hook-form';
import useSWR from 'swr';
import { z } from 'zod';
import { InformationButton } from '@/components/buttons/InformationButton';
import { FormText } from '@/components/forms/FormText';
import { requiredField } from '@/components/forms/person/personRules';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { Routes } from '@/config/routes';
import { fetchPhotocardsTemp } from '@/features/delivery/requests';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TicketForm } from './TicketForm';
import { PhotocardNumberField } from './ticketFields';
import { photocardNumber } from './ticketRules';

const rules = z.object({ photocardNumber, postCode: requiredField });

const PostcodeField = () => {
  const { control } = useFormContext<z.input<typeof rules>>();
  return (
    <FormText
      control={control}
      name="postCode"
      required
      isTrimmed
      autoCorrect={false}
      containerStyle={{ maxWidth: 200 }}
      label={useFormatMessage()('drClaim.ticketPaperSeasonLookup.postcode')}
    />
  );
};

type PaperSeasonLookupProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP
>;

/** Finds season tickets by the photocard that they were bought with. */
export const PaperSeasonLookup = ({ navigation }: PaperSeasonLookupProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { data, error, isLoading } = useSWR(
    customerId ? (['photocards', customerId] as const) : null,
    ([, id]) => fetchPhotocardsTemp(id),
  );
  return isLoading && !error ? (
    <ClaimStep title={formatMessage('drClaim.ticketPaperSeasonLookup.title')}>
      <LoadingIndicator />
    </ClaimStep>
  ) : (
    <TicketForm
      key={customerId}
      title="drClaim.ticketPaperSeasonLookup.title"
      rules={rules}
      initial={{ photocardNumber: data?.[0]?.number ?? '', postCode: '' }}
      onDone={({ postCode, ...card }) =>
        navigation.navigate(Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST, {
          ...card,
          postcode: postCode,
        })
      }
    >
      <PhotocardNumberField />
      <PostcodeField />
      <InformationButton
        title={formatMessage('drClaim.ticketPaperSeasonLookup.enterManually')}
        onPress={() => navigation.navigate(Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT)}
      />
    </TicketForm>
  );
};
