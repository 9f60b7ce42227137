/*
 * Checks that a link received before the first screen is kept for `getInitialURL`.
 */
import { Linking } from 'react-native';
import { screenAddresses } from './screenAddresses';

test('a link that comes before there are screens opens its own', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(null);
  // The module subscribes while it is imported, so its listener is in the first recorded call.
  const [event, receive] = jest.mocked(Linking.addEventListener).mock.calls[0] ?? [];
  expect(event).toBe('url');
  receive?.({ url: 'kelvora://tabs-navigation/plan' });
  expect(await screenAddresses.getInitialURL?.()).toBe('kelvora://tabs-navigation/plan');
});
