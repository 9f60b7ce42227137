import { createLocalService } from '../outsideCalls';
import type { PerformanceMonitoring } from '../performance';

const service = createLocalService('performance');

export const localPerformanceMonitoring: PerformanceMonitoring = {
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
