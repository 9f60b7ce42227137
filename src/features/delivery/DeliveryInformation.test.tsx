import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { DeliveryETicket, DeliveryRailcard, DeliveryVexo } from './DeliveryInformation';

startBackend();

test.each([
  [Routes.PLAN_DELIVERY_VEXO, DeliveryVexo, 'Loading the Vexo', /needs NFC/],
  [Routes.PLAN_DELIVERY_ETICKET, DeliveryETicket, 'About eTicket', /London Underground/],
  [Routes.PLAN_DELIVERY_RAILCARD, DeliveryRailcard, 'Photocard', /passport-sized/],
] as const)('%s explains and leads back', async (route, component, title, text) => {
  await openScreen(route, component, undefined, { below: [Routes.PLAN_DELIVERY] });
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  await press('View your basket', 'link');
  await findAlert('Your basket is empty');
  await press('OK');
  await press('Navigate back');
  await waitForScreen(Routes.PLAN_DELIVERY);
});
