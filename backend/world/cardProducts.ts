import { addDays, format } from 'date-fns';
import { FulfilmentType } from '@/config/orders';
import { Flexi } from '@/config/smartcards';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { type Clock, fromText, london, timeText } from './clock';
import { priceOf } from './fares/offers';
import { validityCodeOf } from './fares/ticketKinds';
import { faresOf, type Order, type OrderedFare } from './orders/order';
import type { Orders } from './orders/orders';
import type { Smartcards } from './smartcards';

const ISAM_ID = '07B0F353';
/** Tickets end at 04:29 on the morning after their last day. */
const EXPIRY_MINUTES = 269;

const dayOf = (text: string) => format(fromText(text), 'dd/MM/yyyy');

interface PassUse {
  used: number;
  activated?: Date;
}

/**
 * What is on the smartcards. Tickets that were bought for a card wait here until a phone loads them, and
 * activations of flexi passes until the card is held to a phone.
 */
export class CardProducts {
  private readonly loaded = new Set<number>();
  private readonly prepared = new Set<number>();
  private readonly passes = new Map<number, PassUse>();

  constructor(
    private readonly clock: Clock,
    private readonly orders: Orders,
    private readonly smartcards: Smartcards,
  ) {}

  /** Undefined for a card that is blocked or unknown. */
  read(isrn: string) {
    const bought = this.boughtFor(isrn);
    return bought
      ?.filter(({ fare }) => this.loaded.has(fare.id))
      .map(({ fare, order }) => this.productOf(fare, order));
  }

  /** Loads what waits for the card, and returns it. */
  load(isrn: string) {
    const waiting = (this.boughtFor(isrn) ?? []).filter(
      ({ fare, order }) => !this.loaded.has(fare.id) && !this.productOf(fare, order).isExpired,
    );
    for (const { fare } of waiting) {
      this.loaded.add(fare.id);
    }
    return waiting.map(({ fare, order }) => this.productOf(fare, order));
  }

  /** Returns whether the card has such a ticket with a pass left. */
  prepareActivation(isrn: string, productIdentifier: string, oid: number) {
    const product = this.read(isrn)?.find(
      ({ isamId, isamSeqNum }) => `${isamId}-${isamSeqNum}` === productIdentifier,
    );
    const isPossible =
      product?.isFlexi === true && product.oid === oid && Number(product.remainingPasses) > 0;
    if (isPossible) {
      this.prepared.add(oid);
    }
    return isPossible;
  }

  /** Writes the prepared activations onto the card. */
  activate(isrn: string) {
    for (const { oid = 0 } of this.read(isrn) ?? []) {
      if (this.prepared.delete(oid)) {
        const used = (this.passes.get(oid)?.used ?? 0) + 1;
        this.passes.set(oid, { used, activated: this.clock.now() });
      }
    }
  }

  private boughtFor(isrn: string) {
    const customerId = this.smartcards.holderOf(isrn);
    if (customerId === undefined) {
      return undefined;
    }
    return this.orders
      .boughtBy(customerId)
      .filter(({ delivery }) => delivery?.fulfilmentMethod === FulfilmentType.SMARTCARD)
      .flatMap((order) => faresOf(order).map((fare) => ({ fare, order })));
  }

  private productOf({ id, offer, tickets }: OrderedFare, order: Order): SmartcardProduct {
    const { kind, route, origin, destination } = offer;
    const adults = tickets.reduce((total, ticket) => total + ticket.adults, 0);
    const children = tickets.reduce((total, ticket) => total + ticket.children, 0);
    const lastDay = fromText(offer.returnUntil ?? offer.until);
    const end = addDays(lastDay, 1);
    const { used, activated } = this.passes.get(id) ?? { used: 0 };
    return {
      isamId: ISAM_ID,
      isamSeqNum: String(id).padStart(6, '0'),
      oid: id,
      originNlc: origin.nlc,
      destinationNlc: destination.nlc,
      ticketType: kind.name,
      travelClass: kind.isFirstClass ? 'First Class' : 'Standard Class',
      passengerText: [adults && `${adults} Adult`, children && `${children} Child`]
        .filter(Boolean)
        .join(', '),
      priceText: `£${(priceOf(offer) / 100).toFixed(2)}`,
      hasRailcard: tickets.some(({ railcard }) => railcard),
      isExpired: `${timeText(end).slice(0, 10)}T04:29:00` <= timeText(this.clock.now()),
      isCancelled: tickets.every(({ refunded }) => refunded),
      isFlexi: kind.isFlexi,
      isTravelcard: false,
      isGatePass: false,
      validityStartDTS: dayOf(offer.from),
      issueDate: dayOf(order.purchased ?? offer.from),
      validityText: `Ticket valid until ${format(lastDay, 'do MMMM yyyy')}`,
      expiryTime: EXPIRY_MINUTES,
      routeCode: route.code,
      validityCode: validityCodeOf(kind),
      adults,
      children,
      ...(kind.isFlexi && { remainingPasses: Flexi.TOTAL_PASSES - used }),
      ...(activated && {
        flexiActivation: format(activated, 'dd/MM/yyyy HH:mm'),
        flexiPassExpiry: format(addDays(london(activated), 1), "dd/MM/yyyy '00:00'"),
      }),
    };
  }
}
