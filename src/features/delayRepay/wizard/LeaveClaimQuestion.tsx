import { useEffect, useRef } from 'react';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { connectLeaveQuestion } from './claimBeingTyped';

/** Asks for everything that comes from outside the claim and would end it, such as a link. */
export const LeaveClaimQuestion = () => {
  const modal = useRef<ActionModalHandle>(null);
  const goOn = useRef<() => void>(undefined);

  useEffect(
    () =>
      connectLeaveQuestion((next) => {
        goOn.current = next;
        modal.current?.setModalVisible(true);
      }),
    [],
  );

  return <ActionModal ref={modal} modalType="formClose" onAgree={() => goOn.current?.()} />;
};
