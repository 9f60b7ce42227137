import { type PropsWithChildren, type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { FormPage } from '@/components/forms/FormPage';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { AuthFrame, AuthText } from '../AuthFrame';
import { CloseButton } from '../CloseButton';

interface ResetNoticeProps extends PropsWithChildren {
  spokenTitle: string;
  icon: ReactNode;
  heading: string;
  text: string;
  closeLabel: string;
  /** For the cross, the phone's back button and the screen reader's escape gesture. */
  onClose: () => void;
}

/** A page that leads nowhere but back to the sign-in. */
export const ResetNotice = ({
  spokenTitle,
  icon,
  heading,
  text,
  closeLabel,
  onClose,
  children,
}: ResetNoticeProps) => {
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  return (
    <AuthFrame edges={['top']} onAccessibilityEscape={onClose}>
      <NavigationHeader
        focusRef={header}
        titleSRLabel={spokenTitle}
        hideBackButton
        onGoBackPressed={onClose}
        rightSection={<CloseButton label={closeLabel} onPress={onClose} />}
      />
      <FormPage>
        <Row>
          {icon}
          <Heading>{heading}</Heading>
        </Row>
        <AuthText>{text}</AuthText>
        {children}
      </FormPage>
    </AuthFrame>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xl,
}));
