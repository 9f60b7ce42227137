import { EventsRatingAndReviewAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { applicationVersion } from '@/platform/installation';
import { rateInStore } from '@/platform/storeReview';
import { showSystemAlert } from '@/platform/systemAlert';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import {
  getRatingDataFromStorage,
  initialiseRating,
  isRatingDue,
  resetRatingData,
  storeAskedVersion,
  testSetEligbleData,
} from './ratingRecord';

interface RatingOptions {
  /** Called when the customer wants to give feedback instead. */
  readonly onNegative?: () => void;
}

const rate = () =>
  rateInStore({ appleAppId: Config.AppleAppId, googlePackageName: Config.bundleIdentifier });

/** Asks regular customers once per version to rate the app. */
export const useRating = ({ onNegative: onHookNegative }: RatingOptions = {}) => {
  const formatMessage = useFormatMessage();
  const { enableRatingsAndReview } = useFeatureFlags();
  const { sendRatingAndReviewEvent } = useAnalytics();

  const showRatingAlert = async ({ onNegative }: RatingOptions) => {
    await storeAskedVersion(applicationVersion);
    const dismiss = () =>
      sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.FIRST_SCREEN_DISMISSED);
    showSystemAlert(
      formatMessage('feedback.alert.title'),
      formatMessage('feedback.alert.text'),
      [
        { text: formatMessage('feedback.alert.option.notNow'), isCancel: true, onPress: dismiss },
        {
          text: formatMessage('feedback.alert.option.no'),
          onPress: () => {
            sendRatingAndReviewEvent(
              EventsRatingAndReviewAnalytics.FIRST_SCREEN_SEND_FEEDBACK_ACTION,
            );
            onNegative?.();
          },
        },
        {
          text: formatMessage('feedback.alert.option.yes'),
          onPress: async () => {
            sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.FIRST_SCREEN_RATE_NOW_ACTION);
            if (await rate()) {
              sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.RATE_NOW_ANY_ACTION);
            }
          },
        },
      ],
      dismiss,
    );
    sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.FIRST_SCREEN_PRESENTED);
  };

  /** Call it after the customer has completed something, such as a purchase. Never rejects. */
  const triggerRating = async () => {
    try {
      const record = await getRatingDataFromStorage();
      if (enableRatingsAndReview === true && isRatingDue(record, applicationVersion)) {
        await showRatingAlert({ onNegative: onHookNegative });
      }
    } catch {
      // The app asks at the next opportunity instead.
    }
  };

  return {
    getRatingDataFromStorage,
    initialiseRating,
    triggerRating,
    showRatingAlert,
    resetRatingData,
    testSetEligbleData,
  };
};
