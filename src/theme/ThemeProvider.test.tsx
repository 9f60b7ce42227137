/*
 * Renders `ThemeProvider` over a minimal store and a mocked `Appearance`, and reads the resulting
 * scheme from the page. `show` fixes the customer's choice and the device's scheme, `changeDevice`
 * reports a new device scheme, and `pass` moves the fake clock. `changeDevice` is only set once
 * the rendered tree has subscribed, so `show` has to come first.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { Appearance, Text } from 'react-native';
import { Provider } from 'react-redux';
import { ColorSchemaOptions } from '@/config/appearance';
import { ThemeProvider, useTheme } from './ThemeProvider';

type DeviceScheme = ReturnType<typeof Appearance.getColorScheme>;
const { LIGHT, DARK, DEVICE } = ColorSchemaOptions;

let changeDevice: (colorScheme: 'light' | 'dark') => void;
const remove = jest.fn();

beforeEach(() => {
  // Must precede the render, so that the delay before a device change is applied runs on the fake
  // clock.
  jest.useFakeTimers();
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    // Keeps the listener that was registered, so a test can call it as the phone would. `act`
    // flushes the resulting updates before the next check.
    changeDevice = (colorScheme) => act(() => listener({ colorScheme }));
    return { remove };
  });
});
afterEach(() => jest.useRealTimers());

const Scheme = () => <Text role="note">{useTheme().colorSchema}</Text>;
const shown = () => screen.getByRole('note').textContent;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const show = (choice: ColorSchemaOptions, device: DeviceScheme) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(device);
  const store = configureStore({
    reducer: {
      // Holds just the one setting that the provider selects. Any action other than `dark` returns
      // the same state, including the one Redux sends at creation.
      settings: (state = { colorSchema: choice }, { type }) =>
        type === 'dark' ? { colorSchema: DARK } : state,
    },
  });
  const view = render(
    <Provider store={store}>
      <ThemeProvider>
        <Scheme />
      </ThemeProvider>
    </Provider>,
  );
  return { ...view, store };
};

// An explicit choice beats the device. With DEVICE, a device that reports null or `unspecified`
// gets the light scheme.
test.each<[ColorSchemaOptions, DeviceScheme, string]>([
  [DEVICE, 'dark', 'dark'],
  [DEVICE, 'light', 'light'],
  [DEVICE, null, 'light'],
  [DEVICE, 'unspecified', 'light'],
  [LIGHT, 'dark', 'light'],
  [DARK, 'light', 'dark'],
])('choice %s on a device in %s gives %s', (choice, device, scheme) => {
  show(choice, device);
  expect(shown()).toBe(scheme);
});

test('a newly selected colour scheme is applied at once', () => {
  const { store } = show(LIGHT, 'light');
  // No time passes before the check: the half-second delay applies to the device's scheme, not to
  // the customer's choice.
  act(() => {
    store.dispatch({ type: 'dark' });
  });
  expect(shown()).toBe('dark');
});

test("the phone's colour scheme is applied after half a second, unless it changed back", () => {
  const { unmount } = show(DEVICE, 'light');

  // Pins the delay from both sides: at 499 ms the old scheme still shows, and one millisecond
  // later the new one does.
  changeDevice('dark');
  pass(499);
  expect(shown()).toBe('light');
  pass(1);
  expect(shown()).toBe('dark');

  // Light lasts only 300 ms here, less than the delay, so the scheme is still dark a full second
  // after the change back.
  changeDevice('light');
  pass(300);
  changeDevice('dark');
  pass(1000);
  expect(shown()).toBe('dark');

  // Leaves a change waiting at the moment of unmounting, so the timer count of 0 shows that the
  // pending delay is cancelled too.
  changeDevice('light');
  // The mock is shared by all tests in this file, so earlier calls are dropped before the one
  // removal is counted.
  remove.mockClear();
  unmount();
  expect(remove).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});
