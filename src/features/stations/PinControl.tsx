/*
 * Offers the pin button of a station and the hint that goes with it. Both take their state from
 * `usePinning`, which combines the configured limit, a feature flag and the pinned stations in the
 * store. A press reports to Mixpanel and then toggles the station in the store, which makes both
 * render anew.
 */
import { Pressable } from 'react-native';
import { SmallText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import {
  getStationWidgetIsStationPinned,
  getStationWidgetPinnedStations,
  toggleStation,
} from '@/features/home/stationsWidgetSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { Pin, PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { StationInformation } from './information/StationInformation';

/**
 * Only reads state and changes nothing, so the button and the hint can each call it and still
 * agree.
 */
const usePinning = ({ crs }: StationInformation) => {
  const { maxWidgetStations } = useConfig();
  const { enableMyStationsWidgetEdit } = useFeatureFlags();
  const { length } = useSelector(getStationWidgetPinnedStations);
  const isPinned = useSelector((state) => getStationWidgetIsStationPinned(state, crs));
  return {
    isPinned,
    canPin: Boolean(enableMyStationsWidgetEdit),
    hasReachedLimit: length >= maxWidgetStations,
    maxWidgetStations,
  };
};

/** Pins the station to Home, as long as there is room. */
export const PinControl = ({ station }: { station: StationInformation }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent, mixpanelSendIncrementProperty } = useMixpanel();
  const { icon } = useTheme().semantic;
  const { isPinned, canPin, hasReachedLimit } = usePinning(station);
  // A station that is already pinned keeps its button at the limit, or it could not be unpinned.
  // With a limit of 3 and 3 pinned, those three show the button and every other station shows
  // none.
  if (!canPin || (hasReachedLimit && !isPinned)) {
    return null;
  }
  const onPinStationPress = () => {
    // The counter goes up only when a station is being pinned. `isPinned` is the value from before
    // the press, here and in the event below.
    if (!isPinned) {
      mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.MY_STATIONS, 1);
    }
    mixpanelTrackEvent(
      isPinned ? MIXPANEL_PROPERTY.MY_STATIONS_DELETED : MIXPANEL_PROPERTY.MY_STATIONS_PINNED,
      { station: station.name },
    );
    // One action serves both directions; the slice decides from the station whether to add or
    // remove it.
    dispatch(toggleStation(station));
  };
  const PinIcon = isPinned ? PinFilled : Pin;
  return (
    <Pressable
      role="button"
      aria-label={formatMessage('stationDetailsScreen.sr.pinStationHint', { pinned: isPinned })}
      hitSlop={15}
      onPress={onPinStationPress}
    >
      <PinIcon width={30} height={30} color={icon.primary} />
    </Pressable>
  );
};

/** Tells how to pin the station, or why that is not possible. */
export const PinHint = ({ station }: { station: StationInformation }) => {
  const formatMessage = useFormatMessage();
  // `limit` keeps `hasReachedLimit` and `maxWidgetStations`, which the message receives as its
  // values. Unlike the button, the hint stays when the limit is reached.
  const { isPinned, canPin, ...limit } = usePinning(station);
  return canPin && !isPinned ? (
    <Hint>
      <SmallText>{formatMessage('stationDetailsScreen.pinStationHint', limit)}</SmallText>
    </Hint>
  ) : null;
};

const Hint = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));
