import { localConsentManagement } from './local/consent';

/** The customer's decision about one of the services that need consent. */
export interface Consent {
  readonly templateId: string;
  readonly status: boolean;
}
export type Consents = readonly Consent[];

/** Consent management. */
export interface ConsentManagement {
  readonly configure: (settingsId: string) => void;
  readonly getStatus: () => Promise<{
    /** True if the customer has not been asked yet. */
    readonly shouldCollectConsent: boolean;
    readonly consents: Consents;
  }>;
  /** Shows the question and resolves with the answer. */
  readonly showFirstLayer: () => Promise<{ readonly consents: Consents }>;
  /** Shows the current decisions, which the customer can change. Resolves when it is closed. */
  readonly showSecondLayer: () => Promise<{ readonly consents: Consents }>;
}

export const consentManagement: ConsentManagement = localConsentManagement;
