import { showNotificationBanner } from './notificationBanner';

/** Where the customer chooses, in the phone's settings, how notifications make themselves known. */
export interface NotificationChannel {
  readonly channelId: string;
  readonly channelName: string;
}

type Data = Readonly<Record<string, unknown>>;

export interface LocalNotification {
  readonly channelId: string;
  readonly title: string;
  readonly message?: string;
  /** Handed over when the notification is opened. */
  readonly userInfo: Data;
}

export interface DeliveredNotification {
  readonly data: Data;
  /** The customer opened it. */
  readonly userInteraction: boolean;
  /** Tells the phone that it was dealt with and brought no new data. */
  readonly finish?: () => void;
}

export type NotificationHandler = (notification: DeliveredNotification) => void;

/** The notifications on the phone's own screen. */
export interface LocalNotifications {
  /** For messages from outside as well. Asks the customer unless they have already decided. */
  readonly requestPermission: () => Promise<void>;
  readonly createChannel: (channel: NotificationChannel) => Promise<void>;
  readonly show: (notification: LocalNotification) => Promise<void>;
  /** From now on the handler gets whatever the customer opens, the notification that started the app included. */
  readonly configure: (handler: NotificationHandler) => void;
}

let handler: NotificationHandler = () => {};

export const openNotification = (data: Data) => handler({ data, userInteraction: true });

/** Shows them inside the page, where no permission is needed. */
export const localNotifications: LocalNotifications = {
  requestPermission: async () => {},
  createChannel: async () => {},
  show: async ({ title, message = '', userInfo }) =>
    showNotificationBanner(title, message, () => openNotification(userInfo)),
  configure: (given) => {
    handler = given;
  },
};
