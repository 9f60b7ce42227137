import { Config } from '@/config/Config';
import { USER_CENTRICS_TEMPLATES } from '@/config/consent';
import { plainStore } from '@/platform/storage/plainStore';
import { createLocalService } from './outsideCalls';

/** The customer's decision on one service that the app would like to use. */
export interface Consent {
  readonly templateId: string;
  readonly status: boolean;
}
export type Consents = readonly Consent[];

/** Consent management. A phone build puts its SDK behind this type in `consent.native.ts`. */
export interface ConsentManagement {
  readonly configure: (settingsId: string) => void;
  readonly getStatus: () => Promise<{
    /** The customer has not been asked yet. */
    readonly shouldCollectConsent: boolean;
    readonly consents: Consents;
  }>;
  /** Asks the customer, and waits for the answer. */
  readonly showFirstLayer: () => Promise<{ readonly consents: Consents }>;
  /** The same decisions, open to change; answers once the customer has closed it. */
  readonly showSecondLayer: () => Promise<{ readonly consents: Consents }>;
}

/** A question on screen. The root view draws it for the local version; an SDK draws its own. */
export interface ConsentQuestion {
  readonly isFirst: boolean;
  readonly consents: Consents;
  readonly answer: (consents: Consents) => void;
  /** For want of a way to show it: who asked hears of a failure, and the customer is asked another time. */
  readonly giveUp: () => void;
}

const DECISIONS_KEY = 'local_consent_decisions';
const service = createLocalService('consent');
const refused: Consents = Object.values(USER_CENTRICS_TEMPLATES).map((templateId) => ({
  templateId,
  status: false,
}));

let question: ConsentQuestion | undefined;
const listeners = new Set<() => void>();

const setQuestion = (asked: ConsentQuestion | undefined) => {
  question = asked;
  for (const listener of listeners) {
    listener();
  }
};

export const getConsentQuestion = () => question;
export const subscribeToConsentQuestion = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const readDecisions = async () => {
  const decisions = await plainStore.getItem(DECISIONS_KEY);
  return decisions ? (JSON.parse(decisions) as Consents) : undefined;
};

const ask = async (isFirst: boolean) => {
  const held = (await readDecisions()) ?? refused;
  const consents = await new Promise<Consents>((answer, fail) => {
    const giveUp = () => fail(new Error('The question could not be shown.'));
    setQuestion({ isFirst, consents: held, answer, giveUp });
  }).finally(() => setQuestion(undefined));
  await plainStore.setItem(DECISIONS_KEY, JSON.stringify(consents));
  return { consents };
};

export const consentManagement: ConsentManagement = {
  configure: (settingsId) => service.take('configure', settingsId),
  getStatus: async () => {
    service.take('getStatus');
    if (Config.environmentType !== 'DEV') {
      throw new Error('This build has no consent management.');
    }
    const decisions = await readDecisions();
    return { shouldCollectConsent: !decisions, consents: decisions ?? refused };
  },
  showFirstLayer: () => {
    service.take('showFirstLayer');
    return ask(true);
  },
  showSecondLayer: () => {
    service.take('showSecondLayer');
    return ask(false);
  },
};
