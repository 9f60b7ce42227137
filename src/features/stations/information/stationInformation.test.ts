import { type CarPark, formatCarParking, isCarParkingNotEmpty } from './CarPark';
import { getAvailability, type OpeningHours } from './openingHours';
import { type StationInformationRecord, toStationInformation } from './StationInformation';

test.each<[OpeningHours, string]>([
  [
    { mondayToFriday: ['06:00-20:00'], weekend: ['08:00-12:00', '13:00-17:00'], sunday: [] },
    'Monday to Friday: 06:00-20:00\nWeekend: 08:00-12:00, 13:00-17:00',
  ],
  [
    { sunday: ['10:00-16:00'], mondayToSunday: ['\n09:00'] },
    'Sunday: 10:00-16:00\nMonday to Sunday: \n09:00',
  ],
  [{ monday: [], weekend: [] }, ''],
])('opening hours %j', (hours, text) => {
  expect(getAvailability(hours)).toBe(text);
});

test.each<[CarPark, boolean]>([
  [{ spaces: 0, dailyCharge: ' ', availability: { monday: [] } }, false],
  [{ spaces: '12' }, true],
  [{ annualCharge: '£1,000' }, true],
  [{ availability: { weekend: ['08:00-18:00'] } }, true],
])('the car park %j is listed: %s', (carPark, isListed) => {
  expect(isCarParkingNotEmpty(carPark)).toBe(isListed);
});

const day = ['08:00-18:00'];
test.each<[OpeningHours | undefined, object | null]>([
  [undefined, null],
  [{ monday: [], weekend: [] }, null],
  [
    { saturday: day, sunday: day },
    { saturday: [], sunday: [], weekend: day },
  ],
  [
    { saturday: day, sunday: [...day, '19:00-21:00'] },
    { saturday: day, weekend: [] },
  ],
  [{ saturday: ['TwentyFourHours'], sunday: ['TwentyFourHours'] }, { weekend: ['00:00 - 23:59'] }],
  [{ monday: [' 08:00-18:00 ', ' '] }, { monday: day }],
])('a car park with the hours %j', (availability, expected) => {
  const { availability: shown } = formatCarParking({ availability });
  expect(shown).toEqual(expected && expect.objectContaining(expected));
});

const record = (
  accessibility: Partial<StationInformationRecord['locationAccessibility']>,
): StationInformationRecord => ({
  name: 'Leeds',
  crs: 'LDS',
  nlc: '8487',
  ticketOfficeOpenings: {},
  locationFacility: { waitingRoomNote: 'Heated', waitingRoomAvailability: {} },
  locationAccessibility: {
    helpLine: {},
    staffHelpAvailable: { availability: {} },
    ...accessibility,
  },
  carParks: [],
});

test('notes stand apart from the hours above them', () => {
  const open = { weekend: day };
  const read = (availability: OpeningHours) =>
    toStationInformation(record({ staffHelpAvailable: { availability, note: 'Please call' } }))
      .accessibility.staffHelpAvailableNote;
  expect(read(open)).toBe('\n\nPlease call');
  expect(read({})).toBe('Please call');
  expect(toStationInformation(record({})).facilities.waitingRoomAvailability).toBe('');
});

test('meeting point and toilets', () => {
  const { accessibility } = toStationInformation(
    record({
      helpLine: { contactDetailsNote: '<p>Call <b>us</b></p>' },
      nationalKeyToiletsAvailable: false,
      nationalKeyToiletsLocation: 'Platform 1',
    }),
  );
  expect(accessibility).toMatchObject({
    meetingPoint: 'Call us',
    nationalKeyToiletsLocation: false,
  });
});

test('a record without a required part is refused', () => {
  const given = { ...record({}), locationFacility: undefined as never };
  expect(() => toStationInformation(given)).toThrow();
});
