import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, type Ref, useContext, useRef } from 'react';
import type { ScrollView, Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NextButton } from '@/components/buttons/NextButton';
import { SaveButton } from '@/components/buttons/SaveButton';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { SecondaryText, TitleText } from '@/components/text/presets';
import { styled } from '@/theme/styled';
import { FormPage } from './FormPage';
import { FormStepHeader, type FormStepHeaderProps } from './FormStepHeader';

/** Without a title of its own, the step says what it is to screen readers. */
type TitleProps =
  { title: string; spokenTitle?: string } | { title?: undefined; spokenTitle: string };

type ButtonProps = {
  /** Without it the step has no button: the answer itself goes on. */
  onNext?: () => void;
  /** Whether the button says "Save" in place of "Next". */
  isEdit?: boolean;
  /** Whether the button cannot be pressed yet. */
  isIncomplete?: boolean;
  isBusy?: boolean;
  /** What a screen reader says for the button. */
  buttonLabel?: string;
  /** Replaces the button. */
  button?: ReactNode;
};

export type FormStepProps = TitleProps &
  ButtonProps &
  Omit<FormStepHeaderProps, 'spokenTitle' | 'focusRef'> & {
    /** Below the title. */
    heading?: string;
    children?: ReactNode;
    /** Replaces the header with progress, arrow and cross, and leads back itself. */
    header?: ReactNode;
    /** For children that scroll by themselves, like lists. They fill the space between title and button. */
    hasOwnScroll?: boolean;
    scrollRef?: Ref<ScrollView>;
  };

/**
 * The page of a form with several steps: progress, the way back, a cross that asks before it closes the
 * form, the title, which is spoken on arrival, the question, and the button at the foot of the screen.
 */
export const FormStep = ({
  title,
  spokenTitle = title,
  heading,
  children,
  onNext,
  isEdit = false,
  isIncomplete = false,
  isBusy = false,
  buttonLabel,
  button,
  header,
  hasOwnScroll = false,
  scrollRef,
  ...headerProps
}: FormStepProps) => {
  const { onGoBack } = headerProps;
  const focused = useRef<Text>(null);
  useOnLoadFocus(focused);
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  const StandardButton = isEdit ? SaveButton : NextButton;

  const introduction = title && (
    <>
      <TitleText ref={focused} role="heading" aria-label={spokenTitle}>
        {title}
      </TitleText>
      {heading && <SecondaryText>{heading}</SecondaryText>}
    </>
  );
  const foot =
    button ??
    (onNext && (
      <StandardButton
        {...(buttonLabel && { accessibilityLabel: buttonLabel })}
        disabled={isIncomplete || isBusy}
        loading={isBusy}
        onPress={onNext}
      />
    ));

  return (
    <DefaultSafeAreaView
      edges={isAboveTabs ? ['top', 'left', 'right'] : undefined}
      {...(onGoBack && { onAccessibilityEscape: onGoBack })}
    >
      {header ?? (
        <FormStepHeader {...headerProps} {...(!title && { spokenTitle, focusRef: focused })} />
      )}
      {hasOwnScroll ? (
        <>
          {introduction && <Edge>{introduction}</Edge>}
          <Middle>{children}</Middle>
          {foot && <Edge>{foot}</Edge>}
        </>
      ) : (
        <FormPage ref={scrollRef} foot={foot}>
          <Content>
            {introduction}
            {children}
          </Content>
        </FormPage>
      )}
    </DefaultSafeAreaView>
  );
};

const Content = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Middle = styled.View({ flex: 1 });

const Edge = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  width: '100%',
  maxWidth: 600,
  alignSelf: 'center',
  padding: theme.paddings.md,
}));
