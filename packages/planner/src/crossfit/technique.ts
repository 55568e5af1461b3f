import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import { plainBlock } from '../plain-block';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import { exercisesOfLastDays, type Movements } from './movements';
import { wodLoadKg } from './wod-load';

const REPS = 5;
const DAYS_OF_REST = 1.5;
const DOSE = { sets: 3, restSeconds: 60, targetRir: 5, durationSeconds: null };

/** One of the lifts that take years to learn, light and while one is fresh; none where the place or the user has none. */
export function techniqueBlocks(
  today: Today,
  athlete: Athlete,
  movements: Movements,
  demand: Demand,
  taken: readonly ExerciseRecord[],
): PlanBlock[] {
  const all = movements.forSlot(['olympic'], ['W'], []);
  // Whoever may use a bar learns nothing from a plate or a ball.
  const forSkilled = all.filter(({ movement }) => movement.minTier > 0);
  const lifts = forSkilled.length > 0 ? forSkilled : all;
  // Where there is only one of them, it comes every other day.
  const doneYesterday = exercisesOfLastDays(today, DAYS_OF_REST);
  const lift = lifts.find(({ exercise }) => !taken.includes(exercise) && !doneYesterday.has(exercise.id));
  if (!lift) return [];
  const { exercise, movement } = lift;
  const lightest = { ...athlete, level: 0 } as const;
  const loadKg = wodLoadKg(exercise, movement, REPS, withPractice(today), demand, lightest);
  return [
    {
      ...plainBlock(exercise, { ...DOSE, repRange: [REPS, REPS] }, today, [{ code: 'CROSSFIT_TECHNIQUE' }]),
      suggestedLoadKg: loadKg,
      role: 'skill',
    },
  ];
}

/** A day on which practice tells of loads as much as work does: what was too heavy for it isn't asked again. */
const withPractice = (today: Today): Today => ({
  ...today,
  request: {
    ...today.request,
    events: today.request.events.map((set) => (set.kind === 'technique' ? { ...set, kind: 'working' } : set)),
  },
});
