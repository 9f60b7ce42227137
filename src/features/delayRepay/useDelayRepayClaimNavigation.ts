import { CommonActions } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { getAccountAddresses, getIsAuthenticated } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getDelayRepayLastUsedClaimAddress } from './delayRepayDetailsSlice';

/** Skips the screens whose answers the customer's profile already has. */
const getFirstScreens = () => {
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

/** Opens the claim wizard over any screen. A claim that is already open starts again. */
export const navigateToDRClaim = () => {
  const root = navigationReference.getRootState();
  if (!root) {
    return;
  }
  const name = Routes.DELAY_REPAY_CLAIM_NAVIGATION;
  const open = root.routes.findIndex((route) => route.name === name);
  const index = open < 0 ? root.routes.length : open;
  const claim = { ...root.routes[open], name, state: { routes: getFirstScreens() } };
  const routes = [...root.routes.slice(0, index), claim, ...root.routes.slice(index + 1)];
  const state = { ...root, routes, index } as typeof root;
  navigationReference.dispatch({ ...CommonActions.reset(state), target: root.key });
};

const operations = { navigateToDRClaim } as const;

export const useDelayRepayClaimNavigation = () => operations;
