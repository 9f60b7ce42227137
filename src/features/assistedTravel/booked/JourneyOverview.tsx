/*
 * Draws a journey as a timeline, with a pair of rings joined by a line for each train and a note
 * of the change between two trains. The block is one element for screen readers, which hear the
 * label built by getUP3JourneyAccessibilityLabels instead of the single texts.
 */
import { Fragment } from 'react';
import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { UP3Leg } from '../assistanceRecords';
import { formatDate, formatTimeNumber } from '../conversions';
import { getUP3JourneyAccessibilityLabels } from './journeyLabels';

interface JourneyOverviewProps {
  journey?: readonly UP3Leg[] | null;
  heading?: string;
}

/**
 * Without an hour the minutes are ignored and a space is returned, so the row keeps its text. Hour
 * "10" and minutes "04" give 10:04. The hour is a string, so "0" counts as present and midnight is
 * shown.
 */
const getClock = (hour?: string, minutes?: string) =>
  hour ? `${formatTimeNumber(hour)}:${formatTimeNumber(minutes)}` : ' ';

/** Where and when the passenger boards and gets off, train by train. Read as one by screen readers. */
export const JourneyOverview = ({ journey, heading }: JourneyOverviewProps) => {
  const formatMessage = useFormatMessage();
  const [first] = journey ?? [];
  // Null, undefined and an empty journey all draw nothing, so callers may pass a return journey
  // without checking it.
  if (!journey || !first) {
    return null;
  }
  // A single leg is a direct train: it gets the extra text between its stops, and the longer line
  // to match.
  const isDirect = journey.length === 1;
  // The date is that of the first leg only. Three legs give two change notes, since the first leg
  // has none. The key is made of the departure date and time, so no two legs of a journey may
  // leave in the same minute.
  return (
    <Block
      accessible
      role="img"
      aria-label={formatMessage(
        'assistRequestScreen.journey.sr',
        getUP3JourneyAccessibilityLabels(journey),
      )}
    >
      <SecondaryText>{heading ?? formatMessage('journeyOverview.defaultHeading')}</SecondaryText>
      <BodyText>{formatDate(first.departureDate)}</BodyText>
      {journey.map((leg, index) => (
        <Fragment key={`${leg.departureDate} ${leg.departureHour}:${leg.departureMinutes}`}>
          {index > 0 && <Change>{formatMessage('journeyOverview.change')}</Change>}
          <Leg>
            <Timeline>
              <Ring />
              <Line $isLong={isDirect} />
              <Ring />
            </Timeline>
            <Stops>
              <Stop>
                <Time>{getClock(leg.departureHour, leg.departureMinutes)}</Time>
                <Station>{leg.departure?.name}</Station>
              </Stop>
              {isDirect && <SecondaryText>{formatMessage('journeyOverview.direct')}</SecondaryText>}
              <Stop>
                <Time>{getClock(leg.arrivalHour, leg.arrivalMinutes)}</Time>
                <Station>{leg.arrival?.name}</Station>
              </Stop>
            </Stops>
          </Leg>
        </Fragment>
      ))}
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Leg = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Timeline = styled.View({ alignItems: 'center', paddingVertical: 6 });

/**
 * The radius is half the width, which makes the square a circle.
 */
const Ring = styled.View(({ theme }) => ({
  width: 10,
  height: 10,
  borderWidth: 2,
  borderRadius: 5,
  borderColor: theme.semantic.icon.secondary,
}));

/** Reaches the lower ring if large text needs more room. */
const Line = styled.View<{ $isLong: boolean }>(({ theme, $isLong }) => ({
  flexGrow: 1,
  width: 2,
  minHeight: $isLong ? 50 : 24,
  backgroundColor: theme.semantic.icon.secondary,
}));

/**
 * Pushes the two stops to the ends of the column, beside the upper and the lower ring.
 */
const Stops = styled.View({ flex: 1, justifyContent: 'space-between' });

const Stop = styled.View({ flexDirection: 'row' });

/**
 * The minimum width keeps the station names in line, even where the time is blank.
 */
const Time = styled(BoldText)(({ theme }) => ({ minWidth: 60, paddingRight: theme.margins.sm }));

const Station = styled(BoldText)({ flex: 1 });

const Change = styled(SecondaryText)(({ theme }) => ({ marginLeft: theme.margins.xl }));
