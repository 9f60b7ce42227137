import { showNotificationBanner } from './notificationBanner';

/** A category in the phone's settings, where the customer can choose sound and visibility. */
export interface NotificationChannel {
  readonly channelId: string;
  readonly channelName: string;
}

type Data = Readonly<Record<string, unknown>>;

export interface LocalNotification {
  readonly channelId: string;
  readonly title: string;
  readonly message?: string;
  /** Passed to the handler when the customer opens the notification. */
  readonly userInfo: Data;
}

export interface DeliveredNotification {
  readonly data: Data;
  /** Whether the customer has opened it. */
  readonly userInteraction: boolean;
  /** Tells the phone that the app has finished handling it. */
  readonly finish?: () => void;
}

export type NotificationHandler = (notification: DeliveredNotification) => void;

/** Notifications that the phone shows outside the app. */
export interface LocalNotifications {
  /** Also applies to push messages. Asks the customer unless they have already decided. */
  readonly requestPermission: () => Promise<void>;
  /** Whether the phone shows notifications of this app. Does not ask the customer. */
  readonly isAllowed: () => Promise<boolean>;
  readonly createChannel: (channel: NotificationChannel) => Promise<void>;
  readonly show: (notification: LocalNotification) => Promise<void>;
  /** Sets the handler for opened notifications, including the one that started the app. */
  readonly configure: (handler: NotificationHandler) => void;
}

let handler: NotificationHandler = () => {};

export const openNotification = (data: Data) => handler({ data, userInteraction: true });

/** In browsers they show inside the page, which needs no permission. */
export const localNotifications: LocalNotifications = {
  requestPermission: async () => {},
  isAllowed: async () => true,
  createChannel: async () => {},
  show: async ({ title, message = '', userInfo }) =>
    showNotificationBanner(title, message, () => openNotification(userInfo)),
  configure: (given) => {
    handler = given;
  },
};
