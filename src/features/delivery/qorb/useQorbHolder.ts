import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import type { Order } from '@/model/order/Order';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { useSession } from '@/services/session/useSession';
import type { PhotocardDetails } from '../photocardDetails';
import { getHolderDetails, toQorbPhotocard } from './qorbHolder';
import { getQorbPhotocardNumber, patchQorbPhotocard, type QorbPhotocard } from './requests';

export type UpdateOrderWithPassengers = (
  isUpdate: boolean,
  holder: PhotocardDetails,
) => Promise<Order | undefined>;

/** The holder of the customer's mobile tickets, and how changes are saved. */
export const useQorbHolder = (
  stored: QorbPhotocard | undefined,
  updateOrderWithPassengers: UpdateOrderWithPassengers,
) => {
  const session = useSession();
  const { mutate } = useSWRConfig();
  const showFailure = useFailureAlert();
  const [holder, setHolder] = useState(() => getHolderDetails(stored?.cardHolder, session));
  const [isSaving, setIsSaving] = useState(false);
  const { customerId } = session;
  const number = getQorbPhotocardNumber(customerId ?? '', Config.delayRepayTOCService);

  const change = async (details: PhotocardDetails) => {
    try {
      const photocard = toQorbPhotocard(details, number);
      const saved = await patchQorbPhotocard(customerId ?? '', photocard);
      mutate(['qorbPhotocard', customerId], saved, { revalidate: false });
      return getHolderDetails(saved.cardHolder);
    } catch (failure) {
      const isUnanswered = isApiGatewayError(failure) && !failure.response;
      showFailure(isUnanswered ? APIErrorMessage.NETWORK_FAIL : APIErrorMessage.UNKNOWN);
      return undefined;
    }
  };

  /** The back end makes the photocard when the first order names its holder. */
  const create = async (details: PhotocardDetails) => {
    const order = await updateOrderWithPassengers(true, {
      ...details,
      photocardNumber: number,
      savePhotocard: true,
    });
    return order && details;
  };

  return {
    holder,
    isSaving,
    /** Returns the saved details, or nothing if the customer has been told why they are not saved. */
    save: async (details: PhotocardDetails) => {
      setIsSaving(true);
      const saved = await (stored ? change(details) : create(details));
      setIsSaving(false);
      if (saved) {
        setHolder(saved);
      }
      return saved;
    },
    /** The holder for the tickets of the order, whose photocard is saved already. */
    toPassenger: (details: PhotocardDetails): PhotocardDetails | undefined =>
      details.title ? { ...details, photocardNumber: number, savePhotocard: false } : undefined,
  };
};
