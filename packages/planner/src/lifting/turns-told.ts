import { groupBy, MS_PER_DAY, onceEach } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, performedSets, type ReasonToken, setsSince } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { isOutgrown } from './outgrown';
import type { PlannedLift } from './planned-lift';

const WEEKS_THAT_TELL = 6;
/** So many workouts in a row are built on a lift that its user takes for one that stays. */
const FEWEST_WORKOUTS = 3;

/** Whoever has begun with the same lift for weeks, and finds another one in its place, is told that the two take turns. */
export function turnTold(
  { exercise }: PlannedLift,
  picks: readonly PlannedLift[],
  today: Today,
  demand: Demand,
): ReasonToken | undefined {
  const muscle = mainMuscle(exercise);
  const first = picks.find((pick) => isBigLift(pick.exercise) && mainMuscle(pick.exercise) === muscle);
  // Whose machine may be taken knows why they do something else.
  if (first?.exercise !== exercise || (today.isFirst && today.request.options.crowdedGym)) return undefined;
  const leading = leadingLifts(today).filter((each) => mainMuscle(each) === muscle);
  const [usual] = leading;
  const isUsual = usual !== undefined && leading.length >= FEWEST_WORKOUTS && new Set(leading).size === 1;
  // What is ruled out today, has become easy, or comes later in the workout, has been no secret.
  const isTold = usual && (isOutgrown(usual, today, demand) || picks.some((pick) => pick.exercise === usual));
  if (!isUsual || isTold || !today.lifts.includes(usual)) return undefined;
  return { code: 'TAKES_TURNS_WITH', args: { nameAr: usual.name.ar, nameEn: usual.name.en } };
}

/** The big lifts that came first for their muscle in each workout of the last weeks. */
const leadingLifts = onceEach(({ log, now, workouts }: Today): readonly ExerciseRecord[] => {
  const lately = setsSince(performedSets(log, now), Date.parse(now) - 7 * WEEKS_THAT_TELL * MS_PER_DAY);
  return [...groupBy(lately, ({ sessionId }) => sessionId)].flatMap(([sessionId, sets]) => {
    const standIns = workouts.get(sessionId)?.standIns;
    const ids = new Set(sets.map(({ exerciseId }) => standIns?.[exerciseId] ?? exerciseId));
    const lifts = [...ids].flatMap((id) => exerciseById(id) ?? []).filter(isBigLift);
    return lifts.filter(
      (lift, place) => lifts.findIndex((each) => mainMuscle(each) === mainMuscle(lift)) === place,
    );
  });
});
