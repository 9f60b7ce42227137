import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import { AccessibilityCircleFilled } from '@/theme/icons/accessibility';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { ReadFailure } from '../../home/ReadFailure';
import { ProfileBreakdown } from '../../summary/ProfileBreakdown';
import { useAccessibilityProfile } from '../useAccessibilityProfile';
import { useEditA11yProfile } from '../useProfileChanges';

type EditProfileProps = NativeStackScreenProps<
  ProfileEditionParameters,
  typeof Routes.EDIT_A11Y_PROFILE
>;

const origin = { originRoute: Routes.EDIT_A11Y_PROFILE } as const;

/** The saved profile, section by section. */
export const EditProfile = ({ navigation }: EditProfileProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { profile, error, fetchAccessibilityProfile } = useAccessibilityProfile();
  useReadOnReturn(fetchAccessibilityProfile);
  const { editA11yProfile } = useEditA11yProfile();
  const heading = formatMessage('editProfileScreen.heading');

  const editPoints = () =>
    navigation.navigate(Routes.EDIT_ASSISTANCE_POINTS, {
      initialValues: profile ?? {},
      onSavePress: (assistanceLocation, otherAssistanceLocation) =>
        editA11yProfile({ assistanceLocation, otherAssistanceLocation }),
    });
  const editReason = () =>
    navigation.navigate(Routes.EDIT_REASON, {
      ...origin,
      initialValues: {
        reasons: profile?.reasonForAssistance,
        otherAssistanceType: profile?.otherAssistanceType,
      },
      onSavePress: (reasonForAssistance, otherAssistanceType) =>
        editA11yProfile({ reasonForAssistance, otherAssistanceType }),
    });
  const editContact = () =>
    navigation.navigate(Routes.EDIT_CONTACT_PREFERENCES, {
      ...origin,
      initialValues: {
        participateSurvey: profile?.participateSurvey,
        participateImprovementSurvey: profile?.participateImprovementSurvey,
        remindLater: profile?.pushNotify === true ? 'yes' : 'no',
      },
      onSavePress: (participateSurvey, participateImprovementSurvey, remindLater) =>
        editA11yProfile({
          participateSurvey,
          participateImprovementSurvey,
          pushNotify: remindLater === 'yes',
        }),
    });

  return (
    <FormStep
      spokenTitle={heading}
      button={
        error &&
        profile && (
          <ReadFailure text="assistedTravel.outdated" onRetry={fetchAccessibilityProfile} />
        )
      }
    >
      {profile && (
        <>
          <Heading>
            <AccessibilityCircleFilled width={40} height={40} color={icon.primary} />
            <Title>{heading}</Title>
          </Heading>
          <ProfileBreakdown
            profile={profile}
            onEditDetailsPress={() => navigation.navigate(Routes.EDIT_CUSTOMER_DETAILS)}
            onEditLocationPress={editPoints}
            onEditReasonPress={editReason}
            onEditContactPress={editContact}
          />
        </>
      )}
    </FormStep>
  );
};

const Heading = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Title = styled(TitleText)({ flex: 1 });
