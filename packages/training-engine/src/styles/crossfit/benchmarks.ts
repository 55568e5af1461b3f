import type { WodScore } from '@velmo/contracts';
import { BENCHMARKS, type BenchmarkWod } from './benchmark-table';
import { SCORING } from './wod-formats';
import { wodScoreValue } from './wod-score';

const BY_ID: ReadonlyMap<string, BenchmarkWod> = new Map(BENCHMARKS.map((wod) => [wod.id, wod]));

export const benchmarkById = (id: string): BenchmarkWod | undefined => BY_ID.get(id);

/** The best result of each benchmark at each level, by "id|tier"; of equal ones the earlier. */
export function benchmarkRecords(scores: readonly WodScore[]): Map<string, WodScore> {
  const records = new Map<string, { readonly score: WodScore; readonly value: number }>();
  for (const score of scores) {
    const value = benchmarkValue(score);
    if (value === null) continue;
    const key = `${score.benchmarkId}|${score.tier}`;
    const best = records.get(key);
    if (!best || value > best.value) records.set(key, { score, value });
  }
  return new Map([...records].map(([key, { score }]) => [key, score]));
}

/** Whether a score beats every other one of its benchmark and level; the first one does. */
export function isBenchmarkPr(score: WodScore, scores: readonly WodScore[]): boolean {
  const value = benchmarkValue(score);
  if (value === null) return false;
  const rivals = scores.filter(
    ({ id, benchmarkId, tier }) =>
      id !== score.id && benchmarkId === score.benchmarkId && tier === score.tier,
  );
  return rivals.every((rival) => value > (benchmarkValue(rival) ?? Number.NEGATIVE_INFINITY));
}

/** Ranks by the benchmark's own format, whatever the score was logged as. */
function benchmarkValue(score: WodScore): number | null {
  const benchmark = score.benchmarkId === undefined ? undefined : benchmarkById(score.benchmarkId);
  return benchmark ? wodScoreValue(score, SCORING[benchmark.format]) : null;
}
