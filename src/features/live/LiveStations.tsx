/*
 * Lays out the two station boxes with the swap button and decides which error each one shows.
 * Every edit is reported as a partial change of the search.
 */
import { View } from 'react-native';
import { SwapButton } from '@/components/stations/SwapButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { LiveStationBox } from './LiveStationBox';
import type { LiveSearch } from './useLiveSearch';

interface LiveStationsProps {
  search: LiveSearch;
  isSameStation: boolean;
  isStationMissing: boolean;
  /**
   * A change names just the fields it touches. `{ first: undefined }` clears the first station and
   * says nothing about the second.
   */
  onChange: (change: Partial<LiveSearch>) => void;
}

/** Which station the board is for, and where its trains go or come from. */
export const LiveStations = ({
  search: { tab, first, second },
  isSameStation,
  isStationMissing,
  onChange,
}: LiveStationsProps) => {
  const formatMessage = useFormatMessage();
  const sameStation = isSameStation ? formatMessage('liveTab.stations.errorMessage') : undefined;
  // `end` stands for the box and not for the direction of travel: under arrivals the `origin` box
  // holds the station where the trains arrive. The ids follow the tab, as in
  // `liveTab.origin.departures.title`.
  const describe = (end: 'origin' | 'destination', name?: string) => ({
    placeholder: formatMessage(`liveTab.${end}.${tab}.title`),
    searchButtonSRLabel: formatMessage(`liveTab.${end}.${tab}.sr`, {
      isStationSelected: Boolean(name),
      station: name,
    }),
  });
  // A missing station concerns the first box alone and goes before the other error there. The swap
  // sends both stations in one change, so there is no moment with the same station in both boxes.
  return (
    <Boxes>
      <View>
        <LiveStationBox
          {...describe('origin', first?.name)}
          station={first}
          hasError={isSameStation || isStationMissing}
          error={isStationMissing ? formatMessage('liveTab.originEmptyError') : sameStation}
          onChange={(station) => onChange({ first: station })}
        />
      </View>
      <View>
        <LiveStationBox
          {...describe('destination', second?.name)}
          station={second}
          hasError={isSameStation}
          error={sameStation}
          onChange={(station) => onChange({ second: station })}
        />
      </View>
      <SwapButton
        label={formatMessage(`liveTab.swapButton.${tab}.sr`)}
        onPress={() => onChange({ first: second, second: first })}
      />
    </Boxes>
  );
};

const Boxes = styled.View(({ theme }) => ({ gap: theme.margins.xs3 }));
