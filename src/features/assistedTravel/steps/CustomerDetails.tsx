import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { toCustomerTitle } from '@/components/forms/person/TitleField';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { SignInOffer } from '@/features/account/SignInOffer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { CustomerDetailsForm } from './CustomerDetailsForm';
import { toDetailsValues, toProfilePart } from './customerDetails';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

/** Who is signed in, for a form without answers. */
const useCustomer = () => {
  const { isAuthenticated, title, firstNames, surname, email, telephoneNumber } = useSession();
  return isAuthenticated
    ? {
        title: toCustomerTitle(title),
        firstNames: firstNames ?? '',
        surname: surname ?? '',
        email: email ?? '',
        contactNumber: telephoneNumber ?? '',
      }
    : {};
};

/** Leads to the saved profile as soon as one is known, unless the customer does not want it. */
const useSavedProfile = ({ navigation, route: { params } }: AssistStepProps) => {
  const { isAuthenticated } = useSession();
  const { profile } = useAccessibilityProfile();
  const isFocused = useIsFocused();
  const isWanted =
    params?.mode === 'booking' && !params.dontUseA11yProfile && !params.isCustomProfile;
  const isOffered = isAuthenticated && Boolean(profile) && isFocused && isWanted;

  const offer = useEffectEvent(() =>
    navigation.navigate(Routes.ASSIST_BOOKING_REUSE_PROFILE, undefined, { pop: true }),
  );
  useEffect(() => {
    if (isOffered) {
      offer();
    }
  }, [isOffered]);
};

export const CustomerDetails = (props: AssistStepProps) => {
  const { params } = props.route;
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const { profile, isForProfile, frame, goOn } = useAssistStep(props);
  const customer = useCustomer();
  useSavedProfile(props);
  const hasAnswers = Object.keys(profile).length > 0;

  return (
    <FormStep
      {...frame}
      title={params?.heading ?? formatMessage('customerDetailsScreen.enterDetails')}
      asksBeforeBack={!frame.isEdit}
      closeQuestion="leave"
    >
      {params?.mode === 'booking' && !isAuthenticated && (
        <SignInOffer
          text={formatMessage('customerDetailsScreen.notAuthenticated')}
          label={formatMessage('customerDetailsScreen.logInButton.label')}
          spokenLabel={formatMessage('customerDetailsScreen.logInButton.sr')}
          login={{
            redirectData: [
              Routes.ASSIST_BOOKING_NAVIGATION,
              { screen: Routes.ASSIST_BOOKING_CUSTOMER_DETAILS, params: { ...params } },
            ],
          }}
        />
      )}
      {!params?.isCustomProfile && (
        <SecondaryText>{formatMessage('customerDetailsScreen.enterDetails')}</SecondaryText>
      )}
      <CustomerDetailsForm
        initialValues={toDetailsValues(hasAnswers ? profile : customer)}
        hideEmail={isForProfile}
        confirmButtonContent={formatMessage(
          `customerDetailsScreen.${frame.isEdit ? 'saveButton' : 'nextButton'}.label`,
        )}
        onConfirm={(values) => goOn('points', toProfilePart(values))}
      />
    </FormStep>
  );
};
