import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { CloseFormConfirmation } from './CloseFormConfirmation';
import { ProgressNavigationHeader } from './ProgressNavigationHeader';

test('the cross asks for confirmation, the arrow goes back at once', async () => {
  const user = userEvent.setup();
  const goBack = jest.fn();
  const closeForm = jest.fn();
  render(
    <ProgressNavigationHeader
      progress={0.5}
      titleSRLabel="Your tickets, step 2"
      leftItem="arrow"
      onLeftPress={goBack}
      rightItem="cross"
      onRightPress={closeForm}
    />,
  );
  expect(screen.getByRole('heading', { name: 'Your tickets, step 2' })).toBeTruthy();

  await user.click(screen.getByRole('button', { name: 'Navigate back' }));
  expect(goBack).toHaveBeenCalledTimes(1);

  await user.click(screen.getByRole('button', { name: 'Close form' }));
  expect(closeForm).not.toHaveBeenCalled();
  await user.click(screen.getByRole('button', { name: 'Yes, leave' }));
  await waitFor(() => expect(closeForm).toHaveBeenCalledTimes(1));
});

test('with alertOnClosePress off the cross closes at once', async () => {
  const close = jest.fn();
  render(
    <ProgressNavigationHeader rightItem="cross" alertOnClosePress={false} onRightPress={close} />,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(close).toHaveBeenCalledTimes(1);
});

test('a form can pass its own confirmation', async () => {
  const user = userEvent.setup();
  const close = jest.fn();
  render(<ProgressNavigationHeader rightItem={<CloseFormConfirmation onConfirm={close} />} />);

  await user.click(screen.getByRole('button', { name: 'Close form' }));
  expect(screen.getByRole('link', { name: 'No, go back' })).toBeTruthy();
  await user.click(screen.getByRole('button', { name: 'Yes, close the form' }));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});
