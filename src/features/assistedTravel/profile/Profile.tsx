import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useIsOpen } from '@/services/tasks/useIsOpen';
import { useDispatch } from '@/store/hooks';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { useChangeTask } from '../booked/useChangeTask';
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
  const isOpen = useIsOpen();
  const { profile } = useAccessibilityProfile();
  const { removeAccessibilityProfile } = useDeleteA11yProfile();

  const { run: remove, isRunning: isRemoving } = useChangeTask(
    () => removeAccessibilityProfile(profile?.id),
    {
      subject: 'needs',
      onDone: () => {
        dispatch(setShouldUseA11yProfile(false));
        if (isOpen()) {
          navigation.popTo(Routes.ASSISTED_TRAVEL);
        }
      },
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
