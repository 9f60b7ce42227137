import type { FaultCategory } from '@/config/faultReporting';
import { sendLater } from '@/services/files/uploads';
import { getOwnerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import type { FaultReportForm } from '../FaultReportForm';
import { postFault } from './faultRequests';

/** Sends a report. Its photos follow by themselves. */
export const submitFaultReport = async (category: FaultCategory, report: FaultReportForm) => {
  const ownerId = getOwnerId(store.getState());
  const { caseSysid } = await postFault(category, report);
  sendLater({ kind: 'faultReport', caseId: caseSysid, ownerId, files: report.files });
};
