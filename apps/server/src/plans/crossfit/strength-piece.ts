import { MS_PER_DAY } from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { latestSetEvents, type PlanBlock } from '@velmo/training-engine';
import type { BlockAlternative } from '../bundle-day';
import { alternativesFor } from '../lifting/alternatives';
import { demandOf } from '../lifting/demand';
import { doseSeconds } from '../lifting/dose';
import { suitabilityFor } from '../lifting/exercise-choice';
import { fillSession } from '../lifting/fill-session';
import { isBigLift } from '../lifting/lift-kinds';
import { loadedBlock, withWarmupSets } from '../lifting/loaded-block';
import { muscleNeeds } from '../lifting/muscle-needs';
import type { PlannedLift } from '../lifting/planned-lift';
import { wholeBodyDay } from '../lifting/slot-of-the-day';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import type { WrittenWod } from './wod';

/** Less isn't worth loading a bar for. */
const SHORTEST_SECONDS = 600;
const SECONDS_PER_LIFT = 720;
/** The workout of the day wants its share of the legs and lungs. */
const MOST_LIFTS = 2;
const MOST_SETS = 5;
const REPS: [number, number] = [5, 8];
/** A back that pulled heavy yesterday doesn't do so today; better still are two days of rest. */
const DAYS_OF_REST = [2, 1];

/** A lift or two for what the workout of the day leaves out, done first while one is fresh. */
export function strengthPiece(
  today: Today,
  { level }: Athlete,
  wod: WrittenWod,
  seconds: number,
): { readonly blocks: PlanBlock[]; readonly alternatives: BlockAlternative[][] } {
  const [wholeBody] = wholeBodyDay();
  if (!wholeBody || seconds < SHORTEST_SECONDS) return { blocks: [], alternatives: [] };
  const demand = demandOf(today);
  const suitability = suitabilityFor(today, demand);
  const taken = wod.movements.map(({ exercise }) => exercise);
  const tired = taken.flatMap(directMuscles);
  const muscles = wholeBody.slot.muscles.filter((muscle) => !tired.includes(muscle));
  const needs = muscleNeeds(today, muscles.length > 0 ? muscles : wholeBody.slot.muscles);
  const most = Math.min(MOST_LIFTS, Math.max(1, Math.floor(seconds / SECONDS_PER_LIFT)));
  const big = today.lifts.filter((exercise) => isBigLift(exercise) && !taken.includes(exercise));
  const picks = DAYS_OF_REST.reduce<readonly PlannedLift[]>((found, days) => {
    if (found.length > 0) return found;
    const lifts = withBarFirst(restedLifts(big, days, today), level);
    return fillSession({ ...today, lifts }, demand, needs, suitability, seconds);
  }, [])
    .slice(0, most)
    .map((pick) =>
      pick.exercise.loadSemantics === 'barTotal' && level > 0
        ? { ...pick, dose: { ...pick.dose, repRange: REPS } }
        : pick,
    );
  const filled = level > 0 && demand.fewerSets === 0 ? withMoreSets(picks, seconds) : picks;
  return {
    blocks: filled.map(({ exercise, dose }) =>
      withWarmupSets(loadedBlock(exercise, dose, today, demand), exercise, today, demand),
    ),
    alternatives: filled.map((pick) => alternativesFor(pick, filled, today, demand, suitability)),
  };
}

/** What comes in the workout of the day with a bar is learned with a bar. */
function withBarFirst(lifts: readonly ExerciseRecord[], level: Athlete['level']): readonly ExerciseRecord[] {
  const withBar = lifts.filter(({ loadSemantics }) => loadSemantics === 'barTotal');
  return level > 0 && withBar.length > 0 ? withBar : lifts;
}

/** Those whose movement hasn't been trained for some days, in workouts of the day neither. */
function restedLifts(lifts: readonly ExerciseRecord[], days: number, { log, now }: Today): ExerciseRecord[] {
  const sinceMs = Date.parse(now) - days * MS_PER_DAY;
  const done = new Set(
    latestSetEvents(log, now)
      .filter(({ occurredAtUtc }) => Date.parse(occurredAtUtc) >= sinceMs)
      .map(({ exerciseId }) => exerciseId),
  );
  const tired = new Set([...done].map((id) => exerciseById(id)?.pattern));
  return lifts.filter(({ pattern }) => !tired.has(pattern));
}

/** Few lifts with many sets: that is how strength is trained beside everything else. */
function withMoreSets(picks: readonly PlannedLift[], seconds: number): PlannedLift[] {
  const more = picks.map((pick) =>
    pick.need.state === 'fresh' && pick.exercise.loadSemantics === 'barTotal' && pick.dose.sets < MOST_SETS
      ? { ...pick, dose: { ...pick.dose, sets: pick.dose.sets + 1 } }
      : pick,
  );
  const total = more.reduce((sum, { dose, exercise }) => sum + doseSeconds(dose, exercise), 0);
  const isFull = more.every((pick, place) => pick === picks[place]);
  return isFull || total > seconds ? [...picks] : withMoreSets(more, seconds);
}
