import type { TripOrder } from '@/model/order/TripOrder';
import { CarbonInfoRender, type CarbonInfoRenderInputs } from './CarbonInfoRender';
import type { CarbonFigures } from './carbonFigures';
import { useCarbonCalculator } from './useCarbonCalculator';

type CarbonInfoInputs = Omit<CarbonInfoRenderInputs, keyof CarbonFigures> & {
  trips?: readonly TripOrder[];
};

/** What travelling on the fares of an order's trips saves. */
export const CarbonInfo = ({ trips, ...inputs }: CarbonInfoInputs) => (
  <CarbonInfoRender {...inputs} {...useCarbonCalculator(trips)} />
);
