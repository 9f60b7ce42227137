import type { AssistedBookingForm, UP3Leg } from '@/features/assistedTravel/assistanceRecords';
import type { AccessibilityProfile } from '@/features/assistedTravel/profile/AccessibilityProfile';
import { type Clock, fromText } from './clock';

type Profile = AccessibilityProfile & { id: number };

export type Booking = AssistedBookingForm & {
  sysId: string;
  number: string;
  isCancelled?: boolean;
};

/** The profile that one of the ready customers has from the start. */
const readyProfiles: readonly [number, AccessibilityProfile][] = [
  [
    100002,
    {
      title: 'Mr',
      firstNames: 'Tom',
      surname: 'Tickner',
      contactNumber: '07700900102',
      addressLine1: '14 Station Road',
      town: 'Ashford',
      county: 'UK',
      postCode: 'TN23 1PP',
      contactMethod: 'phone',
      assistanceLocation: 'all_points',
      reasonForAssistance: ['Permanent Wheelchair User'],
      participateSurvey: 'no',
      participateImprovementSurvey: 'yes',
      pushNotify: null,
    },
  ],
];

const arrivalOf = (legs: readonly UP3Leg[]) => {
  const { arrivalDate = '', arrivalHour = '', arrivalMinutes = '' } = legs.at(-1) ?? {};
  return fromText(`${arrivalDate.split('/').reverse().join('-')}T${arrivalHour}:${arrivalMinutes}`);
};

export class Assistance {
  private readonly profiles = new Map<number, Profile>();
  private readonly bookings = new Map<number, Booking[]>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
  ) {
    for (const [customerId, profile] of readyProfiles) {
      this.saveProfile(customerId, profile);
    }
  }

  profileOf(customerId: number) {
    return this.profiles.get(customerId);
  }

  saveProfile(customerId: number, profile: AccessibilityProfile) {
    const id = this.profiles.get(customerId)?.id ?? this.newId();
    this.profiles.set(customerId, { ...profile, id });
  }

  deleteProfile(customerId: number) {
    this.profiles.delete(customerId);
  }

  /** Newest first. */
  bookedBy(customerId: number) {
    return this.bookings.get(customerId) ?? [];
  }

  /** Signed-out passengers find their bookings nowhere. */
  book(customerId: number | undefined, form: AssistedBookingForm) {
    const id = this.newId();
    const booking: Booking = { ...form, sysId: `assist-${id}`, number: `PA${id}` };
    if (customerId !== undefined) {
      this.bookings.set(customerId, [booking, ...this.bookedBy(customerId)]);
    }
    return booking;
  }

  stateOf({ isCancelled }: Booking, legs: readonly UP3Leg[]) {
    if (isCancelled) {
      return 'Cancelled';
    }
    return legs.length > 0 && arrivalOf(legs) < this.clock.now() ? 'Completed' : 'Pending';
  }
}
