import { Config } from '@/config/Config';
import { sendRequest } from '@/platform/http';
import { plainStore } from '@/platform/storage/plainStore';
import { isInBackground, takeInBackground } from './backgroundMessages';
import { openNotification } from './localNotifications';
import { showNotificationBanner } from './notificationBanner';

export interface PushMessage {
  /** What the phone shows of it; a silent message has none. */
  readonly notification?: {
    readonly title?: string;
    readonly body?: string;
    readonly userInfo?: Readonly<Record<string, unknown>>;
  };
  readonly data?: Readonly<Record<string, string>>;
}

type Subscribe<Told> = (listener: (told: Told) => void) => () => void;

/** Messages from outside. Each `subscribe...` answers how to stop. */
export interface PushMessaging {
  /** Names this phone to whoever sends it a message. */
  readonly getToken: () => Promise<string>;
  readonly subscribeToTokens: Subscribe<string>;
  /** Those that arrive while the app is in front. */
  readonly subscribeToMessages: Subscribe<PushMessage>;
  /** Those with which the customer brought the app back to the front. */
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
  const tell = (told: Told) => {
    for (const listener of listeners) {
      listener(told);
    }
  };
  return { listeners, subscribe, tell };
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
    messages.tell(message);
    return;
  }
  takeInBackground(message);
  const { notification, data = {} } = message;
  if (notification) {
    showNotificationBanner(notification.title ?? '', notification.body ?? '', () => {
      openings.tell(message);
      openNotification(data);
    });
  }
};

/** The local back end answers once there is a message, or with none after a while. */
const fetchMessages = async (signal: AbortSignal) => {
  const { data, status } = await sendRequest<readonly PushMessage[]>({
    url: `${Config.apiUrl}/outside/push/${encodeURIComponent(await getToken())}`,
    signal,
    isSuccess: (answer) => answer === 200 || answer === GONE,
  });
  if (status === GONE) {
    token = renewToken();
    tokens.tell(await token);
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

/** Takes the messages from the local back end, which no other build than a development build has. */
export const push: PushMessaging = {
  getToken,
  subscribeToTokens: tokens.subscribe,
  subscribeToMessages: messages.subscribe,
  subscribeToOpenings: openings.subscribe,
};
