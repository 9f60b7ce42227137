import { readyCustomers } from './readyCustomers';
import type { TokenPair } from './tokens';

export type Address = {
  id: string;
  name: string;
  contactName?: string;
  line1: string;
  line2?: string;
  line3?: string;
  town: string;
  postCode: string;
  country: string;
  default: boolean;
  isSmartcard: boolean;
};

export type Preferences = {
  emailServiceUpdates: boolean;
  emailProducts: boolean;
  emailPromotions: boolean;
  autoDelayRepayEmail: boolean;
  autoDelayRepayApp: boolean;
  autoDelayRepay: boolean;
  smsServiceUpdates: boolean;
  smsPromotions: boolean;
  smsProducts: boolean;
  isOver16: boolean;
};

/** The customer's data as the app receives it. */
export type Profile = {
  id: number;
  title: string;
  firstNames: string;
  surname: string;
  email: string;
  telephoneNumber: string | null;
  dateOfBirth: string | null;
  isOver16: boolean;
  autoDrOptedIn: boolean;
  smartcardRegistered: boolean;
  hasSmartcard: boolean;
  addresses: Address[];
  preferences: Preferences;
  deactivationRequests: { id: number; state: 'PENDING' | 'CANCELLED' | 'COMPLETED' }[];
};

type Device = { id: number; authority: string; deviceName: string; deviceToken: string };

export type Customer = Profile & {
  password: string;
  /** In a row, since the last successful sign-in. */
  wrongPasswords: number;
  block?: 'dormant' | 'locked';
  created: string;
  devices: Device[];
};

export type NewCustomer = Pick<Customer, 'firstNames' | 'surname' | 'email' | 'password'> &
  Partial<Omit<Customer, 'preferences'>> & { preferences?: Partial<Preferences> };

const sameEmail = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

export class Customers {
  private readonly all = new Map<number, Customer>();

  constructor(
    private readonly newId: () => number,
    private readonly now: () => string,
  ) {
    for (const customer of readyCustomers) {
      this.add(structuredClone(customer));
    }
  }

  add({ preferences, ...given }: NewCustomer) {
    const isOver16 = given.isOver16 ?? true;
    const customer: Customer = {
      id: given.id ?? this.newId(),
      title: 'Mx',
      telephoneNumber: null,
      dateOfBirth: null,
      isOver16,
      autoDrOptedIn: false,
      smartcardRegistered: false,
      hasSmartcard: false,
      addresses: [],
      deactivationRequests: [],
      wrongPasswords: 0,
      created: this.now(),
      devices: [],
      ...given,
      preferences: {
        emailServiceUpdates: false,
        emailProducts: false,
        emailPromotions: false,
        autoDelayRepayEmail: false,
        autoDelayRepayApp: false,
        autoDelayRepay: false,
        smsServiceUpdates: false,
        smsPromotions: false,
        smsProducts: false,
        isOver16,
        ...preferences,
      },
    };
    this.all.set(customer.id, customer);
    return customer;
  }

  byId(id: number | string) {
    return this.all.get(Number(id));
  }

  byEmail(email: string) {
    return [...this.all.values()].find((customer) => sameEmail(customer.email, email));
  }

  /** A phone receives messages for one customer only. */
  forgetDevice(isMeant: (device: Device) => boolean) {
    for (const customer of this.all.values()) {
      customer.devices = customer.devices.filter((device) => !isMeant(device));
    }
  }
}

/** The customer's data in a response, with the tokens that the app needs next. */
export const profileOf = (customer: Customer, accessToken: TokenPair) => {
  const { password, wrongPasswords, block, created, devices, ...profile } = customer;
  return { ...profile, birthdate: profile.dateOfBirth, accessToken };
};
