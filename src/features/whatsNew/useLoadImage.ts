import { useEffect, useState } from 'react';

const readDataAddress = (picture: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(`${reader.result}`);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(picture);
  });

const download = async (address: string) => {
  const answer = await fetch(address);
  return answer.ok ? readDataAddress(await answer.blob()) : '';
};

/** Downloads a picture; one that cannot be had stays empty. */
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
        if (isWanted) {
          setLoaded({ address, imageBase64 });
        }
      });
    return () => {
      isWanted = false;
    };
  }, [address]);

  const isLoaded = !address || loaded.address === address;
  return { loading: !isLoaded, imageBase64: address && isLoaded ? loaded.imageBase64 : '' };
};
