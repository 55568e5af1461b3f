/*
 * Takes typed requests in English and Arabic along the path that they follow in the coach: the
 * normalized text is read as a request, which gives a reply and perhaps a draft, and the draft's
 * action is applied to the profile. `ask` stops at the reply and draft, while `confirm` goes on to
 * the new profile, as if the user had said yes. States are variations on one fresh state, with
 * workouts and sets dated back from a fixed `NOW`. Other cases call the recalibration, the learned
 * proposals or the action directly, with data of their own.
 */
import { MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { normalizeSearch } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession, sampleSet } from '../../../state/samples';
import { learnedForCoach } from '../memory/learned-for-coach';
import { applyCoachEngineAction } from './engine-action';
import type { CoachEngineAction } from './engine-draft';
import { engineRequestIn, isLightWeekRequest } from './engine-phrases';
import { interpretEngineRequest } from './engine-requests';
import { recalibrationProposals, recalibrationSessions, unaskedRecalibration } from './recalibration';

/**
 * A Sunday. Cairo is two hours ahead of UTC in March, so `MONDAY`, ten hours later, is midnight
 * there.
 */
const NOW = '2026-03-08T12:00:00.000Z';
/** Efforts are judged by whole weeks. */
const MONDAY = '2026-03-08T22:00:00.000Z';
const FRESH: AppState = initialState();
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * MS_PER_DAY).toISOString();

/**
 * `profile` is written after `more`, so a profile inside `more` would have no effect. A time zone
 * in the first argument still wins over Cairo.
 */
const stateWith = (profile: Partial<TrainingProfile>, more: Partial<AppState> = {}): AppState => ({
  ...FRESH,
  ...more,
  profile: { ...FRESH.profile, timezone: 'Africa/Cairo', ...profile },
});
const ask = (text: string, state: AppState) => interpretEngineRequest(normalizeSearch(text), state, NOW);

/** The profile after a request that was confirmed. */
function confirm(text: string, state: AppState): TrainingProfile {
  // The sets go along as events, which ending a lighter week needs.
  const draft = ask(text, state)?.draft;
  const result = draft && applyCoachEngineAction(state.profile, draft.action, NOW, state.sets);
  // A refusal throws its issue code, so a failing test says why the change was turned down instead
  // of failing later on a missing profile.
  if (!result?.ok) throw new Error(result ? result.issue : 'No draft');
  return result.profile;
}

// The two Arabic texts that open with «تعبان» show how far tiredness reaches: up to 20 characters
// may stand before the week, but no full stop or comma. "Tired today" names no week, and so asks
// for nothing.
it.each([
  ['End the deload week', 'endLighterWeek'],
  ['خلّص الأسبوع الخفيف', 'endLighterWeek'],
  ["I'm tired all week", 'lighterWeek'],
  ['تعبان جداً طول الأسبوع', 'lighterWeek'],
  ['تعبان جداً. الأسبوع', undefined],
  ['deload weeks are useless', undefined],
  ["What's my next training phase?", 'blockPlan'],
  ['خطّط المرحلة الجاية', 'blockPlan'],
  ['ظبّط الخطة على تمريني', 'recalibrate'],
  ['fit my plan around what I actually do', 'recalibrate'],
  ["I'm tired today", undefined],
])('takes %j for %s', (text, request) => {
  expect(engineRequestIn(normalizeSearch(text))).toBe(request);
  // A text that is no request gives null itself, unlike a request that can't be met, which still
  // gets a reply.
  if (request === undefined) expect(ask(text, FRESH)).toBeNull();
  if (request === 'lighterWeek') expect(isLightWeekRequest(normalizeSearch(text))).toBe(true);
});

