/** What the app asked of an outside service that a local version answers for. */
export interface OutsideCall {
  readonly service: string;
  readonly operation: string;
  readonly details: readonly unknown[];
}

const KEPT_CALLS = 500;
const ANSWER_TIME_MS = 10;

let calls: readonly OutsideCall[] = [];
const failing = new Set<string>();

const isLogged = __DEV__ && process.env.NODE_ENV !== 'test';

/** Oldest first. */
export const getOutsideCalls = (service: string) =>
  calls.filter((call) => call.service === service);

export const forgetOutsideCalls = () => {
  calls = [];
};

/** From now on every call of the service fails, or none. */
export const setOutsideFailing = (service: string, isFailing: boolean) => {
  if (isFailing) {
    failing.add(service);
  } else {
    failing.delete(service);
  }
};

/** What the local versions of one service are made of. */
export const createLocalService = (service: string) => {
  const failIfTold = (operation: string) => {
    if (failing.has(service)) {
      throw new Error(`The service "${service}" failed at ${operation}.`);
    }
  };
  const record = (operation: string, details: readonly unknown[]) => {
    calls = [...calls, { service, operation, details }].slice(-KEPT_CALLS);
    if (isLogged) {
      // biome-ignore lint/suspicious/noConsole: this is how a developer sees what would be sent
      console.info(`[${service}] ${operation}`, ...details);
    }
  };
  return {
    /** A call that is done at once. */
    take: (operation: string, ...details: readonly unknown[]) => {
      record(operation, details);
      failIfTold(operation);
    },
    /** A call that takes a moment. */
    send: async (operation: string, ...details: readonly unknown[]) => {
      record(operation, details);
      await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME_MS));
      failIfTold(operation);
    },
  };
};
