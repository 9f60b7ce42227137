import type { StationRecord } from '@/model/Station';
import * as actions from './journeyPlannerSlice';
import type {
  DateChoice,
  PlannerDiscount,
  RailcardSelection,
  ViaAvoidStation,
} from './plannerChoices';

/** Each operation changes one choice of the customer. */

export const setTicketType = (ticketType: string) => actions.setTicketTypeAction({ ticketType });
export const setDropPlanStack = (dropPlanStack: boolean) =>
  actions.setDropPlanStackAction({ dropPlanStack });

export const setAdultQuantity = (adults: number) => actions.setAdultQuantityAction({ adults });
export const setChildQuantity = (children: number) => actions.setChildQuantityAction({ children });
export const setRailcards = (railcards: readonly RailcardSelection[]) =>
  actions.setRailcardsAction({ railcards });
export const setRailcard = (railcard: RailcardSelection) => actions.setRailcardAction({ railcard });
export const setRailcardQuantity = (railcard: Pick<RailcardSelection, 'code' | 'quantity'>) =>
  actions.setRailcardQuantityAction({ railcard });
export const removeRailcard = (cardType: string) => actions.removeRailcardAction({ cardType });
export const setOutboundDate = (value: DateChoice) => actions.setOutboundDateAction({ value });
export const setInboundDate = (value: DateChoice) => actions.setInboundDateAction({ value });
export const setDiscount = (discount: PlannerDiscount | null) =>
  actions.setDiscountAction({ discount });
export const setDiscountCode = (discountCode: string | null) =>
  actions.setDiscountCodeAction({ discountCode });
export const setFocusedDiscount = (discountShouldBeFocused: boolean) =>
  actions.setFocusedDiscountAction({ discountShouldBeFocused });

export const setSeasonFlexiStartDate = (startDate: DateChoice) =>
  actions.setSeasonFlexiStartDateAction({ startDate });
export const setSeasonFlexiEndDate = (endDate: DateChoice) =>
  actions.setSeasonFlexiEndDateAction({ endDate });
export const setSeasonFlexiDaysPerWeek = (daysPerWeek: number) =>
  actions.setSeasonFlexiDaysPerWeekAction({ daysPerWeek });
export const setSeasonFlexiDemographic = (demographic: string) =>
  actions.setSeasonFlexiDemographicAction({ demographic });
export const setSeasonFlexiRailcard = (railcard?: RailcardSelection) =>
  actions.setSeasonFlexiRailcardAction({ railcard });
export const removeSeasonFlexiRailcard = () => actions.removeSeasonFlexiRailcardAction();

export const setStationFrom = (from?: StationRecord) => actions.setStationFromAction({ from });
export const setStationTo = (to?: StationRecord) => actions.setStationToAction({ to });
export const setStationViaAvoid = (viaAvoid?: ViaAvoidStation) =>
  actions.setStationViaAvoidAction({ viaAvoid });
export const removeStationViaAvoid = () => actions.removeStationViaAvoidAction();
export const swapFromToStations = () => actions.swapFromToStationsAction();

export const resetJPToInitialState = () => actions.resetJPToInitialStateAction();
