import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import useSWR from 'swr';
import { Config } from '@/config/Config';
import { OrderDeliveryType } from '@/config/orders';
import { useCustomerProfile } from '@/features/account/useCustomerProfile';
import { getSmartcard } from '@/features/smartcards/requests';
import { getQorbsImage } from '@/features/tickets/getQorbsImage';
import { isRefused } from '@/services/gateway/gatewayError';
import { useSession } from '@/services/session/useSession';
import type { DeliveryOption } from './DeliveryOption';
import { getQorbPhotocard } from './qorb/requests';
import { fetchPhotocardsTemp } from './requests';

/** Most customers have no mobile ticket yet, so a refusal is not followed by another try. */
const refusalMeansNone = {
  shouldRetryOnError: (failure: unknown) => !isRefused(failure),
};

/** What the cards need to know about the signed-in customer. Nothing is read for a guest. */
export const useDeliveryCustomer = (options: readonly DeliveryOption[]) => {
  const { customerId } = useSession();

  const isOffered = (kind: OrderDeliveryType) =>
    options.some(({ internalName }) => internalName === kind);
  const keyFor = <Name extends string>(name: Name, kind: OrderDeliveryType) =>
    customerId && isOffered(kind) ? ([name, customerId] as const) : null;

  const photocards = useSWR(keyFor('photocards', OrderDeliveryType.STATION), ([, id]) =>
    fetchPhotocardsTemp(id),
  );
  const { customerProfile: customer, ...profile } = useCustomerProfile(
    customerId,
    isOffered(OrderDeliveryType.SMARTCARD),
  );
  const smartcard = useSWR(
    customerId && customer?.smartcardRegistered ? (['getSmartcard', customerId] as const) : null,
    ([, id]) => getSmartcard(id),
  );
  const qorbImage = useSWR(
    keyFor('qorbsImage', OrderDeliveryType.QORB),
    ([, id]) => getQorbsImage(id),
    refusalMeansNone,
  );
  const qorbPhotocard = useSWR(
    keyFor('qorbPhotocard', OrderDeliveryType.QORB),
    ([, id]) => getQorbPhotocard(id, Config.delayRepayTOCService ?? ''),
    refusalMeansNone,
  );

  // A registration on the way to the payment changes the profile, a purchase the photocard.
  const { mutate: readProfile } = profile;
  const { mutate: readQorbPhotocard } = qorbPhotocard;
  useFocusEffect(
    useCallback(() => {
      readProfile();
      readQorbPhotocard();
    }, [readProfile, readQorbPhotocard]),
  );

  const isSmartcardOffered = customerId !== null && isOffered(OrderDeliveryType.SMARTCARD);
  const isProfileLoading = profile.loading && isSmartcardOffered;
  const isLoading =
    isProfileLoading ||
    [photocards, smartcard, qorbImage, qorbPhotocard].some((read) => read.isLoading && !read.error);
  return {
    photocards: photocards.data,
    customer,
    customerSmartcard: smartcard.data,
    qorbImage: qorbImage.data ?? undefined,
    qorbPhotocard: qorbPhotocard.data,
    isLoading,
    /**
     * Whether it is unknown if the tickets can be loaded onto the customer's smartcard. What was read once holds
     * when a later reading fails.
     */
    isSmartcardUnknown:
      isSmartcardOffered && (!customer || (!smartcard.data && Boolean(smartcard.error))),
    readSmartcardAgain: () => {
      readProfile();
      smartcard.mutate();
    },
  };
};
