import { createAppStore } from '@/app/store';
import { fetchCommonJourney } from '@/features/commonJourneys/fetchCommonJourney';
import { apiGateway } from '@/services/gateway/apiGateway';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const query = (uniqueKey: string) => ({
  uniqueKey,
  journey: { from: { crs: 'BTN' }, to: { crs: 'VIC' } },
});

test('each journey is fetched again an interval after its last result, good or bad', async () => {
  const post = jest.spyOn(apiGateway, 'post').mockRejectedValue({ message: 'Network Error' });
  const { dispatch, getState } = createAppStore();
  const finish = (key: string) =>
    dispatch(fetchCommonJourney.fulfilled({ journey: { outwardJourney: [] } }, '', query(key)));

  finish('a');
  await jest.advanceTimersByTimeAsync(30_000);
  finish('a');
  finish('b');
  await jest.advanceTimersByTimeAsync(44_999);
  expect(post).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1);
  expect(post).toHaveBeenCalledTimes(2);
  expect(getState().commonJourneysWidget).toMatchObject({
    journeys: { a: { outwardJourney: [] } },
    loading: { journeys: { a: false } },
    error: { journeys: { a: 'unknown' } },
  });

  await jest.advanceTimersByTimeAsync(45_000);
  expect(post).toHaveBeenCalledTimes(4);
});
