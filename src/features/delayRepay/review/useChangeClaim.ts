import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { dispatch, store } from '@/store/handle';
import { beginEdit, getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';
import { useTicketEnd } from '../tickets/useTicketEnd';
import type { ClaimParameters } from '../wizard/claimParameters';
import type { EditScreen } from './useClaimDetails';

/** Opens a step to change the expanded claim. */
export const useChangeClaim = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  // What follows the ticket is the journey, by the customer's earlier claims if there are any.
  const { run: openJourney, isRunning } = useTicketEnd();

  const change = (step: EditScreen) => {
    dispatch(beginEdit());
    if (step === Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT) {
      openJourney(getDelayRepayDetailsItem(store.getState()));
    } else {
      navigation.navigate(step, { isEdit: true });
    }
  };
  return {
    change,
    openingStep: isRunning ? Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT : undefined,
  };
};
