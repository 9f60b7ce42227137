import type { DRC_TYPE } from '@/config/digitalRailcards';
import type { DRCToBuy } from '@/features/digitalRailcards/railcardRecords';

export type RailcardOnSale = DRCToBuy & { readonly railcardCode: DRC_TYPE };

const ONE_YEAR = 3500;
const THREE_YEARS = 8000;

const onSale = (
  id: number,
  railcardCode: DRC_TYPE,
  railcardName: string,
  titleBgColor: string,
  given: Partial<DRCToBuy> & Pick<DRCToBuy, 'info' | 'uniqueSellingPoints'>,
): RailcardOnSale => ({
  id,
  railcardCode,
  railcardName,
  titleBgColor,
  titleFontColor: '#ffffff',
  oneYear: true,
  oneYearPrice: ONE_YEAR,
  threeYear: true,
  threeYearPrice: THREE_YEARS,
  minAge: null,
  maxAge: null,
  maxAge3Year: null,
  dobRequired: false,
  secondCardHolder: false,
  secondCardHolderRequired: false,
  ...given,
});

const oneYearOnly = { threeYear: false, threeYearPrice: 0 };

export const catalogue: readonly RailcardOnSale[] = [
  onSale(1, 'TSU', '16-17 Saver Railcard', '#ffe802', {
    ...oneYearOnly,
    titleFontColor: '#000000',
    minAge: 16,
    maxAge: 17,
    dobRequired: true,
    uniqueSellingPoints: ['Half price on most fares', 'Also for season tickets'],
    info: 'Half price on most fares and on season tickets.\nValid until the day before you are 18.',
  }),
  onSale(2, 'YNG', '16-25 Railcard', '#d15300', {
    minAge: 16,
    maxAge: 25,
    maxAge3Year: 23,
    dobRequired: true,
    uniqueSellingPoints: ['A third off most fares', 'For everybody from 16 to 25'],
    info: 'A third off most fares.\nBefore 10 am on weekdays a fare costs at least <b>£12</b>.',
  }),
  onSale(3, 'TST', '26-30 Railcard', '#c72f00', {
    minAge: 26,
    maxAge: 30,
    maxAge3Year: 30,
    dobRequired: true,
    uniqueSellingPoints: ['A third off most fares', 'For everybody from 26 to 30'],
    info: 'A third off most fares.\nBefore 10 am on weekdays a fare costs at least <b>£12</b>.',
  }),
  onSale(4, 'SRN', 'Senior Railcard', '#1a0959', {
    minAge: 60,
    dobRequired: true,
    uniqueSellingPoints: ['A third off most fares', 'For everybody over 60'],
    info: 'A third off most fares.\nNot valid in the morning peak in the South East.',
  }),
  onSale(5, 'NEW', 'Network Railcard', '#004c7f', {
    ...oneYearOnly,
    uniqueSellingPoints: ['A third off in the South East', 'Up to four adults travel together'],
    info: 'A third off most fares in the South East after 10 am on weekdays.',
  }),
  onSale(6, '2TR', 'Two Together Railcard', '#71217f', {
    ...oneYearOnly,
    secondCardHolder: true,
    secondCardHolderRequired: true,
    uniqueSellingPoints: ['A third off for two', 'For two who travel together'],
    info: 'A third off most fares when both holders travel together.\nAfter 9.30 am on weekdays.',
  }),
  onSale(7, 'FAM', 'Family and Friends Railcard', '#a60000', {
    secondCardHolder: true,
    uniqueSellingPoints: ['A third off for adults', '60% off for children'],
    info: 'A third off for up to four adults, 60% off for up to four children.',
  }),
];

export const railcardOnSale = (code: string) =>
  catalogue.find(({ railcardCode }) => railcardCode === code);

/** By code, the prices in pence of the railcards that a discount covers; 0 means no discount. */
const discounts = [
  {
    code: 'RAIL10',
    discountId: 501,
    prices: [
      { railcardCode: 'YNG', oneYearPrice: 3150, threeYearPrice: 7200 },
      { railcardCode: 'SRN', oneYearPrice: 3150, threeYearPrice: 7200 },
      { railcardCode: '2TR', oneYearPrice: 3150, threeYearPrice: 0 },
    ],
  },
] as const;

export const discountsOf = (code: string) =>
  discounts
    .filter((discount) => discount.code === code)
    .flatMap(({ discountId, prices }) =>
      prices.map((railcardOption) => ({ discountId, railcardOption })),
    );

/** What a new railcard costs, in pence; undefined if it is not sold for so long. */
export const priceOf = (
  { railcardCode, oneYear, oneYearPrice, threeYear, threeYearPrice }: RailcardOnSale,
  length: string,
  discountId?: string,
) => {
  const isLong = length === '3Y';
  if (isLong ? !threeYear : !oneYear) {
    return undefined;
  }
  const discount = discounts
    .find((one) => String(one.discountId) === discountId)
    ?.prices.find((one) => one.railcardCode === railcardCode);
  return isLong
    ? discount?.threeYearPrice || threeYearPrice
    : discount?.oneYearPrice || oneYearPrice;
};
