import { View } from 'react-native';
import { JourneyEnds } from '@/components/journeys/JourneyEnds';
import { ServiceType } from '@/components/journeys/ServiceType';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { ServiceMode } from '@/config/journeys';
import { JourneyLiveStatus, PlatformCategory } from '@/config/liveBoards';
import { OPERATOR_NAMES_TO_CODES } from '@/config/operators';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { BusSimple } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { FollowedDeparture } from './followedTrainParameters';
import type { RideDetails, RideEnd } from './useRideDetails';

interface SummaryProps {
  ride: RideDetails;
  train: FollowedDeparture;
  /** The full name. */
  operator?: string;
}

const operatorCodes: Readonly<Record<string, string | undefined>> = OPERATOR_NAMES_TO_CODES;
const busCategories: readonly unknown[] = Object.values(PlatformCategory);

export const Summary = ({ ride, train, operator = '' }: SummaryProps) => {
  const formatMessage = useFormatMessage();
  const { departure, arrival, hours, minutes } = ride;
  const coaches = train.length ?? 0;
  const duration = { hours, minutes, hasHours: hours > 0, hasMinutes: minutes > 0 };
  const label = formatMessage('liveTab.callingPoints.header.sr', {
    ...duration,
    departureTime: departure.scheduledTime,
    departureStation: departure.name || train.origin.locationName,
    arrivalStation: arrival.name || train.destination.locationName,
    arrivalTime: arrival.newTime ?? arrival.scheduledTime,
    toc: operator,
    coaches,
    serviceStatus: formatMessage(ride.statusMessage),
  });
  const isCramped = useIsCramped();
  return (
    <View accessible accessibilityRole="summary" aria-label={label}>
      <Content aria-hidden>
        <JourneyEnds
          times={[
            <Times key="from" end={departure} isDeparture />,
            <Times key="to" end={arrival} />,
          ]}
          places={[
            <Place key="from" end={departure} />,
            <Place key="to" end={arrival} isLast={!isCramped} />,
          ]}
          arrowLength={departure.newTime || arrival.newTime ? 40 : 100}
        />
        <Chips>
          {operator !== '' && (
            <ServiceType legMode={ServiceMode.TRAIN} operatorCode={operatorCodes[operator]} />
          )}
          {(duration.hasHours || duration.hasMinutes) && (
            <Chip>
              <ChipText>{formatMessage('liveTab.results.duration', duration)}</ChipText>
            </Chip>
          )}
          {coaches > 0 && (
            <Chip>
              <ChipText>{formatMessage('liveTab.results.coaches', { coaches })}</ChipText>
            </Chip>
          )}
          {busCategories.includes(train.category) && (
            <Chip>
              <BusSimple width={18} height={18} />
              <ChipText>{formatMessage('liveTab.results.busReplacement')}</ChipText>
            </Chip>
          )}
        </Chips>
      </Content>
    </View>
  );
};

const { NORMAL, DEPARTED, CANCELLED, DELAYED } = JourneyLiveStatus;

const Times = ({ end, isDeparture = false }: { end: RideEnd; isDeparture?: boolean }) => {
  const { semantic, liveDeparturesArrivals: colours } = useTheme();
  const { status, newTime, severity } = end;
  const isGone = isDeparture && status === DEPARTED;
  return (
    <TimeLine>
      <Time
        $colour={isGone || status === CANCELLED ? colours.inactive : semantic.text.primary}
        $isStrong={status === NORMAL || status === DEPARTED}
        $isStruck={status === DELAYED || status === CANCELLED || newTime !== undefined}
      >
        {end.scheduledTime}
      </Time>
      {newTime && (
        <Time
          $colour={isGone ? colours.inactive : colours.serviceSeverity[severity].color}
          $isStrong
        >
          {newTime}
        </Time>
      )}
    </TimeLine>
  );
};

const Place = ({ end, isLast = false }: { end: RideEnd; isLast?: boolean }) => {
  const cancelled = useFormatMessage()('liveTab.results.cancelled');
  return (
    <Column $isLast={isLast}>
      {end.status === CANCELLED && <Cancelled>{cancelled}</Cancelled>}
      <Station $isLast={isLast}>{end.name}</Station>
    </Column>
  );
};

const Content = styled.View(({ theme }) => ({ rowGap: theme.margins.xs }));

const Column = styled.View<{ $isLast: boolean }>(({ $isLast }) => ({
  flex: 1,
  alignItems: $isLast ? 'flex-end' : 'flex-start',
}));

const TimeLine = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: theme.margins.xs,
}));

const Time = styled(BaseText)<{ $colour: string; $isStrong: boolean; $isStruck?: boolean }>(
  ({ theme, $colour, $isStrong, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.lg,
    fontWeight: $isStrong ? 700 : 400,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

const Cancelled = styled(BaseText)(({ theme }) => ({
  color: theme.liveDeparturesArrivals.delayed,
  fontSize: theme.fontSizes.sm4,
}));

const Station = styled(BaseText)<{ $isLast: boolean }>(({ theme, $isLast }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: $isLast ? 'right' : 'left',
}));

const Chips = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs3,
  marginTop: theme.margins.xs,
}));

const Chip = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xxs2,
  paddingHorizontal: theme.paddings.xs3,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));

const ChipText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 600,
}));
