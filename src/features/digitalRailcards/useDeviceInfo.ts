import useSWR from 'swr';
import { ServiceTime } from '@/model/ServiceTime';
import { deviceName } from '@/platform/deviceModel';
import { getDeviceUniqueId } from '@/platform/installation';
import type { RailcardDevice } from './railcardRecords';

const unknown: RailcardDevice = { id: '', name: '', addedDate: '' };

const getDeviceInfo = async (): Promise<RailcardDevice> => ({
  id: await getDeviceUniqueId(),
  name: deviceName,
  addedDate: ServiceTime.now().format('yyyy-MM-dd'),
});

/** This phone, as railcards name the devices that hold them. Its `id` is empty at first. */
export const useDeviceInfo = () => {
  const { data } = useSWR('getDeviceInfo', getDeviceInfo);
  return { deviceInfo: data ?? unknown };
};
