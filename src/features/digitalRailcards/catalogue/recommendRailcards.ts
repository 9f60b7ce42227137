import {
  type DRC_AGE_OPTIONS,
  DRC_IS_KELVORA,
  type DRC_TRAVEL_TYPE,
  DRC_TYPE,
} from '@/config/digitalRailcards';
import type { DRCToBuy } from '../railcardRecords';

export type AgeOption = (typeof DRC_AGE_OPTIONS)[number];

/** What the customer has told; each answer may be missing. */
export interface RailcardAnswers {
  readonly age?: AgeOption;
  readonly travelType?: DRC_TRAVEL_TYPE;
  /** Whether they travel where the Network Railcard is valid. */
  readonly isKelvora?: DRC_IS_KELVORA;
}

type Codes = readonly (string | undefined)[];

const { TSU, YNG, TST, SRN, NEW, FAM, '2TR': TWO_TOGETHER } = DRC_TYPE;
const forAnyAge: Codes = [TSU, YNG, TST, SRN];
const forAnyCompany: Codes = [FAM, TWO_TOGETHER];
const forCompany: Readonly<Record<DRC_TRAVEL_TYPE, Codes>> = {
  ALONE: [],
  WITH_PARTNER: [TWO_TOGETHER],
  CHILDREN: [FAM],
};

const coversAge = ({ minAge, maxAge }: DRCToBuy, age: AgeOption) =>
  Boolean(minAge) &&
  Number(minAge) <= age.minAge &&
  (age.maxAge === null ? maxAge === null : typeof maxAge === 'number' && maxAge >= age.maxAge);

export const hasAnswers = (answers: RailcardAnswers) => Object.values(answers).some(Boolean);

/** The railcards that suit the customer's answers: all of them if there are none. */
export const recommendRailcards = (railcards: readonly DRCToBuy[], answers: RailcardAnswers) => {
  const { age, travelType, isKelvora } = answers;
  const suitable: Codes = [
    ...(age ? [] : forAnyAge),
    ...(isKelvora === DRC_IS_KELVORA.NO ? [] : [NEW]),
    ...(travelType ? forCompany[travelType] : forAnyCompany),
  ];
  return hasAnswers(answers)
    ? railcards.filter(
        (railcard) => suitable.includes(railcard.railcardCode) || (age && coversAge(railcard, age)),
      )
    : railcards;
};
