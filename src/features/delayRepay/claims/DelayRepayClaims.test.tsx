import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { openScreen, Placeholder } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { DRClaimSortBy } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import {
  getDelayRepayDetailsItem,
  setDelayRepayDetails,
  setReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import { DelayRepayClaimNavigation } from '../wizard/DelayRepayClaimNavigation';
import { useClaims } from './useClaims';

const backend = startBackend();

const openClaims = async (below: readonly Routes[] = []) => {
  await openScreen(Routes.TABS_NAVIGATION, Placeholder, undefined, {
    below: [],
    screens: { [Routes.DELAY_REPAY_CLAIM_NAVIGATION]: DelayRepayClaimNavigation },
  });
  for (const name of [...below, Routes.DELAY_REPAY_CLAIMS]) {
    await act(async () =>
      navigate(Routes.DELAY_REPAY_CLAIM_NAVIGATION, { screen: name, initial: true }),
    );
  }
};

const openClaimsOf = async (email = 'claims@passenger.example', below?: readonly Routes[]) => {
  const customer = await signIn(email);
  await openClaims(below);
  return backend.world.claims.of(customer);
};

const lists = () => backend.received('GET /delay-repay/claims/customer');
const submitButtons = () => screen.findAllByRole('button', { name: /^Submit and claim/ });
const pressFirst = async (name: RegExp | string) => {
  const [first] = await screen.findAllByRole('button', { name });
  await user.click(first as HTMLElement);
};

test('tells how each claim stands, and offers what can be done', async () => {
  const [first] = await openClaimsOf();
  await screen.findByText('Claim ref. DR-7097');
  expect(await submitButtons()).toHaveLength(2);
  expect(screen.getByText('Approved')).toBeTruthy();
  expect(screen.getAllByText(/^Amount £/)).toHaveLength(1);
  await screen.findAllByText('Tonbridge');
  expect(first?.state).toBe('new');
});

test.each([
  ['submitted', 'pending', () => pressFirst(/^Submit and claim/)],
  [
    'rejected',
    'auto-declined',
    async () => {
      await pressFirst('Reject claim');
      await press('Yes, reject');
    },
  ],
])(
  'a claim that was %s though the answer is lost can be decided on no more',
  async (_what, state, decide) => {
    const [first] = await openClaimsOf();
    backend.faults.add({ path: /auto\/claims/, loseAnswer: true });
    await decide();
    await waitFor(async () => expect(await submitButtons()).toHaveLength(1));
    expect(first?.state).toBe(state);
    expect(screen.queryByText(/network error/)).toBeNull();
  },
);

test('a decision that did not arrive can be made again', async () => {
  await openClaimsOf();
  backend.faults.add({ path: /auto\/claims/, status: 503, times: 1 });
  await pressFirst(/^Submit and claim/);
  await screen.findByText(/network error/);
  await press('Close');
  await waitFor(async () =>
    expect((await submitButtons())[0]?.getAttribute('aria-disabled')).toBeNull(),
  );
  await pressFirst(/^Submit and claim/);
  await waitFor(async () => expect(await submitButtons()).toHaveLength(1));
});

test('an automatic claim is changed by itself, whatever was being typed', async () => {
  const [first] = await openClaimsOf(undefined, [Routes.DELAY_REPAY_CLAIM_DATE_SELECTION]);
  dispatch(setDelayRepayDetails({ filesAttached: [] }));
  await pressFirst('Edit claim');
  await press('Yes, leave');
  await screen.findByText('Edit your claim');
  const names = () =>
    navigationReference
      .getRootState()
      ?.routes.at(-1)
      ?.state?.routes.map(({ name }) => name);
  expect(names()).toEqual([Routes.DELAY_REPAY_CLAIMS, Routes.DELAY_REPAY_CLAIM_DETAILS]);
  const draft = getDelayRepayDetailsItem(store.getState());
  expect(draft).toMatchObject({ id: first?.id });
  expect(draft).not.toHaveProperty('filesAttached');
  backend.faults.add({ path: /auto\/claims/, loseAnswer: true });
  await press('Submit your claim');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_SUCCESS);
  const [put] = backend.received(/^PUT .*auto\/claims/);
  expect(put?.path).toMatch(/claims\/7100$/);
  expect(put?.body).toMatchObject({
    journey: { originStation: 'TON', destinationStation: 'CST' },
    delay: { reason: 'Delayed on Route' },
    customer: { quavId: 100003 },
  });
  expect(backend.received('POST /delay-repay/v2/claims')).toHaveLength(0);
});

