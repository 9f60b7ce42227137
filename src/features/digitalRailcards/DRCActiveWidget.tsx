import { BaseText } from '@/components/text/BaseText';
import { getDashboard } from '@/features/home/dashboardSlice';
import { WidgetCard } from '@/features/home/widgets/WidgetCard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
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
      {sortedActiveCustomersDRCs.map(({ id, railcardName, titleBgColor }) => (
        <Row key={id}>
          <Mark style={{ backgroundColor: titleBgColor }} />
          <Name>{railcardName}</Name>
        </Row>
      ))}
    </WidgetCard>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 44,
}));

const Mark = styled.View(({ theme }) => ({
  alignSelf: 'stretch',
  width: 8,
  borderRadius: theme.semantic.radius.xs,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
