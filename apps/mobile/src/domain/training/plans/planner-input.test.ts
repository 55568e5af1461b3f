/*
 * Follows the state of the app on its way to a plan: into the planner's input, on into the
 * request, and into the key that tells whether a plan still holds. The first group changes copies
 * of one shared state and looks at what `plannerInputForState` makes of them. The second hands
 * that input to `planBundleRequest` and holds the result against the schema of the request. The
 * last compares keys from `previewKey` and the lists of earlier plans from `previewPlanHistory`.
 * Times are counted from one fixed moment, so ages and local days come out the same on each run.
 */
import { type MuscleId, planBundleRequestSchema } from '@velmo/contracts';
import { exerciseById, MUSCLES } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { setEquipmentStatus } from '../../person/places/equipment-status';
import { withPainfulExercise } from '../../workout/live/replace-exercise';
import { bodyToday } from './body-today';
import { type PlanOptions, planVariant } from './plan-cache';
import { planBundleRequest } from './plan-request';
import { FOCUS_MUSCLES, plannerInputForState, presetEquipment } from './planner-input';
import { previewDependencies, previewKey, previewPlanHistory } from './preview-key';

const NOW = '2026-03-02T17:00:00.000Z';
/**
 * In early March Cairo is two hours ahead of UTC, so NOW is 19:00 on 2 March there. The wishes
 * below name that local day; with a NOW at 22:00 UTC or later they would be for yesterday.
 */
const state: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
const OWNER = sampleId(7, 1);
const { plan } = sampleSession(1);

const at = (offsetMs: number) => new Date(Date.parse(NOW) + offsetMs).toISOString();
const requestFor = (of: AppState, options = {}, variant = '') =>
  planBundleRequest(plannerInputForState(of, NOW, false, options), {
    state: of,
    ownerId: OWNER,
    variant,
    previousPlans: [],
  });

