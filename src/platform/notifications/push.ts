import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import { plainStore } from '@/platform/storage/plainStore';
import { isInBackground, takeInBackground } from './backgroundMessages';
import { openNotification } from './localNotifications';
import { showNotificationBanner } from './notificationBanner';

export interface PushMessage {
  /** What the phone displays. Silent messages have none. */
  readonly notification?: {
    readonly title?: string;
    readonly body?: string;
    readonly userInfo?: Readonly<Record<string, unknown>>;
  };
  readonly data?: Readonly<Record<string, string>>;
}

type Subscribe<Told> = (listener: (told: Told) => void) => () => void;

/** Push messages. Each `subscribe...` function returns one that unsubscribes. */
export interface PushMessaging {
  /** Resolves with the token that identifies this phone to the sender of messages. */
  readonly getToken: () => Promise<string>;
  readonly subscribeToTokens: Subscribe<string>;
  /** Receives messages that arrive while the app is in the foreground. */
  readonly subscribeToMessages: Subscribe<PushMessage>;
  /**
   * Receives messages whose notification the customer has opened, which brought the app back to the
   * foreground.
   */
  readonly subscribeToOpenings: Subscribe<PushMessage>;
}

const TOKEN_KEY = 'push_token';
const RETRY_MS = 5000;
const GONE = 410;

const createTopic = <Told>(onChange = () => {}) => {
  const listeners = new Set<(told: Told) => void>();
  const subscribe: Subscribe<Told> = (listener) => {
    listeners.add(listener);
    onChange();
    return () => {
      listeners.delete(listener);
      onChange();
    };
  };
  const notify = (told: Told) => {
    for (const listener of listeners) {
      listener(told);
    }
  };
  return { listeners, subscribe, notify };
};

const renewToken = async () => {
  const renewed = crypto.randomUUID();
  await plainStore.setItem(TOKEN_KEY, renewed);
  return renewed;
};

let token: Promise<string> | undefined;
const getToken = () => {
  token ??= plainStore.getItem(TOKEN_KEY).then((kept) => kept ?? renewToken());
  return token;
};

const tokens = createTopic<string>();
const openings = createTopic<PushMessage>();
const messages = createTopic<PushMessage>(() => followSubscribers());

const receive = (message: PushMessage) => {
  if (!isInBackground()) {
    messages.notify(message);
    return;
  }
  takeInBackground(message);
  const { notification, data = {} } = message;
  if (notification) {
    showNotificationBanner(notification.title ?? '', notification.body ?? '', () => {
      openings.notify(message);
      openNotification(data);
    });
  }
};

/** The local back end responds as soon as there is a message, or with none after a while. */
const fetchMessages = async (signal: AbortSignal) => {
  const address = `${Config.apiUrl}/outside/push/${encodeURIComponent(await getToken())}`;
  const { data, status } = await httpClient.get<readonly PushMessage[]>(address, {
    signal,
    validateStatus: (answer) => answer === 200 || answer === GONE,
  });
  if (status === GONE) {
    token = renewToken();
    tokens.notify(await token);
    return [];
  }
  return data;
};

const listen = async (signal: AbortSignal) => {
  while (!signal.aborted) {
    try {
      (await fetchMessages(signal)).forEach(receive);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
};

let listening: AbortController | undefined;

const followSubscribers = () => {
  if (messages.listeners.size === 0) {
    listening?.abort();
    listening = undefined;
  } else if (!listening && Config.environmentType === 'DEV') {
    listening = new AbortController();
    listen(listening.signal);
  }
};

/** Receives messages from the local back end, which only development builds have. */
export const push: PushMessaging = {
  getToken,
  subscribeToTokens: tokens.subscribe,
  subscribeToMessages: messages.subscribe,
  subscribeToOpenings: openings.subscribe,
};
