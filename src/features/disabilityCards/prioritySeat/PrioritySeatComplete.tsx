import { useEffect, useEffectEvent } from 'react';
import { Routes } from '@/config/routes';
import { useRating } from '@/features/rating/useRating';
import { navigate } from '@/services/navigation';
import { ApplicationSent } from '../application/ApplicationSent';
import { closeApplication } from './PrioritySeatStep';

const giveFeedback = () =>
  navigate(Routes.FEEDBACK_MODAL, { event: 'PRIORITY_SEAT_CARD_REQUESTED' });

export const PrioritySeatComplete = () => {
  const { triggerRating } = useRating({ onNegative: giveFeedback });
  const askForRating = useEffectEvent(() => triggerRating());
  useEffect(() => {
    askForRating();
  }, []);
  return <ApplicationSent texts="prioritySeatCardScreen.complete" onClose={closeApplication} />;
};
