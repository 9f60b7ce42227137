/*
 * Swaps the origin and the destination in the store, then resets the purchase trigger as choosing
 * a station does.
 */
import { SwapButton } from '@/components/stations/SwapButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { resetPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import { swapFromToStations } from './journeyPlannerOperations';
import { getJourneyPlanner } from './journeyPlannerSelectors';

export const PlanAndBuySwapButton = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  // Either station may be missing; the label then uses the placeholder of that box, so the button
  // still has a full description.
  const { from, to } = useSelector(getJourneyPlanner).stations;
  return (
    <SwapButton
      label={formatMessage('planScreen.widget.swapButton', {
        origin: from?.name || formatMessage('planScreen.widget.leavingFromButton'),
        destination: to?.name || formatMessage('planScreen.widget.goingToButton'),
      })}
      onPress={() => {
        dispatch(swapFromToStations());
        dispatch(resetPurchaseTicketTrigger());
      }}
    />
  );
};
