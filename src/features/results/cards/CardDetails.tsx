/*
 * Puts the facts of a journey in a wrapping row, with a button for the fare at the right. The
 * facts are hidden from screen readers and let touches through to what lies behind them, so the
 * fare button is the only part here that reacts. Whatever the facts say has to be spoken by some
 * other element.
 */
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Service } from '@/model/journeyPlan/Service';
import { InfoCircle } from '@/theme/icons/alerts';
import { Fast, Overtaken } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { JourneyTimeDelays } from './JourneyTimeDelays';
import { ServiceWarnings } from './ServiceWarnings';

interface CardDetailsProps {
  service: Service;
  isFastest: boolean;
  /** Undefined if the service cannot be booked. */
  fareName?: string;
  onFarePress: () => void;
}

/** The platform, the duration and the fare. */
export const CardDetails = ({ service, isFastest, fareName, onFarePress }: CardDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { journey } = service;
  // Undefined without a first leg or an origin entry in it; `isPlatformAvailable` then tells the
  // message that there is no platform to name.
  const platform = journey.getFirstLeg()?.origin[0]?.platform;
  // A missing duration ends up as "0m". Hours are written only above zero: 1 hour 5 minutes gives
  // "1h 5m", 45 minutes give "45m".
  const { hours = 0, minutes = 0 } = journey.getTripDuration() ?? {};

  return (
    <Row>
      <Facts aria-hidden>
        <SmallText>
          {formatMessage('planScreen.booking.journey.platform', {
            platform,
            isPlatformAvailable: Boolean(platform),
          })}
        </SmallText>
        <ServiceWarnings hasBusReplacement={journey.hasBusReplacement()} />
        <Line $isWide={service.isCancelled()}>
          <JourneyTimeDelays service={service} />
          {journey.isOvertaken && <Overtaken width={18} height={18} />}
          {isFastest && <Fast width={18} height={18} />}
          <SmallText>
            <Duration $isFastest={isFastest}>
              {`${hours > 0 ? `${hours}h ` : ''}${minutes}m`}
            </Duration>
            {`, ${formatMessage('planScreen.booking.journey.duration', { changes: journey.changes })}`}
          </SmallText>
        </Line>
      </Facts>
      {fareName !== undefined && (
        <FareName
          role="button"
          aria-label={formatMessage('planScreen.booking.journey.fare.moreInfo.sr', {
            name: fareName,
          })}
          hitSlop={5}
          onPress={onFarePress}
        >
          <Name>{fareName}</Name>
          <InfoCircle width={18} height={18} />
        </FareName>
      )}
    </Row>
  );
};

/**
 * With `box-none` the row itself ignores touches, but the fare button inside still gets them.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  rowGap: theme.margins.xs1,
  marginTop: theme.margins.sm,
  pointerEvents: 'box-none',
}));

/**
 * Unlike `box-none`, `none` covers the children as well, so nothing that needs a press can be
 * placed in here.
 */
const Facts = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  rowGap: theme.margins.xxs2,
  pointerEvents: 'none',
}));

/**
 * At full width the line cannot share a row with the other facts, so a cancelled service gets it
 * on a row of its own.
 */
const Line = styled.View<{ $isWide: boolean }>(({ theme, $isWide }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.xxs2,
  width: $isWide ? '100%' : undefined,
}));

const Duration = styled(BaseText)<{ $isFastest: boolean }>(({ theme, $isFastest }) => ({
  color: $isFastest ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontWeight: $isFastest ? 700 : 400,
}));

/**
 * The automatic margin takes up the free space, which keeps the button at the right edge even when
 * it wraps below the facts.
 */
const FareName = styled.Pressable(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xxs2,
  marginLeft: 'auto',
}));

const Name = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  textAlign: 'right',
}));
