import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import type { AssignRailcard } from '@/features/digitalRailcards/ManageDevicesModal';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { putDRCDevice } from '@/features/digitalRailcards/requests';
import { useCustomerDRC } from '@/features/digitalRailcards/useCustomerDRC';
import { useStoringCustomerDRC } from '@/features/digitalRailcards/useStoringCustomerDRC';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { useDeviceInfo } from '@/services/useDeviceInfo';

/** The customer's digital railcard that a fare was bought with, and the way to it. */
export const useFareRailcard = (fare?: FareOrder) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { customerId } = useSession();
  const { deviceInfo } = useDeviceInfo();
  const { updateCustomerDRC } = useStoringCustomerDRC(customerId, deviceInfo);
  const { customerDRCs } = useCustomerDRC();
  const [isAssigning, setIsAssigning] = useState(false);
  const [isModalVisible, setIsModalVisible] = useState(false);

  const codes: readonly string[] = fare?.railcardCodes() ?? [];
  const railcard = customerDRCs.find(
    ({ state, railcardCode }) => state === DRC_STATE.ACTIVE && codes.includes(railcardCode),
  );

  const open = (shown: CustomerDRC) =>
    navigation.navigate(Routes.DRC_PRESENTATION, { railcard: shown });

  const assignRailcardToDevice: AssignRailcard = async (slot, assigned, stayOnScreen) => {
    setIsAssigning(true);
    try {
      await putDRCDevice(assigned.customerId, assigned.id, slot, deviceInfo);
      if (!stayOnScreen && navigation.isFocused()) {
        open(assigned);
      }
    } catch {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage('drc.assigningDevice.errorMessage'),
      );
    }
    setIsAssigning(false);
    updateCustomerDRC();
  };

  const show = () => {
    if (!railcard) {
      return;
    }
    const { device1, device2 } = railcard;
    if (device1?.id === deviceInfo.id || device2?.id === deviceInfo.id) {
      open(railcard);
    } else if (device1 && device2) {
      setIsModalVisible(true);
    } else {
      assignRailcardToDevice(device1 ? 2 : 1, railcard, false);
    }
  };

  return {
    railcard,
    show,
    /** Also before the phone's own id is known. */
    isBusy: isAssigning || deviceInfo.id === '',
    modal: { isVisible: isModalVisible, onClose: () => setIsModalVisible(false) },
    assignRailcardToDevice,
  };
};
