import { BannerComponent } from '@/components/status/BannerComponent';
import { PASSENGER_ASSIST_MIN_HOURS_AHEAD } from '@/config/assistedTravel';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** Warns that the train leaves too soon to be sure of staff. */
export const EarlyJourneyError = ({
  showEarlyJourneyError,
}: {
  showEarlyJourneyError: boolean;
}) => {
  const formatMessage = useFormatMessage();
  return showEarlyJourneyError ? (
    <BannerComponent
      state={BannerState.WARNING}
      title={formatMessage('passengerAssist.profile.warning.tooEarly', {
        num: PASSENGER_ASSIST_MIN_HOURS_AHEAD,
      })}
      withoutMarginBottom
    />
  ) : null;
};
