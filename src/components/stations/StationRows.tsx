/*
 * Renders every station at once, without the recycling of a `FlatList`, which suits short groups
 * such as the suggestions.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import { type StationListProps, StationRow } from './StationRow';
import type { ListedStation } from './stationRequests';

/** `ref` is the first row. */
export const StationRows = ({
  stations,
  ref,
  ...row
}: StationListProps & { stations: readonly ListedStation[]; ref?: Ref<View> }) =>
  stations.map((station, index) => (
    <StationRow
      key={stationKey(station)}
      ref={index === 0 ? ref : undefined}
      station={station}
      index={index}
      count={stations.length}
      {...row}
    />
  ));

/**
 * Also the key for the found stations. Two stations in one list must differ in at least one of the
 * codes, or React sees duplicate keys.
 */
export const stationKey = ({ nlc, crs }: ListedStation) => `${nlc} ${crs}`;
