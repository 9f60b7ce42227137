import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

/** Once saved and restored, a time is a `Date`. */
type TimeValue = string | Date | null;

/** The row of the live board that shows the tracked train at its destination. */
export interface DestinationRow {
  readonly locationName?: string;
  readonly sta?: TimeValue;
  readonly eta?: TimeValue;
  readonly ata?: TimeValue;
  readonly std?: TimeValue;
  readonly etd?: TimeValue;
  readonly atd?: TimeValue;
  readonly isCancelled?: boolean;
  readonly isDelayed?: boolean;
}

interface Arrival {
  readonly timestamp: string | Date;
  readonly cause: 'arrived' | 'canceled';
  readonly lastStationInfo: DestinationRow;
}

interface TrackedJourney {
  /** The train's run id. */
  readonly trainRID: string;
  readonly isTrackJourneyPinned: boolean;
  readonly destinationCRS: string;
  /** The station whose live board shows the train. */
  readonly originCRS: string;
}

export interface TrackMyJourneyState extends TrackedJourney {
  readonly arrived: Arrival | null;
  readonly history: {
    /** In milliseconds since the epoch. */
    readonly lastUpdated: number;
    readonly stationInfo: DestinationRow;
  } | null;
}

const initialState: TrackMyJourneyState = {
  trainRID: '',
  isTrackJourneyPinned: false,
  destinationCRS: '',
  originCRS: '',
  arrived: null,
  history: null,
};

interface JourneyToTrack extends Omit<TrackedJourney, 'trainRID'> {
  readonly trainRID?: string | null;
}

export const trackMyJourneySlice = createSlice({
  name: 'track-journey',
  initialState,
  reducers: {
    addTrackJourneyAction: (
      _state,
      { payload: { trackJourney } }: PayloadAction<{ trackJourney: JourneyToTrack }>,
    ) => ({
      trainRID: trackJourney.trainRID ?? '',
      isTrackJourneyPinned: trackJourney.isTrackJourneyPinned,
      destinationCRS: trackJourney.destinationCRS,
      originCRS: trackJourney.originCRS,
      arrived: null,
      history: null,
    }),
    removeTrackJourneyAction: () => initialState,
    updateHistoryAction: {
      prepare: ({
        stationInfo,
        lastUpdated = Date.now(),
      }: {
        stationInfo: DestinationRow;
        lastUpdated?: number;
      }) => ({ payload: { lastUpdated, stationInfo } }),
      reducer: (state, { payload }: PayloadAction<NonNullable<TrackMyJourneyState['history']>>) => {
        state.history = payload;
      },
    },
    markedArrived: (state, { payload }: PayloadAction<Arrival>) => {
      const { timestamp, cause, lastStationInfo } = payload;
      state.arrived = { timestamp, cause, lastStationInfo };
    },
  },
});

export const {
  addTrackJourneyAction,
  removeTrackJourneyAction,
  updateHistoryAction,
  markedArrived,
} = trackMyJourneySlice.actions;

export const selectIsTrackJourneyPinned = (state: RootState) =>
  state.trackMyJourney.isTrackJourneyPinned;
export const selectTrainRID = (state: RootState) => state.trackMyJourney.trainRID;
export const selectDestinationCRS = (state: RootState) => state.trackMyJourney.destinationCRS;
export const selectOriginCRS = (state: RootState) => state.trackMyJourney.originCRS;
export const selectArrivedInfo = (state: RootState) => state.trackMyJourney.arrived;
export const selectTMJHistory = (state: RootState) => state.trackMyJourney.history;

/** Returns a new object each time: select it with `shallowEqual`. */
export const getTrackJourney = ({ trackMyJourney }: RootState) => ({
  trainRID: trackMyJourney.trainRID,
  isTrackJourneyPinned: trackMyJourney.isTrackJourneyPinned,
  destinationCRS: trackMyJourney.destinationCRS,
});
