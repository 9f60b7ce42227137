/*
 * Joins the calculation to the display: the hook turns the trips into figures, and the other props
 * pass through. Without trips the saving is '0.00', so only an override makes anything appear.
 */
import type { TripOrder } from '@/model/order/TripOrder';
import { CarbonInfoRender, type CarbonInfoRenderProps } from './CarbonInfoRender';
import type { CarbonFigures } from './carbonFigures';
import { useCarbonCalculator } from './useCarbonCalculator';

type CarbonInfoProps = Omit<CarbonInfoRenderProps, keyof CarbonFigures> & {
  trips?: readonly TripOrder[];
};

/** The carbon saving of an order's trips. */
export const CarbonInfo = ({ trips, ...props }: CarbonInfoProps) => (
  <CarbonInfoRender {...props} {...useCarbonCalculator(trips)} />
);
