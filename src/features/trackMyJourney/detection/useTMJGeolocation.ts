/*
 * Fetches the phone's position on request and keeps loading, failure and result together in one
 * state. A request ends in one of three ways: an alert, a position handed to `onLocated`, or the
 * permission modal. The state is updated in each case, but the customer is only disturbed, and the
 * callback only called, while the screen is in front.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { type GeoLocation, useGeoLocation } from '@/services/position/useGeoLocation';
import type { TrainPosition } from './useTrains';

interface PositionState {
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly data: TrainPosition | null;
}

/** On a railway, for development builds. */
const DEVELOPMENT_POSITION = { lat: 51.493184, lon: -0.117678, accuracy: 5 };

const known = (data: TrainPosition | null): PositionState => ({
  isLoading: false,
  isError: false,
  data,
});

/** The phone's position, asked for only when the customer looks for the train. */
export const useTMJGeolocation = (
  onLocated: (location: GeoLocation) => void,
  initial: TrainPosition | null = null,
) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { getLocation } = useGeoLocation({ withGrantedError: true });
  const [location, setLocation] = useState(() => known(initial));
  const [isPermissionModalVisible, setIsPermissionModalVisible] = useState(false);

  const requestLocation = async () => {
    if (location.isLoading) {
      return;
    }
    // The old position is dropped at once, so nobody reads it as the result of the new search.
    setLocation({ isLoading: true, isError: false, data: null });
    const found = await getLocation();
    const { isGranted, isError, error, latitude, longitude, accuracy } = found;
    // The search may take a minute, and the customer may have gone on to something else.
    const isInFront = navigation.isFocused();
    // `UNAUTHORIZED` is kept out of this branch: without a grant it falls to the last one, which
    // shows the permission modal instead of an alert.
    if (isError && error?.code !== 'UNAUTHORIZED') {
      setLocation({ isLoading: false, isError: true, data: null });
      if (isInFront) {
        showSystemAlert(
          formatMessage('trackMyJourney.selectJourney.error.noLocation'),
          formatMessage('trackMyJourney.selectJourney.error.noLocation.description'),
        );
      }
    } else if (isGranted) {
      if (isInFront) {
        onLocated(found);
      }
      // Kept even if the customer has left the screen, so the position is there when they return.
      setLocation(known({ lat: latitude, lon: longitude, accuracy }));
    } else {
      // A missing permission is not an error in the state: `data` is null and `isError` stays
      // false.
      setLocation(known(null));
      setIsPermissionModalVisible(isInFront);
    }
  };

  return {
    location,
    isLocating: location.isLoading,
    isPermissionModalVisible,
    requestLocation,
    handleLocationErrorModalDismiss: () => setIsPermissionModalVisible(false),
    setCoordinates: () => setLocation(known(DEVELOPMENT_POSITION)),
  };
};
