import { memo } from 'react';
import { BadgePill, type BadgeProps } from './BadgePill';

type LegacyBadgeProps = BadgeProps & { backgroundColor?: string; color?: string };

/** A badge in the caller's colours; its text is 4 points smaller than `fontSize`. */
export const LegacyBadge = memo(
  ({ backgroundColor = '#f00', color = '#fff', ...props }: LegacyBadgeProps) => {
    const { size = 20, fontSize = size } = props;
    return (
      <BadgePill
        {...props}
        fontSize={fontSize - 4}
        backgroundColor={backgroundColor}
        color={color}
      />
    );
  },
);
