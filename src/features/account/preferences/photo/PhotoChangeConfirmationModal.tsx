import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface QuestionProps {
  title?: string;
  text: string;
  textAlign?: 'center' | 'left';
  leftButtonText: string;
  onLeftBtnPress?: () => void;
  rightButtonText: string;
  onRightBtnPress?: () => void;
}

/** A question that only its two buttons answer. */
export const PhotoChangeConfirmationModal = ({
  isVisible = false,
  ...question
}: QuestionProps & { isVisible?: boolean }) => {
  const formatMessage = useFormatMessage();
  const title = question.title ?? formatMessage('forms.alert.validationErrorTitle');
  return (
    <BottomSheet
      isVisible={isVisible}
      position="center"
      hideDuration={isIOS() ? 100 : 50}
      backdropColor={useTheme().planScreen.results.modalOverlay}
      label={title}
    >
      <Question {...question} title={title} />
    </BottomSheet>
  );
};

const Question = ({
  title,
  text,
  textAlign = 'center',
  leftButtonText,
  onLeftBtnPress,
  rightButtonText,
  onRightBtnPress,
}: QuestionProps) => {
  const box = useRef<View>(null);
  useOnLoadFocus(box);
  return (
    <Box ref={box}>
      <Texts>
        <Title role="heading">{title}</Title>
        <BodyText style={{ textAlign }}>{text}</BodyText>
      </Texts>
      <Buttons>
        <InformationButton title={leftButtonText} onPress={onLeftBtnPress} />
        <RightButton>
          <PrimaryButton onPress={() => onRightBtnPress?.()}>{rightButtonText}</PrimaryButton>
        </RightButton>
      </Buttons>
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  flexShrink: 1,
  gap: theme.margins.lg,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Texts = styled.ScrollView.attrs(({ theme }) => ({
  alwaysBounceVertical: false,
  contentContainerStyle: { gap: theme.margins.md },
}))({ flexGrow: 0 });

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const Buttons = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

const RightButton = styled.View({ width: '40%' });
