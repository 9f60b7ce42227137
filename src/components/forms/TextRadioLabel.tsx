import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

export const TextRadioLabel = styled(BaseText)<{ selected?: boolean; disabled?: boolean }>(
  ({ theme, disabled }) => ({
    marginRight: theme.margins.xxs,
    color: disabled ? theme.semantic.text.disabled : theme.semantic.text.primary,
  }),
);
