import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormStep } from '@/components/forms/FormStep';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import type { AssistBookingParameters } from '../assistanceParameters';
import { ProfileOverview } from '../profile/ProfileOverview';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';

type ReuseProfileProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_REUSE_PROFILE
>;

/** Offers to book with the saved profile, without the questions that it answers. */
export const ReuseProfile = ({ navigation, route }: ReuseProfileProps) => {
  const formatMessage = useFormatMessage();
  const { email } = useSession();
  const { profile } = useAccessibilityProfile();

  const bookWithProfile = () => {
    if (profile) {
      const a11yProfile = { ...profile, email: email ?? undefined };
      navigation.navigate(Routes.ASSIST_BOOKING_DATE_SELECTION, { a11yProfile }, { pop: true });
    }
  };

  return (
    <FormStep
      title={formatMessage('reuseProfileScreen.heading')}
      progress={route.params?.step}
      onClose={navigation.goBack}
      closeQuestion="leave"
      button={
        <>
          <PrimaryButton
            accessibilityLabel={formatMessage('reuseProfileScreen.useProfileButton.sr')}
            onPress={bookWithProfile}
          >
            {formatMessage('reuseProfileScreen.useProfileButton.label')}
          </PrimaryButton>
          <TransparentButton
            fullWidth
            accessibilityLabel={formatMessage('reuseProfileScreen.dontUseProfileButton.sr')}
            onPress={() =>
              navigation.navigate(
                Routes.ASSIST_BOOKING_CUSTOMER_DETAILS,
                { dontUseA11yProfile: true },
                { pop: true },
              )
            }
          >
            {formatMessage('reuseProfileScreen.dontUseProfileButton.label')}
          </TransparentButton>
        </>
      }
    >
      <ProfileOverview showEditProfile />
    </FormStep>
  );
};
