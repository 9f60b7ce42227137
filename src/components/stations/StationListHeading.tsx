/*
 * Titles a group of stations, with the heading role so that screen reader users can jump from one
 * group to the next.
 */
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

export const StationListHeading = ({ children }: { children: string }) => (
  <Heading role="heading">{children}</Heading>
);

const Heading = styled(BaseText)(({ theme }) => ({
  paddingHorizontal: theme.paddings.md,
  paddingVertical: theme.paddings.sm,
  color: theme.semantic.text.secondary,
  backgroundColor: theme.semantic.background.picker.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 'bold',
}));
