import { fireEvent, screen, waitFor } from '@testing-library/react';
import { format } from 'date-fns';
import { useState } from 'react';
import { Text } from 'react-native';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user } from '@/app/testing/user';
import { getNowDate } from '@/model/londonTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { RailcardSelection } from '../plannerChoices';
import { FlexiSeasonRailcardModal } from './FlexiSeasonRailcardModal';
import { emptySaver, saverRules } from './saverForm';

const VALIDATE = '/customers/season-railcards/validate';
const GOOD = '1234567890123456';
const UNKNOWN = '1234567890123450';
/** Saved in the account of the customer who signs in below. */
const saved = { firstName: 'Tim', lastName: 'Tickner', railcardNumber: '633597001234561' };

const backend = startBackend();
let added: RailcardSelection[];
let post: jest.SpyInstance;
beforeEach(() => {
  added = [];
  post = jest.spyOn(apiGateway, 'post');
});

const Railcard = () => {
  const [stored, store] = useState(emptySaver);
  return (
    <FlexiSeasonRailcardModal
      storedRailcard={stored}
      storeRailcard={store}
      onRailcardAdd={(railcard) => added.push(railcard)}
    >
      <Text>Railcard</Text>
    </FlexiSeasonRailcardModal>
  );
};

const open = () => press('Add a railcard', 'link');
const openSaver = async () => {
  await open();
  await press('16-17 Saver Railcard');
};
const fillInSaver = async (number = GOOD) => {
  const answers = { 'First Name': 'Ben', Surname: 'Young', 'Railcard number': number };
  for (const [label, answer] of Object.entries(answers)) {
    await user.click(field(label));
    await user.paste(answer);
  }
  await user.click(screen.getByLabelText('Select your Railcard expiry date'));
  await user.click(screen.getByText('Confirm'));
};
const leave = async () => {
  await press('Navigate back');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(RegExp(`^Enter ${label}`));

const typed = {
  firstNames: 'Ben',
  surname: 'Young',
  railcardNumber: GOOD,
  expiryDate: format(getNowDate(), 'yyyy-MM-dd'),
};

test('a Jobcentre Plus card is added at once, unless a 16-17 Saver is being entered', async () => {
  await showElement(<Railcard />);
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

test('an empty form lists the missing fields and sends nothing', async () => {
  await showElement(<Railcard />);
  await openSaver();
  await press('Validate railcard');
  const { textContent } = await findAlert('Invalid information');
  expect(textContent).toContain('First names, Surname, Railcard number, Expiry date');
  await press('OK');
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
    await showElement(<Railcard />);
    await openSaver();
    await fillInSaver(number);
    await press('Validate railcard');
    expect((await findAlert('Invalid railcard')).textContent).toContain(
      'Unable to validate railcard details',
    );
    await press('OK');
    expect(field('Surname').value).toBe('Young');
    expect(added).toEqual([]);

    await leave();
    await open();
    expect(field('Surname').value).toBe('');
  },
);

test("a guest's railcard is checked once, however often the button is pressed", async () => {
  await showElement(<Railcard />);
  await openSaver();
  await fillInSaver();
  const validate = screen.getByRole('button', { name: 'Validate railcard' });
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

test('a saved railcard is added without a check, once it is chosen', async () => {
  await signIn('tickets@passenger.example');
  await showElement(<Railcard />);
  await openSaver();
  await fillInSaver(saved.railcardNumber);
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
  await signIn('tickets@passenger.example');
  await showElement(<Railcard />);
  await openSaver();
  await fillInSaver();
  await press('Save railcard details');
  await waitFor(() => expect(added).toMatchObject([{ code: 'TSU', saverDetails: typed }]));
  expect(backend.world.savedRailcards.of(100002).at(-1)).toMatchObject({
    isSeason: true,
    railcardCode: { code: 'TSU' },
    saver: { firstName: 'Ben', lastName: 'Young', railcardNumber: GOOD },
  });

  await press('Save railcard details');
  expect((await findAlert('Unable to save railcard')).textContent).toContain('already saved');
  await user.click(screen.getByText('OK'));
  expect(field('Surname').value).toBe('Young');
  expect(added).toHaveLength(1);
});

test('a railcard whose answer was lost is added if it is saved', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ method: 'POST', path: /\/railcards$/, loseAnswer: true });
  await showElement(<Railcard />);
  await openSaver();
  await fillInSaver();
  await press('Save railcard details');
  await waitFor(() => expect(added).toMatchObject([{ code: 'TSU', saverDetails: typed }]));
});
