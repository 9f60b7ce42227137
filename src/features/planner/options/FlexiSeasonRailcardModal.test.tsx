import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { format } from 'date-fns';
import { useState } from 'react';
import { Text } from 'react-native';
import { SWRConfig } from 'swr';
import { connectApp } from '@/app/connectApp';
import { Config } from '@/config/Config';
import { login } from '@/features/account/requests';
import { getNowDate } from '@/model/londonTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import { logout } from '@/services/session/logout';
import { updateSession } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { type Backend, startBackend } from '../../../../backend/server';
import type { RailcardSelection } from '../plannerChoices';
import { FlexiSeasonRailcardModal } from './FlexiSeasonRailcardModal';
import { emptySaver, saverRules } from './saverForm';

import { showOptions } from './showOptions';

const VALIDATE = '/customers/season-railcards/validate';
const GOOD = '1234567890123456';
const UNKNOWN = '1234567890123450';
/** In the account of the customer who signs in here. */
const saved = { firstName: 'Tim', lastName: 'Tickner', railcardNumber: '633597001234561' };

let backend: Backend;
let post: jest.SpyInstance;
beforeEach(async () => {
  // The page's own report of a lost connection.
  jest.spyOn(console, 'error').mockImplementation();
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  post = jest.spyOn(apiGateway, 'post');
  connectApp();
});
afterEach(async () => {
  await act(() => dispatch(logout()));
  jest.restoreAllMocks();
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
  await backend.close();
});

const Railcard = ({ onAdd }: { onAdd: (railcard: RailcardSelection) => void }) => {
  const [stored, store] = useState(emptySaver);
  return (
    <SWRConfig value={{ provider: () => new Map() }}>
      <FlexiSeasonRailcardModal storedRailcard={stored} storeRailcard={store} onRailcardAdd={onAdd}>
        <Text>Railcard</Text>
      </FlexiSeasonRailcardModal>
    </SWRConfig>
  );
};

const show = async (isSignedIn = false) => {
  const added: RailcardSelection[] = [];
  const add = (railcard: RailcardSelection) => added.push(railcard);
  const shown = showOptions(<Railcard onAdd={add} />);
  if (isSignedIn) {
    const { customer, ...tokens } = await login('tickets@passenger.example', 'Passenger1');
    await act(() => shown.store.dispatch(updateSession({ ...customer, ...tokens })));
  }
  const { user, press } = shown;
  const open = () => user.click(screen.getByRole('link', { name: 'Add a railcard' }));
  return {
    ...shown,
    added,
    open,
    openSaver: async () => {
      await open();
      await press('16-17 Saver Railcard');
    },
    fillIn: async (number = GOOD) => {
      const answers = { 'First Name': 'Ben', Surname: 'Young', 'Railcard number': number };
      for (const [label, answer] of Object.entries(answers)) {
        await user.click(field(label));
        await user.paste(answer);
      }
      await user.click(screen.getByLabelText('Select your Railcard expiry date'));
      await user.click(screen.getByText('Confirm'));
    },
    leave: async () => {
      await press('Navigate back');
      await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    },
  };
};
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(RegExp(`^Enter ${label}`));
const alert = (name: string) => screen.findByRole('alertdialog', { name });

const typed = {
  firstNames: 'Ben',
  surname: 'Young',
  railcardNumber: GOOD,
  expiryDate: format(getNowDate(), 'yyyy-MM-dd'),
};

