import { SignInOffer } from '@/components/forms/SignInOffer';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import type { RedirectData } from '@/features/account/authParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { CustomerDetailsForm } from './CustomerDetailsForm';
import type { DetailsValues, SchemeCustomerDetails } from './SchemeCustomerDetails';

interface ApplicantDetailsProps {
  /** The card's message ids. */
  texts: 'jamCardScreen' | 'sunflowerCardScreen' | 'prioritySeatCardScreen';
  isJAMCard?: boolean;
  /** Back to this form, once the customer has signed in. */
  redirectData: RedirectData;
  onConfirm: (values: DetailsValues) => void;
}

/** Undefined for a guest: a sign-in that expires must not empty the form. */
const useCustomer = (): SchemeCustomerDetails | undefined => {
  const { isAuthenticated, title, firstNames, surname, email, telephoneNumber } = useSession();
  return isAuthenticated
    ? {
        title: title?.toLowerCase() ?? '',
        firstNames: firstNames ?? '',
        surname: surname ?? '',
        email: email ?? '',
        contactNumber: telephoneNumber ?? '',
      }
    : undefined;
};

/** The first question of every application. A customer who signs in has to enter less. */
export const ApplicantDetails = ({
  texts,
  isJAMCard,
  redirectData,
  onConfirm,
}: ApplicantDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const customer = useCustomer();
  return (
    <>
      {!isAuthenticated && (
        <SignInOffer
          text={formatMessage(`${texts}.customerDetails.loginPrompt`)}
          button={formatMessage(`${texts}.customerDetails.login`)}
          onPress={() =>
            navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: { redirectData } })
          }
        />
      )}
      <SecondaryText>{formatMessage(`${texts}.customerDetails.subheading`)}</SecondaryText>
      <CustomerDetailsForm
        initialValues={customer}
        isJAMCard={isJAMCard}
        confirmButtonContent={formatMessage(`${texts}.customerDetails.next`)}
        onConfirm={onConfirm}
      />
    </>
  );
};
