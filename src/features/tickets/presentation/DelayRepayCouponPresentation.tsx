/*
 * Draws a coupon handed over ready in the route, with its price and a warning above and below it.
 * No hook here fetches or renews it, so the card gets just what the caller passed. TextsGrow wraps
 * the frame and the card, and a note under the card carries the message on screenshots.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { CameraOutline } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CouponCard } from './CouponCard';
import { CouponFrame } from './CouponFrame';
import type { DelayRepayCouponParameters } from './presentationParameters';
import { scaled, TextsGrow, TicketText } from './ticketFace';

interface DelayRepayCouponPresentationProps {
  route: { params: DelayRepayCouponParameters };
}

/** A coupon of a past day, as evidence for a claim. */
export const DelayRepayCouponPresentation = ({ route }: DelayRepayCouponPresentationProps) => {
  // Unlike CouponPresentation, which looks the coupon up by ticket id, this takes it from the
  // parameters, so the caller must already have it.
  const { ticket, ticketTypeName, coupon } = route.params;
  const formatMessage = useFormatMessage();
  const { couponBackgroundDelayRepay } = useTheme().tickets;
  return (
    <TextsGrow value={true}>
      <CouponFrame title={ticketTypeName}>
        <CouponCard
          {...{ ticket, ticketTypeName, coupon }}
          color={couponBackgroundDelayRepay}
          isFramed
          price={`£${getPriceUtil(ticket.price ?? 0)}`}
          above={<Notice>{formatMessage('qorbs.coupon.delayRepay.warning1')}</Notice>}
          below={<Notice>{formatMessage('qorbs.coupon.delayRepay.warning2')}</Notice>}
        />
        <Note>
          <CameraOutline width={scaled(24)} height={scaled(24)} color="#000" />
          <NoteText>{formatMessage('qorbs.coupon.delayRepay.screenshotAvailable')}</NoteText>
        </Note>
      </CouponFrame>
    </TextsGrow>
  );
};

const Notice = styled(TicketText)(({ theme }) => ({
  color: theme.semantic.text.notice,
  fontSize: scaled(22),
  textAlign: 'center',
}));

const NoteText = styled(BaseText)({ flex: 1, color: '#000' });

/**
 * Takes the same theme colour as the card, so a change of couponBackgroundDelayRepay alters both.
 */
const Note = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaled(10),
  padding: scaled(10),
  borderRadius: scaled(12),
  backgroundColor: theme.tickets.couponBackgroundDelayRepay,
}));
