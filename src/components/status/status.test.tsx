import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { BannerState } from '@/config/home';
import { asMessageId } from '@/i18n/formatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { BannerComponent } from './BannerComponent';
import { LiveDataAge } from './LiveDataAge';
import { LoadingIndicator } from './LoadingIndicator';
import { ScreenError } from './ScreenError';
import { ScreenLoading } from './ScreenLoading';

const Stack = createNativeStackNavigator();

test('by default the button of a failed screen goes back', async () => {
  const navigation = createNavigationContainerRef<{ first: undefined; failed: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="failed">{() => <ScreenError />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('failed'));
  expect(screen.getByRole('alert').textContent).toBe('Something went wrong');
  await userEvent.click(screen.getByRole('button', { name: 'Go back' }));
  expect(navigation.getCurrentRoute()?.name).toBe('first');
});

test('onClickButton replaces going back', async () => {
  const retry = jest.fn();
  render(
    <NavigationContainer>
      <ScreenError errorMsg={asMessageId('No alerts today')} onClickButton={retry} />
    </NavigationContainer>,
  );
  expect(screen.getByText('No alerts today')).toBeTruthy();
  await userEvent.click(screen.getByRole('button'));
  expect(retry).toHaveBeenCalled();
});

test('what did not load is asked for again when the network is back', async () => {
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const retry = jest.fn();
  render(
    <NavigationContainer>
      <ScreenError onRetry={retry} />
    </NavigationContainer>,
  );
  await act(async () => void window.dispatchEvent(new Event('offline')));
  expect(retry).not.toHaveBeenCalled();
  isOnline.mockReturnValue(true);
  await act(async () => void window.dispatchEvent(new Event('online')));
  expect(retry).toHaveBeenCalledTimes(1);
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  expect(retry).toHaveBeenCalledTimes(2);
});

test.each([
  [BannerState.DEFAULT, true],
  [BannerState.ATTENTION, true],
  [BannerState.INFO_TRANSPARENT, false],
  [undefined, false],
])('banner %p has its own style: %p', (state, hasLook) => {
  render(<BannerComponent state={state} title="Reduced service" testId="banner" />);
  const banner = screen.getByTestId('banner');
  expect(banner.querySelectorAll('svg').length).toBe(hasLook ? 1 : 0);
  expect(getComputedStyle(banner).backgroundColor !== 'rgba(0, 0, 0, 0)').toBe(hasLook);
});

test.each([ScreenLoading, LoadingIndicator])('a screen reader can name %p', (Spinner) => {
  render(<Spinner />);
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeTruthy();
});

test('what depends on the time is right at once when the customer comes back', () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const change = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  };
  const now = Date.now();
  render(<LiveDataAge readAt={ServiceTime.now().formatISOForAPI()} />);
  change('hidden');
  jest.spyOn(Date, 'now').mockReturnValue(now + 3 * 60_000);
  expect(screen.queryByText(/updated/)).toBeNull();
  change('visible');
  expect(screen.getByText(/updated/)).toBeTruthy();
});
