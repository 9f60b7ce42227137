import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { Collapsible } from './Collapsible';

test('a press on the heading opens and closes the section, and its hint says which', async () => {
  const user = userEvent.setup();
  const onToggle = jest.fn();
  render(
    <Collapsible heading="Step-free access" onToggle={onToggle}>
      <Text>Lifts to every platform</Text>
    </Collapsible>,
  );
  expect(screen.queryByText('Lifts to every platform')).toBeNull();

  const closed = 'Step-free access. Tap for more information';
  await user.click(screen.getByRole('button', { name: closed, expanded: false }));
  expect(screen.getByText('Lifts to every platform')).toBeTruthy();

  const open = 'Step-free access. Tap to hide more information';
  await user.click(screen.getByRole('button', { name: open, expanded: true }));
  expect(screen.queryByText('Lifts to every platform')).toBeNull();
  expect(onToggle).toHaveBeenCalledTimes(2);
});

test('a section can start open and have no heading', () => {
  render(
    <Collapsible initialToggled>
      <Text>Body</Text>
    </Collapsible>,
  );
  expect(screen.getByText('Body')).toBeTruthy();
  expect(screen.getByRole('button', { name: /^collapsible\. / })).toBeTruthy();
});
