import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { Flexi } from '@/config/smartcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { styled } from '@/theme/styled';

export const RemainingPasses = ({ product }: { product: SmartcardProduct }) => {
  const formatMessage = useFormatMessage();
  return (
    <Line>
      <BodyText>
        {formatMessage('ticketsScreen.product.flexi.remainingLabel')}{' '}
        <Count>
          {formatMessage('ticketsScreen.product.flexi.remainingTickets', {
            numTickets: product.remainingPasses ?? '',
            numTotal: Flexi.TOTAL_PASSES,
          })}
        </Count>
      </BodyText>
    </Line>
  );
};

const Line = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const Count = styled(BaseText)({ fontWeight: 700 });
