import type { DRC_AGE_VALIDATION_TYPE } from '@/config/digitalRailcards';

const names = {
  Passport: 'passport',
  'Driver License': 'driverlicense',
  'Identity Card': 'identitycard',
} as const satisfies Record<DRC_AGE_VALIDATION_TYPE, string>;

/** What texts and the table of lengths call a document. */
export const getDocumentName = (type: DRC_AGE_VALIDATION_TYPE) => names[type];
