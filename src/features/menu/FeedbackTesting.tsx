import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { Routes } from '@/config/routes';
import type { FeedbackEvent } from '@/features/feedback/feedbackParameters';
import { getRatingDataFromStorage } from '@/features/rating/ratingRecord';
import { useRating } from '@/features/rating/useRating';
import { applicationVersion } from '@/platform/installation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { Delete, Show } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';
import { DevValue } from './DevCard';

const useFeedbackModal = (event: FeedbackEvent) => {
  const navigation = useNavigation();
  return () => navigation.navigate(Routes.FEEDBACK_MODAL, { event });
};

const Trigger = ({ label, event }: { label: string; event: FeedbackEvent }) => {
  const { triggerRating } = useRating({ onNegative: useFeedbackModal(event) });
  return <CaretButton label={label} onPress={triggerRating} />;
};

export const TestingTicket = () => <Trigger label="Purchase a ticket" event="TICKET_PURCHASED" />;
export const TestingPA = () => (
  <Trigger label="Submit a PA request" event="PASSENGER_ASSIST_BOOKED" />
);
export const TestingPriority = () => (
  <Trigger label="Submit a priority card" event="PRIORITY_SEAT_CARD_REQUESTED" />
);

const triggerExplanation = 'Simulate a meaningful action';
const armingExplanation =
  'Tap below to set the rating data to meet all conditions to show a modal when a meaningful action (simulated or real) is performed.';

/** For developers: shows when the app asks for a rating, and makes it ask. */
export const FeedbackTesting = () => {
  const { semantic } = useTheme();
  const { enableRatingsAndReview } = useFeatureFlags();
  const openFeedback = useFeedbackModal('TICKET_PURCHASED');
  const { showRatingAlert, testSetEligbleData, resetRatingData } = useRating({
    onNegative: openFeedback,
  });
  const [{ appVersion, appVisits }, setRecord] = useState({ appVersion: '', appVisits: 0 });
  const icon = { width: 24, height: 24, color: semantic.icon.primary };

  useEffect(() => {
    getRatingDataFromStorage()
      .then(setRecord)
      .catch(() => {});
  }, []);

  return (
    <Screen title="Ratings and Reviews (TEST)">
      <DevValue label="Current app version:" value={applicationVersion} />
      <InformationSection title="Rating data:">
        <DevValue label="Current version app visits:" value={appVisits} />
        <DevValue label="Last shown app version:" value={appVersion || 'Never shown'} />
        <DevValue label="Enable rating (appconfig endpoint):" value={`${enableRatingsAndReview}`} />
      </InformationSection>
      <InformationSection title="Trigger system">
        <InformationText>{triggerExplanation}</InformationText>
        <TestingTicket />
        <TestingPA />
        <TestingPriority />
        <InformationText>{armingExplanation}</InformationText>
        <CaretButton label="Arm the rating data" onPress={testSetEligbleData} />
      </InformationSection>
      <InformationSection title="Extra">
        <CaretButton
          label="Force showing modal"
          icon={<Show {...icon} />}
          onPress={() => showRatingAlert({ onNegative: openFeedback })}
        />
        <CaretButton
          label="Force showing our modal"
          icon={<Show {...icon} />}
          onPress={openFeedback}
        />
        <CaretButton
          label="Reset rating data"
          icon={<Delete {...icon} />}
          onPress={resetRatingData}
        />
      </InformationSection>
    </Screen>
  );
};
