import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { Classification, RealTimeClassification } from '@/config/journeys';
import { TimeColumn } from '@/features/commonJourneys/TimeColumn';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Journey } from '@/model/journeyPlan/Journey';
import type { Leg } from '@/model/journeyPlan/Leg';
import { getArrivalTimetable, getDepartureTimetable } from '@/model/live/legTimes';
import { parseJPLeg } from '@/model/live/plannedLegs';
import { styled } from '@/theme/styled';
import { LegNotes } from './LegNotes';
import { RailEnd, RailMiddle, RailStart } from './LegRail';
import { ServiceType } from './ServiceType';
import { StationLegItem } from './StationLegItem';
import { getLegMode } from './serviceIcon';

interface TransportLegProps {
  leg: Leg;
  journey: Journey;
  duration: string;
  isEndOfLeg: boolean;
  onCallingPointsPress: () => void;
}

export const TransportLeg = ({
  leg,
  journey,
  duration,
  isEndOfLeg,
  onCallingPointsPress,
}: TransportLegProps) => {
  const formatMessage = useFormatMessage();
  const { serviceDetails } = leg;
  const mode = getLegMode(leg);
  const timedLeg = parseJPLeg(leg, journey);
  const departure = getDepartureTimetable([timedLeg]);
  const arrival = getArrivalTimetable([timedLeg]);
  const isTimed = timedLeg.scheduledTime.departure || timedLeg.scheduledTime.arrival;
  const common = {
    classification: isTimed ? Classification.ONTIME : '',
    realtimeClassification: RealTimeClassification.ONTIME,
  };
  const readStop = (stop: Leg['origin'][number] | undefined) => ({
    stationName: stop?.station?.name,
    stationCrs: stop?.station?.crs,
    platform: stop?.platform,
    isCancelled: stop?.cancelled,
    ...stop?.station?.accessibilityData,
  });

  return (
    <View>
      <Row>
        <RailStart isStartOfJourney={Number(leg.id) === 1} />
        <StationLegItem
          {...common}
          {...readStop(leg.origin[0])}
          isOrigin
          actualTime={departure.realDepartureTime}
          scheduledTime={departure.scheduledDepartureTime}
          actualTimeRaw={departure.realDepartureTimeRaw}
          scheduledTimeRaw={departure.scheduledDepartureTimeRaw}
        />
      </Row>
      <Row>
        <RailMiddle>
          <ServiceType legMode={mode} operatorCode={serviceDetails?.toc?.code} />
        </RailMiddle>
        <Between>
          <TimeColumn>
            {duration !== '' && (
              <Duration
                aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.duration', {
                  duration,
                })}
              >
                {duration}
              </Duration>
            )}
          </TimeColumn>
          <LegNotes leg={leg} onCallingPointsPress={onCallingPointsPress} />
        </Between>
      </Row>
      <Row>
        <RailEnd isEndOfJourney={isEndOfLeg} />
        <StationLegItem
          {...common}
          {...readStop(leg.destination[0])}
          actualTime={arrival.realArrivalTime}
          scheduledTime={arrival.scheduledArrivalTime}
          actualTimeRaw={arrival.realArrivalTimeRaw}
          scheduledTimeRaw={arrival.scheduledArrivalTimeRaw}
        />
      </Row>
    </View>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', columnGap: theme.margins.sm }));

const Between = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  paddingBottom: theme.paddings.md,
}));

const Duration = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));
