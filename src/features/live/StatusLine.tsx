/*
 * Draws one line of short texts about a train, such as the minutes to go, a delay and the number
 * of coaches. StatusLine builds a list of candidate parts from the row and minutesToGo, drops
 * those that do not apply and lays out the rest with commas between them. getStatusText chooses
 * the message and its severity, and the severity decides the colour of the text.
 */
import { BaseText } from '@/components/text/BaseText';
import { DelaySeverity } from '@/config/journeys';
import { JourneyLiveStatus } from '@/config/liveBoards';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { BusSimple } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { RowView } from './describeRow';

const { CANCELLED, DELAYED, DELAYED_KNOWN_TIME, DEPARTED } = JourneyLiveStatus;

/** Nothing for a train that has left. */
const getStatusText = ({
  journeyStatus,
  severity,
}: RowView): { id: MessageId; severity: DelaySeverity } | undefined => {
  switch (journeyStatus) {
    case DEPARTED:
      return undefined;
    case CANCELLED:
      return { id: 'liveTab.results.cancelled', severity: DelaySeverity.MAJOR };
    case DELAYED:
      // The severity of the row is ignored here: a delay with no new time to show counts as major.
      return { id: 'liveTab.results.delayedTitle', severity: DelaySeverity.MAJOR };
    default:
      // A known new time counts as late only when the severity is above normal, so a train whose
      // severity is NORMAL still reads as on time. Statuses without a case of their own end here
      // too and read as on time.
      return journeyStatus === DELAYED_KNOWN_TIME && severity !== DelaySeverity.NORMAL
        ? { id: 'liveTab.results.delayedTitle', severity }
        : { id: 'liveTab.results.onTime', severity: DelaySeverity.NORMAL };
  }
};

/** How soon the train comes, whether it is late, its length and the travel time. */
export const StatusLine = ({ row, minutesToGo }: { row: RowView; minutesToGo?: number }) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { journeyStatus, isBus, coaches, duration, times } = row;
  const status = getStatusText(row);
  // That a bus is on time goes without saying.
  const isStatusShown = status && !(isBus && status.severity === DelaySeverity.NORMAL);
  // Taken from the customer's journey and not from the train, so a train that runs but leaves out
  // their stop reads as cancelled.
  const isCancelled = journeyStatus === CANCELLED;
  // The duration alone is not enough: describeDeparture fills it in even when no arrival was asked
  // for, and then times has one entry.
  const isTravelTimeShown = duration && times.length > 1 && !isCancelled;

  // The order here is the order on the screen. A part that does not apply leaves a false,
  // undefined or 0 behind, which the filter removes. For a bus on time with 5 minutes to go and 0
  // coaches, two parts remain: the minutes and the bus replacement.
  const parts = [
    journeyStatus === DEPARTED && { text: formatMessage('liveTab.results.departedTitle') },
    journeyStatus !== DEPARTED &&
      !isCancelled &&
      minutesToGo && {
        text: formatMessage('liveTab.results.departInTime', { mins: minutesToGo }),
      },
    isBus && {
      text: formatMessage('liveTab.results.busReplacement'),
      severity: DelaySeverity.MAJOR,
      icon: <BusSimple width={18} height={18} color={theme.semantic.text.negative} />,
    },
    isStatusShown && { text: formatMessage(status.id), severity: status.severity },
    coaches > 0 && { text: formatMessage('liveTab.results.coaches', { coaches }) },
    isTravelTimeShown && {
      text: formatMessage('liveTab.results.travelTime'),
      bold: formatMessage('liveTab.results.duration', {
        hasHours: duration.hours > 0,
        hours: duration.hours,
        hasMinutes: duration.minutes > 0,
        minutes: duration.minutes,
      }),
    },
  ].filter((part) => typeof part === 'object');

  // The text serves as the key, so the parts of one line need different texts. The comma has its
  // own colour, or it would take on the red of a delay; with three parts, places 0 and 1 get one.
  return (
    <Row>
      {parts.map(({ text, severity, icon, bold }, place) => (
        <Part key={text}>
          {icon}
          <Text $colour={getTextColorBySeverity(theme, severity)}>
            {text}
            {bold && <Bold>{bold}</Bold>}
            {place < parts.length - 1 && <Text $colour={theme.semantic.text.primary}>{', '}</Text>}
          </Text>
        </Part>
      ))}
    </Row>
  );
};

const Row = styled.View({ flexDirection: 'row', flexWrap: 'wrap' });

const Part = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xxs1,
}));

const Text = styled(BaseText)<{ $colour: string }>(({ theme, $colour }) => ({
  color: $colour,
  fontSize: theme.fontSizes.sm4,
  lineHeight: 20,
}));

const Bold = styled(BaseText)({ fontWeight: 700 });
