import type { PropsWithChildren } from 'react';
import { FlatList } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { Voucher } from '../vouchers/Voucher';
import { CardTitle, EmptyListWrapper, ErrorPanel, LoadingSkeleton } from './listStates';
import { useGetUserVouchers } from './useSavedMeans';
import { VoucherItem } from './VoucherItem';

const texts = 'menuScreen.paymentAndVoucherScreen.vouchers';

/** The customer's eVouchers. What is above them on the screen scrolls with them. */
export const VouchersList = ({ children }: PropsWithChildren) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { data, error, isLoading, isValidating, mutate } = useGetUserVouchers(customerId);
  const vouchers = error || !data ? [] : data;

  const renderState = () => {
    if (isLoading || (!data && !error)) {
      return <LoadingSkeleton numberOfItems={1} />;
    }
    return error ? (
      <ErrorPanel
        titleText={formatMessage(`${texts}.loadingVouchersNetworkError.title`)}
        description={formatMessage(`${texts}.loadingVouchersNetworkError.description`)}
        actionTestID="voucher_error"
        isLoading={isValidating}
        onPress={() => mutate()}
      />
    ) : (
      <EmptyListWrapper testID="vouchers_empty_list">
        <CardTitle>{formatMessage(`${texts}.noVouchers.title`)}</CardTitle>
      </EmptyListWrapper>
    );
  };

  return (
    <List
      data={vouchers}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <>
          {children}
          {vouchers.length > 0 && (
            <VoucherItem
              property={formatMessage(`${texts}.expiryDate`)}
              value={formatMessage(`${texts}.amount`)}
              isHeading
              testID="voucher_header"
            />
          )}
        </>
      }
      renderItem={({ item }) => (
        <VoucherItem
          property={item.convertedIntoUIFormatExpirationDate}
          value={`£${item.parsedAmount}`}
          hasBorder
          testID="voucher_item"
        />
      )}
      ListEmptyComponent={renderState()}
      ListFooterComponent={
        vouchers.length > 0 ? (
          <VoucherItem
            property=""
            value={formatMessage(`${texts}.totalSum`, {
              amount: Voucher.getTotalVouchersAmount(vouchers).toFixed(2),
            })}
            isBold
            testID="voucher_total"
          />
        ) : null
      }
    />
  );
};

const List = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingBottom: theme.paddings.xxl },
}))(({ theme }) => ({ flex: 1, backgroundColor: theme.semantic.background.app }));
