import { screen, waitFor } from '@testing-library/react';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { press, user } from '@/app/testing/user';
import { EmergencyContacts } from '@/components/contacts/EmergencyContacts';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import * as system from '@/platform/system';
import { CustomerService } from './CustomerService';
import { LegalNotices } from './LegalNotices';

let openAddress: jest.SpyInstance;
beforeEach(() => {
  jest.spyOn(system, 'canOpenAddress').mockResolvedValue(true);
  openAddress = jest.spyOn(system, 'openAddress').mockResolvedValue();
});

const open = () => openScreen(Routes.CUSTOMER_SERVICE, CustomerService);

const byPhoneAndPost = [
  'Tap to call us on 020 7946 0011',
  'Tap to contact us by text relay on 020 7946 0012',
  'Post',
];
const whatsApp = 'Tap to message us on WhatsApp';
const contacts = [
  'Contact us with our online form',
  ...byPhoneAndPost,
  'Tap to contact us on X at @kelvora_trains',
  whatsApp,
  'Tap to contact the transport police on + 4 4 1 6 3 2 9 6 0 2 0 1',
  'Tap to text the transport police on + 4 4 7 7 0 0 9 0 0 2 0 1',
  'Tap to contact the transport police on + 4 4 1 6 3 2 9 6 0 2 0 2',
  'Tap to contact the police on + 4 4 1 6 3 2 9 6 0 1 0 1',
  'Tap to contact the police on 0 1 6 3 2   9 6 0 1 0 2',
];

test.each([
  ['most tenants', false, '07700 900301', []],
  ['Quindle', true, '07700 900301', byPhoneAndPost],
  ['a tenant without WhatsApp', false, '', [whatsApp]],
])('the contacts of %s', async (_, isQuindle, whatsAppNumber, missing) => {
  jest.replaceProperty(Config, 'isQuindle', isQuindle);
  jest.replaceProperty(Config, 'whatsAppNumber', whatsAppNumber);
  await open();
  const shown = ['link', 'button', 'heading'].flatMap((role) =>
    screen.getAllByRole(role).map((item) => item.getAttribute('aria-label') ?? item.textContent),
  );
  expect(contacts.filter((contact) => !shown.includes(contact))).toEqual(missing);
});

test.each([
  [/^Tap to call us/, 'tel:02079460011'],
  [/^Tap to contact us by text relay/, 'sms:020 7946 0012'],
  [/^Tap to contact the transport police on \+ .* 1$/, 'tel:+441632960201'],
  [/^Tap to text the transport police/, 'sms:+447700900201'],
  [/^Tap to contact the transport police on \+ .* 2$/, 'sms:+441632960202'],
  [/^Tap to contact the police on \+/, 'tel:+441632960101'],
  [/^Tap to contact the police on 0/, 'sms:01632 960102'],
])('%s opens %s at once', async (name, address) => {
  await open();
  await press(name);
  expect(openAddress.mock.calls).toEqual([[address]]);
});

test.each([
  [CustomerService, 'Contact us with our online form', Config.contactUsFormUrl],
  [CustomerService, /^Tap to contact us on X/, Config.twitterUrl],
  [CustomerService, whatsApp, 'whatsapp://send?text=&phone=+447700900301'],
  [LegalNotices, 'Privacy Policy', Config.privacyPolicyUrl],
  [LegalNotices, 'Cookie Policy', Config.cookiesPolicyUrl],
  [LegalNotices, 'Terms of Use', Config.termsOfUseUrl],
])('%p: "%s" opens %s once the customer agrees', async (component, name, address) => {
  await openScreen(Routes.CUSTOMER_SERVICE, component);
  await press(name, 'link');
  await press('No, go back', 'link');
  await press(name, 'link');
  expect(openAddress).not.toHaveBeenCalled();
  await press('Yes, open');
  await waitFor(() => expect(openAddress.mock.calls).toEqual([[address]]));
});

test('the picture of the transport police leads to a text message', async () => {
  await showElement(<EmergencyContacts showTransportPoliceCTA />);
  const picture = document.querySelector('img[src*="transport-police"]');
  await user.click(picture as Element);
  expect(openAddress).toHaveBeenCalledWith('sms:+447700900201');
});
