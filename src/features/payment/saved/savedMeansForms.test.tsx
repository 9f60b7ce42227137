import { screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, user } from '@/app/testing/user';
import { useOrder } from '@/features/order/useOrder';
import { SavedCardsPayment } from '../card/SavedCardsPayment';
import { usePlanPayment } from '../usePlanPayment';
import { PayByVouchersForm } from '../vouchers/PayByVouchersForm';
import { useVouchers } from '../vouchers/useVouchers';
import { VoucherForm } from '../vouchers/VoucherForm';

startBackend();

let payment: ReturnType<typeof usePlanPayment>;

const Payment = () => {
  payment = usePlanPayment({
    isJourneyAlertAdded: false,
    isTimetableAlertSelected: false,
    isPassengerAssistAdded: false,
  });
  const { totalPrice } = useOrder();
  const { state, send } = payment;
  const { savedCards, savedCardsEnabled } = state.context;
  return (
    <>
      <VoucherForm state={state} send={send} totalPrice={totalPrice} />
      {savedCardsEnabled && <SavedCardsPayment savedCards={savedCards} send={send} state={state} />}
    </>
  );
};

const open = async () => {
  await signIn('tickets@passenger.example');
  const order = await orderToPay();
  await showElement(<Payment />);
  await screen.findByText('Everyday card:');
  await screen.findByText('eVoucher balance: £217.50');
  return order.totalPrice;
};

const getCode = (card: string) => screen.getByLabelText<HTMLInputElement>(RegExp(`^CVV, ${card}`));

test('a saved card is chosen by its code, which no other card gets', async () => {
  await open();
  await user.type(getCode('Everyday card'), '123');
  expect(payment.state.context).toMatchObject({ selectedSavedCardId: '6001', cvv: '123' });
  // A full code closes the keyboard.
  expect(document.activeElement).toBe(document.body);

  await press(/^Work/, 'radio');
  await waitFor(() => expect(getCode('Everyday card').value).toBe(''));
  expect(payment.state.context).toMatchObject({ selectedSavedCardId: '6002', cvv: '' });

  await user.type(getCode('Work'), '12');
  await user.tab();
  await screen.findByText('Must be 3 or more characters long');

  screen.getByText(/^Expired: /);
  expect(screen.queryByLabelText(/^CVV, Old card/)).toBeNull();
  const expired = screen.getByRole('radio', { name: /^Old card/ });
  expect(expired.getAttribute('aria-disabled')).toBe('true');

  await press('Use another card', 'link');
  expect(payment.state.context).toMatchObject({ savedCardsEnabled: false, cvv: '' });
});

test('the customer decides how much the eVouchers pay', async () => {
  const total = await open();
  await press(/^Is this/);
  const getAmount = () => screen.getByRole('textbox', { name: /Amount paid by eVouchers/ });
  const largest = Math.min(total, 21_750) / 100;
  expect(getAmount()).toHaveProperty('value', `${largest}`);

  for (const [typed, error] of [
    [(largest + 0.01).toFixed(2), `Please enter at most £${largest.toFixed(2)}`],
    ['0', 'Please enter at least £0.01'],
    ['1.2.3', 'Please enter a number'],
    ['1,234', 'Please enter a number'],
  ] as const) {
    await fillIn(/Amount paid by eVouchers/, typed);
    await screen.findByText(error);
  }
  await user.clear(getAmount());
  await screen.findByText('Required');
  await press('Update');
  await findAlert('Invalid information');
  screen.getByText('Please check the following inputs: amount');
  await press('OK');
  expect(document.activeElement).toBe(getAmount());

  await user.type(getAmount(), '12,34');
  await press('Update');
  await screen.findByText('£12.34');
  expect(payment.state.context).toMatchObject({ voucherAmount: 1234, vouchersEnabled: true });

  await press(/^Is this/);
  await press('Pay with eVouchers', 'checkbox');
  expect(screen.queryByRole('textbox', { name: /Amount paid/ })).toBeNull();
  expect(payment.state.context.vouchersEnabled).toBe(false);
});

const Changeover = () => {
  const { handleVouchersAmountChange, handlePayWithVouchersChange, ...vouchers } =
    useVouchers(2000);
  return (
    <PayByVouchersForm
      {...vouchers}
      amountToPay={`£${vouchers.payDifferenceWithFeeAndVouchers / 100}`}
      onVouchersAmountChange={handleVouchersAmountChange}
      onPayWithVouchersChange={handlePayWithVouchersChange}
    />
  );
};

test('eVouchers pay a part of a changed ticket', async () => {
  await showElement(<Changeover />);
  expect(screen.queryByRole('checkbox')).toBeNull();
  await signIn('tickets@passenger.example');
  await showElement(<Changeover />);
  await press(/^Is this/);
  await fillIn(/Amount paid by eVouchers/, '5.5');
  await press('Update');
  await screen.findByText('£14.5');
  screen.getByText('£5.50');
});
