import { type PreviousJourneysProps, PreviousJourneysStep } from './PreviousJourneysStep';

export const AssistedTravelReturnPreviousJourneysScreen = (props: PreviousJourneysProps) => (
  <PreviousJourneysStep {...props} isReturn />
);
