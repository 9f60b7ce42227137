/** What the form of a new card holds. Only the provider's module may be given its number and code. */
export interface CardFormValues {
  readonly cardNumber: string;
  readonly cardholderName: string;
  /** MM/YY */
  readonly expiry: string;
  readonly cvv: string;
  readonly addressLine1: string;
  readonly addressLine2: string;
  readonly town: string;
  readonly county: string;
  readonly postCode: string;
  readonly saveCard: boolean;
  readonly nickname: string;
  readonly email: string;
  readonly phone: string;
}

/** The form of a new card, as its screen sees it. */
export interface CardFormHandle {
  /** Shows the errors, if there are any. */
  readonly handleSubmit: () => void;
  readonly isValid: boolean;
  readonly values: CardFormValues;
}
