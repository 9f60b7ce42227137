/*
 * Shows one stop of a train: its live time, any differing timetable time, its name and status, and
 * the platform. The caller decides whether the row is about arriving or leaving, and that choice
 * goes into the calculation of the times and the severity. A single colour then serves both the
 * time and the status.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getCallingPointInformation } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { LiveTime, MissedTime, TimeColumn } from '../TimeColumn';

interface CallingPointRowProps {
  stop: LiveCallingPoint;
  /** Whether to show when the train leaves, instead of when it arrives. */
  isDeparture: boolean;
  /** The passenger gets on or off here. */
  isOwnStop: boolean;
}

export const CallingPointRow = ({ stop, isDeparture, isOwnStop }: CallingPointRowProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { platform } = stop;
  // `isDeparture` has to match what the row is meant to say, because the times, the status and the
  // severity all follow from it.
  const { realTime, scheduledTime, realTimeClassification, severity, isCancelled } =
    getCallingPointInformation(stop, isDeparture);
  const colour = getTextColorBySeverity(theme, severity, isCancelled);
  // The live time comes first with the timetable's below it, the other way round from
  // `ServiceTimes`. An empty `scheduledTime` adds no second line. The platform field can also hold
  // "BUS", which is no platform to announce, so it is left out like a missing one.
  return (
    <Row>
      <TimeColumn>
        <LiveTime $colour={colour} $isStruck={isCancelled}>
          {realTime}
        </LiveTime>
        {!!scheduledTime && <MissedTime>{scheduledTime}</MissedTime>}
      </TimeColumn>
      <Place>
        <Name $isStrong={isOwnStop}>{stop.locationName}</Name>
        <Status $colour={colour}>{realTimeClassification}</Status>
      </Place>
      {platform && platform !== 'BUS' && (
        <Platform>
          {formatMessage('commonJourneysCallingPoints.screen.platform', { platform })}
        </Platform>
      )}
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  columnGap: theme.margins.sm,
  paddingVertical: theme.paddings.sm,
  borderBottomWidth: 1,
  borderColor: theme.semantic.line.primary,
}));

/**
 * Takes the width between the time column and the platform, so that platforms line up at the right
 * edge from row to row.
 */
const Place = styled.View({ flex: 1 });

/**
 * The weight alone marks the passenger's own stops; the colour stays the same.
 */
const Name = styled(BaseText)<{ $isStrong: boolean }>(({ theme, $isStrong }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isStrong ? 700 : 400,
}));

const Status = styled(BaseText)<{ $colour: string }>(({ theme, $colour }) => ({
  color: $colour,
  fontSize: theme.fontSizes.sm3,
}));

const Platform = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));
