import { Bar, BarRow, PlaceholderCards, type PlaceholderProps } from './PlaceholderCards';

/** Stands where journeys or their fares are about to be shown. */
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
