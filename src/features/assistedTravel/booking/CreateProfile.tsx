import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { FormChooseBetweenLarge } from '@/components/forms/FormChooseBetweenLarge';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import { leaveAssistanceForm } from '../steps/useAssistStep';
import { type Answer, useYesOrNo } from '../steps/yesOrNo';

type CreateProfileProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_CREATE_PROFILE
>;

/** Offers to save the answers as the customer's profile. Guests sign in for that, and then go on. */
export const CreateProfile = (props: CreateProfileProps) => {
  const { params } = props.route;
  const formatMessage = useFormatMessage();
  const options = useYesOrNo();
  const { isAuthenticated } = useSession();
  const isFocused = useIsFocused();
  const { goOn } = useFormDraft(props, bookingFlow);
  const [answer, setAnswer] = useState<Answer>('');
  const [isSigningIn, setIsSigningIn] = useState(false);

  const review = (shouldSaveProfile: boolean) =>
    goOn(Routes.ASSIST_BOOKING_CONFIRMATION, undefined, { shouldSaveProfile });

  const handleAnswer = (chosen: Answer) => {
    setAnswer(chosen);
    if (chosen === 'no' || (chosen === 'yes' && isAuthenticated)) {
      review(chosen === 'yes');
    } else if (chosen === 'yes') {
      setIsSigningIn(true);
      navigate(Routes.AUTH_NAVIGATION, {
        screen: Routes.LOGIN,
        params: {
          redirectData: [
            Routes.ASSIST_BOOKING_NAVIGATION,
            { screen: Routes.ASSIST_BOOKING_CREATE_PROFILE, params: { ...params } },
          ],
        },
      });
    }
  };

  const isSignedIn = isSigningIn && isAuthenticated && isFocused;
  const proceed = useEffectEvent(() => {
    setIsSigningIn(false);
    if (answer === 'yes') {
      review(true);
    }
  });
  useEffect(() => {
    if (isSignedIn) {
      proceed();
    }
  }, [isSignedIn]);

  const texts = [
    formatMessage('createProfileScreen.subheading'),
    !isAuthenticated && formatMessage('createProfileScreen.subheading.notAuthenticated'),
  ];
  const heading = formatMessage('createProfileScreen.heading');
  return (
    <FormStep title={heading} progress={params?.step} onClose={() => leaveAssistanceForm()}>
      <BodyText>{texts.filter(Boolean).join('')}</BodyText>
      <FormChooseBetweenLarge
        aria-label={heading}
        options={options}
        selected={answer}
        setSelected={handleAnswer}
      />
    </FormStep>
  );
};
