/*
 * Turns a few details about somebody into a complete plan request. `person` lays the details over
 * the default profile and equipment, `placeWith` describes a place by what is in it, and `logged`
 * turns short session tables into set events. The requests share one user id and, unless they say
 * otherwise, one moment, so each has to be planned by itself. `RUNNER` stays a set of details so
 * that other code can build on it.
 */
import type { EquipmentProfile, PlanBundleRequest, TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import {
  createDefaultProfile,
  newCareMode,
  OFF_TRAINING_MIX,
  RECOMMENDED_TRAINING_MIX,
  recommendedTrainingMix,
} from '@velmo/training-engine';
import { type LoggedSession, logged } from './history.testing';

/**
 * The default profile and the logged sets both get this id. They have to agree, or the history
 * would belong to somebody other than the person being planned.
 */
export const PERSON_ID = '11111111-1111-4111-8111-111111111111';
/** A Sunday morning in Cairo. */
export const NOW = '2026-03-01T07:00:00.000Z';

/**
 * `profile` and `equipment` are taken out before they are added again, because an intersection
 * with the original types would still ask for a full profile whenever one is given.
 */
type Details = Omit<Partial<PlanBundleRequest>, 'profile' | 'equipment'> & {
  readonly profile?: Partial<TrainingProfile>;
  /**
   * Whole or absent, never partial: `person` doesn't mix it with the default equipment.
   */
  readonly equipment?: EquipmentProfile;
};

/**
 * The merge goes one level deep. A nested object such as `trainingMix` or `careMode` replaces the
 * whole default, which is why `RUNNER` spreads the recommended mix before changing it.
 */
export function person({
  profile,
  equipment = createDefaultEquipment(),
  ...rest
}: Details): PlanBundleRequest {
  // The order of the spreads decides who wins. `profile` comes after the derived fields and can
  // replace them, and `rest` comes last, so the person in Ramadan gets 18:30 UTC in place of
  // `NOW`. The equipment id is copied into the profile to keep the two linked: with `placeWith`
  // both are 'home'.
  return {
    profile: {
      ...createDefaultProfile(PERSON_ID),
      equipmentProfileId: equipment.id,
      trainingMix: recommendedTrainingMix({ daysPerWeek: profile?.daysPerWeek }),
      ...profile,
    },
    equipment,
    now: NOW,
    timezone: 'Africa/Cairo',
    options: {},
    ...rest,
  };
}

/** A place with these things and nothing else. */
export const placeWith = (...items: string[]): EquipmentProfile => ({
  id: 'home',
  name: 'Home',
  availability: Object.fromEntries(['bodyweight', 'wall', ...items].map((item) => [item, 'present'])),
  confirmedOnly: true,
  incrementsKg: {},
});

/**
 * Done 7 and 4 days before `NOW` and on the same days of the weeks before, which makes 24 sessions
 * in twelve weeks, all with these loads.
 */
const UPPER: LoggedSession = {
  barbell_bench: [100, 8],
  barbell_row: [85, 12],
  db_shoulder_press: [30, 9],
  lat_pulldown: [75, 12],
  db_lateral_raise: [12, 15],
  ez_curl: [35, 12],
};
/**
 * Falls a day after each `UPPER` session, 6 and 3 days before `NOW`. The loads don't rise over the
 * weeks, so the history shows a steady level.
 */
const LOWER: LoggedSession = {
  barbell_squat: [130, 8],
  barbell_rdl: [120, 10],
  leg_press: [200, 12],
  seated_leg_curl: [55, 12],
  standing_calf_raise: [80, 15],
};

/**
 * The runs have no load, and their second number is minutes: 50 becomes one set of 3000 seconds,
 * while the lifts become three sets per side. No body weight is given here, so `life` can add its
 * 68 kg, and the request in `PEOPLE` goes without one.
 */
export const RUNNER: Details = {
  profile: {
    goal: 'general',
    experience: 'intermediate',
    daysPerWeek: 2,
    scheduledWeekdays: [1, 4],
    trainingMix: {
      ...RECOMMENDED_TRAINING_MIX,
      cardioDaysPerWeek: 3,
      cardioStyle: 'intervals',
      cardioSessionMinutes: 45,
    },
  },
  events: logged(PERSON_ID, NOW, 6, [
    [1, { outdoor_run: [null, 50] }],
    [4, { outdoor_run: [null, 35] }],
    [5, { leg_press: [100, 12], chest_press: [40, 10] }],
  ]),
};

/** Ten people as different as a coach meets them. */
export const PEOPLE: Readonly<Record<string, PlanBundleRequest>> = {
  'A beginner at home with bands, three times 30 minutes': person({
    profile: { durationMinutes: 30 },
    equipment: placeWith('bands', 'chair'),
  }),
  'A lifter of five years with his history, four times 75 minutes in a gym': person({
    profile: {
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 75,
      birthYear: 1992,
    },
    events: logged(PERSON_ID, NOW, 12, [
      [7, UPPER],
      [6, LOWER],
      [4, UPPER],
      [3, LOWER],
    ]),
    bodyweightKg: 84,
  }),
  'A woman of 64 with a painful knee, twice 45 minutes in a gym': person({
    profile: {
      goal: 'general',
      birthYear: 1962,
      daysPerWeek: 2,
      scheduledWeekdays: [0, 3],
      careMode: newCareMode({
        areas: ['knee'],
        plan: 'alongside',
        sessionsPerWeek: 2,
        sessionMinutes: 15,
        now: '2026-02-20T08:00:00.000Z',
      }),
    },
    bodyweightKg: 70,
  }),
  'Someone who trains in Ramadan after iftar, three times 45 minutes in a gym': person({
    profile: { experience: 'intermediate' },
    now: '2026-03-01T18:30:00.000Z',
    feedback: { energy: 'low', sleep: 'poor' },
    bodyweightKg: 78,
  }),
  'Twenty minutes twice a week in a gym': person({
    profile: {
      goal: 'general',
      durationMinutes: 20,
      daysPerWeek: 2,
      scheduledWeekdays: [1, 4],
      trainingMix: OFF_TRAINING_MIX,
    },
  }),
  'A wheelchair user with dumbbells, bands and a cable, three times 40 minutes': person({
    profile: { durationMinutes: 40, adaptiveLimits: { seatedOnly: true, noLegWork: true } },
    equipment: placeWith('dumbbells', 'bands', 'cable'),
  }),
  'A student with two dumbbells of 10 kg, four times 45 minutes': person({
    profile: { daysPerWeek: 4, scheduledWeekdays: [0, 2, 4, 6] },
    equipment: { ...placeWith('dumbbells'), availableLoadsKg: { dumbbells: [10] } },
    events: logged(PERSON_ID, NOW, 3, [[2, { goblet_squat: [10, 15], db_curl: [10, 12] }]]),
  }),
  'A runner who lifts twice, 45 minutes in a gym': person(RUNNER),
  'Somebody with no equipment at all, three times 30 minutes': person({
    profile: { goal: 'general', durationMinutes: 30 },
    equipment: placeWith(),
  }),
  'A powerlifter with a sore shoulder, four times 90 minutes': person({
    profile: {
      goal: 'strength',
      style: 'powerlifting',
      experience: 'advanced',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 5],
      durationMinutes: 90,
      careMode: newCareMode({
        areas: ['shoulder'],
        plan: 'alongside',
        sessionsPerWeek: 1,
        sessionMinutes: 15,
        now: '2026-02-20T08:00:00.000Z',
      }),
    },
    equipment: createDefaultEquipment('gym', 'powerlifting_gym'),
    events: logged(PERSON_ID, NOW, 10, [
      [6, { barbell_squat: [180, 5], barbell_rdl: [140, 8], leg_press: [250, 10] }],
      [5, { chest_press: [70, 8], barbell_row: [100, 6] }],
      [3, { barbell_deadlift: [210, 5], leg_curl: [60, 10] }],
    ]),
    bodyweightKg: 95,
  }),
};
