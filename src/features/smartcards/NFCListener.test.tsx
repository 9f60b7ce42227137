import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createAppStore } from '@/app/store';
import { tellNfcEvent } from '@/platform/nfc';
import { getDevice } from './deviceSlice';
import { NFCListener } from './NFCListener';

test('follows the card reader', () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <NFCListener />
    </Provider>,
  );
  const tell = (name: string) => {
    act(() => tellNfcEvent({ name }));
    return getDevice(store.getState());
  };
  expect(tell('NFC_STARTED')).toMatchObject({ isNFCEnabled: true, isPaused: false });
  expect(tell('ON_PAUSE')).toMatchObject({ isNFCEnabled: true, isPaused: true });
  expect(tell('ON_RESUME')).toMatchObject({ isPaused: false });
  expect(tell('ON_LOG')).toMatchObject({ isNFCEnabled: true });
  expect(tell('NFC_STOPPED')).toMatchObject({ isNFCEnabled: false });
});
