import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { format } from 'date-fns';
import { type ComponentProps, createRef } from 'react';
import { Text } from 'react-native';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { DateTimePicker, type DateTimePickerHandle } from './DateTimePicker';
import { FormDatePicker } from './FormDatePicker';
import { FormTimePicker } from './FormTimePicker';

const at = (text: string) => new Date(text) as LondonClockDate;
const show = (date: Date) => format(date, 'yyyy-MM-dd HH:mm');

const onConfirm = jest.fn<void, [{ dateToggled: boolean; selectedDate: Date }]>();
const confirmed = () => {
  const { dateToggled, selectedDate } = onConfirm.mock.lastCall?.[0] ?? {};
  return [dateToggled, selectedDate && show(selectedDate)];
};

const monday = at('2024-02-05T09:30');
const limits = { minimumDate: at('2024-02-05T08:00'), maximumDate: at('2024-03-05T08:00') };
const Picker = (props: Partial<ComponentProps<typeof DateTimePicker>>) => (
  <DateTimePicker value={{ selectedDate: monday }} onConfirm={onConfirm} {...limits} {...props}>
    <Text>When</Text>
  </DateTimePicker>
);

// A disabled element lets a press through to what lies under it; the tests press it all the same.
const user = userEvent.setup({ pointerEventsCheck: 0 });
// By text and label, as a search by role looks through the styles of every row of the wheel.
const press = (text: string) => user.click(screen.getByText(text));
const column = (name: string) => screen.getByLabelText(name, { selector: '[role=listbox]' });
const turnTo = (text: string) => user.click(screen.getByText(text));
const sheet = () => screen.queryByTestId('ActionModal');
const isClosed = () => waitFor(() => expect(sheet()).toBeNull());
const trigger = () => screen.getByRole('link', { hidden: true });

beforeEach(() => onConfirm.mockClear());

