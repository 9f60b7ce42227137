/*
 * Draws a row for one stop in a list from which the customer picks a destination. The status and
 * times of the train's arrival there decide both whether the row can be pressed and what stands
 * beside the name. A press is first reported to analytics, then the stop is handed to `onSelect`.
 */
import { Badge } from '@/components/layout/Badge';
import { SecondaryText } from '@/components/text/presets';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Chevron } from '@/theme/icons/controls';
import { Location } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BoldContrast, DelayedTrainTime } from '../trainTexts';
import { useStopDetails } from './StopTime';
import { isPassed } from './useTrainRID';

interface DestinationItemProps {
  stop: LiveCallingPoint;
  /**
   * Counted from 0; analytics gets it counted from 1.
   */
  index: number;
  /** The train stands here now, so nobody travels here. */
  isStart: boolean;
  onSelect: (stop: LiveCallingPoint) => void;
}

const { CANCELLED, DEPARTED, DELAYED, DELAYED_KNOWN_TIME } = JourneyLiveStatus;

/** A stop at which the customer can alight. */
export const DestinationItem = ({ stop, index, isStart, onSelect }: DestinationItemProps) => {
  const { mixpanelTrackEvent } = useMixpanel();
  const { icon } = useTheme().semantic;
  // The arrivals side is asked for, because the customer gets off here.
  const { status, times } = useStopDetails(stop, LiveTabs.ARRIVALS, isPassed(stop));
  // A delayed stop can still be chosen. The start is barred whatever its status.
  const isDisabled = isStart || status === CANCELLED || status === DEPARTED;

  const select = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_DESTINATION_SELECTED, {
      list_position: index + 1,
      destination: stop.locationName,
    });
    onSelect(stop);
  };

  return (
    <Row role="button" disabled={isDisabled} aria-disabled={isDisabled} onPress={select}>
      <Location width={24} height={24} color={isDisabled ? icon.disabled : icon.primary} />
      <Name isDisabled={isDisabled}>{stop.locationName}</Name>
      <StopState stop={stop} status={status} times={times} />
      {!isDisabled && <Chevron width={24} height={24} color={icon.secondary} />}
    </Row>
  );
};

/**
 * Taken from the hook's return type, so a change to the status or times there is checked here as
 * well.
 */
type StopStateProps = Pick<DestinationItemProps, 'stop'> & ReturnType<typeof useStopDetails>;

const StopState = ({ stop, status, times }: StopStateProps) => {
  const formatMessage = useFormatMessage();
  // A missing time is returned as it is, and nothing is drawn for it.
  const format = (time: LiveCallingPoint['sta']) => time && new ServiceTime(time).formatTime();
  switch (status) {
    // Late by an unknown amount: there is no new time to show, so the scheduled one is struck
    // through under the badge.
    case DELAYED:
      return (
        <Lines>
          <Badge variant="negative" fontSize={14} label="Delayed" />
          <Struck>{format(stop.sta)}</Struck>
        </Lines>
      );
    case CANCELLED:
      return (
        <Badge
          variant="negative"
          fontSize={14}
          label={formatMessage('trackMyJourney.journeyInfo.cancelled')}
        />
      );
    // Here the new time is known, so it is shown along with the old one.
    case DELAYED_KNOWN_TIME:
      return <DelayedTrainTime eta={times?.newTime} sta={times?.oldTime} />;
    case DEPARTED:
      return (
        <Badge
          variant="positive"
          fontSize={14}
          label={formatMessage('trackMyJourney.journeyInfo.arrived')}
        />
      );
    default:
      // A stop without an arrival time, as where a train starts, shows its departure time instead.
      return <SecondaryText>{format(stop.sta || stop.std)}</SecondaryText>;
  }
};

/**
 * A minimum height and not a fixed one, so the row can grow with a long name or two lines of
 * state.
 */
const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 64,
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.sm,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Takes the free width, which pushes the state and the chevron to the end of the row.
 */
const Name = styled(BoldContrast)({ flex: 1 });

const Lines = styled.View({ alignItems: 'flex-end' });

const Struck = styled(SecondaryText)({ textDecorationLine: 'line-through' });
