import type { CardFormValues } from './cardFormValues';
import { createCardRules } from './cardRules';

const card: CardFormValues = {
  cardNumber: '4000 0000 0000 0606',
  cardholderName: 'Tom Tickner',
  expiry: '12/30',
  cvv: '123',
  addressLine1: '1 Station Road',
  addressLine2: '',
  town: 'Ashford',
  county: '',
  postCode: 'TN23 1PP',
  saveCard: false,
  nickname: '',
  email: 'tom@passenger.example ',
  phone: '',
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-07-15T12:00:00Z') });
});
afterEach(() => jest.useRealTimers());

type Case = [changes: Partial<CardFormValues>, error: string | undefined];

const amex = { cardNumber: '378282246310005' };
const ownScheme = { cardNumber: '9905000000000001' };

test.each<Case>([
  [{}, undefined],
  [{ cardNumber: '' }, 'forms.error.required.cardNumber'],
  [{ cardNumber: '4000000000000607' }, 'forms.error.invalid.cardNumber'],
  [{ cardNumber: '400000000000060' }, 'forms.error.invalid.cardNumber'],
  [{ cardNumber: '0000000000000000' }, 'forms.error.invalid.cardNumber'],
  [{ cardNumber: '5555555555554444' }, undefined],
  [{ cardNumber: '9900000000000001' }, undefined],
  [amex, 'forms.error.cvv.four'],
  [{ ...amex, cvv: '1234' }, undefined],
  [ownScheme, 'forms.error.cvv.four'],
  [{ cvv: '1234' }, 'forms.error.cvv.three'],
  [{ cvv: '' }, 'forms.error.required.cardCVV'],
  [{ cardholderName: '' }, 'forms.error.required.cardHolderName'],
  [{ cardholderName: 'Tom' }, 'forms.error.invalidCardHolderName'],
  [{ cardholderName: '   ' }, 'forms.error.invalidCardHolderName'],
  [{ expiry: '' }, 'forms.error.required.cardExpiry'],
  [{ expiry: '06/26' }, 'forms.error.invalid.cardExpiry'],
  [{ expiry: '07/26' }, undefined],
  [{ expiry: '13/27' }, 'forms.error.invalid.cardExpiry'],
  [{ saveCard: true }, 'forms.error.required.nickname'],
  [{ email: '' }, 'forms.error.required.email'],
  [{ email: 'tom@' }, 'forms.error.invalidEmail'],
  [{ phone: '123456' }, 'forms.error.phoneLength'],
  [{ phone: '1234567' }, undefined],
])('a guest enters %j', (changes, error) => {
  const { success, error: found } = createCardRules(true).safeParse({ ...card, ...changes });
  expect(found?.issues[0]?.message).toBe(error);
  expect(success).toBe(!error);
});

test('a customer needs no e-mail address, and the one of a guest is sent without spaces', () => {
  const rest = { ...card, email: '', phone: '1' };
  expect(createCardRules(false).safeParse(rest).success).toBe(true);
  expect(createCardRules(true).parse(card).email).toBe('tom@passenger.example');
});
