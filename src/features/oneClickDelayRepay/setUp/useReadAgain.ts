import { useSWRConfig } from 'swr';
import { useSession } from '@/services/session/useSession';

/** For whoever has left the form before its answer came: the home page then shows what is stored now. */
export const useReadAgain = () => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  return () => {
    mutate((key) => Array.isArray(key) && key[1] === customerId).catch(() => {});
  };
};
