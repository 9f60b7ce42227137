import { useNavigation } from '@react-navigation/native';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { getDeviceInfo } from '@/services/useDeviceInfo';
import type { AssignRailcard } from './ManageDevicesModal';
import { type CustomerDRC, getFreeSlot, isOnDevice } from './railcardRecords';
import { getCustomerDRC, putDRCDevice } from './requests';
import { useStoringCustomerDRC } from './useStoringCustomerDRC';

const putOnPhone = async (slot: 1 | 2, { id, customerId }: CustomerDRC) => {
  const device = await getDeviceInfo();
  await confirmChange(() => putDRCDevice(customerId, id, slot, device), {
    read: () => getCustomerDRC(customerId),
    isDone: (found) => found.some((one) => one.id === id && one[`device${slot}`]?.id === device.id),
    key: ['putDRCDevice', customerId, id, slot, device.id],
  });
};

/** There may be no signal when the inspector comes, and a phone only keeps the railcards that it holds. */
export const putNewOnPhone = async (railcard: CustomerDRC) => {
  if (railcard.state === DRC_STATE.ACTIVE && !railcard.device1 && !railcard.device2) {
    await putOnPhone(1, railcard);
  }
};

interface Ways {
  /** Called when two other devices hold the railcard, of which the customer has to replace one. */
  readonly chooseDevice: (railcard: CustomerDRC) => void;
  readonly onShown?: (railcard: CustomerDRC) => void;
}

/** Shows a railcard, after putting it on this phone if it is not there yet. */
export const useRailcardOnPhone = ({ chooseDevice, onShown }: Ways) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { updateCustomerDRC } = useStoringCustomerDRC(useSession().customerId);

  const showFullDRC = (railcard: CustomerDRC) => {
    onShown?.(railcard);
    navigation.navigate(Routes.DRC_PRESENTATION, { railcard });
  };

  const assignRailcardToDevice: AssignRailcard = async (slot, railcard, stayOnScreen) => {
    try {
      await putOnPhone(slot, railcard);
      if (!stayOnScreen && navigation.isFocused()) {
        showFullDRC(railcard);
      }
    } catch {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage('drc.assigningDevice.errorMessage'),
      );
    }
    await updateCustomerDRC();
  };

  const { run: show, isRunning } = useTask(async (railcard: CustomerDRC) => {
    const { id } = await getDeviceInfo();
    const slot = getFreeSlot(railcard);
    if (isOnDevice(railcard, id)) {
      showFullDRC(railcard);
    } else if (slot) {
      await assignRailcardToDevice(slot, railcard, false);
    } else {
      chooseDevice(railcard);
    }
  });

  return { show, isBusy: isRunning, assignRailcardToDevice };
};
