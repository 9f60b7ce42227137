import { Bar, BarRow, PlaceholderCards, type PlaceholderProps } from '../cards/PlaceholderCards';

/** The placeholder for season tickets. */
export const ServiceCardSkeleton = (props: PlaceholderProps) => (
  <PlaceholderCards {...props}>
    <Bar $width="45%" $marginRight={60} />
    <Bar $width="40%" />
    <Bar $width="60%" />
    <Bar $width="100%" />
    <BarRow>
      <Bar $width="30%" $marginRight={60} />
      <Bar $width="20%" />
    </BarRow>
  </PlaceholderCards>
);
