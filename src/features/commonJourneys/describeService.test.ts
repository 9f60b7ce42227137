import { aLiveLeg, aLiveService, at, momentAt } from '@/model/live/liveFixtures';
import { describeService } from './describeService';

afterEach(() => jest.useRealTimers());

/** A leg with its expected departure and arrival. */
const leg = (departure: string, arrival = '11:00', fields = {}) =>
  aLiveLeg({
    realtimeClassification: 'ONTIME',
    realTime: { departure: at(departure), arrival: at(arrival) },
    ...fields,
  });
const later = (arrival: string) =>
  leg('11:10', arrival, {
    scheduledTime: { departure: at('11:10'), arrival: at('11:40') },
  });
const cancelled = { realtimeClassification: 'CANCELLED' } as const;

type Row = ReturnType<typeof describeService>;

test.each<[string, Parameters<typeof aLiveService>, Partial<Row>]>([
  [
    '3 minutes late',
    [{ realtimeClassification: 'DELAYED' }, [leg('10:03')]],
    {
      scheduledDepartureTime: '10:00',
      realDepartTime: '10:03',
      departureTimeSeverity: 'minor',
      status: '3 mins late',
      statusSeverity: 'minor',
      estimatedTimeToDepart: '13 mins',
    },
  ],
  [
    'an unknown delay',
    [{ realtimeClassification: 'DELAYED_INDETERMINATE' }, [leg('10:20')]],
    { status: 'Delayed', realDepartTime: '10:00', departureTimeSeverity: 'major' },
  ],
  [
    'the first of two trains cancelled',
    [{ realtimeClassification: 'CANCELLED' }, [leg('10:00', '11:00', cancelled), later('11:40')]],
    { status: 'Cancelled', isCancelled: true, isAllLegsCancelled: false },
  ],
  [
    'the second of two trains cancelled',
    [{ realtimeClassification: 'CANCELLED' }, [leg('10:00'), leg('11:10', '11:40', cancelled)]],
    {
      status: 'Part cancelled',
      statusSeverity: 'major',
      isCancelled: false,
      countdownSeverity: 'major',
    },
  ],
])('%s', (_, service, expected) => {
  jest.useFakeTimers({ now: momentAt('09:51') });
  expect(describeService(aLiveService(...service), at('09:51'))).toMatchObject(expected);
});

test('a later train that leaves late asks for a closer look', () => {
  jest.useFakeTimers({ now: momentAt('09:51') });
  const second = leg('11:15', '11:45', {
    scheduledTime: { departure: at('11:10'), arrival: at('11:40') },
  });
  for (const departure of ['10:00', '10:00:30']) {
    expect(
      describeService(
        aLiveService({ realtimeClassification: 'ONTIME' }, [leg(departure), second]),
        at('09:51'),
      ),
    ).toMatchObject({ status: 'More info', statusSeverity: 'major' });
  }
});

test.each([
  // The answer is from 09:55.
  ['09:55:40', '6 mins'],
  ['09:57', '4 mins'],
  ['09:59:30', '1 min'],
])('at %s the train leaves in %s', (now, left) => {
  jest.useFakeTimers({ now: momentAt(now) });
  const view = describeService(aLiveService({}, [leg('10:00')]), at('09:55'));
  expect(view.estimatedTimeToDepart).toBe(left);
});

test.each<[string, Parameters<typeof aLiveService>, boolean]>([
  ['a train on time', [{}, [leg('10:00')]], true],
  ['a cancelled train', [cancelled, [leg('10:00', '11:00', cancelled)]], false],
  ['a held train', [{ realtimeClassification: 'DELAYED_INDETERMINATE' }, [leg('10:00')]], false],
])('past its time, %s has left: %3$s', (_, service, isDeparted) => {
  jest.useFakeTimers({ now: momentAt('10:05') });
  expect(describeService(aLiveService(...service), at('10:05')).isDeparted).toBe(isDeparted);
});

test('a train of tomorrow is marked, though it leaves within the hour', () => {
  jest.useFakeTimers({ now: new Date('2026-05-31T23:30:00+01:00') });
  const night = leg('00:10', '01:00', {
    scheduledTime: { departure: at('00:10'), arrival: at('01:00') },
  });
  expect(describeService(aLiveService({}, [night]), '2026-05-31T23:30:00')).toMatchObject({
    isNextDay: true,
    estimatedTimeToDepart: '41 mins',
  });
});
