import { styled } from '@/theme/styled';

export const FlexBlock = styled.View<{ flexSize?: number }>(({ flexSize }) => ({
  flex: flexSize || 1,
}));
