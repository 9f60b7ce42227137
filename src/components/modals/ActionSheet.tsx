/*
 * Lays out a question and its buttons on a card. The texts scroll, while the buttons stay below
 * them in a row or, when they get too narrow, one below the other. The component does not know
 * whether it is open: it reports presses through `onClose` and `onAgree` and leaves the closing to
 * its parent. Shortly after mounting it moves the screen reader to the main text.
 */
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import type { ButtonIcon } from '@/components/buttons/BaseButton';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { focusScreenReader } from '@/platform/screenReader';
import { styled } from '@/theme/styled';

/**
 * Buttons whose text would get less width than this stand one below the other; grows with the font.
 */
const NARROWEST_BUTTON = 70;
/** Milliseconds that the screen reader needs to notice the new content. */
const FOCUS_DELAY = 200;

export type ActionSheetProps = {
  text: string;
  /** Replaces the text. */
  textComponent?: ReactNode;
  isTextCentred: boolean;
  isTextTight: boolean;
  subtext?: string;
  titleIcon?: ComponentType<{ width?: number; height?: number }>;
  leftButton: string;
  hideLeftButton?: boolean;
  rightButton: string;
  rightButtonIcon?: ButtonIcon;
  /** Whether the buttons share the row equally or take the width they need. */
  equalButtons?: boolean;
  /**
   * Goes to the agree button alone; the left button still calls `onClose`, and the parent decides
   * whether that closes anything.
   */
  loading?: boolean;
  agreeBtnTestId?: string;
  onClose: () => void;
  onAgree: () => void;
};

/** The content of an `ActionModal`. */
export const ActionSheet = ({
  text,
  textComponent,
  isTextCentred,
  isTextTight,
  subtext,
  titleIcon: TitleIcon,
  leftButton,
  hideLeftButton = false,
  rightButton,
  rightButtonIcon,
  equalButtons = true,
  loading = false,
  agreeBtnTestId = 'modal_agree_button',
  onClose,
  onAgree,
}: ActionSheetProps) => {
  const { fontScale } = useFontScale();
  // At a font scale of 2 each button asks for 140, so two of them wrap in a row narrower than 280
  // plus the gap. Undefined leaves the width to the text.
  const share = equalButtons ? NARROWEST_BUTTON * fontScale : undefined;
  const mainText = useRef<Text>(null);
  // Runs once per mount, which is once per opening, because `BottomSheet` unmounts its content
  // while it is hidden.
  useEffect(() => {
    const timer = setTimeout(() => {
      // The ref stays null when `textComponent` replaces the text, and then the focus is left
      // where it is.
      if (mainText.current) focusScreenReader(mainText.current);
    }, FOCUS_DELAY);
    // A sheet closed within the delay must not move the focus afterwards.
    return () => clearTimeout(timer);
  }, []);

  return (
    <Card>
      <Texts>
        {TitleIcon && (
          <Title>
            <TitleIcon width={50} height={50} />
          </Title>
        )}
        {textComponent || (
          <MainText ref={mainText} $isCentred={isTextCentred} $isTight={isTextTight}>
            {text}
          </MainText>
        )}
        {subtext && <Subtext>{subtext}</Subtext>}
      </Texts>
      <Buttons $mayWrap={equalButtons}>
        {!hideLeftButton && (
          <Cell $share={share}>
            <InformationButton title={leftButton} onPress={onClose} />
          </Cell>
        )}
        <Cell $share={share}>
          <PrimaryButton
            icon={rightButtonIcon}
            loading={loading}
            onPress={onAgree}
            testId={agreeBtnTestId}
          >
            {rightButton}
          </PrimaryButton>
        </Cell>
      </Buttons>
    </Card>
  );
};

/**
 * Shrinks when the sheet gets less height than it needs. That limits the scroll view inside, so a
 * long text scrolls instead of pushing the buttons off the screen.
 */
const Card = styled.View(({ theme }) => ({
  flexShrink: 1,
  padding: theme.paddings.md,
  borderRadius: theme.radius.sm,
  backgroundColor: theme.semantic.background.component,
}));

/** Scrolls when a large font makes the text higher than the screen. */
const Texts = styled.ScrollView.attrs(() => ({ alwaysBounceVertical: false }))(({ theme }) => ({
  flexGrow: 0,
  marginBottom: theme.margins.xl,
}));

const Title = styled.View(({ theme }) => ({
  alignItems: 'center',
  marginBottom: theme.margins.md,
}));

/**
 * A false condition spreads to nothing, so `BaseText` keeps its own alignment and letter spacing
 * unless one of the flags is set.
 */
const MainText = styled(BaseText)<{ $isCentred: boolean; $isTight: boolean }>(
  ({ theme, $isCentred, $isTight }) => ({
    alignSelf: 'center',
    color: theme.semantic.text.primary,
    fontSize: theme.fontSizes.md2,
    ...($isCentred && { textAlign: 'center' }),
    ...($isTight && { letterSpacing: -0.5 }),
  }),
);

const Subtext = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.md,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

/**
 * Buttons of unequal width stay in one row and shrink instead of wrapping.
 */
const Buttons = styled.View<{ $mayWrap: boolean }>(({ theme, $mayWrap }) => ({
  flexDirection: 'row',
  flexWrap: $mayWrap ? 'wrap' : 'nowrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

/**
 * The share is where the width starts, not where it ends: in a row of 300 with a gap of 12, two
 * cells of 70 each grow by 74 to 144. A cell alone on its line fills it. Without a share a cell
 * does not grow beyond its content.
 */
const Cell = styled.View<{ $share?: number }>(({ $share }) => ({
  flexGrow: $share ? 1 : 0,
  flexShrink: 1,
  flexBasis: $share,
}));
