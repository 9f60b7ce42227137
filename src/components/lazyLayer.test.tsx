import { act, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { lazyLayer } from './lazyLayer';

const Reminder = ({ text }: { text: string }) => <Text>{text}</Text>;

afterEach(() => jest.useRealTimers());

test('a layer whose code did not come shows as soon as it does', async () => {
  jest.useFakeTimers();
  const load = jest
    .fn<Promise<ComponentType<{ text: string }>>, []>()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(Reminder);
  const giveUp = jest.fn();
  const Layer = lazyLayer(load, giveUp);
  render(<Layer text="Time is up" />);

  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(giveUp).toHaveBeenCalledWith({ text: 'Time is up' });
  expect(screen.queryByText('Time is up')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Time is up')).toBeTruthy();
});
