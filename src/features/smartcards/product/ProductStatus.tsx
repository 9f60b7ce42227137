import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { styled } from '@/theme/styled';
import { isProductNotValidYet } from '../productRules';

const getStatus = (product: SmartcardProduct): MessageId | undefined => {
  if (product.isCancelled) {
    return 'ticketsScreen.product.cancelled';
  }
  if (product.isExpired) {
    return 'ticketsScreen.product.expired';
  }
  return isProductNotValidYet(product) ? 'ticketsScreen.product.notActiveYet' : undefined;
};

/** Why the ticket cannot be used now; nothing if it can. */
export const ProductStatus = ({ product }: { product: SmartcardProduct }) => {
  const formatMessage = useFormatMessage();
  const status = getStatus(product);
  return status ? (
    <Status $isOver={Boolean(product.isCancelled || product.isExpired)}>
      {formatMessage(status)}
    </Status>
  ) : null;
};

const Status = styled(BaseText)<{ $isOver: boolean }>(({ theme, $isOver }) => ({
  color: $isOver ? theme.semantic.text.disabled : theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));
