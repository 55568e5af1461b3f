/*
 * Checks how cardio develops over simulated weeks: from walking breaks to a run in one go, from
 * steady sessions to intervals, and for a sore knee from short walks to longer ones. The first
 * test plans, logs and plans again in its own loop, while the others read the days that
 * trainedDays returns. The expectations compare sets, intensities, titles and minutes, so they
 * hold the planner to an order and to bounds rather than to whole plans.
 */
import { MS_PER_DAY, type SetEvent, shiftDate } from '@velmo/contracts';
import { newCareMode, RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { asIfDone } from '../as-if-done';
import { trainedDays } from '../people/athlete.testing';
import { NOW, person, placeWith } from '../people/people.testing';
import { planDay, workoutOfDay } from '../plan-day';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';

/** What a beginner runs in the sessions of some weeks, each after the others have been done. */
function runsOf(durationMinutes: number, weeks: number) {
  const profile = { goal: 'cardio' as const, favoriteExerciseIds: ['outdoor_run'], durationMinutes };
  const log: SetEvent[] = [];
  // The days have to be planned in order, since each one adds to the log that the next one reads.
  return Array.from({ length: 7 * weeks }, (_, day) => {
    const now = new Date(Date.parse(NOW) + day * MS_PER_DAY).toISOString();
    const request = readPlanningRequest(person({ profile, equipment: placeWith(), now }));
    const today = todayOf({ ...request, events: log }, now.slice(0, 10), 0, log);
    const plan = planDay(today);
    log.push(...asIfDone(plan, today));
    return plan.decision.kind === 'workout' ? plan.decision.plan.blocks : [];
  })
    .flat()
    .filter(({ exerciseId }) => exerciseId === 'outdoor_run');
}

it.each([15, 20, 30, 45])('brings a beginner with %i minutes to a run without a break', (minutes) => {
  const runs = runsOf(minutes, 9);
  // A first round is one minute of running, at the first stage of the program.
  expect(runs[0]).toMatchObject({ durationSeconds: 60, cardioTarget: { runWalk: { stage: 1, of: 7 } } });
  const last = runs.at(-1);
  // One set alone could still be a single round with a walk; the missing target shows that the
  // breaks are gone.
  expect([last?.sets, last?.cardioTarget]).toEqual([1, undefined]);
  // Asked for 15 minutes, the last run must reach 900 seconds; asked for 45, 1200 are enough.
  expect(last?.durationSeconds).toBeGreaterThanOrEqual(Math.min(20, minutes) * 60);
  // Nobody gets a much longer day than they asked for.
  const longest = Math.max(...runs.map(({ estimatedSeconds }) => estimatedSeconds / 60));
  // Rounds with walks have a fewest number that may not fit a short day, so 15 minutes may become
  // 27, while 45 may become 50 at the most.
  expect(longest).toBeLessThanOrEqual(Math.max(27, minutes + 5));
});

it.each([
  ['beginner', ['zone2', 'zone2', 'zone2', 'intervals']],
  ['intermediate', ['zone2', 'intervals', 'zone2', 'intervals']],
] as const)('intervals wait until a beginner has had two steady sessions: %s', (experience, expected) => {
  const trainingMix = {
    ...RECOMMENDED_TRAINING_MIX,
    cardioDaysPerWeek: 2,
    cardioStyle: 'intervals' as const,
  };
  const athlete = { benchKg: 40, bodyKg: 70, weeklyGain: 0, rates: false };
  const sessions = trainedDays(person({ profile: { experience, trainingMix } }), athlete, 2).flatMap(
    ({ workout }) => (workout?.plan.focus === 'cardio' ? workout.plan.blocks.slice(0, 1) : []),
  );
  // Intervals are asked for throughout, so each zone2 is a session where the planner held back.
  // The second session differs: one steady session is behind the beginner there, and three are by
  // the fourth.
  expect(sessions.map(({ intensity }) => intensity)).toEqual(expected);
});

it.each(['beginner', 'intermediate', 'advanced'] as const)(
  'has the long run last longer than the easy ones from the first week on, for who is %s and new to it',
  (experience) => {
    const running = { focus: 'run', startedAtUtc: NOW } as const;
    const trainingMix = { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 3, running };
    const profile = { experience, daysPerWeek: 2, scheduledWeekdays: [1, 4], trainingMix };
    const runs = trainedDays(person({ profile }), { benchKg: 60, bodyKg: 70, weeklyGain: 0, rates: false }, 1)
      .flatMap(({ workout }) => workout?.plan ?? [])
      .filter(({ focus }) => focus === 'cardio')
      .map(({ title, durationMinutes }) => ({ isLong: title.en === 'Long run', durationMinutes }));
    const minutesOf = (isLong: boolean) =>
      runs.filter((run) => run.isLong === isLong).map(({ durationMinutes }) => durationMinutes);
    // Also keeps the next check honest: the maximum of an empty list is -Infinity, which anything
    // exceeds.
    expect(minutesOf(false)).toHaveLength(2);
    // While there are walking breaks, the long run is set apart by its higher minimum of rounds,
    // as the cap on the other runs needs a long run without intervals.
    expect(minutesOf(true)[0]).toBeGreaterThan(Math.max(...minutesOf(false)));
  },
);

it('has no run of a week last longer than the long one, nor in the week that ends the walks between', () => {
  const running = { focus: 'run', startedAtUtc: NOW } as const;
  const profile = {
    ...{ experience: 'intermediate' as const, daysPerWeek: 2, scheduledWeekdays: [1, 4] },
    trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 3, running },
  };
  const athlete = { benchKg: 60, bodyKg: 70, weeklyGain: 0, rates: false };
  const runs = trainedDays(person({ profile }), athlete, 7).flatMap(({ week, workout }) =>
    (workout?.plan.blocks ?? [])
      .filter(({ exerciseId }) => exerciseId === 'outdoor_run')
      .map(({ estimatedSeconds }) => ({
        week,
        estimatedSeconds,
        isLong: workout?.plan.title.en === 'Long run',
      })),
  );
  // Without runs this late, the comparison below could pass on the early weeks alone.
  expect(runs.some(({ week }) => week === 6)).toBe(true);
  // A week without a long run counts as 0, so that its other runs fail the check instead of
  // slipping through.
  const longOf = (week: number) => runs.find((run) => run.isLong && run.week === week)?.estimatedSeconds ?? 0;
  // Once the long run goes in one go, say for 40 minutes, the others are capped at 30: 40 / 1.2 is
  // 33.3, rounded down to a multiple of 5.
  expect(runs.filter(({ estimatedSeconds, week }) => estimatedSeconds > longOf(week))).toEqual([]);
});

