/** How a customer wants automatic claims to be paid. */
export interface AutomaticRepayment {
  readonly method: string;
  readonly sortCode: string;
  readonly accountNumber: string;
  readonly paypalEmail: string;
  readonly charity: string | null;
}

export const readyRepayments: readonly (readonly [customerId: number, AutomaticRepayment])[] = [
  [
    100003,
    {
      method: 'bacs',
      sortCode: '401276',
      accountNumber: '12345678',
      paypalEmail: '',
      charity: null,
    },
  ],
];
