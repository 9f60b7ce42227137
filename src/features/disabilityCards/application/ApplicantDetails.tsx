import { SecondaryText } from '@/components/text/presets';
import type { RedirectData } from '@/features/account/authParameters';
import { SignInOffer } from '@/features/account/SignInOffer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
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
          label={formatMessage(`${texts}.customerDetails.login`)}
          login={{ redirectData }}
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
