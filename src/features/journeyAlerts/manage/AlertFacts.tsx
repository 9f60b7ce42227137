import type { ReactNode } from 'react';
import { BodyText, SmallText } from '@/components/text/presets';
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
        <BodyText>{days}</BodyText>
      </Fact>
      <Fact label={formatMessage('manageAlert.alertPreference')}>
        <BodyText>{preference ? formatMessage(preferenceTexts[preference]) : ''}</BodyText>
      </Fact>
    </>
  );
};

export const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Block>
    <SmallText>{label}</SmallText>
    {children}
  </Block>
);

const Block = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

export const Divider = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));
