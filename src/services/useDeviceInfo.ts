import useSWR from 'swr';
import { ServiceTime } from '@/model/ServiceTime';
import { deviceName } from '@/platform/deviceModel';
import { getDeviceUniqueId } from '@/platform/installation';

/** A phone, as railcards name the devices that hold them. */
export interface DeviceInfo {
  readonly id: string;
  readonly name: string;
  readonly addedDate: string;
}

const unknown: DeviceInfo = { id: '', name: '', addedDate: '' };

export const getDeviceInfo = async (): Promise<DeviceInfo> => ({
  id: await getDeviceUniqueId(),
  name: deviceName,
  addedDate: ServiceTime.now().format('yyyy-MM-dd'),
});

/** This phone. Its `id` is empty at first. */
export const useDeviceInfo = () => {
  const { data } = useSWR('getDeviceInfo', getDeviceInfo);
  return { deviceInfo: data ?? unknown };
};
