import { useEffect } from 'react';
import useSWR from 'swr';
import { Config } from '@/config/Config';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { readLive } from '@/services/liveReads';
import { useDispatch, useSelector } from '@/store/hooks';
import { cleanseHiddenMessages, getMessagesWidgetHiddenMessages } from '../messagesWidgetSlice';
import type { ServiceMessage } from '../serviceMessages';

/** The most serious first. */
const getBannerMessages = async (): Promise<readonly ServiceMessage[]> => {
  const { data } = await apiGateway.get('/banner-messages');
  return [...fields.records<ServiceMessage>(data.messages)].sort(
    (one, other) => other.severity - one.severity,
  );
};

/** The service messages, read while somebody looks. */
export const useBannerMessages = (shouldFetch = true) => {
  const dispatch = useDispatch();
  const hiddenMessages = useSelector(getMessagesWidgetHiddenMessages);
  const { data, error } = useSWR(
    shouldFetch ? ['banner-messages'] : null,
    getBannerMessages,
    readLive(Config.bannersRefreshInterval),
  );
  useEffect(() => {
    if (data) {
      dispatch(cleanseHiddenMessages(data));
    }
  }, [data, dispatch]);
  return { data, hiddenMessages, loading: !data && !error, error };
};
