import { act } from '@testing-library/react';
import { getBackend } from './startBackend';

/** Takes the phone's connection away, or gives it back, which also ends all faults. */
export const setConnected = async (isConnected: boolean) => {
  const { faults } = getBackend();
  faults.clear();
  if (!isConnected) {
    faults.add({ path: /./, drop: true });
  }
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isConnected);
  await act(async () => void window.dispatchEvent(new Event(isConnected ? 'online' : 'offline')));
};
