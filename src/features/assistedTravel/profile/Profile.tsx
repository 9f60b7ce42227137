import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { useDispatch } from '@/store/hooks';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { useChangeFailure } from '../booked/useChangeFailure';
import { setShouldUseA11yProfile } from '../checkout/passengerAssistSlice';
import { HelplineButton } from '../home/HelplineButton';
import { ProfileOverview } from './ProfileOverview';
import { useAccessibilityProfile } from './useAccessibilityProfile';
import { useDeleteA11yProfile } from './useProfileChanges';

type ProfileProps = NativeStackScreenProps<AssistedTravelParameters, typeof Routes.A11Y_PROFILE>;

/** The saved profile, to look at, change or delete. */
export const Profile = ({ navigation, route }: ProfileProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { text } = useTheme().semantic;
  const showFailure = useChangeFailure('needs');
  const signInAgain = useSignInAgain();
  const { customerId } = useSession();
  const { profile } = useAccessibilityProfile();
  const { removeAccessibilityProfile } = useDeleteA11yProfile();

  const { run: remove, isRunning: isRemoving } = useTask(
    async () => {
      if (profile && customerId) {
        await removeAccessibilityProfile(customerId, profile.id);
      }
      return Boolean(profile);
    },
    {
      onDone: (isRemoved) => {
        if (isRemoved) {
          dispatch(setShouldUseA11yProfile(false));
          navigation.popTo(Routes.ASSISTED_TRAVEL);
        }
      },
      onFailed: async (failure) => (await signInAgain()) || showFailure(failure),
    },
  );

  const returnToCheckout = () => {
    navigation.popToTop();
    navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
  };

  return (
    <Screen
      title={formatMessage('profileScreen.screenTitle')}
      onGoBack={route.params?.hasPassengerAssistOrigin ? returnToCheckout : undefined}
      rightSection={
        <HelplineButton onPress={() => navigation.navigate(Routes.ASSISTANCE_HELPLINES)} />
      }
    >
      <ProfileOverview />
      <Row>
        <ActionModal
          accessibilityRole="button"
          accessibilityLabel={formatMessage('profileScreen.deleteButton.label.sr')}
          accessibilityHint={formatMessage('profileScreen.deleteModal.text.sr')}
          text={formatMessage('profileScreen.deleteModal.text')}
          rightButton={formatMessage('profileScreen.deleteModal.rightButton')}
          loading={isRemoving}
          shouldWainUntilLoadingEnd
          onAgree={remove}
        >
          <TransparentButton icon={Delete} iconSize={16} labelColor={text.negative}>
            {formatMessage('profileScreen.deleteButton.label')}
          </TransparentButton>
        </ActionModal>
        <TransparentButton
          accessibilityLabel={formatMessage('profileScreen.editButton.label.sr')}
          onPress={() => navigate(Routes.PROFILE_EDITION_NAVIGATION)}
        >
          {formatMessage('profileScreen.editButton.label')}
        </TransparentButton>
      </Row>
    </Screen>
  );
};

const Row = styled.View({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
});
