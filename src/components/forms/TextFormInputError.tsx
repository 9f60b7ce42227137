import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

export const TextFormInputError = styled(BaseText)(({ theme }) => ({
  padding: 5,
  color: theme.semantic.text.negative,
  fontSize: 16,
}));
