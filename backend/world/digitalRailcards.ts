import { addMonths } from 'date-fns';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { type Clock, timeText } from './clock';

/** As the app receives it, but for the address of the photo, which depends on the server's. */
export type DigitalRailcard = Omit<CustomerDRC, 'primaryPhotoUUID' | 'secondaryPhotoUUID'>;

/** What customers hold, in any state. */
export class DigitalRailcards {
  private readonly byCustomer: Map<number, DigitalRailcard[]>;

  constructor(clock: Clock) {
    const validUntil = timeText(addMonths(clock.now(), 7)).replace('T', ' ');
    const networkRailcard: DigitalRailcard = {
      id: 7001,
      customerId: 100002,
      railcardCode: 'NEW',
      railcardName: 'Network Railcard',
      railcardNumber: 'NEW4071882',
      railcardExpirationLength: '1Y',
      state: 'Active',
      isFavourite: false,
      isRenewable: false,
      sendRenewalNotification: true,
      primaryTitle: 'Mr',
      primaryFirstName: 'Tom',
      primaryLastName: 'Tickner',
      dateOfBirth: '1988-04-17',
      documentType: 'Passport',
      documentNumber: '123456789',
      validUntil,
      seasonTicketValidUntil: validUntil,
      info: 'A third off most fares in the South East after 10 am on weekdays.',
      titleBgColor: '#004c7f',
      titleFontColor: '#ffffff',
    };
    this.byCustomer = new Map([[100002, [networkRailcard]]]);
  }

  of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }
}
