/*
 * Checks the limits of the coach's memory and the steps by which a language tag is judged. Memory
 * cases lay one change over a valid base. Tag cases tell a refusal by form from a refusal by the
 * platform through the message, and one test takes the platform's part away.
 */
import { expect, test, vi } from 'vitest';
import { type CoachMemory, coachMemorySchema, languageTagSchema } from './coach-memory';

const memory: CoachMemory = {
  experience: 'beginner',
  olderAdult: false,
  excludedExerciseIds: [],
  favoriteExerciseIds: [],
  lockedExerciseIds: [],
  absentEquipmentIds: [],
  restrictedPatterns: [],
  careAreas: [],
  varietyPreference: 'balanced',
  tempoPreference: 'off',
  trainingMix: {
    warmupMinutes: 2,
    cooldownMinutes: 0,
    cardioDaysPerWeek: 0,
    mobilitySessionsPerWeek: 0,
    stretchSessionsPerWeek: 0,
    functionalBlockMinutes: 0,
  },
  liftGoals: [{ exerciseId: 'barbell_squat', loadKg: 1 }],
  sessionsLast28Days: 0,
};
const physique = { daysAgo: 3, lagging: ['calves'], strengths: [], overallChange: null, checks: 1 };

// The refused rows sit just outside a rule: 16 favourites where 15 fit, a load of 0.5 kg below the
// minimum of 1, or a key such as `notes` that the closed record doesn't know.
test.each<[boolean, object]>([
  [true, {}],
  [true, { physique }],
  [false, { physique: { ...physique, checks: 0 } }],
  [false, { physique: { ...physique, lagging: ['neck'] } }],
  [false, { favoriteExerciseIds: Array(16).fill('barbell_squat') }],
  [false, { liftGoals: [{ exerciseId: 'barbell_squat', loadKg: 0.5 }] }],
  [false, { style: 'yoga' }],
  [false, { notes: 'likes mornings' }],
])('accepted: %s, a memory with %j', (accepted, change) => {
  expect(coachMemorySchema.safeParse({ ...memory, ...change }).success).toBe(accepted);
});

test('a language tag is well formed and known to the platform', () => {
  const messageFor = (tag: unknown) => languageTagSchema.safeParse(tag).error?.issues.map((i) => i.message);
  for (const tag of ['ar', 'ar-EG', 'EN-us']) expect(languageTagSchema.parse(tag)).toBe(tag);
  expect(messageFor('en-a')).toEqual(['Invalid language tag']);
  // Exactly one issue shows that the first failed check stops the rest; the tag of 400,002
  // characters ends at the length limit and never reaches the pattern.
  for (const malformed of ['a', 'ar_EG', 'en-abcdefghi', `en${'-abc'.repeat(100_000)}`, 5]) {
    expect(messageFor(malformed)).toHaveLength(1);
    expect(messageFor(malformed)).not.toEqual(['Invalid language tag']);
  }
});

test('the form of a language tag decides where the platform has no say', () => {
  // Without `getCanonicalLocales` the last check accepts, so `en-a` passes on its form alone.
  vi.stubGlobal('Intl', {});
  expect(languageTagSchema.safeParse('en-a').success).toBe(true);
  expect(languageTagSchema.safeParse('en_a').success).toBe(false);
  vi.unstubAllGlobals();
});
