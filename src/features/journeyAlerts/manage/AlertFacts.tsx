import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { getPreference, preferenceTexts } from '../alertChannels';
import type { NotificationPreference } from '../records';
import { TimeChips } from '../trains/TimeChips';

interface AlertFactsProps {
  times: readonly string[];
  days: string;
  channels: NotificationPreference;
}

/** What every kind of alert has: trains, days and channels. */
export const AlertFacts = ({ times, days, channels }: AlertFactsProps) => {
  const formatMessage = useFormatMessage();
  const preference = getPreference(channels);
  return (
    <>
      <Divider />
      <Fact label={formatMessage('manageAlert.trains')}>
        <TimeChips times={times} />
      </Fact>
      <Fact label={formatMessage('manageAlert.onlyAlertedOn')}>
        <FactText>{days}</FactText>
      </Fact>
      <Fact label={formatMessage('manageAlert.alertPreference')}>
        <FactText>{preference ? formatMessage(preferenceTexts[preference]) : ''}</FactText>
      </Fact>
    </>
  );
};

export const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Block>
    <Label>{label}</Label>
    {children}
  </Block>
);

const Block = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));

export const FactText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

export const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));
