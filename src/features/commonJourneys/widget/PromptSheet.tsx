import { type ReactNode, useEffect, useRef } from 'react';
import type { Text as NativeText } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { focusScreenReader } from '@/platform/screenReader';
import { styled } from '@/theme/styled';

interface PromptSheetProps {
  isVisible: boolean;
  icon: ReactNode;
  heading: ReactNode;
  headingLabel: string;
  text: string;
  children: ReactNode;
  buttonText: string;
  loading?: boolean;
  onAgree: () => void;
}

/** Milliseconds that the screen reader needs to notice the sheet. */
const FOCUS_DELAY = 200;

/** Asks something about the journey that was just pinned. */
export const PromptSheet = ({ isVisible, onAgree, headingLabel, ...content }: PromptSheetProps) => (
  <BottomSheet isVisible={isVisible} onClose={onAgree} label={headingLabel} hideDuration={50}>
    <Panel {...content} headingLabel={headingLabel} onAgree={onAgree} />
  </BottomSheet>
);

const Panel = ({
  icon,
  heading,
  headingLabel,
  text,
  children,
  buttonText,
  loading,
  onAgree,
}: Omit<PromptSheetProps, 'isVisible'>) => {
  const title = useRef<NativeText>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (title.current) focusScreenReader(title.current);
    }, FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Card>
      <Content>
        {icon}
        <Heading ref={title} role="heading" aria-label={headingLabel}>
          {heading}
        </Heading>
        <Text>{text}</Text>
        {children}
      </Content>
      <PrimaryButton loading={loading} onPress={onAgree}>
        {buttonText}
      </PrimaryButton>
    </Card>
  );
};

const Card = styled.View(({ theme }) => ({
  flexShrink: 1,
  rowGap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.radius.sm,
  backgroundColor: theme.semantic.background.component,
}));

const Content = styled.ScrollView.attrs(({ theme }) => ({
  alwaysBounceVertical: false,
  contentContainerStyle: { alignItems: 'center', rowGap: theme.margins.md },
}))({ flexGrow: 0 });

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 500,
  textAlign: 'center',
}));

export const Strong = styled(BaseText)({ fontWeight: 700 });
