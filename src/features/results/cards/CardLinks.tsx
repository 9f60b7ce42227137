/*
 * Shows a button for the journey's details and, if a handler for it is passed, one for the other
 * fares. The first also signals trouble: bulletins and bus replacement are reduced to a single
 * urgency, which decides on its warning icon, colours and text weight. The second keeps the
 * neutral look whatever the urgency.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Service } from '@/model/journeyPlan/Service';
import { Warning } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getSpokenTime } from './cardLabel';

/**
 * Apart from 'none', the values double as keys into the theme's icon, banner and text colours, so
 * a new one needs colours under the same name.
 */
type Urgency = 'none' | 'notice' | 'negative';

const getUrgency = ({ journey }: Service): Urgency => {
  const severities = journey.bulletins?.map(({ severity }) => severity) ?? [];
  // The gravest case is tested first, so P3 together with P1 gives 'negative', not 'notice'.
  // Without bulletins the list is empty and only a bus replacement counts.
  if (journey.hasBusReplacement() || severities.includes('P1')) return 'negative';
  return severities.includes('P2') || severities.includes('P3') ? 'notice' : 'none';
};

interface CardLinksProps {
  service: Service;
  /**
   * Blocks and dims the other fares only; the details can still be opened.
   */
  isDisabled: boolean;
  onJourneyPress: () => void;
  /** Undefined if there are no other fares. */
  onFaresPress?: () => void;
}

/** Links to the journey's details and its other fares. */
export const CardLinks = ({
  service,
  isDisabled,
  onJourneyPress,
  onFaresPress,
}: CardLinksProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { origin } = service.journey;
  const urgency = getUrgency(service);
  // Both spoken labels carry the time and the station, because the visible texts are the same on
  // each card and would not tell a listener which service is meant.
  const names = { time: getSpokenTime(service, origin?.time), departure: origin?.station?.name };

  return (
    <Row>
      <Link
        $urgency={urgency}
        role="button"
        aria-label={formatMessage('planScreen.results.serviceCard.journeyInfo.sr', names)}
        hitSlop={4}
        onPress={onJourneyPress}
      >
        {urgency !== 'none' && <Warning width={16} height={16} color={icon[urgency]} />}
        <Label $urgency={urgency}>
          {formatMessage('planScreen.results.serviceCard.journeyInfo')}
        </Label>
        <Caret width={18} height={18} color={urgency === 'none' ? undefined : icon[urgency]} />
      </Link>
      {onFaresPress && (
        <Link
          $urgency="none"
          $isDimmed={isDisabled}
          role="button"
          disabled={isDisabled}
          aria-label={formatMessage('planScreen.results.serviceCard.otherFares.sr', names)}
          hitSlop={4}
          onPress={onFaresPress}
        >
          <Label $urgency="none">
            {formatMessage('planScreen.results.serviceCard.otherFares')}
          </Label>
          <Caret width={18} height={18} />
        </Link>
      )}
    </Row>
  );
};

/**
 * Touches between the links pass through the row, while the links keep their own.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs3,
  marginTop: theme.margins.sm,
  paddingTop: theme.paddings.sm,
  borderTopWidth: 1,
  borderColor: theme.semantic.line.primary,
  pointerEvents: 'box-none',
}));

/**
 * Both links grow from a basis of 120, so they share a row evenly and wrap when it cannot hold
 * that width twice plus the gap. `$isDimmed` changes the look alone; it is `disabled` that stops
 * the press.
 */
const Link = styled.Pressable<{ $urgency: Urgency; $isDimmed?: boolean }>(
  ({ theme, $urgency, $isDimmed }) => ({
    flexGrow: 1,
    flexBasis: 120,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.margins.xxs2,
    minHeight: 36,
    paddingHorizontal: theme.paddings.xxs2,
    borderRadius: theme.semantic.radius.s,
    backgroundColor:
      $urgency === 'none'
        ? theme.semantic.background.picker.primary
        : theme.semantic.background.banner[$urgency],
    opacity: $isDimmed ? 0.5 : 1,
  }),
);

/**
 * The theme's bold text colours have a suffix: 'notice' is looked up as `noticeBold`.
 */
const Label = styled(BaseText)<{ $urgency: Urgency }>(({ theme, $urgency }) => ({
  flexShrink: 1,
  color: $urgency === 'none' ? theme.semantic.text.primary : theme.semantic.text[`${$urgency}Bold`],
  fontSize: theme.fontSizes.sm4,
  fontWeight: $urgency === 'none' ? 400 : 700,
}));
