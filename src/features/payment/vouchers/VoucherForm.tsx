import type { SnapshotFrom } from 'xstate';
import type { paymentMachine } from '../machine/paymentMachine';
import type { PaymentEvent } from '../machine/paymentMachineEvents';
import { Voucher } from './Voucher';
import { VoucherBlock } from './VoucherBlock';

interface VoucherFormProps {
  state: SnapshotFrom<typeof paymentMachine>;
  send: (event: PaymentEvent) => void;
  /** In pence. */
  totalPrice: number;
}

/** The eVouchers' part in paying for the open order. */
export const VoucherForm = ({ state, send, totalPrice }: VoucherFormProps) => {
  const { vouchers, voucherAmount, vouchersEnabled } = state.context;
  const balance = Voucher.getTotalVouchersAmount(vouchers);
  return (
    <VoucherBlock
      balance={balance}
      maximum={Math.min(Math.round(balance * 100), totalPrice)}
      amount={voucherAmount}
      isEnabled={vouchersEnabled}
      onToggle={() => send({ type: 'toggleVouchers' })}
      isEditing={state.matches({ vouchers: 'editing' })}
      onEdit={() => send({ type: 'editVoucherAmount' })}
      onSubmit={(pounds) =>
        send({ type: 'submitVoucherAmount', data: (Number(pounds) * 100).toFixed(0) })
      }
    />
  );
};
