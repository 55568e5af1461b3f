import { type EquipmentProfile, groupBy, remembered, type SetEvent } from '@velmo/contracts';
import { equipmentAreas, exerciseById } from '@velmo/exercise-catalog';
import { loadedEquipmentId, loadToKg, performedSets } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

/** More reps than these come before a heavier dumbbell; with it there are fewer again. */
const LONG_SET = 16;
const REPS_LESS = 4;
const TIMES_DUE = 2;
/** So many sets at the top of the usual range, time after time, also tell that nothing heavier is there. */
const FULL_SET = 12;
const TIMES_FULL = 4;

type Used = { readonly itemId: string; readonly kg: number; readonly reps: readonly number[] };

/**
 * The place with the dumbbells and kettlebells that somebody has had in their hands there, once others were due twice and
 * never came: no screen asks what weights there are at home. A gym has them all.
 */
export const withWeightsAtHome = remembered(
  (request: Pick<PlanningRequest, 'events' | 'now'>, equipment: EquipmentProfile): EquipmentProfile => {
    if (equipmentAreas(equipment).includes('machines')) return equipment;
    const done = [...groupBy(performedSets(request.events, request.now), ({ exerciseId }) => exerciseId)];
    const histories = done.map(([exerciseId, sets]) => sessionsWith(exerciseId, sets, equipment));
    const all = histories.flat();
    const known = [...groupBy(all, ({ itemId }) => itemId)].flatMap(([itemId, sessions]) => {
      const ofItem = histories.filter(([first]) => first?.itemId === itemId);
      const timesDue = ofItem.reduce((total, history) => total + timesStayed(history), 0);
      const isListed = (equipment.availableLoadsKg?.[itemId] ?? []).length > 0;
      const kgs = [...new Set(sessions.map(({ kg }) => kg))].sort((one, other) => one - other);
      const heaviestKg = Math.max(...kgs);
      const timesFull = ofItem.reduce((total, history) => total + timesFullAt(heaviestKg, history), 0);
      const isAll = timesDue >= TIMES_DUE || timesFull >= TIMES_FULL;
      return isAll && !isListed ? [[itemId, kgs] as const] : [];
    });
    if (known.length === 0) return equipment;
    return {
      ...equipment,
      availableLoadsKg: { ...equipment.availableLoadsKg, ...Object.fromEntries(known) },
    };
  },
);

/** The heaviest sets of each session with an exercise that takes dumbbells or kettlebells, in order of time. */
function sessionsWith(exerciseId: string, sets: readonly SetEvent[], equipment: EquipmentProfile): Used[] {
  const exercise = exerciseById(exerciseId);
  if (exercise?.loadSemantics !== 'perDumbbell') return [];
  const itemId = loadedEquipmentId(exercise, equipment);
  return [...groupBy(sets, ({ sessionId }) => sessionId).values()].flatMap((session) => {
    const kg = Math.max(0, ...session.map(({ load }) => loadToKg(load) ?? 0));
    const reps = session.flatMap((set) => (loadToKg(set.load) === kg ? (set.reps ?? []) : []));
    return kg > 0 && reps.length > 0 ? [{ itemId, kg, reps }] : [];
  });
}

/** How often sets stayed full with a weight that had been outgrown before. */
const timesFullAt = (heaviestKg: number, history: readonly Used[]): number =>
  history.filter((session, place) =>
    [session, history[place - 1]].every(
      (each) => each?.kg === heaviestKg && Math.min(...each.reps) >= FULL_SET,
    ),
  ).length;

/** How often the next weight was due, and fewer reps with the same one came. */
const timesStayed = (history: readonly Used[]): number =>
  history.filter(({ kg, reps }, place) => {
    const before = history[place - 1];
    const fewest = Math.min(...(before?.reps ?? [0]));
    return before?.kg === kg && fewest >= LONG_SET && (reps[0] ?? 0) <= (before.reps[0] ?? 0) - REPS_LESS;
  }).length;
