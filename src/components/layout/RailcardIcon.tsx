import { RailcardTypes } from '@/config/railcards';
import { Railcard, Railcard1617Saver } from '@/theme/icons/tickets';
import { useTheme } from '@/theme/ThemeProvider';

/** Railcards that are missing here get the default colour. */
const colours = {
  [RailcardTypes.DISABLED_CHILD]: 'disabled_person',
  [RailcardTypes.DISABLED_PERSON]: 'disabled_person',
  [RailcardTypes.FAMILY_FRIENDS]: 'family_friends',
  [RailcardTypes.NETWORK]: 'network',
  [RailcardTypes.SENIOR]: 'senior',
  [RailcardTypes.SIXTEEN_TWENTY_FIVE]: 'sixteen_twenty_five',
  [RailcardTypes.TWENTY_SIX_THIRTY]: 'twenty_six_thirty',
  [RailcardTypes.TWO_TOGETHER]: 'two_together',
  [RailcardTypes.VETERANS]: 'veterans',
  [RailcardTypes.JOB_CENTER_PLUS]: 'jobcenter',
  [RailcardTypes._MULTI_ICON]: 'multi',
} as const;

const isColoured = (label?: string): label is keyof typeof colours =>
  label !== undefined && Object.hasOwn(colours, label);

export const RailcardIcon = ({
  railcard,
  width = 25,
}: {
  railcard: { label?: string };
  width?: number;
}) => {
  const { railcardColor } = useTheme().planScreen;
  const { label } = railcard;
  const Icon = label === RailcardTypes.SIXTEEN_SEVENTEEN ? Railcard1617Saver : Railcard;
  const colour = isColoured(label) ? colours[label] : 'default';
  return <Icon width={width} height={width} color={railcardColor[colour]} />;
};
