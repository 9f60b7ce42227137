import { CommonActions, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useRating } from '@/features/rating/useRating';
import { navigate } from '@/services/navigation';

const RATING_DELAY_MS = 5000;

type PlanNavigation = Pick<NavigationProp<PlanParameters>, 'getState' | 'dispatch'>;

const giveFeedback = () => navigate(Routes.FEEDBACK_MODAL, { event: 'TICKET_PURCHASED' });

/** Makes the way back lead to the planner, and asks regular customers to rate the app. */
export const useConfirmationVisit = (navigation: PlanNavigation, routeKey: string) => {
  const { triggerRating } = useRating({ onNegative: giveFeedback });

  const dropScreensBetween = useEffectEvent(() => {
    const routes = navigation
      .getState()
      .routes.map(({ key, name, params }) => ({ key, name, params }));
    const [first, last] = [routes[0], routes.at(-1)];
    if (first && last?.key === routeKey && routes.length > 2) {
      navigation.dispatch(CommonActions.reset({ index: 1, routes: [first, last] }));
    }
  });
  const askForRating = useEffectEvent(() => triggerRating());

  useEffect(() => {
    const timer = setTimeout(dropScreensBetween);
    // The question also makes sense on the next screen, so leaving this one does not stop it.
    setTimeout(askForRating, RATING_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
};