test('a Jobcentre Plus card is added at once, unless a 16-17 Saver is being entered', async () => {
  const { user, added, openSaver, press } = await show();
  await openSaver();
  const jobcentre = screen.getByRole('link', { name: 'Jobcentre Plus Travel Discount Card' });
  expect(jobcentre.getAttribute('aria-disabled')).toBe('true');
  await press('16-17 Saver Railcard');
  await user.click(jobcentre);
  expect(added).toEqual([
    { code: 'JCP', label: 'Jobcentre Plus Travel Discount Card', isSeason: true, quantity: 1 },
  ]);
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

test.each([
  [0, 'forms.error.required'],
  [14, 'forms.error.railcardNumberError'],
  [15, undefined],
  [16, undefined],
  [17, 'forms.error.railcardNumberError'],
])('a number of %i characters: %s', (length, text) => {
  const { error } = saverRules.shape.railcardNumber.safeParse('1'.repeat(length));
  expect(error?.issues[0]?.message).toBe(text);
});

test('an empty form names what is missing and sends nothing', async () => {
  const { openSaver, press, user } = await show();
  await openSaver();
  await press('Validate railcard');
  const { textContent } = await alert('Invalid information');
  expect(textContent).toContain('First names, Surname, Railcard number, Expiry date');
  await user.click(screen.getByRole('button', { name: 'OK' }));
  expect(document.activeElement).toBe(field('First Name'));
  expect(screen.getAllByText('Required')).toHaveLength(4);
  expect(post).not.toHaveBeenCalled();
});

test.each([
  ['refused', UNKNOWN, {}],
  ['not answered', GOOD, { drop: true }],
])(
  'a guest whose railcard is %s keeps the details until the page is left',
  async (_case, number, fault) => {
    backend.faults.add({ path: VALIDATE, ...fault });
    const { added, openSaver, fillIn, press, leave, open, user } = await show();
    await openSaver();
    await fillIn(number);
    await press('Validate railcard');
    expect((await alert('Invalid railcard')).textContent).toContain(
      'Unable to validate railcard details',
    );
    await user.click(screen.getByRole('button', { name: 'OK' }));
    expect(field('Surname').value).toBe('Young');
    expect(added).toEqual([]);

    await leave();
    await open();
    expect(field('Surname').value).toBe('');
  },
);

test("a guest's railcard is checked once, however often the button is pressed", async () => {
  const { added, openSaver, fillIn, button } = await show();
  await openSaver();
  await fillIn();
  const validate = button('Validate railcard');
  fireEvent.click(validate);
  fireEvent.click(validate);
  await waitFor(() => expect(added).toHaveLength(1));
  expect(added).toEqual([
    {
      code: 'TSU',
      label: '16-17 Saver Railcard',
      isSeason: true,
      quantity: 1,
      saverDetails: typed,
    },
  ]);
  expect(post).toHaveBeenCalledTimes(1);
  const { firstNames: firstName, surname: lastName, ...card } = typed;
  expect(post).toHaveBeenCalledWith(VALIDATE, { firstName, lastName, ...card });
});

test('one out of the account is added as it is, and only once chosen', async () => {
  const { added, openSaver, fillIn, leave, open, press, user } = await show(true);
  await openSaver();
  await fillIn(saved.railcardNumber);
  await leave();

  await open();
  const choice = await screen.findByRole('radio', { name: /^Tim Tickner/ });
  expect(screen.queryByText('Add railcard')).toBeNull();
  await user.click(choice);
  expect(screen.queryByLabelText(/^Enter Surname/)).toBeNull();
  await user.click(choice);
  expect(field('Surname').value).toBe('Young');
  await user.click(choice);
  await press('Add railcard');
  expect(added).toMatchObject([{ code: 'TSU', isSeason: true, saverDetails: saved }]);
});

test("a customer's new railcard is added only once it is saved", async () => {
  const { added, openSaver, fillIn, press, user } = await show(true);
  await openSaver();
  await fillIn();
  await press('Save railcard details');
  await waitFor(() => expect(added).toMatchObject([{ code: 'TSU', saverDetails: typed }]));
  expect(backend.world.savedRailcards.of(100002).at(-1)).toMatchObject({
    isSeason: true,
    railcardCode: { code: 'TSU' },
    saver: { firstName: 'Ben', lastName: 'Young', railcardNumber: GOOD },
  });

  await press('Save railcard details');
  expect((await alert('Unable to save railcard')).textContent).toContain('already saved');
  await user.click(screen.getByText('OK'));
  expect(field('Surname').value).toBe('Young');
  expect(added).toHaveLength(1);
});
