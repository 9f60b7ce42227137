/*
 * Runs the same checks on `BottomSheet` and `ModalPage`: the focus stays inside, goes back to the
 * opening button, and presses are refused during closing. `Opener` holds the open state for these
 * tests and puts two buttons inside the layer. The backdrop is tested for the sheet only. `Layers`
 * shows in which order several modals appear, where it matters whether one is nested in another.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { ModalPage } from './ModalPage';

const Button = ({ name, onPress }: { name: string; onPress?: () => void }) => (
  <Pressable role="button" onPress={onPress}>
    <Text>{name}</Text>
  </Pressable>
);

const Opener = ({
  name,
  Layer,
}: {
  name: string;
  /**
   * Both components accept the same props here, so one opener serves for either.
   */
  Layer: typeof BottomSheet | typeof ModalPage;
}) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button name={`Open ${name}`} onPress={() => setIsOpen(true)} />
      <Layer isVisible={isOpen} onClose={() => setIsOpen(false)} label={name}>
        <Button name="Inside" />
        <Button name={`Close ${name}`} onPress={() => setIsOpen(false)} />
      </Layer>
    </>
  );
};

const button = (name: string) => screen.getByRole('button', { name });
const dialog = (name: string) => screen.queryByRole('dialog', { name });

test.each([
  ['sheet', BottomSheet],
  ['page', ModalPage],
])('a %s keeps the focus inside and returns it when Escape closes it', async (name, Layer) => {
  const user = userEvent.setup();
  render(<Opener name={name} Layer={Layer} />);
  // The content is not mounted at all before the first opening.
  expect(screen.queryByText('Inside')).toBeNull();

  await user.click(button(`Open ${name}`));
  expect(dialog(name)).toBeTruthy();
  // Five presses are more than the two buttons inside, so the focus has to come round again
  // instead of leaving at the end.
  for (let presses = 0; presses < 5; presses += 1) {
    await user.tab();
    expect(dialog(name)?.contains(document.activeElement)).toBe(true);
  }

  await user.keyboard('{Escape}');
  await waitFor(() => expect(dialog(name)).toBeNull());
  expect(document.activeElement).toBe(button(`Open ${name}`));
});

test.each([
  ['sheet', BottomSheet],
  ['page', ModalPage],
])('a %s takes no second press while it closes', async (name, Layer) => {
  const user = userEvent.setup();
  render(<Opener name={name} Layer={Layer} />);
  await user.click(button(`Open ${name}`));
  // Looked up before the closing starts, so that the later press is aimed at this very element.
  const inside = button('Inside');
  await user.click(button(`Close ${name}`));
  // The testing library refuses to click where `pointer-events` is "none" and names that property
  // in its error, so the rejection shows that presses are blocked.
  await expect(user.click(inside)).rejects.toThrow('pointer-events');
});

test('a press outside the sheet closes it, a press inside does not', async () => {
  const user = userEvent.setup();
  render(<Opener name="sheet" Layer={BottomSheet} />);
  await user.click(button('Open sheet'));

  await user.click(button('Inside'));
  // A closing sheet stays on the page for a moment. Without this wait the test would pass even if
  // the press inside had begun to close it.
  await new Promise((done) => setTimeout(done, 400));
  expect(dialog('sheet')).toBeTruthy();

  await user.click(screen.getByTestId('MODAL_BACKDROP'));
  await waitFor(() => expect(dialog('sheet')).toBeNull());
});

/**
 * The second sheet asks to be visible from the start, and only the first one changes. The page is
 * a child of the first sheet and so depends on it.
 */
const Layers = ({ isFirstOpen }: { isFirstOpen: boolean }) => (
  <>
    <BottomSheet isVisible={isFirstOpen} label="first">
      <ModalPage isVisible label="inside">
        <Text>Inside</Text>
      </ModalPage>
    </BottomSheet>
    <BottomSheet isVisible label="second">
      <Text>Second</Text>
    </BottomSheet>
  </>
);

test('a second modal waits for the first to close, but a modal inside the first opens at once', async () => {
  const { rerender } = render(<Layers isFirstOpen />);
  expect(screen.getByText('Inside')).toBeTruthy();
  // Two sheets side by side do not show together, although both have `isVisible` set.
  expect(screen.queryByText('Second')).toBeNull();

  rerender(<Layers isFirstOpen={false} />);
  expect(await screen.findByText('Second')).toBeTruthy();
  // The nested page goes away with the sheet around it, even though its own `isVisible` is still
  // true.
  expect(screen.queryByText('Inside')).toBeNull();
});
