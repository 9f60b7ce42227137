import { Routes } from '@/config/routes';
import { PlanAndBuy } from '@/features/planner/PlanAndBuy';
import type { PlanParameters } from '@/features/planner/planParameters';
import { PlanResults } from '@/features/results/PlanResults';
import { createStack } from './createStack';
import { lazyScreen } from './lazyScreen';
import { NotThereYet } from './NotThereYet';
import { PlanStack } from './PlanStack';

const Screens = createStack<PlanParameters>({
  [Routes.PLAN_JOURNEY_PLANNER]: PlanAndBuy,
  [Routes.PLAN_BASKET]: NotThereYet,
  [Routes.PLAN_RESULTS]: PlanResults,
  [Routes.PLAN_OYSTER_INFO]: lazyScreen(
    async () => (await import('@/features/results/fares/PlanOysterInfo')).PlanOysterInfo,
  ),
  [Routes.PLAN_OTHER_FARES]: lazyScreen(
    async () => (await import('@/features/results/fares/OtherFares')).OtherFares,
  ),
  [Routes.PLAN_CARBON_INFO]: lazyScreen(
    async () => (await import('@/features/results/carbon/PlanCarbonInfo')).PlanCarbonInfo,
  ),
  [Routes.PLAN_DELIVERY]: NotThereYet,
  [Routes.PLAN_DELIVERY_VEXO]: NotThereYet,
  [Routes.PLAN_DELIVERY_ETICKET]: NotThereYet,
  [Routes.PLAN_DELIVERY_RAILCARD]: NotThereYet,
  [Routes.PLAN_DELIVERY_REGISTER_SMARTCARD]: NotThereYet,
  [Routes.PLAN_SEAT_PREFERENCES]: NotThereYet,
  [Routes.PLAN_JOURNEY_INFORMATION]: NotThereYet,
  [Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS]: lazyScreen(
    async () =>
      (await import('@/features/results/details/JourneyInfoFutureDetails'))
        .JourneyInfoFutureDetails,
  ),
  [Routes.PLAN_JOURNEY_CALLING_POINTS]: NotThereYet,
  [Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS]: lazyScreen(
    async () =>
      (await import('@/features/commonJourneys/callingPoints/JourneyInfoCallingPointsFuture'))
        .JourneyInfoCallingPointsFuture,
  ),
  [Routes.PLAN_PAYMENT]: NotThereYet,
  [Routes.PLAN_PAYMENT_CONFIRMATION]: NotThereYet,
  [Routes.FARE_MORE_INFO]: lazyScreen(
    async () => (await import('@/features/results/fares/FareMoreInfo')).FareMoreInfo,
  ),
  [Routes.TICKET_MORE_INFO]: NotThereYet,
});

export const PlanNavigation = () => (
  <PlanStack>
    <Screens />
  </PlanStack>
);
