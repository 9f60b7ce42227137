import { useCallback, useRef, useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { isRecord } from '@/model/build';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { getPostcodeLookup, type PostcodeAddress } from './postcodeLookup';

export interface PostcodeSearch {
  readonly addresses: readonly PostcodeAddress[];
  readonly searching: boolean;
  /** The end of a message id under "api.error.". */
  readonly errorMessage?: APIErrorMessage;
}

const initialState: PostcodeSearch = { addresses: [], searching: false };

const readFailure = (failure: unknown): APIErrorMessage => {
  if (!isRecord(failure) || !failure.response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  const isRefused =
    isApiGatewayError(failure) && [200, 400, 404].includes(failure.response?.status ?? 0);
  return isRefused ? APIErrorMessage.INVALID_POSTCODE : APIErrorMessage.UNKNOWN;
};

const search = async (postcode: string): Promise<PostcodeSearch> => {
  try {
    const addresses = await getPostcodeLookup(postcode);
    return addresses.length > 0
      ? { addresses, searching: false }
      : { ...initialState, errorMessage: APIErrorMessage.INVALID_POSTCODE };
  } catch (failure) {
    return { ...initialState, errorMessage: readFailure(failure) };
  }
};

/**
 * Looks up the addresses at a postcode. `searchPostcode` never rejects. It resolves with true once the state
 * holds its result, or with false if a later search or a reset has taken its place.
 */
export const useSearchPostcode = () => {
  const [state, setState] = useState(initialState);
  const latest = useRef(0);

  const searchPostcode = useCallback(async (postcode: string) => {
    latest.current += 1;
    const own = latest.current;
    setState({ ...initialState, searching: true });
    const outcome = await search(postcode);
    const isLatest = own === latest.current;
    if (isLatest) {
      setState(outcome);
    }
    return isLatest;
  }, []);

  const resetToDefault = useCallback(() => {
    latest.current += 1;
    setState(initialState);
  }, []);

  return { state, searchPostcode, resetToDefault };
};
