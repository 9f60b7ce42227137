import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { styled } from '@/theme/styled';

interface InfoModalProps {
  /** Opens the explanation when pressed. */
  children: ReactNode;
  accessibilityLabel: string;
  titleComponent: ReactNode;
  textComponent: ReactNode;
  rightButtonTitle?: string;
  onRightButtonPress?: () => void;
}

/** A button that explains what stands beside it. */
export const InfoModal = ({
  children,
  accessibilityLabel,
  titleComponent,
  textComponent,
  rightButtonTitle,
  onRightButtonPress,
}: InfoModalProps) => {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={accessibilityLabel}
        hitSlop={15}
        onPress={() => setIsVisible(true)}
        testID="PREFERENCES_INFO_MODAL_PRESSABLE"
      >
        {children}
      </Pressable>
      <BottomSheet
        isVisible={isVisible}
        onClose={close}
        position="center"
        slidesFrom="top"
        hideDuration={50}
        label={accessibilityLabel}
        testID="InfoModal"
      >
        <Panel>
          {titleComponent}
          {textComponent}
          {rightButtonTitle && (
            <Right>
              <InformationButton
                title={rightButtonTitle}
                testId="PREFERENCES_INFO_MODAL_RIGHT_BUTTON_TITLE"
                onPress={() => {
                  onRightButtonPress?.();
                  close();
                }}
              />
            </Right>
          )}
        </Panel>
      </BottomSheet>
    </>
  );
};

const Panel = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Right = styled.View({ alignItems: 'flex-end' });
