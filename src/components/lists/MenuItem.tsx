/*
 * Draws one line of a menu and, when it is given a handler, wraps it in a pressable link.
 * `MenuItem` keeps the handler and the screen reader text for itself and hands the other props to
 * `MenuItemRow`, which does the drawing in both cases. The icon, side text and caret get fixed
 * widths from `theme.menuScreen`, so rows with the same parts line up, and the label takes the
 * width that is left.
 */
import { TouchableOpacity } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { useMenuOptionEvent } from './useMenuOptionEvent';

type MenuItemProps = {
  label: string;
  /** What a screen reader says in place of the label. */
  srLabel?: string;
  icon?: Icon;
  /** Fills the circle around the icon. */
  iconSectionColor?: string;
  /** Without it the row is only drawn, for example inside an `ActionModal`. */
  onPress?: () => void;
  isSectionTitle?: boolean;
  isNewFeature?: boolean;
  /** A short text before the caret. */
  sideIndicatorLabel?: string;
  /** Whether there is a line above the row. */
  showBorder?: boolean;
};

/** A row of the menu, or the title of a group of rows. */
export const MenuItem = ({ onPress, srLabel, ...row }: MenuItemProps) => {
  const formatMessage = useFormatMessage();
  const sendMenuOptionEvent = useMenuOptionEvent();
  const { label, isSectionTitle = false, isNewFeature = false } = row;

  // The hooks above must stay ahead of this early return, because React needs them in the same
  // order on each render. On this path `srLabel` is dropped and no event is sent.
  if (!onPress) {
    return <MenuItemRow {...row} />;
  }
  const onItemPress = () => {
    // Records the visible label, not `srLabel`, and does so first, so the event does not depend on
    // what `onPress` does.
    sendMenuOptionEvent(label);
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={
        (srLabel ?? label) + (isNewFeature ? formatMessage('menuScreen.newOption') : '')
      }
      disabled={isSectionTitle}
      onPress={onItemPress}
    >
      <MenuItemRow {...row} />
    </TouchableOpacity>
  );
};

/**
 * Repeats the defaults of `MenuItem`, because `row` carries the props as they were given, still
 * undefined where the caller left them out.
 */
const MenuItemRow = ({
  label,
  icon: ItemIcon,
  iconSectionColor,
  isSectionTitle = false,
  isNewFeature = false,
  sideIndicatorLabel,
  showBorder = true,
}: Omit<MenuItemProps, 'onPress' | 'srLabel'>) => {
  const formatMessage = useFormatMessage();
  const { semantic, menuScreen } = useTheme();
  return (
    <Row $isTitle={isSectionTitle}>
      {showBorder && <Line />}
      {ItemIcon && (
        <Circle $color={iconSectionColor}>
          <ItemIcon width={16} height={16} color={semantic.text.white} />
        </Circle>
      )}
      <LabelArea>
        <Label role={isSectionTitle ? 'heading' : undefined} $isTitle={isSectionTitle}>
          {label}
        </Label>
        {isNewFeature && <NewBadge>{formatMessage('menuScreen.newItem')}</NewBadge>}
      </LabelArea>
      {sideIndicatorLabel && <SideText>{sideIndicatorLabel}</SideText>}
      {!isSectionTitle && (
        <CaretArea>
          <Caret
            width={menuScreen.itemCaretSize}
            height={menuScreen.itemCaretSize}
            color={semantic.icon.primary}
          />
        </CaretArea>
      )}
    </Row>
  );
};

const Row = styled.View<{ $isTitle: boolean }>(({ theme, $isTitle }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: theme.paddings.md,
  backgroundColor: $isTitle
    ? theme.semantic.background.picker.primary
    : theme.semantic.background.component,
}));

/**
 * Lies over the top edge without taking any height, so hiding it does not move the content of the
 * row. Its left end is set in by the icon column, also in rows without an icon.
 */
const Line = styled.View(({ theme }) => ({
  position: 'absolute',
  top: 0,
  left: theme.menuScreen.itemIconSectionWidth + theme.margins.md,
  right: 15,
  height: 1,
  backgroundColor: theme.menuScreen.itemBorder,
}));

/**
 * The circle and its margin together fill `itemIconSectionWidth`: if that were 48, the margin
 * would be 16. The width must be at least 32, or the margin turns negative and pulls the label
 * over the circle.
 */
const Circle = styled.View<{ $color?: string }>(({ theme, $color }) => ({
  width: 32,
  height: 32,
  marginRight: theme.menuScreen.itemIconSectionWidth - 32,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 16,
  backgroundColor: $color,
}));

/**
 * A badge that does not fit beside the label wraps below it. The height is a minimum, so the row
 * grows with such a second line or a larger font.
 */
const LabelArea = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'center',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: theme.menuScreen.itemMinHeight,
  paddingVertical: theme.paddings.sm,
}));

const Label = styled(BaseText)<{ $isTitle: boolean }>(({ theme, $isTitle }) => ({
  color: theme.semantic.text.primary,
  fontSize: $isTitle ? theme.fontSizes.md2 : theme.fontSizes.md,
  fontWeight: $isTitle ? 700 : 400,
}));

const NewBadge = styled(BaseText)(({ theme }) => ({
  paddingHorizontal: theme.paddings.xs,
  borderRadius: theme.radius.sm,
  color: theme.semantic.text.noticeBold,
  backgroundColor: theme.semantic.background.banner.notice,
  fontWeight: 700,
}));

const SideText = styled(BaseText)(({ theme }) => ({
  width: theme.menuScreen.itemSideTextSectionWidth,
  color: theme.semantic.text.secondary,
  fontSize: theme.menuScreen.itemSideTextFontSize,
}));

const CaretArea = styled.View(({ theme }) => ({
  width: theme.menuScreen.itemCaretSectionWidth,
  alignItems: 'flex-end',
}));
