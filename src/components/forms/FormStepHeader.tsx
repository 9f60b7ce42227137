import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type Ref, useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { CloseFormConfirmation } from '@/components/headers/CloseFormConfirmation';
import { ProgressNavigationHeader } from '@/components/headers/ProgressNavigationHeader';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { onBackButton } from '@/platform/backButton';

export interface FormStepHeaderProps {
  /** The part of the form that is done, from 0 to 1. Without it there is no bar. */
  progress?: number;
  /** In place of one screen back: for the arrow, the phone's back button and the screen reader. */
  onGoBack?: () => void;
  hideBackButton?: boolean;
  /**
   * Whether the way back asks first, as the customer would lose what they have entered; with "arrow" the
   * phone's back button leaves at once.
   */
  asksBeforeBack?: boolean | 'arrow';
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
  const question = useRef<ActionModalHandle>(null);
  const asksBackButton = asksBeforeBack === true;
  const goBack = onGoBack ?? navigation.goBack;
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (asksBackButton) {
            question.current?.setModalVisible(true);
          } else {
            onGoBack?.();
          }
          return asksBackButton || Boolean(onGoBack);
        }),
      [asksBackButton, onGoBack],
    ),
  );

  return (
    <>
      <ProgressNavigationHeader
        noInsets
        titleSRLabel={spokenTitle}
        focusRef={focusRef}
        progress={progress}
        hideProgress={progress === undefined}
        leftItem={hideBackButton ? undefined : 'arrow'}
        alertOnBackPress={Boolean(asksBeforeBack)}
        onLeftPress={goBack}
        rightItem={
          onClose &&
          (closeQuestion === 'leave' ? 'cross' : <CloseFormConfirmation onConfirm={onClose} />)
        }
        onRightPress={onClose}
      />
      {asksBackButton && <ActionModal ref={question} modalType="formClose" onAgree={goBack} />}
    </>
  );
};
