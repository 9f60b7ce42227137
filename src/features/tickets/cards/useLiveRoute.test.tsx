import { act, renderHook, screen } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { showElement } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { store } from '@/store/handle';
import { JourneyRow } from './JourneyRow';
import { useLiveRoute } from './useLiveRoute';

const [tonbridge, ashford] = [{ crs: 'TON' }, { crs: 'AFK' }];

test.each([
  ['whoever has pinned the way back is told on Home how to turn it', false, 1],
  ['for a season ticket it counts as the same route', true, 0],
])('%s', (_what, isBothWays, count) => {
  const pinnedCommonJourneys = [{ from: ashford, to: tonbridge }];
  startStore({ commonJourneysWidget: { pinnedCommonJourneys } as never });
  const { result } = renderHook(() => useLiveRoute({ isBothWays }), { wrapper: AppProviders });
  act(() => result.current.openLiveRoute(tonbridge, ashford));
  expect(store.getState().commonJourneysWidget.duplicateJourneys).toHaveLength(count);
});

test('a row that can be pressed speaks the times of its train', async () => {
  const times = { departureTime: '10:00', arrivalTime: '11:00' };
  const stations = { origin: 'Tonbridge', destination: 'Ashford' };
  await showElement(
    <JourneyRow {...times} {...stations} hasLiveUpdates={false} onPress={() => {}} />,
  );
  screen.getByRole('button', { name: /^10:00 Tonbridge to 11:00 Ashford/ });
});
