import { addYears, subDays } from 'date-fns';
import type { DRC_STATE } from '@/config/digitalRailcards';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { type Clock, dateText, fromText } from './clock';
import { type Photo, readyPhoto } from './holderPhotos';
import { PaymentProblem } from './payments/PaymentProblem';
import { makeReadyRailcards, railcardTime } from './readyRailcards';

/** As the app receives it, but for the addresses of the photos, which depend on the server's. */
export type DigitalRailcard = Omit<CustomerDRC, 'primaryPhotoUUID' | 'secondaryPhotoUUID'>;

export type Holder = 'primary' | 'secondary';
export type HolderPhotos = Partial<Record<Holder, Photo>>;

/** What the app's form tells of a new or renewed railcard. */
export type RailcardDetails = Pick<
  DigitalRailcard,
  | 'railcardCode'
  | 'railcardName'
  | 'railcardExpirationLength'
  | 'info'
  | 'titleBgColor'
  | 'titleFontColor'
  | 'primaryTitle'
  | 'primaryFirstName'
  | 'primaryLastName'
  | 'secondaryTitle'
  | 'secondaryFirstName'
  | 'secondaryLastName'
  | 'dateOfBirth'
  | 'documentType'
  | 'documentNumber'
>;

type Changeable = { -readonly [Key in keyof DigitalRailcard]: DigitalRailcard[Key] };

interface Purchase {
  /** In pence. */
  readonly price: number;
  readonly replaces?: Changeable;
  isPaid: boolean;
  /** How often the railcard is still read as "Pending". */
  reads: number;
}

/** What customers hold, in any state. */
export class DigitalRailcards {
  private readonly railcards: Changeable[];
  private readonly photos = new Map<number, HolderPhotos>();
  private readonly purchases = new Map<number, Purchase>();
  private readonly renewed = new Set<number>();
  /** What becomes of the next railcard that is paid. */
  nextState: DRC_STATE = 'Active';
  /** How often a railcard that is ordered from now on is read as "Pending" once it is paid. */
  readsUntilActive = 1;

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
  ) {
    this.railcards = [...makeReadyRailcards(clock)];
    for (const { id, secondaryFirstName } of this.railcards) {
      this.photos.set(id, {
        primary: readyPhoto,
        ...(secondaryFirstName && { secondary: readyPhoto }),
      });
    }
  }

  of(customerId: number) {
    const now = railcardTime(this.clock.now());
    const own = this.railcards.filter((railcard) => railcard.customerId === customerId);
    for (const railcard of own) {
      if (railcard.state === 'Active' && (railcard.validUntil ?? now) < now) {
        this.expire(railcard);
      }
    }
    return own;
  }

  byId(id: number) {
    return this.railcards.find((railcard) => railcard.id === id);
  }

  photosOf(id: number): HolderPhotos {
    return this.photos.get(id) ?? {};
  }

  /** Call it whenever the app reads its list: paid railcards are issued a few reads later. */
  noteRead(customerId: number) {
    for (const railcard of this.of(customerId)) {
      const purchase = this.purchases.get(railcard.id);
      if (purchase?.isPaid && railcard.state === 'Pending') {
        if (purchase.reads === 0) {
          this.issue(railcard, purchase);
        }
        purchase.reads -= 1;
      }
    }
  }

  order(customerId: number, details: RailcardDetails, photos: HolderPhotos, price: number) {
    return this.add(customerId, details, photos, {
      price,
      isPaid: false,
      reads: this.readsUntilActive,
    });
  }

  /** What the form leaves out stays as it was: the photos, and the second holder as a whole. */
  renew(old: DigitalRailcard, details: RailcardDetails, photos: HolderPhotos, price: number) {
    const { secondaryTitle, secondaryFirstName, secondaryLastName } = old;
    const secondHolder = details.secondaryFirstName
      ? {}
      : { secondaryTitle, secondaryFirstName, secondaryLastName };
    return this.add(
      Number(old.customerId),
      { ...details, ...secondHolder },
      { ...this.photosOf(old.id), ...photos },
      { price, replaces: this.byId(old.id), isPaid: false, reads: this.readsUntilActive },
    );
  }

  /** Begins to issue a railcard whose payment was taken. */
  pay(railcard: DigitalRailcard, amount: number) {
    const purchase = this.purchases.get(railcard.id);
    if (!purchase) {
      throw new PaymentProblem('Nothing is to be paid for this railcard.');
    }
    if (amount !== purchase.price) {
      throw new PaymentProblem(`The payment is ${amount} of ${purchase.price} pence.`);
    }
    purchase.isPaid = true;
  }

  isPaid({ id }: DigitalRailcard) {
    return this.purchases.get(id)?.isPaid ?? false;
  }

  /** There is one favourite at most. */
  setFavourite(railcard: DigitalRailcard, isFavourite: boolean) {
    for (const other of this.of(Number(railcard.customerId))) {
      other.isFavourite = isFavourite && other.id === railcard.id;
    }
  }

  change(railcard: DigitalRailcard, changes: Partial<DigitalRailcard>) {
    Object.assign(railcard, changes);
  }

  expire(railcard: DigitalRailcard) {
    const now = railcardTime(this.clock.now());
    const isOver = (railcard.validUntil ?? '') < now;
    this.change(railcard, {
      state: 'Expired',
      isRenewable: !this.renewed.has(railcard.id),
      validUntil: isOver ? railcard.validUntil : railcardTime(subDays(this.clock.now(), 1)),
    });
  }

  private add(
    customerId: number,
    details: RailcardDetails,
    photos: HolderPhotos,
    purchase: Purchase,
  ) {
    const id = this.newId();
    const validUntil = this.endOf(details, purchase.replaces);
    const railcard: DigitalRailcard = {
      ...details,
      id,
      customerId,
      state: 'Pending',
      isFavourite: false,
      isRenewable: false,
      sendRenewalNotification: purchase.replaces?.sendRenewalNotification ?? false,
      validUntil,
      seasonTicketValidUntil: validUntil,
      railcardNumber: `${details.railcardCode}407${id}`,
    };
    this.railcards.push(railcard);
    this.photos.set(id, photos);
    this.purchases.set(id, purchase);
    return railcard;
  }

  /** A renewal begins where the old railcard ends, or today if that is over. */
  private endOf({ railcardExpirationLength }: RailcardDetails, old?: DigitalRailcard) {
    const today = dateText(this.clock.now());
    const isRunning = old?.validUntil !== undefined && old.validUntil.slice(0, 10) >= today;
    const start = isRunning
      ? fromText(`${old.validUntil?.slice(0, 10)}T23:59:59`)
      : subDays(fromText(`${today}T23:59:59`), 1);
    return railcardTime(addYears(start, railcardExpirationLength === '3Y' ? 3 : 1));
  }

  private issue(railcard: Changeable, { replaces }: Purchase) {
    railcard.state = this.nextState;
    this.nextState = 'Active';
    if (railcard.state !== 'Active') {
      return;
    }
    railcard.barcode = `KVD${railcard.id}/${railcard.railcardCode}/${railcard.customerId}`;
    if (replaces) {
      replaces.isRenewable = false;
      this.renewed.add(replaces.id);
    }
    const favourite = this.of(Number(railcard.customerId)).find(({ isFavourite }) => isFavourite);
    if (!favourite || favourite === replaces || favourite.state !== 'Active') {
      this.setFavourite(railcard, true);
    }
  }
}
