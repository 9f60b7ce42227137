import { View } from 'react-native';
import { JourneyEnds } from '@/components/journeys/JourneyEnds';
import { ServiceType } from '@/components/journeys/ServiceType';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import type { DelaySeverity } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export interface JourneyEndSummary {
  readonly time?: string;
  /** The timetable's time, shown struck through where it no longer holds. */
  readonly scheduledTime?: string;
  readonly severity: DelaySeverity;
}

const Times = ({ end, isCancelled }: { end: JourneyEndSummary; isCancelled: boolean }) => (
  <TimesRow>
    <Time
      $colour={getTextColorBySeverity(useTheme(), end.severity, isCancelled)}
      $isStruck={isCancelled}
    >
      {end.time}
    </Time>
    {end.scheduledTime && <Scheduled>{end.scheduledTime}</Scheduled>}
  </TimesRow>
);

interface JourneySummaryViewProps {
  from?: string;
  to?: string;
  departure: JourneyEndSummary;
  arrival: JourneyEndSummary;
  hasUnknownDelay?: boolean;
  duration: string;
  changesCopy: string;
  changesNumber?: number;
  /** For screen readers. */
  operators: string;
  /** Which part of the journey is cancelled. */
  cancellation?: string;
  legs: readonly {
    readonly id?: string | number;
    readonly mode?: string;
    readonly operatorCode?: string;
  }[];
}

/** The times, stations, duration and changes of a journey, planned or live. */
export const JourneySummaryView = ({
  from,
  to,
  departure,
  arrival,
  hasUnknownDelay = false,
  duration,
  changesCopy,
  changesNumber,
  operators,
  cancellation,
  legs,
}: JourneySummaryViewProps) => {
  const label = useFormatMessage()('commonJourneyDetails.sr', {
    unknownDelay: hasUnknownDelay,
    isDepartureDelayed: departure.scheduledTime !== undefined,
    isArrivalDelayed: arrival.scheduledTime !== undefined,
    scheduledDepartureTime: departure.scheduledTime,
    scheduledArrivalTime: arrival.scheduledTime,
    realDepartTime: departure.time,
    realArriveTime: arrival.time,
    from,
    to,
    changes: changesCopy,
    duration,
    operators,
  });

  const isCramped = useIsCramped();

  return (
    <View
      accessible
      accessibilityRole="summary"
      aria-label={cancellation ? `${cancellation}. ${label}` : label}
    >
      <Content aria-hidden>
        <JourneyEnds
          times={[
            <Times key="from" end={departure} isCancelled={cancellation !== undefined} />,
            <Times key="to" end={arrival} isCancelled={cancellation !== undefined} />,
          ]}
          places={[
            <Station key="from">{from}</Station>,
            <Station key="to" $isLast={!isCramped}>
              {to}
            </Station>,
          ]}
          arrowLength={departure.scheduledTime ? 60 : 100}
        />
        <Facts>
          {cancellation && <Cancellation>{cancellation}</Cancellation>}
          <Badge>
            <BadgeText>{[duration, changesCopy].join('  ')}</BadgeText>
          </Badge>
          {legs.map(({ id, mode, operatorCode }) => (
            <ServiceType
              key={id}
              legMode={mode}
              operatorCode={operatorCode}
              numberOfLegs={changesNumber}
            />
          ))}
        </Facts>
      </Content>
    </View>
  );
};

const Content = styled.View(({ theme }) => ({ rowGap: theme.margins.xs }));

const TimesRow = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  columnGap: theme.margins.xs,
}));

const Time = styled(BaseText)<{ $colour: string; $isStruck: boolean }>(
  ({ theme, $colour, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.lg5,
    fontWeight: 700,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

const Scheduled = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textDecorationLine: 'line-through',
}));

const Station = styled(BaseText)<{ $isLast?: boolean }>(({ theme, $isLast }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: $isLast ? 'right' : 'left',
}));

const Facts = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs3,
  marginTop: theme.margins.xs,
}));

const Cancellation = styled(BaseText)(({ theme }) => ({
  width: '100%',
  color: theme.semantic.text.negative,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));

const Badge = styled.View(({ theme }) => ({
  flexShrink: 1,
  paddingVertical: theme.paddings.xxs2,
  paddingHorizontal: theme.paddings.xs3,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));

const BadgeText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 600,
}));
