import { Config } from '@/config/Config';
import { USER_CENTRICS_TEMPLATES } from '@/config/consent';
import { plainStore } from '@/platform/storage/plainStore';
import type { ConsentManagement, Consents } from '../consent';
import { createLocalService } from '../outsideCalls';

/**
 * The question currently shown. The app renders it only for this local version, as an SDK has its
 * own dialog.
 */
export interface ConsentQuestion {
  readonly isFirst: boolean;
  readonly consents: Consents;
  readonly answer: (consents: Consents) => void;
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
  const consents = await new Promise<Consents>((answer) => {
    setQuestion({ isFirst, consents: held, answer });
  }).finally(() => setQuestion(undefined));
  await plainStore.setItem(DECISIONS_KEY, JSON.stringify(consents));
  return { consents };
};

export const localConsentManagement: ConsentManagement = {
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
