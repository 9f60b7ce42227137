import { OrderDeliveryType } from '@/config/orders';
import { aFare, anOrder, aTrip } from '@/model/order/orderFixtures';
import { DeliveryOption } from './DeliveryOption';
import { judgeOptions } from './deliveryRules';

const { QORB, SMARTCARD, STATION, ETICKET } = OrderDeliveryType;

const season = anOrder({
  trips: [aTrip({ season: aFare({ ticketTypeCode: { isSeason: true } }) })],
});
const day = anOrder();

const judge = (
  kinds: readonly string[],
  changes: Partial<Parameters<typeof judgeOptions>[1]> = {},
  records: Readonly<Record<string, object>> = {},
) =>
  judgeOptions(
    kinds.map((internalName) => new DeliveryOption({ internalName, ...records[internalName] })),
    {
      order: season,
      enableQorbs: true,
      isSmartcardAvailable: true,
      isSmartcardBlocked: false,
      ...changes,
    },
  );

const tooMany = { [QORB]: { errors: [{ TooManyTicketsInBasketError: '' }] } };
const enforced = { [SMARTCARD]: { isEnforced: true } };
const all = [STATION, SMARTCARD, ETICKET, QORB];

it.each<[string, ReturnType<typeof judge>, OrderDeliveryType | undefined]>([
  ['everything is offered', judge(all), QORB],
  ['mobile tickets are switched off', judge(all, { qorbsInactive: true }), ETICKET],
  ['the brand has no mobile tickets', judge(all, { enableQorbs: false }), ETICKET],
  ['there is no season ticket', judge(all, { order: day }), ETICKET],
  ['the mobile ticket has an error', judge([QORB, SMARTCARD, STATION], {}, tooMany), SMARTCARD],
  [
    'the smartcard takes no ticket',
    judge([SMARTCARD, STATION], { isSmartcardAvailable: false }),
    STATION,
  ],
  [
    'only a smartcard would do',
    judge([SMARTCARD, STATION], { isSmartcardAvailable: false }, enforced),
    undefined,
  ],
  ['nothing is offered', judge([]), undefined],
])('when %s, the default is right', (_when, { defaultMethod }, expected) => {
  expect(defaultMethod).toBe(expected);
});

it.each<[string, ReturnType<typeof judge>, boolean, boolean]>([
  ['an unusable mobile ticket', judge([QORB], {}, tooMany), false, false],
  ['a mobile ticket without its card', judge([QORB], { enableQorbs: false }), false, false],
  [
    'a smartcard that takes no ticket',
    judge([SMARTCARD], { isSmartcardAvailable: false }),
    false,
    false,
  ],
  ['a station', judge([STATION]), true, false],
  [
    'an enforced smartcard out of order',
    judge(
      [SMARTCARD, STATION],
      { isSmartcardAvailable: false, isSmartcardBlocked: true },
      enforced,
    ),
    true,
    true,
  ],
])('judges %s', (_what, { hasUsableOption, isEnforcedAndBlocked }, isUsable, isBlocked) => {
  expect([hasUsableOption, isEnforcedAndBlocked]).toEqual([isUsable, isBlocked]);
});
