import { EventEmitter, once } from 'node:events';

/** The format of the push service; all values of `data` are texts. */
export type PushMessage = {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
};

interface Action {
  readonly type: string;
  readonly payload: Readonly<Record<string, unknown>>;
}

/** What the app does when the customer opens the message, as its `data` carries it. */
export const writeAction = ({ type, payload }: Action) =>
  JSON.stringify({ type, payload: JSON.stringify(payload) });

const PATIENCE_MS = 25_000;

/** Keeps the messages for each phone until the phone fetches them. */
export class PushMessages {
  private readonly waiting = new Map<string, PushMessage[]>();
  private readonly arrivals = new EventEmitter().setMaxListeners(0);
  private readonly ended = new Set<string>();

  send(deviceToken: string, message: PushMessage) {
    this.waiting.set(deviceToken, [...(this.waiting.get(deviceToken) ?? []), message]);
    this.arrivals.emit(deviceToken);
  }

  /**
   * Waits a while for the first message. If the phone disconnects meanwhile, its messages are kept.
   */
  async take(deviceToken: string, gone: AbortSignal) {
    if (!this.waiting.has(deviceToken) && !this.isEnded(deviceToken)) {
      const signal = AbortSignal.any([gone, AbortSignal.timeout(PATIENCE_MS)]);
      await once(this.arrivals, deviceToken, { signal }).catch(() => {});
    }
    if (gone.aborted) {
      return [];
    }
    const messages = this.waiting.get(deviceToken) ?? [];
    this.waiting.delete(deviceToken);
    return messages;
  }

  /** Forces the phone to request a new token. */
  endToken(deviceToken: string) {
    this.ended.add(deviceToken);
    this.arrivals.emit(deviceToken);
  }

  isEnded(deviceToken: string) {
    return this.ended.has(deviceToken);
  }
}
