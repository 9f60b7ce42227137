import { CommonActions, type PartialRoute, type Route } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { askToLeaveForm, openFromOutside } from '@/services/openForms';
import {
  getAccountAddresses,
  getCustomerId,
  getIsAuthenticated,
} from '@/services/session/sessionSlice';
import { getFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { getSignedInClaimant } from '../claimant/claimant';
import {
  getDelayRepayLastUsedClaimAddress,
  resetDelayRepayDetails,
  setCustomerTickets,
  setDelayRepayDetails,
} from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from './claimParameters';

type ClaimScreen = PartialRoute<Route<keyof ClaimParameters & string>>;

/** Skips the screens whose answers the customer's profile already has. */
const getFirstScreens = (): ClaimScreen[] => {
  const state = store.getState();
  if (!getIsAuthenticated(state)) {
    return [{ name: Routes.DELAY_REPAY_CLAIM_CUSTOMER_DETAILS }];
  }
  if (!getAccountAddresses(state)?.length) {
    return [{ name: Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS }];
  }
  const address = getDelayRepayLastUsedClaimAddress(state);
  return [
    { name: Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION },
    ...(address?.postcode
      ? [{ name: Routes.DELAY_REPAY_CLAIM_DATE_SELECTION, params: { address } }]
      : []),
  ];
};

/** Opens these screens of the claim over any other, in place of those that were open, and of what lay over them. */
const openClaimScreens = (screens: ClaimScreen[]) => {
  const root = navigationReference.getRootState();
  if (!root) {
    return;
  }
  const name = Routes.DELAY_REPAY_CLAIM_NAVIGATION;
  const open = root.routes.findIndex((route) => route.name === name);
  const index = open < 0 ? root.routes.length : open;
  const claim = { key: root.routes[open]?.key, name, state: { routes: screens } };
  const routes = [...root.routes.slice(0, index), claim];
  const state = { ...root, routes, index } as typeof root;
  navigationReference.dispatch({ ...CommonActions.reset(state), target: root.key });
};

const startClaim = () => {
  const state = store.getState();
  const customerId = getIsAuthenticated(state) && getCustomerId(state);
  dispatch(resetDelayRepayDetails());
  if (customerId) {
    dispatch(setDelayRepayDetails({ customer: getSignedInClaimant(state) }));
    // The claim opens at once; the tickets to claim for are read meanwhile.
    dispatch(setCustomerTickets(customerId));
  }
  openClaimScreens(getFirstScreens());
};

/**
 * Begins a new claim, from wherever in the app. A brand that takes no claims explains where to claim.
 * Asks first when that would end a claim that is being typed.
 */
export const navigateToDRClaim = () =>
  getFeatureFlags(store.getState()).enableDelayRepay
    ? askToLeaveForm(startClaim, Routes.DELAY_REPAY_CLAIM_NAVIGATION)
    : openFromOutside(Routes.MENU, { screen: Routes.DELAY_REPAY_INFORMATION });

const operations = { navigateToDRClaim } as const;

export const useDelayRepayClaimNavigation = () => operations;