describe('the input of a plan', () => {
  // In the first row the check-in is 24 hours old to the millisecond: its soreness still counts,
  // but the low energy was for its own day and is normal again. In the second it is one
  // millisecond older, and the rest that was asked for no longer holds either.
  it.each([
    [0, { soreness: { chest: 2 }, energy: 'normal' }],
    [1, { soreness: {}, energy: 'normal', restRequested: false }],
  ])('takes a check-in of a day and %s ms as %j', (ms, expected) => {
    const feedback = { soreness: { chest: 2 as const }, energy: 'low' as const, restRequested: true };
    const told = { ...state, feedback, feedbackReportedAtUtc: at(-24 * 3_600_000 - ms) };
    expect(plannerInputForState(told, NOW).feedback).toMatchObject(expected);
  });

  it('follows what the user changed for today', () => {
    const today = {
      localDay: '2026-03-02',
      split: 'full_body' as const,
      painPatterns: ['squat', 'hinge'],
      crowdedGym: true,
    };
    // 'hinge' is told both here and in the wish for the day. The two lists are joined through a
    // set with the feedback first, so ['hinge'] and ['squat', 'hinge'] give ['hinge', 'squat'].
    const feedback = { ...state.feedback, painPatterns: ['hinge'] };
    const changed = { ...state, feedback, nextSessionOverride: today };
    expect(plannerInputForState(changed, NOW)).toMatchObject({
      profile: { split: 'full_body' },
      feedback: { painPatterns: ['hinge', 'squat'] },
      crowdedGym: true,
    });
    // A day later it is 3 March in Cairo, and the wish for 2 March no longer applies.
    const { crowdedGym } = plannerInputForState(changed, at(24 * 3_600_000));
    expect(crowdedGym).toBeUndefined();
  });

  it('prefers the lifts that the user has a goal for, from the moment of the goal on', () => {
    const goal = { id: OWNER, exerciseId: 'barbell_bench', loadKg: 61, reps: 5, createdAtUtc: NOW };
    const aiming = { ...state, liftGoals: [goal] };
    expect(requestFor(aiming).profile.favoriteExerciseIds).toEqual(['barbell_bench']);
    // The key has to change along with the favourites, or a plan made before the goal would still
    // pass as current.
    expect(previewKey(aiming, NOW, false, {})).not.toBe(previewKey(state, NOW, false, {}));
  });

  it('trains the muscles that are asked for', () => {
    const profileFor = (focus: string, muscles?: ['abs']) =>
      plannerInputForState(state, NOW, false, { focus, ...(muscles && { muscles }) }).profile;
    expect(profileFor('selected', ['abs'])).toMatchObject({
      split: 'custom',
      customSlots: [{ id: 'selected', muscles: ['abs'] }],
      musclePriority: { abs: 2 },
    });
    // An empty choice is still a choice: it gives a slot without muscles and doesn't fall back to
    // the program.
    expect(profileFor('selected').customSlots).toEqual([{ id: 'selected', muscles: [] }]);
    expect(profileFor('full').customSlots?.[0]?.muscles).toHaveLength(MUSCLES.length);
    // A focus that `FOCUS_MUSCLES` doesn't know changes nothing, so the split of the profile
    // stays.
    expect(profileFor('tails').split).toBe(state.profile.split);
  });

  it('trains what has recovered, as much as fits into the session', () => {
    // Makes each muscle sore at 3 except the rested ones, then reads which muscles the session was
    // given. The lengths used lie within the 15 to 120 minutes that a profile holds, so they
    // arrive unchanged.
    const recovered = (minutes: number, restedMuscles: readonly MuscleId[]) => {
      const sore = MUSCLES.map(({ id }) => id).filter((id) => !restedMuscles.includes(id));
      const soreness = Object.fromEntries(sore.map((id) => [id, 3 as const]));
      const tired = {
        ...state,
        feedback: { ...state.feedback, soreness },
        nextSessionOverride: { localDay: '2026-03-02', durationMinutes: minutes },
      };
      const { profile } = plannerInputForState(tired, NOW, false, { focus: 'recovered' });
      return profile.customSlots?.[0]?.muscles;
    };
    const rested: readonly MuscleId[] = ['chest', 'lats', 'quadriceps', 'biceps'];
    // Sorted on both sides, because the order of the ranking isn't what is tested here. Two hours
    // have room for the four rested muscles, a quarter of an hour for one.
    expect(recovered(120, rested)?.toSorted()).toEqual(rested.toSorted());
    expect(recovered(15, rested)).toHaveLength(1);
    // With nothing rested, the ranking and the fallback to the whole catalog are both filtered
    // down to nothing; sore muscles don't fill the gap.
    expect(recovered(60, [])).toEqual([]);
  });

  it('takes only the kit of the place, as far as it is confirmed', () => {
    const gym = {
      ...state.equipment,
      availability: { barbell: 'present', bench: 'absent', dumbbells: 'present' },
    };
    // A place can only take away. The bench belongs to the kit at home but stays absent, since the
    // user has none, while the barbell is present and is struck out. 'bodyweight' has no kit of
    // its own and leaves just the implied equipment.
    const kitAt = (preset?: string) => presetEquipment(gym as AppState['equipment'], preset).availability;
    expect(kitAt()).toEqual(gym.availability);
    expect(kitAt('home')).toEqual({ barbell: 'absent', bench: 'absent', dumbbells: 'present' });
    expect(kitAt('bodyweight')).toEqual({ barbell: 'absent', bench: 'absent', dumbbells: 'absent' });
  });
});

