import { screen, waitFor } from '@testing-library/react';
import { subYears } from 'date-fns';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { dispatch, store } from '@/store/handle';
import { railcardOnSale } from '../../../../backend/world/railcardCatalogue';
import {
  setCardholderInfo,
  setRailcardId,
  setRailcardToRenewInfo,
  setSelectedRailcardToOrder,
} from '../digitalRailcardsSlice';
import { noOrder } from '../railcardOrder';
import type { DRCToBuy } from '../railcardRecords';
import { getRailcardsOnPhone } from '../railcardsOnPhone';
import { AgeValidationDocument } from './AgeValidationDocument';
import { CardholderInfo } from './CardholderInfo';
import { isAgeValid } from './cardholderRules';
import { DRCOrderConfirmation } from './DRCOrderConfirmation';
import { DRCPhoto } from './DRCPhoto';

const backend = startBackend();
const NEXT = 'Tap to go next';

const onSale = (code: string) => railcardOnSale(code) as DRCToBuy;
const choose = (code: string) => dispatch(setSelectedRailcardToOrder(onSale(code), '1Y'));
const getOrder = () => store.getState().digitalRailcards.orderDRCDetails;
const holder = {
  ...noOrder.cardholderInfo,
  primaryFirstName: 'ada',
  primaryLastName: 'de la cruz',
};

test.each([
  [15, '1Y', {}, false],
  [16, '3Y', {}, true],
  [25, '1Y', {}, true],
  [26, '1Y', {}, false],
  [23, '3Y', {}, true],
  [24, '3Y', {}, false],
  [22, '3Y', { maxAge3Year: 21 }, false],
  [90, '3Y', { maxAge: null }, true],
  [5, '1Y', { minAge: null }, true],
] as const)('at %d a railcard for %s with %j is valid: %s', (age, length, limits, isValid) => {
  const selectedRailcard = { ...onSale('YNG'), maxAge3Year: null, ...limits };
  const order = { selectedRailcard, selectedYearsLength: length, isRenewing: false };
  const born = subYears(getNowDate(), age) as LondonClockDate;
  expect(isAgeValid(order, born)).toBe(isValid);
});

test('a second holder of the family railcard is told as a whole or not at all', async () => {
  choose('FAM');
  await openScreen(Routes.DRC_CARDHOLDER_INFO, CardholderInfo);
  await fillIn(/^Enter First Name/, 'Ada');
  // A profile that comes with a sign-in fills the gaps only.
  await signIn('railcards@passenger.example');
  await screen.findByDisplayValue('Ada');
  const secondName = /2nd Cardholder First Name/;
  await fillIn(secondName, 'Bo');
  expect(await screen.findAllByText('This is a required field')).toHaveLength(2);
  await press(NEXT);
  await findAlert('Invalid information');
  screen.getByText(/: 2nd Cardholder Title, 2nd Cardholder Surname$/);
  await press('OK');

  await fillIn(secondName, ' ').then(() => fillIn(secondName, 'x{Backspace}'));
  expect(screen.queryByText('This is a required field')).toBeNull();
  await press(NEXT);
  await waitForScreen(Routes.DRC_PHOTO);
  const { surname } = store.getState().session;
  expect(getOrder().cardholderInfo).toMatchObject({
    primaryFirstName: 'Ada',
    primaryLastName: surname,
    secondaryFirstName: '',
  });
});

test('the document has to be the holder’s', async () => {
  choose('YNG');
  dispatch(setCardholderInfo({ ...holder, firstCardholderBirthDate: '2005-01-02' }));
  await openScreen(Routes.DRC_AGE_VALIDATION_DOCUMENT, AgeValidationDocument);
  const number = /^Tap to enter the first 20 characters/;
  await press(NEXT);
  await screen.findByText('Passport number should be 20 characters');
  await fillIn(number, '123456789-0 GBR 850101 9');
  expect(screen.queryByText(/should be 20/)).toBeNull();
  await press(NEXT);
  await screen.findByText(/there was an error with the document number/);
  expect(getOrder().document.documentNumber).toBe('');

  await fillIn(number, 'L1234567<-0 IND 050102 4 F');
  await press(NEXT);
  await waitForScreen(Routes.DRC_PHOTO);
  expect(getOrder().document).toEqual({
    documentType: 'Passport',
    documentNumber: 'L1234567<0IND0501024',
  });
});

test('a new railcard needs a photo, a renewed one keeps its own', async () => {
  const customer = await signIn('railcards@passenger.example');
  choose('YNG');
  dispatch(setCardholderInfo(holder));
  await openScreen(Routes.DRC_PHOTO, DRCPhoto);
  await screen.findByText('Ada De la cruz');
  expect(screen.getByRole('button', { name: NEXT })).toHaveProperty('disabled', true);

  const old = backend.world.digitalRailcards.of(customer.id)[0];
  const primaryPhotoUri = `${backend.url}/photo`;
  const renewal = { railcard: onSale('YNG'), cardholderInfo: holder, primaryPhotoUri };
  dispatch(setRailcardToRenewInfo({ ...renewal, oldRailcardId: `${old?.id}` }));
  await openScreen(Routes.DRC_PHOTO, DRCPhoto);
  await screen.findByText('to replace your photo');
  await press(NEXT);
  await waitForScreen(Routes.DRC_PAYMENT);
  expect(getOrder().primaryPhotoUri).toBeUndefined();
});

test('the confirmation puts the new railcard on this phone and leads to it, and never back to the payment', async () => {
  const { id: customerId } = await signIn('railcards@passenger.example');
  const bought = backend.world.digitalRailcards.of(customerId).find(({ device1 }) => !device1);
  dispatch(setRailcardId({ railcardId: bought?.id, railcardAmount: 3000 }));
  await openScreen(Routes.DRC_ORDER_CONFIRMATION, DRCOrderConfirmation, undefined, {
    below: [Routes.DRC_PAYMENT],
  });
  await screen.findByText('Order complete');
  await waitFor(async () =>
    expect(await getRailcardsOnPhone(customerId)).toMatchObject([{ id: bought?.id }]),
  );
  expect(screen.queryByText(Routes.DRC_PAYMENT)).toBeNull();
  await press('Tap to go to a screen that lists your Digital Railcards');
  await waitForScreen(Routes.DRC_MAIN);
});
