import { DRC_STATE, DRC_TO_BUY_ORDER } from '@/config/digitalRailcards';
import type { DeviceInfo } from '@/services/useDeviceInfo';
import { type CustomerDRC, type DRCToBuy, isOnDevice } from './railcardRecords';

/** The customer's railcards as they are listed. Those that are not finished are left out. */
export const sortDRCsList = (
  railcards: readonly CustomerDRC[] = [],
  device: Pick<DeviceInfo, 'id'>,
): readonly CustomerDRC[] => {
  const inState = (wanted: DRC_STATE) => railcards.filter(({ state }) => state === wanted);
  const active = inState(DRC_STATE.ACTIVE);
  const sorted = [
    ...active.filter(({ isFavourite }) => isFavourite),
    ...active.filter((railcard) => isOnDevice(railcard, device.id)),
    ...active,
    ...inState(DRC_STATE.EXPIRED),
    ...inState(DRC_STATE.BLOCKED),
  ];
  return sorted.filter(({ id }, index) => sorted.findIndex((other) => other.id === id) === index);
};

export const sortDRCsToBuy = (railcards: readonly DRCToBuy[]): readonly DRCToBuy[] =>
  DRC_TO_BUY_ORDER.flatMap((code) => railcards.filter(({ railcardCode }) => railcardCode === code));
