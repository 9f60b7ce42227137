import { useFormatMessage } from '@/i18n/useFormatMessage';

export interface SpokenJourney {
  isSeason?: boolean;
  origin?: string;
  destination?: string;
  /** Formatted, as `arrivalTime`. */
  departureTime?: string;
  arrivalTime?: string;
}

/** What a screen reader says of a ticket's journey. */
export const useJourneyLabel = ({ isSeason, ...journey }: SpokenJourney) => {
  const formatMessage = useFormatMessage();
  return isSeason || !(journey.departureTime || journey.arrivalTime)
    ? formatMessage('tickets.seasonJourneyInformation.sr')
    : formatMessage('tickets.journeyInformation.sr', { ...journey });
};
