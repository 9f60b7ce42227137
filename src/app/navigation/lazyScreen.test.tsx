import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { FunctionComponent } from 'react';
import { Text } from 'react-native';
import { createStack } from '@/components/layout/createStack';
import { navigationReference } from '@/services/navigation';
import { lazyScreen } from './lazyScreen';

let mockIsOnline = false;
const mockWelcome = () => <Text>Opened</Text>;
jest.mock('../laterCode', () => {
  if (!mockIsOnline) throw new Error('No network');
  return { Welcome: mockWelcome };
});

const First = () => <Text>First</Text>;

const start = (Later: FunctionComponent) => {
  const Stack = createStack({ First, Later });
  render(
    <NavigationContainer ref={navigationReference}>
      <Stack />
    </NavigationContainer>,
  );
};
const open = () => navigationReference.navigate('Later' as never);

test('a screen whose code did not come is asked for again when it is opened again', async () => {
  const Welcome = lazyScreen((code) => code.Welcome);
  start(Welcome);

  await act(async () => open());
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  mockIsOnline = true;
  await act(async () => open());
  expect(await screen.findByText('Opened')).toBeTruthy();

  await act(async () => navigationReference.goBack());
  act(open);
  expect(screen.getByText('Opened')).toBeTruthy();
});

test('a screen that cannot be drawn leaves the others as they are', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  start(() => {
    throw new Error('Odd data');
  });
  await act(async () => open());
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  expect(screen.getByText('First')).toBeTruthy();
  expect(screen.queryByText('Something went wrong')).toBeNull();
});
