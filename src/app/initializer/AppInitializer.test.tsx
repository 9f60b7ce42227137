import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { setShow } from '@/features/welcome/welcomeSlice';
import { createAppStore } from '../store';
import { AppInitializer } from './AppInitializer';

const mockTriggerWhatsNew = jest.fn(async () => false);
jest.mock('@/features/whatsNew/useWhatsNew', () => ({
  useWhatsNew: () => ({ triggerWhatsNew: mockTriggerWhatsNew }),
}));
const mockUseTokenCheck = jest.fn();
jest.mock('./useTokenCheck', () => ({ useTokenCheck: () => mockUseTokenCheck() }));

test.each([
  ['never in the run that welcomes the customer, however late its code comes', true, 0],
  ['once in every later run', false, 1],
])('the operator’s message shows: %s', async (_when, isWelcomeDue, times) => {
  jest.clearAllMocks();
  const store = createAppStore();
  store.dispatch(setShow(isWelcomeDue));
  render(
    <Provider store={store}>
      <AppInitializer />
    </Provider>,
  );
  act(() => void store.dispatch(setShow(false)));
  expect(mockUseTokenCheck).not.toHaveBeenCalled();
  await waitFor(() => expect(mockUseTokenCheck).toHaveBeenCalled());
  expect(mockTriggerWhatsNew).toHaveBeenCalledTimes(times);
});
