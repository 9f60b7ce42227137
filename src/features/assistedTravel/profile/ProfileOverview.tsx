import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Card } from '@/components/layout/Card';
import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import { AccessibilityCircleFilled } from '@/theme/icons/accessibility';
import { Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ReadFailure } from '../home/ReadFailure';
import type { AccessibilityProfile } from './AccessibilityProfile';
import { ContactLines } from './ContactLines';
import { useAccessibilityProfile } from './useAccessibilityProfile';

const Fact = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View accessible>
    <SecondaryText>{label}</SecondaryText>
    {children}
  </View>
);

const Needs = ({ profile }: { profile: AccessibilityProfile }) => {
  const formatMessage = useFormatMessage();
  const { assistanceLocation, reasonForAssistance = [], pushNotify } = profile;
  const mayRegulatorsAsk = profile.participateImprovementSurvey === 'yes';
  return (
    <>
      <Fact label={formatMessage('profileOverview.assistancePoints')}>
        {assistanceLocation && (
          <BodyText>{formatMessage(`forms.assistanceLocation.${assistanceLocation}`)}</BodyText>
        )}
      </Fact>
      <Fact label={formatMessage('profileOverview.assistanceReason')}>
        {reasonForAssistance.map((reason) => (
          <BodyText key={reason}>{reason}</BodyText>
        ))}
      </Fact>
      <Fact label={formatMessage('profileBreakdown.canWeRemind')}>
        <BodyText>
          {formatMessage(`profileOverview.pushNotify.${pushNotify === true ? 'true' : 'false'}`)}
        </BodyText>
      </Fact>
      <Fact label={formatMessage('profileBreakdown.canWeEmail')}>
        <BodyText>{formatMessage(mayRegulatorsAsk ? 'forms.yes' : 'forms.no')}</BodyText>
      </Fact>
    </>
  );
};

/** The saved profile on one card. */
export const ProfileOverview = ({ showEditProfile = false }: { showEditProfile?: boolean }) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { profile, error, fetchAccessibilityProfile } = useAccessibilityProfile();
  useReadOnReturn(fetchAccessibilityProfile);
  return (
    <Card>
      <Heading>
        <AccessibilityCircleFilled width={60} height={60} color={icon.primary} />
        {profile && (
          <Name>
            {[profile.title, profile.firstNames, profile.surname].filter(Boolean).join(' ')}
          </Name>
        )}
      </Heading>
      {profile && (
        <>
          {error && (
            <ReadFailure text="assistedTravel.outdated" onRetry={fetchAccessibilityProfile} />
          )}
          <ContactLines profile={profile} />
          <Needs profile={profile} />
        </>
      )}
      {showEditProfile && (
        <SecondaryButton
          fullWidth
          icon={Edit}
          onPress={() => navigate(Routes.PROFILE_EDITION_NAVIGATION)}
        >
          {formatMessage('profileOverview.editProfile')}
        </SecondaryButton>
      )}
    </Card>
  );
};

const Heading = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.sm }));

const Name = styled(BoldText)({ textAlign: 'center' });
