import type { MuscleId } from '@velmo/contracts';
import { DEFAULT_CONFIG, type PlanBlock, type SplitSlot } from '@velmo/training-engine';
import type { PlannedWorkout } from '../bundle-day';
import { sessionPlan } from '../session-plan';
import type { Today } from '../today';
import { alternativesFor } from './alternatives';
import { type Demand, demandOf } from './demand';
import { suitabilityFor } from './exercise-choice';
import { type Extras, extrasAround } from './extras';
import { fillSession } from './fill-session';
import { isBigLift, mainMuscle } from './lift-kinds';
import { loadedBlock, withWarmupSets } from './loaded-block';
import { muscleNeeds } from './muscle-needs';
import type { PlannedLift } from './planned-lift';
import { reasonsOfLimits } from './reasons-of-limits';
import { type SlotOfTheDay, slotOfTheDay, wholeBodyDay } from './slot-of-the-day';
import { titleOf } from './titles';
import { inTrainingOrder } from './training-order';

/** Time kept for what nobody plans: a drink, a chat, a taken bench. */
const BUFFER_SHARE = 0.05;

/** Muscles, exercises, sets, loads: a workout for the day, or null where the place has nothing for it. */
export function liftingSession(today: Today): PlannedWorkout | null {
  const ownDay = slotOfTheDay(today);
  for (const day of [...(ownDay ? [ownDay] : []), ...wholeBodyDay()]) {
    const workout = workoutFor(day, today);
    if (workout) return workout;
  }
  return null;
}

function workoutFor({ slot, reasons }: SlotOfTheDay, today: Today): PlannedWorkout | null {
  const demand = demandOf(today);
  const suitability = suitabilityFor(today, demand);
  const needs = muscleNeeds(today, musclesFor(slot, today));
  const pick = (time: number, taken: readonly string[] = []) => {
    const lifts = today.lifts.filter(({ id }) => !taken.includes(id));
    return fillSession({ ...today, lifts }, demand, needs, suitability, time);
  };

  const minutes = today.profile.durationMinutes;
  const bufferSeconds = Math.round(minutes * 60 * BUFFER_SHARE);
  const seconds = minutes * 60 - bufferSeconds;
  const extras = extrasAround(pick(seconds).map(idOf), today);
  const warmupSeconds = extras.before.length > 0 ? 0 : DEFAULT_CONFIG.generalWarmupSeconds;
  const time = seconds - warmupSeconds - extras.secondsInside;
  const picks = inTrainingOrder(pick(time, idsOf(extras)));
  if (picks.length === 0) return null;

  return {
    plan: sessionPlan(today, {
      focus: slot.id,
      title: titleOf(slot),
      blocks: [...extras.before, ...blocksOf(picks, today, demand), ...extras.after],
      exerciseGroups: extras.exerciseGroups,
      minutes,
      warmupSeconds,
      bufferSeconds,
    }),
    alternatives: [
      ...extras.before.map(() => []),
      ...picks.map((each) => alternativesFor(each, picks, today, demand, suitability)),
      ...extras.after.map(() => []),
    ],
    reasons: [...reasons, ...demand.reasons, ...reasonsOfLimits(today)],
  };
}

/** Where nothing can be pulled, the back gets at least its extensions. */
function musclesFor({ muscles }: SplitSlot, { lifts }: Today): readonly MuscleId[] {
  const isBackDay = muscles.includes('upper_back') || muscles.includes('lats');
  const canPull = lifts.some((exercise) => PULLING_MUSCLES.includes(mainMuscle(exercise)));
  return isBackDay && !canPull ? [...new Set<MuscleId>([...muscles, 'spinal_erectors'])] : muscles;
}

const PULLING_MUSCLES: readonly (MuscleId | undefined)[] = ['upper_back', 'lats', 'deltoid_posterior'];

const idOf = ({ exercise }: PlannedLift): string => exercise.id;

const idsOf = ({ before, after }: Extras): string[] =>
  [...before, ...after].map(({ exerciseId }) => exerciseId);

/** The first big lift for a muscle is led up to; what follows finds it warm. */
function blocksOf(picks: readonly PlannedLift[], today: Today, demand: Demand): PlanBlock[] {
  return picks.map(({ exercise, dose }, index) => {
    const block = loadedBlock(exercise, dose, today, demand);
    const isWarm = picks
      .slice(0, index)
      .some((earlier) => mainMuscle(earlier.exercise) === mainMuscle(exercise));
    return isBigLift(exercise) && !isWarm ? withWarmupSets(block, exercise, today, demand) : block;
  });
}
