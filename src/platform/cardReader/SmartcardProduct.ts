/** A ticket on the customer's smartcard, as the card reader reports it. */
export interface SmartcardProduct {
  readonly isamId?: string;
  readonly isamSeqNum?: string;
  readonly oid?: number;
  readonly originNlc?: string;
  readonly destinationNlc?: string;
  readonly ticketType?: string;
  readonly travelClass?: string;
  readonly passengerText?: string;
  readonly priceText?: string;
  readonly hasRailcard?: boolean;
  readonly isExpired?: boolean;
  readonly isCancelled?: boolean;
  readonly isFlexi?: boolean;
  readonly isTravelcard?: boolean;
  readonly isGatePass?: boolean;
  readonly remainingPasses?: number | string;
  /** "dd/MM/yyyy HH:mm", like `flexiActivation`. */
  readonly flexiPassExpiry?: string;
  /** In minutes after midnight. */
  readonly expiryTime?: number | string;
  readonly flexiActivation?: string;
  /** "dd/MM/yyyy", like `issueDate`. */
  readonly validityStartDTS?: string;
  readonly issueDate?: string;
  readonly validityText?: string;
  readonly validUntilText?: string;
  readonly exp?: string | number;
  readonly removeDate?: string | number;
  readonly productRetailer?: string | number;
  readonly validityCode?: string | number;
  readonly adults?: string | number;
  readonly children?: string | number;
  readonly numConcession?: string | number;
  readonly paymentMethod?: string | number;
  readonly passDuration?: string | number;
  readonly routeCode?: string | number;
}
