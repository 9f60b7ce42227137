import { GROUP_DISCOUNT_CODE, RailcardCodes, RailcardTypes } from '@/config/railcards';
import { dayKindOf } from '../timetable/serviceDay';

/** The discounts of a railcard and the passengers who get them. */
export type RailcardRule = {
  code: string;
  name: string;
  /** Percentages. */
  adultDiscount: number;
  childDiscount: number;
  minAdults: number;
  maxAdults: number;
  minChildren: number;
  maxChildren: number;
  /** The lowest price, in pence, on weekdays before 10:00. */
  morningMinimum: number;
  /** Not valid on weekdays on trains that leave before this minute of the day. */
  notBefore: number;
  /** A percentage. */
  seasonDiscount: number;
};

const THIRD = 100 / 3;
const HALF_PAST_NINE = 9 * 60 + 30;

const rule = (member: keyof typeof RailcardCodes, given: Partial<RailcardRule>): RailcardRule => ({
  code: RailcardCodes[member],
  name: RailcardTypes[member],
  adultDiscount: THIRD,
  childDiscount: 0,
  minAdults: 1,
  maxAdults: 1,
  minChildren: 0,
  maxChildren: 0,
  morningMinimum: 0,
  notBefore: 0,
  seasonDiscount: 0,
  ...given,
});

const family = { maxAdults: 4, childDiscount: 60, maxChildren: 4 };

const rules: readonly RailcardRule[] = [
  rule('SIXTEEN_TWENTY_FIVE', { morningMinimum: 1200 }),
  rule('TWENTY_SIX_THIRTY', { morningMinimum: 1200 }),
  rule('SENIOR', { notBefore: HALF_PAST_NINE }),
  rule('FAMILY_FRIENDS', { ...family, minChildren: 1, notBefore: HALF_PAST_NINE }),
  rule('NETWORK', { ...family, notBefore: 10 * 60 }),
  rule('VETERANS', { ...family, maxAdults: 2, morningMinimum: 1200 }),
  rule('DISABLED_PERSON', { maxAdults: 2 }),
  rule('DISABLED_CHILD', { minChildren: 1 }),
  rule('TWO_TOGETHER', { minAdults: 2, maxAdults: 2, notBefore: HALF_PAST_NINE }),
  rule('SIXTEEN_SEVENTEEN', { adultDiscount: 50, seasonDiscount: 50 }),
  rule('JOB_CENTER_PLUS', { adultDiscount: 50, seasonDiscount: 50 }),
  rule('ANNUAL_GOLD', { ...family, notBefore: HALF_PAST_NINE }),
  rule('HM_FORCE', { childDiscount: 60, maxChildren: 4, morningMinimum: 1200 }),
];

/** Not a railcard: a discount on off-peak tickets for adults who travel together. */
export const groupSaving: RailcardRule = {
  ...rule('SIXTEEN_TWENTY_FIVE', { minAdults: 3, maxAdults: 9 }),
  code: GROUP_DISCOUNT_CODE,
  name: 'GroupSave',
};

const byCode = new Map([...rules, groupSaving].map((one) => [one.code, one]));

export const railcardByCode = (code: string) => byCode.get(code);

const TEN = 10 * 60;

/** Rounds down to a multiple of five pence. */
export const roundPrice = (pence: number) => Math.floor((pence + 0.001) / 5) * 5;

/**
 * The price with a railcard. Without a departure, for tickets that are valid all day, the morning
 * restrictions do not apply.
 */
export const discountedPrice = (
  price: number,
  card: RailcardRule,
  who: 'adult' | 'child',
  departure?: { date: string; minute: number },
) => {
  const isMorning =
    departure !== undefined && dayKindOf(departure.date) === 'weekday' ? departure.minute : TEN;
  if (isMorning < card.notBefore) {
    return price;
  }
  const discount = who === 'adult' ? card.adultDiscount : card.childDiscount;
  const reduced = roundPrice(price * (1 - discount / 100));
  return Math.min(price, isMorning < TEN ? Math.max(reduced, card.morningMinimum) : reduced);
};
