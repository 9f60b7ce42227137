import { resetJPToInitialStateAction } from '@/features/planner/journeyPlannerSlice';
import { storeQorbBackupCoupons } from '@/features/tickets/backupCoupons';
import type { CouponRecord } from '@/features/tickets/CouponRecord';
import { resetTicketsState, setQorbsAction } from '@/features/tickets/ticketsSlice';
import { deleteHiddenFiles } from '@/platform/formFile';
import { connectPush } from '@/services/push/connections';
import { connectServices } from '@/services/session/connectServices';
import { setResetsAtSignOut } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';

/** Hands the services what they need of the floors above them. */
export const connectApp = () => {
  connectServices();
  deleteHiddenFiles();
  setResetsAtSignOut([resetJPToInitialStateAction, resetTicketsState]);
  connectPush({
    storeQorbBackupCoupons: (coupons) => storeQorbBackupCoupons(coupons as readonly CouponRecord[]),
    getQorbs: () => store.getState().tickets.qorbs,
    setQorbs: (qorbs) => dispatch(setQorbsAction({ qorbs })),
  });
};
