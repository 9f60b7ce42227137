import { addMonths, subDays } from 'date-fns';
import type { DRC_TYPE } from '@/config/digitalRailcards';
import { type Clock, timeText } from './clock';
import type { DigitalRailcard } from './digitalRailcards';
import { railcardOnSale } from './railcardCatalogue';

/** As railcards write it: with a blank between date and time. */
export const railcardTime = (moment: Date | number) => timeText(moment).replace('T', ' ');

const otherPhone = { id: 'other-phone', name: 'Old phone', addedDate: '2026-01-05' };
const tablet = { id: 'tablet', name: 'Tablet', addedDate: '2026-02-11' };

const tickner = {
  primaryTitle: 'Mr',
  primaryFirstName: 'Tom',
  primaryLastName: 'Tickner',
  dateOfBirth: '1988-04-17',
};
const railton = {
  primaryTitle: 'Mx',
  primaryFirstName: 'robin',
  primaryLastName: 'Railton',
  dateOfBirth: '2003-09-21',
};
const second = {
  secondaryTitle: 'Ms',
  secondaryFirstName: 'Ada',
  secondaryLastName: 'Archer',
};

/** The railcards of the customers who exist from the start. */
export const makeReadyRailcards = (clock: Clock): readonly DigitalRailcard[] => {
  const now = clock.now();
  const railcard = (
    id: number,
    customerId: number,
    railcardCode: DRC_TYPE,
    given: Partial<DigitalRailcard>,
  ): DigitalRailcard => {
    const onSale = railcardOnSale(railcardCode);
    const validUntil = railcardTime(addMonths(now, 7));
    return {
      id,
      customerId,
      railcardCode,
      railcardName: onSale?.railcardName ?? railcardCode,
      railcardNumber: `${railcardCode}407${id}`,
      barcode: `KVD${id}/${railcardCode}/${customerId}`,
      railcardExpirationLength: '1Y',
      state: 'Active',
      isFavourite: false,
      isRenewable: false,
      sendRenewalNotification: true,
      documentType: 'Passport',
      documentNumber: '123456789',
      validUntil,
      seasonTicketValidUntil: validUntil,
      info: onSale?.info,
      titleBgColor: onSale?.titleBgColor,
      titleFontColor: onSale?.titleFontColor,
      ...given,
    };
  };
  const over = railcardTime(subDays(now, 9));

  return [
    railcard(7001, 100002, 'NEW', tickner),
    railcard(7101, 100006, 'YNG', { ...railton, isFavourite: true, device1: otherPhone }),
    railcard(7102, 100006, '2TR', {
      ...railton,
      ...second,
      isRenewable: true,
      device1: otherPhone,
      device2: tablet,
    }),
    railcard(7103, 100006, 'TSU', { ...railton, seasonTicketValidUntil: over }),
    railcard(7104, 100006, 'FAM', {
      ...railton,
      ...second,
      state: 'Expired',
      isRenewable: true,
      validUntil: over,
    }),
    railcard(7105, 100006, 'NEW', { ...railton, state: 'Blocked' }),
    railcard(7106, 100006, 'SRN', { ...railton, state: 'Pending', barcode: undefined }),
    railcard(7107, 100006, 'TST', { ...railton, state: 'Failed', barcode: undefined }),
  ];
};
