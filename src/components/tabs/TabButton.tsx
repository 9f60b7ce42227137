import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { TabProps } from './Tab';

type TabButtonProps = {
  tab: TabProps;
  /** Starts at 1. */
  position: number;
  count: number;
  isActive: boolean;
  onPress: () => void;
  iconSize: number;
  labelPadding?: number;
  verticalPadding?: number;
  hasRoomAround: boolean;
};

export const TabButton = ({
  tab: { label, icon: Icon, testID, extra },
  position,
  count,
  isActive,
  onPress,
  iconSize,
  labelPadding,
  verticalPadding,
  hasRoomAround,
}: TabButtonProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;

  return (
    <Button
      role="tab"
      aria-selected={isActive}
      aria-label={formatMessage('tabs.sr', {
        isActive,
        tabName: label,
        tabIdx: position,
        length: count,
      })}
      testID={testID}
      onPress={onPress}
      $verticalPadding={verticalPadding}
      $hasRoomAround={hasRoomAround}
    >
      {Icon && (
        <Icon width={iconSize} height={iconSize} color={isActive ? icon.primary : icon.secondary} />
      )}
      <LabelRow $padding={labelPadding}>
        <Label allowFontScaling={false} $isActive={isActive}>
          {label}
        </Label>
        {extra}
      </LabelRow>
    </Button>
  );
};

const Button = styled.Pressable<{ $verticalPadding?: number; $hasRoomAround: boolean }>(
  ({ theme, $verticalPadding, $hasRoomAround }) => ({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: $verticalPadding ?? theme.paddings.xs3,
    paddingBottom: $verticalPadding ?? theme.paddings.xxs2,
    marginHorizontal: $hasRoomAround ? theme.margins.sm2 : 0,
  }),
);

const LabelRow = styled.View<{ $padding?: number }>(({ theme, $padding }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: $padding ?? theme.paddings.xs,
}));

const Label = styled(BaseText)<{ $isActive: boolean }>(({ theme, $isActive }) => ({
  flexShrink: 1,
  color: $isActive ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: $isActive ? 700 : undefined,
  textAlign: 'center',
}));
