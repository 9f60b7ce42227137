import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { BaseButton } from './BaseButton';
import { CaretButton } from './CaretButton';
import { InformationButton } from './InformationButton';
import { NextButton } from './NextButton';
import { PrimaryButton } from './PrimaryButton';
import { SaveButton } from './SaveButton';
import { SecondaryButton } from './SecondaryButton';
import { ToggleButton } from './ToggleButton';
import { TransparentButton } from './TransparentButton';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());
const button = (name?: string) => screen.getByRole('button', { name });

test.each([
  ['Primary', PrimaryButton],
  ['Secondary', SecondaryButton],
  ['Transparent', TransparentButton],
])('%s: pressed by finger and keyboard, not while disabled', async (label, Button) => {
  const user = userEvent.setup();
  const { rerender } = render(<Button onPress={onPress}>{label}</Button>);
  await user.click(button(label));
  await user.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);

  rerender(
    <Button onPress={onPress} disabled>
      {label}
    </Button>,
  );
  await user.click(screen.getByText(label));
  expect(button(label)).toHaveProperty('disabled', true);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a loading button is busy, keeps its label and can still be pressed', async () => {
  render(
    <PrimaryButton onPress={onPress} loading testId="pay">
      Pay
    </PrimaryButton>,
  );
  expect(button('Pay').getAttribute('aria-busy')).toBe('true');
  expect(getComputedStyle(screen.getByText('Pay').parentElement ?? document.body).opacity).toBe(
    '0',
  );
  await userEvent.click(screen.getByTestId('pay'));
  expect(onPress).toHaveBeenCalled();
});

test('only a button with onPress always has the role "button"', () => {
  render(
    <>
      <BaseButton role="link" onPress={onPress}>
        pressed
      </BaseButton>
      <BaseButton role="link">unpressable</BaseButton>
    </>,
  );
  expect(button('pressed')).toBeTruthy();
  expect(screen.getByRole('link', { name: 'unpressable' })).toBeTruthy();
});

test('a pressed primary caret button has no background, but its label stays readable', async () => {
  render(<CaretButton label="Continue" variant="primary" onPress={onPress} />);
  const fill = () => getComputedStyle(button('Continue').firstElementChild ?? document.body);
  const white = 'rgb(255, 255, 255)';
  const label = () => getComputedStyle(screen.getByText('Continue')).color;
  expect([fill().backgroundColor === 'rgba(0, 0, 0, 0)', label()]).toEqual([false, white]);

  fireEvent.mouseDown(button('Continue'));
  await waitFor(() => expect(fill().backgroundColor).toBe('rgba(0, 0, 0, 0)'));
  expect(label()).not.toBe(white);
});

test('a screen reader reads an information button as one link', async () => {
  render(<InformationButton informationText="New here?" title="Register" onPress={onPress} />);
  await userEvent.click(screen.getByRole('link', { name: 'New here? ,Register' }));
  expect(onPress).toHaveBeenCalled();
});

test('save and next keep their labels', () => {
  const content = { children: 'Other' };
  render(
    <>
      <SaveButton onPress={onPress} {...content} />
      <NextButton onPress={onPress} accessibilityLabel="To payment" />
    </>,
  );
  expect(button('Save').textContent).toBe('Save');
  expect(button('To payment').textContent).toBe('Next');
});

test('a toggle reports the pressed side, and ignores later changes of value', async () => {
  const onToggle = jest.fn();
  const toggle = (value: boolean) => (
    <ToggleButton
      value={value}
      onToggle={onToggle}
      labelRight="Arrive by"
      accessibilityLabelLeftKey="saveButton.label"
    />
  );
  const { rerender } = render(toggle(true));
  await userEvent.click(button('Save, Unselected'));
  expect(onToggle).toHaveBeenLastCalledWith(false);
  await userEvent.click(button('Save, Selected'));
  expect(onToggle).toHaveBeenCalledTimes(2);

  rerender(toggle(false));
  rerender(toggle(true));
  expect(button('Arrive by, Unselected')).toBeTruthy();
});
