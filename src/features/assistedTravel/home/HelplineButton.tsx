import { TouchableOpacity } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** Opens the numbers to call, from the header of the screens about assistance. */
export const HelplineButton = ({ onPress }: { onPress: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <TouchableOpacity
      role="button"
      aria-label={formatMessage('helplineButton.label.sr')}
      activeOpacity={0.6}
      hitSlop={10}
      onPress={onPress}
    >
      <Label>{formatMessage('helplineButton.label')}</Label>
    </TouchableOpacity>
  );
};

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
}));
