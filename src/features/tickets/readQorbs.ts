import { DAYS_QORBS_VISIBLE } from '@/config/qorbs';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { getCustomerId } from '@/services/session/sessionSlice';
import type { AppDispatch, RootState } from '@/store/state';
import { getQorbs } from './requests';
import { backupCoupons, isCouponValid } from './storedCoupons';
import { getTickets, setQorbs } from './ticketsSlice';

type Qorbs = readonly QorbRecord[];

/** The held tickets as the latest reading knows them. The phone itself has changed any others since. */
let known: Qorbs | undefined;
let readingCount = 0;
/** What was asked for before this reading is out of date. */
let oldestOfUse = 0;

export const areQorbsChanged = (held: Qorbs) => held !== known;

/** Marks each ticket with whether the phone can show it without a connection. */
const mark = async (qorbs: Qorbs): Promise<Qorbs> => {
  const coupons = (await backupCoupons.read()).filter(isCouponValid);
  return qorbs.map((qorb) => ({
    ...qorb,
    isBackupCouponPresent: coupons.some(({ ticketId }) => isSameId(ticketId, qorb.id)),
  }));
};

/** Reads the customer's barcode tickets, and holds them unless the phone or a later reading knows better. */
export const readQorbs =
  (customerId: number | string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const getHeld = () => getTickets(getState()).qorbs;
    readingCount += 1;
    const reading = readingCount;
    if (areQorbsChanged(getHeld())) {
      known = getHeld();
      oldestOfUse = reading;
    }

    const oldest = ServiceTime.now().minus({ days: DAYS_QORBS_VISIBLE });
    const qorbs = await getQorbs(customerId, { validToGreater: oldest.formatDate() });
    const marked = await mark(qorbs);

    const isOfUse = reading >= oldestOfUse && !areQorbsChanged(getHeld());
    if (isOfUse && isSameId(getCustomerId(getState()), customerId)) {
      oldestOfUse = reading;
      if (JSON.stringify(marked) !== JSON.stringify(known)) {
        known = marked;
        dispatch(setQorbs(marked));
      }
    }
    return qorbs;
  };

/** For coupons that were stored since. */
export const markHeldQorbs = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const held = getTickets(getState()).qorbs;
  const marked = await mark(held);
  if (getTickets(getState()).qorbs === held) {
    dispatch(setQorbs(marked));
  }
};
