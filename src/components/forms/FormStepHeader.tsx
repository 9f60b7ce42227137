import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type Ref, useCallback } from 'react';
import type { View } from 'react-native';
import { CloseFormConfirmation } from '@/components/headers/CloseFormConfirmation';
import { ProgressNavigationHeader } from '@/components/headers/ProgressNavigationHeader';
import { onBackButton } from '@/platform/backButton';

export interface FormStepHeaderProps {
  /** The part of the form that is done, from 0 to 1. Without it there is no bar. */
  progress?: number;
  /** In place of one screen back: for the arrow, the phone's back button and the screen reader. */
  onGoBack?: () => void;
  hideBackButton?: boolean;
  /** Whether the arrow asks first, as the customer would lose what they have entered. */
  asksBeforeBack?: boolean;
  /** Leaves the form, once the customer has agreed. Without it there is no cross. */
  onClose?: () => void;
  /** Whether the cross asks to "close" the form, at the top of the screen, or to "leave" it, at its foot. */
  closeQuestion?: 'close' | 'leave';
  spokenTitle?: string;
  focusRef?: Ref<View>;
}

export const FormStepHeader = ({
  progress,
  onGoBack,
  hideBackButton = false,
  asksBeforeBack = false,
  onClose,
  closeQuestion = 'close',
  spokenTitle,
  focusRef,
}: FormStepHeaderProps) => {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          onGoBack?.();
          return Boolean(onGoBack);
        }),
      [onGoBack],
    ),
  );

  return (
    <ProgressNavigationHeader
      noInsets
      titleSRLabel={spokenTitle}
      focusRef={focusRef}
      progress={progress}
      hideProgress={progress === undefined}
      leftItem={hideBackButton ? undefined : 'arrow'}
      alertOnBackPress={asksBeforeBack}
      onLeftPress={onGoBack ?? navigation.goBack}
      rightItem={
        onClose &&
        (closeQuestion === 'leave' ? 'cross' : <CloseFormConfirmation onConfirm={onClose} />)
      }
      onRightPress={onClose}
    />
  );
};
