/*
 * Turns a delivery record into typed fields and tells how the tickets reach the customer. The
 * tests at the end compare the one field fulfilmentMethod with a different FulfilmentType each, so
 * an unknown or missing method makes all of them false. The collection fields feed the order's
 * calculation of the first collection day.
 */
import { FulfilmentType } from '@/config/orders';
import { construct, fields, Model, resolveWith } from '../build';
import type { ServiceTime } from '../ServiceTime';
import { Station } from '../Station';
import { Address } from './Address';

export class DeliveryOrder extends Model {
  readonly address?: Address;
  readonly collectionLocation?: Station;
  readonly collectionStartDate?: ServiceTime;
  /**
   * One day less than in the back end's record, because the constructor subtracts a day. To rebuild
   * a stored order use `restoreOrder`, which adds the day again first.
   */
  readonly collectionWindowDays?: number;
  readonly displayName?: string;
  readonly deliveryMethodId?: string;
  readonly fulfilmentMethod?: string;
  readonly internalName?: string;
  readonly isSignedFor?: boolean;
  readonly isTrackable?: boolean;
  /** Pence. */
  readonly price?: number;

  constructor(record?: object) {
    super();
    construct<DeliveryOrder>(this, record, {
      address: resolveWith(Address),
      collectionLocation: resolveWith(Station),
      collectionStartDate: fields.serviceTime,
      // A record with 9 days is stored as 8, and one with 1 day as 0, which the order then treats
      // as no window. A null must not get as far as this function: Number(null) is 0, so the
      // result would be -1, which does not count as missing.
      collectionWindowDays: (days) => Number(days) - 1,
      displayName: fields.string,
      deliveryMethodId: fields.string,
      fulfilmentMethod: fields.string,
      internalName: fields.string,
      isSignedFor: fields.boolean,
      isTrackable: fields.boolean,
      price: fields.number,
    });
  }

  isSmartcard() {
    return this.fulfilmentMethod === FulfilmentType.SMARTCARD;
  }

  isPrintTicket() {
    return this.fulfilmentMethod === FulfilmentType.PRINT_AT_HOME;
  }

  isStationCollection() {
    return this.fulfilmentMethod === FulfilmentType.COLLECTION;
  }

  isETicket() {
    return this.fulfilmentMethod === FulfilmentType.E_TICKET;
  }

  isQorb() {
    return this.fulfilmentMethod === FulfilmentType.QORB;
  }

  isPostalTicket() {
    return this.fulfilmentMethod === FulfilmentType.POSTAL;
  }
}
