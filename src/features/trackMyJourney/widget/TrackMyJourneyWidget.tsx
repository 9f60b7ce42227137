import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import { LocationAlert } from '@/components/stations/LocationAlert';
import { LiveTabs } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { HomeParameters } from '@/features/home/homeParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { TrackMyJourneyParameters } from '../callingPoints/followedTrainParameters';
import { useTMJGeolocation } from '../detection/useTMJGeolocation';
import { selectIsTrackJourneyPinned } from '../trackMyJourneySlice';
import { TrackMyJourneyPinned } from './TrackMyJourneyPinned';
import { TrackMyJourneyUnpinned } from './TrackMyJourneyUnpinned';

type Screen = keyof TrackMyJourneyParameters;

/** Home's way to the customer's train: finds it, or shows the one that is tracked. */
export const TrackMyJourneyWidget = () => {
  const formatMessage = useFormatMessage();
  const { navigate } = useNavigation<NavigationProp<HomeParameters>>();
  const { mixpanelTrackEvent } = useMixpanel();
  const { icon } = useTheme().semantic;
  const isTracked = useSelector(selectIsTrackJourneyPinned);

  const open = <Name extends Screen>(screen: Name, params: TrackMyJourneyParameters[Name]) =>
    navigate(Routes.TMJ_NAVIGATION, { screen, params });
  const phone = useTMJGeolocation((location) => open(Routes.TMJ_SELECT_JOURNEY, { location }));

  return (
    <>
      <LocationAlert
        isVisible={phone.isPermissionModalVisible}
        onClose={phone.handleLocationErrorModalDismiss}
      />
      <View>
        {isTracked ? (
          <TrackMyJourneyPinned
            onPress={({ trainId, originCRS, destinationCRS }) => {
              mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_TRACKING_WIDGET_PRESSED);
              open(Routes.TMJ_CALLING_POINTS, {
                departure: {
                  id: trainId,
                  origin: { crs: originCRS },
                  destination: { crs: destinationCRS },
                  isCanceled: false,
                },
                stationFromCRS: originCRS,
                stationToCRS: destinationCRS,
                activeTab: LiveTabs.ARRIVALS,
                isTracking: true,
                isSharing: true,
                isPartiallyVisible: true,
              });
            }}
          />
        ) : (
          <TrackMyJourneyUnpinned
            onPress={() => {
              mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_PRESSED);
              phone.requestLocation();
            }}
          />
        )}
        {phone.isLocating && (
          <Locating
            size="large"
            color={icon.secondary}
            accessible
            accessibilityLabel={formatMessage('general.loading.sr')}
          />
        )}
      </View>
    </>
  );
};

const Locating = styled(ActivityIndicator)({
  position: 'absolute',
  top: 20,
  alignSelf: 'center',
});
