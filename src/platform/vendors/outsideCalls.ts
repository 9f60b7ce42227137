/** A call to an outside service, recorded by the service's local version. */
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

/** Makes all later calls of the service fail, or succeed again. */
export const setOutsideFailing = (service: string, isFailing: boolean) => {
  if (isFailing) {
    failing.add(service);
  } else {
    failing.delete(service);
  }
};

/** Creates the functions with which a service's local version records its calls. */
export const createLocalService = (service: string) => {
  const failIfRequested = (operation: string) => {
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
    /** Records a synchronous call. */
    take: (operation: string, ...details: readonly unknown[]) => {
      record(operation, details);
      failIfRequested(operation);
    },
    /** Records an asynchronous call. */
    send: async (operation: string, ...details: readonly unknown[]) => {
      record(operation, details);
      await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME_MS));
      failIfRequested(operation);
    },
  };
};
