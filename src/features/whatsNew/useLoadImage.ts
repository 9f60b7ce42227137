/*
 * Downloads a picture as a data URL and keeps it together with the address it came from.
 */
import { useEffect, useState } from 'react';
import { httpClient } from '@/platform/httpClient';
import { toDataUrl } from '@/services/files/readPicture';

const download = async (address: string) => {
  const { data } = await httpClient.get<Blob>(address, { responseType: 'blob' });
  return toDataUrl(data);
};

/** Downloads a picture. Returns an empty string until it is there, or if that fails. */
export const useLoadImage = (address?: string) => {
  const [loaded, setLoaded] = useState({ address: '', imageBase64: '' });

  useEffect(() => {
    if (!address) {
      return;
    }
    let isWanted = true;
    download(address)
      .catch(() => '')
      .then((imageBase64) => {
        // Drops a result that arrives after the address has changed or the component has gone.
        if (isWanted) {
          setLoaded({ address, imageBase64 });
        }
      });
    return () => {
      isWanted = false;
    };
  }, [address]);

  // Comparing addresses makes a new one count as loading in the very render that brings it, so the
  // previous picture is not returned for it.
  const isLoaded = !address || loaded.address === address;
  return { loading: !isLoaded, imageBase64: address && isLoaded ? loaded.imageBase64 : '' };
};
