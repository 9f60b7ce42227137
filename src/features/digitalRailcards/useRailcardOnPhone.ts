import { useNavigation } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { getDeviceInfo } from '@/services/useDeviceInfo';
import type { AssignRailcard } from './ManageDevicesModal';
import { putOnPhone, readRailcards } from './railcardList';
import { type CustomerDRC, getFreeSlot, isOnDevice } from './railcardRecords';
import { useStoringCustomerDRC } from './useStoringCustomerDRC';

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

  const showFailure = () =>
    showSystemAlert(
      formatMessage('api.error.title'),
      formatMessage('drc.assigningDevice.errorMessage'),
    );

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
      showFailure();
    }
    await updateCustomerDRC();
  };

  /** Another device may have taken a place since the list was read, and would lose it. */
  const findLatest = async ({ id, customerId }: CustomerDRC) => {
    const railcards = await readRailcards(Number(customerId));
    return railcards.find((railcard) => railcard.id === id);
  };

  const { run: show, isRunning } = useTask(async (railcard: CustomerDRC) => {
    const { id } = await getDeviceInfo();
    if (isOnDevice(railcard, id)) {
      showFullDRC(railcard);
      return;
    }
    const latest = await findLatest(railcard).catch(() => undefined);
    if (!latest) {
      showFailure();
      return;
    }
    const isHere = isOnDevice(latest, id);
    const slot = getFreeSlot(latest);
    if (!isHere && slot) {
      await assignRailcardToDevice(slot, latest, false);
    } else if (navigation.isFocused()) {
      (isHere ? showFullDRC : chooseDevice)(latest);
    }
  });

  return { show, isBusy: isRunning, assignRailcardToDevice };
};
