import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { EmergencyHelplines } from './entry/EmergencyHelplines';
import { FaultReporting } from './entry/FaultReporting';
import type { FaultReportingParameters } from './reportFaultParameters';

/** The way to report a fault, in the Menu tab. */
export const FaultReportingNavigation = createStack<FaultReportingParameters>({
  [Routes.FAULT_REPORTING]: FaultReporting,
  [Routes.EMERGENCY_HELPLINES]: EmergencyHelplines,
});
