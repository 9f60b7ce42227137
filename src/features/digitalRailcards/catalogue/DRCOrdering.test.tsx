import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { store } from '@/store/handle';
import { DRCOrdering } from './DRCOrdering';

const backend = startBackend();
const CODE = /^Enter a discount code here/;
const APPLY = 'Tap to apply your entered discount code';

const open = () => openScreen(Routes.DRC_ORDERING, DRCOrdering);
const getOrder = () => store.getState().digitalRailcards.orderDRCDetails;

test('a discount lowers the prices that it covers, up to the order', async () => {
  await open();
  await screen.findAllByText('1 year for £35');
  await fillIn(CODE, ' rail10 ');
  await press(APPLY);
  await screen.findByText('Your discount code has been accepted');
  expect(screen.getAllByText('1 year for £31.50')).toHaveLength(3);
  expect(screen.getByLabelText(CODE)).toHaveProperty('value', 'RAIL10');

  await user.type(screen.getByLabelText(CODE), '0');
  expect(screen.queryByText('Your discount code has been accepted')).toBeNull();
  await press(/^Tap to buy 16-25 Railcard. 3 years for £72 discounted price. Original price £80/);
  await waitForScreen(Routes.DRC_FORM);
  expect(getOrder()).toMatchObject({
    selectedYearsLength: '3Y',
    selectedRailcard: { railcardCode: 'YNG', threeYearPriceDiscounted: 7200, discountId: 501 },
  });
});

test.each([
  ['', {}, 'This discount code is not valid'],
  ['..', {}, 'This discount code is not valid'],
  ['A/B', { status: 404 }, 'This discount code is not valid'],
  ['RAIL10', { status: 503 }, 'There was an error. Please try again later'],
])('the code "%s" answered with %j: "%s"', async (code, fault, text) => {
  await open();
  if ('status' in fault) {
    backend.faults.add({ path: /discount/, ...fault });
  }
  if (code) {
    await fillIn(CODE, code);
  }
  await press(APPLY);
  await screen.findByText(text);
});

test('the answer for an earlier code does not count for the next one', async () => {
  await open();
  backend.faults.add({ path: /RAIL10/, delayMs: 300 });
  await fillIn(CODE, 'RAIL10');
  await press(APPLY);
  await fillIn(CODE, 'OTHER');
  await press(APPLY);
  await screen.findByText('This discount code is not valid');
  await new Promise((resolve) => setTimeout(resolve, 400));
  screen.getByText('This discount code is not valid');
  expect(screen.queryByText('1 year for £31.50')).toBeNull();
});

test('a catalogue that does not come is no empty one, and can be asked for again', async () => {
  backend.faults.add({ path: '/digital-railcards/', status: 503 });
  await open();
  await screen.findByRole('alert');
  expect(screen.queryByText(/no best railcard/)).toBeNull();
  backend.faults.clear();
  await press('Try again');
  await screen.findAllByText('1 year for £35');
});

test('without a suitable railcard the one for two is offered, until all are shown', async () => {
  await open();
  await screen.findAllByText('1 year for £35');
  const answer = async (question: RegExp, text: string) => {
    await press(question, 'radiogroup');
    await press(text, 'radio');
  };
  await answer(/How old/, '31-59');
  await answer(/usually travel with/, 'Alone');
  await answer(/South East/, 'No');
  await screen.findByText(/no best railcard/);
  expect(screen.getAllByRole('button', { name: /^Tap to buy/ })).toHaveLength(1);
  await press('Show all available railcards');
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: /^Tap to buy/ }).length).toBeGreaterThan(7),
  );
});
