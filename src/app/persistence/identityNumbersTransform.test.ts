import { createAppStore } from '@/app/store';
import {
  setCustomerDRCs,
  setDocumentInfo,
} from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { persistor } from './persistor';

test('railcards are there after a restart, the numbers of identity documents are not', async () => {
  const store = createAppStore(persistor.restore());
  persistor.follow(store);
  const railcard = { id: 5, documentType: 'Passport', documentNumber: 'GBR123' };
  store.dispatch(setCustomerDRCs([railcard as unknown as CustomerDRC]));
  store.dispatch(setDocumentInfo({ documentType: 'Passport', documentNumber: 'GBR123' }));
  await new Promise((resolve) => setTimeout(resolve));

  const { digitalRailcards } = persistor.restore();
  expect(digitalRailcards.customerDRCs).toEqual([{ id: 5, documentType: 'Passport' }]);
  expect(JSON.stringify({ ...localStorage })).not.toContain('GBR123');
});
