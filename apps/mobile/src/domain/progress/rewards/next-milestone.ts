/*
 * Finds the next workout count that earns a badge.
 */
import type { LocalizedText } from '@velmo/contracts';

export type WorkoutMilestone = { readonly id: string; readonly count: number; readonly title: LocalizedText };

/**
 * Must stay in ascending order, because the first match wins. The count has to exceed the workouts
 * done: at 10 the next is 25, and from 100 on there is none.
 */
const MILESTONES: readonly WorkoutMilestone[] = [
  { id: 'sessions-1', count: 1, title: { ar: 'أول تمرين', en: 'First workout' } },
  { id: 'sessions-10', count: 10, title: { ar: '١٠ تمارين', en: '10 workouts' } },
  { id: 'sessions-25', count: 25, title: { ar: '٢٥ تمرين', en: '25 workouts' } },
  { id: 'sessions-50', count: 50, title: { ar: '٥٠ تمرين', en: '50 workouts' } },
  { id: 'sessions-100', count: 100, title: { ar: '١٠٠ تمرين', en: '100 workouts' } },
];

/** The next badge that workouts alone bring. */
export const nextMilestone = (
  completed: number,
  earnedIds: readonly string[],
): WorkoutMilestone | undefined =>
  MILESTONES.find(({ id, count }) => count > completed && !earnedIds.includes(id));
