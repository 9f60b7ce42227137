import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { getNoonUtc } from '../drafts/claimDay';
import { filterDRTicketsByDate } from '../drafts/claimJourney';
import {
  getDelayRepayDetailsCustomerTickets,
  getDelayRepayDetailsCustomerTicketsLoading,
  getDelayRepayDetailsItem,
  setCustomerTickets,
} from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from '../wizard/claimParameters';

/** Asks for the customer's tickets again when none are known. */
export const readTickets = () => {
  const state = store.getState();
  const customerId = getCustomerId(state);
  const isKnown =
    getDelayRepayDetailsCustomerTicketsLoading(state) ||
    getDelayRepayDetailsCustomerTickets(state).length > 0;
  if (customerId !== null && !isKnown) {
    dispatch(setCustomerTickets(customerId));
  }
};

/** The request may have begun with the claim. */
export const untilTicketsRead = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!getDelayRepayDetailsCustomerTicketsLoading(store.getState())) {
        stop();
        resolve();
      }
    };
    const stop = store.subscribe(look);
    look();
  });

/** The customer's tickets that were valid on the delayed day. */
export const getTicketsOfDay = () => {
  const state = store.getState();
  const { delayedDate } = getDelayRepayDetailsItem(state);
  return delayedDate && getCustomerId(state) !== null
    ? filterDRTicketsByDate(getNoonUtc(delayedDate), getDelayRepayDetailsCustomerTickets(state))
    : [];
};

/** Goes on to the customer's own tickets of the delayed day, or to the kinds of tickets if there are none. */
export const useOpenTickets = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  return () => {
    const customerTickets = getTicketsOfDay();
    if (customerTickets.length > 0) {
      navigation.navigate(Routes.DELAY_REPAY_TICKET_LIST, { customerTickets });
    } else {
      navigation.navigate(Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION);
    }
  };
};
