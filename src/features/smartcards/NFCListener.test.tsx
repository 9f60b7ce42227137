import { act, render } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { tellNfcEvent } from '@/platform/nfc';
import { store } from '@/store/handle';
import { getDevice } from './deviceSlice';
import { NFCListener } from './NFCListener';

test('stores the state of the card reader', () => {
  render(<NFCListener />, { wrapper: AppProviders });
  const sendEvent = (name: string) => {
    act(() => tellNfcEvent({ name }));
    return getDevice(store.getState());
  };
  expect(sendEvent('NFC_STARTED')).toMatchObject({ isNFCEnabled: true, isPaused: false });
  expect(sendEvent('ON_PAUSE')).toMatchObject({ isNFCEnabled: true, isPaused: true });
  expect(sendEvent('ON_RESUME')).toMatchObject({ isPaused: false });
  expect(sendEvent('ON_LOG')).toMatchObject({ isNFCEnabled: true });
  expect(sendEvent('NFC_STOPPED')).toMatchObject({ isNFCEnabled: false });
});
