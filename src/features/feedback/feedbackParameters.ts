import type { Routes } from '@/config/routes';

/** What the customer had done when the app asked for a rating. */
export type FeedbackEvent =
  'TICKET_PURCHASED' | 'PASSENGER_ASSIST_BOOKED' | 'PRIORITY_SEAT_CARD_REQUESTED';

export type FeedbackParameters = {
  [Routes.FEEDBACK_MODAL]: { event: FeedbackEvent };
};
