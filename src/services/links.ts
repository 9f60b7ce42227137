import { canOpenAddress, openAddress } from '@/platform/system';

type PhoneNumber = string | number | null | undefined;

/** Opens the address outside the app where something can open it; never fails. */
export const openUrl = async (address?: string | null) => {
  try {
    if (address && (await canOpenAddress(address))) {
      await openAddress(address);
    }
  } catch {
    // Nothing on this phone takes the address.
  }
};

const openUnasked = (address: string) => openAddress(address).catch(() => {});

const withCountryCode = /^44\d{9,10}$/;

/** A setting read as a number has neither a leading 0 nor the "+" that makes a country code one. */
const toText = (phoneNumber: string | number) => {
  const text = `${phoneNumber}`;
  return typeof phoneNumber === 'number' && withCountryCode.test(text) ? `+${text}` : text;
};

export const openDialer = async (phoneNumber: PhoneNumber) => {
  if (phoneNumber) {
    const number = toText(phoneNumber);
    await openUnasked(`tel:${number.includes(' ') ? number.replace(/\s/g, '') : number}`);
  }
};

export const openMessageApp = async (phoneNumber: PhoneNumber) => {
  if (phoneNumber) {
    await openUnasked(`sms:${toText(phoneNumber)}`);
  }
};

/** Opens a chat with a United Kingdom number in its national form, "07700 900123". */
export const openWhatsApp = async (phoneNumber?: string | null) => {
  if (phoneNumber) {
    const international = `+44${phoneNumber.slice(1).replaceAll(' ', '')}`;
    await openUrl(`whatsapp://send?text=&phone=${international}`);
  }
};

/** Fills the ":name" placeholders of a path; one without a parameter stays. */
export const replaceUrl = (
  template: string,
  parameters: Readonly<Record<string, string | number | undefined>>,
) =>
  template.replace(/:(\w+)/g, (placeholder, name: string) => {
    const value = parameters[name];
    return value === undefined ? placeholder : encodeURIComponent(value);
  });
