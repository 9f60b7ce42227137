/*
 * Draws a row with an optional leading icon, a label and an icon at the end. `onPress` decides
 * whether it is a button or a mere group, while the colours and sizes come from the theme unless
 * the caller overrides them.
 */
import type { ReactNode } from 'react';
import { CardText } from '@/components/tickets/cardElements';
import { Caret } from '@/theme/icons/controls';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface OptionItemProps {
  icon?: ReactNode;
  label: string;
  /** What a screen reader says in place of the label. */
  srLabel?: string;
  /** Without it the row only informs. */
  onPress?: () => void;
  /**
   * Falls back to the component background of the theme.
   */
  bgColor?: string;
  /**
   * Removes the line above the row, for instance for the first of a list; there is no line below.
   */
  disableBorder?: boolean;
  /** Replaces the caret. */
  rightIcon?: Icon;
}

/** One of the things that can be done with an order or trip. */
export const OptionItem = ({
  icon,
  label,
  srLabel = label,
  onPress,
  bgColor,
  disableBorder = false,
  rightIcon: RightIcon,
}: OptionItemProps) => {
  // The icon at the end is drawn even in a row that cannot be pressed; `rightIcon` only swaps the
  // caret for another one.
  const { semantic, menuScreen } = useTheme();
  const caretSize = menuScreen.itemCaretSize;
  return (
    <Row
      role={onPress ? 'button' : 'group'}
      aria-label={srLabel}
      disabled={!onPress}
      onPress={onPress}
      $color={bgColor ?? semantic.background.component}
      $hasBorder={!disableBorder}
    >
      {icon}
      <Label>{label}</Label>
      <End>
        {RightIcon ? (
          <RightIcon width={32} height={32} color={semantic.icon.primary} />
        ) : (
          <Caret width={caretSize} height={caretSize} color={semantic.icon.primary} />
        )}
      </End>
    </Row>
  );
};

/**
 * The border is set to width 0 instead of being left out, and the height is a minimum, so a label
 * that wraps makes the row grow.
 */
const Row = styled.Pressable<{ $color: string; $hasBorder: boolean }>(
  ({ theme, $color, $hasBorder }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.menuScreen.itemMinHeight,
    borderTopWidth: $hasBorder ? 1 : 0,
    borderColor: theme.semantic.border.primary,
    backgroundColor: $color,
  }),
);

const Label = styled(CardText)(({ theme }) => ({ flex: 1, marginLeft: theme.margins.sm }));

/**
 * The minimum width equals that of a `rightIcon`, so labels end at the same place in rows with
 * either icon, as long as the caret is no wider than 32.
 */
const End = styled.View(({ theme }) => ({
  minWidth: 32,
  height: theme.menuScreen.itemMinHeight,
  alignItems: 'center',
  justifyContent: 'center',
}));
