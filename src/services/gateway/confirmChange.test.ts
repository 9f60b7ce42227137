import { confirmChange, forgetChanges, isEarlierVersionMade } from './confirmChange';
import { isRefused, isRefusedForGood } from './gatewayError';

const lost = { message: 'Network Error' };
const timedOut = { response: { status: 504 } };
const refusal = { response: { status: 409 } };

/** What the back end holds, and how it treats the next requests. */
let stored: string[];
let isReadable: boolean;
let sent: number;
const key = ['addAlert', 1];

beforeEach(() => {
  stored = [];
  isReadable = true;
  sent = 0;
  forgetChanges();
});

const read = async () => {
  if (!isReadable) {
    throw refusal;
  }
  return [...stored];
};

/** Stores an item, or not, and then answers or fails. */
const add = (isStored: boolean, failure?: object) => async (): Promise<string> => {
  sent += 1;
  if (isStored) {
    stored.push('alert');
  }
  if (failure) {
    throw failure;
  }
  return 'answer';
};

const isStored = (list: readonly string[]) => list.length > 0;

test.each([
  [{ response: { status: 400 } }, true, true],
  [{ response: { status: 499 } }, true, true],
  [{ response: { status: 401 }, hasRefreshFailed: true }, true, false],
  // It waited for the refresh, of which this is the failure.
  [{ ...lost, hasRefreshFailed: true }, true, false],
  [timedOut, false, false],
  [lost, false, false],
  [undefined, false, false],
])('after %j, being refused is %s, and for good %s', (failure, expected, isForGood) => {
  expect([isRefused(failure), isRefusedForGood(failure)]).toEqual([expected, isForGood]);
});

test.each([
  ['an answer', add(true), 'answer'],
  ['an answer that was lost', add(true, lost), ['alert']],
  ['a time-out of the gateway', add(true, timedOut), ['alert']],
])('resolves after %s', async (_, send, expected) => {
  await expect(confirmChange(send, { read, isDone: isStored, key })).resolves.toEqual(expected);
});

test('a refusal is clear: nothing is read, and the next try sends at once', async () => {
  const readOnce = jest.fn(read);
  const proof = { read: readOnce, isDone: isStored, key };
  await expect(confirmChange(add(false, refusal), proof)).rejects.toBe(refusal);
  await expect(confirmChange(add(true), proof)).resolves.toBe('answer');
  expect(readOnce).not.toHaveBeenCalled();
});

test('what is not there yet stays unknown, and the next try does not make it twice', async () => {
  const proof = { read, isDone: isStored, key };
  await expect(confirmChange(add(false, timedOut), proof)).rejects.toBe(timedOut);
  stored.push('late');
  await expect(confirmChange(add(true), proof)).resolves.toEqual(['late']);
  expect(sent).toBe(1);
  stored = [];
  await expect(confirmChange(add(true), proof)).resolves.toBe('answer');
});

test('as long as nothing can be read, nothing is sent again or called refused', async () => {
  isReadable = false;
  const proof = { read, isDone: isStored, key };
  await expect(confirmChange(add(true, lost), proof)).rejects.toBe(lost);
  const failure = await confirmChange(add(true), proof).catch((reason) => reason);
  expect(isRefused(failure)).toBe(false);
  expect(stored).toEqual(['alert']);
});

test.each([
  ['a first try', { response: { status: 403 } }, 1],
  ['a further try', { response: { status: 404 } }, 2],
])('a refused look does not keep %s from being made', async (_, noList, tries) => {
  const proof = { read: () => Promise.reject(noList), isDone: isStored, key, isRepeatable: true };
  if (tries > 1) {
    await expect(confirmChange(add(false, lost), proof)).rejects.toBe(lost);
  }
  await expect(confirmChange(add(true), proof)).resolves.toBe('answer');
  expect(sent).toBe(tries);
});

test('an equal record from before is no proof', async () => {
  stored = ['alert'];
  const isDone = (now: readonly string[], before: readonly string[] = []) =>
    now.length > before.length;
  const proof = { read, isDone, key, isRepeatable: true };
  await expect(confirmChange(add(false, timedOut), proof)).rejects.toBe(timedOut);
  await expect(confirmChange(add(true, timedOut), proof)).resolves.toEqual(['alert', 'alert']);
});

