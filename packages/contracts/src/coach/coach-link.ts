import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import {
  allUnique,
  closedRecord,
  dateTime,
  integerIn,
  listOf,
  localDay,
  numberIn,
  shownName,
  text,
  trimmedText,
} from '../ground/schema';

/** Capitals and digits that can't be mistaken for one another. */
export const COACH_CODE_ALPHABET = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';
export const COACH_CODE_LENGTH = 8;

/** A trainer's invite code in any spelling; the accepted value is compact and upper-case. */
export const coachInviteCodeSchema = z.string().check(
  z.maxLength(24, { abort: true }),
  z.overwrite((code) => code.toUpperCase().replace(/[\s-]/g, '')),
  z.regex(new RegExp(`^[${COACH_CODE_ALPHABET}]{${COACH_CODE_LENGTH}}$`)),
);

/** A compact code as people read it, "ABCD-2345". */
export function formatCoachCode(code: string): string {
  return `${code.slice(0, 4)}-${code.slice(4)}`;
}

/** What a trainer says about themselves. */
export const coachProfileInputSchema = closedRecord({
  displayName: trimmedText(1, 60),
  bio: z._default(trimmedText(0, 160), ''),
  acceptingClients: z._default(z.boolean(), true),
});

/** The parts of a summary that the user can open to a trainer, in the order in which they are shown. */
export const COACH_SCOPE_KEYS = Object.freeze([
  'workouts',
  'strength',
  'bodyWeight',
  'nutrition',
  'carePain',
] as const);
export type CoachScopeKey = (typeof COACH_SCOPE_KEYS)[number];

export const coachScopesSchema = closedRecord({
  workouts: z.boolean(),
  strength: z.boolean(),
  bodyWeight: z.boolean(),
  nutrition: z.boolean(),
  carePain: z.boolean(),
}).check(z.refine((scopes) => COACH_SCOPE_KEYS.some((key) => scopes[key]), 'at least one scope'));
export type CoachScopes = z.infer<typeof coachScopesSchema>;

const exerciseId = () => text(1, 200);
/** The Monday that starts the week. */
const week = () => localDay();

export const coachWorkoutsSummarySchema = closedRecord({
  lastWorkoutAt: z.nullable(dateTime()),
  sessionsLast7Days: integerIn(0, 50),
  sessionsLast28Days: integerIn(0, 200),
  plannedPerWeek: integerIn(0, 7),
  avgMinutes: z.nullable(integerIn(0, 600)),
});

export const coachStrengthSummarySchema = closedRecord({
  lifts: listOf(
    closedRecord({
      exerciseId: exerciseId(),
      /** The best estimated one-repetition maximum of each week. */
      points: listOf(closedRecord({ week: week(), e1rmKg: numberIn(0, 1000) }), 0, 12),
    }),
    0,
    6,
  ),
});

export const coachBodyWeightSummarySchema = closedRecord({
  /** The average of each week. */
  points: listOf(closedRecord({ week: week(), kg: numberIn(20, 400) }), 0, 12),
});

export const coachNutritionSummarySchema = closedRecord({
  daysLogged7: integerIn(0, 7),
  /** Shares of the logged days; null when they can't be told. */
  caloriesOnTargetPct: z.nullable(integerIn(0, 100)),
  proteinOnTargetPct: z.nullable(integerIn(0, 100)),
});

export const coachCarePainSummarySchema = closedRecord({
  direction: z.nullable(z.enum(['better', 'same', 'worse'])),
  careSessionsLast7Days: integerIn(0, 50),
});

/** All that a trainer ever sees of a user's training. */
export const coachClientSummarySchema = closedRecord({
  generatedAt: dateTime(),
  workouts: z.optional(coachWorkoutsSummarySchema),
  strength: z.optional(coachStrengthSummarySchema),
  bodyWeight: z.optional(coachBodyWeightSummarySchema),
  nutrition: z.optional(coachNutritionSummarySchema),
  carePain: z.optional(coachCarePainSummarySchema),
});
export type CoachClientSummary = z.infer<typeof coachClientSummarySchema>;

/** The summary without the sections that the user didn't grant. */
export function filterCoachSummary(summary: CoachClientSummary, scopes: CoachScopes): CoachClientSummary {
  const filtered: CoachClientSummary = { generatedAt: summary.generatedAt };
  const copySection = <K extends CoachScopeKey>(key: K) => {
    const section = summary[key];
    if (scopes[key] && section !== undefined) filtered[key] = section;
  };
  COACH_SCOPE_KEYS.forEach(copySection);
  return filtered;
}

export const coachSummaryUploadSchema = closedRecord({
  summary: coachClientSummarySchema,
  /** Stays the same as long as the summary says the same. */
  key: text(1, 200),
});
export type CoachSummaryUpload = z.infer<typeof coachSummaryUploadSchema>;

const withoutDuplicates = <T>() => z.refine<T[]>((items) => allUnique(items), 'duplicates');

const suggestionFields = closedRecord({
  focusMuscles: listOf(muscleIdSchema, 0, 6).check(withoutDuplicates()),
  sessionsPerWeek: z.nullable(integerIn(1, 6)),
  durationMinutes: z.nullable(integerIn(15, 180)),
  avoidExerciseIds: listOf(exerciseId(), 0, 10).check(withoutDuplicates()),
  preferExerciseIds: listOf(exerciseId(), 0, 10).check(withoutDuplicates()),
  deloadWeek: z.boolean(),
  /** How long the focus and the avoidance last. */
  weeks: integerIn(1, 12),
  note: trimmedText(0, 500),
});

/** What a trainer proposes to the user; null leaves a setting as it is. */
export const coachSuggestionSchema = suggestionFields.check(
  z.refine(
    ({ avoidExerciseIds, preferExerciseIds }) =>
      !avoidExerciseIds.some((id) => preferExerciseIds.includes(id)),
    {
      error: 'avoid and prefer overlap',
      path: ['preferExerciseIds'],
    },
  ),
  z.refine(({ deloadWeek, focusMuscles }) => !deloadWeek || focusMuscles.length === 0, {
    error: 'deload cannot focus muscles',
    path: ['deloadWeek'],
  }),
  z.refine(asksForSomething, 'empty suggestion'),
);
export type CoachSuggestion = z.infer<typeof coachSuggestionSchema>;

export const coachSuggestionStatusSchema = z.enum(['pending', 'accepted', 'declined']);
export type CoachSuggestionStatus = z.infer<typeof coachSuggestionStatusSchema>;

/** How a user joins a trainer. */
export const coachJoinSchema = closedRecord({
  code: coachInviteCodeSchema,
  scopes: coachScopesSchema,
  /** The name under which the trainer sees the user. */
  displayName: shownName(1, 40),
});
export type CoachJoin = z.infer<typeof coachJoinSchema>;

/** The user's answer to a suggestion. */
export const coachRespondSchema = closedRecord({ accept: z.boolean() });

function asksForSomething(suggestion: z.infer<typeof suggestionFields>): boolean {
  const { focusMuscles, avoidExerciseIds, preferExerciseIds } = suggestion;
  return (
    focusMuscles.length + avoidExerciseIds.length + preferExerciseIds.length > 0 ||
    suggestion.sessionsPerWeek !== null ||
    suggestion.durationMinutes !== null ||
    suggestion.deloadWeek ||
    suggestion.note !== ''
  );
}