it('starts one lighter week at a time, and ends it', () => {
  const state = stateWith({});
  // `toBeNull` fails for undefined, so this also shows that an answer came back, just without a
  // draft.
  expect(ask('end the light week', state)?.draft).toBeNull();
  const profile = confirm('give me an easy week', state);
  expect(profile.deloadWeek).toMatchObject({ startsAtUtc: NOW, source: 'coach_local' });
  // Thursday in UTC is Friday in Cairo already.
  const endsAtUtc = '2026-03-12T23:00:00.000Z';
  const resting = stateWith({ deloadWeek: { startsAtUtc: daysAgo(3), endsAtUtc, source: 'user' } });
  expect(ask('give me an easy week', resting)).toEqual({
    draft: null,
    reply: {
      ar: 'انت أصلاً في أسبوع تخفيف لحد الجمعة.',
      en: "You're already in a lighter week. It lasts until Friday.",
    },
  });
  // The action is checked again when it is applied, because a lighter week may have begun between
  // the draft and the yes.
  expect(applyCoachEngineAction(resting.profile, { kind: 'deloadStart' }, NOW)).toEqual({
    ok: false,
    issue: 'DELOAD_ACTIVE',
  });
  // A week that has begun keeps its record and only ends now; one still ahead would lose
  // `deloadWeek` altogether.
  expect(confirm('end the light week', resting).deloadWeek?.endsAtUtc).toBe(NOW);
});

it('plans blocks, and has nothing to add once the block is in the formula', () => {
  // `blockPlanDraft` gives null for a goal without blocks, and the reply explains that instead.
  expect(ask('plan my next block', stateWith({ goal: 'endurance' }))?.reply.en).toContain(
    'progress as usual',
  );
  // With a `targetRir` of their own, users get the third line that also mentions effort; without
  // one they would get the shorter line.
  const state = stateWith({
    goal: 'hypertrophy',
    experience: 'intermediate',
    trainingFormula: { warmupSets: 2, targetRir: 3 },
  });
  const draft = ask('plan my next block', state)?.draft;
  // The block, the order of the blocks, and what the block changes.
  expect(draft?.lines).toHaveLength(3);
  expect(draft?.lines[2]?.en).toContain('your reps, sets and rest, and how early you stop each set');
  expect(draft?.explanation.en).toBe("You'd start with the build-up block: 5 weeks.");
  const profile = confirm('plan my next block', state);
  expect(profile).toMatchObject({
    blockPlanStartedAtUtc: NOW,
    trainingFormulaStartedAtUtc: NOW,
    trainingFormula: { warmupSets: 2, compoundRepMin: 8 },
  });
  // `targetRir` is one of the block's keys and this block sets none, so the user's 3 goes.
  // `warmupSets` isn't one of them and stays.
  expect(profile.trainingFormula).not.toHaveProperty('targetRir');
  // The profile now holds the block's formula and the start of the plan, so there are just two
  // lines and nothing to confirm; the reply carries them instead.
  const after = ask('plan my next block', stateWith(profile));
  expect(after?.draft).toBeNull();
  expect(after?.reply.en).toMatch(/left\. This block: Build-up block \(\d weeks\)\. In this order: /);
});

/** Two lifts that have lost a tenth of their strength in two months. */
const fading = (): SetEvent[] =>
  ['barbell_bench', 'barbell_squat'].flatMap((exerciseId, lift) =>
    Array.from({ length: 9 }, (_, week) => {
      // Nine sets for each lift, a week apart: the first 60 days before `NOW` with a load of 100,
      // the last 4 days before with 84. The numbers run from 0 to 8 for one lift and 9 to 17 for
      // the other, so they never share a set or a session.
      const number = lift * 9 + week;
      const occurredAtUtc = daysAgo(60 - week * 7);
      const set = sampleSet(number, number, { exerciseId, occurredAtUtc, recordedAtUtc: occurredAtUtc });
      return { ...set, userId: FRESH.profile.id, load: { ...set.load, value: 100 - week * 2 } };
    }),
  );

it('confirms a deload block as a lighter week, which leaves the formula alone', () => {
  const trainingFormula = { compoundRepMin: 4, compoundRepMax: 6 };
  const state = stateWith(
    { goal: 'strength', experience: 'advanced', trainingFormula, blockPlanStartedAtUtc: daysAgo(8) },
    { sets: fading() },
  );
  // Both lifts are falling, which brings a deload block. Its action takes the lighter week's path,
  // so the rep range of 4 to 6 isn't replaced.
  const profile = confirm('plan my next block', state);
  expect(profile).toMatchObject({ trainingFormula, deloadWeek: { startsAtUtc: NOW } });
  // Nobody is sent from one lighter week into the next.
  const rested = {
    ...profile.deloadWeek,
    startsAtUtc: daysAgo(9),
    endsAtUtc: daysAgo(2),
    source: 'user' as const,
  };
  // The same falling sets are passed again. The lighter week ended 2 days ago, so `hasRested`
  // holds and `blockPlanDraft` counts no falling lifts.
  const next = ask('plan my next block', stateWith({ ...profile, deloadWeek: rested }, { sets: state.sets }));
  expect(next?.draft?.action).not.toMatchObject({ isLighterWeek: true });
});

