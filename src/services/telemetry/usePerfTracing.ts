import { useMemo, useRef } from 'react';
import type { PerformanceTrace } from '@/platform/vendors/performance';
import { createPerfTracer } from './performanceTracer';

/** Measures an operation that begins in one render of a screen and ends in a later one. */
export const usePerfTracing = (name: string) => {
  const trace = useRef<PerformanceTrace>(null);
  return useMemo(() => createPerfTracer(name, trace), [name]);
};