it('waits with faster runs until a week after the first run without walks', () => {
  const running = { focus: 'run', startedAtUtc: NOW } as const;
  const profile = {
    ...{ experience: 'intermediate' as const, daysPerWeek: 2, scheduledWeekdays: [1, 4] },
    trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 4, running },
  };
  const athlete = { benchKg: 60, bodyKg: 70, weeklyGain: 0, rates: false };
  const weeksOf = (isMeant: (title: string, sets: number) => boolean) =>
    trainedDays(person({ profile }), athlete, 8).flatMap(({ week, workout }) =>
      workout?.plan.blocks.some(
        ({ exerciseId, sets }) => exerciseId === 'outdoor_run' && isMeant(workout.plan.title.en, sets),
      )
        ? week
        : [],
    );
  const [firstInOneGo = 0] = weeksOf((_title, sets) => sets === 1);
  // A quality day whose block has no intervals is titled as an easy run, so this title appears
  // only with real fast rounds.
  const [firstFaster] = weeksOf((title) => title === 'Faster run');
  expect(firstFaster).toBe(firstInOneGo + 1);
});

it('lets the walks with a sore knee grow by some minutes a week, until one hurts', () => {
  const careMode = newCareMode({
    ...{ areas: ['knee'], plan: 'alongside', sessionsPerWeek: 1, sessionMinutes: 10 },
    now: NOW,
  });
  const body = person({ profile: { goal: 'cardio', careMode } });
  const walksOf = (hurtsFrom: number) =>
    trainedDays(body, { benchKg: 35, bodyKg: 90, weeklyGain: 0, rates: false }, 5, (request, date) => {
      // Timestamps are compared with a date as text, so sets on the very day that the pain begins
      // count as painful too.
      const events = request.events.map((set) => ({
        ...set,
        painReported: set.occurredAtUtc >= shiftDate(NOW.slice(0, 10), 7 * hurtsFrom),
      }));
      return workoutOfDay(todayOf({ ...request, events }, date, 0, events));
    }).flatMap(({ workout }) => (workout?.plan.focus === 'cardio' ? workout.plan.durationMinutes : []));
  // Pain from week 99 on never comes within these five weeks.
  const walks = walksOf(99);
  expect(walks[0]).toBeLessThanOrEqual(10);
  // Each week without pain allows 5 minutes more than the longest walk, so three such steps lead
  // from 10 to 25.
  expect(walks.at(-1)).toBeGreaterThanOrEqual(25);
  // A walk of week 1 may still be planned at 15, before its pain is logged. After that painful
  // walks no longer count as a habit, and the weekly 5 minutes are withheld.
  expect(Math.max(...walksOf(1))).toBeLessThanOrEqual(15);
});
