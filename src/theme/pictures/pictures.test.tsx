import { render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AppTenants } from '@/config/tenants';
import { Logo } from '../Logo';
import { ThemeImage } from '../ThemeImage';
import { ThemeContext } from '../ThemeProvider';
import { getTheme } from '../theme';
import {
  PaperTicket,
  Qorb,
  SandTimer,
  ScanningLoadingPhoneIOS,
  ScanningViewingPhoneIOS,
  VexoRegister,
  WelcomeTickets,
} from './pictures';

const light = getTheme(AppTenants.KELVORA, 'light');
const dark = getTheme(AppTenants.KELVORA, 'dark');

const show = (picture: ReactNode, theme: object = light) =>
  render(<ThemeContext value={theme as typeof light}>{picture}</ThemeContext>).container;
const file = (picture: ReactNode, theme?: object) =>
  show(picture, theme).querySelector('img')?.getAttribute('src')?.split('/pictures/')[1];

/** jsdom loads no images, so the test reports the result itself. */
const afterLoading = (outcome: 'onload' | 'onerror') =>
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const image = new EventTarget() as HTMLImageElement;
    setTimeout(() => image[outcome]?.(new Event('')));
    return image;
  });

test.each([
  ['the light one', <WelcomeTickets key="" />, light, 'light/welcome-tickets.png'],
  ['the dark one', <WelcomeTickets key="" />, dark, 'dark/welcome-tickets.png'],
  [
    'the dark one',
    <WelcomeTickets key="" />,
    { ...light, colorSchema: undefined },
    'dark/welcome-tickets.png',
  ],
  ['the only one', <PaperTicket key="" />, dark, 'light/paper_ticket.png'],
  ['the third', <SandTimer key="" timerVersion={2} />, light, 'light/sand_timer_3.png'],
  ['none', <SandTimer key="" timerVersion={4} />, light, undefined],
  ['none', <ThemeImage key="" />, light, undefined],
])('a picture shows %s of its files', (_, picture, theme, expected) => {
  expect(file(picture, theme)).toBe(expected);
});

test('on iOS the picture of the scanning phone never changes', () => {
  expect(file(<ScanningViewingPhoneIOS />, dark)).toBe(file(<ScanningLoadingPhoneIOS />, dark));
});

test('onLoad gets the natural size', async () => {
  afterLoading('onload');
  const onLoad = jest.fn();
  show(<PaperTicket onLoad={onLoad} />);
  await waitFor(() => expect(onLoad).toHaveBeenCalled());
  expect(onLoad.mock.lastCall[0].nativeEvent.source).toMatchObject({ width: 200, height: 100 });
});

test('a picture that cannot be loaded keeps its space or renders nothing', async () => {
  afterLoading('onerror');
  const container = show(
    <>
      <VexoRegister testID="place" style={{ width: 50 }} />
      <Qorb testID="gone" />
    </>,
  );
  await waitFor(() => expect(container.querySelector('img')).toBeNull());
  expect(getComputedStyle(screen.getByTestId('place')).width).toBe('50px');
  expect(screen.queryByTestId('gone')).toBeNull();
});

test("the logo has the theme's size and colours, and takes props", () => {
  show(<Logo accessibilityLabel="Kelvora" />);
  const logo = screen.getByRole('img', { name: 'Kelvora' });
  expect(getComputedStyle(logo)).toMatchObject({ width: '240px', height: '50px' });

  show(<Logo testID="small" width={100} />, dark);
  const small = screen.getByTestId('small');
  expect(getComputedStyle(small)).toMatchObject({ width: '100px', height: '50px' });
  expect(small.innerHTML).not.toBe(logo.innerHTML);
});
