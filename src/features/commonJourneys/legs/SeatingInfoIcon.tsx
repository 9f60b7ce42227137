import { useFontScale } from '@/components/text/useFontScale';
import type { TsaInfoKey } from '@/config/liveBoards';
import { seatingIcons } from './seatingIcons';

export interface IconSizeProps {
  small?: boolean;
  /** Grows with the phone's font size. */
  allowScale?: boolean;
}

interface SeatingInfoIconProps extends IconSizeProps {
  iconName: TsaInfoKey | '';
  'aria-label'?: string;
}

/** How full a train usually is. */
export const SeatingInfoIcon = ({
  iconName,
  small = false,
  allowScale = false,
  'aria-label': label,
}: SeatingInfoIconProps) => {
  const { fontScale } = useFontScale();
  const Icon = iconName && seatingIcons[iconName];
  const size = (small ? 25 : 28) * (allowScale ? fontScale : 1);
  return Icon ? <Icon width={size} height={size} aria-label={label} /> : null;
};
