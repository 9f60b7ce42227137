import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { getLegMode } from '@/components/journeys/serviceIcon';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { RealTimeClassification, ServiceMode } from '@/config/journeys';
import { Routes } from '@/config/routes';
import { ChangeBanner } from '@/features/commonJourneys/legs/ChangeBanner';
import { TransferLegItem } from '@/features/commonJourneys/legs/TransferLegItem';
import { WalkLegItem } from '@/features/commonJourneys/legs/WalkLegItem';
import type { Journey } from '@/model/journeyPlan/Journey';
import type { Leg as PlannedLeg } from '@/model/journeyPlan/Leg';
import type { Service } from '@/model/journeyPlan/Service';
import { getDuration } from '@/model/live/durations';
import { styled } from '@/theme/styled';
import { LiveExtras } from './LiveExtras';
import { OtherLegItem } from './OtherLegItem';
import { TransportLeg } from './TransportLeg';
import { useLiveLeg } from './useLiveLeg';

interface LegProps {
  leg: PlannedLeg;
  /** Whether this is the last leg of the journey. */
  isEndOfLeg?: boolean;
  callingPointsScreenName?: Routes;
  callingPointsId?: string;
  journeyService: Service;
  journey: Journey;
}

/** A leg of a planned journey, with live information about its train. */
export const Leg = ({
  leg,
  isEndOfLeg = false,
  callingPointsScreenName = Routes.HOME_COMMON_JOURNEY_CALLING_POINTS,
  callingPointsId,
  journeyService,
  journey,
}: LegProps) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { bulletin, outlook, isLoading } = useLiveLeg(leg);
  if (isLoading) {
    return <ScreenLoading size="small" />;
  }

  const [origin] = leg.origin;
  const [destination] = leg.destination;
  const duration = getDuration(
    origin?.time?.adjustedTime,
    destination?.time?.adjustedTime,
    leg.transferTime,
  );
  const way = {
    legId: leg.id,
    stationNameFrom: origin?.station?.name,
    stationNameFromCrs: origin?.station?.crs,
    stationNameTo: destination?.station?.name,
    stationNameToCrs: destination?.station?.crs,
  };

  switch (getLegMode(leg)?.toUpperCase()) {
    case ServiceMode.TRANSFER:
      return <TransferLegItem {...way} />;
    case ServiceMode.OTHER:
      return (
        <OtherLegItem
          duration={duration}
          departingStation={origin?.station}
          arrivalStation={destination?.station}
          legId={leg.id}
        />
      );
    case ServiceMode.WALK:
      return <WalkLegItem {...way} minutes={leg.transferTime} />;
  }

  const openCallingPoints = () =>
    navigation.navigate(callingPointsScreenName as string, {
      leg,
      serviceId: journeyService.journey.id,
      departureServiceId: outlook?.serviceId,
      realtimeClassification: RealTimeClassification.ONTIME,
      callingPointsId,
      journeyService,
    });

  return (
    <Space>
      <TransportLeg
        leg={leg}
        journey={journey}
        duration={duration}
        isEndOfLeg={isEndOfLeg}
        onCallingPointsPress={openCallingPoints}
      />
      <LiveExtras bulletin={bulletin} outlook={outlook} />
      {!isEndOfLeg && <ChangeBanner />}
    </Space>
  );
};

const Space = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));
