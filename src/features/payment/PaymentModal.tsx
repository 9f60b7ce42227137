/*
 * Shows one dialog for the stages of a payment: a spinner while it is under way, a message with
 * one button after a failure, and a choice of two buttons for a repeated purchase. The mode and
 * the error status are folded into one content kind, which picks both the branch to render and the
 * translation keys. That kind is held in state, apart from the props. Presses are handed on to the
 * caller, who also decides when the dialog is visible.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Spacer } from '@/components/layout/Spacer';
import { Dialog, DialogCard, DialogHeading, DialogText } from '@/components/modals/Dialog';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { CaretButtonVariants } from '@/config/appearance';
import { PaymentValidation } from '@/config/payments';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Error as ErrorIcon, Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/**
 * Each name is also part of a translation key with a heading and a body under it, so a new mode
 * needs those texts too.
 */
type ProgressMode = 'loading' | 'validating' | 'fulfilling' | 'refunding' | 'savingCard';
export type PaymentModalMode = ProgressMode | 'error' | 'duplicate';

interface Presses {
  /** The button of "error". */
  readonly onDismiss?: () => void;
  /** The buttons of "duplicate": leave the payment, or go on with it. */
  readonly onPrimaryPress?: () => void;
  readonly onSecondaryPress?: () => void;
}

export interface PaymentModalProps extends Presses {
  readonly isVisible: boolean;
  readonly mode: PaymentModalMode;
  /**
   * For "error": `PaymentValidation.ERROR_TIMEOUT` says that the outcome is unknown, anything else
   * that nothing was charged.
   */
  readonly error?: { readonly status?: PaymentValidation } | null;
  /** Says where to look for a purchase whose outcome is unknown, if not under My Tickets. */
  readonly unknownText?: string;
  /**
   * Affects the wording of "duplicate" alone. PlanPayment passes true only if the customer also
   * has a tickets tab to go to.
   */
  readonly isAuthenticated?: boolean;
}

/**
 * The dot in 'error.timeout' lets the kind go into a translation key as it is: the body is looked
 * up under `paymentModal.error.timeout.body`.
 */
type ContentKind = ProgressMode | 'error' | 'error.timeout' | 'duplicate';

/**
 * The status counts in mode "error" alone: with mode "loading" and a timeout still in `error`, the
 * result is "loading". A null error, or one without a status, gives plain "error".
 */
const getKind = ({ mode, error }: PaymentModalProps): ContentKind =>
  mode === 'error' && error?.status === PaymentValidation.ERROR_TIMEOUT ? 'error.timeout' : mode;

const FOCUS_DELAY_MS = 500;
/** The part of the window's height that the scrolling text leaves to the rest of the modal. */
const REST_OF_MODAL = 240;

/** Covers a payment screen while money moves, and says how that ended. */
export const PaymentModal = (props: PaymentModalProps) => {
  // The rest holds `mode` and `error` besides the handlers. Neither child reads those two, and
  // neither name clashes with `heading` or `kind`, so spreading them last overrides nothing.
  const { isVisible, unknownText, isAuthenticated = false, ...presses } = props;
  const formatMessage = useFormatMessage();
  const { ref, setFocus } = useAccessibilityFocus(FOCUS_DELAY_MS);
  // Keeps the content unchanged while the modal fades out.
  const kind = getKind(props);
  const [shown, setShown] = useState(kind);
  // Setting state during render makes React render again before it paints, so the old content does
  // not flash up as it could with an effect. The comparison is what stops the repetition. When
  // "error" is dismissed and the props become hidden with mode "loading", `isVisible` is false and
  // `shown` stays "error".
  if (isVisible && kind !== shown) setShown(kind);

  useEffect(() => {
    // Focus is asked for on opening. A step from "loading" to "error" in an open dialog is no
    // reason by itself to move it, as `kind` is not among the dependencies.
    if (isVisible) setFocus();
  }, [isVisible, setFocus]);

  // Built from `shown` and not from `kind`, so that the dialog's label still agrees with its
  // content while it fades out.
  const heading = formatMessage(`planScreen.results.paymentModal.${shown}.heading`);
  return (
    <Dialog isVisible={isVisible} label={heading} testID="PAYMENT_MODAL">
      <DialogCard ref={ref}>
        {shown === 'duplicate' ? (
          <Duplicate heading={heading} isAuthenticated={isAuthenticated} {...presses} />
        ) : shown === 'error' || shown === 'error.timeout' ? (
          <Failure heading={heading} kind={shown} unknownText={unknownText} {...presses} />
        ) : (
          <>
            <DialogHeading>{heading}</DialogHeading>
            <DialogText>
              {formatMessage(`planScreen.results.paymentModal.${shown}.body`)}
            </DialogText>
            <ScreenLoading size="small" fixedHeight />
          </>
        )}
      </DialogCard>
    </Dialog>
  );
};

