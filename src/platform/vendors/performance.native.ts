import { getPerformance, trace } from '@react-native-firebase/perf';
import { hasModule } from './hasModule';
import { localPerformanceMonitoring } from './local/performance';
import type { PerformanceMonitoring } from './performance';

const service: PerformanceMonitoring = {
  startTrace: (name) => {
    const started = trace(getPerformance(), name);
    started.start();
    return started;
  },
};

export const performanceMonitoring = hasModule('NativeRNFBTurboPerf')
  ? service
  : localPerformanceMonitoring;
