import { act, screen, waitFor } from '@testing-library/react';
import { createRef, type Ref } from 'react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, press, user } from '@/app/testing/user';
import * as system from '@/platform/system';
import { resetSessionState } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { dispatch } from '@/store/handle';
import { CardPaymentForm } from './CardPaymentForm';
import type { CardFormHandle } from './cardFormValues';

startBackend();

const show = async (customerId?: string) => {
  const ref = createRef<CardFormHandle>();
  await showElement(<CardPaymentForm ref={ref} customerId={customerId} />);
  return ref;
};

const fillInCard = async (cardNumber = '4000000000000606') => {
  await fillIn(/^Enter Card holder name/, 'Tom Tickner');
  await fillIn(/^Enter Card number/, cardNumber);
  await fillIn(/^Enter Expiry/, '1230');
  await fillIn(/^Enter CVV/, '123');
};

const submit = (form: { current: CardFormHandle | null }) =>
  act(async () => form.current?.handleSubmit());

test('a guest finds the address by its postcode, and is told what is missing', async () => {
  const form = await show();
  await fillInCard();
  await fillIn(/billing postcode/, 'TN23 1PP');
  await press('Look up entered postcode');
  await press(/^2 Station Road/, 'radio');

  expect(form.current?.isValid).toBe(false);
  await submit(form);
  await screen.findByText('Please check the following inputs: Email address');
  await press('OK');
  screen.getByText('Please enter a valid email address');

  await fillIn(/^Enter Email address/, 'tom@passenger.example');
  await waitFor(() => expect(screen.queryByText('Please enter a valid email address')).toBeNull());
  expect(form.current?.isValid).toBe(true);
  expect(form.current?.values).toMatchObject({
    cardNumber: '4000 0000 0000 0606',
    expiry: '12/30',
    cvv: '123',
    addressLine1: '2 Station Road',
    postCode: 'TN23 1PP',
  });
  await submit(form);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('without an address, the fields for it open', async () => {
  const form = await show('7');
  await fillInCard();
  await submit(form);
  await screen.findByRole('dialog', { name: 'Invalid information' });
  screen.getByText(/inputs: Address line 1 Town \/ City Postcode$/);
  await press('OK');
  await fillIn(/^Enter Address line 1/, '1 Mill Lane');
  await fillIn(/^Enter Town/, 'Ashford');
  await fillIn(/^Enter Postcode/, 'TN23 1PP');
  expect(form.current?.isValid).toBe(true);

  await press(/save this card/, 'checkbox');
  expect(form.current?.isValid).toBe(false);
  await fillIn(/^Enter Card nickname/, 'Work');
  expect(form.current?.values).toMatchObject({ saveCard: true, nickname: 'Work' });
});

test('another card makes a typed code wrong at once', async () => {
  await show('7');
  await fillInCard();
  await fillIn(/^Enter Card number/, '378282246310005');
  await screen.findByText('The CVV of this card has 4 digits');
});

const Customer = ({ formRef }: { formRef: Ref<CardFormHandle> }) => {
  const { customerId } = useSession();
  return <CardPaymentForm ref={formRef} customerId={customerId} />;
};

test('nothing of a card is left after a sign-out', async () => {
  await signIn('new@passenger.example');
  const form = createRef<CardFormHandle>();
  await showElement(<Customer formRef={form} />);
  await fillInCard();
  await press(/save this card/, 'checkbox');
  await act(async () => dispatch(resetSessionState()));
  await screen.findByLabelText(/^Enter Email address/);
  expect(Object.values(form.current?.values ?? {}).filter(Boolean)).toEqual([]);
});

test.each([
  ['Android', true, '4000000000000606', '4000000000000606'],
  ['Android', true, '40000000000006069', '4000000000000606'],
  ['iOS', false, '40000000000006069', '4000 0000 0000 0606'],
])('on %s, the number is entered in its own way', async (_, isAndroid, typed, kept) => {
  jest.spyOn(system, 'isAndroid').mockReturnValue(isAndroid);
  const form = await show('7');
  await fillIn(/^Enter Card number/, typed);
  expect(form.current?.values.cardNumber).toBe(kept);
  await user.keyboard('{Backspace}');
  expect(form.current?.values.cardNumber).toBe(kept.slice(0, -1));
});
