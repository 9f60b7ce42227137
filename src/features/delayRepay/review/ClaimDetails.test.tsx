import { act, screen, waitFor } from '@testing-library/react';
import { openScreen, Placeholder } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { type InnerScreen, navigate } from '@/services/navigation';
import { setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';
import {
  addClaim,
  finishEdit,
  getDelayRepayDetailsClaimsArr,
  getDelayRepayDetailsEditItemNum,
  getDelayRepayDetailsReimbursement,
  setDelayRepayDetails,
  setReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import { DelayRepayClaimNavigation } from '../wizard/DelayRepayClaimNavigation';

const backend = startBackend();

const photo = { name: 'a.png', type: 'image/png', uri: '' };
const png =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const createPhoto = (name: string) => ({
  ...photo,
  name,
  // The same picture under another address.
  uri: `data:image/png;name=${name};base64,${png}`,
});

const SUBMIT = 'Submit your claim';
const claimant = {
  title: null,
  firstNames: 'Ann',
  surname: 'Lee',
  email: 'ann@passenger.example',
  phoneNumber: null,
  address: {
    line1: '1 High St',
    line2: '',
    line3: '',
    town: 'Ashford',
    postcode: 'TN23 1PP',
    country: 'GBR',
  },
};

/** A complete claim for a journey of that day, "yyyy-MM-dd". */
const fillDraft = (departureDate: string, fields: Partial<DelayRepayDetailsItem> = {}) => {
  const [draft] = getDelayRepayDetailsClaimsArr(store.getState());
  dispatch(
    setDelayRepayDetails({
      delayedDate: toDelayedDate(departureDate),
      ticket: { ...(draft as DelayRepayDetailsItem).ticket, type: 'single', price: 0.29 * 100 },
      journey: {
        changeStation: [],
        departureDate,
        departureTime: '08:15:00',
        originStation: 'TON',
        destinationStation: 'HGS',
        scheduledArrivalTime: null,
      },
      delay: {
        reason: 'trainDelayed',
        length: '15-29',
        lengthTitle: '',
        additionalInformation: '',
      },
      ...fields,
    }),
  );
  dispatch(setReimbursement({ method: 'bacs', sortCode: '200000', accountNumber: '55779911' }));
  dispatch(finishEdit());
};

const openReview = async (...below: readonly InnerScreen[]) => {
  await openScreen(Routes.TABS_NAVIGATION, Placeholder, undefined, {
    below: [],
    screens: { [Routes.DELAY_REPAY_CLAIM_NAVIGATION]: DelayRepayClaimNavigation },
  });
  for (const step of [...below, { screen: Routes.DELAY_REPAY_CLAIM_DETAILS }]) {
    await act(async () =>
      navigate(Routes.DELAY_REPAY_CLAIM_NAVIGATION, { ...step, initial: true }),
    );
  }
};

const signInClaimant = async () => {
  const customer = await signIn('claims@passenger.example');
  dispatch(setDelayRepayDetails({ customer: { ...claimant, quavId: customer.id } }));
  const before = backend.world.claims.of(customer).length;
  return { countNew: () => backend.world.claims.of(customer).length - before };
};

const posts = () => backend.received('POST /delay-repay/v2/claims');
const checks = () => backend.received(/bypass-captcha$/);

test('two claims are sent at once, and count once though the answer is lost', async () => {
  const { countNew } = await signInClaimant();
  fillDraft('2026-07-01', { filesAttached: [createPhoto('first')] });
  dispatch(addClaim());
  fillDraft('2026-07-02');
  await openReview();
  backend.faults.add({ path: /bypass-captcha$/, loseAnswer: true });
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect(countNew()).toBe(2);
  const [{ claims, customer, reimbursement }] = posts().map(({ body }) => body) as [
    Record<string, unknown>,
  ];
  expect(claims).toMatchObject([
    {
      claimType: 'delay-repay',
      delay: { reason: 'Delayed on Route', length: '15-29' },
      journey: { departureDate: '2026-07-01' },
      ticket: { price: 29, ticketImageId: expect.any(String) },
    },
    { journey: { departureDate: '2026-07-02' }, ticket: { ticketImageId: null } },
  ]);
  expect(customer).toMatchObject({ quavId: 100003, surname: 'Lee' });
  expect(reimbursement).toMatchObject({ accountNumber: '55779911' });
});

test.each([
  ['a guest waits for the e-mail', false, /wait for the confirmation e-mail/],
  ['a customer submits again', true, /will not be claimed twice/],
])('as long as it is unknown whether claims count, %s', async (_who, isSignedIn, text) => {
  if (isSignedIn) {
    await signInClaimant();
  } else {
    dispatch(setDelayRepayDetails({ customer: claimant }));
  }
  fillDraft('2026-07-01');
  await openReview();
  backend.faults.add({ path: /bypass-captcha$/, status: 503, times: 1 });
  await press(SUBMIT);
  expect((await findAlert('Error')).textContent).toMatch(text);
  await press('OK');
  expect(screen.queryByRole('link', { name: /^Tap to edit/ })).toBeNull();
  await goBack();
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect([posts().length, checks().length]).toEqual([1, 2]);
  expect(backend.world.claims.all).toHaveLength(1);
});

test('claims are posted anew once their check was refused', async () => {
  dispatch(setDelayRepayDetails({ customer: claimant }));
  fillDraft('2026-07-01');
  await openReview();
  backend.faults.add({ path: /bypass-captcha$/, status: 400, times: 1 });
  await press(SUBMIT);
  await findAlert('Error');
  await press('OK');
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect(posts()).toHaveLength(2);
});

test('a list that could not be read before still tells that the claims count', async () => {
  const { countNew } = await signInClaimant();
  fillDraft('2026-07-01');
  await openReview();
  backend.faults.add({ path: '/delay-repay/claims/customer', status: 503, times: 2 });
  backend.faults.add({ path: /bypass-captcha$/, status: 409 });
  backend.faults.add({ path: /bypass-captcha$/, loseAnswer: true, status: 502, times: 1 });
  await press(SUBMIT);
  await findAlert('Error');
  await press('OK');
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect([posts().length, countNew()]).toEqual([1, 1]);
});

test('a customer whose sign-in has expired signs in before anything is sent', async () => {
  const { countNew } = await signInClaimant();
  fillDraft('2026-07-01');
  await openReview();
  backend.world.tokens.expireSignIns();
  // The first press finds it out, the next one knows.
  for (const _ of ['sent', 'held back']) {
    await press(SUBMIT);
    await findAlert('Please log in again');
    expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
    await press('Log in');
    await waitForScreen(Routes.LOGIN);
    await goBack();
  }
  expect(posts()).toHaveLength(0);
  await signIn('claims@passenger.example');
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect(countNew()).toBe(1);
});

test('nothing is claimed without its photo, and the next try sends only what is missing', async () => {
  await signInClaimant();
  fillDraft('2026-07-01', { filesAttached: [createPhoto('first')] });
  dispatch(addClaim());
  fillDraft('2026-07-02', { filesAttached: [createPhoto('second')] });
  await openReview();
  const path = '/delay-repay/claims/upload-image-form';
  // The latest applies first: one photo arrives, the next is refused.
  backend.faults.add({ path, status: 413, times: 1 });
  backend.faults.add({ path, delayMs: 0, times: 1 });
  await press(SUBMIT);
  expect((await findAlert('Error')).textContent).toContain('2nd Jul at 08:15');
  expect(posts()).toHaveLength(0);
  await press('OK');
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect(backend.received(`POST ${path}`)).toHaveLength(3);
});

test('a claim that lacks an answer opens its step', async () => {
  dispatch(setDelayRepayDetails({ customer: claimant }));
  fillDraft('2026-07-01', { journey: undefined });
  await openReview();
  await press(SUBMIT);
  await waitForScreen(Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT);
  await goBack();
  await screen.findByRole('button', { name: SUBMIT });
  expect(posts()).toHaveLength(0);
});

test('the steps below the review are the first claim’s, and go with it', async () => {
  dispatch(setDelayRepayDetails({ customer: claimant }));
  fillDraft('2026-07-01');
  dispatch(addClaim());
  fillDraft('2026-07-02');
  const delayLength = {
    screen: Routes.DELAY_REPAY_DELAY_LENGTH,
    params: { delayReason: 'trainDelayed' },
  };
  await openReview(delayLength);
  await goBack();
  await press('2 hours or more');
  await waitForScreen(Routes.DELAY_REPAY_COMPENSATION);
  const getLengths = () =>
    getDelayRepayDetailsClaimsArr(store.getState()).map(({ delay }) => delay.length);
  expect(getLengths()).toEqual(['120', '15-29']);

  await openReview(delayLength);
  const [first] = await screen.findAllByRole('button', { name: 'Remove claim' });
  await user.click(first as HTMLElement);
  await press('Confirm');
  await waitFor(() => expect(getLengths()).toEqual(['15-29']));
  await press('Navigate back', 'link');
  await press('Yes, leave');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('the steps below the review know what was changed there', async () => {
  fillDraft('2026-07-01');
  await openReview({
    screen: Routes.DELAY_REPAY_DELAY_LENGTH,
    params: { delayReason: 'trainDelayed' },
  });
  await goBack();
  await press('2 hours or more');
  await fillIn(/sort code/, '123456');
  await fillIn(/account number/, '12345678');
  await press('Next');

  await press(/your delay details/i, 'link');
  await press('Train Cancelled');
  await press('2 hours or more');
  await press(/your compensation information/i, 'link');
  const account = await screen.findByRole('textbox', { name: /account number/ });
  await user.clear(account);
  await user.type(account, '87654321');
  await press('Update');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_DETAILS);
  await goBack();
  await press('Next');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_DETAILS);
  expect(getDelayRepayDetailsReimbursement(store.getState()).accountNumber).toBe('87654321');
  await goBack();
  await goBack();
  await press('1 hour to 1 hour 59 minutes');
  await waitForScreen(Routes.DELAY_REPAY_COMPENSATION);
  const [claim] = getDelayRepayDetailsClaimsArr(store.getState());
  expect(claim?.delay).toMatchObject({ reason: 'trainCancelled', length: '60-119' });
});

test('whoever decides at the review to keep the money is not asked for a charity on the way back', async () => {
  dispatch(setDelayRepayDetails({ customer: claimant }));
  fillDraft('2026-07-01');
  await openReview(
    { screen: Routes.DELAY_REPAY_COMPENSATION },
    { screen: Routes.DELAY_REPAY_CHARITY },
  );
  await goBack();
  await screen.findAllByRole('radio');
  await press('Next');
  await press(/your compensation information/i, 'link');
  await press('PayPal', 'radio');
  await user.type(await screen.findByRole('textbox'), claimant.email);
  await press('Update');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_DETAILS);
  await goBack();
  await waitForScreen(Routes.DELAY_REPAY_COMPENSATION);
  await screen.findByRole('radio', { name: 'PayPal', checked: true });
});

test('no other claim is opened while the step that changes one is on its way', async () => {
  await signInClaimant();
  fillDraft('2026-07-01');
  dispatch(addClaim());
  fillDraft('2026-07-02');
  await openReview();
  backend.faults.add({ path: /journeys$/, delayMs: 500 });
  await press('Tap to edit, On the journey details', 'link');
  await press(/^Show claim of 1st Jul/);
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS_HISTORY);
  expect(getDelayRepayDetailsEditItemNum(store.getState())).toBe(1);
});

