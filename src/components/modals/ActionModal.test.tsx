/*
 * Drives the modal with clicks and keys, as a customer would, and checks which callbacks run and
 * whether the dialog is there. The tests cover agreeing, the ways to close, waiting for `loading`,
 * opening through the ref or a callback, and the screen reader hint. Since the dialog takes a
 * moment to disappear, they wait with `untilHidden` before they count the calls that closing leads
 * to. `presses` is imported only for its side effects.
 */
import '@/platform/presses';

import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { type PressableProps, Text } from 'react-native';
import { ActionModal, type ActionModalHandle } from './ActionModal';

/**
 * Gives null instead of throwing when there is no dialog, so it serves for checking both presence
 * and absence.
 */
const sheet = () => screen.queryByRole('dialog');
const agreeButton = () => screen.getByTestId('modal_agree_button');
const untilHidden = () => waitFor(() => expect(sheet()).toBeNull());

test('a link opens only after the customer agrees to leave the app', async () => {
  const user = userEvent.setup();
  // Runs when `onAgree` is called: the dialog has to be gone by then, which is what the delay
  // between closing and agreeing is for.
  const onAgree = jest.fn(() => expect(sheet()).toBeNull());
  const onClose = jest.fn();
  render(
    <ActionModal onAgree={onAgree} onClose={onClose}>
      <Text>Terms</Text>
    </ActionModal>,
  );

  // Opens the sheet by keyboard alone: the children are the first thing that takes the focus.
  await user.tab();
  await user.keyboard('{Enter}');
  const question = screen.getByText('This will open in your browser. Would you like to continue?');
  // The focus reaches the question only some 200 ms after the sheet has opened, so it has to be
  // awaited.
  await waitFor(() => expect(document.activeElement).toBe(question));
  await user.click(screen.getByRole('button', { name: 'Yes, open' }));

  await waitFor(() => expect(onAgree).toHaveBeenCalledTimes(1));
  await untilHidden();
  // Agreeing also closes the sheet, but `onClose` stands for closing without agreement.
  expect(onClose).not.toHaveBeenCalled();
});

// Each row holds a name for the test title and a way to close, which gets the `user` of the
// running test.
test.each<[string, (user: ReturnType<typeof userEvent.setup>) => Promise<void>]>([
  ['its own button', (user) => user.click(screen.getByRole('link', { name: 'No, go back' }))],
  ['a press beside it', (user) => user.click(screen.getByTestId('MODAL_BACKDROP'))],
  ['the Escape key', (user) => user.keyboard('{Escape}')],
])('%s closes the sheet without agreeing', async (_way, close) => {
  const user = userEvent.setup();
  const operations = { onAgree: jest.fn(), onClose: jest.fn(), onShow: jest.fn() };
  render(
    <ActionModal modalType="clearBasket" {...operations}>
      <Text>Clear</Text>
    </ActionModal>,
  );
  await user.click(screen.getByText('Clear'));
  expect(operations.onShow).toHaveBeenCalledTimes(1);

  await close(user);
  await untilHidden();
  expect(operations.onClose).toHaveBeenCalledTimes(1);
  expect(operations.onAgree).not.toHaveBeenCalled();
});

test('while loading, the sheet stays open and ignores a second press on agree', async () => {
  const user = userEvent.setup();
  const onAgree = jest.fn();
  const onClose = jest.fn();
  const modal = (loading: boolean) => (
    <ActionModal
      modalType="logout"
      shouldWainUntilLoadingEnd
      loading={loading}
      onAgree={() => {
        onAgree();
        // `rerender` is declared further down, which works because this handler runs only after a
        // press, when `render` has returned.
        rerender(modal(true));
      }}
      onClose={onClose}
    >
      <Text>Log out</Text>
    </ActionModal>
  );
  const { rerender } = render(modal(false));

  await user.click(screen.getByText('Log out'));
  await user.click(agreeButton());
  await waitFor(() => expect(onAgree).toHaveBeenCalled());
  // `loading` is true from here on, so this press, the Escape key and the backdrop must all be
  // without effect.
  await user.click(agreeButton());
  await user.keyboard('{Escape}');
  await user.click(screen.getByTestId('MODAL_BACKDROP'));
  // Longer than the 50 ms before `onAgree` and the 50 ms of hiding together, so a second call or a
  // closing sheet would have shown by now.
  await new Promise((done) => setTimeout(done, 150));
  expect(sheet()).toBeTruthy();

  // The end of loading closes the sheet by itself, with no further press.
  rerender(modal(false));
  await untilHidden();
  expect(onAgree).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
});

test('without children, only the ref opens and closes it, and no callback runs', async () => {
  const ref = createRef<ActionModalHandle>();
  const onClose = jest.fn();
  render(
    <ActionModal
      ref={ref}
      modalType="firstLoginOCDRModal"
      text="Never claim by hand again"
      isSubtext
      hideLeftButton
      onClose={onClose}
    />,
  );
  // The pressable around the children has the role of a link by default, so finding none shows
  // that it is not rendered.
  expect(screen.queryByRole('link')).toBeNull();

  act(() => ref.current?.setModalVisible(true));
  expect(screen.getByText('Never claim by hand again')).toBeTruthy();
  expect(screen.getByText(/If you are delayed by 15 minutes/)).toBeTruthy();
  expect(screen.queryByText('Close')).toBeNull();

  act(() => ref.current?.setModalVisible(false));
  await untilHidden();
  expect(onClose).not.toHaveBeenCalled();
});

test('setModalVisibleCallback decides whether a press opens the sheet', async () => {
  const user = userEvent.setup();
  const decide = jest.fn();
  render(
    <ActionModal setModalVisibleCallback={decide}>
      <Text>Save</Text>
    </ActionModal>,
  );

  await user.click(screen.getByText('Save'));
  expect(sheet()).toBeNull();
  // The callback was given the setter of the sheet, so it can open it at a later time, as done
  // here, or not at all.
  act(() => decide.mock.calls[0][0](true));
  expect(sheet()).toBeTruthy();
});

// A hint given in full wins over one built from the address and the destination; with none of the
// three there is no hint.
test.each([
  [{}, undefined],
  [{ accessibilityHintUrl: 'https://rail.test' }, 'The url is https://rail.test'],
  [
    { accessibilityHintUrl: 'https://rail.test', accessibilityHintDestination: 'the map' },
    'Leads to the the map; The url is https://rail.test',
  ],
  [{ accessibilityHint: 'Given', accessibilityHintUrl: 'https://rail.test' }, 'Given'],
])('with the hints %o a screen reader says %s', (hints, expected) => {
  // Draws nothing and only records its props, so the hint can be read from the last render.
  const Trigger = jest.fn((_props: PressableProps) => null);
  render(
    <ActionModal PressableComponent={Trigger} {...hints}>
      <Text>Link</Text>
    </ActionModal>,
  );
  expect(Trigger.mock.lastCall?.[0].accessibilityHint).toBe(expected);
});
