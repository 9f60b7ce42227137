import { memo } from 'react';
import { type BadgeInputs, BadgePill } from './BadgePill';

type LegacyBadgeProps = BadgeInputs & { backgroundColor?: string; color?: string };

/** A small pill in the caller's colours; its text is 4 points smaller than asked for. */
export const LegacyBadge = memo(
  ({ backgroundColor = '#f00', color = '#fff', ...inputs }: LegacyBadgeProps) => {
    const { size = 20, fontSize = size } = inputs;
    return (
      <BadgePill
        {...inputs}
        fontSize={fontSize - 4}
        backgroundColor={backgroundColor}
        color={color}
      />
    );
  },
);