test('a corrected claim is not called submitted if only the first try has arrived', async () => {
  const [first] = await openClaimsOf();
  const path = /auto\/claims/;
  const list = '/delay-repay/claims/customer';
  const submit = async () => {
    await pressFirst('Edit claim');
    await press('Submit your claim');
  };
  await submitButtons();
  // The list that is read before is the last one that can be read.
  backend.faults.add({ path: list, status: 503 });
  backend.faults.add({ path: list, delayMs: 0, times: 1 });
  backend.faults.add({ path, loseAnswer: true });
  await submit();
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();
  act(() => {
    dispatch(setReimbursement({ method: 'bacs', sortCode: '200000', accountNumber: '55779911' }));
  });
  await press('Submit your claim');
  expect((await findAlert('Error')).textContent).toContain('Later changes have not been sent');
  await press('OK');
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS);
  expect(first?.state).toBe('pending');
  expect(backend.received(/^PUT .*auto\/claims/)).toHaveLength(1);
  await waitFor(async () => expect(await submitButtons()).toHaveLength(1));
});

test('the customer chooses which claims are shown', async () => {
  await openClaimsOf();
  await press('Sort and filter claims');
  for (const name of ['Pending', 'Awaiting information', 'Rejected', 'Approved']) {
    await press(name, 'checkbox');
  }
  expect(screen.getByRole('checkbox', { name: 'Approved' }).getAttribute('aria-checked')).toBe(
    'true',
  );
  await press('Sort by claim value (highest first)', 'radio');
  await press('Update claims');
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS);
  await waitFor(() => expect(screen.getAllByText('Approved').length).toBeGreaterThan(1));
  expect(screen.queryByText('Rejected')).toBeNull();
  expect(lists().at(-1)?.query).toMatchObject({ sortBy: 'refundAmount', order: 'desc' });
});

test('without claims, and without a list of them, the customer can make one', async () => {
  backend.faults.add({ path: '/delay-repay/claims/customer', body: {} });
  await openClaimsOf('new@passenger.example');
  await screen.findByText('You do not have any Delay Repay Claims');
  await press('Make a claim');
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS);
});

test('a list that cannot be read says so, and can be read again', async () => {
  backend.faults.add({ path: '/delay-repay/claims/customer', status: 503, times: 1 });
  await openClaimsOf();
  await screen.findByText(/network error/);
  expect(screen.queryByRole('button', { name: 'Make a claim' })).toBeNull();
  await press('Try again');
  await submitButtons();
});

test('after a failure the list does not ask for claims by itself', async () => {
  const { id } = await signIn('claims@passenger.example');
  backend.faults.add({ path: '/delay-repay/claims/customer', status: 503, times: 1 });
  const selection = { claimTypes: [], statuses: [], sortBy: DRClaimSortBy.NEWEST };
  const { result } = renderHook(() => useClaims(id, selection));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  act(() => result.current.loadMore());
  expect(result.current.isLoading).toBe(false);
  act(() => void result.current.retry());
  await waitFor(() => expect(result.current.claims).not.toHaveLength(0));
});

test('only a customer who is signed in sees claims', async () => {
  await openClaims();
  await press('Login');
  expect(await waitForScreen(Routes.LOGIN)).toMatchObject({
    redirectData: [
      Routes.DELAY_REPAY_CLAIM_NAVIGATION,
      { screen: Routes.DELAY_REPAY_CLAIMS, params: {} },
    ],
  });
});
