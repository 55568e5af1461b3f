import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { closedRecord, integerIn, listOf, numberIn, text } from '../ground/schema';
import { trainingExperienceSchema } from '../training/training-profile';
import { trainingStyleSchema } from '../training/training-styles';

const idText = () => text(1, 100);

/** What the cloud coach should remember about the user's training, short enough to travel with every request. */
export const coachMemorySchema = closedRecord({
  experience: trainingExperienceSchema,
  olderAdult: z.boolean(),
  excludedExerciseIds: listOf(idText(), 0, 30),
  favoriteExerciseIds: listOf(idText(), 0, 15),
  /** Part of every workout that trains their muscles. */
  lockedExerciseIds: listOf(idText(), 0, 15),
  /** Missing at the current place. */
  absentEquipmentIds: listOf(idText(), 0, 30),
  restrictedPatterns: listOf(text(1, 60), 0, 20),
  careAreas: listOf(text(1, 40), 0, 8),
  varietyPreference: z.enum(['consistent', 'balanced', 'varied']),
  tempoPreference: z.enum(['off', 'standard', 'slow']),
  trainingMix: closedRecord({
    warmupMinutes: integerIn(0, 8),
    cooldownMinutes: integerIn(0, 8),
    cardioDaysPerWeek: integerIn(0, 4),
    mobilitySessionsPerWeek: integerIn(0, 3),
    stretchSessionsPerWeek: integerIn(0, 3),
    functionalBlockMinutes: integerIn(0, 15),
  }),
  liftGoals: listOf(closedRecord({ exerciseId: idText(), loadKg: numberIn(1, 500) }), 0, 5),
  sessionsLast28Days: integerIn(0, 100),
  style: z.optional(trainingStyleSchema),
  calisthenics: z.optional(
    closedRecord({
      skills: listOf(text(1, 30), 0, 6),
      weighted: z.boolean(),
      /** Where the user stands on each ladder of exercises. */
      levels: listOf(closedRecord({ ladder: text(1, 20), exerciseId: idText(), status: text(1, 20) }), 0, 16),
    }),
  ),
  /** The latest physique check, and how many there were. */
  physique: z.optional(
    closedRecord({
      daysAgo: integerIn(0, 730),
      lagging: listOf(muscleIdSchema, 0, 3),
      strengths: listOf(muscleIdSchema, 0, 3),
      overallChange: z.nullable(
        z.enum(['clear_progress', 'some_progress', 'no_visible_change', 'less', 'unclear']),
      ),
      checks: integerIn(1, 200),
    }),
  ),
});
export type CoachMemory = z.infer<typeof coachMemorySchema>;

/** The user's finer language, such as "ar-EG", which the answers of the cloud coach follow. */
export const languageTagSchema = z.string().check(
  // Each check stops the next, so that only a well-formed, short text reaches the platform.
  z.maxLength(80, { abort: true }),
  z.regex(/^[a-z]{2,3}(?:-[a-z0-9]{1,8})*$/i, { abort: true }),
  z.refine(isKnownToPlatform, 'Invalid language tag'),
);

function isKnownToPlatform(tag: string): boolean {
  if (typeof Intl.getCanonicalLocales !== 'function') return true;
  try {
    return Intl.getCanonicalLocales(tag).length === 1;
  } catch {
    // How the platform refuses a tag.
    return false;
  }
}
