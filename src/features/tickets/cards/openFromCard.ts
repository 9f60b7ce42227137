import { MyAccountSections } from '@/config/account';
import { MenuRoutes, Routes } from '@/config/routes';
import { replaceUrl } from '@/services/links';
import { navigate } from '@/services/navigation';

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
