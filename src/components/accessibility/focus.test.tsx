import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { useRef } from 'react';
import { Pressable, Text } from 'react-native';
import { useAccessibilityFocus } from './useAccessibilityFocus';
import { useOnLoadFocus } from './useOnLoadFocus';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const Screen = () => {
  const header = useRef<Text>(null);
  useOnLoadFocus(header);
  return <Text ref={header}>Header</Text>;
};

test('the screen reader moves to the header when the screen opens', () => {
  render(
    <NavigationContainer>
      <Screen />
    </NavigationContainer>,
  );
  const header = screen.getByText('Header');
  pass(199);
  expect(document.activeElement).not.toBe(header);
  pass(1);
  expect(document.activeElement).toBe(header);
});

const Opener = () => {
  const { ref, setFocus } = useAccessibilityFocus(100);
  return (
    <Pressable ref={ref} role="button" onPress={setFocus}>
      <Text>Open</Text>
    </Pressable>
  );
};

test('after several calls the screen reader moves back once', () => {
  render(<Opener />);
  const button = screen.getByRole('button');
  const onFocus = jest.spyOn(button, 'focus');

  act(() => button.click());
  pass(50);
  act(() => button.click());
  pass(99);
  expect(onFocus).not.toHaveBeenCalled();
  pass(50);
  expect(onFocus).toHaveBeenCalledTimes(1);
});
