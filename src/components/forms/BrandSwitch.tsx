import { Switch, type SwitchProps } from 'react-native';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface BrandSwitchProps extends Omit<SwitchProps, 'trackColor' | 'thumbColor' | 'style'> {
  /** A factor of the toolkit's size. */
  size?: number;
}

/** The toolkit's switch in the brand's colours. */
export const BrandSwitch = ({ size = 1, ...props }: BrandSwitchProps) => {
  const { background, icon } = useTheme().semantic;
  // Browsers have a colour of their own for the thumb of a switch that is on.
  const inBrowsers = { activeThumbColor: icon.white };
  return (
    <Track $isOn={props.value ?? false} $size={size}>
      <Switch
        {...inBrowsers}
        {...props}
        trackColor={{ false: background.textField.primary, true: background.primary }}
        thumbColor={icon.white}
      />
    </Track>
  );
};

const Track = styled.View<{ $isOn: boolean; $size: number }>(
  ({ theme: { semantic }, $isOn, $size }) => ({
    borderWidth: 1,
    borderColor: $isOn ? semantic.icon.primary : semantic.border.secondary,
    borderRadius: 20,
    transform: [{ scale: $size }],
  }),
);
