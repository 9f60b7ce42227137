import type { Fares } from '@/model/journeyPlan/Fares';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';

/**
 * What the customer chose on a service card. Only a `SelectedService` knows whether its seats can
 * be reserved, and is then ordered with a reservation.
 */
export type ServiceSelection = Partial<SelectedService> & { readonly fares?: Fares };

/** The services of one trip, and how to order them. */
export interface TripSelection {
  readonly outboundService?: ServiceSelection | null;
  readonly returnService?: ServiceSelection | null;
  readonly isOpenReturn?: boolean;
  /** Codes of `SeatingPrefs`. */
  readonly reservationPreferences?: readonly string[] | null;
  /** The id of a fare that is bought again without choosing a journey. */
  readonly fareOnly?: string | null;
  readonly promoCode?: string | null;
}
