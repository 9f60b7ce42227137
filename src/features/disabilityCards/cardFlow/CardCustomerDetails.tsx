import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Screen } from '@/components/layout/Screen';
import { TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ApplicantDetails } from '../application/ApplicantDetails';
import type { DisabilityCardsParameters } from '../disabilityCardsParameters';
import type { CardFlow } from './CardFlow';

export type CardCustomerDetailsProps = NativeStackScreenProps<
  DisabilityCardsParameters,
  CardFlow['details']
>;

export const CardCustomerDetails = ({
  card,
  navigation,
}: CardCustomerDetailsProps & { card: CardFlow }) => {
  const formatMessage = useFormatMessage();
  const { texts, details, confirmation, isJAMCard } = card;
  return (
    <Screen
      title={formatMessage(`${texts}.customerDetails.title`)}
      titleSRLabel={formatMessage(`${texts}.customerDetails.sr.title`)}
      goBackSRLabel={formatMessage(`${texts}.customerDetails.sr.goBack`)}
      alertOnBackPress
      alertModalType="formClose"
      gap="md"
    >
      <TitleText role="heading">{formatMessage(`${texts}.customerDetails.heading`)}</TitleText>
      <ApplicantDetails
        texts={texts}
        isJAMCard={isJAMCard}
        redirectData={[Routes.MENU, { screen: details }]}
        onConfirm={(customerDetails) => navigation.navigate(confirmation, { customerDetails })}
      />
    </Screen>
  );
};
