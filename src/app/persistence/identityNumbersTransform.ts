import type { DigitalRailcardsState } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { OrderDRCDetails } from '@/features/digitalRailcards/railcardOrder';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { fields } from '@/model/build';
import type { Transform } from './persisted';

const forgetNumber = (order: OrderDRCDetails) => ({
  ...order,
  document: { ...order.document, documentNumber: '' },
});

const forgetNumbers = ({
  orderDRCDetails,
  railcardOrder,
  customerDRCs,
  ...state
}: DigitalRailcardsState) => ({
  ...state,
  orderDRCDetails: forgetNumber(orderDRCDetails),
  railcardOrder: railcardOrder && forgetNumber(railcardOrder),
  customerDRCs: fields
    .records<CustomerDRC>(customerDRCs)
    .map(({ documentNumber, ...railcard }) => railcard),
});

const forget = (entry: unknown, name: string) =>
  name === 'digitalRailcards' ? forgetNumbers(entry as DigitalRailcardsState) : entry;

/**
 * The numbers of passports and licences that railcards were bought with are only kept while the app runs.
 * Earlier versions of the app saved them.
 */
export const identityNumbersTransform: Transform = { in: forget, out: forget };
