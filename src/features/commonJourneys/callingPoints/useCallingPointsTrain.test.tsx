import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent } from 'react-native';
import { aCallingPoint, at, momentAt } from '@/model/live/liveFixtures';
import type { LiveCallingPoint } from '@/model/live/records';
import { useCallingPointsTrain } from './useCallingPointsTrain';

const stop = (crs: string, fields: Partial<LiveCallingPoint>) =>
  aCallingPoint({ crs, locationName: crs, ...fields });
const stops = [
  stop('GLD', { std: at('10:00'), etd: at('10:00') }),
  stop('WOK', { sta: at('10:10'), eta: at('10:10'), std: at('10:12'), etd: at('10:12') }),
  stop('CLJ', { sta: at('10:30'), eta: at('10:30'), std: at('10:32'), etd: at('10:32') }),
  stop('WAT', { sta: at('10:40'), eta: at('10:40') }),
];

const layOut = (place: object) => ({ nativeEvent: { layout: place } }) as LayoutChangeEvent;

/** Rows 100 high, as soon as they are measured. */
const follow = (first: readonly LiveCallingPoint[]) => {
  const ride = { originCrs: 'GLD', destinationCrs: 'WAT' };
  const hook = renderHook((shown) => useCallingPointsTrain(shown, ride), { initialProps: first });
  const { current } = hook.result;
  act(() => {
    current.handleTrainLineLayout(layOut({ x: 113 }));
    for (const [index, point] of first.entries()) {
      current.getCallingPointsItemLayoutHandler(point, index)(layOut({ y: index * 100 }));
    }
  });
  return hook;
};
const wait = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));

afterEach(() => jest.useRealTimers());

test('the train appears when it leaves, and moves on past its stops', () => {
  jest.useFakeTimers({ now: momentAt('09:58') });
  const { result, rerender } = follow(stops);
  const { trainNode, isTrainVisible } = result.current;
  expect([trainNode, isTrainVisible]).toEqual([null, false]);

  wait(7);
  expect(result.current).toMatchObject({
    isTrainVisible: true,
    train: { location: 'GLD', isAtStation: false },
  });
  wait(6);
  expect(result.current.train).toEqual({ location: 'WOK', isAtStation: true });

  // A new answer: the train waits there for ten more minutes.
  const late = stops.map((point, index) => (index === 1 ? { ...point, etd: at('10:22') } : point));
  rerender(late);
  wait(5);
  expect(result.current.train).toEqual({ location: 'WOK', isAtStation: true });
});

test('the train goes no further than the last stop that it serves', () => {
  jest.useFakeTimers({ now: momentAt('10:05') });
  const cut = stops.map((point, index) => (index > 1 ? { ...point, isCancelled: true } : point));
  const { result } = follow(cut);
  expect(result.current.train).toEqual({ location: 'GLD', isAtStation: false });
  wait(20);
  expect(result.current.train).toEqual({ location: 'WOK', isAtStation: true });
});

test('a train that is cancelled everywhere is not shown', () => {
  jest.useFakeTimers({ now: momentAt('10:20') });
  const { result } = follow(stops.map((point) => ({ ...point, isCancelled: true })));
  expect(result.current.isTrainVisible).toBe(false);
});
