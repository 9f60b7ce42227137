/**
 * A discount code. `TRAIN10` works for everybody, `WELCOME15` once per customer, `SPRING25` has
 * expired.
 */
export type Promotion = {
  /** Sent with the fares; the app returns it with the order. */
  id: number;
  code: string;
  name: string;
  percent: number;
  limitationsCopy?: string;
  /** Valid for one order per customer. */
  isOnce: boolean;
  hasEnded: boolean;
};

const promotions: readonly Promotion[] = [
  {
    id: 501,
    code: 'TRAIN10',
    name: '10% off',
    percent: 10,
    limitationsCopy: 'Takes 10% off every ticket but Advance tickets.',
    isOnce: false,
    hasEnded: false,
  },
  {
    id: 502,
    code: 'WELCOME15',
    name: 'Welcome discount',
    percent: 15,
    isOnce: true,
    hasEnded: false,
  },
  { id: 503, code: 'SPRING25', name: 'Spring sale', percent: 25, isOnce: false, hasEnded: true },
];

export const promotionByCode = (typed: string) => {
  const code = typed.trim().toUpperCase();
  return promotions.find((promotion) => promotion.code === code);
};
