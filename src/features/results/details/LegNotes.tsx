import { Collapsible } from '@/components/tabs/Collapsible';
import { BaseText } from '@/components/text/BaseText';
import { ServiceMode, TransitModes } from '@/config/journeys';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Leg } from '@/model/journeyPlan/Leg';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getLegMode } from './serviceIcon';

/** Keyed by the planner's transport mode in capitals. */
const notes: Readonly<Record<string, MessageId | undefined>> = {
  [ServiceMode.FERRY]: 'commonJourneyDetails.leg.ferry',
  [ServiceMode.METRO]: 'commonJourneyDetails.leg.metro',
  [TransitModes.REPLACEMENT_BUS.toUpperCase()]: 'commonJourneyDetails.leg.busReplacement',
  [ServiceMode.SCHEDULED_BUS]: 'commonJourneyDetails.leg.bus',
  [ServiceMode.BUS]: 'commonJourneyDetails.leg.bus',
};

interface LegNotesProps {
  leg: Leg;
  onCallingPointsPress: () => void;
}

/** The operator, the calling points and notes for the passenger. */
export const LegNotes = ({ leg, onCallingPointsPress }: LegNotesProps) => {
  const formatMessage = useFormatMessage();
  const { title } = useTheme().semantic.text;
  const { serviceDetails, undergroundTravelInformation = [] } = leg;
  const mode = getLegMode(leg)?.toUpperCase() ?? '';
  const note = notes[mode];
  const operator = mode === ServiceMode.SCHEDULED_BUS ? undefined : serviceDetails?.toc?.name;
  const hasCallingPoints =
    mode === ServiceMode.TRAIN || serviceDetails?.mode === TransitModes.REPLACEMENT_BUS;
  const callingPoints = formatMessage('commonJourneyDetails.leg.callingPointsLink');
  const underground = formatMessage('commonJourneyDetails.leg.underground');

  return (
    <Notes>
      {hasCallingPoints && (
        <Link role="link" aria-label={callingPoints} hitSlop={10} onPress={onCallingPointsPress}>
          <LinkText>{callingPoints}</LinkText>
        </Link>
      )}
      {operator && <Text>{operator}</Text>}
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
            <Text>{way}</Text>
          </Collapsible>
        ) : (
          <Text key="underground">{underground}</Text>
        ),
      )}
      {note && <Text>{formatMessage(note)}</Text>}
    </Notes>
  );
};

const Notes = styled.View(({ theme }) => ({ flex: 1, rowGap: theme.margins.xxs2 }));

const Link = styled.Pressable({ alignSelf: 'flex-start' });

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));
