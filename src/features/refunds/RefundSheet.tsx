import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { VariantText } from '@/components/text/VariantText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';
import { styled } from '@/theme/styled';
import { RefundCard, ViewItemBorder } from './refundElements';

export interface RefundSheetHandle {
  readonly open: () => void;
  readonly close: () => void;
}

interface RefundSheetProps {
  ref?: Ref<RefundSheetHandle>;
  testId?: string;
  children: (close: () => void) => ReactNode;
}

/** A sheet that only its own buttons and its handle can close. */
export const RefundSheet = ({ ref, testId, children }: RefundSheetProps) => {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  useImperativeHandle(
    ref,
    () => ({ open: () => setIsVisible(true), close: () => setIsVisible(false) }),
    [],
  );
  return (
    <BottomSheet
      isVisible={isVisible}
      hideDuration={isIOS() ? 300 : 50}
      ignoresSwipes
      label={useFormatMessage()('menuScreen.refund.confirm').trim()}
      testID={testId}
    >
      {children(close)}
    </BottomSheet>
  );
};

interface ConfirmationCardProps {
  children: ReactNode;
  /** Stands below the part that scrolls. */
  button: ReactNode;
  testId?: string;
}

/** The content of the sheet before the refund is asked for. The totals at its end are seen first. */
export const ConfirmationCard = ({ children, button, testId }: ConfirmationCardProps) => {
  const scroll = useRef<ScrollView>(null);
  return (
    <Card testID={testId}>
      <Heading role="heading" variant="headerSmall">
        {useFormatMessage()('menuScreen.refund.confirm').trim()}
      </Heading>
      <ViewItemBorder />
      <Content ref={scroll} onLayout={() => scroll.current?.scrollToEnd({ animated: false })}>
        {children}
      </Content>
      {button}
    </Card>
  );
};

const Card = styled(RefundCard)({ flexShrink: 1 });

const Heading = styled(VariantText)(({ theme }) => ({
  color: theme.refunds.infoFontColor,
  textAlign: 'center',
}));

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md },
}))({ flexGrow: 0 });
