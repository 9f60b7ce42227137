import { createLocalService } from './outsideCalls';

/** Measures one operation, from its start until `stop`. */
export interface PerformanceTrace {
  readonly putAttribute: (name: string, value: string) => void;
  readonly putMetric: (name: string, value: number) => void;
  readonly stop: () => void;
}

/**
 * The performance-monitoring service. A phone build puts its SDK behind this type in
 * `performance.native.ts`.
 */
export interface PerformanceMonitoring {
  readonly startTrace: (name: string) => PerformanceTrace;
}

const service = createLocalService('performance');

export const performanceMonitoring: PerformanceMonitoring = {
  startTrace: (name) => {
    service.take('startTrace', name);
    const startedAt = Date.now();
    const values: Record<string, string | number> = {};
    const put = (key: string, value: string | number) => {
      values[key] = value;
    };
    return {
      putAttribute: put,
      putMetric: put,
      stop: () => service.take('stopTrace', name, { ...values }, Date.now() - startedAt),
    };
  },
};
