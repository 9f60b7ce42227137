import { Animated } from 'react-native';
import { useOpenness } from '@/components/tabs/useOpenness';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface ToggleBarProps {
  label: string;
  isOpen: boolean;
  onPress: () => void;
}

/** Opens and closes the list above it. */
export const ToggleBar = ({ label, isOpen, onPress }: ToggleBarProps) => {
  const { collapsibleAnimationDuration: duration } = useConfig();
  const openness = useOpenness(isOpen, duration);
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '-90deg'] });

  return (
    <Bar role="button" aria-label={label} aria-expanded={isOpen} onPress={onPress}>
      <BodyText>{label}</BodyText>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Caret width={15} height={15} />
      </Animated.View>
    </Bar>
  );
};

const Bar = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  columnGap: theme.margins.xs,
  minHeight: 44,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
}));