/**
 * The button stands outside the scrolling area, so a long text or a large font cannot push it out
 * of reach. In a window 800 high the text gets at most 800 - 240 = 560 and scrolls beyond that.
 */
const Failure = ({
  heading,
  kind,
  unknownText,
  onDismiss,
}: Presses & { heading: string; kind: 'error' | 'error.timeout'; unknownText?: string }) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const { height } = useWindowDimensions();
  // Sets an unknown outcome apart from a failed payment: a warning in place of the error icon,
  // text aligned left, and the caller's `unknownText` if there is one. A plain error ignores
  // `unknownText`.
  const isInterrupted = kind === 'error.timeout';
  return (
    <>
      <Scroll style={{ maxHeight: height - REST_OF_MODAL }}>
        <Message accessible>
          {isInterrupted ? (
            <Warning width={58} height={58} color={semantic.icon.notice} />
          ) : (
            <ErrorIcon width={58} height={58} color={semantic.icon.negative} />
          )}
          <DialogHeading>{heading}</DialogHeading>
          <Body $isLong={isInterrupted}>
            {(isInterrupted && unknownText) ||
              formatMessage(`planScreen.results.paymentModal.${kind}.body`)}
          </Body>
        </Message>
      </Scroll>
      <PrimaryButton role="button" onPress={() => onDismiss?.()}>
        {formatMessage(`planScreen.results.paymentModal.${kind}.button`)}
      </PrimaryButton>
    </>
  );
};

/** Warns before a purchase that looks like a repeat. */
const Duplicate = ({
  heading,
  isAuthenticated,
  onPrimaryPress,
  onSecondaryPress,
}: Presses & { heading: string; isAuthenticated: boolean }) => {
  const formatMessage = useFormatMessage();
  const { notice } = useTheme().semantic.icon;
  // Goes into the keys of both the body and the primary button, so the two cannot disagree. The
  // button reads "Go to My Tickets" for 'authenticated' and "Close" otherwise.
  const customer = isAuthenticated ? 'authenticated' : 'not_authenticated';
  const texts = 'planScreen.results.paymentModal.duplicate';
  return (
    <>
      <Message>
        <Warning width={58} height={58} color={notice} />
        <DialogHeading>{heading}</DialogHeading>
        <DialogText>{formatMessage(`${texts}.body.${customer}`)}</DialogText>
      </Message>
      <View>
        <CaretButton
          isCentered
          caretIconVisible={false}
          variant={CaretButtonVariants.PRIMARY}
          label={formatMessage(`${texts}.primary_button.title.${customer}`)}
          onPress={() => onPrimaryPress?.()}
        />
        <Spacer height={15} />
        <CaretButton
          isCentered
          caretIconVisible={false}
          variant={CaretButtonVariants.TERTIARY}
          label={formatMessage(`${texts}.secondary.title`)}
          onPress={() => onSecondaryPress?.()}
        />
      </View>
    </>
  );
};

/**
 * A ScrollView grows to fill free space by default. With `flexGrow: 0` it stays as tall as its
 * text, up to the `maxHeight` that `Failure` gives it.
 */
const Scroll = styled.ScrollView.attrs(() => ({ alwaysBounceVertical: false }))({ flexGrow: 0 });

const Message = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.md }));

const Body = styled(DialogText)<{ $isLong: boolean }>(({ $isLong }) => ({
  textAlign: $isLong ? 'left' : 'center',
}));