/** Five workouts of 60 planned minutes that took 80, with a pause. */
function longWorkouts(pausedMinutes: number): Pick<AppState, 'sessions' | 'sets'> {
  // The workouts began 1, 3, 5, 7 and 9 days ago. Each lasts 80 minutes by the clock, so a pause
  // of 20 leaves exactly the 60 that were planned.
  const sessions = Array.from({ length: 5 }, (_, number) => {
    const session = sampleSession(number);
    return {
      ...session,
      startedAt: daysAgo(number * 2 + 1),
      finishedAt: new Date(Date.parse(daysAgo(number * 2 + 1)) + 80 * 60_000).toISOString(),
      status: 'completed' as const,
      pausedDurationMs: pausedMinutes * 60_000,
      plan: { ...session.plan, estimatedSeconds: 3600 },
    };
  });
  // One set for each workout, so one exercise counts as done in each.
  const sets = sessions.map(({ startedAt: occurredAtUtc }, number) =>
    sampleSet(number, number, { userId: FRESH.profile.id, occurredAtUtc, recordedAtUtc: occurredAtUtc }),
  );
  return { sessions, sets };
}

it('fits the plan to the time that workouts take, without their pauses', () => {
  const profile = { durationMinutes: 60, scheduledWeekdays: [1, 4], daysPerWeek: 2 };
  const state = stateWith(profile, longWorkouts(0));
  expect(recalibrationSessions(state)[0]).toMatchObject({
    kind: 'lift',
    completedExercises: 1,
    plannedExercises: 4,
  });
  const draft = ask('recalibrate my plan', state)?.draft;
  expect(draft?.lines).toEqual([{ ar: 'مدة التمرين: ٤٥ دقيقة', en: 'Duration: 45 min' }]);
  expect(confirm('recalibrate my plan', state).durationMinutes).toBe(45);

  // 80 minutes less 20 of pause are the 60 planned, so nothing needs to change.
  const praying = ask('recalibrate my plan', stateWith(profile, longWorkouts(20)));
  expect(praying?.reply.en).toContain('matches what you actually do');
  // The id ends in a day more than two months before `NOW`, and the proposal is still held back:
  // waving it off isn't tied to the day of asking.
  const recommendationsDismissed = ['recalibrate-shorterSessions:2026-01-01'];
  expect(recalibrationProposals({ ...state, recommendationsDismissed }, NOW)).toEqual([]);
});

it('takes sets that were to be easy for no sign that loads are too light', () => {
  // With the pause, the workouts take as long as planned, so no proposal about their length mixes
  // with the one about effort.
  const { sessions } = longWorkouts(20);
  const sets = sessions.flatMap(({ startedAt: occurredAtUtc }, number) =>
    [0, 1].map((set) =>
      sampleSet(2 * number + set, number, {
        userId: FRESH.profile.id,
        occurredAtUtc,
        recordedAtUtc: occurredAtUtc,
        rir: 4,
      }),
    ),
  );
  const offeredAfter = (targetRir: number) => {
    // The sets stay the same, with 4 reps left in each; only the target in the plan differs.
    const planned = sessions.map(({ plan, ...session }) => ({
      ...session,
      plan: { ...plan, blocks: plan.blocks.map((block) => ({ ...block, targetRir })) },
    }));
    const state = stateWith({ experience: 'intermediate' }, { sessions: planned, sets });
    return recalibrationProposals(state, MONDAY).map(({ kind }) => kind);
  };
  // Against a target of 2, the 4 reps left are two more than asked, which points to loads that are
  // too light. Against a target of 4 they are just what the plan wanted.
  expect(offeredAfter(2)).toEqual(['fasterProgression']);
  expect(offeredAfter(4)).toEqual([]);
});

