import { emailAddress } from './formRules';

test.each([
  ['ann@kelvora.example ', 'ann@kelvora.example'],
  ["o'hara+rail@kelvora.example", "o'hara+rail@kelvora.example"],
  ['', 'forms.error.required'],
  [' ', 'forms.error.required'],
  ['ann@', 'forms.error.invalidEmail'],
])('the e-mail address "%s" counts as %s', (typed, expected) => {
  const { data, error } = emailAddress.safeParse(typed);
  expect(data ?? error?.issues[0]?.message).toBe(expected);
});
