/*
 * Tests the rules around a training week: which day is due, which nudge shows, when a light day is
 * suggested and where a light session comes from. The cases build their states by spreading over
 * `fresh`, so that none of them changes what another one starts with. Plans are the exception:
 * they are read from a cache that outlives a test, so the light sessions fill it themselves and
 * empty it afterwards.
 */
import {
  hybridProfilePatch,
  isPlanned,
  type PlanBundle,
  RECOMMENDED_TRAINING_MIX,
} from '@velmo/training-engine';
import { afterEach, describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../plans/plan-cache';
import { planForState } from '../plans/todays-plan';
import {
  activeSessionPlan,
  chairSessionPlan,
  noSessionText,
  recoveringLiftingMuscles,
  suggestsActiveRecovery,
} from './light-sessions';
import { postWorkoutProteinG } from './post-workout-protein';
import {
  currentNudge,
  isJustLifting,
  localWeekday,
  nextDueDay,
  withNudgeRecord,
  withTrainingMix,
} from './training-week';

/**
 * A Monday, 19:00 in Cairo, so the local day and the UTC day are the same.
 */
const NOW = '2026-03-02T17:00:00.000Z';
const fresh: AppState = { ...initialState(), timezone: 'Africa/Cairo' };

// 22:30 UTC on a Sunday is already 00:30 on Monday in Cairo, hence 1 there and 0 in UTC. A zone
// that doesn't exist is read as UTC instead of throwing.
it.each([
  ['Africa/Cairo', 1],
  ['UTC', 0],
  ['Mars/Olympus', 0],
])('names the weekday of a late evening in %s', (timezone, weekday) => {
  expect(localWeekday('2026-03-01T22:30:00.000Z', timezone)).toBe(weekday);
});

it('a run of the program is the next thing due, as a workout is', () => {
  const profile = { ...fresh.profile, ...hybridProfilePatch('hybrid_run_focus', fresh.profile, NOW) };
  const due = (from: string) => nextDueDay({ profile }, from);
  const days = [1, 2, 3, 4, 5, 6, 7].map((day) => `2026-03-0${day}`);
  const ownDays = days.filter((day) => isPlanned(day, profile));
  // A day is due when looking for the next due day from it finds the day itself.
  const dueDays = days.filter((day) => due(day) === day);
  expect(dueDays).toEqual(expect.arrayContaining(ownDays));
  // Together with the check above, this leaves exactly three due days that `isPlanned` doesn't
  // count: those of the runs.
  expect(dueDays.length).toBe(ownDays.length + 3);
  // One of those three. The empty fallback only satisfies the type, as the count above has already
  // failed if there is none.
  const runDay = dueDays.find((day) => !ownDays.includes(day)) ?? '';
  // A rest day that the user set wins over a run: the search must go on to another day.
  const restingThen = { profile: { ...profile, restDays: [runDay] } };
  expect(nextDueDay(restingThen, runDay)).not.toBe(runDay);
  // Who trains without an account isn't told to rest on the day of a run.
  const own = { ...fresh, profile, sessions: [sampleSession(1, { status: 'completed' })] };
  const rests = (day: string) => planForState(own, `${day}T10:00:00.000Z`).kind === 'rest';
  expect(dueDays.filter(rests)).toEqual([]);
});

describe('the nudge of the day', () => {
  // Nudges are switched on explicitly, so that these cases don't hang on the default of a new
  // state.
  const wishing = withTrainingMix(fresh, { ...RECOMMENDED_TRAINING_MIX, nudges: true });
  const lifted = {
    ...wishing,
    sessions: [sampleSession(1)],
    sets: [sampleSet(1, 1, { occurredAtUtc: NOW, recordedAtUtc: NOW, userId: fresh.id })],
  };

  it('stays until it is answered', () => {
    expect(currentNudge(lifted, NOW)).toMatchObject({ kind: 'post_lift_walk', minutes: 10 });
    // A record without an outcome says only that the nudge was seen, so it goes on showing.
    const shown = withNudgeRecord(lifted, NOW, 'post_lift_walk');
    expect(currentNudge(shown, NOW)?.kind).toBe('post_lift_walk');
    // `toBe` asks for the very same object: noting the same thing twice must not make a new state.
    expect(withNudgeRecord(shown, NOW, 'post_lift_walk')).toBe(shown);
    const answered = withNudgeRecord(shown, NOW, 'post_lift_walk', 'dismissed');
    // The answer replaces the entry of that day and kind instead of adding a second one.
    expect(answered.nudgeLog).toEqual([{ day: '2026-03-02', kind: 'post_lift_walk', outcome: 'dismissed' }]);
    expect(currentNudge(answered, NOW)).toBeNull();
  });

  it('is none while training, or when the user wants none', () => {
    // The set logged at `NOW` is still there; the active session alone is enough to hold the nudge
    // back.
    expect(currentNudge({ ...lifted, sessions: [sampleSession(1, { status: 'active' })] }, NOW)).toBeNull();
    expect(currentNudge(withTrainingMix(lifted, { nudges: false }), NOW)).toBeNull();
  });

  it('sends nobody on a walk who can’t, or had better not', () => {
    const soreAnkle = {
      ...{ id: 'ankle', kind: 'injury' as const, muscles: [], exerciseIds: [], regions: ['ankle' as const] },
      ...{ startsAtUtc: NOW, endsAtUtc: null, source: 'user' as const },
    };
    // Tried one at a time, since either the seated limit or the ankle injury without an end must
    // be enough by itself.
    for (const body of [{ adaptiveLimits: { seatedOnly: true } }, { programAdjustments: [soreAnkle] }]) {
      expect(currentNudge({ ...lifted, profile: { ...lifted.profile, ...body } }, NOW)).toBeNull();
    }
  });

  it('is kept for two weeks', () => {
    let state = fresh;
    // Noon UTC is 14:00 in Cairo, so the twenty moments fall on twenty different local days. The
    // month 2 of `Date.UTC` is March.
    for (let day = 1; day <= 20; day++) {
      state = withNudgeRecord(state, new Date(Date.UTC(2026, 2, day, 12)).toISOString(), 'rest_day_mobility');
    }
    expect(state.nudgeLog?.map(({ day }) => day)).toHaveLength(14);
    // Of 1 to 20 March the last fourteen are kept, which begin with the 7th.
    expect(state.nudgeLog?.[0]?.day).toBe('2026-03-07');
  });
});

it('changes one wish of the week and keeps the others', () => {
  const changed = withTrainingMix(fresh, { cardioDaysPerWeek: 2 });
  expect(changed.profile.trainingMix).toMatchObject({ cardioDaysPerWeek: 2, nudges: expect.any(Boolean) });
  // Zero is a wish like any other and must not be taken for a missing value that a default fills
  // in.
  const { profile } = withTrainingMix(fresh, {
    warmupMinutes: 0,
    cooldownMinutes: 0,
    mobilityBlockMinutes: 0,
    cardioDaysPerWeek: 0,
    mobilitySessionsPerWeek: 0,
    stretchSessionsPerWeek: 0,
    functionalBlockMinutes: 0,
    functionalSessionsPerWeek: 0,
  });
  const bare = profile.trainingMix as NonNullable<typeof profile.trainingMix>;
  // With nothing wished for besides lifting, the second argument decides: 0 is just lifting, 5 is
  // not.
  expect([isJustLifting(bare, 0), isJustLifting(bare, 5)]).toEqual([true, false]);
});

it('suggests a light day once three lifting muscles recover', () => {
  const score = (value: number | null) => ({ score: value });
  // Placed around the limit: 59 counts as recovering and 60 doesn't. Abs are left out in spite of
  // their 10, and a muscle without a score doesn't count. That makes two, one short of a light
  // day, until glutes drop to 59.
  const two = { chest: score(59), lats: score(59), glutes: score(60), abs: score(10), triceps: score(null) };
  expect(recoveringLiftingMuscles(two)).toEqual(['chest', 'lats']);
  expect([suggestsActiveRecovery(two), suggestsActiveRecovery({ ...two, glutes: score(59) })]).toEqual([
    false,
    true,
  ]);
});

describe('a light session', () => {
  const { plan } = sampleSession(1);
  // The same id goes into the bundle below as its `userId`, so that the cached plan belongs to
  // this user.
  const state = { ...fresh, cloudOwnerId: sampleId(7, 1) };
  // Caches a week whose one day is the day of `NOW`. With `undefined` the day has no `sessions`
  // key at all, which is not the same as an empty list.
  const cache = (sessions: object | undefined) => {
    const day = {
      date: '2026-03-02',
      decision: { kind: 'rest' },
      alternatives: [],
      ...(sessions && { sessions }),
    };
    const bundle = {
      schemaVersion: 1,
      bundleId: 'a',
      userId: state.cloudOwnerId,
      scope: 'week',
      issuedAt: '2026-03-02T05:00:00.000Z',
      expiresAt: '2026-03-12T05:00:00.000Z',
      days: [day],
      signature: { alg: 'Ed25519', value: '' },
    } as unknown as PlanBundle;
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle, variant: '' }] });
  };
  // Without this, the sessions of one test would still be cached in the next, which expects to
  // begin with no plan.
  afterEach(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

  it('comes ready from the plan', () => {
    cache([
      { kind: 'chair', minutes: 20, plan: { ...plan, id: 'short' } },
      { kind: 'chair', minutes: 30, plan: { ...plan, id: 'long' } },
    ]);
    const lasting = (durationMinutes: number) => ({
      ...state,
      profile: { ...state.profile, durationMinutes },
    });
    // The user's usual duration chooses: 45 minutes have room for the session of 30, while 20 only
    // have room for the short one.
    expect(chairSessionPlan(lasting(45), NOW)?.id).toBe('long');
    expect(chairSessionPlan(lasting(20), NOW)?.id).toBe('short');
  });

  it('that isn’t there is explained', () => {
    const request = { kind: 'cardio', minutes: 20, style: 'zone2' } as const;
    // Both cases give no session, but for different reasons: first no plan is cached, then there
    // is one whose list is empty. Only the first can be helped by going online, so the texts must
    // differ.
    expect(activeSessionPlan(state, NOW, request)).toBeNull();
    expect(noSessionText(state, NOW).title.en).toBe('Go online once to get your plan');
    cache([]);
    expect(activeSessionPlan(state, NOW, request)).toBeNull();
    expect(noSessionText(state, NOW).title.en).toBe('Nothing fits right now');
  });
});

// Protein doesn't grow in step with energy: four times the 100 kcal gives 40 g, not 100. Unknown
// energy gets the same 25 g as 100 kcal.
it.each([
  [100, 25],
  [60, 20],
  [400, 40],
  [undefined, 25],
])('after %s kcal suggests %s g of protein', (energyKcal, grams) => {
  expect(postWorkoutProteinG(energyKcal)).toBe(grams);
});
