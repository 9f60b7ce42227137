/*
 * Draws an icon centred in a rounded square and switches the colours of both when disabled,
 * without handling presses itself.
 */
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Looks like a small button, but the pressable part is up to the parent. */
export const IconBox = ({
  icon: BoxIcon,
  disabled = false,
}: {
  icon: Icon;
  disabled?: boolean;
}) => {
  const { icon } = useTheme().semantic;
  return (
    <Box $isDisabled={disabled}>
      <BoxIcon width={32} height={32} color={disabled ? icon.disabled : icon.white} />
    </Box>
  );
};

/**
 * The 32-point icon leaves 5 points free on each side of the 42-point box.
 */
const Box = styled.View<{ $isDisabled: boolean }>(({ theme: { semantic }, $isDisabled }) => ({
  width: 42,
  height: 42,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: semantic.radius.m,
  backgroundColor: $isDisabled ? semantic.background.disabled : semantic.icon.primary,
}));
