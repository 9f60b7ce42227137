import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { QorbCouponType, QorbsEventType } from '@/config/qorbs';
import { ServiceTime } from '@/model/ServiceTime';
import { onReturnToForeground } from '@/platform/appState';
import type { CouponRecord } from '../CouponRecord';
import { addEventToDelayedSending } from '../couponEvents';
import { useQorbsCoupons } from '../useQorbsCoupons';

const SURFACED_AFTER_MS = 1000;

const reportSurfaced = ({ id, type, ticketId, customerId }: CouponRecord) => {
  const event =
    type === QorbCouponType.BACKUP
      ? QorbsEventType.BACKUP_COUPON_SURFACED
      : QorbsEventType.PRIMARY_COUPON_SURFACED;
  const createdDate = new ServiceTime().formatISOForAPI();
  addEventToDelayedSending([{ couponId: id, event, createdDate }], ticketId, customerId);
};

/** The coupon that stands for a ticket now. Once there is one it stays until a new one replaces it. */
export const useShownCoupon = (ticketId: CouponRecord['ticketId']) => {
  const { getCouponByTicketId, generateNewPrimaryCouponByTicketId, isLoading } = useQorbsCoupons();
  const [coupon, setCoupon] = useState<CouponRecord>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isRenewing, setIsRenewing] = useState(false);

  const take = (found?: CouponRecord | null) => {
    setHasFailed(!found);
    if (found) {
      setCoupon(found);
    }
    return Boolean(found);
  };

  const lookUp = useEffectEvent(async () => take(await getCouponByTicketId(ticketId)));
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a coupon can run out while another screen or app covers it.
  useEffect(() => {
    lookUp();
    return onReturnToForeground(() => {
      lookUp();
    });
  }, [isFocused]);

  const lastSurfaced = useRef<CouponRecord['id']>(undefined);
  useEffect(() => {
    if (coupon && !isLoading && !isRenewing && coupon.id !== lastSurfaced.current) {
      lastSurfaced.current = coupon.id;
      // Counts as shown even when the customer closes it sooner.
      setTimeout(() => reportSurfaced(coupon), SURFACED_AFTER_MS);
    }
  }, [coupon, isLoading, isRenewing]);

  /** Resolves with whether there is a new coupon. */
  const renew = async () => {
    setIsRenewing(true);
    const isRenewed = take(await generateNewPrimaryCouponByTicketId(ticketId));
    setIsRenewing(false);
    return isRenewed;
  };

  return { coupon, renew, isRenewing, hasFailed: hasFailed && !isLoading };
};
