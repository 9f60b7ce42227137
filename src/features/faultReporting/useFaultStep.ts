import { useState } from 'react';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import type { FaultReportForm } from './FaultReportForm';
import {
  type FaultStepProps,
  faultProgress,
  type ReportFaultParameters,
  reportFaultFlow,
} from './reportFaultParameters';

/** The report as a step of the form got it, and the ways on and back. */
export const useFaultStep = (props: FaultStepProps) => {
  const { draft, isEdit, goOn, goToFollowUp, edit } = useFormDraft(props, reportFaultFlow);
  const { name } = props.route;
  return {
    report: draft,
    isEdit,
    /** For every step's `FaultFormScreen`. */
    frame: { progress: faultProgress[name], isEdit },
    /** For a step that the review has opened, whatever lies between them. */
    backToReview: isEdit ? () => goOn(Routes.REPORT_FAULT_REVIEW) : undefined,
    goOn: (next: keyof ReportFaultParameters, part: Partial<FaultReportForm>, others?: object) =>
      goOn(next, part, isEdit ? { ...others, savedBy: name } : others),
    goToFollowUp,
    edit,
  };
};

type Change<Value> = (before: Value) => Value;

/** What the customer enters in a step, beginning with `first`, until the step gets another `source`. */
export const useEntered = <Value>(source: unknown, first: Value) => {
  const [entered, setEntered] = useState({ source, value: first });
  const read = (now: typeof entered) => (now.source === source ? now.value : first);
  const change = (changeValue: Change<Value>) =>
    setEntered((before) => ({ source, value: changeValue(read(before)) }));
  return [read(entered), (value: Value) => change(() => value), change] as const;
};

/** The same for a part of the report. */
export const useAnswer = <Name extends keyof FaultReportForm>(
  report: FaultReportForm,
  name: Name,
) => useEntered(report, report[name]);
