import { SeatingPrefsFormat } from '@/config/seatPreferences';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SeatChoice } from './deliveryParameters';

const formats: Readonly<Record<string, string>> = SeatingPrefsFormat;

/** The seat wishes in words; empty if there are none. */
export const useSeatSummary = ({
  direction,
  position,
  seatType,
  features = [],
}: Partial<SeatChoice> = {}) => {
  const formatMessage = useFormatMessage();
  const codes = [direction, position, seatType].map((code) => formats[code ?? '']);
  return [...codes, ...features]
    .flatMap((name) =>
      name ? formatMessage(asMessageId(`deliveryScreen.seatPreferences.${name}`)) : [],
    )
    .join(', ');
};
