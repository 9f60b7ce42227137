import { OCDRSetupNotificationOptions } from '@/config/oneClickDelayRepay';
import { deleteRepaySubscribe, putOCDRSubscribe } from '@/features/account/preferences/requests';
import { confirmChange } from '@/services/gateway/confirmChange';
import { getProfile } from '@/services/session/requests';
import { setAutoDrOptedIn } from '@/services/session/sessionSlice';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch } from '@/store/handle';

const { EMAIL, APP_NOTIFICATION, EMAIL_AND_APP_NOTIFICATION, NONE } = OCDRSetupNotificationOptions;

export const getNotificationOption = (email = false, app = false) => {
  if (email) {
    return app ? EMAIL_AND_APP_NOTIFICATION : EMAIL;
  }
  return app ? APP_NOTIFICATION : NONE;
};

/** A slow change of the channels would sign up again whoever has opted out meanwhile. */
const inTurn = createQueue();

/** Signs the customer up, or changes by which channels they hear of new claims. */
export const subscribe = async (customerId: number, option: OCDRSetupNotificationOptions) => {
  const email = option === EMAIL || option === EMAIL_AND_APP_NOTIFICATION;
  const app = option === APP_NOTIFICATION || option === EMAIL_AND_APP_NOTIFICATION;
  await inTurn(() =>
    confirmChange(() => putOCDRSubscribe(customerId, email, app), {
      read: () => getProfile(customerId),
      isDone: ({ autoDrOptedIn = false, preferences }) =>
        autoDrOptedIn &&
        preferences?.autoDelayRepayEmail === email &&
        preferences.autoDelayRepayApp === app,
      key: ['oneClick', customerId, option],
    }),
  );
  // The answer itself may have been lost.
  dispatch(setAutoDrOptedIn({ customerId, autoDrOptedIn: true }));
};

export const optOut = async (customerId: number) => {
  await inTurn(() =>
    confirmChange(() => deleteRepaySubscribe(customerId), {
      read: () => getProfile(customerId),
      isDone: ({ autoDrOptedIn }) => !autoDrOptedIn,
      doubtsRefusal: true,
      key: ['oneClick', customerId, 'optOut'],
    }),
  );
  dispatch(setAutoDrOptedIn({ customerId, autoDrOptedIn: false }));
};
