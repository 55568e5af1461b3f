import type { SetPlan } from '../../basics/session';
import type { PowerliftingPhase } from './training-block';

type Kind = SetPlan['sets'][number]['kind'];

/** The heavy work of a lift, an exercise that helps it, or a few light sets for the technique. */
export type LiftWork = 'heavy' | 'variation' | 'light';

/** One set before its load. */
export type WorkSet = { readonly kind: Kind; readonly reps: number; readonly rpe: number };

/** Weeks for recovery are lighter than their few sets alone would make them. */
export const LIGHT_PHASE_SHARE = 0.9;

const sets = (count: number, reps: number, rpe: number, kind: Kind = 'straight'): WorkSet[] =>
  Array.from({ length: count }, () => ({ kind, reps, rpe }));

/** One heavy set, then lighter ones with a rep more. */
const topAndBack = (reps: number, rpe: number, count: number): WorkSet[] => [
  { kind: 'top', reps, rpe },
  ...sets(count, reps + 1, rpe - 1, 'backoff'),
];

/** The sets of a lift in a week of its phase: volume first, then weight, then few heavy sets. */
export function workSets(
  work: LiftWork,
  { phase, week }: { readonly phase: PowerliftingPhase; readonly week: number },
): WorkSet[] {
  if (phase === 'deload') return sets(2, 5, 6);
  if (phase === 'taper') return sets(3, 3, 6);
  if (phase === 'meet') return sets(2, 3, 6);
  if (work === 'light') return sets(3, 4, 6);
  if (work === 'variation') return sets(3, phase === 'base' ? 6 : 4, 7);
  switch (phase) {
    case 'base':
      return sets(4, week < 2 ? 6 : 5, 7 + Math.min(2, week) / 2);
    case 'strength':
      return week < 2 ? topAndBack(4, 8, 3) : topAndBack(3, 8.5, 3);
    case 'peak':
      return topAndBack(week < 1 ? 2 : 1, 8.5, 2);
  }
}
