import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Animated, KeyboardAvoidingView } from 'react-native';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { ModalLayer } from '@/components/modals/ModalLayer';
import { EventsRatingAndReviewAnalytics } from '@/config/analyticsNames';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { styled } from '@/theme/styled';
import { FeedbackForm } from './FeedbackForm';
import { FeedbackSuccess } from './FeedbackSuccess';
import type { FeedbackParameters } from './feedbackParameters';
import { useFeedbackForm } from './useFeedbackForm';

type FeedbackModalProps = NativeStackScreenProps<FeedbackParameters, typeof Routes.FEEDBACK_MODAL>;

const SHOW_MS = 800;
/** How far the card slides up. */
const DISTANCE = 500;

/** Asks customers who would not rate the app what would make it better. */
export const FeedbackModal = ({ navigation, route }: FeedbackModalProps) => {
  const formatMessage = useFormatMessage();
  const { sendRatingAndReviewEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(true);
  const [hasSubmitted, setHasSubmitted] = useState(false);

  const close = () => setIsOpen(false);
  const dismiss = () => {
    sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.SEND_FEEDBACK_DISMISSED);
    close();
  };
  const thank = () => {
    sendRatingAndReviewEvent(EventsRatingAndReviewAnalytics.SEND_FEEDBACK_SUBMIT_ACTION);
    setHasSubmitted(true);
  };
  const form = useFeedbackForm(route.params.event, thank);

  return (
    <ModalLayer
      // It would cover the sign-in, to which the form leads a customer who has to log in again.
      isVisible={isOpen && isFocused}
      onClose={hasSubmitted ? close : dismiss}
      onHidden={() => {
        if (!isOpen) {
          navigation.goBack();
        }
      }}
      showDuration={SHOW_MS}
      label={formatMessage('feedbackModal.title')}
    >
      {(progress) => (
        <Backdrop style={{ opacity: progress }}>
          <Frame>
            <Room behavior="padding">
              <Page keyboardShouldPersistTaps="handled">
                <Card
                  accessibilityViewIsModal
                  style={{
                    transform: [
                      {
                        translateY: progress.interpolate({
                          inputRange: [0, 1],
                          outputRange: [DISTANCE, 0],
                        }),
                      },
                    ],
                  }}
                >
                  {hasSubmitted ? (
                    <FeedbackSuccess onClose={close} />
                  ) : (
                    <FeedbackForm form={form} onDismiss={dismiss} />
                  )}
                </Card>
              </Page>
            </Room>
          </Frame>
        </Backdrop>
      )}
    </ModalLayer>
  );
};

const Backdrop = styled(Animated.View)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.colors.blurGrey,
}));

const Frame = styled(SafeAreaViewComponent)({ flex: 1 });

const Room = styled(KeyboardAvoidingView)({ flex: 1 });

const Page = styled.ScrollView.attrs(() => ({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'flex-end' },
}))({ flex: 1 });

const Card = styled(Animated.View)(({ theme }) => ({
  gap: theme.margins.md,
  width: '100%',
  maxWidth: 600,
  alignSelf: 'center',
  padding: theme.paddings.md,
  borderRadius: theme.radius.xl,
  backgroundColor: theme.semantic.background.component,
}));
