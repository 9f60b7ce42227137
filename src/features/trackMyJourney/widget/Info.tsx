import type { ReactNode } from 'react';
import { Badge } from '@/components/layout/Badge';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BoldContrast } from '../trainTexts';

interface PinnedBadgeProps {
  badgeText: string;
  variant: 'positive' | 'notice' | 'negative';
}

const PinnedBadge = ({ badgeText, variant }: PinnedBadgeProps) => (
  <Badge label={badgeText} variant={variant} fontSize={useTheme().fontSizes.md} />
);

interface InfoProps extends PinnedBadgeProps {
  /** Before the station's name. */
  title: MessageId;
  locationName?: string;
  time: string;
  /** After the time. */
  extraTimeInfo?: ReactNode;
}

/** Where and when the train arrives. */
export const Info = ({ title, locationName, time, extraTimeInfo, ...badge }: InfoProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Row>
      <Lines>
        <TextTitle>
          {formatMessage(title)}
          <BoldContrast>{locationName}</BoldContrast>
        </TextTitle>
        <TextTitle>
          {formatMessage('pinJourneyWidget.pinned.arrivingAtTime')}
          <BoldContrast>{time}</BoldContrast>
          {extraTimeInfo}
        </TextTitle>
      </Lines>
      <PinnedBadge {...badge} />
    </Row>
  );
};

interface SentenceProps extends PinnedBadgeProps {
  /** After "Your journey to X". */
  ending: MessageId;
  locationName?: string;
}

/** What has become of the journey, where no time can be given. */
export const Sentence = ({ ending, locationName, ...badge }: SentenceProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Row>
      <Lines>
        <TextTitle>
          {formatMessage('pinJourneyWidget.pinned.journey')}
          <BoldContrast>{locationName}</BoldContrast>
          {formatMessage(ending)}
        </TextTitle>
      </Lines>
      <PinnedBadge {...badge} />
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Lines = styled.View({ flex: 1 });

export const TextTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md1,
}));
