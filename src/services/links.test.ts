import { Linking } from 'react-native';
import { openDialer, openMessageApp, openUrl, openWhatsApp, replaceUrl } from './links';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
beforeEach(() => jest.clearAllMocks());

it.each([
  [() => openUrl('https://www.example'), 'https://www.example'],
  [() => openDialer('020 7946\t0011'), 'tel:02079460011'],
  [() => openDialer(441632960101), 'tel:+441632960101'],
  [() => openMessageApp(180010800405040), 'sms:180010800405040'],
  [() => openMessageApp('07700 900 201'), 'sms:07700 900 201'],
  [() => openWhatsApp('07700 900 301'), 'whatsapp://send?text=&phone=+447700900301'],
])('%s opens %s', async (act, address) => {
  await act();
  expect(open.mock.calls).toEqual([[address]]);
});

it('ignores addresses that cannot be opened, and never rejects', async () => {
  await openUrl();
  await openDialer(undefined);
  await openWhatsApp('');
  canOpen.mockResolvedValueOnce(false);
  await openUrl('whatsapp://send');
  canOpen.mockRejectedValueOnce(new Error('malformed'));
  await openUrl('::');
  expect(open).not.toHaveBeenCalled();
  open.mockRejectedValue(new Error('no dialer'));
  await openDialer('1');
});

it.each([
  ['account/refunds/:orderId', { orderId: 12 }, 'account/refunds/12'],
  [':a/:b', { a: '../x?y' }, '..%2Fx%3Fy/:b'],
  ['account', {}, 'account'],
])('fills %s', (template, parameters, expected) => {
  expect(replaceUrl(template, parameters)).toBe(expected);
});
