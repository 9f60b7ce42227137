import { createAppStore } from '@/app/store';
import { fetchCommonJourney } from '@/features/commonJourneys/fetchCommonJourney';
import { showJourney } from '@/features/commonJourneys/shownJourneys';
import { apiGateway } from '@/services/gateway/apiGateway';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const query = (uniqueKey: string, departTime?: string) => ({
  uniqueKey,
  journey: { from: { crs: 'BTN' }, to: { crs: 'VIC' } },
  departTime,
});
const answer = (generatedTime: string) => ({
  data: { generatedTime, outwardJourney: [] },
  status: 200,
  headers: {},
});

test('journeys on the screen are fetched together an interval after the last answer, good or bad', async () => {
  const post = jest.spyOn(apiGateway, 'post').mockRejectedValue({ message: 'Network Error' });
  const { dispatch, getState } = createAppStore();
  const hide = ['a', 'b'].map(showJourney);
  dispatch(fetchCommonJourney(query('a')));
  dispatch(fetchCommonJourney(query('hidden')));
  await jest.advanceTimersByTimeAsync(30_000);
  dispatch(fetchCommonJourney(query('b')));
  await jest.advanceTimersByTimeAsync(44_999);
  expect(post).toHaveBeenCalledTimes(3);

  await jest.advanceTimersByTimeAsync(1);
  expect(post).toHaveBeenCalledTimes(5);
  expect(getState().commonJourneysWidget.error.journeys).toMatchObject({ a: 'unknown' });

  for (const end of hide) {
    end();
  }
  await jest.advanceTimersByTimeAsync(200_000);
  expect(post).toHaveBeenCalledTimes(5);
  const end = showJourney('a');
  await jest.advanceTimersByTimeAsync(1);
  expect(post).toHaveBeenCalledTimes(6);
  end();
});

test('whoever comes back after the phone has slept gets the trains at once', async () => {
  const post = jest.spyOn(apiGateway, 'post').mockRejectedValue({ message: 'Network Error' });
  const { dispatch } = createAppStore();
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const change = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const hide = showJourney('asleep');
  dispatch(fetchCommonJourney(query('asleep')));
  await jest.advanceTimersByTimeAsync(1000);
  post.mockClear();
  for (const slept of [10_000, 60_000]) {
    change('hidden');
    jest.setSystemTime(Date.now() + slept);
    change('visible');
    await jest.advanceTimersByTimeAsync(1);
    expect(post).toHaveBeenCalledTimes(slept > 45_000 ? 1 : 0);
  }
  hide();
});

test('the journeys on the screen are fetched as soon as the connection is back', async () => {
  const post = jest.spyOn(apiGateway, 'post').mockRejectedValue({ message: 'Network Error' });
  const { dispatch } = createAppStore();
  post.mockClear();
  const hide = showJourney('offline');
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  dispatch(fetchCommonJourney(query('offline')));
  await jest.advanceTimersByTimeAsync(1000);
  expect(post).toHaveBeenCalledTimes(1);

  connection.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await jest.advanceTimersByTimeAsync(1);
  expect(post).toHaveBeenCalledTimes(2);
  hide();
});

test('the answers of one refresh change the screen at the same time, but wait only for a moment', async () => {
  const { dispatch, getState, subscribe } = createAppStore();
  const post = jest.spyOn(apiGateway, 'post').mockResolvedValue(answer('first'));
  const hide = ['a', 'b'].map(showJourney);
  const times = () =>
    Object.values(getState().commonJourneysWidget.journeys).map((plan) => plan.generatedTime);
  dispatch(fetchCommonJourney(query('a')));
  dispatch(fetchCommonJourney(query('b')));
  await jest.advanceTimersByTimeAsync(44_000);
  expect(times()).toEqual(['first', 'first']);

  let asked = 0;
  post.mockImplementation(async () => {
    asked += 1;
    const delay = asked % 2 ? 100 : 900;
    await new Promise((resolve) => setTimeout(resolve, delay));
    return answer('second');
  });
  const seen = new Set<string>();
  subscribe(() => seen.add(times().join()));
  await jest.advanceTimersByTimeAsync(1000 + 1500);
  expect(times()).toEqual(['first', 'first']);
  await jest.advanceTimersByTimeAsync(1500);
  expect(times()).toEqual(['second', 'second']);
  for (const end of hide) {
    end();
  }
});

test('an answer for another time than the last one asked for is dropped', async () => {
  const post = jest.spyOn(apiGateway, 'post');
  const { dispatch, getState } = createAppStore();
  const delays = [500, 100];
  post.mockImplementation(async (_path, body) => {
    const { outwardTime } = body as { outwardTime: string };
    await new Promise((resolve) => {
      setTimeout(resolve, outwardTime.includes('T09') ? delays[0] : delays[1]);
    });
    return answer(outwardTime);
  });
  dispatch(fetchCommonJourney(query('a', '2026-07-01T09:00:00')));
  dispatch(fetchCommonJourney(query('a', '2026-07-01T11:00:00')));
  await jest.advanceTimersByTimeAsync(2000);
  expect(getState().commonJourneysWidget).toMatchObject({
    journeys: { a: { generatedTime: '2026-07-01T11:00:00' } },
    loading: { journeys: { a: false } },
  });
});
