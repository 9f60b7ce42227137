import { TicketTypes, TimeTypes } from '@/config/journeyPlanner';
import { Railcards } from '@/config/railcards';
import { FlexiSeasonDemographic } from '@/config/seasonTickets';
import { isRecord } from '@/model/build';
import { getNowDate, toLondonClockDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import * as planner from './journeyPlannerOperations';
import type { RailcardSelection } from './plannerChoices';
import type { PlannerParameters } from './planParameters';

/** Links come from outside the app, so any value may have any type. */
export type LinkValues = { readonly [Name in keyof PlannerParameters]?: unknown };

type PlannerAction = ReturnType<(typeof planner)[keyof typeof planner]>;

const MOST_PASSENGERS = 9;

const isPassengerCount = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= 0 && Number(value) <= MOST_PASSENGERS;

const readDate = (text: unknown) => {
  const time = typeof text === 'string' ? new ServiceTime(text) : undefined;
  return time?.isValid ? toLondonClockDate(time.getTimestamp()) : undefined;
};

/** Without a time the journey is for now; an invalid time changes nothing. */
const readPlannedTime = (value: unknown) => {
  if (!isRecord(value)) {
    return undefined;
  }
  const selectedDate = 'rangeStart' in value ? readDate(value.rangeStart) : getNowDate();
  return selectedDate && { isArriveBy: value.arriveDepart === TimeTypes.ARRIVE, selectedDate };
};

const readRailcard = (code: unknown, isSeason: boolean): RailcardSelection[] =>
  Railcards.filter((railcard) => railcard.code === code).map((railcard) => ({
    ...railcard,
    isSeason,
    quantity: 1,
  }));

export const readTicketType = (value: unknown) =>
  Object.values(TicketTypes).find((ticketType) => ticketType === value);

const readPassengers = ({ adults, children, railcards, promoCode }: LinkValues) => {
  const actions: PlannerAction[] = [];
  if (isPassengerCount(adults)) {
    actions.push(planner.setAdultQuantity(adults));
  }
  if (isPassengerCount(children)) {
    actions.push(planner.setChildQuantity(children));
  }
  if (Array.isArray(railcards)) {
    const known = [...new Set(railcards)].flatMap((code) => readRailcard(code, false));
    actions.push(planner.setRailcards(known));
  }
  if (promoCode && typeof promoCode === 'string') {
    actions.push(planner.setDiscountCode(promoCode));
  }
  return actions;
};

const readTimes = ({ outward, return: inward, openReturn }: LinkValues) => {
  const actions: PlannerAction[] = [];
  const outbound = readPlannedTime(outward);
  const inbound = readPlannedTime(inward);
  if (inbound) {
    actions.push(planner.setInboundDate(inbound));
  }
  // Set after the return date, as it moves a return that would be earlier.
  if (outbound) {
    actions.push(planner.setOutboundDate(outbound));
  }
  const returnType = openReturn === true ? TicketTypes.OPEN_RETURN : TicketTypes.RETURN;
  actions.push(planner.setTicketType(isRecord(inward) ? returnType : TicketTypes.SINGLE));
  return actions;
};

const readSeason = ({ season, railcard }: LinkValues) => {
  if (!isRecord(season)) {
    return [];
  }
  const actions: PlannerAction[] = [];
  const startDate = readDate(season.startDate);
  const endDate = readDate(season.endDate);
  const demographic = Object.values(FlexiSeasonDemographic).find(
    (known) => known === season.demographic,
  );
  if (startDate) {
    const choice = { selectedDate: startDate, isArriveBy: false };
    actions.push(planner.setSeasonFlexiStartDate(choice));
  }
  if (endDate) {
    actions.push(planner.setSeasonFlexiEndDate({ selectedDate: endDate, isArriveBy: false }));
  }
  if (demographic) {
    actions.push(planner.setSeasonFlexiDemographic(demographic));
  }
  actions.push(...readRailcard(railcard, true).map(planner.setSeasonFlexiRailcard));
  actions.push(planner.setTicketType(TicketTypes.SEASON_FLEXI));
  return actions;
};

/** The planner's actions for the values of a link. Invalid values are ignored. */
export const readJourneyPlanParams = (values: LinkValues = {}) => [
  ...readPassengers(values),
  ...readTimes(values),
  ...readSeason(values),
];