it('talks nobody out of the days that they have just chosen', () => {
  // Ten workouts, 1, 6, 11 and so on up to 46 days ago: one every five days, well short of the
  // three days a week in the profile.
  const weekly = Array.from({ length: 10 }, (_, number) => 1 + number * 5);
  const sessions = weekly.map((days, number) => {
    const startedAt = daysAgo(days);
    const finishedAt = new Date(Date.parse(startedAt) + 3_600_000).toISOString();
    return { ...sampleSession(number), startedAt, finishedAt, status: 'completed' as const };
  });
  const sets = sessions.map(({ startedAt: occurredAtUtc }, number) =>
    sampleSet(number, number, { userId: FRESH.profile.id, occurredAtUtc, recordedAtUtc: occurredAtUtc }),
  );
  // Only `preferenceVersion` differs between the two calls. `applyCoachEngineAction` raises it
  // with a recalibration, so changing that count also changes which proposals come unasked.
  const offered = (preferenceVersion: number) => {
    const profile = { scheduledWeekdays: [0, 2, 4], daysPerWeek: 3, preferenceVersion };
    return unaskedRecalibration(stateWith(profile, { sessions, sets }), NOW).map(({ kind }) => kind);
  };
  expect(offered(1)).toContain('fewerDays');
  expect(offered(2)).not.toContain('fewerDays');
});

it('judges nobody by the sets of their first workouts', () => {
  const after = (...trained: readonly number[]) => {
    // 0.05 of a day makes each workout 72 minutes long.
    const sessions = trained.map((days, number) => ({
      ...sampleSession(number),
      startedAt: daysAgo(days + 0.05),
      finishedAt: daysAgo(days),
      status: 'completed' as const,
    }));
    // Three sets for each workout with no reps left, numbered on from the workout before so that
    // none share a number.
    const sets = trained.flatMap((days, session) =>
      [0, 1, 2].map((number) =>
        sampleSet(3 * session + number, session, {
          userId: FRESH.profile.id,
          occurredAtUtc: daysAgo(days),
          rir: 0,
        }),
      ),
    );
    return unaskedRecalibration(stateWith({}, { sessions, sets }), MONDAY).map(({ kind }) => kind);
  };
  // Three workouts with 9 such sets bring no proposal. Five with 15 sets, spread over 13 days,
  // bring the gentler pace and nothing else.
  expect([after(5, 3, 1), after(13, 9, 5, 3, 1)]).toEqual([[], ['gentlerProgression']]);
});

it('takes planks for done, and a run for no lifting', () => {
  const { sessions, sets } = longWorkouts(0);
  const plank = { ...sampleSet(90), exerciseId: 'plank', kind: 'skill' as const };
  const run = { ...sampleSet(91, 1), exerciseId: 'treadmill_run', kind: 'cardio' as const };
  // Just the first workout keeps its lifting set, and the plank joins it, which makes two
  // exercises. The second has only the run, so it counts as other training with none done.
  const done = recalibrationSessions({ sessions, sets: [...sets.slice(0, 1), plank, run] });
  expect(done.map(({ kind, completedExercises }) => [kind, completedExercises]).slice(0, 2)).toEqual([
    ['lift', 2],
    ['other', 0],
  ]);
});

it('eases the way back after a break, once', () => {
  const { sessions, sets } = longWorkouts(0);
  // The five workouts move to the same time 30 days ago, which leaves a month without any.
  const away = sessions.map((session) => ({
    ...session,
    startedAt: daysAgo(30),
    finishedAt: daysAgo(29.95),
  }));
  const state = stateWith({}, { sessions: away, sets });
  expect(ask('recalibrate my plan', state)?.draft?.lines).toEqual([
    {
      ar: 'أسبوع خفيف للرجوع (بيخلص لوحده بعد ٧ أيام)',
      en: 'A lighter comeback week (ends by itself after 7 days)',
    },
  ]);
  const profile = confirm('recalibrate my plan', state);
  // Comparing the whole profile proves that the comeback touches nothing but the lighter week and
  // the version. `deloadWeek` is compared with itself, so its dates aren't checked here.
  expect(profile).toEqual({ ...state.profile, preferenceVersion: 2, deloadWeek: profile.deloadWeek });
  // The lighter week is now in the profile, so asking again must not offer another.
  expect(ask('recalibrate my plan', { ...state, profile })?.draft).toBeNull();
});

