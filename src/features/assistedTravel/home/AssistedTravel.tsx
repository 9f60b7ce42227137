import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import { AccessibilityFilled } from '@/theme/icons/accessibility';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { HelplineButton } from './HelplineButton';
import { ProfileCard } from './ProfileCard';
import { ReadFailure } from './ReadFailure';

type AssistedTravelProps = NativeStackScreenProps<
  AssistedTravelParameters,
  typeof Routes.ASSISTED_TRAVEL
>;

/** Where passengers book help for their journeys, and find what they have booked. */
export const AssistedTravel = ({ navigation }: AssistedTravelProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { isAuthenticated } = useSession();
  const { profile, loading, fetchAccessibilityProfile } = useAccessibilityProfile();
  useReadOnReturn(fetchAccessibilityProfile);
  const isUnknown = isAuthenticated && profile === undefined;

  const renderContent = () => (
    <>
      <ProfileCard profile={profile} onOpen={() => navigation.navigate(Routes.A11Y_PROFILE)} />
      {isUnknown && (
        <ReadFailure
          text="assistedTravel.noProfileKnown"
          onRetry={() => fetchAccessibilityProfile()}
        />
      )}
      <PrimaryButton
        accessibilityLabel={formatMessage('assistedTravelScreen.book.sr')}
        onPress={() => navigate(Routes.ASSIST_BOOKING_NAVIGATION)}
      >
        {formatMessage('assistedTravelScreen.book')}
      </PrimaryButton>
      {isAuthenticated && (
        <>
          {profile === null && (
            <PrimaryButton onPress={() => navigate(Routes.PROFILE_CREATION_NAVIGATION)}>
              {formatMessage('assistedTravelScreen.createProfile')}
            </PrimaryButton>
          )}
          <CaretButton
            borderRadius={0}
            showSideBorders={false}
            label={formatMessage('assistedTravelScreen.assistanceRequests')}
            accessibilityLabel={formatMessage('assistedTravelScreen.assistanceRequests.sr')}
            icon={<AccessibilityFilled width={26} height={26} color={icon.primary} />}
            onPress={() => navigation.navigate(Routes.ASSIST_BOOKING_REQUESTS)}
          />
          <BannerComponent
            state={BannerState.INFO}
            title={formatMessage('assistedTravelScreen.changeInfo')}
          />
        </>
      )}
    </>
  );
  return (
    <Screen
      title={formatMessage('assistedTravelScreen.title')}
      rightSection={
        <HelplineButton onPress={() => navigation.navigate(Routes.ASSISTANCE_HELPLINES)} />
      }
    >
      {loading && isUnknown ? <LoadingIndicator /> : renderContent()}
    </Screen>
  );
};
