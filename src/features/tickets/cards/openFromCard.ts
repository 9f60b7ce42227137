import { MyAccountSections } from '@/config/account';
import { MenuRoutes, Routes } from '@/config/routes';
import { setCustomerTickets } from '@/features/delayRepay/delayRepayDetailsSlice';
import { navigateToDRClaim } from '@/features/delayRepay/useDelayRepayClaimNavigation';
import { replaceUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';

export const openOrderDetails = (orderId?: string) =>
  navigate(Routes.MENU, { screen: MenuRoutes.ORDER_DETAILS, params: { orderId } });

const openAccountPage = (section: MyAccountSections, orderId?: string) =>
  navigate(Routes.TICKETS, {
    screen: Routes.MY_ACCOUNT,
    params: { section: replaceUrl(section, { orderId }), navigateBack: true },
  });

export const openRefund = (orderId?: string) => openAccountPage(MyAccountSections.REFUND, orderId);

export const openAmendment = (orderId?: string) =>
  openAccountPage(MyAccountSections.AMEND, orderId);

/** The claim opens at once; the tickets to claim for are read meanwhile. */
export const startDelayRepayClaim = () => {
  const customerId = getCustomerId(store.getState());
  if (customerId) {
    dispatch(setCustomerTickets(customerId));
  }
  navigateToDRClaim();
};
