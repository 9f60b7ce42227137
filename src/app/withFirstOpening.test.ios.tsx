import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { withFirstOpening } from './withFirstOpening';

const Root = withFirstOpening(() => <Text>Home</Text>);

test('a silent message starts the app without opening it', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const enter = (state: AppStateStatus) => {
    Object.assign(AppState, { currentState: state });
    act(() => listen.mock.lastCall?.[1](state));
  };

  enter('background');
  render(<Root />);
  expect(screen.queryByText('Home')).toBeNull();

  enter('active');
  screen.getByText('Home');
  enter('background');
  screen.getByText('Home');
});

test.each(['inactive', 'unknown', 'active'])('an app that starts as "%s" is shown', (state) => {
  Object.assign(AppState, { currentState: state });
  render(<Root />);
  screen.getByText('Home');
});
