import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { aLiveLeg, aLiveService, at, momentAt } from '@/model/live/liveFixtures';
import type { LiveService } from '@/model/live/records';
import { dispatch } from '@/store/handle';
import { fetchCommonJourney } from '../fetchCommonJourney';
import { CommonJourneyDetails } from './CommonJourneyDetails';
import { identifyService } from './identifyService';

const backend = startBackend();
const plan = '/ojp-gateway/journey-plan';
const realtimeJourney = {
  from: { name: 'Guildford', crs: 'GLD', nlc: '1' },
  to: { name: 'London Waterloo', crs: 'WAT', nlc: '2' },
};
const query = { uniqueKey: '1-2-none', journey: realtimeJourney };

const leaving = (departure: string, later: Partial<LiveService> = {}) =>
  aLiveService({ id: departure, ...later }, [
    aLiveLeg({ id: 1, scheduledTime: { departure: at(departure), arrival: at('11:30') } }),
    aLiveLeg({ id: 2, mode: 'WALK', board: { crs: 'WAT' }, alight: { crs: 'WAE' } }),
  ]);
const answer = (...services: LiveService[]) => ({
  outwardJourney: services,
  generatedTime: at('09:30'),
});
const open = (params: object = {}) =>
  openScreen(Routes.HOME_COMMON_JOURNEY_DETAILS, CommonJourneyDetails, {
    realtimeJourney,
    realtimeJourneyUniqueKey: query.uniqueKey,
    itemKey: 1,
    canBuyTickets: true,
    ...params,
  });
const refresh = (journey: ReturnType<typeof answer>) =>
  act(async () => {
    dispatch(fetchCommonJourney.fulfilled({ journey }, '', query));
  });

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(momentAt('09:30').getTime()));

test('the screen follows the chosen train, and keeps it when it is listed no longer or no answer comes', async () => {
  const [first, chosen, next] = [leaving('10:00'), leaving('10:10'), leaving('10:20')];
  startStore({ commonJourneysWidget: { journeys: { [query.uniqueKey]: answer(first, chosen) } } });
  backend.faults.add({ path: plan, status: 500 });
  backend.faults.add({ path: '/departure-boards/service-outlook', status: 500 });
  await open({ serviceIdentity: identifyService(chosen) });
  const summary = () => screen.getByLabelText(/^Journey from Guildford/).getAttribute('aria-label');
  expect(summary()).toContain('departs at 10:10');
  expect(screen.getByText(/^Walk from/)).toBeTruthy();
  expect(screen.getByText('Guildford (GLD)')).toBeTruthy();
  await waitFor(() => expect(backend.received(`POST ${plan}`)).toHaveLength(1));

  await refresh(answer(chosen, next));
  expect(summary()).toContain('departs at 10:10');
  expect(screen.queryByText(/^Last updated/)).toBeNull();
  jest.spyOn(Date, 'now').mockReturnValue(momentAt('09:40').getTime());
  await refresh({ ...answer(next), generatedTime: at('09:40') });
  expect(summary()).toContain('departs at 10:10');
  expect(screen.getByText(/^Last updated: .* at 09:30$/)).toBeTruthy();

  await press('Buy tickets now');
  expect(await waitForScreen(Routes.PLAN_JOURNEY_PLANNER)).toMatchObject({
    section: Routes.HOME_COMMON_JOURNEY_DETAILS,
  });
});

test('without a journey to show, the failure is told', async () => {
  backend.faults.add({ path: plan, status: 500 });
  await open();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
});
