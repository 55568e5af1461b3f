import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds } from './dose';
import { kindOf, mainMuscle, type Suitability } from './exercise-choice';
import type { MuscleNeed } from './muscle-needs';

/** An exercise that has its place in the session. */
export type Pick = { readonly exercise: ExerciseRecord; readonly dose: Dose; readonly need: MuscleNeed };

/** Sets beyond these do little more for a muscle in one session. */
const MOST_SETS_OF_MUSCLE = 8;
const MOST_SETS_OF_EXERCISE = 4;
/** An exercise isn't worth setting up for less, unless it was to be one set from the start. */
const FEWEST_SETS = 2;

/** Exercise after exercise for the muscle that needs it most, until the time is full. */
export function fillSession(
  today: Today,
  demand: Demand,
  needs: readonly MuscleNeed[],
  suitability: Suitability,
  seconds: number,
): Pick[] {
  const picks: Pick[] = [];
  const passed = new Set<MuscleId>();
  while (picks.length < demand.formula.maxExercisesPerSession) {
    const need = neediest(needs, picks, passed);
    if (!need) break;
    const exercise = bestFor(need.muscleId, today.lifts, picks, suitability);
    const secondsLeft = seconds - secondsOfPicks(picks);
    const dose = exercise && fittingDose(doseOf(exercise, need, today, demand), exercise, secondsLeft);
    if (exercise && dose) picks.push({ exercise, dose, need });
    else passed.add(need.muscleId);
  }
  return demand.fewerSets > 0 ? picks : withSpareTime(picks, seconds);
}

const secondsOfPicks = (picks: readonly Pick[]): number =>
  picks.reduce((total, { dose, exercise }) => total + doseSeconds(dose, exercise), 0);

function neediest(
  needs: readonly MuscleNeed[],
  picks: readonly Pick[],
  passed: ReadonlySet<MuscleId>,
): MuscleNeed | undefined {
  const most = needs.length <= 2 ? 2 * MOST_SETS_OF_MUSCLE : MOST_SETS_OF_MUSCLE;
  const open = needs.filter(({ muscleId }) => !passed.has(muscleId) && setsPlanned(muscleId, picks) < most);
  const lack = ({ muscleId, weight, weeklySets, doneSets }: MuscleNeed) =>
    // Even a muscle that has had its week's work comes before an empty half hour.
    weight * Math.max(0.05, 1 - (doneSets + 1.5 * setsPlanned(muscleId, picks)) / weeklySets);
  return open.reduce<MuscleNeed | undefined>(
    (best, need) => (best && lack(best) >= lack(need) ? best : need),
    undefined,
  );
}

const setsPlanned = (muscleId: MuscleId, picks: readonly Pick[]): number =>
  picks.reduce((total, { exercise, dose }) => {
    const credit = exercise.muscles.find((muscle) => muscle.muscleId === muscleId)?.setCredit ?? 0;
    return total + credit * dose.sets;
  }, 0);

function bestFor(
  muscleId: MuscleId,
  lifts: readonly ExerciseRecord[],
  picks: readonly Pick[],
  suitability: Suitability,
): ExerciseRecord | undefined {
  const planned = picks.map(({ exercise }) => exercise);
  const kinds = new Set(planned.map(kindOf));
  const ranked = lifts
    .filter((exercise) => mainMuscle(exercise) === muscleId && !kinds.has(kindOf(exercise)))
    .map((exercise) => ({ exercise, points: suitability(exercise, planned) }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY);
  return ranked.reduce((best, each) => (each.points > best.points ? each : best), ranked[0] ?? NOBODY)
    .exercise;
}

const NOBODY = { exercise: undefined, points: 0 };

/** The dose with as many of its sets as the time allows. */
function fittingDose(dose: Dose, exercise: ExerciseRecord, secondsLeft: number): Dose | undefined {
  for (let sets = dose.sets; sets >= Math.min(FEWEST_SETS, dose.sets); sets--) {
    if (doseSeconds({ ...dose, sets }, exercise) <= secondsLeft) return { ...dose, sets };
  }
  return undefined;
}

/** Time that is left goes to the first exercises, a set each. */
function withSpareTime(picks: readonly Pick[], seconds: number): Pick[] {
  let left = seconds - secondsOfPicks(picks);
  return picks.map((pick) => {
    const more = { ...pick.dose, sets: pick.dose.sets + 1 };
    const cost = doseSeconds(more, pick.exercise) - doseSeconds(pick.dose, pick.exercise);
    if (pick.need.state !== 'fresh' || more.sets > MOST_SETS_OF_EXERCISE || cost > left) return pick;
    left -= cost;
    return { ...pick, dose: more };
  });
}
