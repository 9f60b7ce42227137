import { Screen } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { styled } from '@/theme/styled';
import { useProductStation } from '../product/ProductRoute';
import { getExpiryTime, getFlexiPassExpiry, getTimezoneDateTime } from '../productDates';
import { hasFlexiAllPassesRemaining } from '../productRules';
import { TicketRow, type TicketRowProps } from './TicketRow';

type Row = Pick<TicketRowProps, 'labelKey' | 'isDate'> & {
  readonly value?: string | number | null;
};

const hasValue = (row: Row): row is TicketRowProps => Boolean(row.value) || row.value === 0;

const getFlexiRows = (product: SmartcardProduct): readonly Row[] =>
  product.isFlexi && !hasFlexiAllPassesRemaining(product)
    ? [
        { labelKey: 'flexiPasses', value: product.remainingPasses },
        { labelKey: 'flexiActivation', value: getTimezoneDateTime(product.flexiActivation) },
        {
          labelKey: 'flexiPassExpiry',
          value: getFlexiPassExpiry(product.flexiPassExpiry, product.expiryTime),
        },
      ]
    : [];

/** All that the smartcard knows of one of its tickets. */
export const DetailedProductInfo = ({
  route,
}: {
  route: { params: { product: SmartcardProduct } };
}) => {
  const { product } = route.params;
  const formatMessage = useFormatMessage();
  const origin = useProductStation(product.originNlc);
  const destination = useProductStation(product.destinationNlc);
  const all: readonly Row[] = [
    { labelKey: 'exp', value: product.exp, isDate: true },
    { labelKey: 'removeDate', value: product.removeDate },
    { labelKey: 'productRetailer', value: product.productRetailer },
    { labelKey: 'issueDate', value: product.issueDate, isDate: true },
    { labelKey: 'expiryTime', value: getExpiryTime(product.expiryTime) },
    { labelKey: 'class', value: product.travelClass },
    { labelKey: 'validityCode', value: product.validityCode },
    { labelKey: 'validityStartDTS', value: product.validityStartDTS },
    { labelKey: 'adult', value: product.adults },
    { labelKey: 'child', value: product.children },
    { labelKey: 'concession', value: product.numConcession },
    { labelKey: 'amountPaid', value: product.priceText },
    { labelKey: 'paymentMethod', value: product.paymentMethod },
    { labelKey: 'duration', value: product.passDuration },
    { labelKey: 'routeCode', value: product.routeCode },
    ...getFlexiRows(product),
    { labelKey: 'validFrom', value: origin },
    { labelKey: 'validTo', value: destination },
  ];
  const rows = all.filter(hasValue);

  return (
    <Screen
      title={formatMessage('ticketsScreen.information.title')}
      titleSRLabel={formatMessage('ticketsScreen.information.sr.title')}
    >
      <Frame>
        {rows.map((row, index) => (
          <TicketRow key={row.labelKey} {...row} isLastRow={index === rows.length - 1} />
        ))}
      </Frame>
    </Screen>
  );
};

const Frame = styled.View(({ theme }) => ({
  paddingHorizontal: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.l,
  backgroundColor: theme.semantic.background.component,
}));
