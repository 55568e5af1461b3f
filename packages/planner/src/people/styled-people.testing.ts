/*
 * Holds a fixed cast of requests, keyed by a sentence that tells who each person is. Sessions are
 * written once as constants, logged turns them into events, and person makes a request of the
 * profile, place and history. What an entry leaves out, such as the experience of the beginners or
 * the place of the hybrids, comes from person, so a change of its defaults can make a key untrue.
 */
import type { PlanBundleRequest } from '@velmo/contracts';
import {
  CALISTHENICS_PARK_TEMPLATE,
  CROSSFIT_BOX_TEMPLATE,
  createDefaultEquipment,
  HOME_BAR_TEMPLATE,
} from '@velmo/exercise-catalog';
import { type LoggedSession, logged } from './history.testing';
import { NOW, PERSON_ID, person, placeWith } from './people.testing';

/**
 * Shared by the two who bring a history in the park and in the box. The woman who begins CrossFit
 * has NOW instead, which makes her new to it.
 */
const STARTED = '2025-11-02T08:00:00.000Z';

/**
 * Each entry is the load in kilograms and then the reps; null stands for no added load, so pullup:
 * [null, 9] is nine with bodyweight alone.
 */
const PARK_PULL: LoggedSession = {
  handstand_pushup: [null, 4],
  pullup: [null, 9],
  dip: [null, 12],
  feet_elevated_inverted_row: [null, 8],
  hanging_leg_raise: [null, 10],
};
/**
 * Pull-ups come up here as well, with 8 reps after the 9 of the other day, so both park sessions
 * tell something about the same exercise.
 */
const PARK_LEGS: LoggedSession = {
  pullup: [null, 8],
  diamond_pushup: [null, 8],
  bodyweight_bulgarian_split_squat: [null, 10],
  bodyweight_single_leg_rdl: [null, 12],
};

/**
 * Logged twice in the powerlifting history, the second time with another bench, so a change here
 * reaches both sessions.
 */
const BENCH_DAY: LoggedSession = {
  barbell_bench: [120, 4],
  close_grip_bench: [100, 6],
  barbell_row: [90, 8],
};
/**
 * Heavy for the lifters of 92 kg who have it in their history: 180 kg for four reps is nearly
 * twice their bodyweight.
 */
const SQUAT_DAY: LoggedSession = { barbell_squat: [180, 4], leg_press: [240, 10] };
/**
 * The deadlift is the heaviest of the three barbell lifts here, 210 kg against 180 and 120, and
 * has the fewest reps.
 */
const PULL_DAY: LoggedSession = { barbell_deadlift: [210, 3], leg_curl: [60, 10] };
/**
 * Mixes heavy lifts of five reps with long sets such as 20 swings at 24 kg and 15 burpees, so that
 * the past holds both strength and conditioning.
 */
const BOX_LOG = logged(PERSON_ID, NOW, 12, [
  [6, { barbell_squat: [120, 5], kettlebell_swing: [24, 20], pullup: [null, 12] }],
  [4, { barbell_deadlift: [150, 5], wger_478: [70, 5], burpee: [null, 15] }],
  [2, { front_squat: [100, 5], barbell_ohp: [60, 5] }],
]);
/**
 * Serves both powerlifters with a history. They also share kit, bodyweight, days and minutes, so
 * their plans can differ only by the powerlifting settings: a weak point for one, a meet for the
 * other. The spread must come before barbell_bench, or 110 kg for six would be overwritten by 120
 * for four.
 */
const POWERLIFTING_LOG = logged(PERSON_ID, NOW, 10, [
  [6, SQUAT_DAY],
  [5, BENCH_DAY],
  [3, PULL_DAY],
  [2, { ...BENCH_DAY, barbell_bench: [110, 6] }],
]);

/** People who train in other ways than lifting for size. */
export const STYLED_PEOPLE: Readonly<Record<string, PlanBundleRequest>> = {
  'Calisthenics: a beginner with a doorway bar at home, three times 45 minutes': person({
    profile: { goal: 'calisthenics' },
    equipment: placeWith(...HOME_BAR_TEMPLATE),
  }),
  'Calisthenics: a beginner without any kit, three times 30 minutes': person({
    profile: { goal: 'calisthenics', durationMinutes: 30 },
    equipment: placeWith(),
  }),
  'Calisthenics: four years in the park with his history, four times 75 minutes': person({
    profile: {
      goal: 'calisthenics',
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 75,
      calisthenics: {
        skills: ['front_lever', 'handstand'],
        levels: {},
        weighted: false,
        startedAtUtc: STARTED,
        ladderVersion: 2,
      },
    },
    equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
    events: logged(PERSON_ID, NOW, 8, [
      [6, PARK_PULL],
      [3, PARK_LEGS],
    ]),
    bodyweightKg: 74,
  }),
  'Calisthenics: a man of 67 who begins in the park, twice 40 minutes': person({
    profile: {
      goal: 'calisthenics',
      birthYear: 1959,
      daysPerWeek: 2,
      scheduledWeekdays: [1, 4],
      durationMinutes: 40,
    },
    equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
  }),
  'Hybrid: both in each session of a gym, three times 60 minutes': person({
    profile: { style: 'hybrid_calisthenics', experience: 'intermediate', durationMinutes: 60 },
  }),
  'Hybrid: days in turn, four times 60 minutes in a gym': person({
    profile: {
      style: 'hybrid_calisthenics',
      experience: 'intermediate',
      durationMinutes: 60,
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      hybridCalisthenics: { layout: 'alternating' },
    },
  }),
  'Powerlifting: a beginner, three times 60 minutes': person({
    profile: { goal: 'strength', style: 'powerlifting', durationMinutes: 60 },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
  }),
  'Powerlifting: five years with his history, four times 90 minutes': person({
    profile: {
      goal: 'strength',
      style: 'powerlifting',
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 90,
      powerlifting: {
        startedAtUtc: '2026-02-08T08:00:00.000Z',
        weakPoints: [{ lift: 'squat', region: 'hole', source: 'user' }],
      },
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    events: POWERLIFTING_LOG,
    bodyweightKg: 92,
  }),
  'Powerlifting: two weeks before a meet, four times 90 minutes': person({
    profile: {
      goal: 'strength',
      style: 'powerlifting',
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 90,
      powerlifting: { meet: { dateUtc: '2026-03-14T08:00:00.000Z', federation: 'ipf' } },
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    events: POWERLIFTING_LOG,
    bodyweightKg: 92,
  }),
  'CrossFit: five years with his history, five times 60 minutes in a box': person({
    profile: {
      style: 'crossfit',
      experience: 'advanced',
      daysPerWeek: 5,
      scheduledWeekdays: [0, 1, 2, 4, 5],
      durationMinutes: 60,
      crossfit: { startedAtUtc: STARTED, level: 'rx', division: 'men' },
    },
    equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
    events: BOX_LOG,
    bodyweightKg: 84,
  }),
  'CrossFit: a woman who begins at home without any kit, three times 30 minutes': person({
    profile: { style: 'crossfit', durationMinutes: 30, crossfit: { startedAtUtc: NOW, division: 'women' } },
    equipment: placeWith(),
  }),
};
