import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { navigationReference } from '@/services/navigation';
import { createStack } from './createStack';
import { lazyScreen } from './lazyScreen';

const First = () => <Text>First</Text>;
const Later = () => <Text>Opened</Text>;

test('a screen whose code did not come is asked for again when it is opened again', async () => {
  let isOnline = false;
  const load = async (): Promise<ComponentType> => {
    if (!isOnline) throw new Error('No network');
    return Later;
  };
  const Stack = createStack({ First, Later: lazyScreen(load) });
  render(
    <NavigationContainer ref={navigationReference}>
      <Stack />
    </NavigationContainer>,
  );
  const open = () => act(async () => navigationReference.navigate('Later' as never));

  await open();
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  isOnline = true;
  await open();
  expect(await screen.findByText('Opened')).toBeTruthy();
});
