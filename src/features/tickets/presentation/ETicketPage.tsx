/*
 * Draws one e-ticket as a card: date and direction on top, then stations, type, route and
 * validity, a seat row if there are seats, and the barcode at the foot. describeETicket first
 * relates the e-ticket to the fares, and its result supplies the fare, the ticket, the direction
 * and the journey; the stations, route and barcode come from the e-ticket itself. The same data
 * also makes one spoken label for the whole card. When a screen reader is on, activating the card
 * does what the information control does for touch.
 */
import { type Ref, useMemo } from 'react';
import type { View } from 'react-native';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { ArrowShort } from '@/theme/icons/controls';
import { DRCCircleLogo } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ETicket } from '../ETicket';
import { BarcodeBox } from './BarcodeBox';
import { describeETicket } from './describeETicket';
import { ETicketReservation } from './ETicketReservation';
import { Field } from './Field';
import { InformationControl } from './InformationControl';
import { getPrintedCode, StationCodes } from './StationCodes';
import { scaled, TicketRow, TicketText } from './ticketFace';

const DATE = 'd LLL y';

interface ETicketPageProps {
  ref?: Ref<View>;
  eTicket: ETicket;
  fares: readonly FareOrder[];
  /** Counted from 0. */
  index: number;
  total: number;
  isScreenReaderEnabled: boolean;
  onInformationPress: () => void;
}

/** An e-ticket, drawn like a printed ticket. For a screen reader it is one element. */
export const ETicketPage = ({
  ref,
  eTicket,
  fares,
  index,
  total,
  isScreenReaderEnabled,
  onInformationPress,
}: ETicketPageProps) => {
  const formatMessage = useFormatMessage();
  const { environmentType } = useConfig();
  const { eTicketBackground, couponBackgroundStage } = useTheme().tickets;
  // Kept until the e-ticket or the fares change, so a mere re-render, as on a change of page, does
  // not work it out again.
  const described = useMemo(() => describeETicket(eTicket, fares), [eTicket, fares]);
  // Comes after the hooks, which must run on each render. The pager still keeps a full page width
  // for an e-ticket that cannot be described, so the other pages stay in their places.
  if (!described) {
    return null;
  }
  const { fare, ticket, isOutward, journey, seatedLegs } = described;
  const { origin, destination, route, barcode, utn } = eTicket;
  const ticketType = fare.ticketTypeCode?.name;
  const isFirstClass = fare.isFirstClass();
  const departure = fare.getDepartureTime() ?? fare.outwardJourney?.validFrom;
  // Put straight in front of the codes with no space added, so the message has to bring its own
  // separator, as in "Out: TON - AFK". A fare that is not a return gets no direction.
  const direction = fare.isReturn() ? formatMessage(isOutward ? 'tickets.out' : 'tickets.ret') : '';
  // A station without a printed code is dropped before joining, so that no loose dash is left:
  // "TON - AFK" with both, "TON" with one.
  const codes = [origin, destination].map(getPrintedCode).filter(Boolean).join(' - ');
  const heading = `${direction}${codes}`;
  const label = formatMessage('tickets.eticket.sr', {
    index: index + 1,
    total,
    hasMultipleTickets: total > 1,
    departureDate: journey?.validTo?.customFormatLongDate('cccc, d LLL y'),
    origin: origin?.name,
    destination: destination?.name,
    ticketType,
    isFirstClass,
  });
  // As one element the card hides its inner information button from the reader, so the activate
  // action stands in for it. With the reader off this is false, and spreading false adds no props.
  const spoken = isScreenReaderEnabled && {
    accessibilityRole: 'adjustable' as const,
    accessibilityLiveRegion: 'polite' as const,
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: onInformationPress,
  };

  // In React Native role takes precedence over accessibilityRole, so it is left undefined while
  // the reader is on and "adjustable" can apply.
  return (
    <Card
      ref={ref}
      accessible
      accessibilityLabel={label}
      role={isScreenReaderEnabled ? undefined : 'group'}
      {...spoken}
      $color={environmentType === 'PROD' ? eTicketBackground : couponBackgroundStage}
    >
      <Fields>
        <TicketRow>
          <DRCCircleLogo width={scaled(36)} height={scaled(36)} />
          <DepartureDate>{departure?.customFormatLongDate(DATE)}</DepartureDate>
          <TicketText allowFontScaling>{heading}</TicketText>
        </TicketRow>
        <TicketRow>
          <Station>{origin?.name}</Station>
          <RightStation>{destination?.name}</RightStation>
        </TicketRow>
        <StationCodes
          {...{ origin, destination }}
          size={38}
          arrow={<ArrowShort width={scaled(38)} height={scaled(38)} color="#000" />}
        />
        <TopRow>
          <Field label={formatMessage('tickets.coupon.ticketType')}>
            {formatMessage('tickets.coupon.ticketTypeDetails', { ticketType, isFirstClass })}
          </Field>
          <Field align="right" label={formatMessage('tickets.coupon.route')}>
            {route}
          </Field>
        </TopRow>
        <TopRow>
          <Field
            label={formatMessage(ticket.adults > 0 ? 'qorbs.coupon.adult' : 'qorbs.coupon.child')}
          >
            {ticket.railcard?.name || '-'}
          </Field>
          <Field align="right" label={formatMessage('tickets.coupon.ticketValidUntil')}>
            {journey?.validTo?.customFormatLongDate(DATE)}
          </Field>
        </TopRow>
        {seatedLegs.length > 0 && (
          <ETicketReservation eTicket={eTicket} hasSeveralSeats={seatedLegs.length > 1} />
        )}
      </Fields>
      <BarcodePanel>
        <BarcodeBox barcode={barcode} utn={utn} />
      </BarcodePanel>
      <Information>
        <InformationControl onPress={onInformationPress} />
      </Information>
      <Hole $side="left" />
      <Hole $side="right" />
    </Card>
  );
};

/**
 * Hiding the overflow cuts off the outer part of each Hole, which turns the circles into notches
 * in the card's sides.
 */
const Card = styled.View<{ $color: string }>(({ $color }) => ({
  flex: 1,
  borderRadius: scaled(12),
  overflow: 'hidden',
  backgroundColor: $color,
}));

const Fields = styled.View({ flex: 1, justifyContent: 'space-between', padding: scaled(16) });

const DepartureDate = styled(TicketText)({ flex: 1 });

const Station = styled(TicketText).attrs(() => ({ numberOfLines: 1 }))({
  flex: 1,
  textTransform: 'uppercase',
});

const RightStation = styled(Station)({ textAlign: 'right' });

/**
 * Aligned at the top so that the labels stay level when one value wraps to more lines than its
 * neighbour.
 */
const TopRow = styled(TicketRow)({ alignItems: 'flex-start' });

const BarcodePanel = styled.View(({ theme }) => ({ backgroundColor: theme.colors.white }));

const Information = styled.View({ position: 'absolute', right: scaled(12), bottom: scaled(12) });

const HOLE_SIZE = scaled(14);

/** Half of it lies beyond the card's edge. */
const Hole = styled.View<{ $side: 'left' | 'right' }>(({ theme, $side }) => ({
  position: 'absolute',
  top: scaled(80),
  [$side]: -HOLE_SIZE / 2,
  width: HOLE_SIZE,
  height: HOLE_SIZE,
  borderRadius: HOLE_SIZE / 2,
  backgroundColor: theme.colors.white,
}));
