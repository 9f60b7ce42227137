import { act, screen } from '@testing-library/react';
import { setTime } from '@/app/testing/liveTrain';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { dispatch } from '@/store/handle';
import { setRoutesState } from '../routesWidgetSlice';
import { EditRoutesWidget } from './EditRoutesWidget';
import { RoutesWidget } from './RoutesWidget';
import { getLineSeverity, getRouteSeverity } from './severity';
import { TubeWidget } from './TubeWidget';

const backend = startBackend();
const status = (grade: number | undefined, name: string) => ({
  status: grade,
  name,
  summary: `About ${name}`,
});

test('a line shows its worst status and opens all of them', async () => {
  const lines = [
    {
      id: 'central',
      name: 'Central',
      statuses: [status(10, 'Good'), status(9, 'Minor'), status(9, 'Other')],
    },
    { id: 'victoria', name: 'Victoria', statuses: [status(10, 'Good')] },
    { id: 'new', name: 'New', statuses: [status(undefined, 'Unknown')] },
    { id: 'bare', name: 'Bare' },
  ];
  backend.faults.add({ path: '/rainbow/tfl', body: lines });
  await showElement(<TubeWidget />);
  await screen.findByLabelText(/^New line/);
  expect(screen.getByLabelText(/^Bare line/)).toBeTruthy();
  expect(screen.queryByRole('link', { name: /^Victoria/ })).toBeNull();
  await press('Central line. Current status: Minor. Tap to read more', 'link');
  expect(await screen.findByText('About Good')).toBeTruthy();
  expect(screen.getByText('About Other')).toBeTruthy();
});

test.each([
  [getLineSeverity, [10, 9, 7, 6, 0, -1, 11, undefined], 'good notice notice severe severe - - -'],
  [getRouteSeverity, [0, 1, 2, 3, 4, 5, 6, 7], 'good notice severe severe severe notice notice -'],
])('grades the numbers of the feed: %p', (getSeverity, grades, severities) => {
  const found = grades.map((grade) => getSeverity(grade as number) ?? '-');
  expect(found.join(' ')).toBe(severities);
});

test('statuses that were not renewed for minutes, as without a signal, show their age', async () => {
  setTime('2026-07-01T10:00:00');
  startStore({}, { enableRoutesWidget: true });
  await showElement(<RoutesWidget />);
  await screen.findAllByLabelText(/route. Current status/);
  expect(screen.queryByText(/^Last updated/)).toBeNull();
  act(() => {
    setTime('2026-07-01T10:20:00');
    dispatch(setRoutesState({ pinnedRoutes: [] }));
  });
  screen.getByText(/^Last updated: 1 \w+ 2026 at 10:00$/);
});

test('with pinned routes the widget shows only those', async () => {
  startStore({}, { enableRoutesWidget: true });
  await showElement(<RoutesWidget />);
  expect(await screen.findAllByLabelText(/route. Current status/)).toHaveLength(8);
  await openScreen(Routes.HOME_ROUTES_CONFIG, EditRoutesWidget);
  await press(/^Victoria - Ramsgate route is: unpinned/);
  await showElement(<RoutesWidget />);
  const shown = await screen.findAllByLabelText(/route. Current status/);
  expect(shown.map((row) => row.getAttribute('aria-label'))).toEqual([
    expect.stringMatching(/^Victoria - Ramsgate/),
  ]);
});
