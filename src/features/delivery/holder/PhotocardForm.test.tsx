import { act, screen } from '@testing-library/react';
import { createRef } from 'react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press } from '@/app/testing/user';
import type { PhotocardDetails } from '../photocardDetails';
import { PhotocardForm, type PhotocardFormHandle } from './PhotocardForm';

const backend = startBackend();

const show = async (props: Omit<Parameters<typeof PhotocardForm>[0], 'ref'>) => {
  const form = createRef<PhotocardFormHandle>();
  await showElement(<PhotocardForm ref={form} {...props} />);
  return {
    submit: () => act(async () => form.current?.handleSubmitPhotocardForm()),
  };
};

const holder: PhotocardDetails = {
  title: 'Ms',
  firstNames: 'Ann',
  surname: 'Lee',
  addressLine1: '1 Mill Lane',
  addressLine2: '',
  addressLine3: '',
  town: 'York',
  county: 'France',
  postCode: 'YO24 1AB',
  isOver16: true,
  birthdate: null,
};
const photocard = { ...holder, photocardNumber: 'AB12', savePhotocard: false, nickName: '' };

test('an untouched form names everything that is missing, in its order', async () => {
  const { submit } = await show({ isQorb: false });
  expect(await submit()).toEqual({ isValidationError: true });
  expect((await findAlert('Invalid information')).textContent).toContain(
    'Title, First Name, Surname, Photocard number, Date of birth, Address line 1, Town, Postcode',
  );
  expect(screen.getByText('Must be 3 or more characters long')).toBeTruthy();
  expect(screen.getByText('Please enter a valid postcode')).toBeTruthy();
});

test.each<[string, Partial<PhotocardDetails>, string | undefined]>([
  ['complete values', {}, undefined],
  ['a postcode between blanks', { postCode: ' yo241ab ' }, undefined],
  ['half a postcode', { postCode: 'YO24 1A' }, 'Postcode'],
  ['a town of one letter', { town: 'Y' }, 'Town'],
  ['a child without a date of birth', { isOver16: false }, 'Date of birth'],
  ['a photocard to save without a name', { savePhotocard: true }, 'Nickname'],
  ['a short number', { photocardNumber: 'AB' }, 'Photocard number'],
])('%s', async (_values, changes, invalid) => {
  const { submit } = await show({ isQorb: false, initialValues: { ...photocard, ...changes } });
  const answer = await submit();
  if (invalid) {
    const alert = await findAlert('Invalid information');
    expect(alert.textContent).toMatch(RegExp(`following inputs: ${invalid}OK`));
  } else {
    const postCode = (changes.postCode ?? holder.postCode).trim();
    expect(answer).toEqual({ ...photocard, ...changes, postCode });
  }
});

test('an address found by its postcode replaces the one before', async () => {
  const { submit } = await show({ isQorb: true, initialValues: holder, isOver16: true });
  await fillIn(/look up your address/, 'tn23 1pp');
  await press('Look up entered postcode');
  await screen.findByRole('radio', { name: /^1 Station Road/ });
  expect(await submit()).toEqual({ isValidationError: true });
  await press('OK');
  await press(/^Flat 3, Signal House/, 'radio');
  expect(await submit()).toEqual({
    ...holder,
    addressLine1: 'Flat 3',
    addressLine2: 'Signal House',
    addressLine3: '4 Station Road',
    town: expect.any(String),
    county: '',
    postCode: 'TN23 1PP',
  });
});

test('what is typed while the postcode is looked up stays', async () => {
  const path = '/customers/address/postcode-lookup';
  await show({ isQorb: true, initialValues: holder, isOver16: true });
  backend.faults.add({ path, delayMs: 300, times: 1 });
  await fillIn(/look up your address/, 'tn23 1pp');
  await press('Look up entered postcode');
  await fillIn(/Address line 1/, '2 Mill Lane');
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(screen.getByDisplayValue('2 Mill Lane')).toBeTruthy();
});

test("a child's date of birth is taken from their smartcard", async () => {
  const child = { ...holder, title: '', isOver16: false };
  await show({ isQorb: true, initialValues: child, childDOB: '2015-03-07' });
  expect(screen.getByDisplayValue('07/03/2015')).toBeTruthy();
});
