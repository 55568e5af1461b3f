import {
  type CareCheckIn,
  checks,
  type EquipmentProfile,
  loadSemanticsSchema,
  muscleIdSchema,
  type PlanBundleFeedback,
  type SetEvent,
  type TrainingProfile,
  type TrainingStyle,
  uuidSchema,
} from '@velmo/contracts';
import * as z from 'zod/mini';
import { reasonTokenSchema } from './reason-token';

const { closedRecord, dateTime, integerIn, listOf, localizedText, numberIn, text } = checks;

const id = text(1, 200);
const title = localizedText(0, 2000);
const reasons = listOf(reasonTokenSchema, 0, 100);
const repRange = z.tuple([numberIn(0, 1000), numberIn(0, 1000)]);
const daySeconds = numberIn(0, 86_400);

export const exerciseGroupSchema = closedRecord({
  id,
  kind: z.enum(['superset', 'circuit']),
  exerciseIds: listOf(id, 2, 6),
  /** Rest from one exercise to the next inside a round. */
  transitionSeconds: integerIn(0, 120),
  roundRestSeconds: integerIn(0, 600),
});
export type ExerciseGroup = z.infer<typeof exerciseGroupSchema>;

/** Where a suggested load comes from. */
const loadSuggestionSchema = closedRecord({
  exerciseId: id,
  loadKg: z.nullable(numberIn(0, 2000)),
  repRange,
  targetRir: numberIn(0, 10),
  loadSemantics: loadSemanticsSchema,
  source: z.enum(['history', 'related', 'starting', 'self_report']),
  confidence: z.enum(['high', 'medium', 'low']),
  relatedExerciseId: z.nullable(id),
  label: title,
  reasons,
  basis: closedRecord({
    referenceLoadKg: z.nullable(numberIn(0, 2000)),
    referenceReps: z.nullable(numberIn(0, 1000)),
    conversionFactor: z.nullable(numberIn(0, 100)),
    discount: z.nullable(numberIn(0, 10)),
    roundedTo: z.nullable(numberIn(0, 1000)),
    capKg: z.nullable(numberIn(0, 5000)),
  }),
});
export type LoadSuggestion = z.infer<typeof loadSuggestionSchema>;

/** Seconds of each phase of a repetition; "X" lifts as fast as control allows. */
const tempoSchema = closedRecord({
  eccentric: numberIn(0, 30),
  bottomPause: numberIn(0, 30),
  concentric: z.union([numberIn(0, 30), z.literal('X')]),
  topPause: numberIn(0, 30),
});
export type Tempo = z.infer<typeof tempoSchema>;

/** Today's cardio dose against the last one. */
const cardioTargetSchema = closedRecord({
  change: z.enum(['up', 'hold', 'down']),
  level: z.optional(numberIn(0, 1000)),
  /** Percent. */
  incline: z.optional(numberIn(-50, 100)),
  paceSecondsPerKm: z.optional(numberIn(0, 36_000)),
  runWalk: z.optional(closedRecord({ stage: integerIn(1, 100), of: integerIn(1, 100) })),
});
export type CardioTarget = z.infer<typeof cardioTargetSchema>;

/** What each set of a powerlifting exercise is for. */
const setPlanSchema = closedRecord({
  exerciseId: id,
  sets: listOf(
    closedRecord({
      kind: z.enum(['top', 'backoff', 'straight', 'single']),
      reps: integerIn(1, 100),
      loadKg: z.nullable(numberIn(0, 2000)),
      rpe: z.optional(numberIn(0, 10)),
    }),
    0,
    30,
  ),
});
export type SetPlan = z.infer<typeof setPlanSchema>;

