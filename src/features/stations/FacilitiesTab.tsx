/*
 * Lists the facilities of a station under a heading. A fixed table pairs each icon and message key
 * with the matching data, and `FacilitiesItem` leaves out the rows that have neither a facility
 * nor a note.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Phone } from '@/theme/icons/contact';
import {
  Atm,
  BabyChanging,
  SeatedArea,
  Shops,
  StationBuffet,
  WaitingRoom,
} from '@/theme/icons/places';
import { StandardToilets } from '@/theme/icons/toilets';
import { FacilitiesItem } from './FacilitiesItem';
import type { StationInformation } from './information/StationInformation';
import { Heading, Section } from './texts';

interface FacilitiesTabProps {
  facilities: StationInformation['facilities'];
}

export const FacilitiesTab = ({ facilities }: FacilitiesTabProps) => {
  const formatMessage = useFormatMessage();
  // A missing note goes into the message as empty text. The formatted result is the row's note, so
  // any text it yields shows the row even when `waitingRoom` is not set.
  const waitingRoomNote = formatMessage(
    'stationDetailsScreen.tab.facility.waitingRoomAvailability',
    {
      waitingRoomNote: facilities.waitingRoomNote ?? '',
      availability: facilities.waitingRoomAvailability,
    },
  );
  // Each entry holds icon, message key, facility and note, in the order of display. The key also
  // serves as the React key and must stay unique; `as const` keeps it a literal type, so the
  // message id built from it can be checked.
  const items = [
    [StandardToilets, 'toilets', facilities.toilets, facilities.toiletsNote],
    [BabyChanging, 'babyChanging', facilities.babyChange, facilities.babyChangeNote],
    [SeatedArea, 'seatArea', facilities.seatedArea, undefined],
    [WaitingRoom, 'waitingRoom', facilities.waitingRoom, waitingRoomNote],
    [Atm, 'atm', facilities.atm, facilities.atmMachineNote],
    [Shops, 'shops', facilities.shops, facilities.shopsNote],
    [StationBuffet, 'refreshments', facilities.stationBuffet, facilities.stationBuffetNote],
    [Phone, 'telephone', facilities.telephones, facilities.telephonesUsageType],
  ] as const;
  return (
    <Section>
      <Heading>{formatMessage('stationDetailsScreen.tab.facilities.heading')}</Heading>
      {items.map(([icon, title, facility, note]) => (
        <FacilitiesItem
          key={title}
          icon={icon}
          title={formatMessage(`stationDetailsScreen.tab.facility.${title}`)}
          facility={facility}
          note={note}
        />
      ))}
    </Section>
  );
};
