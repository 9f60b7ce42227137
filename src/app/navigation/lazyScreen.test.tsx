import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType, FunctionComponent } from 'react';
import { Text } from 'react-native';
import { navigationReference } from '@/services/navigation';
import { createStack } from './createStack';
import { lazyScreen } from './lazyScreen';

const First = () => <Text>First</Text>;
const Later = () => <Text>Opened</Text>;

const start = (Later: FunctionComponent | ReturnType<typeof lazyScreen>) => {
  const Stack = createStack({ First, Later });
  render(
    <NavigationContainer ref={navigationReference}>
      <Stack />
    </NavigationContainer>,
  );
  return () => act(async () => navigationReference.navigate('Later' as never));
};

test('a screen whose code did not come is asked for again when it is opened again', async () => {
  let isOnline = false;
  const load = async (): Promise<ComponentType> => {
    if (!isOnline) throw new Error('No network');
    return Later;
  };
  const open = start(lazyScreen(load));

  await open();
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  isOnline = true;
  await open();
  expect(await screen.findByText('Opened')).toBeTruthy();
});

test('a screen that cannot be drawn leaves the others as they are', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const open = start(() => {
    throw new Error('Odd data');
  });
  await open();
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  expect(screen.getByText('First')).toBeTruthy();
  expect(screen.queryByText('Something went wrong')).toBeNull();
});
