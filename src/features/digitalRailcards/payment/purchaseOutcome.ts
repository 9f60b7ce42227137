import { Config } from '@/config/Config';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate, navigationReference } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { store } from '@/store/handle';
import { getDRC } from '../digitalRailcardsSlice';
import type { CustomerDRC } from '../railcardRecords';
import { putNewOnPhone } from '../useRailcardOnPhone';
import { readRailcards } from '../useStoringCustomerDRC';

/** Whether the form holds the very order for which the last railcard was made. */
export const isOrderOfLastRailcard = () => {
  const { railcardOrder, orderDRCDetails } = getDRC(store.getState());
  return JSON.stringify(railcardOrder) === JSON.stringify(orderDRCDetails);
};

/** What the customer has open may be another form, even that for another railcard: it must not be lost. */
const isBusyElsewhere = ({ id }: CustomerDRC) => {
  const root = navigationReference.isReady() ? navigationReference.getRootState() : undefined;
  const top = root?.routes.at(-1);
  if (!top || top.name === Routes.TABS_NAVIGATION) {
    return false;
  }
  const step = top.name === Routes.DRC_FORM ? top.state?.routes.at(-1)?.name : top.name;
  if (step !== Routes.DRC_PHOTO && step !== Routes.DRC_PAYMENT) {
    // The earlier steps begin with what was entered the last time, whoever the railcard is for.
    return step !== Routes.DRC_ORDER_CONFIRMATION;
  }
  return `${getDRC(store.getState()).railcardId}` !== `${id}` || !isOrderOfLastRailcard();
};

const openRailcards = openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_MAIN });

export const hasFailed = ({ state }: CustomerDRC) =>
  state === DRC_STATE.FAILED || state === DRC_STATE.BLOCKED;

/** Opens the railcards in place of the form: this one was paid, but never will be issued. */
export const leaveFailedPurchase = (railcard: CustomerDRC) => {
  if (!isBusyElsewhere(railcard)) {
    openRailcards();
  }
};

/** Opens the confirmation, which ends the form, or tells a customer who is busy with something else. */
export const confirmPurchase = (railcard: CustomerDRC) => {
  if (!isBusyElsewhere(railcard)) {
    navigate(Routes.DRC_FORM, { screen: Routes.DRC_ORDER_CONFIRMATION, initial: true });
    return;
  }
  // The customer can still do it by opening the railcard.
  putNewOnPhone(railcard)
    .then(() => readRailcards(Number(railcard.customerId)))
    .catch(() => {});
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(formatMessage('drc.orderConfirmation.title'), railcard.railcardName, [
    { text: formatMessage('drc.orderConfirmation.goRailcards'), onPress: openRailcards },
    { text: formatMessage('forms.alert.ok'), isCancel: true },
  ]);
};
