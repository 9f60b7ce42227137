import { Bar, BarRow, PlaceholderCards, type PlaceholderProps } from './PlaceholderCards';

/** The placeholder for journeys and for their fares. */
export const ServiceCardSkeleton = (props: PlaceholderProps) => (
  <PlaceholderCards {...props}>
    <BarRow>
      <Bar $width={20} $marginRight={60} />
      <Bar $width={20} />
    </BarRow>
    <Bar $width="100%" />
    <Bar $width={20} />
  </PlaceholderCards>
);
