import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { getInitialJourneySelection, type SelectedAssistanceJourney } from './selectedJourneys';

/** The assistance requested for the tickets being bought. */
export interface PassengerAssistState {
  readonly isBookingAssistance: boolean;
  readonly selectedJourneys: readonly SelectedAssistanceJourney[];
  readonly shouldUseA11yProfile: boolean;
  /** Entered for this order only, and used instead of the saved profile. */
  readonly customA11yProfile: AccessibilityProfile | null;
  readonly participateSurvey: boolean;
  readonly participateImprovementSurvey: boolean;
  readonly pushNotify: boolean;
  /** The customer tried to check out with choices missing, so these are now highlighted. */
  readonly hasUserTriedToProceed: boolean;
  readonly lastAutoSelectedServiceId?: string | number | null;
  /** Those that were selected automatically: trips get other ids when seats are requested, journeys keep theirs. */
  readonly autoSelectedJourneyIds?: readonly string[];
}

const initialState: PassengerAssistState = {
  isBookingAssistance: false,
  selectedJourneys: [],
  shouldUseA11yProfile: false,
  customA11yProfile: null,
  participateSurvey: false,
  participateImprovementSurvey: false,
  pushNotify: false,
  hasUserTriedToProceed: false,
};

const set =
  <Field extends keyof PassengerAssistState>(field: Field) =>
  (state: PassengerAssistState, { payload }: PayloadAction<PassengerAssistState[Field]>) => ({
    ...state,
    [field]: payload,
  });

export const passengerAssistSlice = createSlice({
  name: 'passengerAssist',
  initialState,
  reducers: {
    setIsBookingAssistance: set('isBookingAssistance'),
    setSelectedJourneys: set('selectedJourneys'),
    setShouldUseA11yProfile: set('shouldUseA11yProfile'),
    setCustomA11yProfile: set('customA11yProfile'),
    setHasUserTriedToProceed: set('hasUserTriedToProceed'),
    setParticipateSurvey: set('participateSurvey'),
    setParticipateImprovementSurvey: set('participateImprovementSurvey'),
    setPushNotify: set('pushNotify'),
    /**
     * Selects journeys only once per service, so that what the customer deselects stays deselected.
     */
    addAutoSelectedJourneys: (
      state,
      {
        payload: { selectedJourneys, serviceId },
      }: PayloadAction<{
        selectedJourneys: readonly SelectedAssistanceJourney[];
        serviceId: string | number;
      }>,
    ) => {
      if (state.lastAutoSelectedServiceId !== serviceId) {
        state.selectedJourneys = [...state.selectedJourneys, ...selectedJourneys];
      }
      state.lastAutoSelectedServiceId = serviceId;
      state.autoSelectedJourneyIds = [
        ...(state.autoSelectedJourneyIds ?? []),
        ...getInitialJourneySelection(selectedJourneys),
      ];
    },
    resetPassengerAssist: () => ({ ...initialState, lastAutoSelectedServiceId: null }),
  },
});

export const {
  setIsBookingAssistance,
  setSelectedJourneys,
  setShouldUseA11yProfile,
  setCustomA11yProfile,
  setHasUserTriedToProceed,
  setParticipateSurvey,
  setParticipateImprovementSurvey,
  setPushNotify,
  addAutoSelectedJourneys,
  resetPassengerAssist,
} = passengerAssistSlice.actions;

export const getIsBookingAssistance = (state: RootState) =>
  state.passengerAssist.isBookingAssistance;
export const getSelectedJourneys = (state: RootState) => state.passengerAssist.selectedJourneys;
export const getNumSelectedJourneys = (state: RootState) =>
  getSelectedJourneys(state)
    .flatMap(({ outboundJourney, returnJourney }) => [outboundJourney, returnJourney])
    .filter(Boolean).length;
export const getHasSelectedJourneys = (state: RootState) => getNumSelectedJourneys(state) > 0;
export const getShouldUseA11yProfile = (state: RootState) =>
  state.passengerAssist.shouldUseA11yProfile;
export const getCustomA11yProfile = (state: RootState) => state.passengerAssist.customA11yProfile;
export const getHasUserTriedToProceed = (state: RootState) =>
  state.passengerAssist.hasUserTriedToProceed;

/** Returns a new object each time: select it with `shallowEqual`. */
export const getContactPreferences = ({ passengerAssist }: RootState) => ({
  participateSurvey: passengerAssist.participateSurvey,
  participateImprovementSurvey: passengerAssist.participateImprovementSurvey,
  pushNotify: passengerAssist.pushNotify,
});

export const getCanPassengerAssistProceedToBooking = (state: RootState) =>
  !getIsBookingAssistance(state) ||
  (getHasSelectedJourneys(state) &&
    (getShouldUseA11yProfile(state) || getCustomA11yProfile(state) !== null));
