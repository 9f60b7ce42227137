import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { ServiceTime } from '@/model/ServiceTime';
import { DelayedTrainTime } from './trainTexts';

test.each([
  ['late over midnight', '2026-07-01T23:55:00', '2026-07-02T00:10:00', ['23:55', '00:10']],
  ['early', '2026-07-01T10:00:00', '2026-07-01T09:58:00', ['10:00']],
  ['without a new time', '2026-07-01T10:00:00', undefined, ['10:00']],
])('a train %s', async (_, sta, eta, shown) => {
  await showElement(<DelayedTrainTime sta={new ServiceTime(sta)} eta={eta} />);
  expect(screen.getAllByText(/\d\d:\d\d/).map(({ textContent }) => textContent)).toEqual(shown);
});
