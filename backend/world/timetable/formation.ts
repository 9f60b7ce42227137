import { numberFrom } from './serviceDay';
import type { Run } from './trains';

/** A train's coaches, and how full it usually is in per cent. */
export const formationOf = ({ uid }: Pick<Run, 'uid'>) => {
  const number = numberFrom(uid);
  const length = 4 + 2 * (number % 5);
  return {
    avgLoading: 10 + (number % 86),
    length,
    coaches: Array.from({ length }, (_, index) =>
      index % 3 === 0
        ? {
            toilet: {
              type: index === 0 ? 'Accessible' : 'Standard',
              status: (number + index) % 7 === 0 ? 'NotInService' : 'InService',
            },
          }
        : {},
    ),
  };
};
