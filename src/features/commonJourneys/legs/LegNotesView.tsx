import { Collapsible } from '@/components/tabs/Collapsible';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { ServiceMode } from '@/config/journeys';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const notes: Readonly<Record<string, MessageId | undefined>> = {
  [ServiceMode.FERRY]: 'commonJourneyDetails.leg.ferry',
  [ServiceMode.METRO]: 'commonJourneyDetails.leg.metro',
  [ServiceMode.REPLACEMENT_BUS]: 'commonJourneyDetails.leg.busReplacement',
  [ServiceMode.SCHEDULED_BUS]: 'commonJourneyDetails.leg.bus',
  [ServiceMode.BUS]: 'commonJourneyDetails.leg.bus',
};

interface LegNotesViewProps {
  mode: string;
  operatorName?: string;
  /** The number of coaches. */
  length?: number;
  /** Ways through the Underground. */
  undergroundTravelInformation?: readonly string[];
  /** Without it there is no link to the calling points. */
  onCallingPointsPress?: () => void;
}

/** The operator, the calling points and notes for the passenger. */
export const LegNotesView = ({
  mode,
  operatorName,
  length,
  undergroundTravelInformation = [],
  onCallingPointsPress,
}: LegNotesViewProps) => {
  const formatMessage = useFormatMessage();
  const { title } = useTheme().semantic.text;
  const note = notes[mode];
  const callingPoints = formatMessage('commonJourneyDetails.leg.callingPointsLink');
  const underground = formatMessage('commonJourneyDetails.leg.underground');

  return (
    <Notes>
      {onCallingPointsPress && (
        <Link role="link" aria-label={callingPoints} hitSlop={10} onPress={onCallingPointsPress}>
          <LinkText>{callingPoints}</LinkText>
        </Link>
      )}
      {operatorName && mode !== ServiceMode.SCHEDULED_BUS && <SmallText>{operatorName}</SmallText>}
      {Boolean(length) && (
        <SmallText>{formatMessage('commonJourneyDetails.leg.trainLength', { length })}</SmallText>
      )}
      {undergroundTravelInformation.map((way) =>
        way ? (
          <Collapsible
            key={way}
            heading={underground}
            headingBold
            headingLabelColor={title}
            hasBorders={false}
            centerHeading={false}
            leftHeading
            leftIcon
            responsiveHeading
            transparentBackground
          >
            <SmallText>{way}</SmallText>
          </Collapsible>
        ) : (
          <SmallText key="underground">{underground}</SmallText>
        ),
      )}
      {note && <SmallText>{formatMessage(note)}</SmallText>}
    </Notes>
  );
};

const Notes = styled.View(({ theme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  rowGap: theme.margins.xxs2,
}));

const Link = styled.Pressable({ alignSelf: 'flex-start' });

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
