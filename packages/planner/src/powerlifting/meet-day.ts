import { onceEach } from '@velmo/contracts';
import { isAroundMeet, PHASE_TEXT, type PlanBlock, POWERLIFTING_LIFTS } from '@velmo/training-engine';
import type { PlannedWorkout } from '../planned-workout';
import { secondsOf, sessionPlan } from '../session-plan';
import { styleOf, type Today } from '../today';
import { doseOfSets, withSetPlan } from './lift-block';
import { chosenLift } from './lift-choice';
import { type Lifter, lifterOf } from './lifter';

const FIRST_ATTEMPT_RPE = 8;
/** The others lift in between. */
const REST_SECONDS = 600;

/** What a meet makes of the day: the meet itself, or a rest for it; null on all other days. */
export const dayOfMeet = onceEach((today: Today): 'meet' | 'rest' | null => {
  if (styleOf(today) !== 'powerlifting' || !isAroundMeet(today.date, today.profile)) return null;
  const { block } = lifterOf(today);
  if (block.phase === 'meet') return 'meet';
  // Who has overlooked that theirs waits to be confirmed lifts there all the same.
  return block.meetIgnored === 'care' ? null : 'rest';
});

/** Three attempts at each lift, in the order of a meet; null where none of the lifts is possible. */
export function meetSession(today: Today): PlannedWorkout | null {
  const lifter = lifterOf(today);
  const { meet } = lifter.resolved.settings;
  const lifts = meet?.benchOnly ? (['bench'] as const) : POWERLIFTING_LIFTS;
  const blocks = lifts.flatMap((lift) => attemptsAt(lift, today, lifter) ?? []);
  if (blocks.length === 0) return null;
  return {
    plan: sessionPlan(today, {
      focus: 'full_body',
      title: PHASE_TEXT.meet,
      blocks,
      minutes: Math.ceil(secondsOf(blocks) / 60),
    }),
    alternatives: blocks.map(() => []),
    reasons: [{ code: 'PL_MEET_DAY' }],
  };
}

function attemptsAt(
  lift: (typeof POWERLIFTING_LIFTS)[number],
  today: Today,
  lifter: Lifter,
): PlanBlock | undefined {
  const chosen = chosenLift({ lift, work: 'heavy' }, lifter, today);
  if (!chosen) return undefined;
  const { opener = null, second = null, third = null } = lifter.attempts[lift] ?? {};
  const sets = [opener, second, third].map((loadKg, index) => ({
    kind: 'single' as const,
    reps: 1,
    rpe: FIRST_ATTEMPT_RPE + index,
    loadKg,
  }));
  const dose = { ...doseOfSets(sets, [chosen.reason], today), restSeconds: REST_SECONDS };
  return withSetPlan(chosen.exercise, sets, dose, today, lifter);
}
