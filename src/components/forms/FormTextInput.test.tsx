import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ComponentType, createRef, useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import type { TextInput } from 'react-native';
import { FormPasswordInput } from './FormPasswordInput';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';
import type { Mask } from './mask';

const onChangeText = jest.fn();

const Field = ({
  value: first = '',
  Input = FormTextInput,
  ...props
}: Partial<FormTextInputProps> & { Input?: ComponentType<FormTextInputProps> }) => {
  const [value, setValue] = useState(first);
  return (
    <Input
      {...props}
      value={value}
      onChangeText={(text, raw) => {
        onChangeText(text, raw);
        setValue(text);
      }}
    />
  );
};

const allLabels = (container: HTMLElement) =>
  [...container.querySelectorAll('[aria-label]')].map((one) => one.getAttribute('aria-label'));

type LabelCase = [label: string, props: Partial<FormTextInputProps>];
test.each<LabelCase>([
  ['Enter Email; , required field; empty', { label: 'Email', required: true }],
  ['Enter Email; ; a@b.uk', { label: 'Email', value: 'a@b.uk' }],
  ['Town, Leeds', { accessibilityLabel: 'Town', value: 'Leeds' }],
  ['Town, empty', { accessibilityLabel: 'Town' }],
  ['Town', { accessibilityLabel: 'Town', inputContainerA11yLabel: 'Row', value: 'Leeds' }],
  ['Your password, empty', { accessibilityLabel: 'Your password', secureTextEntry: true }],
  ['Your password', { accessibilityLabel: 'Your password', secureTextEntry: true, value: 'x1' }],
])('reads "%s"', (label, props) => {
  render(<Field {...props} />);
  expect(screen.getByLabelText(label, { selector: 'input' })).toBeTruthy();
});

test('no label contains a hidden password; the eye button shows and hides it', async () => {
  const user = userEvent.setup();
  const { container } = render(<Field Input={FormPasswordInput} label="Password" required />);
  const input = screen.getByLabelText<HTMLInputElement>(/^Enter Password/);
  expect(input.autocomplete).toBe('current-password');

  await user.type(input, 'Secret12');
  expect(input.type).toBe('password');
  expect(allLabels(container).join()).not.toContain('Secret12');

  await user.click(screen.getByRole('button', { name: 'Show Password' }));
  expect(input.type).toBe('text');
  await user.click(screen.getByRole('button', { name: 'Hide Password' }));
  expect(input.type).toBe('password');
  expect(allLabels(container).join()).not.toContain('Secret12');
});

const digit = /\d/;
const expiry: Mask = [digit, digit, '/', digit, digit];
type TypingCase = [typed: string, props: Partial<FormTextInputProps>, text: string, raw: string];
test.each<TypingCase>([
  ['12,5', { keyboardType: 'decimal-pad' }, '12.5', '12.5'],
  ['12,5', { keyboardType: 'default' }, '12,5', '12,5'],
  ['12x259', { mask: expiry }, '12/25', '1225'],
])('typing %s with %j', async (typed, props, text, raw) => {
  render(<Field {...props} accessibilityLabel="Field" />);
  await userEvent.type(screen.getByLabelText(/^Field/), typed);
  expect(onChangeText).toHaveBeenLastCalledWith(text, raw);
  expect(screen.getByDisplayValue(text)).toBeTruthy();
});

test('the first comma of a pasted number becomes a dot, but not in the raw text', () => {
  render(<Field accessibilityLabel="Cost" keyboardType="number-pad" />);
  fireEvent.change(screen.getByLabelText(/^Cost/), { target: { value: '1,2,3' } });
  expect(onChangeText).toHaveBeenLastCalledWith('1.2,3', '1,2,3');
});

test.each([
  [1, '{Backspace}9', '92/25'],
  [2, '{Backspace}0', '10/25'],
  // The slash itself cannot be deleted.
  [3, '{Backspace}{Backspace}0', '10/25'],
])('from place %i of a masked text, typing "%s" corrects a digit', async (place, keys, text) => {
  const user = userEvent.setup();
  render(<Field accessibilityLabel="Expiry" mask={expiry} value="12/25" />);
  const input = screen.getByLabelText<HTMLInputElement>(/^Expiry/);
  await user.type(input, keys, { initialSelectionStart: place, initialSelectionEnd: place });
  expect(input.value).toBe(text);
});

test('the mask is the default placeholder', () => {
  const { rerender } = render(<Field mask={expiry} placeholderFillCharacter="0" />);
  expect(screen.getByPlaceholderText('00/00')).toBeTruthy();
  rerender(<Field mask={expiry} placeholder="MM/YY" />);
  expect(screen.getByPlaceholderText('MM/YY')).toBeTruthy();
});

test('the ref can focus the field and select text', () => {
  const ref = createRef<TextInput>();
  render(<Field ref={ref} value="Leeds" />);
  const input = screen.getByDisplayValue<HTMLInputElement>('Leeds');
  act(() => ref.current?.focus());
  ref.current?.setSelection(1, 3);
  expect(ref.current?.isFocused()).toBe(true);
  expect([input.selectionStart, input.selectionEnd]).toEqual([1, 3]);
});

test('the edit and add buttons unlock the field and then focus it once', () => {
  jest.useFakeTimers();
  const onEditPress = jest.fn();
  render(<Field label="Town" isEditable isNewValue onEditPress={onEditPress} testID="town" />);
  const input = screen.getByTestId('town');
  const focus = jest.spyOn(input, 'focus');

  fireEvent.click(screen.getByRole('button', { name: 'Add Town' }));
  act(() => jest.advanceTimersByTime(400));
  fireEvent.click(screen.getByTestId('town_editButton'));
  act(() => jest.advanceTimersByTime(499));
  expect(onEditPress).toHaveBeenCalledTimes(2);
  expect(focus).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  expect(focus).toHaveBeenCalledTimes(1);

  fireEvent.change(input, { target: { value: 'Leeds' } });
  expect(screen.queryByRole('button', { name: 'Add Town' })).toBeNull();
  expect(screen.getByTestId('town_editButton')).toBeTruthy();
  jest.useRealTimers();
});

const submit = jest.fn();
const Form = () => {
  const { control, handleSubmit } = useForm({ defaultValues: { email: '' } });
  const send = handleSubmit(({ email }) => submit(email));
  return (
    <>
      <Controller
        control={control}
        name="email"
        rules={{ required: 'Please enter your email' }}
        render={({ field: { onChange, ...field }, fieldState }) => (
          <FormTextInput
            {...field}
            label="Email"
            required
            keyboardType="email-address"
            autoComplete="email"
            errorMessage={fieldState.error?.message}
            onChangeText={onChange}
            onSubmitEditing={send}
          />
        )}
      />
      <button type="button" onClick={send}>
        Send
      </button>
    </>
  );
};

test('in a form the field shows its error, can be focused and submits its value', async () => {
  const user = userEvent.setup();
  const warn = jest.spyOn(console, 'error');
  render(<Form />);

  await user.click(screen.getByRole('button', { name: 'Send' }));
  const input = screen.getByRole('textbox', { description: 'Please enter your email' });
  expect(document.activeElement).toBe(input);
  expect(input.getAttribute('aria-invalid')).toBe('true');

  await user.keyboard('a@b.uk{Enter}');
  expect(submit).toHaveBeenCalledWith('a@b.uk');
  expect(screen.queryByTestId('FORM_TEXT_INPUT_ERROR_MESSAGE')).toBeNull();

  await user.click(document.body);
  await user.click(screen.getByText('Email *'));
  expect(document.activeElement).toBe(input);
  expect(warn).not.toHaveBeenCalled();
});
