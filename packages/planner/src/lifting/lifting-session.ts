import type { MuscleId } from '@velmo/contracts';
import { type SplitSlot, selectSplit } from '@velmo/training-engine';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { alternativesFor } from './alternatives';
import { type Demand, demandOf } from './demand';
import { doseSeconds } from './dose';
import { suitabilityFor } from './exercise-choice';
import { fillSession } from './fill-session';
import { mainMuscle } from './lift-kinds';
import { loadedBlocks } from './loaded-block';
import { type MuscleNeed, muscleNeeds } from './muscle-needs';
import { isPillar } from './next-muscle';
import { type PlannedLift, setsPlanned } from './planned-lift';
import { reasonsOfLimits } from './reasons-of-limits';
import { framedWorkout, sessionFrame } from './session-frame';
import { type SlotOfTheDay, slotOfTheDay, wholeBodyDay } from './slot-of-the-day';
import { titleOf } from './titles';
import { inTrainingOrder } from './training-order';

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

  const frame = sessionFrame(today, (seconds) => pick(seconds).map(idOf));
  const picks = inTrainingOrder(pick(frame.seconds, frame.exerciseIds));
  if (picks.length === 0) return null;

  return framedWorkout(today, frame, {
    focus: slot.id,
    title: titleOf(slot),
    blocks: loadedBlocks(picks, today, demand),
    alternatives: picks.map((each) => alternativesFor(each, picks, today, demand, suitability)),
    reasons: [
      ...reasons,
      ...(isShortOfWork(frame.seconds, picks, needs, demand) ? [{ code: 'WEEKLY_TARGET_REACHED' }] : []),
      ...demand.reasons,
      ...reasonsOfLimits(today),
    ],
  });
}

const SPARE_SECONDS = 600;

/** Whether the session ends before its time because the muscles have had their week. */
function isShortOfWork(
  seconds: number,
  picks: readonly PlannedLift[],
  needs: readonly MuscleNeed[],
  { fewerSets, volume }: Demand,
): boolean {
  const spareSeconds = picks.reduce(
    (left, { dose, exercise }) => left - doseSeconds(dose, exercise),
    seconds,
  );
  const hasHadWeek = ({ muscleId, doneSets, weeklySets }: MuscleNeed) =>
    doneSets + setsPlanned(muscleId, picks) >= weeklySets;
  return fewerSets === 0 && volume >= 1 && spareSeconds >= SPARE_SECONDS && needs.every(hasHadWeek);
}

/**
 * Where nothing can be pulled, the back gets at least its extensions, and where the belly can't bend, the sides of the trunk
 * hold it. What has a day without big muscles, as arms often do, waits for it.
 */
function musclesFor(slot: SplitSlot, { lifts, profile }: Today): readonly MuscleId[] {
  const smallDays = selectSplit(profile).slots.filter((each) => !each.muscles.some(isPillar));
  const muscles = slot.muscles.filter(
    (muscle) => !slot.muscles.some(isPillar) || !smallDays.some((day) => day.muscles.includes(muscle)),
  );
  const isBackDay = muscles.includes('upper_back') || muscles.includes('lats');
  const canPull = lifts.some((exercise) => PULLING_MUSCLES.includes(mainMuscle(exercise)));
  const canBend = lifts.some((exercise) => mainMuscle(exercise) === 'abs');
  return [
    ...new Set<MuscleId>([
      ...muscles.map((muscle) => (muscle === 'abs' && !canBend ? 'obliques' : muscle)),
      ...(isBackDay && !canPull ? (['spinal_erectors'] as const) : []),
    ]),
  ];
}

const PULLING_MUSCLES: readonly (MuscleId | undefined)[] = ['upper_back', 'lats', 'deltoid_posterior'];

const idOf = ({ exercise }: PlannedLift): string => exercise.id;
