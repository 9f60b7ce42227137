/** The statements about the holder that a JAM card request sends. */
export const JamCardTypes = {
  learningDifficulties: 'I have a learning disability/difficulty',
  dementiaMemoryLoss: 'I have dementia/memory problems',
  condition: 'I have a condition',
  autism: 'I have autism',
  autistic: 'I am autistic',
} as const;
/**
 * The union holds the full sentences, not keys such as 'autism'. Rewording a sentence therefore
 * changes the data that is sent, not just a label.
 */
export type JamCardTypes = (typeof JamCardTypes)[keyof typeof JamCardTypes];

/**
 * The age limit of 65 stands in the value alone; the key `OVER_AGE` does not show it.
 */
export const PrioritySeatCardReasons = {
  MEDICAL_CONDITION: 'medical-condition',
  OVER_AGE: 'over-65',
  PREGNANCY: 'pregnancy',
  TRAVELLING_WITH_INFANT: 'travelling-with-infant',
} as const;
export type PrioritySeatCardReasons =
  (typeof PrioritySeatCardReasons)[keyof typeof PrioritySeatCardReasons];
