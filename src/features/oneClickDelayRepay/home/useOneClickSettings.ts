import { useAddresses } from '@/features/account/addresses/useAddresses';
import { useNotificationSettings } from '@/features/account/preferences/useNotificationSettings';
import { useReadInFront } from '@/features/account/useReadInFront';
import { useOCDRFavoriteJourneys } from '../regularJourneys/useOCDRFavoriteJourneys';
import { getReimbursementOneClick } from '../setUp/requests';

/** All that the back end holds for the customer's automatic claims, read on each return to the screen. */
export const useOneClickSettings = (customerId: number | null, isFocused: boolean) => {
  const notifications = useNotificationSettings(customerId, isFocused);
  const regular = useOCDRFavoriteJourneys(customerId, isFocused);
  const addresses = useAddresses(customerId, isFocused);
  const repayment = useReadInFront(
    'repayment-oneClick',
    customerId,
    isFocused,
    getReimbursementOneClick,
  );
  const reads = [notifications, regular, addresses, repayment];
  return {
    notificationSettings: notifications.notificationSettings,
    favoriteJourneys: regular.favoriteJourneys,
    /** Missing if the customer has removed it. */
    address: addresses.addresses?.find((address) => address.default === true),
    repayment: repayment.data,
    isLoading: reads.some(({ isLoading }) => isLoading),
    isError: Boolean(
      notifications.isError || regular.isError || addresses.isError || repayment.error,
    ),
  };
};
