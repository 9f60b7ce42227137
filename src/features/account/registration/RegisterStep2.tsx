import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { format } from 'date-fns';
import { FormStep } from '@/components/forms/FormStep';
import { getAddressLines } from '@/components/forms/person/addressDraft';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { checkMinimumAge } from '@/features/smartcards/application/applicationRules';
import {
  FormRequestSmartcard,
  type SmartcardRequest,
} from '@/features/smartcards/application/FormRequestSmartcard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import type { AuthParameters, SmartcardForm } from '../authParameters';
import { leaveSignIn } from '../leaveSignIn';

const toSmartcardForm = (request: SmartcardRequest): SmartcardForm => {
  const { addressValues, birthdate, profilePic, isOver16 } = request;
  const isForAdult = isOver16 || (birthdate !== undefined && checkMinimumAge(birthdate));
  return {
    address: { ...getAddressLines(addressValues), country: 'GBR' },
    birthdate: birthdate && format(birthdate, 'yyyy-MM-dd'),
    ...(!isForAdult && profilePic && { photo: { uri: profilePic.uri, type: profilePic.type } }),
  };
};

type RegisterStep2Props = NativeStackScreenProps<AuthParameters, typeof Routes.REGISTER_STEP_2>;

/** Offers a smartcard with the account. */
export const RegisterStep2 = ({ navigation, route }: RegisterStep2Props) => {
  const formatMessage = useFormatMessage();
  const { identityForm, redirectData, requireSmartcard } = route.params;

  const proceed = (smartcardForm: SmartcardForm | null, isOver16: boolean) =>
    navigation.navigate(Routes.REGISTER_STEP_3, {
      identityForm,
      smartcardForm,
      redirectData,
      isOver16,
    });

  const goBack = () => {
    sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.REGISTRATION_NOT_COMPLETE_PRECESS);
    navigation.goBack();
  };
  const skip = (isOver16: boolean) => {
    sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.TAP_CONTINUE_WITHOUT);
    proceed(null, isOver16);
  };

  return (
    <FormStep
      spokenTitle={formatMessage('screens.register2.sr.title')}
      progress={0.67}
      onGoBack={goBack}
      onClose={() => leaveSignIn(redirectData)}
      closeQuestion="leave"
      hasOwnScroll
    >
      <FormRequestSmartcard
        requireSmartcard={Boolean(requireSmartcard)}
        isLoading={false}
        onSubmit={(request) => proceed(toSmartcardForm(request), request.isOver16)}
        onSkip={skip}
      />
    </FormStep>
  );
};
