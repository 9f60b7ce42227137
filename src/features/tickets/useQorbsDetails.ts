import { useReducer } from 'react';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { QorbExpireStatus } from '@/config/qorbs';
import { JPResultsType } from '@/config/seasonTickets';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { getQorbType } from './getQorbType';
import { isFlexiPassRunning } from './qorbOrder';
import { getQorbExpireStatus, isQorbDelayRepayAvailable, isQorbExpiringSoon } from './qorbStatus';

/** The background of the badge and its text colour. */
const getBadgeColours = (
  { semantic: { background, text } }: Theme,
  status: QorbExpireStatus,
): readonly [string, string] => {
  const colours: Readonly<Record<QorbExpireStatus, readonly [string, string]>> = {
    [QorbExpireStatus.EXPIRING_SOON]: [background.badge.notice, text.noticeBold],
    [QorbExpireStatus.EXPIRED]: [background.badge.negative, text.negativeBold],
    [QorbExpireStatus.REFUNDED]: [background.badge.info, text.infoBold],
    [QorbExpireStatus.AMENDED]: [background.banner.info, text.secondary],
    [QorbExpireStatus.NOT_READY]: [background.badge.positive, text.secondary],
    [QorbExpireStatus.ACTIVE]: [background.badge.positive, text.positiveBold],
    [QorbExpireStatus.ALL_FLEXI_PASSES_USED]: [background.banner.info, text.primary],
  };
  return colours[status];
};

/** A Qorb ticket with what the screens show about it. */
export const useQorbsDetails = (qorb: QorbRecord) => {
  const theme = useTheme();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useRedrawAfterAMinute();
  const isFlexiActivated = isFlexiPassRunning(qorb);

  /** Looks again: a pass can end while the screen stays open. */
  const getIsFlexiActivated = () => {
    redraw();
    return isFlexiPassRunning(qorb);
  };

  const ticketTypeName = getQorbType(qorb);
  const qorbExpireStatus = getQorbExpireStatus(qorb, isFlexiActivated);
  const [badgeColor, badgeTextColor] = getBadgeColours(theme, qorbExpireStatus);
  return {
    ...qorb,
    ticketTypeName,
    isExpiringSoon: isQorbExpiringSoon(qorb),
    qorbExpireStatus,
    badgeColor,
    badgeTextColor,
    isRoversAndRangers: ticketTypeName === JPResultsType.RS,
    isFlexiActivated,
    isDelayRepayAvailable: isQorbDelayRepayAvailable(qorb),
    getIsFlexiActivated,
  };
};
