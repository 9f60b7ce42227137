import { type PerformanceTrace, performanceMonitoring } from '@/platform/vendors/performance';

/** Holds the running trace between renders of a screen. A ref can be used. */
export interface TraceHolder {
  current: PerformanceTrace | null;
}

type TraceValue = string | number;

const write = (trace: PerformanceTrace, name: string, value: TraceValue) => {
  if (typeof value === 'number') {
    trace.putMetric(name, value);
  } else {
    trace.putAttribute(name, value);
  }
};

/** A failing trace must not affect the operation that it measures. */
const ignoreErrors = (act: () => void) => {
  try {
    act();
  } catch {
    // The measurement is lost.
  }
};

/** Measures how long an operation takes. */
export const createPerfTracer = (name: string, holder: TraceHolder = { current: null }) => ({
  start: (attributes: Readonly<Record<string, TraceValue>> = {}) =>
    ignoreErrors(() => {
      const trace = performanceMonitoring.startTrace(name);
      holder.current = trace;
      for (const [key, value] of Object.entries(attributes)) {
        write(trace, key, value);
      }
    }),

  put: (key: string, value: TraceValue) =>
    ignoreErrors(() => {
      if (holder.current) {
        write(holder.current, key, value);
      }
    }),

  stop: (status = 'success') => {
    const trace = holder.current;
    holder.current = null;
    ignoreErrors(() => {
      trace?.putAttribute('status', status);
      trace?.stop();
    });
  },
});
