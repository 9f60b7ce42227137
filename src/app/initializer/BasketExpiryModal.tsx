import { useEffect, useRef } from 'react';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { Routes } from '@/config/routes';
import { forgetOrder } from '@/features/order/openOrder';
import { openFromOutside } from '@/services/openForms';

const planAnew = () => {
  forgetOrder();
  openFromOutside(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER });
};

/** Opens each time another basket has expired. */
export const BasketExpiryModal = ({ expiries }: { expiries: number }) => {
  const modal = useRef<ActionModalHandle>(null);
  useEffect(() => {
    modal.current?.setModalVisible(expiries > 0);
  }, [expiries]);

  return (
    <ActionModal
      ref={modal}
      modalType="basketExpiryModal"
      onClose={forgetOrder}
      onAgree={planAnew}
    />
  );
};
