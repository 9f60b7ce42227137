import { act, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ComponentProps, createRef } from 'react';
import { FlatList, Text } from 'react-native';
import { SelectModal, type SelectModalHandle } from './SelectModal';
import type { SelectOption } from './selectOption';

const titles = ['Mr', 'Mrs', 'Dr'].map((label) => ({ label, value: label }));

type Props = Partial<ComponentProps<typeof SelectModal<SelectOption>>>;

const renderField = (props: Props = {}) => {
  const calls: string[] = [];
  render(
    <SelectModal<SelectOption>
      fieldLabel="Title"
      options={titles}
      onFocus={() => calls.push('focus')}
      onSelect={(value, option) => calls.push(`select ${value} ${option.label}`)}
      onClose={() => calls.push('close')}
      {...props}
    />,
  );
  return { calls, user: userEvent.setup() };
};
const field = () => screen.getByRole('radiogroup');
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

test('selecting an option closes the sheet', async () => {
  const { calls, user } = renderField({ value: 'Mr', required: true });
  expect(field().getAttribute('aria-label')).toBe('Title, required field; Selected option: Mr');
  await user.click(field());
  const sheet = within(screen.getByRole('dialog', { name: 'Title' }));
  expect(sheet.getByRole('radio', { name: 'Mr', checked: true })).toBeTruthy();
  await user.click(sheet.getByRole('radio', { name: 'Dr', checked: false }));
  expect(calls).toEqual(['focus', 'select Dr Dr', 'close']);
  await isClosed();
});

test('a button of the sheet closes it before its handler runs', async () => {
  const order: string[] = [];
  const { user } = renderField({
    onClose: () => order.push('close'),
    additionalBtns: [{ title: 'Add', sr: 'Add a title', onPress: () => order.push('add') }],
  });
  await user.click(field());
  await user.click(screen.getByRole('button', { name: 'Add a title' }));
  expect(order).toEqual(['close', 'add']);
});

test('opening and closing through the ref runs no callback', async () => {
  const ref = createRef<SelectModalHandle>();
  const { calls } = renderField({ ref });
  act(() => ref.current?.open());
  expect(screen.getByRole('dialog')).toBeTruthy();
  act(() => ref.current?.close());
  await isClosed();
  expect(calls).toEqual([]);
});

test('the field shows the selected option', async () => {
  const { user } = renderField({
    value: 'Sir',
    inputTriggerPlaceholder: 'Choose',
    errorMessage: 'Wrong title',
    disabled: true,
  });
  expect(screen.getByTestId('Title_TRIGGER_INPUT_VALUE').textContent).toBe('Choose');
  expect(screen.getByTestId('Title_TRIGGER_INPUT_ERROR').textContent).toBe('Wrong title');
  expect(field().getAttribute('aria-label')).toBe('Title, optional field; Nothing selected');
  await user.click(screen.getByText('Choose'));
  expect(field().getAttribute('aria-disabled')).toBe('true');
  expect(screen.queryByRole('dialog')).toBeNull();
});

test.each(['{Enter}', ' '])('the key "%s" opens the sheet once', async (key) => {
  const { calls, user } = renderField();
  await user.tab();
  expect(document.activeElement).toBe(field());
  await user.keyboard(key);
  expect(screen.getByRole('dialog')).toBeTruthy();
  expect(calls).toEqual(['focus']);
});

test('children replace the field and open the sheet as well', async () => {
  const { user } = renderField({ children: <Text>Change</Text> });
  expect(screen.queryByText('Title')).toBeNull();
  await user.click(screen.getByText('Change'));
  expect(screen.getByRole('dialog')).toBeTruthy();
});

test.each([
  ['the first option', 0, undefined],
  ['a later one', 12, 12],
])('%s is scrolled into view if necessary', async (_which, value, index) => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  const options = Array.from({ length: 20 }, (_, at) => ({
    label: `Number ${at}`,
    value: `${at}`,
  }));
  const { user } = renderField({ options, value: `${value}` });
  await user.click(field());
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(scroll.mock.calls).toEqual(index === undefined ? [] : [[{ index, animated: true }]]);
  scroll.mockRestore();
});

test.each([
  ['Title', 'Title'],
  ['Is this a refund?', 'Is_this_a_refund'],
  ['Reason (optional)', 'Reason__optional'],
])('the test id of "%s"', (fieldLabel, id) => {
  renderField({ fieldLabel });
  expect(screen.getByTestId(`ROOT_PRESSABLE_${id}`)).toBe(field());
});
