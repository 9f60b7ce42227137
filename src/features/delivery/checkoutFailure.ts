/** Why a checkout stopped. */
export interface CheckoutFailure {
  /**
   * - `refused`, `unanswered`: a request failed. The order holds every trip.
   * - `orderOver`: the order can no longer be used.
   * - `unsettled`: a payment is under way, or its outcome is unknown.
   * - `tripLost`: the trip could not be added again and is no longer in the order.
   * - `tripUncertain`: nobody knows whether the trip is in the order; `finishReplacement` finds out.
   * - `left`: the customer has left the screen or signed out.
   */
  readonly reason:
    | 'refused'
    | 'unanswered'
    | 'orderOver'
    | 'unsettled'
    | 'tripLost'
    | 'tripUncertain'
    | 'left';
  /** The stations of the trip that is lost or uncertain. */
  readonly trip?: { readonly origin: string; readonly destination: string };
}
