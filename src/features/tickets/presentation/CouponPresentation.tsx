/*
 * Shows the current coupon of a ticket as a card, with a row below it that asks for a fresh one.
 * The ticket and its name come in the route; useShownCoupon supplies the coupon for the ticket's
 * id, and its renew function is handed on to useCouponRefresh, whose refresh the row calls. Until
 * a coupon is there, and again during a renewal, the frame holds a loading sign or a failure
 * notice in place of the card. The holder's photo is read separately from local storage.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ActivityIndicator, Pressable } from 'react-native';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useBlockedScreenshots } from '@/services/screen/useBlockedScreenshots';
import { Warning } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { QRScan } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getQorbImageFromLocalStorage } from '../couponKeeping';
import { CouponCard } from './CouponCard';
import { CouponFrame } from './CouponFrame';
import { InformationControl } from './InformationControl';
import type { CouponParameters } from './presentationParameters';
import { scaled, TicketText } from './ticketFace';
import { useCouponRefresh } from './useCouponRefresh';
import { useShownCoupon } from './useShownCoupon';
import { useTicketEnd } from './useTicketEnd';

interface CouponPresentationProps {
  route: { params: CouponParameters };
}

/** A Qorb ticket for the gate or for staff. */
export const CouponPresentation = ({ route }: CouponPresentationProps) => {
  const { ticket, ticketTypeName } = route.params;
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { environmentType } = useConfig();
  const { couponBackground, couponBackgroundStage } = useTheme().tickets;
  const { coupon, renew, isRenewing, hasFailed } = useShownCoupon(ticket.id);
  const { refresh, isChecking } = useCouponRefresh(coupon, renew);
  const photo = useHolderPhoto();
  // This hook and the next run before the early return, since React needs the same hooks in the
  // same order on each render; so they are also called while the coupon is still loading.
  useTicketEnd(ticket.id);
  useBlockedScreenshots(Routes.QORB_COUPON_PRESENTATION);

  // A renewal hides even a coupon that is already there, so the old one is not shown meanwhile. A
  // failure matters only inside this branch: with a coupon at hand and no renewal running, the
  // card stays up.
  if (!coupon || isRenewing) {
    return (
      <CouponFrame title={ticketTypeName}>
        {hasFailed ? <Failure /> : <ScreenLoading />}
      </CouponFrame>
    );
  }
  return (
    <CouponFrame title={ticketTypeName}>
      <CouponCard
        {...{ ticket, ticketTypeName, coupon }}
        color={environmentType === 'PROD' ? couponBackground : couponBackgroundStage}
        photo={ticket.isFlexi ? undefined : photo}
        above={
          <Information>
            <InformationControl
              onPress={() => navigation.navigate(Routes.TICKET_DETAILS, { ticket })}
            />
          </Information>
        }
      />
      <RefreshRow role="button" hitSlop={15} disabled={isChecking} onPress={refresh}>
        {isChecking ? (
          <ActivityIndicator aria-hidden size={scaled(24)} color="#000" />
        ) : (
          <QRScan width={scaled(24)} height={scaled(24)} color="#000" />
        )}
        <RefreshText>{formatMessage('qorbs.coupon.info')}</RefreshText>
        <Caret width={scaled(24)} height={scaled(24)} color="#000" />
      </RefreshRow>
    </CouponFrame>
  );
};

/**
 * The card can be drawn before the photo is there, as the state changes only once the promise
 * resolves.
 */
const useHolderPhoto = () => {
  const [photo, setPhoto] = useState('');
  useFocusEffect(
    useCallback(() => {
      // Read on each focus and not just on mounting, so a photo stored while another screen was in
      // front appears on return. The empty dependencies of useCallback keep the effect from
      // running again on each render.
      getQorbImageFromLocalStorage().then((stored) => setPhoto(stored || ''));
    }, []),
  );
  return photo;
};

const Failure = () => {
  const formatMessage = useFormatMessage();
  return (
    <Notice>
      <Warning width={scaled(60)} height={scaled(60)} color="#000" />
      <NoticeText>{formatMessage('qorbs.coupon.warning')}</NoticeText>
    </Notice>
  );
};

const Information = styled.View({ position: 'absolute', top: scaled(12), right: scaled(12) });

const RefreshRow = styled(Pressable)({
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaled(10),
  paddingVertical: scaled(6),
});

const RefreshText = styled(TicketText)({ flex: 1 });

const Notice = styled.View({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: scaled(16),
});

const NoticeText = styled(TicketText)({ fontSize: scaled(18), textAlign: 'center' });
