import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { FormCounter } from './FormCounter';
import { FormPriceInput } from './FormPriceInput';
import { FormSearchInput } from './FormSearchInput';

const Price = () => {
  const [value, setValue] = useState('');
  return <FormPriceInput label="Cost" required value={value} onChangeText={setValue} />;
};

test('a price takes a comma for a dot', async () => {
  render(<Price />);
  const input = screen.getByRole<HTMLInputElement>('textbox', {
    name: 'Enter Cost; , required field; empty',
  });
  expect(input.inputMode).toBe('decimal');
  await userEvent.type(input, '12,50');
  expect(input.value).toBe('12.50');
});

test('a price that cannot be edited', () => {
  render(<FormPriceInput label="Cost" value="3" editable={false} onChangeText={() => {}} />);
  expect(screen.getByRole<HTMLInputElement>('textbox').readOnly).toBe(true);
});

test('the button and Enter start a search, but not while another is running', async () => {
  const user = userEvent.setup({ pointerEventsCheck: 0 });
  const search = jest.fn();
  const { rerender } = render(<FormSearchInput label="Postcode" onPressSearch={search} />);
  const press = async () => {
    await user.click(screen.getByRole('button', { name: 'Look up entered postcode' }));
    await user.type(screen.getByRole('textbox', { name: 'Postcode' }), '{Enter}');
  };
  await press();
  expect(search).toHaveBeenCalledTimes(2);

  rerender(<FormSearchInput label="Postcode" onPressSearch={search} loading errorMessage="No" />);
  await press();
  expect(search).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('form-search-input-error-message').textContent).toBe('No');
});

const minus = () => screen.getByRole('button', { name: /^Decrease/ });
const plus = () => screen.getByRole('button', { name: /^Increase/ });

test('a counter stays within its limits', async () => {
  const user = userEvent.setup({ pointerEventsCheck: 0 });
  const onCount = jest.fn();
  render(<FormCounter onCount={onCount} minValue={1} maxValue={6} incrementBy={3} />);

  expect(minus().getAttribute('aria-label')).toBe(
    'Decrease number is disabled. Current value is 1',
  );
  for (const button of [minus, plus, plus, plus, minus, minus]) await user.click(button());
  expect(onCount.mock.calls.flat()).toEqual([4, 6, 3, 1]);
});

test('a counter follows `value`, where 0 means the minimum', () => {
  const { rerender } = render(<FormCounter onCount={() => {}} value={3} minValue={1} />);
  expect(screen.getByText('3')).toBeTruthy();
  rerender(<FormCounter onCount={() => {}} value={0} minValue={1} />);
  expect(screen.getByText('1')).toBeTruthy();
});
