import { Routes } from '@/config/routes';
import { EmergencyHelplines } from '@/features/faultReporting/entry/EmergencyHelplines';
import { FaultReporting } from '@/features/faultReporting/entry/FaultReporting';
import type { FaultReportingParameters } from '@/features/faultReporting/reportFaultParameters';
import { createStack } from './createStack';

/** The way to report a fault, in the Menu tab. */
export const FaultReportingNavigation = createStack<FaultReportingParameters>({
  [Routes.FAULT_REPORTING]: FaultReporting,
  [Routes.EMERGENCY_HELPLINES]: EmergencyHelplines,
});
