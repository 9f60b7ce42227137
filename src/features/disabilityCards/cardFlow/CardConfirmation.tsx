import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { replaceSteps } from '@/components/forms/replaceSteps';
import { useSendForm } from '@/components/forms/useSendForm';
import { Screen } from '@/components/layout/Screen';
import { TitleText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PrivacyNote } from '../application/PrivacyNote';
import { ProfileOverview } from '../application/ProfileOverview';
import { postCardApplication } from '../application/requests';
import type { DisabilityCardsParameters } from '../disabilityCardsParameters';
import type { CardFlow } from './CardFlow';

export type CardConfirmationProps = NativeStackScreenProps<
  DisabilityCardsParameters,
  CardFlow['confirmation']
>;

/** Shows what was entered, and sends it. */
export const CardConfirmation = ({
  card,
  navigation,
  route,
}: CardConfirmationProps & { card: CardFlow }) => {
  const formatMessage = useFormatMessage();
  const { texts, details, confirmation, result, getCardDetails } = card;
  const { customerDetails } = route.params;

  const { submit, isSending } = useSendForm({
    form: confirmation,
    send: () => postCardApplication(customerDetails, getCardDetails(customerDetails)),
    onSent: () =>
      navigation.dispatch(
        replaceSteps(result, (name) => name === details || name === confirmation),
      ),
  });

  return (
    <Screen
      titleSRLabel={formatMessage(`${texts}.confirmation.sr.title`)}
      goBackSRLabel={formatMessage(`${texts}.confirmation.sr.goBack`)}
    >
      <TitleText role="heading">{formatMessage(`${texts}.confirmation.heading`)}</TitleText>
      <ProfileOverview profile={customerDetails} onEditDetailsPress={navigation.goBack} />
      <PrivacyNote />
      <PrimaryButton loading={isSending} disabled={isSending} onPress={submit}>
        {formatMessage(`${texts}.confirmation.submit`)}
      </PrimaryButton>
    </Screen>
  );
};