describe('the request for a plan', () => {
  const mine = (number: number, ms: number, changes = {}) =>
    sampleSet(number, 1, { userId: state.id, occurredAtUtc: at(ms), ...changes });

  // A set up to 59 seconds ahead of now is still taken, one 61 seconds ahead is not. Those from
  // 121 days ago, deleted or of another user drop out too. That leaves 2 (+59 s), 1 (-1 s) and 7
  // (-4 s), in this order and under the owner's id.
  it('tells of the user’s own sets of the last months, newest first', () => {
    const sets = [
      mine(1, -1000),
      mine(2, 59_000),
      mine(3, 61_000),
      mine(4, -121 * 24 * 3_600_000),
      mine(5, -2000, { deletedAtUtc: NOW }),
      mine(6, -3000, { userId: 'other' }),
      mine(7, -4000),
    ];
    const { events, profile } = requestFor({ ...state, sets });
    expect(events).toMatchObject([2, 1, 7].map((number) => ({ id: sampleId(1, number), userId: OWNER })));
    expect(profile.id).toBe(OWNER);
    // These are a second apart, so the whole lot is little more than an hour old: what cuts 4,100
    // to 4,000 is the limit on their number, not their age.
    const many = Array.from({ length: 4100 }, (_, index) => mine(index, -index * 1000));
    expect(requestFor({ ...state, sets: many }).events).toHaveLength(4000);
  });

  // Going through JSON drops members that are undefined, so the schema sees the request as it
  // reads once written out as text.
  const isAccepted = (request: object) =>
    planBundleRequestSchema.safeParse(JSON.parse(JSON.stringify(request))).error === undefined;

  // The wish is rounded to whole minutes first, 47.5 to 48. The profile then holds it within 15 to
  // 120, while the options carry the rounded wish itself: 180 becomes 120 in the one and stays 180
  // in the other.
  it.each([
    [10, 15, 10],
    [45, 45, 45],
    [47.5, 48, 48],
    [180, 120, 180],
  ])('passes its check with a day of %s minutes, which the profile holds as %s', (minutes, held, asked) => {
    const changed = {
      ...state,
      careCheckIns: Array.from({ length: 250 }, () => ({
        sessionId: 'a',
        atUtc: NOW,
        painBefore: 1,
        painAfter: null,
        redFlag: false,
      })),
      nextSessionOverride: { localDay: '2026-03-02', durationMinutes: minutes },
    };
    const request = requestFor(changed, { preset: 'home' }, '{"preset":"home"}');
    expect(isAccepted(request)).toBe(true);
    expect(request.profile.durationMinutes).toBe(held);
    expect(request.options).toEqual({
      todayOnly: true,
      variant: '{"preset":"home"}',
      durationMinutes: asked,
    });
    // Of 250 check-ins 200 go along.
    expect(request.careCheckIns).toHaveLength(200);
  });

  it('passes its check for the longest wish, of a user of whom much is known', () => {
    const equipment = setEquipmentStatus(
      state.equipment,
      'barbell',
      'temporarilyBusy',
      null,
      at(-1000),
      state.timezone,
    );
    // Its plan differs from the sample's in the focus alone. That is why the same weights and reps
    // are expected of both workouts below, and only this one is marked as light.
    const chair = sampleSession(2, { startedAt: at(-500), plan: { ...plan, focus: 'chair' } });
    // The crowded gym stands only in `upcomingSessionOverride`, so finding it in the options shows
    // that this wish is heeded as well. The members of a later version stand for a state with more
    // in it than the schema knows; they mustn't make the request fail.
    const known = {
      ...state,
      equipment,
      bodyweights: [{ id: OWNER, date: NOW, kg: 82.5 }],
      sets: [mine(1, -1000)],
      sessions: [sampleSession(1, { startedAt: at(-1000), standIns: { leg_press: 'barbell_squat' } }), chair],
      upcomingSessionOverride: { localDay: '2026-03-02', painPatterns: ['squat'], crowdedGym: true },
      aMemberOfALaterVersion: 1,
      profile: { ...state.profile, aMemberOfALaterVersion: 1 },
    };
    const muscles = MUSCLES.map(({ id }) => id);
    const dumbbellsKg = { db_lateral_raise: 60, incline_db_press: 60 };
    const reps = { barbell_bench: 6, incline_db_press: 6, db_lateral_raise: 6, triceps_pushdown: 6 };
    // Covers each named focus, so one that is added to `FOCUS_MUSCLES` is checked here without
    // further work.
    const wishes: PlanOptions[] = [
      { preset: 'bodyweight', focus: 'selected', muscles, style: 'calisthenics' },
      ...Object.keys(FOCUS_MUSCLES).map((focus) => ({ preset: 'cardio', focus })),
      { focus: 'recovered' },
    ];
    for (const wish of wishes) {
      const request = requestFor(known, wish, planVariant(true, wish, 100));
      // The wish is compared along with the answer so that a failure shows which one it was.
      expect([wish, isAccepted(request)]).toEqual([wish, true]);
      expect(request).toMatchObject({ bodyweightKg: 82.5, options: { crowdedGym: true } });
      expect(request.workouts).toEqual([
        { sessionId: sampleId(2, 1), dumbbellsKg, reps, standIns: { leg_press: 'barbell_squat' } },
        { sessionId: chair.id, dumbbellsKg, reps, light: true },
      ]);
    }
  });

  it('passes its check for who is sore all over, and leaves off imported exercises first', () => {
    const legs = ['barbell_squat', 'leg_curl'];
    const arms = ['barbell_bench', 'db_shoulder_press', 'lat_pulldown', 'ez_curl', 'triceps_pushdown'];
    const hurt = [...legs, ...arms].reduce((of, id) => withPainfulExercise(of, id, NOW), state);
    const out = bodyToday(hurt, NOW).excludedExerciseIds;
    const request = requestFor(hurt);
    // Makes sure that the list is a long one; with a short one nothing would have to be left off,
    // and the rest would prove little.
    expect(out.length).toBeGreaterThan(1000);
    expect(isAccepted(request)).toBe(true);
    // An id that the catalog doesn't know counts as reviewed too, so it has to stay in the list.
    const isReviewed = (id: string) => exerciseById(id)?.reviewStatus !== 'sourceImported';
    expect(request.profile.excludedExerciseIds).toEqual(expect.arrayContaining(out.filter(isReviewed)));
  });

  it('leaves out what there is nothing of', () => {
    const request = requestFor(state);
    // `toEqual` overlooks members that are undefined. The check with `in` below is stricter: the
    // empty lists of the input must not appear in the request even as keys.
    expect(request.options).toEqual({});
    expect(
      ['careCheckIns', 'previousPlans', 'bodyweightKg', 'workouts'].filter((key) => key in request),
    ).toEqual([]);
  });
});

