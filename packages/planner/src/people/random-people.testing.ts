/*
 * Builds fast-check arbitraries for the parts of a planning request and joins them in anybody,
 * which hands them to person. The parts are drawn independently, so unlikely combinations come up
 * too. Mix, care and limits are drawn beside the profile's own fields, then taken out and put back
 * under the names that the request uses. daysPerWeek isn't drawn but counted from the weekdays, so
 * the two can't disagree.
 */
import { careAreaSchema, muscleIdSchema, type PlanBundleRequest } from '@velmo/contracts';
import { createDefaultEquipment, EQUIPMENT } from '@velmo/exercise-catalog';
import { newCareMode, RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import fc from 'fast-check';
import { NOW, person, placeWith } from './people.testing';

const flag = fc.boolean();
const muscles = fc.subarray([...muscleIdSchema.options], { maxLength: 2 });
/**
 * Only common kit, which keeps the random places to what people are likely to have.
 */
const items = EQUIPMENT.filter(({ common }) => common).map(({ id }) => id);

/**
 * At least one area, since a care mode is about something; 'hernia' is never drawn. The time is
 * constant, so that a failing case can be repeated.
 */
const careModes = fc.record({
  areas: fc.subarray(
    careAreaSchema.options.filter((area) => area !== 'hernia'),
    { minLength: 1, maxLength: 3 },
  ),
  plan: fc.constantFrom('careFirst' as const, 'alongside' as const),
  sessionsPerWeek: fc.integer({ min: 1, max: 4 }),
  sessionMinutes: fc.integer({ min: 10, max: 30 }),
  now: fc.constant('2026-02-20T08:00:00.000Z'),
});

/**
 * Five free flags give 32 combinations, among them none set at all and seatedOnly together with
 * noLegWork.
 */
const limits = fc.record({
  seatedOnly: flag,
  canTransfer: flag,
  noLegWork: flag,
  noFloor: flag,
  noImpact: flag,
});

const mixes = fc.record({
  warmupMinutes: fc.constantFrom(0, 3, 8),
  cooldownMinutes: fc.constantFrom(0, 5),
  mobilityBlockMinutes: fc.constantFrom(0, 5),
  functionalBlockMinutes: fc.constantFrom(0, 10),
  cardioDaysPerWeek: fc.integer({ min: 0, max: 4 }),
  cardioStyle: fc.constantFrom('zone2' as const, 'intervals' as const),
  stretchSessionsPerWeek: fc.integer({ min: 0, max: 2 }),
  functionalSessionsPerWeek: fc.integer({ min: 0, max: 2 }),
  extrasInsideDuration: flag,
});

/**
 * At least one weekday, or there would be no training day to plan. fc.option gives null now and
 * then, and anybody then leaves the field out instead of passing null on.
 */
const profiles = fc.record({
  goal: fc.constantFrom('general', 'hypertrophy', 'strength', 'endurance', 'stability', 'cardio'),
  experience: fc.constantFrom('beginner', 'intermediate', 'advanced'),
  split: fc.constantFrom('auto', 'full_body', 'upper_lower', 'ppl', 'bro', 'minimalist'),
  scheduledWeekdays: fc.subarray([0, 1, 2, 3, 4, 5, 6], { minLength: 1 }),
  durationMinutes: fc.integer({ min: 15, max: 120 }),
  birthYear: fc.integer({ min: 1940, max: 2005 }),
  restrictedMuscles: muscles,
  restrictedPatterns: fc.subarray(['squat', 'hinge', 'vertical_push', 'horizontal_push'], { maxLength: 2 }),
  mix: mixes,
  care: fc.option(careModes, { freq: 3 }),
  limits: fc.option(limits, { freq: 3 }),
});

/**
 * Has none of the fields for which planDay stops or orders rest, such as illness or urgent
 * symptoms: these people feel worse or better, but may still train.
 */
const feedbacks = fc.record({
  energy: fc.constantFrom('low' as const, 'normal' as const),
  sleep: fc.constantFrom('poor' as const, 'ok' as const),
  painMuscles: muscles,
  painPatterns: fc.subarray(['squat', 'lunge', 'horizontal_push'], { maxLength: 1 }),
  soreness: fc.dictionary(fc.constantFrom(...muscleIdSchema.options), fc.constantFrom(1, 2, 3), {
    maxKeys: 4,
  }),
});

/**
 * Either the default place or any subset of the common items, the empty one included, so planning
 * without kit is tried as well.
 */
const places = fc.oneof(
  fc.constant(createDefaultEquipment()),
  fc.subarray(items).map((some) => placeWith(...some)),
);

/** Anybody who may ask for a week, at any place. */
export const anybody: fc.Arbitrary<PlanBundleRequest> = fc
  .record({ profile: profiles, equipment: places, feedback: feedbacks })
  .map(({ profile: { mix, care, limits: adaptiveLimits, ...profile }, equipment, feedback }) =>
    person({
      now: NOW,
      equipment,
      feedback: feedback as NonNullable<PlanBundleRequest['feedback']>,
      profile: {
        ...profile,
        daysPerWeek: profile.scheduledWeekdays.length,
        trainingMix: { ...RECOMMENDED_TRAINING_MIX, ...mix },
        ...(care && { careMode: newCareMode(care) }),
        ...(adaptiveLimits && { adaptiveLimits }),
      } as NonNullable<Parameters<typeof person>[0]['profile']>,
    }),
  );
