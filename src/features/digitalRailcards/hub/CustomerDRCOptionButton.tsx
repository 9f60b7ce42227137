import { ActivityIndicator } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface CustomerDRCOptionButtonProps {
  title: string;
  color: string;
  isLoading?: boolean;
  onPress: () => void;
  testId: string;
}

/** A button in the colours of a railcard. */
export const CustomerDRCOptionButton = ({
  title,
  color,
  isLoading = false,
  onPress,
  testId,
}: CustomerDRCOptionButtonProps) => (
  <Button
    role="button"
    aria-label={title}
    aria-busy={isLoading}
    disabled={isLoading}
    hitSlop={{ top: 5, bottom: 5 }}
    onPress={onPress}
    testID={testId}
    style={{ borderColor: color }}
  >
    <Title $color={color}>{title}</Title>
    {isLoading ? (
      <ActivityIndicator size={12} color={color} />
    ) : (
      <Caret width={12} height={12} color={color} />
    )}
  </Button>
);

const Button = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'center',
  justifyContent: 'space-between',
  width: 245,
  maxWidth: '100%',
  minHeight: 34,
  paddingHorizontal: theme.paddings.sm,
  borderWidth: 1,
  borderRadius: theme.semantic.radius.s,
}));

const Title = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  flexShrink: 1,
  color: $color,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));
