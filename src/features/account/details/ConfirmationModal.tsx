/*
 * Shows a dialog that runs an action after the password has been checked. Pressing the children or
 * calling the handle opens it; confirming checks the password, runs the action and closes the
 * dialog, in that order. A wrong password leaves it open with a message. While the task runs, a
 * loading state replaces the form and the dialog cannot be closed.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormPasswordInput } from '@/components/forms/FormPasswordInput';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { getHeightWithScaleFactor } from '@/components/text/screenScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTask } from '@/services/tasks/useTask';
import { styled } from '@/theme/styled';
import { usePasswordCheck } from './usePasswordCheck';

export interface ConfirmationModalHandle {
  /**
   * Opens the dialog from outside, for callers such as a Save button that must do something else
   * first.
   */
  readonly setVisibleForm: () => void;
}

interface ConfirmationModalProps {
  ref?: Ref<ConfirmationModalHandle>;
  /** Opens the dialog when pressed. Without children only `ref` opens it. */
  children?: ReactNode;
  accessibilityLabel?: string;
  /**
   * Blocks the children only; the handle can still open the dialog.
   */
  isPressableDisabled?: boolean;
  titleComponent: ReactNode;
  textComponent?: ReactNode;
  /** What a screen reader calls the dialog in a browser. */
  label: string;
  /**
   * Without a title the button is left out, and likewise on the right.
   */
  leftButtonTitle?: string;
  /**
   * Runs before the dialog closes. Closing it by other means does not call this.
   */
  onLeftButtonPress?: () => void;
  rightButtonTitle?: string;
  /** Runs once the password is known to be right. Reports its own failures. */
  onRightButtonPress?: () => unknown;
  /** Checks the password in place of a sign-in; rejects if it is wrong. */
  customApi?: (password: string) => Promise<unknown>;
  /**
   * Hides the password field and skips the check, so confirming runs the action straight away.
   */
  disablePasswordConfirmation?: boolean;
}

/** Asks for the password again before something that cannot easily be undone. */
export const ConfirmationModal = ({
  ref,
  children,
  accessibilityLabel,
  isPressableDisabled = false,
  titleComponent,
  textComponent,
  label,
  leftButtonTitle,
  onLeftButtonPress,
  rightButtonTitle,
  onRightButtonPress,
  customApi,
  disablePasswordConfirmation = false,
}: ConfirmationModalProps) => {
  const formatMessage = useFormatMessage();
  /** Once it is done, the form does not show again while the dialog leaves. */
  const [phase, setPhase] = useState<'closed' | 'open' | 'done'>('closed');
  // Kept here and not in the field, as the field is removed while the loading state shows. After a
  // wrong password it comes back with its text.
  const [password, setPassword] = useState('');
  const [error, setError] = useState<string>();
  // Resolves to the message for what is wrong, or to nothing if the password is right.
  const findFault = usePasswordCheck(customApi);
  useImperativeHandle(ref, () => ({ setVisibleForm: () => setPhase('open') }), []);

  // A message about the previous attempt would no longer fit the new text, so typing removes it.
  const change = (text: string) => {
    setPassword(text);
    setError(undefined);
  };
  /** Whoever holds the phone next must not find the password. */
  const close = () => {
    setPhase('closed');
    change('');
  };

  // With a wrong password the phase stays "open", so the form returns with the message and the
  // action does not run. With the right one the action is awaited first, which keeps the loading
  // state up until it ends.
  const { run, isRunning } = useTask(async () => {
    const fault = disablePasswordConfirmation ? undefined : await findFault(password);
    if (fault) {
      setError(formatMessage(fault));
      return;
    }
    await onRightButtonPress?.();
    // The order matters: closing clears the password and sets "closed", then "done" replaces that
    // phase. Both hide the dialog, but "done" keeps the loading state in it while it leaves. The
    // next opening sets "open" and brings the form back.
    close();
    setPhase('done');
  });

  return (
    <>
      {children != null && (
        <Pressable
          role="button"
          aria-label={accessibilityLabel}
          disabled={isPressableDisabled}
          hitSlop={15}
          onPress={() => setPhase('open')}
        >
          {children}
        </Pressable>
      )}
      <BottomSheet
        isVisible={phase === 'open'}
        // What is under way can no longer be called off.
        onClose={() => !isRunning && close()}
        position="center"
        slidesFrom="top"
        hideDuration={50}
        ignoresSwipes
        label={label}
        testID="CONFIRMATION_MODAL"
      >
        <Panel>
          {isRunning || phase === 'done' ? (
            <ScreenLoading fixedHeight />
          ) : (
            <>
              {titleComponent}
              {textComponent && <Body>{textComponent}</Body>}
              {!disablePasswordConfirmation && (
                <FormPasswordInput
                  label={formatMessage('screens.register.password.label')}
                  accessibilityLabel={formatMessage('screens.register.password.sr')}
                  required
                  value={password}
                  onChangeText={change}
                  errorMessage={error}
                  returnKeyType="done"
                />
              )}
              <Buttons>
                {leftButtonTitle && (
                  <InformationButton
                    title={leftButtonTitle}
                    onPress={() => {
                      // The caller's own step comes first, then the password is cleared.
                      onLeftButtonPress?.();
                      close();
                    }}
                  />
                )}
                {rightButtonTitle && (
                  <RightButton>
                    <PrimaryButton onPress={run}>{rightButtonTitle}</PrimaryButton>
                  </RightButton>
                )}
              </Buttons>
            </>
          )}
        </Panel>
      </BottomSheet>
    </>
  );
};

/**
 * May shrink below its content on a small screen, and otherwise stops at a height that follows the
 * text scale.
 */
const Panel = styled.View(({ theme }) => ({
  flexShrink: 1,
  maxHeight: getHeightWithScaleFactor(800),
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Takes only the height its text needs and scrolls beyond 600, which leaves up to 200 of the
 * panel's 800 for the title, the password and the buttons.
 */
const Body = styled.ScrollView.attrs(({ theme }) => ({
  alwaysBounceVertical: false,
  contentContainerStyle: { gap: theme.margins.sm },
}))({ flexGrow: 0, maxHeight: getHeightWithScaleFactor(600) });

const Buttons = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
}));

/**
 * Half the row, so a long title on the left does not squeeze the confirming button.
 */
const RightButton = styled.View({ width: '50%' });

/**
 * Exported for callers to use in titleComponent, so that their dialogs look alike.
 */
export const ConfirmationTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 'bold',
}));
