import type { PerformanceStatus } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { agreeingEstimates } from './lift-trends';

it.each<[PerformanceStatus, string[]]>([
  ['improving', ['rising', 'flat']],
  ['possiblePerformancePlateau', ['falling', 'flat']],
  ['performanceDecline', ['falling', 'flat']],
])('a lift that is told as %s has no estimate that says the opposite', (told, expected) => {
  const estimates = (['rising', 'falling', 'flat'] as const).map((status) => ({
    exerciseId: 'barbell_bench',
    status,
  }));
  const other = { exerciseId: 'barbell_squat', status: 'rising' } as const;
  const trends = [{ exerciseId: 'barbell_bench', assessment: { status: told } }];
  const shown = agreeingEstimates([other, ...estimates], trends);
  expect(shown.map(({ status }) => status)).toEqual(['rising', ...expected]);
});
