import { useState } from 'react';
import { ServiceTime } from '@/model/ServiceTime';
import { type GatewayError, isRefusedByBackEnd } from '@/services/gateway/gatewayError';
import { useDispatch, useSelector } from '@/store/hooks';
import { isBoardingCancelled, type ServiceBoard } from '../boards/serviceBoards';
import { useTMJDeparturesDepartureBoards } from '../boards/useServiceBoard';
import { stopTracking } from '../tracking';
import {
  markedArrived,
  selectArrivedInfo,
  selectDestinationCRS,
  selectOriginCRS,
  selectTrainRID,
  updateHistoryAction,
} from '../trackMyJourneySlice';

const getStatus = (error?: GatewayError) => error?.response?.status ?? 0;

/** The back end no longer knows the train. Every other refusal, also one by a gateway that restarts, may be over soon. */
const isGone = (error?: GatewayError) =>
  [404, 410].includes(getStatus(error)) && isRefusedByBackEnd(error);

/** A server in trouble is left alone until the customer asks again. */
const isServerFault = (error: GatewayError) => getStatus(error) >= 500;

const isCancelled = ({ at, to }: ServiceBoard) =>
  Boolean(to?.isCancelled) || isBoardingCancelled(at);

/** Reads where the tracked train is for as long as it runs, and notices that it has arrived. */
export const useTrackedJourney = () => {
  const dispatch = useDispatch();
  const trainRID = useSelector(selectTrainRID);
  const originCRS = useSelector(selectOriginCRS);
  const destinationCRS = useSelector(selectDestinationCRS);
  const arrived = useSelector(selectArrivedInfo);
  const [isLeftAlone, setIsLeftAlone] = useState(false);

  // Only new answers count: one kept from an earlier tracking of the same train would end this one.
  const noteAnswer = ({ at, to }: ServiceBoard) => {
    if (!to) {
      return;
    }
    dispatch(updateHistoryAction({ stationInfo: to }));
    const arrival = to.ata || to.atd;
    if (arrival || isCancelled({ at, to })) {
      dispatch(
        markedArrived({
          timestamp: new ServiceTime(arrival).getISOString(),
          cause: arrival ? 'arrived' : 'canceled',
          lastStationInfo: to,
        }),
      );
    }
  };

  const { departureBoard, isLoading, error, updateLiveDepartures } =
    useTMJDeparturesDepartureBoards(originCRS, destinationCRS, trainRID, !arrived, {
      shouldRetryOnError: (failure) => !isServerFault(failure) && !isGone(failure),
      revalidateOnFocus: !isLeftAlone,
      revalidateOnReconnect: !isLeftAlone,
      onError: (failure) => {
        setIsLeftAlone(isServerFault(failure));
        if (isGone(failure)) {
          stopTracking();
        }
      },
      onSuccess: (board) => {
        setIsLeftAlone(false);
        noteAnswer(board);
      },
    });
  const row = departureBoard?.to;

  return {
    ride: { trainId: trainRID, originCRS, destinationCRS },
    arrived,
    row: row && { ...row, isCancelled: isCancelled(departureBoard) },
    isLoading,
    error,
    readAgain: updateLiveDepartures,
  };
};
