import { getUP3JourneyAccessibilityLabels } from './journeyLabels';

test('the sentence about a journey with assistance', () => {
  const leg = {
    departure: { name: 'Guildford' },
    arrival: { name: 'Woking' },
    changeAt: null,
    departureDate: '05/03/2026',
    departureHour: '09',
    departureMinutes: '05',
    arrivalDate: '05/03/2026',
  };
  const last = { ...leg, arrival: { name: 'Sway' }, arrivalHour: '11', arrivalMinutes: '40' };
  const start = {
    departureDate: 'Thursday, 5 Mar 2026',
    departureTime: '09:05',
    origin: 'Guildford',
  };
  expect(getUP3JourneyAccessibilityLabels([leg, last])).toEqual({
    ...start,
    destination: 'Sway',
    arrivalTime: '11:40',
    numberOfChanges: 1,
  });
  expect(getUP3JourneyAccessibilityLabels([leg])).toEqual({
    ...start,
    destination: 'Woking',
    arrivalTime: '',
    numberOfChanges: 0,
  });
  expect(getUP3JourneyAccessibilityLabels([])).toEqual({
    departureDate: '',
    departureTime: '',
    origin: '',
    destination: '',
    arrivalTime: '',
    numberOfChanges: 0,
  });
});
