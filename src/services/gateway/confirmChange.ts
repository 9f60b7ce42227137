import { type GatewayError, isAnswered, isRefused } from './gatewayError';

interface Proof<Found> {
  /** Reads what the change leaves behind: a record, or the list that will hold it. */
  readonly read: () => Promise<Found>;
  /** `before` is what was read before the first try, if `isRepeatable` is set. */
  readonly isDone: (found: Found, before?: Found) => boolean;
  /** Names the customer and the whole change: `['createAlert', customerId, alert]`. */
  readonly key: readonly unknown[];
  /**
   * What is sent, where the key names only what it is sent for, as the back end takes a single version of it.
   * If another version turns out to have been made, `isEarlierVersionMade` tells.
   */
  readonly contents?: unknown;
  /**
   * For a change that may be made twice, such as a second alert like the first: reads before it sends,
   * so that `isDone` can tell a new record from an equal one that stood there already.
   */
  readonly isRepeatable?: boolean;
  /**
   * For a change that is refused once it has been made, such as a refund or a removal: browsers send a
   * request whose answer was lost again by themselves, so a refusal may follow an unseen success.
   */
  readonly doubtsRefusal?: boolean;
  /**
   * For a change of which every copy counts, such as a new alert: a browser may have sent it twice although its
   * answer came. Gets what is there now, and takes away what is too much.
   */
  readonly removeCopies?: (found: Found, before?: Found) => Promise<unknown>;
}

interface Try {
  readonly version: string | undefined;
  /** What was read before the first try. */
  readonly before: unknown;
}

/** The last try of each change whose outcome is unknown. */
const unsettled = new Map<string, Try>();
const running = new Map<
  string,
  { readonly version?: string; readonly outcome: Promise<unknown> }
>();

/** For tests, each of which begins like a new run of the app. */
export const forgetChanges = () => {
  unsettled.clear();
  running.clear();
};

class EarlierVersionMade extends Error {}

/** Whether the change had been made before, with other contents than those sent now, which count for nothing. */
export const isEarlierVersionMade = (failure: unknown) => failure instanceof EarlierVersionMade;

/** That a record cannot be read says nothing about its change, even if the back end refused to show it. */
const toUnknown = (failure: unknown) =>
  isRefused(failure) ? new Error('The outcome is unknown.', { cause: failure }) : failure;

/**
 * The look only keeps a change from being made twice, so the change goes on without it where the back end refuses
 * to show anything. After a first try it must have nothing to show, which some answer with 404.
 */
const lookBefore = async <Found>(read: () => Promise<Found>, isNextTry: boolean) => {
  try {
    return { found: await read() };
  } catch (failure) {
    const { response } = (failure ?? {}) as Partial<GatewayError>;
    if (isNextTry ? response?.status === 404 : isRefused(failure)) {
      return undefined;
    }
    throw toUnknown(failure);
  }
};

const change = async <Answer, Found>(
  send: (before?: Found) => Promise<Answer>,
  { read, isDone, isRepeatable, doubtsRefusal, removeCopies }: Proof<Found>,
  name: string,
  version: string | undefined,
): Promise<Answer | Found> => {
  const earlier = unsettled.get(name);
  const isNextTry = earlier !== undefined;
  let before = earlier?.before as Found | undefined;
  const settle = async <Outcome>(outcome: Outcome, found?: Found) => {
    unsettled.delete(name);
    try {
      await removeCopies?.(found ?? (await read()), before);
    } catch {
      // The change itself was made.
    }
    return outcome;
  };
  const settleEarlier = async (found: Found) => {
    await settle(found, found);
    if (earlier?.version !== version) {
      // The next try may be the version that was made.
      unsettled.set(name, { version: earlier?.version, before });
      throw new EarlierVersionMade();
    }
    return found;
  };
  if (isNextTry || isRepeatable) {
    const look = await lookBefore(read, isNextTry);
    if (isNextTry && look && isDone(look.found, before)) {
      return settleEarlier(look.found);
    }
    before = isNextTry ? before : look?.found;
  } else if (version !== undefined) {
    // An earlier run of the app, or another phone, may have made it.
    const look = await read().then(
      (found) => ({ found }),
      () => undefined,
    );
    if (look && isDone(look.found)) {
      throw new EarlierVersionMade();
    }
  }
  unsettled.set(name, { version, before });
  try {
    return settle(await send(before));
  } catch (failure) {
    const isRefusal = isRefused(failure);
    // Nobody has looked at a change whose sender was not known.
    const isDoubtful =
      doubtsRefusal && isAnswered(failure) && (failure as GatewayError).status !== 401;
    if (isRefusal && earlier) {
      unsettled.set(name, earlier);
    }
    if (!isRefusal || isNextTry || isDoubtful) {
      const found = await read().catch(() => Promise.reject(toUnknown(failure)));
      if (isDone(found, before)) {
        // What is refused was made by an earlier try, if there was one.
        return isRefusal && isNextTry ? settleEarlier(found) : settle(found, found);
      }
    }
    if (isRefusal) {
      unsettled.delete(name);
    }
    throw failure;
  }
};

/**
 * Sends a change, and reads whether it was made if no clear answer comes. Resolves with the answer, or
 * with what was read. Rejects if the change was refused (`isRefused`), if an earlier version of it was made
 * (`isEarlierVersionMade`), or if its outcome is still unknown; then the next try under the same key, from
 * whatever screen, reads before it sends. `send` gets what was read before the first try, if `isRepeatable` is
 * set.
 */
export const confirmChange = <Answer, Found>(
  send: (before?: Found) => Promise<Answer>,
  proof: Proof<Found>,
): Promise<Answer | Found> => {
  const name = JSON.stringify(proof.key);
  const version = JSON.stringify(proof.contents);
  const other = running.get(name);
  if (other && other.version === version) {
    return other.outcome as Promise<Answer | Found>;
  }
  const start = () => change(send, proof, name, version);
  const outcome = other
    ? other.outcome.then(() => Promise.reject(new EarlierVersionMade()), start)
    : start();
  const own = { version, outcome };
  running.set(name, own);
  const end = () => running.get(name) === own && running.delete(name);
  outcome.then(end, end);
  return outcome;
};
