import type { Address, NewCustomer } from './customers';

/** The password of all ready customers. */
export const developmentPassword = 'Passenger1';

const home = (id: string, line1: string, town: string, postCode: string): Address => ({
  id,
  name: 'Home',
  line1,
  line2: '',
  line3: '',
  town,
  postCode,
  country: 'GBR',
  default: true,
  isSmartcard: false,
});

const smartcardAddress = (address: Address, id: string): Address => ({
  ...address,
  id,
  name: 'Smartcard',
  default: false,
  isSmartcard: true,
});

const ticketsHome = home('3001', '14 Station Road', 'Ashford', 'TN23 1PP');

/**
 * The customers that exist from the start. Their orders, tickets and claims are defined elsewhere,
 * by `id`.
 */
export const readyCustomers: readonly NewCustomer[] = [
  {
    id: 100001,
    title: 'Ms',
    firstNames: 'Nora',
    surname: 'Newell',
    email: 'new@passenger.example',
    password: developmentPassword,
  },
  {
    id: 100002,
    title: 'Mr',
    firstNames: 'Tom',
    surname: 'Tickner',
    email: 'tickets@passenger.example',
    password: developmentPassword,
    telephoneNumber: '07700900102',
    dateOfBirth: '1988-04-17',
    smartcardRegistered: true,
    hasSmartcard: true,
    addresses: [ticketsHome, smartcardAddress(ticketsHome, '3002')],
    preferences: { emailServiceUpdates: true },
  },
  {
    id: 100003,
    title: 'Dr',
    firstNames: 'Clara',
    surname: 'Clayton',
    email: 'claims@passenger.example',
    password: developmentPassword,
    telephoneNumber: '07700900103',
    dateOfBirth: '1975-11-02',
    autoDrOptedIn: true,
    addresses: [home('3003', '3 Mill Lane', 'Tonbridge', 'TN9 1AB')],
    preferences: { autoDelayRepayEmail: true, autoDelayRepayApp: true },
  },
  {
    id: 100004,
    firstNames: 'Dorian',
    surname: 'Dormer',
    email: 'dormant@passenger.example',
    password: developmentPassword,
    block: 'dormant',
  },
  {
    id: 100005,
    firstNames: 'Lou',
    surname: 'Lockwood',
    email: 'locked@passenger.example',
    password: developmentPassword,
    block: 'locked',
  },
  {
    id: 100006,
    title: 'Mx',
    firstNames: 'Robin',
    surname: 'Railton',
    email: 'railcards@passenger.example',
    password: developmentPassword,
    dateOfBirth: '2003-09-21',
  },
];