/** One exercise of a session plan. */
export const planBlockSchema = closedRecord({
  exerciseId: id,
  sets: integerIn(1, 30),
  repRange,
  restSeconds: numberIn(0, 3600),
  /** Reps in reserve. */
  targetRir: numberIn(0, 10),
  suggestedLoadKg: z.nullable(numberIn(0, 2000)),
  /** Length of one set of a timed exercise. */
  durationSeconds: z.nullable(daySeconds),
  estimatedSeconds: daySeconds,
  /** "both" logs each set for the left and the right side. */
  sidePolicy: z.enum(['both', 'bilateral']),
  reasons,
  loadSuggestion: z.optional(loadSuggestionSchema),
  warmupSets: z.optional(listOf(closedRecord({ loadKg: numberIn(0, 2000), reps: integerIn(1, 50) }), 0, 5)),
  setPlan: z.optional(setPlanSchema),
  tempo: z.optional(tempoSchema),
  /** Absent means "main". */
  role: z.optional(z.enum(['warmup', 'skill', 'main', 'functional', 'finisher', 'mobility', 'cooldown'])),
  intensity: z.optional(z.enum(['easy', 'zone2', 'intervals'])),
  cardioTarget: z.optional(cardioTargetSchema),
});
export type PlanBlock = z.infer<typeof planBlockSchema>;

export const sessionPlanSchema = closedRecord({
  id,
  /** The kind of session: a split's slot, "cardio", "mobility", "stretch", "functional", "care", "chair" … */
  focus: text(0, 2000),
  title,
  blocks: listOf(planBlockSchema, 0, 100),
  exerciseGroups: z.optional(listOf(exerciseGroupSchema, 0, 50)),
  /** Set once a plan has been made lighter for a fasting day, so that it isn't done twice. */
  ramadanDemand: z.optional(z.literal('lighter')),
  warmupSeconds: daySeconds,
  bufferSeconds: daySeconds,
  estimatedSeconds: daySeconds,
  durationMinutes: numberIn(0, 120),
  createdAtUtc: dateTime(),
  versions: closedRecord({
    engine: id,
    catalog: id,
    config: id,
    preference: z.int().check(z.gte(0)),
    inputSnapshotHash: text(0, 2000),
    asOf: dateTime(),
  }),
  /** Working sets that the plan holds for each muscle. */
  reservedExposure: z.partialRecord(muscleIdSchema, numberIn(0, 100)),
});
export type SessionPlan = z.infer<typeof sessionPlanSchema>;

export const workoutSessionSchema = closedRecord({
  id: uuidSchema,
  plan: sessionPlanSchema,
  startedAt: dateTime(),
  finishedAt: z.nullable(dateTime()),
  status: z.enum(['active', 'completed']),
  restEndsAt: z.nullable(dateTime()),
  pausedAt: z.nullable(dateTime()),
  pausedDurationMs: z.optional(z.number().check(z.gte(0))),
  note: text(0, 2000),
  /** Those of the user's program when it began; 0 is Sunday. */
  weekdays: z.optional(listOf(integerIn(0, 6), 0, 7)),
  /** That of the place where it began: its day stays the same for who travels on. Old records have none. */
  timezone: z.optional(id),
  /** Exercises that are done only because the kit was taken, each with the one that they stand in for. */
  standIns: z.optional(z.record(id, id)),
  /** The fewest reps that a set was asked for, by exercise, where those were fewer than planned. */
  fewestAsked: z.optional(z.record(id, integerIn(1, 1000))),
  /** The order in which the history lists the exercises. */
  historyExerciseOrder: z.optional(listOf(id, 0, 1000)),
});
export type WorkoutSession = z.infer<typeof workoutSessionSchema>;

/** How the user feels, as the planner reads it. */
export type TrainingFeedback = PlanBundleFeedback;

/** What the device sends for planning. */
export type PlannerInput = {
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly feedback: TrainingFeedback;
  /** Plan a workout on a rest day too. */
  readonly ignoreScheduledDay: boolean;
  readonly previousPlans: readonly SessionPlan[];
  readonly careCheckIns: readonly CareCheckIn[];
  readonly bodyweightKg: number | null;
  readonly crowdedGym?: true;
  readonly style?: TrainingStyle;
  readonly durationMinutes?: number;
};
