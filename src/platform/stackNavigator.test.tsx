import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { createStackNavigator } from './stackNavigator';

type Screens = { list: undefined; alert: undefined; details: undefined };

const { Navigator, Screen } = createStackNavigator<Screens>();
const draw = (text: string) => () => <Text>{text}</Text>;
const header = draw('its header');

const isSeen = (text: string) => {
  for (let part = screen.queryByText(text); part; part = part.parentElement) {
    if (getComputedStyle(part).display === 'none') return false;
  }
  return screen.queryByText(text) !== null;
};
const getSeen = () => ['the list', 'an alert', 'the details', 'its header'].filter(isSeen);

it('covers a screen by the one on it, unless that can be seen through', async () => {
  const navigation = createNavigationContainerRef<Screens>();
  render(
    <NavigationContainer ref={navigation}>
      <Navigator screenOptions={{ headerShown: false, header }}>
        <Screen name="list" component={draw('the list')} />
        <Screen
          name="alert"
          component={draw('an alert')}
          options={{ presentation: 'transparentModal' }}
        />
        <Screen name="details" component={draw('the details')} options={{ headerShown: true }} />
      </Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('alert'));
  expect(getSeen()).toEqual(['the list', 'an alert']);

  await act(async () => navigation.navigate('details'));
  expect(getSeen()).toEqual(['the details', 'its header']);

  await act(async () => navigation.goBack());
  expect(getSeen()).toEqual(['the list', 'an alert']);
});
