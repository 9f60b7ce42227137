/*
 * Checks, with a real click sequence, that pressing a button leaves the focus in the field and
 * still counts as a press. Importing `./presses` for its side effect installs the listeners under
 * test.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Pressable, Text, TextInput } from 'react-native';
import './presses';

test('a field keeps the focus while a button is pressed, so that nothing moves under the press', async () => {
  const press = jest.fn();
  render(
    <>
      <TextInput aria-label="Email" />
      <Pressable role="button" onPress={press}>
        <Text>Log in</Text>
      </Pressable>
    </>,
  );
  const field = screen.getByLabelText('Email');
  await userEvent.click(field);
  await userEvent.click(screen.getByText('Log in'));
  expect(press).toHaveBeenCalledTimes(1);
  expect(document.activeElement).toBe(field);
});
