import { useFormatMessage } from '@/i18n/useFormatMessage';
import { LineBlock } from './marks';
import type { LondonLine } from './requests';
import { StatusRow } from './StatusRow';
import { getLineSeverity, getWorseStatus } from './severity';

interface TubeItemProps {
  readonly line: LondonLine;
  /** False inside a control that has the label. */
  readonly accessible?: boolean;
}

export const TubeItem = ({ line, accessible = true }: TubeItemProps) => {
  const formatMessage = useFormatMessage();
  const worst = getWorseStatus(line);
  const label = accessible && {
    accessible,
    role: 'group' as const,
    'aria-label': formatMessage('homeScreen.widgets.tube.sr.line', {
      lineName: line.name,
      status: worst?.name ?? '',
    }),
  };
  return (
    <StatusRow
      {...label}
      mark={<LineBlock id={line.id} />}
      name={line.name}
      status={worst?.name}
      severity={getLineSeverity(worst?.status)}
    />
  );
};
