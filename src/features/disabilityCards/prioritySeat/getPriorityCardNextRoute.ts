import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import { Routes } from '@/config/routes';

/** In the order in which they are asked about, whatever order they were ticked in. */
const questions = [
  [PrioritySeatCardReasons.MEDICAL_CONDITION, Routes.PRIORITY_SEAT_MEDICAL_CONDITION],
  [PrioritySeatCardReasons.OVER_AGE, Routes.PRIORITY_SEAT_OVER_AGE],
  [PrioritySeatCardReasons.PREGNANCY, Routes.PRIORITY_SEAT_PREGNANCY],
  [PrioritySeatCardReasons.TRAVELLING_WITH_INFANT, Routes.PRIORITY_SEAT_TRAVELLING_WITH_INFANT],
] as const;

/** The question about the next reason, or the documents after the last. */
export const getPriorityCardNextRoute = (
  step: Routes,
  reasons: readonly PrioritySeatCardReasons[] = [],
) => {
  const asked =
    step === Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY ? Routes.PRIORITY_SEAT_MEDICAL_CONDITION : step;
  const position = questions.findIndex(([, question]) => question === asked);
  const next = questions.slice(position + 1).find(([reason]) => reasons.includes(reason));
  return next ? next[1] : Routes.PRIORITY_SEAT_UPLOAD_PHOTOS;
};
