/*
 * Checks how a link's path becomes navigation state, both when it starts the app and when the app
 * is running.
 */
import { getActionFromState } from '@react-navigation/native';
import { screenAddresses } from './screenAddresses.native';

const { config, getStateFromPath } = screenAddresses;
const read = (path: string) => getStateFromPath?.(path);

test.each([
  ['', undefined],
  ['auth-navigation/login?redirectData=menu', ['tabs-navigation', 'auth-navigation']],
  ['tabs-navigation/plan', ['tabs-navigation']],
])('a link to "%s" that starts the app opens %j', (path, screens) => {
  expect(read(path)?.routes.map(({ name }) => name)).toEqual(screens);
  expect(JSON.stringify(read(path) ?? '')).not.toContain('redirectData');
});

test('a link leaves the tabs of the running app as they are', () => {
  // The state holds the tabs and the login, but as `config` names the tabs as the initial route,
  // it becomes a NAVIGATE rather than a reset.
  const state = read('auth-navigation/login');
  expect(state && getActionFromState(state, config)).toMatchObject({
    type: 'NAVIGATE',
    payload: { name: 'auth-navigation', params: { screen: 'login' } },
  });
});
