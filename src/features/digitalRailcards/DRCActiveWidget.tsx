import { WidgetCard } from '@/components/layout/WidgetCard';
import { getDashboard } from '@/features/home/dashboardSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { DRCItem } from './DRCItem';
import { useCustomerDRC } from './useCustomerDRC';

/** The railcards that the customer can travel with. */
export const DRCActiveWidget = () => {
  const formatMessage = useFormatMessage();
  const { showActiveDRCWidget } = useSelector(getDashboard);
  const { sortedActiveCustomersDRCs } = useCustomerDRC();
  if (!showActiveDRCWidget || sortedActiveCustomersDRCs.length === 0) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.drcActive.title')}
      srTitle={formatMessage('homeScreen.widgets.drcActive.title.sr')}
    >
      {sortedActiveCustomersDRCs.map((railcard) => (
        <DRCItem key={railcard.id} railcard={railcard} />
      ))}
    </WidgetCard>
  );
};
