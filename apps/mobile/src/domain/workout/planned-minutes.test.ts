/*
 * Plays planned workouts through set by set against a simulated clock, to see whether they fit the
 * time the user has told and whether the remaining time shown on the way is right. Plans come from
 * several simulated weeks of training. For each one, the sets are completed in their training
 * order, and after each the app's estimate is noted beside the clock. Once the total is known,
 * those clock readings turn into the time that was really left.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { trainedDays } from '@velmo/planner/testing/athlete';
import { person } from '@velmo/planner/testing/people';
import { isExtraBlock, type SessionPlan, sessionTimeStatus } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { replaceSetEvent } from '../basics/log/workout-in-log';
import { secondsOf } from '../training/session-plan/plan-parts';
import { planAsItStands, withTimeBetweenSets } from './live/plan-as-it-stands';
import { plannedSessionEvents } from './planned-sets';
import { countedIds, TEST_SESSION, TEST_START } from './sample-workout.testing';
import { restAfterTrainingSet, trainingSetSequence } from './set-order';

const SECONDS_AROUND_SET = 10;
const SECONDS_PER_REP = 3;
const SECONDS_TO_NEXT_PLACE = 30;
const STARTED_MS = Date.parse(TEST_START);

/** The minutes of who does each set, rests as long as the app says and sets up what comes next; and those that it says are left. */
function minutesOf(whole: SessionPlan) {
  const extras = whole.blocks.filter(isExtraBlock);
  // Extra blocks go together with their seconds, or the estimate would still count work that is
  // never played through.
  const plan = {
    ...whole,
    blocks: whole.blocks.filter((block) => !extras.includes(block)),
    estimatedSeconds: whole.estimatedSeconds - secondsOf(extras),
  };
  const own = {
    userId: 'user',
    sessionId: TEST_SESSION,
    now: TEST_START,
    unit: 'kg',
    id: countedIds(),
  } as const;
  let log: readonly SetEvent[] = plannedSessionEvents(plan, own);
  const steps = trainingSetSequence(plan, log);
  const setupOf = (id = '') => exerciseById(id)?.setupSeconds ?? 0;
  let seconds = setupOf(steps[0]?.event.exerciseId);
  const left: { readonly said: number; readonly atSeconds: number }[] = [];
  for (const [place, { event }] of steps.entries()) {
    const [low = 0, high = 0] =
      plan.blocks.find(({ exerciseId }) => exerciseId === event.exerciseId)?.repRange ?? [];
    // A working set is taken at the middle of its range: 8 to 12 reps count as 10, which makes 10
    // + 3 × 10 = 40 seconds.
    const reps = event.kind === 'warmup' ? (event.reps ?? 0) : (low + high) / 2;
    seconds += SECONDS_AROUND_SET + (event.durationSeconds ?? SECONDS_PER_REP * reps);
    const now = new Date(STARTED_MS + seconds * 1000).toISOString();
    // The log has to hold this set as done before the status is asked for, since both the plan as
    // it stands and the time left are read from it.
    log = replaceSetEvent(log, { ...event, completion: 'completed', occurredAtUtc: now, revision: 2 });
    const status = sessionTimeStatus({
      plan: planAsItStands(plan, log),
      events: log,
      sessionId: TEST_SESSION,
      startedAtUtc: TEST_START,
      now,
    });
    left.push({ said: withTimeBetweenSets(status.remainingSeconds, plan, log) / 60, atSeconds: seconds });
    const next = steps[place + 1]?.event;
    const change =
      next && next.exerciseId !== event.exerciseId ? SECONDS_TO_NEXT_PLACE + setupOf(next.exerciseId) : 0;
    // Setting up happens during the rest, so the longer of the two counts: 60 seconds of rest and
    // 90 of changing over take 90.
    seconds += Math.max(restAfterTrainingSet(plan, log, event.id), change);
  }
  return {
    all: seconds / 60,
    left: left.map(({ said, atSeconds }) => ({ said, took: (seconds - atSeconds) / 60 })),
  };
}

it.each<Partial<TrainingProfile>>([
  { goal: 'strength', experience: 'advanced', durationMinutes: 60 },
  { goal: 'general', experience: 'beginner', durationMinutes: 60 },
  { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 45 },
])('a workout takes as long as its lifter has told, and as its page says on the way: %j', (profile) => {
  const body = person({
    profile: { ...profile, daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] },
    bodyweightKg: 78,
  });
  const athlete = { benchKg: 80, bodyKg: 78, weeklyGain: 0.008, rates: true };
  const plans = trainedDays(body, athlete, 4).flatMap(({ week, workout }) =>
    week > 1 && workout?.plan.focus === 'full_body' ? workout.plan : [],
  );
  // Without enough plans the loop below would prove little or nothing.
  expect(plans.length).toBeGreaterThan(3);
  const told = profile.durationMinutes ?? 0;
  for (const plan of plans) {
    const { all, left } = minutesOf(plan);
    // For 60 minutes told, this allows 52.8 to 63.
    expect(all / told).toBeGreaterThan(0.88);
    expect(all / told).toBeLessThan(1.05);
    // The first moment at which the app says that less than half of the told time is left; what it
    // says then may be off by less than 4 minutes.
    const halfway = left.find(({ said }) => said < told / 2);
    expect(Math.abs((halfway?.took ?? 0) - (halfway?.said ?? 0))).toBeLessThan(4);
  }
});