it('offers what it has learned, until that is waved off', () => {
  const exerciseFeedbackLog = [2, 1].map((days) => ({
    exerciseId: 'barbell_bench',
    sessionId: sampleSession(days).id,
    answer: 'boring' as const,
    atUtc: daysAgo(days),
  }));
  const state = stateWith({}, { exerciseFeedbackLog });
  // Two "boring" answers about one exercise, from two workouts, are enough for a single proposal
  // to rotate it out.
  const [learned, ...others] = learnedForCoach(state, NOW);
  expect(learned).toMatchObject({ kind: 'rotateOut', exerciseId: 'barbell_bench' });
  expect(others).toEqual([]);
  // Its own id, put among the dismissed ones, silences it; the feedback itself stays in the log.
  expect(learnedForCoach({ ...state, recommendationsDismissed: [learned?.id ?? ''] }, NOW)).toEqual([]);
});

/**
 * The kind isn't `comeback`, so these actions reach the checks of `recalibrate`. `changes` comes
 * last and can replace what stands before it.
 */
const proposal = (changes: object): CoachEngineAction => ({
  kind: 'recalibrate',
  proposal: { kind: 'fewerDays', message: { ar: '', en: '' }, ...changes },
});

/**
 * An injury without an end, so it still counts at `NOW`.
 */
const HURT: Partial<TrainingProfile> = {
  programAdjustments: [
    {
      ...{ id: 'knee', kind: 'injury', muscles: [], exerciseIds: [], regions: ['knee'], source: 'user' },
      ...{ startsAtUtc: NOW, endsAtUtc: null },
    },
  ],
};

// The third column changes the profile, not the action. The fast pace is a valid value, yet it is
// refused once for age and once for the injury, with the same issue as a `targetRir` of 99, which
// fails when the formulas are merged. Seven days and 10 minutes lie just outside 1 to 6 and 15 to
// 120.
it.each<[string, CoachEngineAction, Partial<TrainingProfile>]>([
  ['NO_DELOAD', { kind: 'deloadEnd' }, {}],
  ['DAYS_RANGE', proposal({ profilePatch: { daysPerWeek: 7 } }), {}],
  ['WEEKDAYS', proposal({ profilePatch: { scheduledWeekdays: [1, 1, 3] } }), {}],
  ['DURATION_RANGE', proposal({ profilePatch: { durationMinutes: 10 } }), {}],
  ['INVALID_TRAINING_FORMULA', proposal({ formulaPatch: { targetRir: 99 } }), {}],
  ['INVALID_TRAINING_FORMULA', proposal({ formulaPatch: { progressionPace: 'fast' } }), { birthYear: 1960 }],
  ['INVALID_TRAINING_FORMULA', proposal({ formulaPatch: { progressionPace: 'fast' } }), HURT],
  ['EMPTY', proposal({ profilePatch: {} }), {}],
])('refuses with %s', (issue, action, profile) => {
  expect(applyCoachEngineAction(stateWith(profile).profile, action, NOW)).toEqual({ ok: false, issue });
});

it('names the keys that an undo must put back', () => {
  // The slower pace isn't held back by age or injury; only `fast` is.
  const change = { profilePatch: { daysPerWeek: 3 }, formulaPatch: { progressionPace: 'conservative' } };
  // The list must match in full and in order, which follows the order of the spreads in
  // `recalibrate`. The version rises by one although two things changed, and isn't among the keys.
  expect(applyCoachEngineAction(FRESH.profile, proposal(change), NOW)).toMatchObject({
    ok: true,
    keys: ['daysPerWeek', 'trainingFormula', 'trainingFormulaStartedAtUtc'],
    profile: { daysPerWeek: 3, preferenceVersion: FRESH.profile.preferenceVersion + 1 },
  });
});
