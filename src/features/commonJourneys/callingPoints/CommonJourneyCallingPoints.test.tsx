import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { aJourney, aLeg, aService, aStop } from '@/model/journeyPlan/journeyPlanFixtures';
import { aLiveLeg } from '@/model/live/liveFixtures';
import { guildford, waterloo } from '@/model/order/orderFixtures';
import { navigationReference } from '@/services/navigation';
import { stationBoard } from '../../../../backend/world/boards/stationBoard';
import { requireStation } from '../../../../backend/world/stations';
import { CommonJourneyDetails } from '../details/CommonJourneyDetails';
import { CommonJourneyCallingPoints } from './CommonJourneyCallingPoints';
import type { FutureCallingPointsParameters } from './callingPointsParameters';
import { JourneyInfoCallingPointsFuture } from './JourneyInfoCallingPointsFuture';

const backend = startBackend();
const route = Routes.HOME_COMMON_JOURNEY_CALLING_POINTS;
const asked = /^GET .departure-boards.service/;
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Opens the stops of the next train from Tonbridge to London. */
const open = async () => {
  backend.world.clock.set('2026-07-01T10:00:00');
  const ends = [requireStation('TON'), requireStation('CHX')] as const;
  const [train] = stationBoard(ends[0], 'departure', ends[1], backend.world).departures;
  const serviceId = train?.id ?? '';
  const leg = aLiveLeg({ board: { crs: 'TON' }, alight: { crs: 'CHX' } });
  await openScreen(route, CommonJourneyCallingPoints, { leg, serviceId });
  return serviceId;
};

beforeEach(() => jest.replaceProperty(Config, 'stationsRefreshInterval', 100));

test('a failed read is told, and tried again', async () => {
  backend.faults.add({ path: /^\/departure-boards/, status: 500, times: 2 });
  await open();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(await screen.findByRole('listitem', { name: /station Tonbridge/ })).toBeTruthy();

  backend.faults.add({ path: /^\/departure-boards/, drop: true });
  const count = backend.received(asked).length;
  await waitFor(() => expect(backend.received(asked).length).toBeGreaterThan(count + 1));
  expect(screen.getByRole('listitem', { name: /station Tonbridge/ })).toBeTruthy();
});

test('a train that is no longer known is not asked for again', async () => {
  backend.faults.add({ path: /^\/departure-boards/, status: 404 });
  await open();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  await wait(400);
  expect(backend.received(asked)).toHaveLength(1);
});

test('nothing is read while another screen is in front', async () => {
  await open();
  await screen.findByRole('listitem', { name: /station Tonbridge/ });
  await act(async () => navigationReference.navigate(Routes.PLAN));
  await wait(200);
  const count = backend.received(asked).length;
  await wait(400);
  expect(backend.received(asked)).toHaveLength(count);
  jest.replaceProperty(Config, 'stationsRefreshInterval', 60_000);
  await goBack();
  await waitFor(() => expect(backend.received(asked).length).toBeGreaterThan(count));
});

test('what the details have read is there without a signal', async () => {
  const realtimeJourney = {
    from: { name: 'Tonbridge', crs: 'TON', nlc: '5230' },
    to: { name: 'London Charing Cross', crs: 'CHX', nlc: '5143' },
  };
  await openScreen(
    Routes.HOME_COMMON_JOURNEY_DETAILS,
    CommonJourneyDetails,
    { realtimeJourney, itemKey: 0, canBuyTickets: false },
    { screens: { [route]: CommonJourneyCallingPoints } },
  );
  await waitFor(() => expect(backend.received(asked)).toHaveLength(1));
  backend.faults.add({ path: /./, drop: true });
  await press('Show calling points', 'link');
  expect(await screen.findByRole('listitem', { name: /station Tonbridge/ })).toBeTruthy();
});

test('the stops of a planned train are found whichever way its id is written', async () => {
  const id = '/legs/1';
  const stops = [aStop(guildford, '2026-07-01T10:00:00'), aStop(waterloo, '2026-07-01T10:38:00')];
  const journey = aJourney({ legs: [aLeg({ id })] });
  backend.faults.add({ path: journey.callingPoints ?? '', body: { result: { [id]: stops } } });
  await openScreen(Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS, JourneyInfoCallingPointsFuture, {
    leg: journey.legs?.[0],
    journeyService: aService({ journey }),
  } as FutureCallingPointsParameters);
  expect(await screen.findByRole('listitem', { name: /station Guildford/ })).toBeTruthy();
});
