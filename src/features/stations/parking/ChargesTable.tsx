/*
 * Shows what a car park charges, with one row for each value of `CarParkAvailabilityCost`, and
 * gives the table a spoken label with the same amounts.
 */
import { CarParkAvailabilityCost } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Charges } from '../information/CarPark';
import { ParkingListItemTableValue, ParkingRow, ParkingTable } from './ParkingTable';

/**
 * The rows and the spoken label both go through this list, so a new value in the config also needs
 * a charge and a translated row label under that name.
 */
const names = Object.values(CarParkAvailabilityCost);

export const ChargesTable = ({ charges }: { charges: Charges }) => {
  const formatMessage = useFormatMessage();
  // Spoken for a missing or empty charge, where the cell shows `--.--`.
  const unavailable = formatMessage(
    'stationDetailsScreen.tab.parking.listItem.chargeTable.sr.unavailable',
  );
  return (
    <ParkingTable
      testID="PARKING_CHARGE_TABLE"
      label={formatMessage(
        'stationDetailsScreen.tab.parking.listItem.chargeTable.sr',
        Object.fromEntries(names.map((name) => [name, charges[name] || unavailable])),
      )}
      heads={[
        formatMessage('stationDetailsScreen.tab.parking.listItem.tableHeader.label.parking'),
        formatMessage('stationDetailsScreen.tab.parking.listItem.tableHeader.label.cost'),
      ]}
    >
      {names.map((name) => (
        <ParkingRow
          key={name}
          label={formatMessage(`stationDetailsScreen.tab.parking.listItem.label.${name}`)}
        >
          <ParkingListItemTableValue testID={`PARKING_CHARGE_ITEM_${name}`}>
            {charges[name]}
          </ParkingListItemTableValue>
        </ParkingRow>
      ))}
    </ParkingTable>
  );
};
