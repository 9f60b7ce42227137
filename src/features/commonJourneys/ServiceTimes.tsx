/*
 * Draws the top line of a service row: departure, arrow, arrival, and then seating and platform at
 * the right. Both times go through the same small component, which puts a struck-out timetable
 * time above the live one when the two differ. The decisions about delays and severity were made
 * beforehand in the view; this code picks what to show from it.
 */
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import type { DelaySeverity } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { Arrow } from '@/theme/icons/controls';
import { PlatformSign } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { describeService } from './describeService';
import { SeatingInfoWithoutDescription } from './legs/SeatingInfo';

/**
 * Derived from the function that builds the view, so a field renamed or removed there fails type
 * checking here and in `ServiceStatus`.
 */
export type ServiceView = ReturnType<typeof describeService>;

interface TimeProps {
  /**
   * The time in large type, which is the live one.
   */
  time?: string;
  /** The timetable's time, where it no longer holds. */
  missedTime?: string;
  /**
   * Picks the colour of the live time. The struck-out time above it keeps a fixed secondary
   * colour.
   */
  severity: DelaySeverity;
  isCancelled: boolean;
}

const Time = ({ time, missedTime, severity, isCancelled }: TimeProps) => {
  const theme = useTheme();
  // For a train due at 10:00 and now expected at 10:07, a small struck-out 10:00 stands above a
  // bold 10:07. If cancelled, the large time is struck out as well.
  return (
    <View>
      {missedTime && <MissedTime>{missedTime}</MissedTime>}
      <ShownTime
        $colour={getTextColorBySeverity(theme, severity, isCancelled)}
        $isStruck={isCancelled}
      >
        {time}
      </ShownTime>
    </View>
  );
};

/** When and where a service leaves, and how full it usually is. */
export const ServiceTimes = ({
  view,
  trainLoad,
}: {
  view: ServiceView;
  /**
   * Null or undefined while the outlook is loading or if it has no figure.
   */
  trainLoad?: number | null;
}) => {
  const formatMessage = useFormatMessage();
  // With an unknown delay there is no new time to set against the timetable, so the timetable's
  // time is not struck out, even if the delay flags are set.
  const showsMissed = !view.hasUnknownDelay;
  // Two flags are at work: the times are struck out when all legs are cancelled, whereas the
  // platform goes blank as soon as `isCancelled` is set. The sign itself stays, which keeps the
  // line's layout the same.
  return (
    <Line>
      <Time
        time={view.realDepartTime}
        missedTime={
          showsMissed && view.isDepartureDelayed ? view.scheduledDepartureTime : undefined
        }
        severity={view.departureTimeSeverity}
        isCancelled={view.isAllLegsCancelled}
      />
      <Forward>
        <Arrow width={20} height={20} />
      </Forward>
      <Time
        time={view.realArriveTime}
        missedTime={showsMissed && view.isArrivalDelayed ? view.scheduledArrivalTime : undefined}
        severity={view.arrivalTimeSeverity}
        isCancelled={view.isAllLegsCancelled}
      />
      <Aside>
        <SeatingInfoWithoutDescription trainLoad={trainLoad} small />
        <Text>{formatMessage('commonJourneyCollapsibleItem.platformText')}</Text>
        <Sign>
          <PlatformSign width={22} height={22} />
          <SignText>{view.isCancelled ? '' : view.platform}</SignText>
        </Sign>
      </Aside>
    </Line>
  );
};

/**
 * Aligned at the bottom, because a time with a missed one above it is taller, and the live times
 * should still stand on one line.
 */
const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  columnGap: theme.margins.xs1,
}));

/**
 * The strike has its own fixed colour, independent of the colour of the text.
 */
const ShownTime = styled(BaseText)<{ $colour: string; $isStruck: boolean }>(
  ({ theme, $colour, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.md2,
    fontWeight: 700,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
    textDecorationColor: theme.commonJourneys.serviceSeverity.major.color,
  }),
);

const MissedTime = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
  textDecorationLine: 'line-through',
}));

/** The icon is an arrow back. */
const Forward = styled.View({ transform: [{ scaleX: -1 }] });

/**
 * Growing with its content at the end pushes this group to the right edge, also when it wraps onto
 * a line of its own.
 */
const Aside = styled.View(({ theme }) => ({
  flexGrow: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  columnGap: theme.margins.xs,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

const Sign = styled.View({ width: 22, height: 22, alignItems: 'center', justifyContent: 'center' });

/**
 * Lies over the icon without taking up room. Font scaling is off because the sign stays 22 wide,
 * and enlarged text would spill over its edge.
 */
const SignText = styled(BaseText).attrs(() => ({ allowFontScaling: false }))(({ theme }) => ({
  position: 'absolute',
  color: theme.semantic.text.primary,
  fontSize: 11,
  fontWeight: 700,
}));