describe('the key of a plan', () => {
  it('changes with whatever the plan depends on', () => {
    const key = previewKey(state, NOW, false, {});
    // Neither a copy of the state nor a second more on the clock may change the key.
    expect(previewKey({ ...state }, at(1000), false, {})).toBe(key);
    const observation = { id: 'a', kind: 'sleep', value: 1, start: NOW, end: NOW } as never;
    const changes: Partial<AppState>[] = [
      { sets: [sampleSet(1)] },
      { sets: [sampleSet(1, 0, { reps: 9 })] },
      { sessions: [sampleSession(1)] },
      { sessions: [sampleSession(1, { status: 'active' })] },
      { feedback: { ...state.feedback, energy: 'low' } },
      { healthImports: [observation] },
      { nextSessionOverride: { localDay: '2026-03-02', crowdedGym: true } },
      { upcomingSessionOverride: { localDay: '2026-03-02', crowdedGym: true } },
      { bodyweights: [{ id: 'a', date: NOW, kg: 80 }] },
    ];
    const others = [
      ...changes.map((change) => previewKey({ ...state, ...change }, NOW, false, {})),
      previewKey(state, at(24 * 3_600_000), false, {}),
      previewKey(state, NOW, true, {}),
      previewKey(state, NOW, false, { preset: 'home' }),
    ];
    // The set shows that the keys differ from one another as well, not just from the first: the
    // same wish for the next and for the upcoming session gives two keys. Here 9 changes and 3
    // other calls make 12, and 13 with the first.
    expect(new Set([key, ...others]).size).toBe(1 + others.length);
    // `planningKey` compares these values by identity. If a tip that was seen, or a second call,
    // brought a new object, it would hash the log again.
    const next = { ...state, seenTips: ['a'] };
    expect(previewDependencies(next).every((value, at) => value === previewDependencies(state)[at])).toBe(
      true,
    );
  });

  it('remembers the plans that were passed over', () => {
    // A plan as shown some days ago. The one from nine days ago is older than the session of five
    // days ago, and is in none of the results.
    const shown = (daysAgo: number) => ({ ...plan, createdAtUtc: at(-daysAgo * 24 * 3_600_000) });
    const history = (cached: object, wantsAnother = false) =>
      previewPlanHistory({
        cached: { key: 'a', plan: shown(1), earlierPlans: [shown(2), shown(9)], generation: 0, ...cached },
        key: 'a',
        wantsAnother,
        sessions: [sampleSession(1, { startedAt: at(-5 * 24 * 3_600_000) })],
        now: NOW,
        timezone: 'Africa/Cairo',
      });
    // The plan on the screen still fits its key, so it hasn't been passed over.
    expect(history({})).toEqual({ previous: [shown(2)], persist: [shown(2)] });
    // Under another key it has been, and joins the earlier ones at the end.
    expect(history({ key: 'b' })).toEqual({ previous: [shown(2), shown(1)], persist: [shown(2), shown(1)] });
    // Whoever wants another plan passes over this one for the request, but it isn't written down
    // as passed over yet.
    expect(history({}, true)).toEqual({ previous: [shown(2), shown(1)], persist: [shown(2)] });
    // Twelve earlier plans leave nothing to keep, though they are recent enough.
    expect(history({ earlierPlans: Array(12).fill(shown(2)) }).persist).toEqual([]);
  });
});
