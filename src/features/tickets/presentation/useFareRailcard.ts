import { useState } from 'react';
import { DRC_STATE } from '@/config/digitalRailcards';
import { useCustomerDRC } from '@/features/digitalRailcards/useCustomerDRC';
import { useRailcardOnPhone } from '@/features/digitalRailcards/useRailcardOnPhone';
import type { FareOrder } from '@/model/order/FareOrder';

/** The customer's digital railcard that a fare was bought with, and the way to it. */
export const useFareRailcard = (fare?: FareOrder) => {
  const { customerDRCs } = useCustomerDRC();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const { show, isBusy, assignRailcardToDevice } = useRailcardOnPhone({
    chooseDevice: () => setIsModalVisible(true),
  });

  const codes: readonly string[] = fare?.railcardCodes() ?? [];
  const railcard = customerDRCs.find(
    ({ state, railcardCode }) => state === DRC_STATE.ACTIVE && codes.includes(railcardCode),
  );
  return {
    railcard,
    show: () => railcard && show(railcard),
    isBusy,
    modal: { isVisible: isModalVisible, onClose: () => setIsModalVisible(false) },
    assignRailcardToDevice,
  };
};
