import { localPerformanceMonitoring } from './local/performance';

/** Measures one operation, from its start until `stop`. */
export interface PerformanceTrace {
  readonly putAttribute: (name: string, value: string) => void;
  readonly putMetric: (name: string, value: number) => void;
  readonly stop: () => void;
}

/** The performance-monitoring service. */
export interface PerformanceMonitoring {
  readonly startTrace: (name: string) => PerformanceTrace;
}

export const performanceMonitoring: PerformanceMonitoring = localPerformanceMonitoring;
