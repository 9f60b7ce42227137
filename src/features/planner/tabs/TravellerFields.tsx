/*
 * Draws the passenger counts, the railcards and the discount of the general ticket in the store.
 * The ticket is read through a selector on each render and changes go back as dispatched actions,
 * so the component holds no state of its own. Both error flags come from the parent and decide
 * only whether an error is shown.
 */
import { View } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTotalGeneralTicketRailcards } from '@/model/journeyPlan/passengers';
import { useDispatch, useSelector } from '@/store/hooks';
import { setAdultQuantity, setChildQuantity, setRailcard } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import { DiscountField } from '../options/DiscountField';
import { PassengerQuantitySelect } from '../options/PassengerQuantitySelect';
import { RailcardAdd } from '../options/RailcardAdd';

export type TravellerErrors = {
  /** True without any passengers. */
  passengerError: boolean;
  /** True with more railcards than passengers. */
  railcardsError: boolean;
};

/** The passengers, railcards and discount of a single or return search. */
export const TravellerFields = ({ passengerError, railcardsError }: TravellerErrors) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const generalTicket = useSelector(getGeneralTicket);
  // The passengers limit the railcards: with 1 adult and 2 children, a total of 3 stops further
  // increments, and so does a higher total.
  const { adults, children, railcards } = generalTicket;

  return (
    <>
      <View>
        <PassengerQuantitySelect
          title={formatMessage('planScreen.widget.passengers.label')}
          value={{ adults, children }}
          error={
            passengerError ? formatMessage('planScreen.widget.noPassengersError.text') : undefined
          }
          onCount={(adultCount, childCount) => {
            // The callback reports both counts together, but the store takes them as two separate
            // actions.
            dispatch(setAdultQuantity(adultCount));
            dispatch(setChildQuantity(childCount));
          }}
        />
      </View>
      <View>
        <RailcardAdd
          values={railcards}
          onSelect={(railcard) => dispatch(setRailcard(railcard))}
          showError={railcardsError}
          disableItemIncrement={
            getTotalGeneralTicketRailcards({ generalTicket }) >= adults + children
          }
        />
      </View>
      <DiscountField />
    </>
  );
};
