import { type PerformanceTrace, performanceMonitoring } from '@/platform/vendors/performance';

/** Keeps the running trace between the renders of a screen; a ref serves as one. */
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

/** Whatever becomes of the trace, what it times goes on. */
const quietly = (act: () => void) => {
  try {
    act();
  } catch {
    // The measurement is lost.
  }
};

/** Times one kind of operation for the performance monitoring. */
export const createPerfTracer = (name: string, holder: TraceHolder = { current: null }) => ({
  start: (attributes: Readonly<Record<string, TraceValue>> = {}) =>
    quietly(() => {
      const trace = performanceMonitoring.startTrace(name);
      holder.current = trace;
      for (const [key, value] of Object.entries(attributes)) {
        write(trace, key, value);
      }
    }),

  put: (key: string, value: TraceValue) =>
    quietly(() => {
      if (holder.current) {
        write(holder.current, key, value);
      }
    }),

  stop: (status = 'success') => {
    const trace = holder.current;
    holder.current = null;
    quietly(() => {
      trace?.putAttribute('status', status);
      trace?.stop();
    });
  },
});
