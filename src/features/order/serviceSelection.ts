import type { Fares } from '@/model/journeyPlan/Fares';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';

/**
 * What the customer chose on a service card. Only one built as a `SelectedService` can tell that its
 * seats can be reserved, and is then ordered with a reservation.
 */
export type ServiceSelection = Partial<SelectedService> & { readonly fares?: Fares };

/** The services of one trip and how they are to be ordered. */
export interface TripSelection {
  readonly outboundService?: ServiceSelection | null;
  readonly returnService?: ServiceSelection | null;
  readonly isOpenReturn?: boolean;
  /** Codes of `SeatingPrefs`. */
  readonly reservationPreferences?: readonly string[] | null;
  /** The id of a known fare that is bought again without a journey. */
  readonly fareOnly?: string | null;
  readonly promoCode?: string | null;
}
