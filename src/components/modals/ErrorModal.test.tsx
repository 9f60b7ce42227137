import { NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { ErrorModal } from './ErrorModal';

const buttonNames = () => screen.getAllByRole('button').map((button) => button.textContent);

test('only its buttons close it, and onDismiss runs once', async () => {
  const user = userEvent.setup();
  const onDismiss = jest.fn(() => rerender(modal(false)));
  const modal = (isVisible: boolean) => (
    <NavigationContainer>
      <ErrorModal isVisible={isVisible} title="No booking" text="Try again" onDismiss={onDismiss} />
    </NavigationContainer>
  );
  const { rerender } = render(modal(true));
  expect(screen.getByRole('dialog', { name: 'No booking' })).toBeTruthy();
  expect(buttonNames()).toEqual(['OK']);

  await user.keyboard('{Escape}');
  await user.click(screen.getByTestId('MODAL_BACKDROP'));
  expect(onDismiss).not.toHaveBeenCalled();

  await user.click(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('the main button is above the one that dismisses', async () => {
  const user = userEvent.setup();
  const onPrimaryPress = jest.fn();
  render(
    <NavigationContainer>
      <ErrorModal
        isVisible
        text="We cannot tell where you are"
        primaryTitle="Go to settings"
        onPrimaryPress={onPrimaryPress}
        dismissTitle="Cancel"
      />
    </NavigationContainer>,
  );
  expect(buttonNames()).toEqual(['Go to settings', 'Cancel']);
  await user.click(screen.getByTestId('ERROR_MODAL_PRIMARY_BTN'));
  expect(onPrimaryPress).toHaveBeenCalledTimes(1);
});
