import { sendLater } from '@/services/files/uploads';
import { getOwnerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { postCardApplication } from '../application/requests';
import { type PrioritySeatApplication, toPrioritySeatCard } from './PrioritySeatApplication';

/** Applies for the card. The documents follow by themselves. */
export const sendApplication = async (application: PrioritySeatApplication) => {
  const ownerId = getOwnerId(store.getState());
  const { webformResult } = await postCardApplication(application, toPrioritySeatCard(application));
  sendLater({
    kind: 'prioritySeat',
    caseId: webformResult?.caseSysid,
    ownerId,
    files: application.files ?? [],
  });
};
