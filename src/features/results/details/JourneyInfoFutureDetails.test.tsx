import { screen, within } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { createActor, fromPromise } from 'xstate';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, user } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import type { SearchInput, SearchResult } from '@/features/results/search/journeySearch';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { pointToPointMachine } from '@/features/results/search/pointToPointMachine';
import type { Journey } from '@/model/journeyPlan/Journey';
import { aFare, aJourney, aLeg, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { apiGateway } from '@/services/gateway/apiGateway';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch } from '@/store/handle';
import { JourneyInfoFutureDetails } from './JourneyInfoFutureDetails';

const outlookPath = '/departure-boards/service-outlook';

const backend = startBackend();
let stopSearching: () => void;
beforeEach(() => backend.faults.add({ path: outlookPath, body: { services: [] } }));
afterEach(() => stopSearching());

const guildford = { name: 'Guildford', crs: 'GLD', latitude: 51.2, longitude: -0.58 };
const waterloo = { name: 'London Waterloo', crs: 'WAT', latitude: 51.5, longitude: -0.11 };
const euston = { name: 'London Euston', crs: 'EUS' };

const at = (clock: string) => `2026-07-01T${clock}:00`;
const stop = (station: object, scheduled?: string, expected = scheduled, fields = {}) => ({
  station,
  platform: '4',
  cancelled: false,
  time: scheduled && expected && { scheduledTime: at(scheduled), adjustedTime: at(expected) },
  ...fields,
});
const train = { mode: 'Train', toc: { code: 'SW', name: 'South Western Railway' } };

const list = (...journeys: Journey[]): Services =>
  Object.assign(new Services(), { outward: journeys.map((journey) => aService({ journey })) });

/**
 * Opens the details of a journey. Each refresh of the results returns the next item of `refreshed`.
 */
const show = async (journey: Journey, refreshed: (Services | Error)[] = []) => {
  dispatch(setFeatureFlags({ features: { enableCarbonCalculator: true } }));
  const pointToPointService = createActor(
    pointToPointMachine.provide({
      actors: {
        fetchServices: fromPromise<SearchResult, SearchInput>(async () => ({
          services: list(journey),
          noEarlierResults: false,
        })),
        refreshServices: fromPromise<SearchResult, SearchInput>(async () => {
          const services = refreshed.shift();
          if (!(services instanceof Services)) throw services;
          return { services, noEarlierResults: false };
        }),
      },
      delays: { JOURNEYS_UPDATE_DELAY: () => (refreshed.length > 0 ? 100 : 1e6) },
    }),
  ).start();
  stopSearching = () => pointToPointService.stop();
  pointToPointService.send({ type: 'SINGLE_SERVICES_REQUESTED', search: new Search() });
  const around = ({ children }: PropsWithChildren) => (
    <PointToPointContext value={{ pointToPointService }}>{children}</PointToPointContext>
  );
  const params = {
    realtimeJourney: { from: guildford, to: waterloo },
    service: aService({ journey }),
    fare: aFare({ origin: guildford, destination: waterloo }),
    callingPointsScreenName: Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS,
  };
  await openScreen(Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS, JourneyInfoFutureDetails, params, {
    around,
  });
  return screen.findByRole('region', { name: /Journey from Guildford to London Waterloo/ });
};

test('a delayed train shows its expected and planned times, and its facilities', async () => {
  const bulletin = 'Expect queues at Guildford.';
  const locations = [
    { crs: 'GLD', std: at('10:00') },
    { crs: 'WAT', sta: at('10:38') },
  ];
  backend.faults.add({ path: '/departure-boards/service/T1', body: { locations, bulletin } });
  const post = jest.spyOn(apiGateway, 'post');
  const coaches = [{ toilet: { type: 'Standard', status: 'InService' } }];
  backend.faults.add({
    path: outlookPath,
    body: { services: [{ serviceId: 'T1', avgLoading: 85, coaches }] },
  });
  const summary = await show(
    aJourney({
      expectedDeparture: at('10:05'),
      legs: [
        aLeg({
          origin: [stop(guildford, '10:00', '10:05')],
          destination: [stop(waterloo, '10:38')],
          serviceDetails: { ...train, trainRid: 'T1' },
        }),
      ],
    }),
  );
  expect(summary.getAttribute('aria-label')).toContain(
    'was scheduled to depart at 10:00, departs at 10:05, arrives at 10:38',
  );
  expect(summary.textContent).toContain('direct');

  expect(await screen.findByText('5 mins late')).toBeTruthy();
  expect(screen.getAllByLabelText('platform 4')).toHaveLength(2);
  expect(await screen.findByText(bulletin)).toBeTruthy();
  const [std, sta] = ['2026-07-01T09:00:00.000Z', '2026-07-01T09:38:00.000Z'];
  expect(post).toHaveBeenLastCalledWith(outlookPath, {
    journeys: [{ id: '1', legs: [{ from: 'GLD', id: '1', std, sta, to: 'WAT' }] }],
  });
  expect(screen.getByText('Usually only a few seats available')).toBeTruthy();
  expect(screen.getByText('Standard toilets available (not accessible)')).toBeTruthy();
  expect(screen.getByRole('link', { name: /CO2e saving/ })).toBeTruthy();
  expect(screen.queryByLabelText('change')).toBeNull();

  await press('Show calling points', 'link');
  expect(screen.getByText(/"departureServiceId":"T1"/)).toBeTruthy();
});