test('confirming reports the date turned to and the side chosen', async () => {
  const onClose = jest.fn();
  render(<Picker showDatesToggle onDateTimePickerClose={onClose} minuteInterval={5} />);
  expect(trigger().getAttribute('aria-label')).toContain('Mon 05 Feb, 09:30');

  await user.click(trigger());
  await turnTo('Tue 6 Feb');
  act(() => column('Minutes').focus());
  await user.keyboard('{ArrowDown}');
  await press('Arrive by');
  await press('Confirm');
  await isClosed();
  expect(confirmed()).toEqual([true, '2024-02-06 09:35']);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('cancelling keeps the caller’s date and side; the trigger speaks that date', async () => {
  render(<Picker showDatesToggle />);
  await user.click(trigger());
  await turnTo('Tue 6 Feb');
  await press('Arrive by');
  await press('Cancel');
  await isClosed();
  expect(onConfirm).not.toHaveBeenCalled();
  expect(trigger().getAttribute('aria-label')).toContain('Mon 05 Feb, 09:30');
  await waitFor(() => expect(document.activeElement).toBe(trigger()));

  await user.click(trigger());
  await press('Confirm');
  expect(confirmed()[0]).toBe(false);
});

test('the wheel follows the caller’s date', async () => {
  const { rerender } = render(<Picker />);
  await user.click(trigger());
  await turnTo('Tue 6 Feb');
  rerender(<Picker value={{ selectedDate: at('2024-02-08T10:00') }} />);
  await press('Confirm');
  expect(confirmed()).toEqual([false, '2024-02-08 10:00']);
  await isClosed();

  rerender(<Picker />);
  await user.click(trigger());
  await press('Confirm');
  expect(confirmed()).toEqual([false, '2024-02-05 09:30']);
});

test('departing now takes the time of London, whatever the wheel shows', async () => {
  render(<Picker isDepartNowPresent />);
  await user.click(trigger());
  const now = getNowDate();
  await press('Depart now');
  const { selectedDate } = onConfirm.mock.lastCall?.[0] ?? {};
  expect(Number(selectedDate) - Number(now)).toBeLessThan(5000);
});

test('an open return closes the sheet without a date', async () => {
  const onOpenReturn = jest.fn();
  const onClose = jest.fn();
  render(<Picker onOpenReturn={onOpenReturn} onDateTimePickerClose={onClose} />);
  await user.click(trigger());
  await press('Return within 1 month');
  await isClosed();
  expect(onOpenReturn).toHaveBeenCalledTimes(1);
  expect(onConfirm).not.toHaveBeenCalled();
  expect(onClose).not.toHaveBeenCalled();
});

test('a chosen time has no seconds', async () => {
  render(<Picker value={{ selectedDate: at('2024-02-05T09:55:30.250') }} minuteInterval={5} />);
  await user.click(trigger());
  await turnTo('11 AM');
  await press('Confirm');
  expect(onConfirm.mock.lastCall?.[0].selectedDate).toEqual(at('2024-02-05T11:55'));
});

test('rows on the way to a pressed one do not count, those that the customer scrolls to do', async () => {
  render(<Picker />);
  await user.click(trigger());
  // The first hour of that day is 8 AM.
  const scrollTo = (hour: number) =>
    fireEvent.scroll(column('Hour'), { target: { scrollTop: (hour - 8) * 38 } });
  const now = jest.spyOn(Date, 'now');
  await turnTo('3 PM');
  now.mockReturnValue(Date.now() + 5000);
  scrollTo(11);
  scrollTo(13);
  now.mockRestore();
  await press('Confirm');
  expect(confirmed()).toEqual([false, '2024-02-05 15:30']);
  await isClosed();

  await user.click(trigger());
  fireEvent.wheel(column('Hour'));
  scrollTo(11);
  await press('Confirm');
  expect(confirmed()).toEqual([false, '2024-02-05 11:30']);
});

test('a press on the chosen row holds the column, which was just beginning to scroll', async () => {
  render(<Picker />);
  await user.click(trigger());
  await turnTo('9 AM');
  fireEvent.scroll(column('Hour'), { target: { scrollTop: 3 * 38 } });
  await press('Confirm');
  expect(confirmed()).toEqual([false, '2024-02-05 09:30']);
});

test('a disabled picker opens through its reference alone', async () => {
  const ref = createRef<DateTimePickerHandle>();
  const onOpen = jest.fn();
  render(<Picker ref={ref} disabled onDateTimePickerOpen={onOpen} />);
  await user.click(trigger());
  expect(sheet()).toBeNull();
  act(() => ref.current?.open());
  expect(sheet()).toBeTruthy();
  expect(onOpen).toHaveBeenCalledTimes(1);
});

test('without a latest date the wheel ends so many weeks from now', async () => {
  render(<Picker minimumDate={getNowDate()} maximumDate={undefined} maximumWeeks={12} />);
  await user.click(trigger());
  expect(column('Day').querySelectorAll('[role=option]')).toHaveLength(12 * 7 + 1);
});

test('a date field: empty, picked, disabled', async () => {
  const pick = jest.fn<void, [Date]>();
  const field = { label: 'Date of birth', required: true, placeholder: 'DD/MM/YYYY' };
  const { rerender } = render(
    <FormDatePicker {...field} onConfirm={pick} maximumDate={at('2024-02-05T12:00')} />,
  );
  expect(screen.getByDisplayValue('DD/MM/YYYY')).toBeTruthy();
  expect(screen.getByLabelText('Date of birth, required field. Tap to pick a date')).toBeTruthy();

  await user.click(trigger());
  await turnTo('1980');
  await press('Confirm');
  expect(pick.mock.lastCall?.[0].getFullYear()).toBe(1980);

  rerender(<FormDatePicker {...field} value={monday} disabled shouldUseCustomAccessibilityLabel />);
  expect(screen.getByDisplayValue('05/02/2024')).toBeTruthy();
  const spoken = 'Selected date is 5th February 2024. Tap to change';
  expect(screen.getAllByLabelText(spoken)).toContain(trigger());
  await isClosed();
  await user.click(trigger());
  expect(sheet()).toBeNull();
});

test.each([
  ['date', FormDatePicker],
  ['time', FormTimePicker],
])('an empty %s field begins with the moment at which it is opened', async (_what, Field) => {
  const pick = jest.fn<void, [Date]>();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(monday.getTime());
  render(<Field onConfirm={pick} />);
  clock.mockReturnValue(monday.getTime() + 24 * 60 * 60_000);
  await user.click(trigger());
  await press('Confirm');
  expect(pick.mock.lastCall?.map(show)).toEqual(['2024-02-06 09:30']);
  clock.mockRestore();
});

test('a time field', async () => {
  const changes = jest.fn();
  render(<FormTimePicker value={at('2024-02-05T09:05')} handlePickerVisibility={changes} />);
  expect(screen.getByDisplayValue('09:05')).toBeTruthy();
  expect(trigger().getAttribute('aria-label')).toBe('Selected time is 9:05 AM. Tap to change');
  await user.click(trigger());
  await user.keyboard('{Escape}');
  expect(changes.mock.calls.flat()).toEqual([true, false]);
});
