/*
 * Checks the spoken label of `JourneyInfo`, and with it the layout, for a season ticket, for no
 * times and for one time.
 */
import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { JourneyInfo } from './JourneyInfo';

const names = 'Tap to see journey information';

test.each([
  ['a season ticket', { isSeason: true, departureTime: '10:00', arrivalTime: '11:00' }, names],
  ['no times', { hasAssistedTravel: true }, names],
  [
    'an arrival time alone',
    { arrivalTime: '11:00', hasAssistedTravel: true },
    ' Tonbridge to 11:00 Ashford, tap to see journey information',
  ],
])('%s', async (_, props, label) => {
  await showElement(<JourneyInfo origin="Tonbridge" destination="Ashford" {...props} />);
  expect(screen.getByRole('group').getAttribute('aria-label')).toBe(label);
  // The icon belongs to the layout with times, so the label also tells whether it is expected.
  expect(screen.queryByTestId('ASSISTED_TRAVEL') !== null).toBe(label !== names);
});