test('a change across London explains how to take the Underground', async () => {
  await show(
    aJourney({
      legs: [
        aLeg({
          origin: [stop(guildford, '10:00')],
          destination: [stop(waterloo, '10:38')],
          serviceDetails: train,
        }),
        aLeg({
          id: '2',
          origin: [stop(waterloo, undefined, undefined, { platform: undefined })],
          destination: [stop(euston, undefined, undefined, { platform: undefined })],
          serviceDetails: { mode: 'Metro' },
          transferTime: 25,
          undergroundTravelInformation: ['Take the Northern line.'],
        }),
        aLeg({
          id: '3',
          origin: [stop(euston, '11:10')],
          destination: [stop({ name: 'Crewe', crs: 'CRE' }, '12:50')],
          serviceDetails: { ...train, toc: { code: 'VT', name: 'Avanti West Coast' } },
        }),
      ],
    }),
  );
  const underground = await screen.findByRole('button', { name: /Use the underground/ });
  expect(screen.getByLabelText('duration 25 mins.')).toBeTruthy();
  expect(screen.getAllByLabelText('change')).toHaveLength(2);
  await user.click(underground);
  expect(screen.getByText('Take the Northern line.')).toBeTruthy();
});

test('walks and transfers lead to a map', async () => {
  const way = { origin: [stop(guildford)], destination: [stop(waterloo)], transferTime: 8 };
  await show(
    aJourney({
      legs: [
        aLeg({ ...way, serviceDetails: { mode: 'Walk' } }),
        aLeg({ ...way, id: '2', serviceDetails: { mode: 'Other' } }),
      ],
    }),
  );
  const name = 'Leg 1. Walk from Guildford to London Waterloo, approximately 8 mins walk.';
  expect(await screen.findByRole('link', { name })).toBeTruthy();
  expect(screen.getByText('Transfer 8 mins')).toBeTruthy();
  expect(screen.getByRole('link', { name: /^Leg 2. Make your way from Guildford/ })).toBeTruthy();
});

test('a replacement bus calls at stops but has no platform', async () => {
  await show(
    aJourney({
      legs: [
        aLeg({
          origin: [stop(guildford, '10:00', '10:00', { platform: 'BUS' })],
          destination: [stop(waterloo, '11:30', '11:30', { platform: '' })],
          serviceDetails: { ...train, mode: 'ReplacementBus' },
        }),
      ],
    }),
  );
  expect(await screen.findByText('Bus replacement service')).toBeTruthy();
  expect(screen.getByRole('link', { name: 'Show calling points' })).toBeTruthy();
  expect(screen.queryByText(/^Plat/)).toBeNull();
});

test.each([
  ['CANCELLED', true, true, 1],
  ['CANCELLED AT ORIGIN', true, false, 1],
  ['CANCELLED AT DESTINATION', false, true, 1],
  ['PARTIALLY CANCELLED', false, true, 2],
  ['CANCELLED', false, false, 1],
])('%s: origin %s, destination %s, legs %i', async (text, atOrigin, atDestination, count) => {
  const legs = [
    aLeg({
      origin: [stop(guildford, '10:00', '10:05', { cancelled: atOrigin })],
      destination: [stop(waterloo, '10:38', '10:38', { cancelled: atDestination })],
    }),
    aLeg({ id: '2', serviceDetails: { mode: 'Walk' } }),
  ].slice(0, count);
  const summary = await show(aJourney({ isCancelled: true, expectedDeparture: at('10:05'), legs }));
  expect(summary.getAttribute('aria-label')).toMatch(new RegExp(`^${text}\\. Journey from`));
  expect(within(summary).getByText(text)).toBeTruthy();
  await screen.findByLabelText(/^Guildford GLD/);
  expect(screen.queryAllByText('Cancelled')).toHaveLength(Number(atOrigin) + Number(atDestination));
  expect(screen.queryByText(/late/) === null).toBe(atOrigin);
});

test('the details update with the results, and stay when the refresh fails', async () => {
  const late = aJourney({ expectedDeparture: at('10:12') });
  await show(aJourney(), [new Error('No network'), list(late), list(aJourney({ id: 'another' }))]);
  const summary = await screen.findByRole('region', { name: /departs at 10:12/ });
  expect(within(summary).getByText('10:00')).toBeTruthy();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
});
