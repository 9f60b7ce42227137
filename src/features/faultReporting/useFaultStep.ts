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
  const { draft, isEdit, keep, goOn, goToFollowUp, edit } = useFormDraft(props, reportFaultFlow);
  const { name } = props.route;
  return {
    report: draft,
    isEdit,
    /** For every step's `FaultFormScreen`. */
    frame: { progress: faultProgress[name], isEdit },
    /** For a step that the review has opened, whatever lies between them. */
    backToReview: isEdit ? () => goOn(Routes.REPORT_FAULT_REVIEW) : undefined,
    goOn: (next: keyof ReportFaultParameters, part: Partial<FaultReportForm>, others?: object) => {
      if (isEdit) {
        // Who goes back beyond the review must not bring back the old answer.
        keep(part);
      }
      goOn(next, part, isEdit ? { ...others, savedBy: name } : others);
    },
    goToFollowUp,
    edit,
  };
};

type Change<Value> = (before: Value) => Value;

/** What the customer enters in a step, until the step gets another report. */
export const useAnswer = <Name extends keyof FaultReportForm>(
  report: FaultReportForm,
  name: Name,
) => {
  type Answer = FaultReportForm[Name];
  const [entered, setEntered] = useState({ report, answer: report[name] });
  const read = (now: typeof entered) => (now.report === report ? now.answer : report[name]);
  const change = (changeAnswer: Change<Answer>) =>
    setEntered((before) => ({ report, answer: changeAnswer(read(before)) }));
  return [read(entered), (answer: Answer) => change(() => answer), change] as const;
};
