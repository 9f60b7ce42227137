/*
 * Decides what the app does with a push message. The action in the message's data is parsed into a
 * type and a payload, and the type picks a reaction from one of two tables. Updates of the ticket
 * wallet are looked up first and run on arrival; reactions that open a screen or link run only
 * after a tap. The wallet is reached through `connections`, which must have been filled by then.
 */
import type { Config } from '@/config/Config';
import { NotificationActionType } from '@/config/pushMessages';
import { Routes } from '@/config/routes';
import { type BackEndRecord, isRecord, isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { DeliveredNotification } from '@/platform/notifications/localNotifications';
import { openUrl } from '@/services/links';
import { openFromOutside } from '@/services/openForms';
import { parseAlertAction, parseAlertPayload } from './alertAction';
import { connections } from './connections';

type Switches = Pick<Config, 'enableNativeDR' | 'enableNativeOCDRFeature'>;
/**
 * `targetScreen` comes from the message's data, not from the payload; of the reactions here, only
 * the alerts use it.
 */
type Reaction = (payload: BackEndRecord, targetScreen?: unknown) => unknown;
type Reactions = Readonly<Partial<Record<NotificationActionType, Reaction>>>;

/** Run as soon as a message arrives, whether or not the customer opens it. */
const updates: Reactions = {
  [NotificationActionType.BACK_UP_REFRESH]: ({ coupons }) => {
    if (Array.isArray(coupons)) {
      connections.storeQorbBackupCoupons(coupons);
    }
  },
  [NotificationActionType.TICKET_REPLACEMENT]: ({ ticket }) => {
    if (isRecord(ticket)) {
      // Swaps the ticket in place, so the order is kept: with 1 and 2 held, a ticket 3 that
      // replaces 1 gives 3 and 2. If none matches, the same tickets are set again.
      connections.setQorbs(
        connections
          .getQorbs()
          .map((held) =>
            isSameId(held.id, ticket.replaceId) ? (ticket as unknown as QorbRecord) : held,
          ),
      );
    }
  },
};

const openLink: Reaction = ({ url }) => openUrl(typeof url === 'string' ? url : undefined);

const openAlert: Reaction = ({ alertID }, targetScreen) => {
  // An id that is missing, empty or 0 opens nothing.
  if (targetScreen === 'notificationScreen' && alertID) {
    openFromOutside(Routes.HOME, {
      screen: Routes.JOURNEY_ALERT,
      params: { disruptionAlertId: Number.parseInt(`${alertID}`, 10) },
    });
  }
};

const openClaims = () =>
  openFromOutside(Routes.DELAY_REPAY_CLAIM_NAVIGATION, {
    screen: Routes.DELAY_REPAY_CLAIMS,
    // `initial` keeps the claim's first screen out of the back stack.
    initial: true,
  });

const openRegularJourneys = () =>
  openFromOutside(Routes.MENU, {
    screen: Routes.OCDR_NAVIGATION,
    // `initial` leaves the home page out of the back stack.
    params: { screen: Routes.OCDR_REGULAR_JOURNEYS, initial: true },
  });

/** Open the right screen when the customer opens a message. */
const getOpenings = ({ enableNativeDR, enableNativeOCDRFeature }: Switches): Reactions => ({
  [NotificationActionType.OPEN_LINK]: openLink,
  [NotificationActionType.OCDR]: enableNativeDR ? openClaims : openLink,
  [NotificationActionType.JOURNEY_REMOVE]: enableNativeOCDRFeature ? openRegularJourneys : openLink,
  [NotificationActionType.DISRUPTION_ALERT]: openAlert,
  [NotificationActionType.TIMETABLE_ALERT]: openAlert,
  [NotificationActionType.PASSENGER_ASSIST]: ({ sysId }) =>
    openFromOutside(Routes.MENU, {
      screen: Routes.ASSISTED_TRAVEL,
      params: { screen: Routes.ASSIST_BOOKING_REQUEST, params: { sysId } },
    }),
});

/**
 * Compares with the table's own keys, so an unknown type, or an inherited name such as 'toString',
 * finds no reaction.
 */
const findReaction = (reactions: Reactions, type: unknown) =>
  Object.entries(reactions).find(([key]) => key === type)?.[1];

const readAction = (data: Readonly<Record<string, unknown>>) => {
  // A message without an action is read as '{}', which leaves the type undefined and the payload
  // empty.
  const { type, payload } = parseAlertAction(`${data.action ?? '{}'}`);
  return { type, payload: parseAlertPayload(payload) };
};

/** Whether a message is only for the app, and not to be shown to the customer. */
export const isUpdate = (data: Readonly<Record<string, unknown>>) =>
  findReaction(updates, readAction(data).type) !== undefined;

export const generatePushNotificationsConfig = (switches: Switches) => {
  const openings = getOpenings(switches);
  return {
    onNotification: ({ data, userInteraction, finish }: DeliveredNotification) => {
      const { type, payload } = readAction(data);
      const update = findReaction(updates, type);
      // An update ends here even if the customer tapped the message, so it opens no screen and
      // does not call `finish`.
      if (update) {
        update(payload);
        return;
      }
      if (userInteraction) {
        findReaction(openings, type)?.(payload, data.targetScreen);
      }
      // Also reached when no reaction was found or nobody tapped; it does not wait for the link or
      // screen to open.
      finish?.();
    },
  };
};
