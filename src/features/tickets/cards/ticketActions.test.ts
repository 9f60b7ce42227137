import { QorbExpireStatus, QorbStatus } from '@/config/qorbs';
import { JPResultsType } from '@/config/seasonTickets';
import { aFare, aJourney, aTicket } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import { TicketWallet } from '../TicketWallet';
import { getQorbAction, getQorbOptions } from './qorbActions';
import { describeWalletTicket, getWalletAction, getWalletOptions } from './walletTicket';

const { ACTIVE, EXPIRED, REFUNDED, SUSPENDED } = QorbStatus;
const flexi = { ticketTypeName: JPResultsType.FS };

describe('a barcode ticket', () => {
  // biome-ignore format: a table
  test.each([
    ['in use', ACTIVE, {}, 'show', 'orderDetails refund delayRepay delayRepayCoupons reorder'],
    ['of another phone', ACTIVE, { isOnThisPhone: false }, 'download', 'orderDetails refund delayRepay delayRepayCoupons reorder'],
    ['ending soon', ACTIVE, { qorbExpireStatus: QorbExpireStatus.EXPIRING_SOON }, 'show', 'orderDetails refund delayRepay delayRepayCoupons'],
    ['without a running pass', ACTIVE, flexi, 'activate', 'orderDetails refund delayRepay delayRepayCoupons reorder activatedPasses'],
    ['with a running pass', ACTIVE, { ...flexi, isFlexiActivated: true }, 'show', 'orderDetails refund delayRepay delayRepayCoupons reorder activatedPasses'],
    ['without passes', ACTIVE, { ...flexi, qorbExpireStatus: QorbExpireStatus.ALL_FLEXI_PASSES_USED }, undefined, 'orderDetails refund delayRepay delayRepayCoupons activatedPasses'],
    ['that is suspended', SUSPENDED, {}, undefined, 'orderDetails refund delayRepay delayRepayCoupons reorder'],
    ['that is over', EXPIRED, { qorbExpireStatus: QorbExpireStatus.EXPIRED, isDelayRepayAvailable: false }, 'reorder', 'orderDetails refund'],
    ['that was refunded', REFUNDED, { qorbExpireStatus: QorbExpireStatus.REFUNDED }, 'reorder', 'orderDetails delayRepay delayRepayCoupons'],
  ])('%s', (_kind, status, given, action, options) => {
    const { isOnThisPhone, ...rules } = {
      ticketTypeName: JPResultsType.MS as JPResultsType,
      qorbExpireStatus: QorbExpireStatus.ACTIVE as QorbExpireStatus,
      isFlexiActivated: false,
      isDelayRepayAvailable: true,
      isOnThisPhone: true,
      ...given,
    };
    expect(getQorbAction({ status }, rules, isOnThisPhone)).toBe(action);
    expect(getQorbOptions({ status }, rules, true).join(' ')).toBe(options);
  });
});

const inDays = (days: number) => ServiceTime.now().plus({ days }).formatISOForAPI();

/** A ticket whose outward journey is valid until the given day from now. */
const aFareUntil = (days: number, type: object = {}) =>
  aFare({
    outwardJourney: aJourney(inDays(days - 1), inDays(days - 1), { validTo: inDays(days) }),
    ticketTypeCode: { code: 'SDS', name: 'Anytime Day Single', ...type },
    tickets: [aTicket({ refundState: 'refundable' })],
  });
const advance = { isAdvance: true };
const eTickets = { eticketData: [{ barcode: 'KVE1' }] };

describe('a ticket of the wallet', () => {
  // biome-ignore format: a table
  test.each([
    ['e-ticket', 'ACTIVE', aFareUntil(1), eTickets, 'viewETicket', 'orderDetails refund delayRepay reorder'],
    ['Advance e-ticket', 'ACTIVE', aFareUntil(1, advance), eTickets, 'viewETicket', 'orderDetails refund delayRepay amend'],
    ['ticket from a machine', 'ACTIVE', aFareUntil(1), {}, undefined, 'orderDetails refund delayRepay reorder'],
    ['flexi season without passes on a smartcard', 'ACTIVE', aFareUntil(1), { smartTicketFlexiPassRemaining: 0 }, 'loadAndView', 'orderDetails refund delayRepay reorder'],
    ['expired e-ticket', 'EXPIRED', aFareUntil(-27), eTickets, 'reorder', 'orderDetails viewETicket refund delayRepay'],
    ['ticket that expired long ago', 'EXPIRED', aFareUntil(-29), {}, 'reorder', 'orderDetails refund'],
    ['expired Advance ticket', 'EXPIRED', aFareUntil(-29, advance), {}, undefined, 'orderDetails refund amend'],
    ['refunded ticket', 'REFUNDED', aFareUntil(1), {}, 'reorder', 'orderDetails delayRepay'],
  ] as const)('%s', (_kind, ticketState, fare, record, action, options) => {
    const ticket = new TicketWallet({ id: '1', ticketState, fares: [fare], ...record });
    const details = describeWalletTicket(ticket);
    if (!details) throw new Error('The ticket has no fare.');
    expect(getWalletAction(ticket, details, false)).toBe(action);
    expect(getWalletOptions(ticket, details, true).join(' ')).toBe(options);
  });

  test('a return bought as two singles opens with the way back once the way there is over', () => {
    const [there, back] = [aFareUntil(-1), aFareUntil(1)].map((fare, index) =>
      aFare({ ...fare, fareId: index + 1 }),
    );
    const details = describeWalletTicket(new TicketWallet({ fares: [back, there] }));
    expect(details).toMatchObject({
      fare: { fareId: 1 },
      secondFare: { fareId: 2 },
      isReturn: true,
      isOutwardExpired: true,
      isReturnExpired: false,
    });
    expect(details?.validTo?.formatDate()).toBe(inDays(1).slice(0, 10));
  });
});
