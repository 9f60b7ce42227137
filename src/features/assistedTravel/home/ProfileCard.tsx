import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Card } from '@/components/layout/Card';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AccessibilityCircleFilled } from '@/theme/icons/accessibility';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';

interface ProfileCardProps {
  profile?: AccessibilityProfile | null;
  onOpen: () => void;
}

/** Whose needs are saved, or what the customer can do here. */
export const ProfileCard = ({ profile, onOpen }: ProfileCardProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <Card>
      <Centre>
        <AccessibilityCircleFilled width={60} height={60} color={icon.primary} />
        <Text $isName={Boolean(profile)}>
          {profile
            ? [profile.title, profile.firstNames, profile.surname].filter(Boolean).join(' ')
            : formatMessage('assistedTravelScreen.advertising')}
        </Text>
        {profile && (
          <SecondaryButton
            accessibilityLabel={formatMessage('assistedTravelScreen.viewProfile.sr')}
            onPress={onOpen}
          >
            {formatMessage('assistedTravelScreen.viewProfile')}
          </SecondaryButton>
        )}
      </Centre>
    </Card>
  );
};

const Centre = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.md }));

const Text = styled(BaseText)<{ $isName: boolean }>(({ theme, $isName }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isName ? 600 : 400,
  textAlign: 'center',
}));
