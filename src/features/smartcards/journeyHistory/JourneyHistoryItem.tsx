/*
 * Draws one touch as a row of time, arrow, direction in words and station. The event's type
 * decides the arrow's side and the words together, while the caller decides whether a line parts
 * the row from the next.
 */
import { BodyText } from '@/components/text/presets';
import { SmartcardJourneyHistoryEventType } from '@/config/smartcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { Arrow } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SmartcardJourneyHistoryEvent } from './useSmartcardJourneyHistory';

/** Gates write names in capitals. */
const formatStation = (name = '') =>
  name
    .split(' ')
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

interface JourneyHistoryItemProps {
  item: SmartcardJourneyHistoryEvent;
  /** The last one of its day. */
  isLast: boolean;
}

/**
 * The station is rewritten word by word, "ST PANCRAS INTERNATIONAL" to "St Pancras International";
 * without attributes it stays blank.
 */
export const JourneyHistoryItem = ({ item, isLast }: JourneyHistoryItemProps) => {
  const formatMessage = useFormatMessage();
  // A type other than check-in counts as a touch out, so an unknown one still gets a row.
  const isIn = item.type === SmartcardJourneyHistoryEventType.CHECK_IN;
  return (
    <Row $hasLine={!isLast}>
      <Bold>{new ServiceTime(item.dateTime).formatTime()}</Bold>
      <Direction $isIn={isIn}>
        <Arrow width={16} height={16} color={useTheme().semantic.icon.secondary} />
      </Direction>
      <BodyText>
        {formatMessage(isIn ? 'journeyHistory.touchIn' : 'journeyHistory.touchOut')}
      </BodyText>
      <Station>{formatStation(item.attributes?.LocationName)}</Station>
    </Row>
  );
};

const Row = styled.View<{ $hasLine: boolean }>(({ theme, $hasLine }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 53,
  paddingHorizontal: theme.paddings.sm,
  borderBottomWidth: $hasLine ? 1 : 0,
  borderColor: theme.semantic.border.primary,
}));

/**
 * One icon serves both directions: a scale of -1 mirrors it for a touch in, 1 leaves it as drawn.
 */
const Direction = styled.View<{ $isIn: boolean }>(({ $isIn }) => ({
  transform: [{ scaleX: $isIn ? -1 : 1 }],
}));

const Bold = styled(BodyText)({ fontWeight: 700 });

const Station = styled(Bold)({ flex: 1, textAlign: 'right' });
