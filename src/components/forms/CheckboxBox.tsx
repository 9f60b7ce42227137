import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface CheckboxBoxProps {
  isChecked: boolean;
  isDisabled?: boolean;
  size?: number;
  tickSize?: number;
}

/** Only the look of a checkbox, for a pressable with the role "checkbox". */
export const CheckboxBox = ({
  isChecked,
  isDisabled = false,
  size = 20,
  tickSize = 14,
}: CheckboxBoxProps) => {
  const { icon } = useTheme().semantic;
  return (
    <Box $size={size} $isChecked={isChecked} $isDisabled={isDisabled}>
      {isChecked && <Tick width={tickSize} height={tickSize} color={icon.white} />}
    </Box>
  );
};

const Box = styled.View<{ $size: number; $isChecked: boolean; $isDisabled: boolean }>(
  ({ theme: { semantic, paddings }, $size, $isChecked, $isDisabled }) => {
    const background = $isDisabled
      ? semantic.background.disabled
      : semantic.background.textField.primary;
    return {
      width: $size,
      height: $size,
      marginRight: paddings.sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: semantic.radius.xs,
      borderColor: $isChecked ? semantic.icon.primary : semantic.border.secondary,
      backgroundColor: $isChecked ? semantic.icon.primary : background,
    };
  },
);
