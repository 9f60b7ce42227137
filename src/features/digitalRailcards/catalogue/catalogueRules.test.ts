import { DRC_AGE_OPTIONS } from '@/config/digitalRailcards';
import { catalogue, railcardOnSale } from '../../../../backend/world/railcardCatalogue';
import type { DRCToBuy } from '../railcardRecords';
import { sortDRCsToBuy } from '../sortRailcards';
import { getOffers } from './offers';
import { type RailcardAnswers, recommendRailcards } from './recommendRailcards';

const [from16, from18, from26, from31, from60] = DRC_AGE_OPTIONS;

test.each<[RailcardAnswers, string]>([
  [{}, 'YNG SRN NEW TST 2TR FAM TSU'],
  [{ isKelvora: 'NO' }, 'YNG SRN TST 2TR FAM TSU'],
  [{ travelType: 'ALONE' }, 'YNG SRN NEW TST TSU'],
  [{ travelType: 'WITH_PARTNER', isKelvora: 'YES' }, 'YNG SRN NEW TST 2TR TSU'],
  [{ age: from16 }, 'YNG NEW 2TR FAM TSU'],
  [{ age: from18, travelType: 'CHILDREN' }, 'YNG NEW FAM'],
  [{ age: from26, travelType: 'ALONE', isKelvora: 'NO' }, 'TST'],
  [{ age: from31, travelType: 'ALONE', isKelvora: 'NO' }, ''],
  [{ age: from60 }, 'SRN NEW 2TR FAM'],
])('%j recommends "%s"', (answers, codes) => {
  const found = recommendRailcards(sortDRCsToBuy(catalogue), answers);
  expect(found.map(({ railcardCode }) => railcardCode).join(' ')).toBe(codes);
});

test.each<[Partial<DRCToBuy>, string[]]>([
  [{}, ['30', '70 save 20']],
  [{ threeYearPriceDiscounted: 6300 }, ['30', '63 save 27 was 70']],
  [{ oneYearPriceDiscounted: 2250, threeYearPriceDiscounted: 0 }, ['22.50 was 30', '70 save 20']],
  [{ oneYear: false, threeYearPrice: 0 }, ['']],
])('a railcard with %j costs %j', (prices, written) => {
  const usual = {
    ...(railcardOnSale('YNG') as DRCToBuy),
    oneYearPrice: 3000,
    threeYearPrice: 7000,
  };
  const offers = getOffers({ ...usual, ...prices });
  expect(
    offers.map(
      ({ price, save, originalPrice }) =>
        `${price}${save && ` save ${save}`}${originalPrice ? ` was ${originalPrice}` : ''}`,
    ),
  ).toEqual(written);
});
