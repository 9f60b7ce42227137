import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { addMinutes, addMonths, differenceInMonths } from 'date-fns';
import { INBOUND_TIME_DIFF } from '@/config/journeyPlanner';
import {
  type DateChoice,
  type GeneralTicket,
  initialChoices,
  type JourneyPlannerState,
  type RailcardSelection,
  type SeasonFlexiTicket,
} from './plannerChoices';

type Stations = JourneyPlannerState['stations'];

const setGeneral =
  <Field extends keyof GeneralTicket>(field: Field) =>
  (state: JourneyPlannerState, { payload }: PayloadAction<Pick<GeneralTicket, Field>>) => ({
    ...state,
    generalTicket: { ...state.generalTicket, [field]: payload[field] },
  });

const setSeasonFlexi =
  <Field extends keyof SeasonFlexiTicket>(field: Field) =>
  (state: JourneyPlannerState, { payload }: PayloadAction<Pick<SeasonFlexiTicket, Field>>) => ({
    ...state,
    seasonFlexiTicket: { ...state.seasonFlexiTicket, [field]: payload[field] },
  });

const setStation =
  <Field extends keyof Stations>(field: Field) =>
  (state: JourneyPlannerState, { payload }: PayloadAction<Pick<Stations, Field>>) => ({
    ...state,
    stations: { ...state.stations, [field]: payload[field] },
  });

export const journeyPlannerSlice = createSlice({
  name: 'journey-planner',
  initialState: initialChoices,
  reducers: {
    setTicketTypeAction: (
      state,
      { payload }: PayloadAction<Pick<JourneyPlannerState, 'ticketType'>>,
    ) => {
      state.ticketType = payload.ticketType;
    },
    setDropPlanStackAction: (
      state,
      { payload }: PayloadAction<Pick<JourneyPlannerState, 'dropPlanStack'>>,
    ) => {
      state.dropPlanStack = payload.dropPlanStack;
    },

    setAdultQuantityAction: setGeneral('adults'),
    setChildQuantityAction: setGeneral('children'),
    setRailcardsAction: setGeneral('railcards'),
    setDiscountAction: setGeneral('discount'),
    setDiscountCodeAction: setGeneral('discountCode'),
    setFocusedDiscountAction: setGeneral('discountShouldBeFocused'),
    setRailcardAction: (
      { generalTicket },
      { payload: { railcard } }: PayloadAction<{ railcard: RailcardSelection }>,
    ) => {
      if (!generalTicket.railcards.some(({ code }) => code === railcard.code)) {
        generalTicket.railcards.push(railcard);
      }
    },
    setRailcardQuantityAction: (
      { generalTicket },
      {
        payload: { railcard },
      }: PayloadAction<{
        railcard: Pick<RailcardSelection, 'code' | 'quantity'>;
      }>,
    ) => {
      for (const selection of generalTicket.railcards) {
        if (selection.code === railcard.code) {
          selection.quantity = railcard.quantity;
        }
      }
    },
    removeRailcardAction: ({ generalTicket }, { payload }: PayloadAction<{ cardType: string }>) => {
      generalTicket.railcards = generalTicket.railcards.filter(
        ({ code }) => code !== payload.cardType,
      );
    },
    setOutboundDateAction: (
      { generalTicket },
      { payload: { value } }: PayloadAction<{ value: DateChoice }>,
    ) => {
      generalTicket.outboundDate = value;
      const earliestReturn = addMinutes(value.selectedDate, INBOUND_TIME_DIFF);
      if (earliestReturn > generalTicket.inboundDate.selectedDate) {
        generalTicket.inboundDate = { ...value, selectedDate: earliestReturn };
      }
    },
    setInboundDateAction: (
      { generalTicket },
      { payload }: PayloadAction<{ value: DateChoice }>,
    ) => {
      generalTicket.inboundDate = payload.value;
    },

    setSeasonFlexiEndDateAction: setSeasonFlexi('endDate'),
    setSeasonFlexiDaysPerWeekAction: setSeasonFlexi('daysPerWeek'),
    setSeasonFlexiDemographicAction: setSeasonFlexi('demographic'),
    setSeasonFlexiRailcardAction: setSeasonFlexi('railcard'),
    removeSeasonFlexiRailcardAction: ({ seasonFlexiTicket }) => {
      delete seasonFlexiTicket.railcard;
    },
    setSeasonFlexiStartDateAction: (
      { seasonFlexiTicket },
      { payload: { startDate } }: PayloadAction<Pick<SeasonFlexiTicket, 'startDate'>>,
    ) => {
      seasonFlexiTicket.startDate = startDate;
      const { selectedDate } = startDate;
      if (differenceInMonths(seasonFlexiTicket.endDate.selectedDate, selectedDate) <= 0) {
        seasonFlexiTicket.endDate = { ...startDate, selectedDate: addMonths(selectedDate, 1) };
      }
    },

    setStationFromAction: setStation('from'),
    setStationToAction: setStation('to'),
    setStationViaAvoidAction: setStation('viaAvoid'),
    removeStationViaAvoidAction: ({ stations }) => {
      delete stations.viaAvoid;
    },
    swapFromToStationsAction: (state) => {
      const { from, to, ...others } = state.stations;
      state.stations = { ...others, from: to, to: from };
    },

    resetJPToInitialStateAction: (state) => ({
      ...state,
      generalTicket: initialChoices.generalTicket,
      seasonFlexiTicket: initialChoices.seasonFlexiTicket,
    }),
  },
});

export const {
  setTicketTypeAction,
  setDropPlanStackAction,
  setAdultQuantityAction,
  setChildQuantityAction,
  setRailcardsAction,
  setRailcardAction,
  setRailcardQuantityAction,
  removeRailcardAction,
  setOutboundDateAction,
  setInboundDateAction,
  setDiscountAction,
  setDiscountCodeAction,
  setFocusedDiscountAction,
  setSeasonFlexiStartDateAction,
  setSeasonFlexiEndDateAction,
  setSeasonFlexiDaysPerWeekAction,
  setSeasonFlexiDemographicAction,
  setSeasonFlexiRailcardAction,
  removeSeasonFlexiRailcardAction,
  setStationFromAction,
  setStationToAction,
  setStationViaAvoidAction,
  removeStationViaAvoidAction,
  swapFromToStationsAction,
  resetJPToInitialStateAction,
} = journeyPlannerSlice.actions;
