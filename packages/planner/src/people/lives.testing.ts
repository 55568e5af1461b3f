/*
 * Pairs the request a planner gets for somebody with the numbers of the athlete who then does the
 * training. Each entry goes through `life`, which fills in what the entry leaves out and hands the
 * request part on to `person`; `logged` supplies a past where one is given. The two pregnant women
 * are the exception: they are built from the finished lives `mother` and `strongMother`, with only
 * the profile replaced. The table is built once when the module loads, so the constants it uses
 * have to stand above it. `satisfies` checks each entry while the keys keep their literal names.
 */
import type { PlanBundleRequest } from '@velmo/contracts';
import {
  CALISTHENICS_PARK_TEMPLATE,
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
} from '@velmo/exercise-catalog';
import { newCareMode, RECOMMENDED_TRAINING_MIX, withPregnancy } from '@velmo/training-engine';
import type { Athlete } from './athlete.testing';
import { logged } from './history.testing';
import { NOW, PERSON_ID, person, placeWith, RUNNER } from './people.testing';

/** Somebody whose weeks are played one after the other. */
export type Life = { readonly body: PlanBundleRequest; readonly athlete: Athlete };

/**
 * Spread into a profile so that the number of days and the list of weekdays change together; the
 * list has to hold as many days as `daysPerWeek` says, here four. `person` also reads
 * `daysPerWeek` to choose the recommended training mix, so these lives get the mix for 4 days
 * unless they bring their own. All of them share this one array, so changing it in place for one
 * life would change it for the others.
 */
const FOUR_DAYS = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] };
/**
 * Shared by both wheelchair users. `person` doesn't merge `adaptiveLimits` with the defaults but
 * takes the object as it is, so it has to be complete wherever it is given. The wheelchair user in
 * the gym spreads this one and adds `canTransfer: true`, which leaves both limits in force.
 */
const SEATED = { seatedOnly: true, noLegWork: true };

/**
 * Makes both halves of a life from two partial descriptions, so that an entry names only what sets
 * the person apart. `bodyKg` is the one number that reaches both halves: the athlete keeps it and
 * the request gets it as `bodyweightKg`. Nothing else is matched up here. A history in
 * `details.events` and the `benchKg` of the athlete are given separately, so whoever changes the
 * loads of one has to look at the other too. The type of `details` is taken from `person` because
 * its own name isn't exported.
 */
function life(details: Parameters<typeof person>[0], athlete: Partial<Athlete>): Life {
  // The spread comes last, so what an entry gives wins over the usual values. The runner passes
  // only `bodyKg: 68` and becomes 60 kg for `benchKg`, 68 for `bodyKg`, a gain of 0.01 and `rates:
  // true`. Fields without a usual value, such as `unit`, `skipsEach`, `kettlebellsKg` or
  // `ladders`, stay absent unless the entry has them. A new default here changes every life that
  // leaves the field out.
  const usual = { benchKg: 60, bodyKg: 75, weeklyGain: 0.01, rates: true, ...athlete };
  // The weight is read from `usual`, not from `athlete`, so that the request has one even when the
  // entry gives none: the person whose left leg carries nothing is planned at 75 kg. `details` is
  // spread after it, so a `bodyweightKg` given there would win in the request while the athlete
  // kept `bodyKg`, and the two halves would no longer agree.
  return { body: person({ bodyweightKg: usual.bodyKg, ...details }), athlete: usual };
}

/**
 * Gives the sore places the same care settings, two sessions of 15 minutes a week alongside the
 * training, so that those lives differ in the area and not in the dose. Several areas go into one
 * care mode: `careFor('wrist_hand', 'neck')` passes both in a single list. Care starts at `NOW`,
 * the same moment as the request, so no days of care lie behind these people when their weeks
 * begin. The parameter type follows `newCareMode`, which makes an area it doesn't know a type
 * error.
 */
const careFor = (...areas: Parameters<typeof newCareMode>[0]['areas']) =>
  newCareMode({ areas, plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW });

/**
 * The life before the pregnancy is added: `LIVES` copies it and passes its profile through
 * `withPregnancy`, while the history, the weight and the athlete stay as they are here. Her ten
 * weeks hold three sessions each, at the same loads throughout. The latest was 2 days before `NOW`
 * and the first 6 + 7 × 9 = 69 days before it. Squat and bench come twice a week, the other lifts
 * once. The negative `weeklyGain` overrides the usual 0.01, so leaving it out would turn her into
 * somebody who gets stronger.
 */
const mother = life(
  {
    profile: { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 45, birthYear: 1995 },
    events: logged(PERSON_ID, NOW, 10, [
      [6, { barbell_squat: [60, 8], barbell_bench: [35, 8], lat_pulldown: [32.5, 10] }],
      [4, { leg_press: [110, 10], db_shoulder_press: [10, 10], cable_row: [30, 10] }],
      [2, { barbell_squat: [60, 8], barbell_bench: [35, 8], barbell_hip_thrust: [80, 10] }],
    ]),
  },
  // She gets no stronger, and heavier every week.
  { benchKg: 45, bodyKg: 70, weeklyGain: -0.005 },
);