test('a customer who signs out while claims are sent sees nothing more of them', async () => {
  await signInClaimant();
  fillDraft('2026-07-01');
  await openReview();
  backend.faults.add({ path: /bypass-captcha$/, delayMs: 200 });
  await press(SUBMIT);
  await waitFor(() => expect(checks()).toHaveLength(1));
  await goBack();
  expect(await waitForScreen(Routes.DELAY_REPAY_CLAIM_DETAILS)).toBeDefined();
  await act(async () => dispatch(setSession({ id: 7 })));
  await goBack();
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test('in production a claim is sent once the captcha has been answered', async () => {
  jest.replaceProperty(Config, 'environmentType', 'PROD');
  dispatch(setDelayRepayDetails({ customer: claimant }));
  fillDraft('2026-07-01');
  await openReview();
  const answer = async (message: object) => {
    const frame = (await screen.findByTitle('Web page')) as HTMLIFrameElement;
    const data = JSON.stringify(message);
    act(() => {
      window.dispatchEvent(new MessageEvent('message', { data, source: frame.contentWindow }));
    });
  };
  await press(SUBMIT);
  await answer({ failure: 'expired' });
  expect((await findAlert('Error')).textContent).toContain('Recaptcha');
  await press('OK');
  expect(posts()).toHaveLength(0);
  await press(SUBMIT);
  await answer({ token: 'person' });
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  expect(backend.received(/re-captcha$/)[0]?.body).toEqual({ response: 'person' });
});
