import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { FormCheckboxInput } from './FormCheckboxInput';
import { FormGroupedCheckboxes } from './FormGroupedCheckboxes';
import { PasswordInfo } from './PasswordInfo';
import { RadioInputItem } from './RadioInputItem';

const checkbox = (name: string) => screen.getByRole('checkbox', { name });
const labelOf = (element: HTMLElement) => element.getAttribute('aria-label');

test('a checkbox can be toggled by press and by key', async () => {
  const user = userEvent.setup({ pointerEventsCheck: 0 });
  const onValueChange = jest.fn();
  const props = { label: 'Over 16', onValueChange };
  const { rerender } = render(<FormCheckboxInput {...props} />);
  await user.click(checkbox('Over 16'));
  await user.keyboard(' ');
  rerender(<FormCheckboxInput {...props} value accessibilityLabel="" />);
  expect(checkbox('Over 16').getAttribute('aria-checked')).toBe('true');
  await user.keyboard('{Enter}');
  expect(onValueChange.mock.calls.flat()).toEqual([true, true, false]);

  rerender(<FormCheckboxInput {...props} disabled errorMessage="Required" />);
  expect(labelOf(screen.getByRole('checkbox'))).toBe('Over 16 , Required');
  await user.click(screen.getByRole('checkbox'));
  await user.keyboard(' ');
  expect(onValueChange).toHaveBeenCalledTimes(3);
});

test('grouped checkboxes report the pressed item, unless it is disabled', async () => {
  const user = userEvent.setup({ pointerEventsCheck: 0 });
  const onItemPress = jest.fn();
  const items = [
    { label: 'Flexi', checked: true },
    { label: 'Annual', checked: false, accessibilityLabel: 'A whole year' },
  ];
  render(
    <FormGroupedCheckboxes
      items={items}
      onItemPress={onItemPress}
      disableByLabel="Annual"
      errorMessage="Choose one"
    />,
  );
  await user.click(checkbox('Flexi , Choose one'));
  await user.click(checkbox('A whole year , Choose one'));
  expect(onItemPress.mock.calls).toEqual([[items[0]]]);
});

test('a radio item renders a label element as it is', () => {
  render(<RadioInputItem label={<Text testID="own">Own</Text>} subTitle="free" selected />);
  expect(screen.getByTestId('own').textContent).toBe('Own');
  expect(screen.getByText('free')).toBeTruthy();
});

test('the rules for a password show which ones are met', () => {
  const rules = { minSize: true, oneUppercase: false, oneDigit: false, oneLowercase: true };
  render(<PasswordInfo passwordValidation={rules} />);
  const shown = ['8 characters', '1 uppercase', '1 digit', '1 lowercase'].map((title) =>
    screen.getByText(title),
  );
  expect(shown.map(labelOf)).toEqual([
    'Minimum 8 characters',
    'Minimum 1 uppercase letter',
    'Minimum 1 digit',
    'Minimum 1 lowercase letter',
  ]);
  const bars = shown.map(({ nextElementSibling }) =>
    nextElementSibling ? getComputedStyle(nextElementSibling).backgroundColor : '',
  );
  expect(bars[0]).toBe(bars[3]);
  expect(bars[1]).toBe(bars[2]);
  expect(bars[0]).not.toBe(bars[1]);
});
