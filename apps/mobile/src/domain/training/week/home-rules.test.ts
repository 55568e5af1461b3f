/*
 * Checks by example the rules that shape the user's week: which targets the weekly quest sets, how
 * tired muscles are ranked and how a set is put into words. The quest cases start from one shared
 * state in Cairo time and change only the profile, the sessions or the moment. Training days are
 * Monday, Wednesday and Friday unless a case sets its own, and most targets are read through a
 * helper that maps the id of a quest item to its target. A target that isn't asked for is then a
 * missing key, so the cases can also prove that nothing is asked.
 */
import type { PainRegion } from '@velmo/contracts';
import { newCareMode, type PlanBlock, RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { weeklyQuest } from '../../progress/goals/weekly-quest';
import { headlineBand, readinessGroups } from '../../progress/readiness/readiness-bands';
import { blockSummary } from '../session-plan/block-summary';

/**
 * 11:00 on Monday in Cairo, which is two hours ahead of UTC in March.
 */
const MONDAY = '2026-03-02T09:00:00.000Z';
/**
 * The zone is fixed, so that local days don't depend on the machine that runs the tests.
 */
const state = { ...initialState(), timezone: 'Africa/Cairo' };

// This week runs from Monday to Sunday and today isn't counted: on 2 March six days are left, on
// Sunday 8 March none.
it('counts the days that the week has left', () => {
  expect(weeklyQuest(state, MONDAY).daysLeft).toBe(6);
  expect(weeklyQuest(state, '2026-03-08T09:00:00.000Z').daysLeft).toBe(0);
});

describe('the weekly quest', () => {
  // The changes are spread last, so a case can replace even the three training days.
  const targetsOf = (changes: Partial<AppState['profile']>, sessions: AppState['sessions'] = []) => {
    const profile = { ...state.profile, scheduledWeekdays: [1, 3, 5], ...changes };
    // It is 22:00 on Monday in Cairo, so a session that a case puts at 16:00 UTC the same day is
    // already over.
    const { items } = weeklyQuest({ ...state, profile, sessions }, '2026-03-02T20:00:00.000Z');
    return Object.fromEntries(items.map(({ id, target }) => [id, target]));
  };
  const trainingMix = RECOMMENDED_TRAINING_MIX;
  const careMode = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: MONDAY,
  });

  // Equality is strict about keys: a case that lists only workouts fails if a cardio or mobility
  // target turns up. Four days of 60 minutes would come to 240, yet 150 is asked; a goal of 75
  // takes the place of the planned 30; a finisher of 10 minutes after three workouts makes 30.
  // With 3 to 8 March off only Monday is left, hence one workout.
  it.each<[string, Partial<AppState['profile']>, object]>([
    ['lifting alone', {}, { workouts: 3 }],
    ['a day of cardio and one of mobility', { trainingMix }, { workouts: 3, mobility: 1, cardio: 30 }],
    [
      'more than the usual goals',
      { trainingMix: { ...trainingMix, cardioDaysPerWeek: 4, cardioSessionMinutes: 60 } },
      { workouts: 3, mobility: 1, cardio: 150 },
    ],
    [
      'a goal of the user',
      { trainingMix: { ...trainingMix, weeklyCardioMinutes: 75 } },
      { workouts: 3, mobility: 1, cardio: 75 },
    ],
    [
      'no cardio or mobility on days off',
      { trainingMix, restDays: [3, 4, 5, 6, 7, 8].map((day) => `2026-03-0${day}`) },
      { workouts: 1 },
    ],
    ['cardio after lifting', { trainingFormula: { cardioFinisherMinutes: 10 } }, { workouts: 3, cardio: 30 }],
    ['care in place of lifting', { careMode }, { workouts: 3 }],
    ['care with light days between, which are no duty', { careMode, trainingMix }, { workouts: 3 }],
    ['mostly cardio', { goal: 'cardio', durationMinutes: 40 }, { workouts: 3, cardio: 80 }],
    [
      'a user who stays in a wheelchair',
      { trainingMix, adaptiveLimits: { seatedOnly: true } },
      { workouts: 3, mobility: 2 },
    ],
  ])('asks for what the plan holds: %s', (_what, changes, expected) => {
    expect(targetsOf(changes)).toEqual(expected);
  });

  // The weekly aim of 75 minutes would ask for cardio by itself, so its absence shows that pain
  // outweighs the aim.
  it('asks for no cardio on a day on which it would hurt, not even for what the user aims at', () => {
    const profile = {
      ...state.profile,
      scheduledWeekdays: [1, 3, 5],
      trainingMix: { ...trainingMix, weeklyCardioMinutes: 75 },
    };
    // The override names Monday's local day, the same day as the moment asked about. The regions
    // are copied because the state takes an array that may be changed.
    const ask = (painRegions: readonly PainRegion[]) =>
      weeklyQuest(
        { ...state, profile, nextSessionOverride: { localDay: '2026-03-02', painRegions: [...painRegions] } },
        MONDAY,
      ).items.map(({ id }) => id);
    // Without pain cardio is there, which proves that the regions alone remove it below.
    expect(ask([])).toContain('cardio');
    expect(ask(['knee', 'ankle', 'hip', 'shoulder'])).not.toContain('cardio');
  });

  // The mix plans 30 minutes. A cardio session planned for 1200 s brings that to 20, and 900 s of
  // mobility beside it add nothing. An easy walk of 600 s leaves the 30 as they were.
  it.each<[string, readonly Partial<PlanBlock>[], number]>([
    ['a planned session that was shorter', [{ estimatedSeconds: 1200 }], 20],
    [
      'one that carried mobility work too',
      [{ estimatedSeconds: 1200 }, { role: 'mobility', estimatedSeconds: 900 }],
      20,
    ],
    ['an easy walk beside the plan', [{ intensity: 'easy', estimatedSeconds: 600 }], 30],
  ])('asks for as much cardio as was planned after %s', (_what, blocks, cardio) => {
    const startedAt = '2026-03-02T16:00:00.000Z';
    const session = sampleSession(1, { startedAt, finishedAt: startedAt, status: 'completed' });
    // The sample's first block lends the fields that a case doesn't name.
    const [block] = session.plan.blocks;
    const plan = {
      ...session.plan,
      focus: 'cardio',
      blocks: blocks.map((fields) => ({ ...block, ...fields }) as PlanBlock),
    };
    expect(targetsOf({ trainingMix }, [{ ...session, plan }])).toMatchObject({ cardio });
  });

  // Three workouts are done by Thursday in a week that asks for one, and the quest still shows 1
  // of 1.
  it('counts no more workouts than the week asks for, however many there were', () => {
    // Only days of one digit make a valid date here.
    const atOf = (day: number) => `2026-03-0${day}T16:00:00.000Z`;
    const days = [2, 3, 5];
    // Each workout has a set at the moment it starts, under the profile's own user id.
    const sets = days.map((day) =>
      sampleSet(day, day, { occurredAtUtc: atOf(day), userId: state.profile.id }),
    );
    const sessions = days.map((day) =>
      sampleSession(day, { startedAt: atOf(day), finishedAt: atOf(day), status: 'completed' }),
    );
    const profile = { ...state.profile, scheduledWeekdays: [1], daysPerWeek: 1 };
    // Workouts must be the first item, as only that one is taken.
    const [workouts] = weeklyQuest({ ...state, profile, sets, sessions }, '2026-03-05T20:00:00.000Z').items;
    expect(workouts).toMatchObject({ id: 'workouts', done: 1, target: 1 });
  });

  it('asks for no cardio on a day between two workouts that went to lifting', () => {
    const startedAt = '2026-03-02T16:00:00.000Z';
    const lifted = sampleSession(1, { startedAt, finishedAt: startedAt, status: 'completed' });
    // Sunday, Tuesday, Thursday and Saturday are for lifting, which leaves Monday free for cardio.
    const week = { scheduledWeekdays: [0, 2, 4, 6], trainingMix };
    expect(targetsOf(week)).toMatchObject({ cardio: 30 });
    // Lifting on Monday at 18:00 local time uses up that free day, so the 30 minutes go.
    expect(targetsOf(week, [lifted])).not.toHaveProperty('cardio');
    // After midnight it is still the workout of the evening before.
    const atNight = '2026-03-01T22:36:00.000Z';
    // 22:36 UTC on Sunday is 00:36 on Monday in Cairo. The workout counts for Sunday, a training
    // day, so Monday keeps its cardio.
    expect(targetsOf(week, [{ ...lifted, startedAt: atNight, finishedAt: atNight }])).toHaveProperty(
      'cardio',
    );
    const profile = { ...state.profile, ...week };
    // The dropped target isn't lost without a word: it is listed by name among those replaced.
    const { replaced } = weeklyQuest({ ...state, profile, sessions: [lifted] }, '2026-03-02T20:00:00.000Z');
    expect(replaced.map(({ en }) => en)).toEqual(['Cardio minutes']);
  });

  // Three finishers of 10 minutes would make 30. Monday's workout is over and held none, so only
  // the two still to come count: 20.
  it('waits for no minutes after lifting that the workout didn’t hold', () => {
    const startedAt = '2026-03-02T16:00:00.000Z';
    const lifted = sampleSession(1, { startedAt, finishedAt: startedAt, status: 'completed' });
    const finisher = { trainingFormula: { cardioFinisherMinutes: 10 } };
    expect(targetsOf(finisher, [lifted])).toEqual({ workouts: 3, cardio: 20 });
  });
});

