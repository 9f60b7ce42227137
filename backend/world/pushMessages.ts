import { EventEmitter, once } from 'node:events';

/** As push messaging delivers it; every value of `data` is a text. */
export type PushMessage = {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
};

const PATIENCE_MS = 25_000;

/** The push service: it keeps each phone's messages until the phone fetches them. */
export class PushMessages {
  private readonly waiting = new Map<string, PushMessage[]>();
  private readonly arrivals = new EventEmitter().setMaxListeners(0);
  private readonly ended = new Set<string>();

  send(deviceToken: string, message: PushMessage) {
    this.waiting.set(deviceToken, [...(this.waiting.get(deviceToken) ?? []), message]);
    this.arrivals.emit(deviceToken);
  }

  /** Waits a while for the first one; a phone that has gone away in the meantime loses none. */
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

  /** The phone must get itself another token. */
  endToken(deviceToken: string) {
    this.ended.add(deviceToken);
    this.arrivals.emit(deviceToken);
  }

  isEnded(deviceToken: string) {
    return this.ended.has(deviceToken);
  }
}
