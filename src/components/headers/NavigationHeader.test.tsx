import { NavigationContainer } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { pressBackButton } from '@/platform/backButton';
import { MenuNavigationHeader } from './MenuNavigationHeader';
import { NavigationHeader } from './NavigationHeader';

const show = (header: ReactNode) => render(<NavigationContainer>{header}</NavigationContainer>);
const headings = () => screen.getAllByRole('heading').map((one) => one.getAttribute('aria-label'));

test("the arrow can ask for confirmation, the phone's back button never does", async () => {
  const user = userEvent.setup();
  const goBack = jest.fn();
  show(
    <NavigationHeader
      title="Your claim"
      onGoBackPressed={goBack}
      alertOnBackPress
      alertModalType="formClose"
    />,
  );

  await user.click(await screen.findByRole('link', { name: 'Navigate back' }));
  expect(goBack).not.toHaveBeenCalled();
  await user.click(screen.getByRole('button', { name: 'Yes, leave' }));
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));

  expect(pressBackButton()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(2);
});

test("without onGoBackPressed the navigator handles the phone's back button", () => {
  show(<NavigationHeader title="Basket" />);
  expect(pressBackButton()).toBe(false);
});

test.each([
  [{ title: 'Basket' }, 'Basket'],
  [{ title: 'Basket', titleSRLabel: 'Your basket' }, 'Your basket'],
  [{ title: <Text>Basket</Text> }, 'title'],
])('a screen reader calls the header %#: %o', (props, name) => {
  show(<NavigationHeader {...props} />);
  expect(headings()).toEqual([name]);
});

test('a left section is shown even if the arrow is hidden', () => {
  show(<NavigationHeader hideBackButton leftSection={<Text>Left</Text>} />);
  expect(screen.getByText('Left')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['Visa card', 'Visa card'],
  ['', 'Payment'],
  [() => <Text>Rendered</Text>, 'Payment'],
])('the title of a stack screen with the header title %p is %s', async (headerTitle, title) => {
  const goBack = jest.fn();
  show(
    <MenuNavigationHeader
      titleKey="planScreen.payment.title"
      options={{ headerTitle }}
      navigation={{ goBack } as unknown as NativeStackHeaderProps['navigation']}
    />,
  );
  expect(headings()).toEqual([title]);
  await userEvent.click(screen.getByRole('button', { name: 'Navigate back' }));
  expect(goBack).toHaveBeenCalledWith();
});
