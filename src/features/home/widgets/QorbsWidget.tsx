import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { WidgetCard } from '@/components/layout/WidgetCard';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { useQorbs } from '@/features/tickets/useQorbs';
import { useQorbsCoupons } from '@/features/tickets/useQorbsCoupons';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { getDashboard } from '../dashboardSlice';
import { QorbItem } from './QorbItem';

/** The barcode tickets that this phone can show now. Those it holds wait for no network. */
export const QorbsWidget = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { showQorbsWidget } = useSelector(getDashboard);
  // The last pass of a ticket may end while Home stays open.
  useRedrawAfterAMinute();
  const { qorbsForWidget } = useQorbs(customerId, useIsFocused());
  const { storeQorbImage } = useQorbsCoupons();
  useFocusEffect(
    useCallback(() => {
      storeQorbImage();
    }, [storeQorbImage]),
  );
  if (!showQorbsWidget || qorbsForWidget.length === 0) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('configureHomeScreen.widget.qorbs.label')}
      testId="QorbsWidget"
      isDivided={false}
    >
      {qorbsForWidget.map((qorb) => (
        <QorbItem key={qorb.id} item={qorb} />
      ))}
    </WidgetCard>
  );
};
