/*
 * Shows either suggestions or found stations in one scrolling list, and `results` decides which:
 * undefined means suggestions, an array means rows, even when it is empty. Errors of the search
 * and of the request for the nearest stations are merged, and either one replaces the stations
 * with a message. Found, nearest and recent rows share one press handler, which reports the
 * station with the via/avoid choice and then stores it as recent.
 */
import { memo, type Ref, useEffect } from 'react';
import { FlatList, Keyboard, type View } from 'react-native';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { styled } from '@/theme/styled';
import { LocationAlert } from './LocationAlert';
import { NetworkProblem } from './NetworkProblem';
import { setRecentStations } from './recentStations';
import { StationListHeading } from './StationListHeading';
import { StationRow } from './StationRow';
import { StationRows, stationKey } from './StationRows';
import type { StationSelectorProps } from './StationSelector';
import type { ListedStation } from './stationRequests';
import { UseMyLocation } from './UseMyLocation';
import { usePhonePosition } from './usePhonePosition';
import { useRecentStations } from './useRecentStations';
import { useNearestStations } from './useStations';

/**
 * These props go through `memo`'s shallow comparison. A function, object or ref created anew on
 * each render of the parent would make the list render with every letter again.
 */
type StationChoicesProps = StationSelectorProps & {
  visible: boolean;
  searchText: string;
  /** Undefined while no text is searched for. */
  results?: readonly ListedStation[];
  isSearching: boolean;
  searchError?: GatewayError;
  isAvoided: boolean;
  /**
   * Goes to the first found station or, among the suggestions, to the first nearest one. Recent
   * stations do not get it.
   */
  firstRow: Ref<View>;
};

/**
 * Memoised, so that typing does not wait for the list: it renders again once the deferred text
 * changes.
 */
export const StationChoices = memo(
  ({
    onSelectStation,
    stationItemSRKey = 'stationsAutocomplete.sr.defaultStationReadout',
    noStationFoundLabelKey = 'homeScreen.widgets.stations.noResults',
    initialContentComponent,
    excludeGroupStations,
    excludeOtherTOCs,
    includeSomeGroupStationNlcs,
    visible,
    searchText,
    results,
    isSearching,
    searchError,
    isAvoided,
    firstRow,
  }: StationChoicesProps) => {
    const formatMessage = useFormatMessage();
    const { appDisplayName } = useConfig();
    const phone = usePhonePosition();
    // Taken out so that the effect depends on this function alone and not on the whole `phone`
    // object.
    const { dismissRefusal } = phone;
    // Hiding the search also drops a refusal, so that its alert does not greet the customer at the
    // next opening.
    useEffect(() => {
      if (!visible) dismissRefusal();
    }, [visible, dismissRefusal]);

    // Called on every render, also before the position is known, because a hook cannot stand
    // behind a condition.
    const nearest = useNearestStations(
      phone.latitude,
      phone.longitude,
      excludeGroupStations,
      excludeOtherTOCs,
      includeSomeGroupStationNlcs,
    );
    const recentStations = useRecentStations(excludeGroupStations, includeSomeGroupStationNlcs);
    // The search's error comes first if both requests failed.
    const error = searchError ?? nearest.error;
    // Without a search `results` is undefined, and undefined is not 0, so the text stays away. An
    // empty list counts once the search is over and nothing has failed: `[]` while searching gives
    // false, `[]` afterwards gives true.
    const isNothingFound = results?.length === 0 && !isSearching && !error;

    // Shared by all three kinds of rows, so that highlighting, spoken text and press behave alike
    // in each.
    const row = {
      searchText,
      stationItemSRKey,
      onPress: (station: ListedStation) => {
        // Exactly one of the two is true: with `isAvoided` false the copy gets `via: true, avoid:
        // false`. The station in the list stays as it was.
        onSelectStation({ ...station, via: !isAvoided, avoid: isAvoided });
        // Stores the station without the via/avoid choice, which belongs to this journey alone.
        // Nothing waits for it, and a failure is dropped on purpose: the selection has been made
        // and must not suffer from it.
        setRecentStations(station).catch(() => {});
      },
    };

    // The nearest stations go through three stages: the button while the position is unknown, the
    // indicator while they load, then the rows. An error withholds the rows of both groups but
    // leaves the first heading.
    const suggestions = (
      <>
        <StationListHeading>{formatMessage('stationSelector.nearest.heading')}</StationListHeading>
        {!phone.isKnown && <UseMyLocation isLocating={phone.isLocating} onPress={phone.locate} />}
        {phone.isKnown && nearest.isLoading && <LoadingIndicator />}
        {!error && nearest.nearestStations && (
          <StationRows {...row} ref={firstRow} stations={nearest.nearestStations} />
        )}
        {!error && !!recentStations?.length && (
          <>
            <StationListHeading>
              {formatMessage('stationSelector.recent.heading')}
            </StationListHeading>
            <StationRows {...row} stations={recentStations} />
          </>
        )}
      </>
    );

    // The suggestions sit in the list's header, so they scroll with it while `data` is undefined.
    // 'handled' lets a tap on a row select it while the keyboard is open; by default the first tap
    // would just close the keyboard. The first found row has no line above it.
    return (
      <>
        <LocationAlert isVisible={phone.isRefused} onClose={dismissRefusal} />
        <List
          data={error ? undefined : results}
          keyExtractor={stationKey}
          initialNumToRender={15}
          keyboardShouldPersistTaps="handled"
          onTouchEnd={Keyboard.dismiss}
          renderItem={({ item, index }) => (
            <StationRow
              {...row}
              ref={index === 0 ? firstRow : undefined}
              station={item}
              index={index}
              count={results?.length ?? 0}
              hasLine={index > 0}
            />
          )}
          ListHeaderComponent={
            <>
              {!results && suggestions}
              {error && <NetworkProblem isNetworkReachable={error.isNetworkReachable} />}
            </>
          }
          ListFooterComponent={
            <>
              {isNothingFound && noStationFoundLabelKey && (
                <NothingFound>
                  {formatMessage(noStationFoundLabelKey, { brand: appDisplayName })}
                </NothingFound>
              )}
              {!searchText && !results && initialContentComponent}
            </>
          }
        />
      </>
    );
  },
);

/**
 * Takes the height that is left, which a list needs in order to scroll within the page.
 */
const List = styled(FlatList)({ flex: 1 });

const NothingFound = styled(BaseText)(({ theme }) => ({
  padding: theme.paddings.md,
  color: theme.semantic.text.secondary,
  fontSize: 16,
}));
