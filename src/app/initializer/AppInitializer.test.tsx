import { act, render, waitFor } from '@testing-library/react';
import { setShow } from '@/features/welcome/welcomeSlice';
import { dispatch } from '@/store/handle';
import { AppProviders } from '../testing/AppProviders';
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
  dispatch(setShow(isWelcomeDue));
  render(<AppInitializer />, { wrapper: AppProviders });
  act(() => void dispatch(setShow(false)));
  await waitFor(() => expect(mockUseTokenCheck).toHaveBeenCalled());
  expect(mockTriggerWhatsNew).toHaveBeenCalledTimes(times);
});
