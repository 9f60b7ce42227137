import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { SelectModalButton } from '@/components/select/SelectModalSheet';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { BottomSheet } from './BottomSheet';

type InfoModalProps = {
  /** Always visible; a press on them opens the sheet. */
  children: ReactNode;
  content: ReactNode;
  /** The trigger's accessibility label, where its text is not enough. */
  triggerLabel?: string;
  /** The sheet's accessibility label in a browser. */
  label?: string;
  dismissModalText?: string;
  dismissModalSRText?: string;
  /** Each button runs its action and then closes the sheet. Titles must be unique. */
  additionalBtns?: readonly SelectModalButton[];
  /** Called when the sheet closes, except by its dismiss button. */
  onClose?: () => void;
};

/** Opens a sheet with an explanation or more inputs when its children are pressed. */
export const InfoModal = ({
  children,
  content,
  triggerLabel,
  label,
  dismissModalText,
  dismissModalSRText,
  additionalBtns = [],
  onClose,
}: InfoModalProps) => {
  const formatMessage = useFormatMessage();
  const trigger = useAccessibilityFocus();
  const [isVisible, setIsVisible] = useState(false);

  const dismiss = () => {
    setIsVisible(false);
    trigger.setFocus();
  };
  const close = () => {
    dismiss();
    onClose?.();
  };

  return (
    <>
      <Pressable
        ref={trigger.ref}
        role="button"
        aria-label={triggerLabel}
        onPress={() => setIsVisible(true)}
      >
        {children}
      </Pressable>
      <BottomSheet isVisible={isVisible} onClose={close} label={label}>
        <Panel>
          <Content>{content}</Content>
          {additionalBtns.length > 0 && <Line />}
          {additionalBtns.map(({ title, sr, type, onPress }) => {
            const act = () => {
              onPress?.();
              close();
            };
            return type === 'primary' ? (
              <MainButton key={title} onPress={act}>
                {title}
              </MainButton>
            ) : (
              <LinkButton key={title} role="button" aria-label={sr} onPress={act}>
                <LinkTitle>{title}</LinkTitle>
              </LinkButton>
            );
          })}
        </Panel>
        <DismissPanel>
          <LinkButton
            role="button"
            aria-label={dismissModalSRText || formatMessage('forms.select.sr.dismiss')}
            onPress={dismiss}
          >
            <LinkTitle>{dismissModalText || formatMessage('forms.select.dismiss')}</LinkTitle>
          </LinkButton>
        </DismissPanel>
      </BottomSheet>
    </>
  );
};

const Panel = styled.View(({ theme }) => ({
  flexShrink: 1,
  paddingHorizontal: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { paddingVertical: theme.paddings.md },
}))({ flexGrow: 0 });

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.border.primary,
}));

const MainButton = styled(PrimaryButton)(({ theme }) => ({ marginVertical: theme.margins.md }));

const LinkButton = styled.Pressable(({ theme }) => ({ paddingVertical: theme.paddings.md }));

const LinkTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: 18,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const DismissPanel = styled.View(({ theme }) => ({
  marginTop: theme.margins.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
