import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { APIErrorMessage } from '@/config/apiErrors';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { useSession } from '@/services/session/useSession';
import { addFavourite, removeFavourite } from './favouriteChanges';

const limitTexts: readonly unknown[] = [
  'You have reached the maximum number of 1-Click tickets allowed',
  'You have reached the maximum number of favourite tickets allowed',
];

const getCode = ({ response }: Partial<GatewayError>) => {
  if (!response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  return limitTexts.includes(response.data)
    ? APIErrorMessage.FAVORITE_MAX_REACHED
    : APIErrorMessage.UNKNOWN;
};

/** Changes the favourites and then reloads them; the change is done when the new list is there. */
const useChange = <Input, Answer>(
  send: (customerId: number, input: Input) => Promise<Answer>,
): [change: (input: Input) => Promise<Answer | undefined>, loading: boolean] => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  const [loading, setLoading] = useState(false);

  const change = async (input: Input) => {
    if (!customerId) {
      return undefined;
    }
    setLoading(true);
    try {
      const answer = await send(customerId, input);
      await mutate(['favourites', customerId]);
      return answer;
    } catch (failure) {
      throw new VandroError(getCode(failure as GatewayError));
    } finally {
      setLoading(false);
    }
  };
  return [change, loading];
};

export const useCreateFavouriteTicket = () => {
  const [createFavouriteTicket, loading] = useChange(addFavourite);
  return { createFavouriteTicket, loading };
};

export const useDeleteFavouriteTicket = () => {
  const [removeFavouriteTicket, loading] = useChange(removeFavourite);
  return { removeFavouriteTicket, loading };
};
