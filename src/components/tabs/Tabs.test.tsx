import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { Text, TextInput } from 'react-native';
import { Tab } from './Tab';
import { Tabs, type TabsHandle } from './Tabs';

/** jsdom has no layout, so every element gets this width. */
const WIDTH = 300;
beforeAll(() => {
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(WIDTH);
  globalThis.ResizeObserver = class {
    constructor(private report: ResizeObserverCallback) {}
    observe = (target: Element) => this.report([{ target } as ResizeObserverEntry], this);
    unobserve() {}
    disconnect() {}
  };
});

const tab = (name: RegExp) => screen.getByRole('tab', { name });
const underline = () => screen.getByTestId('TABS_UNDERLINE').style;

test('a press on a tab shows only its content and moves the underline', async () => {
  const user = userEvent.setup();
  const tabSelect = jest.fn();
  const onTabPressCallback = jest.fn();
  render(
    <Tabs tabSelect={tabSelect} onTabPressCallback={onTabPressCallback}>
      <Tab label="Single">
        <Text>One way</Text>
      </Tab>
      <Text>Not a tab</Text>
      <Tab label="Return">
        <Text>Both ways</Text>
      </Tab>
    </Tabs>,
  );
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  expect(tab(/^Tab: Single; 1 of 2; Contents are/).getAttribute('aria-selected')).toBe('true');
  expect(tabSelect.mock.calls).toEqual([['Single']]);
  await waitFor(() => expect(underline().width).toBe('150px'));

  await user.click(tab(/^Tab: Return; 2 of 2; Tap/));
  expect(screen.getByText('Both ways')).toBeTruthy();
  expect(screen.queryByText('One way')).toBeNull();
  expect(screen.queryByText('Not a tab')).toBeNull();
  await waitFor(() => expect(underline().transform).toBe('translateX(150px)'));

  await user.click(tab(/Return/));
  expect(tabSelect.mock.calls).toEqual([['Single'], ['Return'], ['Return']]);
  expect(onTabPressCallback.mock.calls).toEqual([
    [1, 'Return'],
    [1, 'Return'],
  ]);
});

test('the content of a tab loses its state, even if the next tab has the same components', async () => {
  const user = userEvent.setup();
  render(
    <Tabs>
      <Tab label="Single">
        <TextInput aria-label="Code" />
      </Tab>
      <Tab label="Return">
        <TextInput aria-label="Code" />
      </Tab>
    </Tabs>,
  );
  await user.type(screen.getByRole('textbox'), 'SUMMER');
  await user.click(tab(/Return/));
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
});

test('the ref can change the active tab, with or without the callbacks', () => {
  const ref = createRef<TabsHandle>();
  const tabSelect = jest.fn();
  render(
    <Tabs ref={ref} initialActiveTab={1} tabSelect={tabSelect}>
      <Tab label="Single">
        <Text>One way</Text>
      </Tab>
      <Tab label="Return">
        <Text>Both ways</Text>
      </Tab>
    </Tabs>,
  );
  expect(screen.getByText('Both ways')).toBeTruthy();
  // Always the first label, whichever tab is active: callers rely on it.
  expect(tabSelect.mock.calls).toEqual([['Single']]);

  act(() => ref.current?.setActiveTab(0));
  expect(screen.getByText('One way')).toBeTruthy();
  expect(tabSelect).toHaveBeenCalledTimes(1);

  act(() => ref.current?.onTabPress(1, 'Return'));
  expect(screen.getByText('Both ways')).toBeTruthy();
  expect(tabSelect).toHaveBeenLastCalledWith('Return');
});
