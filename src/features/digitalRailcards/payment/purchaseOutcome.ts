import { Config } from '@/config/Config';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate, navigationReference } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { dispatch, store } from '@/store/handle';
import { getDRC, setRailcardId } from '../digitalRailcardsSlice';
import { readRailcards } from '../railcardList';
import type { OrderDRCDetails } from '../railcardOrder';
import type { CustomerDRC } from '../railcardRecords';

/** Whether the form holds the very order for which the last railcard was made. */
export const isOrderOfLastRailcard = () => {
  const { railcardOrder, orderDRCDetails } = getDRC(store.getState());
  return JSON.stringify(railcardOrder) === JSON.stringify(orderDRCDetails);
};

/** Not for an earlier day: the railcard would be sold with the end date of that day. */
export const isMadeToday = () =>
  getDRC(store.getState()).railcardDay === ServiceTime.now().formatDate();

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

/** Names come back in other letters than they were typed in. */
const getHolder = (holder: Pick<CustomerDRC, 'primaryFirstName' | 'primaryLastName'>) =>
  `${holder.primaryFirstName} ${holder.primaryLastName}`.toLowerCase();

/**
 * Whether another phone has renewed the railcard that this order would renew once more. Only the railcard issued for it
 * proves that: one that is still to be paid for may keep the old one from being renewable, too.
 */
export const isRenewedAlready = (railcards: readonly CustomerDRC[], order: OrderDRCDetails) => {
  const { cardholderInfo, oldRailcardId, oldValidUntil = '' } = order;
  const old = railcards.find(({ id }) => isSameId(id, oldRailcardId));
  const isNext = (one: CustomerDRC) =>
    one !== old &&
    one.state === DRC_STATE.ACTIVE &&
    one.railcardCode === order.selectedRailcard.railcardCode &&
    getHolder(one) === getHolder(cardholderInfo) &&
    (one.validUntil ?? '') > oldValidUntil;
  return order.isRenewing && !old?.isRenewable && railcards.some(isNext);
};

export const tellRenewedAlready = (customerId: number) => {
  readRailcards(customerId).catch(() => {});
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(
    formatMessage('drc.payment.renewedAlready.title'),
    formatMessage('drc.payment.renewedAlready.text'),
    [{ text: formatMessage('drc.orderConfirmation.goRailcards'), onPress: openRailcards }],
  );
};

/** Opens the confirmation, which ends the form, or tells a customer who is busy with something else. */
export const confirmPurchase = (railcard: CustomerDRC) => {
  const isBusy = isBusyElsewhere(railcard);
  if (getDRC(store.getState()).railcardId === undefined) {
    // After a sign-out the phone no longer knows which one it has bought, and is to hold.
    dispatch(setRailcardId({ railcardId: railcard.id, railcardAmount: 0 }));
  }
  if (!isBusy) {
    navigate(Routes.DRC_FORM, { screen: Routes.DRC_ORDER_CONFIRMATION, initial: true });
    return;
  }
  readRailcards(Number(railcard.customerId)).catch(() => {});
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(formatMessage('drc.orderConfirmation.title'), railcard.railcardName, [
    { text: formatMessage('drc.orderConfirmation.goRailcards'), onPress: openRailcards },
    { text: formatMessage('forms.alert.ok'), isCancel: true },
  ]);
};
