import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { orderOnce } from '@/features/order/orderOnce';
import { useAdditionAlert } from '@/features/order/useAdditionAlert';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { navigate } from '@/services/navigation';
import { getSignIn } from '@/services/session/authTokens';
import { useSession } from '@/services/session/useSession';
import { getStation } from '@/services/stations';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { DateChoice } from '../plannerChoices';
import { type FareRecord, matchFare } from './fareRecord';
import { fillPlanner, findViaAvoid } from './fillPlanner';
import { orderKnownFare } from './orderKnownFare';
import { describeSearch, findFares } from './repeatedSearch';

/** The differences between the lists from which tickets can be bought again. */
export interface BuyAgainSource {
  /** The value reported to product analytics; without it nothing is. */
  readonly searchType?: string;
  readonly trigger: AnalyticsPurchaseTrigger;
  /** The id with which a new order takes a season ticket; by default the fare's own. */
  readonly getSeasonFareId?: (fare: Fare) => string | undefined;
  /**
   * The ticket type to search for when the ticket is no longer sold; by default the planner's own, if it suits
   * the ticket.
   */
  readonly getTicketType?: (ticket: FareRecord, fares: readonly Fare[]) => string;
  /** Called when the ticket is in the basket. */
  readonly onBought?: () => void;
}

/**
 * Buys a ticket again for another day and opens its delivery. If it is not sold on that day, the
 * planner opens and searches for similar ones. Neither opens for a customer who has gone elsewhere meanwhile.
 */
export const useBuyAgain = ({
  searchType,
  trigger,
  getSeasonFareId,
  getTicketType,
  onBought,
}: BuyAgainSource) => {
  const formatMessage = useFormatMessage();
  const { isFocused } = useNavigation();
  const { customerId } = useSession();
  const { mixpanelTrackEvent } = useMixpanel();
  const showFailure = useAdditionAlert();
  const [buyingId, setBuyingId] = useState<string | number>();

  const buy = async (ticket: FareRecord, date: DateChoice) => {
    const signIn = getSignIn();
    const stations = {
      from: await getStation(ticket.origin),
      to: await getStation(ticket.destination),
    };
    if (searchType) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.TICKET_SEARCH, {
        ticket_search_type: searchType,
        ...describeSearch(ticket, stations, date.selectedDate, formatMessage),
      });
    }
    const fares = await findFares(ticket, date.selectedDate);
    const fare = fares.find((one) => matchFare(ticket, one));
    const viaAvoid = fare ? undefined : await findViaAvoid(ticket);
    if (signIn !== getSignIn()) {
      // The next user of the phone must not see what this customer was buying.
      return;
    }
    if (!fare && isFocused()) {
      // Results that are open would stay those of their own search, and a form that opens makes choices itself.
      navigate(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER });
      await new Promise((resolve) => setTimeout(resolve));
      fillPlanner(ticket, { ...stations, viaAvoid }, date, getTicketType?.(ticket, fares));
      navigate(Routes.PLAN, { screen: Routes.PLAN_RESULTS });
    } else if (fare && customerId) {
      const { order, failure } = await orderKnownFare(fare, trigger, getSeasonFareId?.(fare));
      if (failure) {
        showFailure(failure);
      } else if (order) {
        onBought?.();
        if (isFocused()) {
          navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
        }
      }
    }
  };

  const buyAgain = (id: string | number | undefined, ticket: FareRecord, date: DateChoice) =>
    orderOnce(async () => {
      setBuyingId(id);
      try {
        await buy(ticket, date);
      } catch (failure) {
        // The search for the fare failed: nothing was bought or changed.
        const { response } = failure as Partial<GatewayError>;
        showFailure({ reason: response ? 'refused' : 'unanswered' });
      } finally {
        setBuyingId(undefined);
      }
    });

  return { buyAgain, buyingId };
};
