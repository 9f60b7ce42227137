/*
 * Shows the opening hours of a car park by day. One list of days feeds both the visible rows and
 * the spoken label, so the two cannot differ in which days they name.
 */
import { CarParkAvailabilityName } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { OpeningHours } from '../information/openingHours';
import { ParkingListItemTableValue, ParkingRow, ParkingTable } from './ParkingTable';

export const HoursTable = ({ availability }: { availability: OpeningHours }) => {
  const formatMessage = useFormatMessage();
  // The rows follow the order of `CarParkAvailabilityName`. A day that is absent or has an empty
  // list is dropped here, so it gets no row instead of a blank one.
  const days = Object.values(CarParkAvailabilityName)
    .map((day) => ({
      day,
      label: formatMessage(`stationDetailsScreen.tab.parking.listItem.label.availability.${day}`),
      periods: availability[day] ?? [],
    }))
    .filter(({ periods }) => periods.length > 0);

  const from = formatMessage('stationDetailsScreen.tab.parking.listItem.sr.availability.from');
  const to = formatMessage('stationDetailsScreen.tab.parking.listItem.sr.availability.to');
  // Splits at the hyphen and trims: `06:00 - 22:00` becomes the word for from, 06:00, the word for
  // to, 22:00. Without a hyphen the end is empty text.
  const speak = (period: string) => {
    const [start = '', end = ''] = period.split('-').map((time) => time.trim());
    return `${from} ${start} ${to} ${end}`;
  };

  return (
    <ParkingTable
      testID="PARKING_AVAILABILITY_TABLE"
      label={formatMessage('stationDetailsScreen.tab.parking.listItem.availability.sr', {
        availability: days
          .map(({ label, periods }) => `${label}, ${periods.map(speak).join(', ')}`)
          .join('.'),
      })}
      heads={[
        formatMessage('stationDetailsScreen.tab.parking.listItem.tableHeader.label.day'),
        formatMessage('stationDetailsScreen.tab.parking.listItem.tableHeader.label.openingTimes'),
      ]}
    >
      {days.map(({ day, label, periods }) => (
        <ParkingRow key={day} label={label}>
          <ParkingListItemTableValue placeholder="" testID={`PARKING_AVAILABILITY_ITEM_${day}`}>
            {periods.join('\n')}
          </ParkingListItemTableValue>
        </ParkingRow>
      ))}
    </ParkingTable>
  );
};
