/*
 * Checks which text and button a payment dialog shows for its error and duplicate modes, and which
 * handler each button reaches. The table renders the modal straight from props, with no payment
 * behind it. The last test renders the legal text instead and watches a mocked link opener.
 */
import { screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { PaymentValidation } from '@/config/payments';
import { openUrl } from '@/services/links';
import { LegalPayment } from './LegalPayment';
import { PaymentModal, type PaymentModalProps } from './PaymentModal';

jest.mock('@/services/links', () => ({ openUrl: jest.fn() }));

const onDismiss = jest.fn();
const onPrimaryPress = jest.fn();
const onSecondaryPress = jest.fn();
const presses = { onDismiss, onPrimaryPress, onSecondaryPress };

test.each<[Partial<PaymentModalProps>, RegExp, string, jest.Mock]>([
  [{ mode: 'error' }, /have not been charged/, 'OK', onDismiss],
  [
    { mode: 'error', error: { status: PaymentValidation.ERROR_TIMEOUT } },
    /can't confirm whether/,
    'Close',
    onDismiss,
  ],
  [{ mode: 'duplicate' }, /bought the same order/, 'Close', onPrimaryPress],
  [
    { mode: 'duplicate', isAuthenticated: true },
    /bought the same order/,
    'Go to My Tickets',
    onPrimaryPress,
  ],
  [{ mode: 'duplicate' }, /bought the same order/, 'Proceed with payment', onSecondaryPress],
])('%j', async (props, text, button, pressed) => {
  // `onPrimaryPress` serves two rows, so a call left over from the first would make the second
  // count 2.
  pressed.mockClear();
  // The row's props are spread last so that its mode replaces "loading".
  await showElement(<PaymentModal isVisible mode="loading" {...presses} {...props} />);
  await screen.findByText(text);
  await press(button);
  expect(pressed).toHaveBeenCalledTimes(1);
});

test('progress has no button', async () => {
  await showElement(<PaymentModal isVisible mode="savingCard" />);
  await screen.findByText('We are saving your card.');
  expect(screen.queryByRole('button')).toBeNull();
});

test('the terms open in the browser once the customer agrees', async () => {
  await showElement(<LegalPayment />);
  await press('Terms & Conditions', 'link');
  // Declining comes first: if this path opened the browser too, the count below would be 2.
  await press('No, go back', 'link');
  await press('National Rail Conditions of Travel', 'link');
  await press('Yes, open');
  await waitFor(() => expect(openUrl).toHaveBeenCalled());
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(openUrl).toHaveBeenCalledWith(Config.travelPolicyUrl);
});