test('a refusal may follow a success that nobody saw', async () => {
  const proof = { read, isDone: isStored, key, doubtsRefusal: true };
  await expect(confirmChange(add(false, refusal), proof)).rejects.toBe(refusal);
  await expect(confirmChange(add(true, refusal), proof)).resolves.toEqual(['alert']);
  stored = [];
  isReadable = false;
  const failure = await confirmChange(add(true, refusal), proof).catch((reason) => reason);
  expect(isRefused(failure)).toBe(false);
});

test.each([
  ['an answer', undefined],
  ['a lost answer', lost],
  ['a refusal of the second one', refusal],
])('what a browser has sent twice is there once after %s', async (_, failure) => {
  stored = ['alert'];
  const sendTwice = async () => {
    await add(true)();
    return add(true, failure)();
  };
  await confirmChange(sendTwice, {
    read,
    isDone: (now, before = []) => now.length > before.length,
    key,
    isRepeatable: true,
    doubtsRefusal: true,
    removeCopies: async (now, before = []) => stored.splice(before.length + 1, now.length),
  });
  expect(stored).toEqual(['alert', 'alert']);
});

test('a copy that cannot be removed does not make the change fail', async () => {
  const removeCopies = () => Promise.reject(lost);
  const proof = { read, isDone: isStored, key, removeCopies };
  await expect(confirmChange(add(true), proof)).resolves.toBe('answer');
});

test('two screens that ask for the same change at a time send it once', async () => {
  const proof = { read, isDone: isStored, key };
  await Promise.all([confirmChange(add(true), proof), confirmChange(add(true), proof)]);
  expect(sent).toBe(1);
});

describe('a change whose key does not hold its contents', () => {
  const proof = { read, isDone: isStored, key, doubtsRefusal: true };
  const first = { ...proof, contents: { account: 'old' } };
  const corrected = { ...proof, contents: { account: 'new' } };
  const refuse = add(false, refusal);
  const isEarlierMade = (outcome: Promise<unknown>) =>
    outcome.then(() => false, isEarlierVersionMade);

  test('is not called done if an earlier version was made, until that one is asked for again', async () => {
    await expect(confirmChange(add(false, lost), first)).rejects.toBe(lost);
    stored = ['late'];
    expect(await isEarlierMade(confirmChange(refuse, corrected))).toBe(true);
    expect(await isEarlierMade(confirmChange(refuse, corrected))).toBe(true);
    await expect(confirmChange(refuse, first)).resolves.toEqual(['late']);
    expect(sent).toBe(1);
  });

  test('is not called done if the earlier version arrives last, or nothing can be read at first', async () => {
    await expect(confirmChange(add(false, lost), first)).rejects.toBe(lost);
    const refuseUnreadable = async () => {
      stored = ['late'];
      isReadable = false;
      return refuse();
    };
    expect(await isEarlierMade(confirmChange(refuseUnreadable, corrected))).toBe(false);
    isReadable = true;
    expect(await isEarlierMade(confirmChange(refuse, corrected))).toBe(true);
  });

  test.each([
    ['with an answer', undefined, 1, true],
    ['with a refusal', refusal, 2, false],
  ])(
    'waits for the version that is on its way, which ends %s',
    async (_, failure, tries, isMade) => {
      const sending = confirmChange(add(!failure, failure), first);
      const next = isEarlierMade(confirmChange(add(true), corrected));
      await sending.catch(() => {});
      expect([await next, sent]).toEqual([isMade, tries]);
    },
  );

  test('is sent although nothing can be read before', async () => {
    isReadable = false;
    await expect(confirmChange(add(true), first)).resolves.toBe('answer');
  });

  test('is not sent if another phone, or an earlier run, has made it', async () => {
    stored = ['alert'];
    expect(await isEarlierMade(confirmChange(refuse, first))).toBe(true);
    expect(sent).toBe(0);
  });

  test('is done if the correction was made, also if a browser has sent it twice', async () => {
    await expect(confirmChange(add(false, lost), first)).rejects.toBe(lost);
    await expect(confirmChange(add(true, lost), corrected)).resolves.toEqual(['alert']);
    forgetChanges();
    stored = [];
    await expect(confirmChange(add(true, refusal), corrected)).resolves.toEqual(['alert']);
  });
});
