import type { WorkSet } from '@velmo/training-engine';

/** The sets with none heavier than the effort allowed, and none shorter than the reps. */
export const bounded = (
  work: readonly WorkSet[],
  most: { readonly rpe: number; readonly fewestReps: number },
): WorkSet[] =>
  work.map(({ kind, reps, rpe }) => ({
    kind,
    reps: Math.max(reps, most.fewestReps),
    rpe: Math.min(rpe, most.rpe),
  }));

/** The same effort in equal sets, for days without a heavy one. */
export function withoutTopSet(work: readonly WorkSet[], rpe: number): WorkSet[] {
  const reps = Math.max(...work.map((set) => set.reps));
  const set: WorkSet = { kind: 'straight', reps, rpe: Math.min(rpe, ...work.map((each) => each.rpe)) };
  return Array.from({ length: Math.max(2, work.length - 1) }, () => set);
}
