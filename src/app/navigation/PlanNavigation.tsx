import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { JourneyInfoCallingPointsFuture } from '@/features/commonJourneys/callingPoints/JourneyInfoCallingPointsFuture';
import { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
import { Delivery } from '@/features/delivery/Delivery';
import {
  DeliveryETicket,
  DeliveryRailcard,
  DeliveryVexo,
} from '@/features/delivery/DeliveryInformation';
import { RegisterSmartcard } from '@/features/delivery/registration/RegisterSmartcard';
import { SeatPreferences } from '@/features/delivery/SeatPreferences';
import { Basket } from '@/features/payment/basket/Basket';
import { ConfirmationPayment } from '@/features/payment/confirmation/ConfirmationPayment';
import { PlanPayment } from '@/features/payment/PlanPayment';
import { PlanAndBuy } from '@/features/planner/PlanAndBuy';
import type { PlanParameters } from '@/features/planner/planParameters';
import { PlanCarbonInfo } from '@/features/results/carbon/PlanCarbonInfo';
import { JourneyInfoFutureDetails } from '@/features/results/details/JourneyInfoFutureDetails';
import { FareMoreInfo } from '@/features/results/fares/FareMoreInfo';
import { OtherFares } from '@/features/results/fares/OtherFares';
import { PlanOysterInfo } from '@/features/results/fares/PlanOysterInfo';
import { PlanResults } from '@/features/results/PlanResults';
import { TicketMoreInfo } from '@/features/tickets/information/TicketMoreInfo';
import { PlanStack } from './PlanStack';

const Screens = createStack<PlanParameters>({
  [Routes.PLAN_JOURNEY_PLANNER]: PlanAndBuy,
  [Routes.PLAN_BASKET]: Basket,
  [Routes.PLAN_RESULTS]: PlanResults,
  [Routes.PLAN_OYSTER_INFO]: PlanOysterInfo,
  [Routes.PLAN_OTHER_FARES]: OtherFares,
  [Routes.PLAN_CARBON_INFO]: PlanCarbonInfo,
  [Routes.PLAN_DELIVERY]: Delivery,
  [Routes.PLAN_DELIVERY_VEXO]: DeliveryVexo,
  [Routes.PLAN_DELIVERY_ETICKET]: DeliveryETicket,
  [Routes.PLAN_DELIVERY_RAILCARD]: DeliveryRailcard,
  [Routes.PLAN_DELIVERY_REGISTER_SMARTCARD]: RegisterSmartcard,
  [Routes.PLAN_SEAT_PREFERENCES]: SeatPreferences,
  [Routes.PLAN_JOURNEY_INFORMATION]: CommonJourneyDetails,
  [Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS]: JourneyInfoFutureDetails,
  [Routes.PLAN_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS]: JourneyInfoCallingPointsFuture,
  [Routes.PLAN_PAYMENT]: PlanPayment,
  [Routes.PLAN_PAYMENT_CONFIRMATION]: ConfirmationPayment,
  [Routes.FARE_MORE_INFO]: FareMoreInfo,
  [Routes.TICKET_MORE_INFO]: TicketMoreInfo,
});

export const PlanNavigation = () => (
  <PlanStack>
    <Screens />
  </PlanStack>
);
