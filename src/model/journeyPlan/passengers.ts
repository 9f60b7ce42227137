/** Adults and children together. */
export const maxTotalPassengers = 9;

type PlannerChoices = {
  readonly generalTicket: { readonly railcards?: readonly { readonly quantity: number }[] };
};

/**
 * Sums quantities, not entries: railcards with quantities 2 and 1 give 3, and a missing list gives
 * 0.
 */
export const getTotalGeneralTicketRailcards = ({ generalTicket }: PlannerChoices) =>
  (generalTicket.railcards ?? []).reduce((total, { quantity }) => total + quantity, 0);
