import { SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { Retry } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface RefreshInfoProps {
  /** When the train was last read, in milliseconds since the epoch. */
  timestamp?: number;
  onUpdate: () => void;
}

/** Says how old the card is, and reads the train again. */
export const RefreshInfo = ({ timestamp, onUpdate }: RefreshInfoProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return (
    <Lines>
      <Row>
        <Update role="button" hitSlop={12} onPress={onUpdate}>
          <Retry width={16} height={16} color={text.title} />
          <UpdateText>
            {formatMessage('homeScreen.widgets.trackMyJourney.pinned.refreshButtonTitle')}
          </UpdateText>
        </Update>
        {timestamp !== undefined && (
          <SmallText>
            {formatMessage('homeScreen.widgets.trackMyJourney.pinned.lastUpdatedTitle', {
              date: ServiceTime.fromTimestamp(timestamp).formatTime(),
            })}
          </SmallText>
        )}
      </Row>
      <Advice>
        {formatMessage('homeScreen.widgets.trackMyJourney.pinned.error.tryAgainMessage')}
      </Advice>
    </Lines>
  );
};

const Lines = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.md,
}));

const Update = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.xs,
}));

const UpdateText = styled(SmallText)(({ theme }) => ({ color: theme.semantic.text.title }));

const Advice = styled(SmallText)(({ theme }) => ({ color: theme.semantic.text.notice }));
