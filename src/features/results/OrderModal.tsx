/*
 * Shows one dialog with two possible bodies, progress or failure. The parent controls it through
 * `isVisible` and `isError`; a local copy of the error flag decides which body and label are
 * drawn. On a failure `getFailureText` turns the reason and the API error into a text, and the
 * heading is also announced after a delay. The dialog never hides itself: the failure's button
 * only calls `onDismiss`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Dialog, DialogCard, DialogHeading, DialogText } from '@/components/modals/Dialog';
import { type AdditionFailure, getFailureText } from '@/features/order/additionFailure';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { announce } from '@/platform/announce';
import { Error as ErrorIcon } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const ANNOUNCEMENT_DELAY_MS = 2500;

interface OrderModalProps {
  isVisible?: boolean;
  /** The order failed: the modal says why. */
  isError?: boolean;
  onDismiss?: () => void;
  lastApiError?: ApiErrorResponse;
  /**
   * Null or absent counts as 'refused' when the failure's text is chosen.
   */
  reason?: AdditionFailure['reason'] | null;
}

/** Covers the results while a journey is added to the basket, and says if that failed. */
export const OrderModal = ({
  isVisible = false,
  isError = false,
  onDismiss,
  lastApiError,
  reason,
}: OrderModalProps) => {
  const formatMessage = useFormatMessage();
  // Keeps the content unchanged while the modal fades out.
  const [isErrorShown, setIsErrorShown] = useState(isError);
  // Setting state while rendering makes React render again at once, before the old body is
  // painted; the comparison stops this from looping. If the parent clears both flags together,
  // `isErrorShown` stays true, so the failure does not turn into a spinner on its way out.
  if (isVisible && isError !== isErrorShown) setIsErrorShown(isError);

  // An effect event sees the current `formatMessage` without being a dependency, so a new
  // formatter does not cause a second announcement.
  const announceFailure = useEffectEvent(() => {
    const heading = formatMessage('planScreen.results.orderModal.error.heading');
    setTimeout(() => announce(heading), ANNOUNCEMENT_DELAY_MS);
  });
  // Runs when either flag changes and acts only if both are set. A second failure is therefore
  // announced only if one of the flags was false in between.
  useEffect(() => {
    if (isVisible && isError) announceFailure();
  }, [isVisible, isError]);

  return (
    <Dialog
      isVisible={isVisible}
      label={formatMessage(
        isErrorShown
          ? 'planScreen.results.orderModal.error.heading'
          : 'planScreen.results.orderModal.add.heading.sr',
      )}
      testID="OrderModal"
    >
      {isErrorShown ? (
        <Failure
          text={getFailureText({ reason: reason ?? 'refused', error: lastApiError })}
          onDismiss={onDismiss}
        />
      ) : (
        <Progress />
      )}
    </Dialog>
  );
};

/**
 * `accessible` joins the card into one element that is read by its label, so the spinner is hidden
 * from screen readers. The label has its own messages, apart from those on screen.
 */
const Progress = () => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const card = useRef<View>(null);
  useOnLoadFocus(card);
  return (
    <Card
      ref={card}
      accessible
      aria-label={[
        formatMessage('planScreen.results.orderModal.add.heading.sr'),
        formatMessage('planScreen.results.orderModal.add.body.sr'),
      ].join('. ')}
    >
      <DialogHeading>{formatMessage('planScreen.results.orderModal.add.heading')}</DialogHeading>
      <DialogText>{formatMessage('planScreen.results.orderModal.add.body')}</DialogText>
      <Spinner aria-hidden size="small" color={secondary} />
    </Card>
  );
};

/**
 * A component apart from `Progress`, so the change of body mounts a new card and `useOnLoadFocus`
 * starts afresh with it. The card is not `accessible` as a whole, since that could keep a screen
 * reader from reaching its button.
 */
const Failure = ({ text, onDismiss }: { text: string; onDismiss?: () => void }) => {
  const formatMessage = useFormatMessage();
  const { negative } = useTheme().semantic.icon;
  const card = useRef<View>(null);
  useOnLoadFocus(card);
  return (
    <Card ref={card}>
      <ErrorIcon width={58} height={58} color={negative} />
      <DialogHeading>{formatMessage('planScreen.results.orderModal.error.heading')}</DialogHeading>
      <DialogText>{formatMessage(asMessageId(text))}</DialogText>
      <PrimaryButton testId="confirm-order-error" onPress={() => onDismiss?.()}>
        {formatMessage('planScreen.results.orderModal.error.button')}
      </PrimaryButton>
    </Card>
  );
};

const Card = styled(DialogCard)({ alignItems: 'center' });

const Spinner = styled(ActivityIndicator)(({ theme }) => ({ marginTop: theme.margins.sm }));
