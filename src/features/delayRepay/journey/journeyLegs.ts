import { Config } from '@/config/Config';
import { HVLOperators } from '@/config/operators';
import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import type { DRService } from './getDelayRepayServices';

/** A leg that the customer has finished. */
export interface DRManualLeg {
  readonly from: StationRecord;
  readonly to: StationRecord;
  /** As the picker gave it: only its clock time counts. */
  readonly departingAround: LondonClockDate;
  readonly service: DRService;
}

const isHVLOperator = (code = '') => HVLOperators.includes(code);

/** Whether the brand answers for the train; the brands of one group do so for each other. */
export const isOwnService = ({ toc }: DRService) => {
  const own = Config.delayRepayTOCService;
  return toc?.code === own || (isHVLOperator(own) && isHVLOperator(toc?.code));
};

/** Whether a leg to this station would lead back to where the customer has already been. */
export const isWayBack = (finished: readonly DRManualLeg[], to?: StationRecord | null) =>
  to != null &&
  [...finished.map(({ from }) => from), finished.at(-1)?.to].some(
    (station) => station?.crs !== undefined && station.crs === to.crs,
  );
