import { act, waitFor } from '@testing-library/react';
import { openScreen, Placeholder } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from '@/services/navigation';
import { setSession } from '@/services/session/sessionSlice';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import {
  beginEdit,
  getDelayRepayDetailsItem,
  setDelayRepayDetails,
  setLastUsedCustomerClaimAddress,
} from '../drafts/delayRepayDetailsSlice';
import { DelayRepayClaimNavigation } from './DelayRepayClaimNavigation';
import { navigateToDRClaim } from './useDelayRepayClaimNavigation';

const {
  TABS_NAVIGATION,
  DELAY_REPAY_CLAIM_NAVIGATION,
  DELAY_REPAY_CLAIMS,
  DELAY_REPAY_CLAIM_CUSTOMER_DETAILS,
  DELAY_REPAY_CLAIM_MANUALLY_ADDRESS,
  DELAY_REPAY_CLAIM_ADDRESS_SELECTION,
  DELAY_REPAY_CLAIM_DATE_SELECTION,
  DELAY_REPAY_CLAIM_DETAILS,
  DELAY_REPAY_CLAIM_SUCCESS,
} = Routes;

startBackend();

const address = { line1: '1 High St', line2: '', line3: '', town: '', postcode: 'E1', country: '' };
const getClaimScreens = () =>
  navigationReference
    .getRootState()
    ?.routes.at(-1)
    ?.state?.routes.map(({ name }) => name);

const openTabs = () =>
  openScreen(TABS_NAVIGATION, Placeholder, undefined, {
    below: [],
    screens: { [DELAY_REPAY_CLAIM_NAVIGATION]: DelayRepayClaimNavigation },
  });
const open = (screen: Routes, params?: object) =>
  act(async () => navigate(DELAY_REPAY_CLAIM_NAVIGATION, { screen, params, initial: true }));
const startClaim = () => act(async () => navigateToDRClaim());

it.each([
  ['a guest', undefined, [DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]],
  ['a customer without an address', [], [DELAY_REPAY_CLAIM_MANUALLY_ADDRESS]],
  [
    'a customer who has claimed before',
    [{ id: '1', postCode: 'E1' }],
    [DELAY_REPAY_CLAIM_ADDRESS_SELECTION, DELAY_REPAY_CLAIM_DATE_SELECTION],
  ],
])('starts at the first screen that %s needs', async (_who, addresses, screens) => {
  if (addresses) {
    dispatch(setSession({ id: 7, surname: 'Adams', addresses }));
  }
  dispatch(setLastUsedCustomerClaimAddress(address));
  await openTabs();
  await open(DELAY_REPAY_CLAIMS);
  dispatch(setDelayRepayDetails({ id: 'DR-1' }));
  await startClaim();
  expect(getClaimScreens()).toEqual(screens);
  expect(navigationReference.getRootState()?.routes).toHaveLength(2);
  const draft = getDelayRepayDetailsItem(store.getState());
  expect(draft).not.toHaveProperty('id');
  expect(draft.customer).toMatchObject(addresses ? { quavId: 7, surname: 'Adams' } : { quavId: 0 });
});

it('asks before it ends a claim that is being typed', async () => {
  await openTabs();
  await startClaim();
  await open(DELAY_REPAY_CLAIM_DATE_SELECTION);
  dispatch(setDelayRepayDetails({ delayedDate: toDelayedDate('2026-07-01') }));
  await startClaim();
  await press('No, stay');
  expect(getClaimScreens()).toHaveLength(2);
  expect(getDelayRepayDetailsItem(store.getState()).delayedDate).toBeDefined();

  await startClaim();
  await press('Yes, leave');
  await waitFor(() => expect(getClaimScreens()).toHaveLength(1));
  expect(getDelayRepayDetailsItem(store.getState()).delayedDate).toBeUndefined();

  await open(DELAY_REPAY_CLAIM_SUCCESS);
  await startClaim();
  expect(getClaimScreens()).toHaveLength(1);
});

it('undoes a change when the customer comes back to the review by whatever way', async () => {
  await openTabs();
  await open(DELAY_REPAY_CLAIM_DETAILS);
  const before = getDelayRepayDetailsItem(store.getState());
  await act(async () => dispatch(beginEdit()));
  await open(DELAY_REPAY_CLAIM_DATE_SELECTION, { isEdit: true });
  await act(async () => {
    dispatch(setDelayRepayDetails({ delayedDate: toDelayedDate('2026-07-01') }));
  });
  await goBack();
  expect(getDelayRepayDetailsItem(store.getState())).toEqual(before);
});

it('explains where to claim when the brand takes no claims', async () => {
  dispatch(setFeatureFlags({ features: { enableDelayRepay: false } }));
  await openTabs();
  await startClaim();
  await waitForScreen(Routes.DELAY_REPAY_INFORMATION);
});
