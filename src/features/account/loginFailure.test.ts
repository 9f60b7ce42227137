import { getLoginFailure } from './loginFailure';

const refusal = (status: number, data: unknown) => ({
  isHttpClientError: true,
  response: { status, headers: {}, data },
});
const errors = (...codes: unknown[]) => ({ errors: codes.map((code) => ({ code, message: '' })) });

it.each([
  ['login-auth-failed', refusal(400, errors(8033))],
  ['login-max-attempts-reached', refusal(400, errors(8034, 8033))],
  ['login-account-dormant', refusal(400, errors(8035))],
  ['login-account-locked', refusal(400, errors(8036))],
  ['login-account-locked', refusal(200, errors(8036))],
  ['unknown', refusal(400, errors(1, 8033))],
  ['unknown', refusal(400, errors('8033'))],
  ['unknown', refusal(400, errors())],
  ['unknown', refusal(400, 'Bad request')],
  ['unknown', refusal(403, errors(8033))],
  ['network-fail', { isHttpClientError: true }],
  ['network-fail', new Error('The phone is full.')],
])('%s: %j', (code, failure) => {
  expect(getLoginFailure(failure)).toBe(code);
});
