import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { dispatch, store } from '@/store/handle';
import { addClaim, getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';
import { DelayLength } from './DelayLength';
import { DelayReason } from './DelayReason';
import { DelayReasonDetails } from './DelayReasonDetails';
import { DelayRepayResubmit } from './DelayRepayResubmit';

startBackend();

const {
  DELAY_REPAY_DELAY_REASON,
  DELAY_REPAY_DELAY_REASON_DETAILS,
  DELAY_REPAY_DELAY_REASON_RESUBMIT,
  DELAY_REPAY_DELAY_LENGTH,
  DELAY_REPAY_COMPENSATION,
  DELAY_REPAY_CLAIM_DETAILS,
} = Routes;

const setGroup = (isHVL: boolean) => jest.replaceProperty(Config, 'isHVL', isHVL);
const getTiles = () =>
  screen
    .getAllByRole('button')
    .map(({ textContent }) => textContent)
    .filter(Boolean);

test.each([
  [false, 'Abandoned Journey', DELAY_REPAY_DELAY_LENGTH, 'Industrial action'],
  [true, 'Abandoned Journey', DELAY_REPAY_DELAY_REASON_DETAILS, 'Resubmit Claim'],
  [true, 'Resubmit Claim', DELAY_REPAY_DELAY_REASON_RESUBMIT, 'Resubmit Claim'],
  [false, 'Other', DELAY_REPAY_DELAY_REASON_DETAILS, 'Industrial action'],
])('in the group: %s, "%s" leads to %s', async (isHVL, reason, next, ownReason) => {
  setGroup(isHVL);
  await openScreen(DELAY_REPAY_DELAY_REASON, DelayReason, { isEdit: true });
  expect(getTiles()).toHaveLength(7);
  expect(getTiles()).toContain(ownReason);
  await press(reason);
  expect(await waitForScreen(next)).toMatchObject({ isEdit: true });
});

test.each([
  ['Tell', DELAY_REPAY_DELAY_REASON_DETAILS, DelayReasonDetails, 'Late', /at least 5/, 'Late '],
  ['123', DELAY_REPAY_DELAY_REASON_RESUBMIT, DelayRepayResubmit, '123', /at least 4/, '4'],
] as const)(
  'a text (%s ...) has to be long enough',
  async (_name, route, Screen, text, problem, more) => {
    setGroup(false);
    await openScreen<{ route: { params?: object } }>(route, Screen as never, {
      delayReason: 'other',
    });
    await press('Next');
    const alert = await findAlert('Invalid information');
    expect(alert.textContent).toContain('Delay reason additional information');
    await press('OK');
    const field = screen.getByRole('textbox');
    expect(document.activeElement).toBe(field);
    await user.type(field, text);
    await screen.findByText(problem);
    await user.type(field, more);
    await press('Next');
    expect(await waitForScreen(DELAY_REPAY_DELAY_LENGTH)).toMatchObject({
      delayReason: 'other',
      additionalInformation: text + more,
    });
  },
);

test('a brand that takes no such claims says whom to ask', async () => {
  setGroup(true);
  await openScreen(DELAY_REPAY_DELAY_REASON_DETAILS, DelayReasonDetails, { delayReason: 'other' });
  screen.getByText('Contact us');
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
});

const trainDelayed = { delayReason: 'trainDelayed' } as const;

test('the length completes the delay, and the last claim tells how to pay', async () => {
  await signIn('claims@passenger.example');
  await openScreen(DELAY_REPAY_DELAY_LENGTH, DelayLength, trainDelayed);
  await screen.findByRole('button', { name: '1 hour to 1 hour 59 minutes' });
  await new Promise((resolve) => setTimeout(resolve, 300));
  await press('30to59 minutes');
  expect(await waitForScreen(DELAY_REPAY_COMPENSATION)).toMatchObject({
    previousClaimReimbursement: { method: expect.any(String) },
  });
  expect(getDelayRepayDetailsItem(store.getState()).delay).toEqual({
    length: '30-59',
    lengthTitle: '30-59 minutes',
    reason: 'trainDelayed',
  });
});

test.each([
  ['a guest’s first claim', {}, DELAY_REPAY_COMPENSATION],
  ['a change', { isEdit: true }, DELAY_REPAY_CLAIM_DETAILS],
  ['a further claim', { isFurther: true }, DELAY_REPAY_CLAIM_DETAILS],
])(
  '%s goes on to its next screen',
  async (_what, { isFurther, ...params }: { isFurther?: boolean; isEdit?: boolean }, next) => {
    if (isFurther) {
      dispatch(addClaim());
    }
    await openScreen(DELAY_REPAY_DELAY_LENGTH, DelayLength, { ...trainDelayed, ...params });
    await press('2 hours or more');
    await waitForScreen(next);
  },
);