/**
 * Built and used like `mother`, with `withPregnancy` called in the same way, so what tells the two
 * women apart is the data given here: the goal, the experience, longer sessions, heavier loads and
 * a steeper loss of 0.012 in place of 0.005. Her history is also longer. With twelve weeks the
 * first session lies 6 + 7 × 11 = 83 days before `NOW`. Both names are keys of `LIVES` only
 * through their copies, so a change here reaches one entry.
 */
const strongMother = life(
  {
    profile: { goal: 'strength', experience: 'advanced', durationMinutes: 60, birthYear: 1993 },
    events: logged(PERSON_ID, NOW, 12, [
      [6, { barbell_squat: [80, 6], leg_press: [150, 10], db_bench: [18, 10] }],
      [4, { barbell_deadlift: [100, 5], lat_pulldown: [45, 10], cable_row: [45, 10] }],
      [2, { barbell_squat: [80, 6], barbell_bench: [50, 6], barbell_hip_thrust: [110, 8] }],
    ]),
  },
  { benchKg: 62, bodyKg: 76, weeklyGain: -0.012 },
);

/** People whom coaches and physiotherapists get wrong most easily. */
export const LIVES = {
  'a woman of 45 with bands and one kettlebell': life(
    {
      profile: { goal: 'general', birthYear: 1981, durationMinutes: 40 },
      equipment: placeWith('bands', 'kettlebell'),
    },
    { benchKg: 36, bodyKg: 68, kettlebellsKg: [12] },
  ),
  'a beginner without any kit': life(
    { profile: { goal: 'general', durationMinutes: 30, birthYear: 1996 }, equipment: placeWith() },
    { benchKg: 45, bodyKg: 78 },
  ),
  'a beginner with a bar in the door frame': life(
    { profile: { goal: 'general', durationMinutes: 30 }, equipment: placeWith('pullup_bar') },
    { benchKg: 68, bodyKg: 75 },
  ),
  'a woman at home with one pair of 5 kg': life(
    { profile: { goal: 'general', durationMinutes: 30, birthYear: 1997 }, equipment: placeWith('dumbbells') },
    { benchKg: 46, bodyKg: 62, dumbbellsKg: [5] },
  ),
  'a man of 25 in a gym who thinks in pounds and never rates': life(
    {
      profile: { ...FOUR_DAYS, goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 },
    },
    { benchKg: 90, bodyKg: 80, weeklyGain: 0.007, rates: false, unit: 'lb' },
  ),
  'a woman of 68 with weak bones and a sore shoulder': life(
    {
      profile: {
        goal: 'general',
        birthYear: 1958,
        daysPerWeek: 2,
        scheduledWeekdays: [0, 3],
        adaptiveLimits: { seatedOnly: false, osteoporosis: true },
        careMode: careFor('shoulder'),
      },
    },
    { benchKg: 28, bodyKg: 62 },
  ),
  'a man of 72 with bands who can’t get to the floor': life(
    {
      profile: {
        goal: 'general',
        birthYear: 1954,
        durationMinutes: 30,
        adaptiveLimits: { seatedOnly: false, noFloor: true, noImpact: true },
      },
      equipment: placeWith('bands', 'chair'),
    },
    { benchKg: 45, bodyKg: 78 },
  ),
  'a woman of 78 who begins at home': life(
    {
      profile: {
        goal: 'general',
        birthYear: 1948,
        durationMinutes: 30,
        careMode: careFor('gentle_strength'),
      },
      equipment: placeWith('chair'),
    },
    { benchKg: 24, bodyKg: 62 },
  ),
  'a man of 58 with a desk job, three times 30 minutes': life(
    { profile: { goal: 'general', birthYear: 1968, durationMinutes: 30 } },
    { bodyKg: 94 },
  ),
  'a runner who lifts twice': life(RUNNER, { bodyKg: 68 }),
  'a wheelchair user with dumbbells, bands and a cable': life(
    {
      profile: { durationMinutes: 40, adaptiveLimits: SEATED },
      equipment: placeWith('dumbbells', 'bands', 'cable'),
    },
    { benchKg: 55, bodyKg: 70 },
  ),
  'a wheelchair user who moves to the machines of a gym': life(
    { profile: { experience: 'intermediate', adaptiveLimits: { ...SEATED, canTransfer: true } } },
    { benchKg: 70, bodyKg: 70 },
  ),
  'a pregnant woman who is used to train': {
    ...mother,
    body: { ...mother.body, profile: withPregnancy(mother.body.profile) },
  },
  'somebody back after a knee surgery': life(
    { profile: { goal: 'general', experience: 'intermediate', careMode: careFor('knee') } },
    { benchKg: 80, bodyKg: 82 },
  ),
  'somebody with a sore lower back': life(
    { profile: { goal: 'hypertrophy', experience: 'intermediate', careMode: careFor('lower_back') } },
    { benchKg: 85, bodyKg: 84 },
  ),
  'somebody who does CrossFit with a sore knee': life(
    {
      profile: { ...FOUR_DAYS, style: 'crossfit', experience: 'intermediate', careMode: careFor('knee') },
      equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
    },
    { benchKg: 85, bodyKg: 80 },
  ),
  'a lifter of many years on six days': life(
    {
      profile: {
        goal: 'hypertrophy',
        experience: 'advanced',
        split: 'ppl',
        durationMinutes: 75,
        daysPerWeek: 6,
        scheduledWeekdays: [0, 1, 2, 3, 4, 6],
      },
    },
    { benchKg: 125, bodyKg: 86, weeklyGain: 0.004 },
  ),
  'a powerlifter six weeks before a meet': life(
    {
      profile: {
        ...FOUR_DAYS,
        goal: 'strength',
        style: 'powerlifting',
        experience: 'advanced',
        durationMinutes: 90,
        powerlifting: {
          startedAtUtc: NOW,
          meet: { dateUtc: '2026-04-11T12:00:00.000Z', federation: 'ipf' },
        },
      },
      equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
      events: logged(PERSON_ID, NOW, 10, [
        [6, { barbell_squat: [155, 4], leg_press: [240, 10] }],
        [5, { barbell_bench: [120, 4], close_grip_bench: [100, 6], barbell_row: [90, 8] }],
        [3, { barbell_deadlift: [170, 3], leg_curl: [60, 10] }],
        [2, { barbell_bench: [112.5, 6], close_grip_bench: [100, 6], barbell_row: [90, 8] }],
      ]),
    },
    { benchKg: 142, bodyKg: 92, weeklyGain: 0.003 },
  ),
  'a powerlifter with a sore shoulder ten weeks before a meet': life(
    {
      profile: {
        ...FOUR_DAYS,
        goal: 'strength',
        style: 'powerlifting',
        experience: 'intermediate',
        durationMinutes: 75,
        careMode: careFor('shoulder'),
        powerlifting: {
          startedAtUtc: NOW,
          meet: { dateUtc: '2026-05-09T12:00:00.000Z', federation: 'ipf' },
        },
      },
      equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
      events: logged(PERSON_ID, NOW, 10, [
        [6, { barbell_squat: [120, 5], leg_press: [200, 10] }],
        [5, { barbell_bench: [85, 5], barbell_row: [75, 8] }],
        [3, { barbell_deadlift: [140, 4], leg_curl: [50, 10] }],
      ]),
    },
    { benchKg: 105, bodyKg: 83, weeklyGain: 0.004 },
  ),
  'a woman in month seven who has lifted for years': {
    ...strongMother,
    body: { ...strongMother.body, profile: withPregnancy(strongMother.body.profile) },
  },
  'fifty minutes twice a week for size': life(
    {
      profile: {
        goal: 'hypertrophy',
        experience: 'intermediate',
        durationMinutes: 50,
        daysPerWeek: 2,
        scheduledWeekdays: [1, 4],
      },
    },
    { benchKg: 85, bodyKg: 80, weeklyGain: 0.006 },
  ),
  'a man at home with a bar and 40 kg of plates': life(
    {
      profile: { goal: 'hypertrophy', experience: 'intermediate' },
      equipment: { ...placeWith('barbell', 'plates'), availableLoadsKg: { barbell: [20, 30, 40, 50, 60] } },
    },
    { benchKg: 75, bodyKg: 78, weeklyGain: 0.007 },
  ),
  'a man back after six weeks of illness': life(
    {
      profile: { ...FOUR_DAYS, goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 60 },
      events: logged(PERSON_ID, '2026-01-18T07:00:00.000Z', 10, [
        [6, { barbell_squat: [100, 8], barbell_rdl: [90, 10], leg_curl: [45, 12] }],
        [5, { barbell_bench: [80, 8], barbell_row: [70, 10], lat_pulldown: [60, 10] }],
        [3, { leg_press: [180, 12], db_rdl: [26, 10], leg_extension: [50, 12] }],
        [2, { db_shoulder_press: [22, 10], cable_row: [60, 10], db_lateral_raise: [9, 15] }],
      ]),
    },
    { benchKg: 94, bodyKg: 79, weeklyGain: 0.015 },
  ),
  'a woman who begins in a gym and thinks in pounds': life(
    { profile: { goal: 'general', birthYear: 1990 } },
    { benchKg: 32, bodyKg: 66, unit: 'lb', weeklyGain: 0.012 },
  ),
  'a football player between two matches a week': life(
    {
      profile: {
        goal: 'strength',
        experience: 'intermediate',
        daysPerWeek: 2,
        scheduledWeekdays: [1, 4],
        durationMinutes: 50,
        trainingMix: { ...RECOMMENDED_TRAINING_MIX, cardioDaysPerWeek: 0 },
      },
    },
    { benchKg: 80, bodyKg: 76, weeklyGain: 0.006 },
  ),
  'a night worker who skips each third session': life(
    { profile: { ...FOUR_DAYS, goal: 'hypertrophy', experience: 'intermediate' } },
    { benchKg: 80, bodyKg: 82, weeklyGain: 0.005, skipsEach: 3 },
  ),
  'a woman who begins in a gym and can’t do a push-up': life(
    { profile: { goal: 'strength', birthYear: 1999 } },
    { benchKg: 30, bodyKg: 60, weeklyGain: 0.012 },
  ),
  'a woman who begins calisthenics at home': life(
    { profile: { goal: 'calisthenics', birthYear: 1998 }, equipment: placeWith('pullup_bar', 'chair') },
    { benchKg: 33, bodyKg: 61, weeklyGain: 0.012 },
  ),
  'a man of 66 with a worn hip, three hours a week': life(
    {
      profile: { goal: 'general', birthYear: 1960, durationMinutes: 60, careMode: careFor('hip') },
    },
    { benchKg: 55, bodyKg: 84, weeklyGain: 0.006 },
  ),
  'a woman who begins CrossFit in a box': life(
    {
      profile: { style: 'crossfit', durationMinutes: 60, crossfit: { startedAtUtc: NOW, division: 'women' } },
      equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
    },
    { benchKg: 35, bodyKg: 64, weeklyGain: 0.012 },
  ),
  'a heavy man who begins, for his health': life(
    {
      profile: {
        goal: 'general',
        birthYear: 1984,
        adaptiveLimits: { seatedOnly: false, noImpact: true },
      },
      equipment: placeWith('dumbbells', 'bands'),
    },
    { benchKg: 60, bodyKg: 128, dumbbellsKg: [5, 10] },
  ),
  'a lifter of many years on five days, one muscle each': life(
    {
      profile: {
        goal: 'hypertrophy',
        experience: 'advanced',
        split: 'bro',
        durationMinutes: 70,
        daysPerWeek: 5,
        scheduledWeekdays: [0, 1, 2, 3, 4],
      },
    },
    { benchKg: 120, bodyKg: 90, weeklyGain: 0.004 },
  ),
  'somebody who wants to last longer, with one kettlebell': life(
    { profile: { goal: 'endurance', durationMinutes: 30 }, equipment: placeWith('kettlebell') },
    { benchKg: 50, bodyKg: 70, kettlebellsKg: [16] },
  ),
  'a woman with a sore wrist and neck at a desk': life(
    {
      profile: {
        goal: 'general',
        birthYear: 1988,
        careMode: careFor('wrist_hand', 'neck'),
        durationMinutes: 40,
      },
      equipment: placeWith('dumbbells', 'bench', 'bands'),
    },
    { benchKg: 34, bodyKg: 64 },
  ),
  'somebody in the park with a sore elbow': life(
    {
      profile: {
        ...FOUR_DAYS,
        goal: 'calisthenics',
        experience: 'advanced',
        durationMinutes: 60,
        careMode: careFor('elbow_wrist'),
      },
      equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
      events: logged(PERSON_ID, NOW, 8, [
        [6, { pullup: [null, 12], dip: [null, 15], pushup: [null, 25] }],
        [3, { pullup: [null, 12], bodyweight_bulgarian_split_squat: [null, 12] }],
      ]),
    },
    {
      benchKg: 95,
      bodyKg: 72,
      ladders: {
        steps: { push: 5, pull: 4, row: 4, dip: 3, squat: 4, hinge: 3, overhead: 3, core: 3, l_sit: 3 },
        perWeek: 0.1,
      },
    },
  ),
  'somebody in a gym whose left leg carries nothing': life(
    {
      profile: {
        goal: 'hypertrophy',
        experience: 'intermediate',
        adaptiveLimits: { seatedOnly: false, leg: 'left' },
      },
    },
    { benchKg: 80 },
  ),
  'a runner with a program for both': life(
    {
      profile: {
        goal: 'general',
        experience: 'intermediate',
        trainingMix: {
          ...RECOMMENDED_TRAINING_MIX,
          cardioDaysPerWeek: 2,
          running: { focus: 'balanced', startedAtUtc: NOW },
        },
      },
    },
    { benchKg: 70, bodyKg: 70, weeklyGain: 0.005 },
  ),
} satisfies Readonly<Record<string, Life>>;
