import { useRef } from 'react';
import type { Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BottomSheet } from './BottomSheet';

type AlertProps = {
  showWarningIcon?: boolean;
  title?: string;
  text?: string;
  textAlign?: 'center' | 'left';
  /** Adds a main button above the one that dismisses. */
  primaryTitle?: string;
  onPrimaryPress?: () => void;
  dismissTitle?: string;
  onDismiss?: () => void;
};

/** Reports an error or asks for a permission. Only its buttons close it. */
export const ErrorModal = ({
  isVisible = false,
  hideDuration = 50,
  onPrimaryPress,
  onDismiss,
  ...alert
}: AlertProps & { isVisible?: boolean; hideDuration?: number }) => {
  const isAnswered = useRef(false);
  const answer = (operation?: () => void) => () => {
    isAnswered.current = true;
    operation?.();
  };

  return (
    <BottomSheet
      isVisible={isVisible}
      onShow={() => {
        isAnswered.current = false;
      }}
      // Hiding the modal without an answer counts as dismissing it.
      onHidden={() => {
        if (!isAnswered.current) onDismiss?.();
      }}
      position="center"
      hideDuration={hideDuration}
      backdropColor={useTheme().planScreen.results.modalOverlay}
      label={alert.title || alert.text}
      testID="ERROR_MODAL"
    >
      <Alert {...alert} onPrimaryPress={answer(onPrimaryPress)} onDismiss={answer(onDismiss)} />
    </BottomSheet>
  );
};

const Alert = ({
  showWarningIcon = false,
  title,
  text,
  textAlign = 'center',
  primaryTitle,
  onPrimaryPress,
  dismissTitle,
  onDismiss,
}: AlertProps) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const firstText = useRef<Text>(null);
  useOnLoadFocus(firstText);

  const dismiss = {
    children: dismissTitle || formatMessage('forms.alert.ok'),
    onPress: onDismiss,
    testId: 'ERROR_MODAL_DISMISS_BTN',
  };
  return (
    <Card>
      <Texts>
        {showWarningIcon && <WarningIcon width={58} height={58} color={semantic.icon.notice} />}
        {title && <Title ref={firstText}>{title}</Title>}
        <Body ref={title ? undefined : firstText} $align={textAlign}>
          {text}
        </Body>
      </Texts>
      {primaryTitle ? (
        <>
          <MainButton onPress={onPrimaryPress} testId="ERROR_MODAL_PRIMARY_BTN">
            {primaryTitle}
          </MainButton>
          <SecondButton {...dismiss} />
        </>
      ) : (
        <MainButton {...dismiss} />
      )}
    </Card>
  );
};

const Card = styled.View(({ theme }) => ({
  flexShrink: 1,
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.md + theme.margins.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/** Scrolls when a large font makes the text higher than the screen. */
const Texts = styled.ScrollView.attrs(() => ({ alwaysBounceVertical: false }))({ flexGrow: 0 });

const WarningIcon = styled(Warning)({ alignSelf: 'center' });

const Title = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.lg,
  marginHorizontal: theme.margins.sm,
  padding: theme.paddings.xxs,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const Body = styled(BaseText)<{ $align: 'center' | 'left' }>(({ theme, $align }) => ({
  marginTop: theme.margins.md,
  padding: theme.paddings.xxs,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: $align,
}));

const MainButton = styled(PrimaryButton)(({ theme }) => ({ marginTop: theme.paddings.xl2 }));

const SecondButton = styled(TransparentButton)(({ theme }) => ({ marginTop: theme.paddings.sm }));
