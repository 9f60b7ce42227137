import type { PropsWithChildren, ReactNode } from 'react';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { styled } from '@/theme/styled';
import { SettingsCard, SettingsTitle } from './SettingsCard';

type DevCardProps = PropsWithChildren<{
  title: string;
  subtitle?: string;
  /** Shown at the end of the title's row. */
  action?: ReactNode;
}>;

/** One of the developer tools on the settings screen. */
export const DevCard = ({ title, subtitle, action, children }: DevCardProps) => (
  <SettingsCard>
    <TitleRow>
      <SettingsTitle role="heading">{title}</SettingsTitle>
      {action}
    </TitleRow>
    {subtitle && <SmallText>{subtitle}</SmallText>}
    {children}
  </SettingsCard>
);

const TitleRow = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

export const DevHeading = ({ text }: { text: string }) => <Heading>{text}</Heading>;

const Heading = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

interface DevValueProps {
  label: string;
  value?: string | number | null;
}

export const DevValue = ({ label, value }: DevValueProps) => {
  const start = `${label} `;
  return (
    <SmallText selectable>
      {start}
      <Value>{value}</Value>
    </SmallText>
  );
};

interface DevButtonProps {
  label: string;
  onPress: () => void;
}

export const DevButton = ({ label, onPress }: DevButtonProps) => (
  <SecondaryButton onPress={onPress}>{label}</SecondaryButton>
);

const Value = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.primary }));