// Biceps has no score and triceps has 20; a chest at 95 doesn't lift the headline above the tired
// ones.
it('makes a lighter day of one tired muscle, and puts the most tired first', () => {
  const readiness = {
    chest: { band: 'likelyReady', score: 95 },
    biceps: { band: 'preferLighter' },
    triceps: { band: 'preferLighter', score: 20 },
  } as const;
  expect(headlineBand(readiness)).toBe('preferLighter');
  // What hurts without having been trained comes before all.
  expect(readinessGroups(readiness).preferLighter).toEqual(['biceps', 'triceps']);
  // With no muscle known the answer is unknown, not ready.
  expect(headlineBand({})).toBe('unknown');
});

// Whole minutes are shown as minutes, while 150 s stays in seconds. A load of 0 isn't shown at
// all, and the plate machine's load is told per side.
it.each([
  [{ durationSeconds: 120 }, '2 min'],
  [{ durationSeconds: 150 }, '150 s'],
  [{ suggestedLoadKg: 0 }, '8–10 reps'],
  [{ suggestedLoadKg: 62.5 }, '62.5 kg • 8–10 reps'],
  [{ suggestedLoadKg: 15, exerciseId: 'plate_pulldown' }, '15 kg per side • 8–10 reps'],
])('says what a set asks for: %j', (change, text) => {
  // Load and duration start as null, so each case shows the effect of what it changes.
  const block = {
    exerciseId: 'barbell_bench',
    repRange: [8, 10] as [number, number],
    suggestedLoadKg: null,
    durationSeconds: null,
    ...change,
  };
  // The translator passed in picks the English text.
  expect(blockSummary(block, (_ar, en) => en, 'en')).toBe(text);
});
