import { canOpenAddress, openAddress } from '@/platform/system';

type PhoneNumber = string | number | null | undefined;

/** Opens the address in another app, if there is one for it. Never rejects. */
export const openUrl = async (address?: string | null) => {
  try {
    if (address && (await canOpenAddress(address))) {
      await openAddress(address);
    }
  } catch {
    // No app on this phone can open the address.
  }
};

const openUnasked = (address: string) => openAddress(address).catch(() => {});

const withCountryCode = /^44\d{9,10}$/;

/**
 * A phone number in the settings may have been parsed as a number, without its leading 0 or "+".
 */
export const phoneNumberText = (phoneNumber: string | number) => {
  const text = `${phoneNumber}`;
  return typeof phoneNumber === 'number' && withCountryCode.test(text) ? `+${text}` : text;
};

export const openDialer = async (phoneNumber: PhoneNumber) => {
  if (phoneNumber) {
    const number = phoneNumberText(phoneNumber);
    await openUnasked(`tel:${number.includes(' ') ? number.replace(/\s/g, '') : number}`);
  }
};

export const openMessageApp = async (phoneNumber: PhoneNumber) => {
  if (phoneNumber) {
    await openUnasked(`sms:${phoneNumberText(phoneNumber)}`);
  }
};

/** Opens a chat with a British phone number such as "07700 900123". */
export const openWhatsApp = async (phoneNumber?: string | null) => {
  if (phoneNumber) {
    const international = `+44${phoneNumber.slice(1).replaceAll(' ', '')}`;
    await openUrl(`whatsapp://send?text=&phone=${international}`);
  }
};

/** Replaces the ":name" placeholders of a path. Those without a parameter stay. */
export const replaceUrl = (
  template: string,
  parameters: Readonly<Record<string, string | number | undefined>>,
) =>
  template.replace(/:(\w+)/g, (placeholder, name: string) => {
    const value = parameters[name];
    return value === undefined ? placeholder : encodeURIComponent(value);
  });
