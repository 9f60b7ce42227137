import { OrderDeliveryType } from '@/config/orders';
import { construct, fields, Model, resolveAllWith, resolveWith } from '@/model/build';
import { Station } from '@/model/Station';

/** What becomes of the order's discount with one delivery method. */
export class PromotionalDiscountDelivery extends Model {
  /** False if the discount is lost with this method. */
  readonly isApplicable?: boolean;
  /** In pence. */
  readonly value?: number;

  constructor(record?: object) {
    super();
    construct<PromotionalDiscountDelivery>(this, record, {
      isApplicable: fields.boolean,
      value: fields.number,
    });
  }
}

/** One way of delivering the tickets of an order. */
export class DeliveryOption extends Model {
  readonly id?: string;
  readonly brand?: string;
  /** Where the tickets can be loaded onto a smartcard, or collected. */
  readonly collectionPoints?: readonly Station[];
  readonly displayName?: string;
  readonly fulfilmentMethod?: string;
  /** The kind of delivery: an `OrderDeliveryType`. */
  readonly internalName?: string;
  /** Set if the order can only be delivered onto a smartcard. */
  readonly isEnforced?: boolean;
  /** Whether a new smartcard would reach the customer before the journey. */
  readonly isDeliverableOnTime?: boolean;
  readonly isSignedFor?: boolean;
  readonly isTrackable?: boolean;
  readonly maxOrderPrice?: number;
  readonly minOrderPrice?: number;
  /** In pence. */
  readonly price?: number;
  /** Why the method cannot be used. The name of each record's only field is the reason. */
  readonly errors: readonly Readonly<Record<string, unknown>>[] = [];
  readonly suggestedCollectionPoint?: Station;
  readonly promotionalDiscountDelivery?: PromotionalDiscountDelivery;

  constructor(record?: object) {
    super();
    construct<DeliveryOption>(this, record, {
      id: fields.string,
      brand: fields.string,
      collectionPoints: resolveAllWith(Station),
      displayName: fields.string,
      fulfilmentMethod: fields.string,
      internalName: fields.string,
      isEnforced: fields.boolean,
      isDeliverableOnTime: fields.boolean,
      isSignedFor: fields.boolean,
      isTrackable: fields.boolean,
      maxOrderPrice: fields.number,
      minOrderPrice: fields.number,
      price: fields.number,
      errors: fields.records,
      suggestedCollectionPoint: resolveWith(Station),
      promotionalDiscountDelivery: resolveWith(PromotionalDiscountDelivery),
    });
  }

  isSmartcard() {
    return this.internalName === OrderDeliveryType.SMARTCARD;
  }

  isStationCollection() {
    return this.internalName === OrderDeliveryType.STATION;
  }

  hasError(...reasons: readonly string[]) {
    return this.errors.some((error) => reasons.some((reason) => reason in error));
  }
}
