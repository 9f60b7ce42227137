import { apiGateway } from '@/services/gateway/apiGateway';
import type { CommonJourney } from './CommonJourney';
import {
  addCommonJourney,
  commonJourneysWidgetSlice,
  removeDuplicateCommonJourney,
  swapCommonJourneyStations,
} from './commonJourneysWidgetSlice';
import { fetchCommonJourney } from './fetchCommonJourney';

const { reducer, getInitialState } = commonJourneysWidgetSlice;
type Action = Parameters<typeof reducer>[1];
const after = (...actions: Action[]) => actions.reduce(reducer, getInitialState());

const station = (crs: string) => ({ crs, nlc: `${crs}-nlc` });
const journey = (from: string, to: string, via?: string): CommonJourney => ({
  from: station(from),
  to: station(to),
  ...(via && { via: station(via) }),
});

test('a route is pinned only once for both directions, and again via another station', () => {
  const there = journey('BTN', 'VIC');
  const overHove = journey('BTN', 'VIC', 'HOV');
  const state = after(
    ...[there, overHove, { ...journey('VIC', 'BTN'), directOnly: true }].map((added) =>
      addCommonJourney(added),
    ),
  );
  expect(state).toMatchObject({
    pinnedCommonJourneys: [there, overHove],
    duplicateJourneys: [there],
    newJourneyStations: { from: station('VIC'), to: station('BTN') },
  });
});

test("swapping the stations keeps the journey's position and updates the pending prompt", () => {
  const [first, second] = [journey('BTN', 'VIC'), journey('HOV', 'VIC')];
  const swapped = [first, second, first].map((added) => addCommonJourney(added));
  const state = after(...swapped, swapCommonJourneyStations({ ...first, swapped: true }));
  const back = journey('VIC', 'BTN');
  expect(state.pinnedCommonJourneys).toEqual([{ ...back, swapped: true }, second]);
  expect(state.duplicateJourneys).toEqual([back]);
  expect(reducer(state, removeDuplicateCommonJourney(back)).duplicateJourneys).toEqual([]);
});

test('returns the five earliest trains, cancelled ones included', async () => {
  const train = (time: string, realtimeClassification = 'NORMAL') => ({
    realtimeClassification,
    journeySequence: { legs: [{ scheduledTime: { departure: `2027-03-01T${time}:00` } }] },
  });
  const post = jest
    .spyOn(apiGateway, 'post')
    .mockResolvedValueOnce({
      status: 200,
      headers: {},
      data: { outwardJourney: [train('09:30', 'CANCELLED'), train('09:00'), train('12:00')] },
    })
    .mockResolvedValueOnce({
      status: 200,
      headers: {},
      data: {
        generatedTime: 'now',
        outwardJourney: ['09:00', '09:30', '10:00', '10:30', '11:00'].map((time) => train(time)),
      },
    });
  const query = {
    uniqueKey: 'a',
    journey: { from: { nlc: '1072' }, to: station('BTN'), kelvoraOnly: true },
    departTime: '2027-07-01T07:55:00Z',
  };

  const { payload } = await fetchCommonJourney(query)(jest.fn(), jest.fn(), undefined);

  expect(post.mock.calls.map(([path]) => path)).toEqual(Array(2).fill('/ojp-gateway/journey-plan'));
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    ['STANDARD', 'CHECK_ALTERNATIVES'].map((realtimeEnquiry) => ({
      origin: 'LON',
      destination: 'BTN',
      via: [],
      avoid: [],
      directTrains: false,
      fareRequestDetails: { passengers: { adult: 1, child: 0 }, fareClass: 'STANDARD' },
      operator: { code: 'KV', show: true },
      realtimeEnquiry,
      outwardTime: '2027-07-01T08:55:00',
      planAnytimeToday: true,
    })),
  );
  expect(payload).toEqual({
    journey: {
      generatedTime: 'now',
      outwardJourney: [
        train('09:00'),
        train('09:30'),
        train('09:30', 'CANCELLED'),
        train('10:00'),
        train('10:30'),
      ],
    },
  });
});
