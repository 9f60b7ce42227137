import { type PreviousJourneysProps, PreviousJourneysStep } from './PreviousJourneysStep';

/** For the way there. */
export const AssistedTravelPreviousJourneysScreen = (props: PreviousJourneysProps) => (
  <PreviousJourneysStep {...props} isReturn={false} />
);
