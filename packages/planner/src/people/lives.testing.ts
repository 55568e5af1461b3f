import type { PlanBundleRequest } from '@velmo/contracts';
import { CROSSFIT_BOX_TEMPLATE, createDefaultEquipment } from '@velmo/exercise-catalog';
import { newCareMode, withPregnancy } from '@velmo/training-engine';
import type { Athlete } from './athlete.testing';
import { logged } from './history.testing';
import { NOW, PERSON_ID, person, placeWith, RUNNER } from './people.testing';

/** Somebody whose weeks are played one after the other. */
export type Life = { readonly body: PlanBundleRequest; readonly athlete: Athlete };

const FOUR_DAYS = { daysPerWeek: 4, scheduledWeekdays: [0, 1, 3, 4] };
const SEATED = { seatedOnly: true, noLegWork: true };

function life(details: Parameters<typeof person>[0], athlete: Partial<Athlete>): Life {
  const usual = { benchKg: 60, bodyKg: 75, weeklyGain: 0.01, rates: true, ...athlete };
  return { body: person({ bodyweightKg: usual.bodyKg, ...details }), athlete: usual };
}

const careFor = (...areas: Parameters<typeof newCareMode>[0]['areas']) =>
  newCareMode({ areas, plan: 'alongside', sessionsPerWeek: 2, sessionMinutes: 15, now: NOW });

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
} satisfies Readonly<Record<string, Life>>;
