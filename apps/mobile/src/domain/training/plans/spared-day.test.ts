/*
 * Holds plans that are already on the phone against a state that has changed since: pain, bans,
 * missing kit, care, a pregnancy. A test puts a bundle into the plan cache, derives a changed
 * state, and reads what is planned, offered as a swap or asked of the server. The cache is shared,
 * so it is filled anew before each test, and a test that needs other days overwrites it before it
 * asks. What edits the stored bundle has to run after the plan was put there.
 */
import {
  type CareArea,
  type CoachSessionHints,
  emptyCoachSessionHints,
  localDay,
  MS_PER_DAY,
  type ProgramAdjustment,
  planBundleRequestSchema,
} from '@velmo/contracts';
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import type { BlockAlternative, PlanBlock, PlanDecision } from '@velmo/training-engine';
import { beforeEach, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { todayHints, withTodayHints } from '../../coach/chat/today-hints';
import { withPain } from '../../guide/onboarding/pain';
import { withAnswer, withDaysOff, withRestForPain } from '../../person/health/check-in';
import { finishEquipmentSession, setEquipmentStatus } from '../../person/places/equipment-status';
import { withPainfulExercise } from '../../workout/live/replace-exercise';
import { withStartedWorkout } from '../../workout/start-workout';
import { exerciseRest, withAdjustment } from '../program/adjustment-changes';
import { withMakeUpDay } from '../week/make-up-day';
import { withWishForToday } from '../wish-for-today';
import { readySession } from './bundle-days';
import { nextWorkoutForecast } from './next-workout';
import { getPlanBundleCache, setPlanBundleCache } from './plan-cache';
import { planBundleRequest } from './plan-request';
import { planSettingsKey } from './plan-settings';
import { plannerInputForState } from './planner-input';
import { PLAN_OWNER, planFromToday, REST_DAY, WORKOUT_DAY } from './sample-bundle.testing';
import { harmlessFirst } from './spared-day';
import { swapOptions } from './swap-options';
import { isPlanOutdated, planForState } from './todays-plan';

const { plan } = sampleSession(1);
const NOW = new Date().toISOString();
const TOMORROW = new Date(Date.parse(NOW) + MS_PER_DAY).toISOString();
const state: AppState = { ...initialState(), cloudOwnerId: PLAN_OWNER };

/**
 * Blocks differ in their exercise alone; sets, loads and the rest come from the sample's first
 * block.
 */
const blockOf = (exerciseId: string): PlanBlock => ({ ...(plan.blocks[0] as PlanBlock), exerciseId });
const other = (exerciseId: string): BlockAlternative => ({
  exerciseId,
  kind: 'busy',
  block: blockOf(exerciseId),
});
/**
 * For a day without a workout this is its kind, so a failed comparison shows what came instead.
 */
const idsOf = (decision: PlanDecision) =>
  decision.kind === 'workout' ? decision.plan.blocks.map(({ exerciseId }) => exerciseId) : decision.kind;

/** A week that came before anything hurt, with something else for the first exercise of each day. */
function planWith(
  exerciseIds: readonly string[],
  others: readonly string[] = [],
  today?: PlanDecision,
): void {
  // The workout stands on today and tomorrow. A given `today` replaces the first of them and
  // leaves the workout for the day after.
  const workout = { ...WORKOUT_DAY, plan: { ...plan, blocks: exerciseIds.map(blockOf) } } as PlanDecision;
  planFromToday(today ?? workout, workout);
  const cache = getPlanBundleCache();
  // Alternatives go by the place of the block: `others` belongs to the first exercise, and the
  // later ones have none. An exercise without any can therefore only be dropped, unless another
  // day has something for it.
  const bundles = cache.bundles.map((stored) => ({
    ...stored,
    bundle: {
      ...stored.bundle,
      days: stored.bundle.days.map((day) => ({
        ...day,
        alternatives: [others.map(other), ...exerciseIds.slice(1).map(() => [])],
        sessions: [
          {
            kind: 'mobility' as const,
            minutes: 10,
            plan: { ...plan, blocks: ['cobra_stretch', 'cat_cow'].map(blockOf) },
          },
          { kind: 'functional' as const, minutes: 15, plan: { ...plan, blocks: [blockOf('burpee')] } },
        ],
      })),
    },
  }));
  setPlanBundleCache({ ...cache, bundles });
}

/** The plans on this phone were made from the settings as they are. */
function rememberSettings(): void {
  // Has to come after `planWith` or `planFromToday`, since those store bundles without `settings`.
  // The key is that of the plain `state`, so a changed state can be told from it.
  const cache = getPlanBundleCache();
  const settings = planSettingsKey(state);
  setPlanBundleCache({ ...cache, bundles: cache.bundles.map((stored) => ({ ...stored, settings })) });
}

/**
 * Leaves out the `soundRequest` step of `requestFor`, so the schema checks below see what
 * `planBundleRequest` gives by itself.
 */
const requestOf = (of: AppState) =>
  planBundleRequest(plannerInputForState(of, NOW), {
    state: of,
    ownerId: PLAN_OWNER,
    variant: '',
    previousPlans: [],
  });

/**
 * Where `todayHints` makes nothing of the change, the plain state comes back.
 */
const withHints = (change: Partial<CoachSessionHints>): AppState => {
  const hints = todayHints({ ...emptyCoachSessionHints(), ...change });
  return hints ? withTodayHints(state, hints, NOW) : state;
};
const hurt = withHints({ painRegions: ['shoulder'] });

beforeEach(() =>
  planWith(['barbell_bench', 'db_curl', 'dip'], ['smith_bench', 'leg_extension', 'cable_row']),
);

it('takes what loads a shoulder that hurts today out of a plan from before, today alone', () => {
  planWith(['barbell_bench', 'db_curl', 'dip'], ['smith_bench', 'db_bench', 'leg_extension', 'cable_row']);
  // The bench press gives way to leg_extension, the first alternative that spares the shoulder,
  // past smith_bench and db_bench. The dip has no alternatives and drops out.
  expect(idsOf(planForState(hurt, NOW))).toEqual(['leg_extension', 'db_curl']);
  // The same object is asked for, not an equal one, so the result has to be remembered between
  // calls instead of being built again.
  expect(planForState(hurt, NOW)).toBe(planForState(hurt, NOW));
  expect(idsOf(planForState(withHints({ painPattern: 'elbow_flexion' }), NOW))).toEqual([
    'barbell_bench',
    'dip',
  ]);
  // The hint was given for today, so tomorrow's plan is whole again.
  expect(idsOf(planForState(hurt, TOMORROW))).toEqual(['barbell_bench', 'db_curl', 'dip']);
});

it('has a lift of another day in the place of what hurts, for the same muscle if there is one', () => {
  const workout = (...ids: string[]) =>
    ({ ...WORKOUT_DAY, plan: { ...plan, blocks: ids.map(blockOf) } }) as PlanDecision;
  planFromToday(workout('goblet_squat', 'db_rdl'), workout('db_floor_press', 'leg_curl', 'db_rdl'));
  // Hides the outer `hurt`: here one exercise is painful, not a region.
  const hurt = withPainfulExercise(state, 'db_rdl', NOW);
  expect(idsOf(planForState(hurt, NOW))).toEqual(['goblet_squat', 'leg_curl']);
  // Today could borrow leg_curl from tomorrow. Tomorrow has that already, so it gets goblet_squat
  // from today instead of the same lift twice.
  expect(idsOf(planForState(hurt, TOMORROW, { askedAt: NOW }))).toEqual([
    'db_floor_press',
    'leg_curl',
    'goblet_squat',
  ]);
});

it('leaves out what the user wants none of for some weeks', () => {
  // Names the dip and smith_bench but not the bench press, which the plan begins with.
  const ban: ProgramAdjustment = {
    ...{ id: 'ban', kind: 'avoidExercise', muscles: [], exerciseIds: ['dip', 'smith_bench'], regions: [] },
    ...{ startsAtUtc: NOW, endsAtUtc: TOMORROW, source: 'user' },
  };
  const banned = { ...state, profile: withAdjustment(state.profile, ban, NOW) };
  // What strains as much in the same way goes with it.
  expect(idsOf(planForState(banned, NOW))).toEqual(['leg_extension', 'db_curl']);
  // db_bench is not among the day's alternatives. It comes after the two that are, and the banned
  // smith_bench is missing.
  expect(swapOptions(banned, { plan, blockIndex: 0, now: NOW })).toEqual([
    'leg_extension',
    'cable_row',
    'db_bench',
  ]);
});

it('offers who finds a heavy leg press too easy a bar, and nothing that more weight there would outdo', () => {
  const noHarder = ['goblet_squat', 'leg_extension', 'horizontal_leg_press', 'everkinetic_881'];
  planWith(['leg_press'], [...noHarder, 'barbell_squat']);
  const press = { ...plan, blocks: [{ ...blockOf('leg_press'), suggestedLoadKg: 205 }] };
  const offered = swapOptions(state, { plan: press, blockIndex: 0, reason: 'tooEasy', now: NOW });
  expect(offered).toContain('barbell_squat');
  // Swaps may also come from beyond the planned alternatives, so the test looks for these four
  // instead of comparing the whole list.
  expect(offered.filter((id) => noHarder.includes(id))).toEqual([]);
});

it('offers nothing on the same machine while somebody else is on it', () => {
  planWith(['lat_pulldown'], ['close_grip_pulldown', 'straight_arm_pulldown']);
  const pulldown = { ...plan, blocks: [blockOf('lat_pulldown')] };
  const offered = (reason?: string) =>
    swapOptions(state, { plan: pulldown, blockIndex: 0, reason, now: NOW });
  expect(offered()).toContain('close_grip_pulldown');
  // The close grip was offered a line above and is gone once the reason is `busy`. Of the three
  // that are left, only straight_arm_pulldown was planned as an alternative; the other two come
  // from elsewhere.
  expect(offered('busy')).toEqual(['assisted_pullup', 'plate_pulldown', 'straight_arm_pulldown']);
});

it('puts what asks much less last, and leaves it out where the weight was too easy', () => {
  planWith(['leg_press'], ['bodyweight_squat', 'split_squat', 'goblet_squat']);
  const press = { ...plan, blocks: [{ ...blockOf('leg_press'), suggestedLoadKg: 140 }] };
  const offered = (reason?: string) => swapOptions(state, { plan: press, blockIndex: 0, reason, now: NOW });
  // goblet_squat is the last of the planned alternatives and has to come out first for each of
  // these reasons, so the order they were stored in doesn't decide.
  expect([undefined, 'busy', 'bored'].map((reason) => offered(reason)[0])).toEqual(
    Array(3).fill('goblet_squat'),
  );
  expect(offered('tooEasy')).not.toContain('bodyweight_squat');
});

it('offers no push-up on the knees to who finds heavy dumbbells too easy, nor a wall', () => {
  planWith(['db_floor_press'], ['wall_pushup', 'knee_pushup', 'pushup', 'diamond_pushup']);
  const press = { ...plan, blocks: [{ ...blockOf('db_floor_press'), suggestedLoadKg: 22.68 }] };
  const heavy = { ...state, bodyweights: [{ id: 'w', date: NOW.slice(0, 10), kg: 90 }] };
  const offered = (reason?: string) => swapOptions(heavy, { plan: press, blockIndex: 0, reason, now: NOW });
  // The diamond push-up stands last among the alternatives and has to lead once the dumbbells were
  // too easy.
  expect(offered('tooEasy')[0]).toBe('diamond_pushup');
  expect(offered('tooEasy')).not.toContain('knee_pushup');
  // The wall is ruled out even when no reason is given; for the knees that is asked only of
  // `tooEasy`.
  expect(offered()).not.toContain('wall_pushup');
});

it('sends nobody from light dumbbells overhead to push-ups on the way to a handstand', () => {
  planWith(['db_shoulder_press'], ['pike_pushup', 'machine_shoulder_press']);
  const offeredFor = (suggestedLoadKg: number) => {
    const press = { ...plan, blocks: [{ ...blockOf('db_shoulder_press'), suggestedLoadKg }] };
    return swapOptions(state, { plan: press, blockIndex: 0, now: NOW });
  };
  // One and the same alternative is judged by the weight in use: with 9 kg it stays away, with 22
  // kg it is offered.
  expect([9, 22].map((kg) => offeredFor(kg).includes('pike_pushup'))).toEqual([false, true]);
});

it('has nothing harder in the place of what is too hard', () => {
  planWith(['leg_press', 'db_curl'], ['barbell_squat', 'hack_squat']);
  const without = (reason: 'tooHard' | 'bored') => {
    const rest = exerciseRest('leg_press', reason, { now: NOW, source: 'user' });
    // Stops the test at once if there is no adjustment to apply, and narrows the type for the next
    // line.
    if (!rest) throw new Error('No such exercise');
    return idsOf(planForState({ ...state, profile: withAdjustment(state.profile, rest, NOW) }, NOW));
  };
  // Out of boredom the first alternative will do, which is barbell_squat. After `tooHard` it is
  // passed over for hack_squat, though the same exercise is being replaced.
  expect([without('bored'), without('tooHard')]).toEqual([
    ['barbell_squat', 'db_curl'],
    ['hack_squat', 'db_curl'],
  ]);
  // Another grip would leave plans together with it.
  planWith(['pullup'], ['chin_up', 'lat_pulldown']);
  const pullUps = { ...plan, blocks: [blockOf('pullup')] };
  const offered = swapOptions(state, { plan: pullUps, blockIndex: 0, reason: 'tooHard', now: NOW });
  expect([offered.includes('lat_pulldown'), offered.includes('chin_up')]).toEqual([true, false]);
});

it('leaves out what needs kit that was found missing since the plan came', () => {
  const availability = { ...state.equipment.availability, barbell: 'absent' as const };
  const without = { ...state, equipment: { ...state.equipment, availability } };
  // The stored plan now counts as made while there was still a barbell, which is what `without`
  // differs from.
  rememberSettings();
  expect(idsOf(planForState(without, NOW))).toEqual(['smith_bench', 'db_curl', 'dip']);
  planWith(['barbell_bench']);
  rememberSettings();
  // With no alternative for its one exercise nothing is left of the workout. The day then says
  // that the constraints conflict, where pain or a pregnancy would make it a rest.
  expect(planForState(without, NOW).kind).toBe('constraintsConflict');
});

it('leaves the gym’s machines behind on the way home, also where an exercise is swapped', () => {
  const gym = { ...state, equipment: createDefaultEquipment('gym') };
  const equipment = createDefaultEquipment('home');
  const home = { ...gym, equipment };
  planWith(['barbell_squat', 'db_curl', 'cable_crunch'], ['leg_press', 'goblet_squat']);
  const cache = getPlanBundleCache();
  // The bundle has to count as made for the gym. `rememberSettings` would stamp it with the key of
  // the plain `state`.
  const settings = planSettingsKey(gym);
  setPlanBundleCache({ ...cache, bundles: cache.bundles.map((stored) => ({ ...stored, settings })) });
  expect(idsOf(planForState(gym, NOW))).toEqual(['barbell_squat', 'db_curl', 'cable_crunch']);
  // At home leg_press is passed over for goblet_squat, and cable_crunch, which has no alternative,
  // drops out.
  expect(idsOf(planForState(home, NOW))).toEqual(['goblet_squat', 'db_curl']);
  const ride = { ...plan, focus: 'cardio', blocks: [blockOf('treadmill_run')] };
  planFromToday({ ...WORKOUT_DAY, plan: ride } as PlanDecision, WORKOUT_DAY);
  // `planFromToday` has just replaced the bundle, so the gym's settings have to be put on the new
  // one too.
  const rides = getPlanBundleCache().bundles.map((stored) => ({ ...stored, settings }));
  setPlanBundleCache({ ...getPlanBundleCache(), bundles: rides });
  // The treadmill is all there is today. Without it the day becomes a rest, and tomorrow's workout
  // isn't moved up.
  expect([gym, home].map((at) => planForState(at, NOW).kind)).toEqual(['workout', 'rest']);
  const squat = { ...plan, blocks: [blockOf('barbell_squat')] };
  // The bundle stored by now has no alternatives, so leg_press is found outside the plan. That
  // makes its absence at home a matter of the equipment.
  expect(swapOptions(gym, { plan: squat, blockIndex: 0, now: NOW })).toContain('leg_press');
  expect(swapOptions(home, { plan: squat, blockIndex: 0, now: NOW })).not.toContain('leg_press');
});

it('offers nothing that loads it in place of an exercise, also once the workout has begun', () => {
  const began = withStartedWorkout(hurt, plan, {
    sessionId: 'a',
    now: NOW,
    newId: () => crypto.randomUUID(),
  });
  // The answer has to be the same before the start and during the workout: smith_bench stays out
  // of both.
  for (const each of [hurt, began]) {
    expect(swapOptions(each, { plan, blockIndex: 0, now: NOW })).toEqual(['leg_extension', 'cable_row']);
  }
});

it('takes it out of the next workout too, for who trains on a day of rest', () => {
  planWith(['barbell_bench', 'db_curl', 'dip'], ['smith_bench', 'leg_extension', 'cable_row'], REST_DAY);
  expect(planForState(hurt, NOW).kind).toBe('rest');
  // Training on a day of rest takes tomorrow's workout, and today's pain applies to it. The next
  // line shows the same workout untouched for who has no pain.
  expect(idsOf(planForState(hurt, NOW, { force: true }))).toEqual(['leg_extension', 'db_curl']);
  expect(idsOf(planForState(state, NOW, { force: true }))).toEqual(['barbell_bench', 'db_curl', 'dip']);
});

it('asks for a plan that spares it until midnight', () => {
  const request = requestOf(hurt);
  expect(planBundleRequestSchema.safeParse(request).error).toBeUndefined();
  const [pain] = request.profile.programAdjustments ?? [];
  // The hint for today travels as an injury among the program's adjustments, as the request has
  // it.
  expect(pain).toMatchObject({ kind: 'injury', regions: ['shoulder'] });
  // It may last a day at most, so that a plan for the week doesn't spare the shoulder for longer
  // than was said.
  expect(Date.parse(pain?.endsAtUtc ?? '') - Date.parse(NOW)).toBeLessThanOrEqual(MS_PER_DAY);
  // The adjustment exists in the request alone. Were it written to the profile, it would outlast
  // today.
  expect(hurt.profile.programAdjustments ?? []).toEqual([]);
});

it('has the next workout on a day of rest that was made one for training, also before a new plan comes', () => {
  planFromToday(REST_DAY, WORKOUT_DAY);
  rememberSettings();
  const today = localDay(NOW, state.timezone);
  const added = { ...state, profile: withMakeUpDay(state.profile, today, today) };
  // The stored plan still says rest for today. The added training day alone brings the next
  // workout forward.
  expect([state, added].map((of) => planForState(of, NOW).kind)).toEqual(['rest', 'workout']);
  const tired = withAnswer(added, { restRequested: true }, NOW);
  // A wish for rest outweighs the training day that was added.
  expect(planForState(tired, NOW).kind).toBe('rest');
});

it('rests on the day after a workout that hurt, says why, and leaves the care for it', () => {
  // The two days differ in their focus alone, so that is what decides which of them gives way to
  // rest.
  const lifting = { ...WORKOUT_DAY, plan: { ...plan, focus: 'full_body' } } as PlanDecision;
  const care = { ...WORKOUT_DAY, plan: { ...plan, focus: 'care' } } as PlanDecision;
  const minutesAgo = (minutes: number) => new Date(Date.parse(NOW) - 60_000 * minutes).toISOString();
  const session = {
    ...sampleSession(1),
    status: 'completed' as const,
    startedAt: minutesAgo(60),
    finishedAt: minutesAgo(5),
  };
  // The pain is reported 30 minutes ago, within a workout that ran from 60 to 5 minutes ago. That
  // ties the rest to the workout.
  const hurting = withRestForPain({ ...state, sessions: [session] }, minutesAgo(30));
  const tomorrow = (planned: PlanDecision, of: AppState) => {
    planFromToday(planned, planned);
    return planForState(of, TOMORROW);
  };
  expect(tomorrow(lifting, hurting)).toMatchObject({ kind: 'rest', reasons: [{ code: 'REST_AFTER_PAIN' }] });
  expect(tomorrow(care, hurting).kind).toBe('workout');
  const asked = { ...REST_DAY, reasons: [{ code: 'REST_REQUESTED_OR_RECOMMENDED' }] } as PlanDecision;
  // The day was a rest already, for a more general reason; the pain has to take its place as what
  // the user is told.
  expect(tomorrow(asked, hurting)).toMatchObject({ reasons: [{ code: 'REST_AFTER_PAIN' }] });
  // Two days later it's another reason, though the answer of then still stands.
  const dayBefore = { ...session, startedAt: minutesAgo(1500), finishedAt: minutesAgo(1445) };
  // Again said during the workout, but that one ended 1445 minutes ago, just over a day. Seen from
  // tomorrow it lies two days back.
  const hurtBefore = withRestForPain({ ...state, sessions: [dayBefore] }, minutesAgo(1470));
  const moved = withDaysOff(hurtBefore, [localDay(TOMORROW, state.timezone)], NOW);
  expect(tomorrow(lifting, moved)).toMatchObject({ reasons: [{ code: 'REST_REQUESTED_OR_RECOMMENDED' }] });
  // This time the answer comes five minutes after the workout's end. It counts as a plain wish for
  // rest, and even the day of care gives way to it.
  const off = withRestForPain({ ...state, sessions: [session] }, NOW);
  expect(tomorrow(care, off)).toMatchObject({ reasons: [{ code: 'REST_REQUESTED_OR_RECOMMENDED' }] });
});

it('names no later workout as the next one while a day is empty for pain alone', () => {
  const care = (...ids: string[]) =>
    ({ ...WORKOUT_DAY, plan: { ...plan, focus: 'care', blocks: ids.map(blockOf) } }) as PlanDecision;
  // Rest today, one drill tomorrow and another on the day after, so it can be told which day a
  // painful exercise empties.
  planFromToday(REST_DAY, care('cobra_stretch'), care('cat_cow'));
  const careMode = { enabled: true, areas: ['lower_back'], stages: {}, plan: 'only' } as never;
  const inCare = { ...state, profile: { ...state.profile, careMode } };
  const nextDay = (of: AppState) => nextWorkoutForecast(of, NOW)?.availableAt;
  expect(nextDay(inCare)).toBe(TOMORROW);
  expect(nextDay(withPainfulExercise(inCare, 'cat_cow', NOW))).toBe(TOMORROW);
  // Tomorrow's only drill is out. The day after still has a workout, but naming it would pass over
  // tomorrow as if nothing had been planned.
  expect(nextDay(withPainfulExercise(inCare, 'cobra_stretch', NOW))).toBeUndefined();
});

it('asks what hurts after a setup that heard of a pain, and has nobody rest for it once they say so', () => {
  const inPain = withPain(state, true, NOW);
  // `hurt` names the shoulder for today, so for this day the place of the pain is known.
  const toldWhat = withPain(hurt, true, NOW);
  const plans = [
    planForState(inPain, NOW),
    planForState(inPain, NOW, { force: true }),
    planForState(toldWhat, NOW),
    // What is said of today says nothing of tomorrow.
    planForState(toldWhat, TOMORROW),
  ];
  // While the place is unknown the day is a rest, and training anyway keeps that reason. Naming
  // the shoulder brings the workout back without the movements that load it, for today only.
  expect(plans).toMatchObject([
    { kind: 'rest', reasons: [{ code: 'PAIN_PLACE_UNKNOWN' }] },
    { kind: 'workout', reasons: [{ code: 'PAIN_PLACE_UNKNOWN' }] },
    { kind: 'workout', reasons: [{ code: 'PAIN_MOVEMENT_EXCLUDED' }] },
    { kind: 'rest', reasons: [{ code: 'PAIN_PLACE_UNKNOWN' }] },
  ]);
  const { profile } = inPain;
  const careOf = (area: CareArea) => ({ careMode: { enabled: true, areas: [area], stages: {} } as never });
  // A restricted movement or care for a knee tells enough of where it hurts to train around it.
  // Care for a rounded back doesn't, so the rest remains.
  const told: readonly (readonly [Partial<AppState['profile']>, string])[] = [
    [{ restrictedPatterns: ['squat'] }, 'workout'],
    [careOf('knee'), 'workout'],
    [careOf('rounded_back'), 'rest'],
  ];
  for (const [change, kind] of told) {
    expect(planForState({ ...inPain, profile: { ...profile, ...change } }, NOW).kind).toBe(kind);
  }
  // The server hears of the unknown pain as a wish for rest. Once the place is named that wish is
  // withdrawn, unless the user asked for rest themselves, as below.
  expect(requestOf(inPain).feedback?.restRequested).toBe(true);
  expect(requestOf(toldWhat).feedback?.restRequested).toBe(false);
  const wantsRest = withAnswer(hurt, { restRequested: true }, NOW);
  expect(requestOf(wantsRest).feedback?.restRequested).toBe(true);
});

const nutritionBody = {
  sex: 'female',
  heightCm: 165,
  birthYear: 1998,
  context: 'pregnancy',
  goal: 'maintain',
  targetsMode: 'manual',
} as const;
const pregnant: AppState = { ...state, nutritionBody };

it('keeps what a pregnancy rules out of every plan on this phone, and sends the reason to nobody', () => {
  planWith(['crunch', 'db_curl', 'pullup'], ['sit_up', 'bird_dog']);
  const decision = planForState(pregnant, NOW);
  // The crunch becomes bird_dog, since sit_up is ruled out as well. The pull-up has no alternative
  // and drops out.
  expect(idsOf(decision)).toEqual(['bird_dog', 'db_curl']);
  expect(decision).toMatchObject({ reasons: [{ code: 'PREGNANCY_CARE' }] });
  const mobility = readySession(pregnant, NOW, { kind: 'mobility', minutes: 10 });
  // Ready sessions are filtered too: of the two stretches cobra_stretch goes. The functional one
  // has nothing but burpees, so none of it is left and the answer is null.
  expect(mobility?.blocks.map(({ exerciseId }) => exerciseId)).toEqual(['cat_cow']);
  expect(readySession(pregnant, NOW, { kind: 'functional', minutes: 15 })).toBeNull();
  const request = requestOf(pregnant);
  expect(planBundleRequestSchema.safeParse(request).error).toBeUndefined();
  // Searches the whole text of the request, so the word may not turn up in a reason, a key or a
  // nested value either.
  expect(JSON.stringify(request)).not.toMatch(/pregnan/i);
  planWith(['crunch', 'pullup']);
  // Neither exercise has an alternative, and an emptied day is a rest here, not a conflict.
  expect(planForState(pregnant, NOW).kind).toBe('rest');
});

it('raises no load in a pregnancy', () => {
  const basis = { referenceReps: 15, conversionFactor: null, discount: null, roundedTo: null, capKg: null };
  const suggested = (loadKg: number, lastKg: number) => ({
    ...blockOf('db_curl'),
    suggestedLoadKg: loadKg,
    reasons: [{ code: 'LOAD_STEP_AFTER_EXTRA_REPS' }],
    loadSuggestion: {
      loadKg,
      loadSemantics: 'perImplement',
      basis: { ...basis, referenceLoadKg: lastKg },
    } as never,
  });
  // The last weight is the ceiling: 12 kg planned after 10 comes down to 10, while 8 after 10 is
  // lower already and stays. The reason that told of a step up goes in both cases.
  for (const [plannedKg, lastKg, expectedKg] of [
    [12, 10, 10],
    [8, 10, 8],
  ] as const) {
    planFromToday({
      ...WORKOUT_DAY,
      plan: { ...plan, blocks: [suggested(plannedKg, lastKg)] },
    } as PlanDecision);
    const decision = planForState(pregnant, NOW);
    expect(decision.kind === 'workout' && decision.plan.blocks[0]).toMatchObject({
      suggestedLoadKg: expectedKg,
      reasons: [],
      loadSuggestion: { loadKg: expectedKg },
    });
  }
});

it('knows that a plan from before a pregnancy is an old one', () => {
  planFromToday(WORKOUT_DAY);
  rememberSettings();
  // The settings were stamped before the pregnancy, so the key has to change with it even though
  // the profile is the same.
  expect([isPlanOutdated(state, NOW), isPlanOutdated(pregnant, NOW)]).toEqual([false, true]);
});

it('knows that a wish for one day makes no later plan an old one', () => {
  rememberSettings();
  const isOld = (of: AppState, now = NOW) => isPlanOutdated(of, now);
  const crowded = withWishForToday(state, { crowdedGym: true }, NOW);
  // The wish for a crowded gym makes today's plan an old one. By tomorrow it has run out and the
  // stored settings match again.
  expect([isOld(state), isOld(crowded), isOld(crowded, TOMORROW)]).toEqual([false, true, false]);
  // Nor does a machine that was taken during a workout.
  const has = setEquipmentStatus(state.equipment, 'bench', 'present', null, NOW, 'UTC');
  const busy = setEquipmentStatus(has, 'bench', 'temporarilyBusy', 'a-workout', NOW, 'UTC');
  // Compares the key from before the bench was taken with the one after the workout gave it back.
  // If they differed, each finished workout could leave the plans outdated.
  const [before, after] = [has, finishEquipmentSession(busy, 'a-workout')].map((equipment) =>
    planSettingsKey({ ...state, equipment }),
  );
  expect(after).toBe(before);
  // On the day after, the plan that was made with the wish is up to date.
  const cache = getPlanBundleCache();
  const settings = planSettingsKey(crowded);
  setPlanBundleCache({ ...cache, bundles: cache.bundles.map((stored) => ({ ...stored, settings })) });
  // The other way round: the plan was made with the wish, so without it today's is old, while
  // tomorrow's never depended on it.
  expect([isOld(state), isOld(state, TOMORROW)]).toEqual([true, false]);
});

it('offers who looks after a knee no squats to add, unless they name them', () => {
  const careMode = { enabled: true, areas: ['knee'], stages: {} } as never;
  const cared = { ...state, profile: { ...state.profile, careMode } };
  // An id that the catalogue doesn't know would vanish from the list here, instead of ending up in
  // it as undefined.
  const found = ['barbell_squat', 'barbell_bench'].flatMap((id) => exerciseById(id) ?? []);
  const offered = (query: string, to: AppState) => harmlessFirst(found, query, to, NOW).map(({ id }) => id);
  expect(offered('', cared)).toEqual(['barbell_bench']);
  // Typing part of the name brings the squat back, but behind what does no harm, though it comes
  // first in `found`.
  expect(offered('bar', cared)).toEqual(['barbell_bench', 'barbell_squat']);
  expect(offered('', state)).toEqual(['barbell_squat', 'barbell_bench']);
  // Who does nothing but care begins with its drills, and squats not even without a weight.
  const all = ['pushup', 'bodyweight_squat', 'quad_set'].flatMap((id) => exerciseById(id) ?? []);
  const alone = {
    ...state,
    profile: { ...state.profile, careMode: { ...(careMode as object), plan: 'careFirst' } as never },
  };
  // quad_set moves from last to first, and the squat is missing although it needs no weight.
  expect(harmlessFirst(all, '', alone, NOW).map(({ id }) => id)).toEqual(['quad_set', 'pushup']);
  // Nor is what somebody has ruled out for good, which could only be locked.
  const ruledOut = { ...state, profile: { ...state.profile, excludedExerciseIds: ['barbell_bench'] } };
  expect(offered('', ruledOut)).toEqual(['barbell_squat']);
});

it('spares a belly that heals after a birth, in the plan, in swaps and in what is added', () => {
  const nursing: AppState = { ...state, nutritionBody: { ...nutritionBody, context: 'lactation' } };
  planWith(['lying_leg_raise', 'db_curl', 'pullup'], ['crunch', 'dead_bug']);
  // The crunch is passed over for dead_bug. Unlike in a pregnancy, the pull-up stays.
  expect(idsOf(planForState(nursing, NOW))).toEqual(['dead_bug', 'db_curl', 'pullup']);
  const old = { ...plan, blocks: [blockOf('lying_leg_raise')] };
  const offered = swapOptions(nursing, { plan: old, blockIndex: 0, now: NOW });
  expect(offered).toContain('dead_bug');
  const hard = ['crunch', 'reverse_crunch', 'flutter_kick', 'mountain_climber', 'ab_wheel_rollout'];
  // Only one of these five is among the stored alternatives. The others are looked for because
  // swaps can come from beyond the plan.
  expect(offered.filter((id) => hard.includes(id))).toEqual([]);
  const found = ['crunch', 'dead_bug'].flatMap((id) => exerciseById(id) ?? []);
  // With an empty query the crunch is left out of what can be added, not just moved to the end.
  expect(harmlessFirst(found, '', nursing, NOW).map(({ id }) => id)).toEqual(['dead_bug']);
  expect(planBundleRequestSchema.safeParse(requestOf(nursing)).error).toBeUndefined();
});
