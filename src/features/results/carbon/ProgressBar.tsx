/*
 * Draws a bar that is filled to a given percentage of its track. It is hidden from screen readers,
 * so the value must also be given as text elsewhere.
 */
import { styled } from '@/theme/styled';

export const ProgressBar = ({ percentage, color }: { percentage: number; color: string }) => (
  <Track aria-hidden>
    <Fill $percentage={percentage} $color={color} />
  </Track>
);

const Track = styled.View(({ theme }) => ({
  height: 10,
  marginTop: theme.margins.xs,
  marginHorizontal: theme.margins.xxs,
  borderRadius: 9,
  backgroundColor: theme.semantic.background.textField.primary,
  overflow: 'hidden',
}));

/**
 * The border has the colour of the track, which makes the fill look inset by 1.
 */
const Fill = styled.View<{ $percentage: number; $color: string }>(
  ({ theme, $percentage, $color }) => ({
    width: `${$percentage}%`,
    height: '100%',
    borderWidth: 1,
    borderColor: theme.semantic.background.textField.primary,
    borderRadius: 7,
    backgroundColor: $color,
  }),
);
