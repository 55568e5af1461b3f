import * as z from 'zod/mini';
import { allUnique, closedRecord, dateTime, integerIn, listOf, numberIn, text } from '../ground/schema';

export const trainingStyleSchema = z.enum([
  'weightlifting',
  'calisthenics',
  'hybrid_calisthenics',
  'crossfit',
  'powerlifting',
]);
export type TrainingStyle = z.infer<typeof trainingStyleSchema>;
export const TRAINING_STYLES = Object.freeze(trainingStyleSchema.options);

export const trainingGoalSchema = z.enum([
  'general',
  'hypertrophy',
  'strength',
  'endurance',
  'stability',
  'calisthenics',
  'cardio',
]);
export type TrainingGoal = z.infer<typeof trainingGoalSchema>;

type StylePreferences = {
  readonly style?: TrainingStyle | null | undefined;
  readonly goal?: TrainingGoal | undefined;
  readonly calisthenics?:
    | {
        readonly focus?: 'strength' | 'muscle' | 'endurance' | undefined;
        readonly goalBefore?: TrainingGoal | undefined;
      }
    | undefined;
};

/** Calisthenics holds the place of a goal, and keeps beside it the one that it took over. Its focus may tell it too. */
const GOAL_OF_FOCUS = { strength: 'strength', muscle: 'hypertrophy', endurance: 'endurance' } as const;

/** The style that the user trains in. General lifting and calisthenics are told by the goal alone. */
export function resolveTrainingStyle(preferences: StylePreferences): TrainingStyle {
  return preferences.style ?? (preferences.goal === 'calisthenics' ? 'calisthenics' : 'weightlifting');
}

/**
 * The preferences with another style. The fallback goal replaces the goal "calisthenics" when its style goes: it is the one
 * that calisthenics was trained for.
 */
export function withTrainingStyle<P extends StylePreferences>(
  preferences: P,
  style: TrainingStyle,
  fallbackGoal: TrainingGoal = goalBehind(preferences),
): P {
  const { style: _replaced, ...restyled }: StylePreferences = preferences;
  if (style === 'calisthenics') return { ...restyled, goal: 'calisthenics' } as P;
  const rehomed = restyled.goal === 'calisthenics' ? { ...restyled, goal: fallbackGoal } : restyled;
  return (style === 'weightlifting' ? rehomed : { ...rehomed, style }) as P;
}

const goalBehind = ({ calisthenics: { focus, goalBefore } = {} }: StylePreferences): TrainingGoal =>
  goalBefore ?? (focus ? GOAL_OF_FOCUS[focus] : 'general');

/** The goal as the user has named it, also while calisthenics holds its place. */
export const namedGoal = ({
  goal,
  calisthenics,
}: Pick<StylePreferences, 'calisthenics'> & { readonly goal: TrainingGoal }): TrainingGoal =>
  (goal === 'calisthenics' && calisthenics?.goalBefore) || goal;

export const calisthenicsSkillSchema = z.enum([
  'handstand',
  'front_lever',
  'back_lever',
  'planche',
  'muscle_up',
  'human_flag',
]);
export type CalisthenicsSkill = z.infer<typeof calisthenicsSkillSchema>;

export const calisthenicsLadderIdSchema = z.enum([
  'push',
  'pull',
  'row',
  'dip',
  'squat',
  'hinge',
  'overhead',
  'l_sit',
  'hanging',
  'core',
  ...calisthenicsSkillSchema.options,
]);
export type CalisthenicsLadderId = z.infer<typeof calisthenicsLadderIdSchema>;

const STRAIGHT_ARM_SKILLS: ReadonlySet<CalisthenicsSkill> = new Set([
  'front_lever',
  'back_lever',
  'planche',
  'human_flag',
]);

const skillGoals = listOf(calisthenicsSkillSchema, 0, 6).check(
  z.refine((skills) => allUnique(skills), { error: 'duplicate skill' }),
  z.refine((skills) => skills.filter((skill) => STRAIGHT_ARM_SKILLS.has(skill)).length <= 2, {
    error: 'at most 2 straight-arm skills',
  }),
);

export const calisthenicsSettingsSchema = closedRecord({
  /** The skills that the user works toward. */
  skills: skillGoals,
  levels: z.partialRecord(
    calisthenicsLadderIdSchema,
    closedRecord({
      step: integerIn(0, 20),
      atUtc: dateTime(),
      source: z.enum(['check', 'user', 'coach_local', 'coach_ai']),
    }),
  ),
  /** Whether the ladders add weight. */
  weighted: z.boolean(),
  startedAtUtc: dateTime(),
  focus: z.optional(z.enum(['strength', 'muscle', 'endurance'])),
  /** What was trained for when calisthenics was taken up as a style. A focus chosen since then stands in its place. */
  goalBefore: z.optional(trainingGoalSchema),
  /** How `levels` counts its steps; levels without it are of the first numbering. */
  ladderVersion: z.optional(z.literal(2)),
  checkedAtUtc: z.optional(dateTime()),
  lighterUntilUtc: z.optional(dateTime()),
});
export type CalisthenicsSettings = z.infer<typeof calisthenicsSettingsSchema>;

/** Null leaves a setting as it is. */
export const calisthenicsChangeSchema = closedRecord({
  skills: z.nullable(skillGoals),
  weighted: z.nullable(z.boolean()),
});

export const hybridCalisthenicsSettingsSchema = closedRecord({
  startedAtUtc: z.optional(dateTime()),
  /** Gym and bodyweight work within each session, or on days of their own. */
  layout: z.optional(z.enum(['mixed', 'alternating'])),
  /** What is trained with bodyweight instead of in the gym. */
  bodyweightPatterns: z.optional(listOf(z.enum(['pull', 'push', 'legs', 'core']), 0, 4)),
});
export type HybridCalisthenicsSettings = z.infer<typeof hybridCalisthenicsSettingsSchema>;

export const crossfitTierSchema = z.enum(['rx', 'scaled', 'foundations']);
export type CrossfitTier = z.infer<typeof crossfitTierSchema>;

export const crossfitSkillSchema = z.enum([
  'pull_up',
  'kipping',
  'toes_to_bar',
  'double_under',
  'hspu',
  'muscle_up',
  'pistol',
  'rope_climb',
  'handstand_walk',
  'olympic_lifts',
]);
export type CrossfitSkill = z.infer<typeof crossfitSkillSchema>;

/** A "WOD" is a workout of the day. */
export const wodFormatSchema = z.enum([
  'for_time',
  'rounds_for_time',
  'rep_scheme',
  'chipper',
  'amrap',
  'emom',
  'tabata',
  'interval',
]);
export type WodFormat = z.infer<typeof wodFormatSchema>;

const benchmarkId = text(1, 40);

export const wodScoreSchema = closedRecord({
  id: text(1, 80),
  atUtc: dateTime(),
  format: wodFormatSchema,
  tier: crossfitTierSchema,
  benchmarkId: z.optional(benchmarkId),
  planId: z.optional(text(1, 120)),
  timeSeconds: z.optional(integerIn(1, 14_400)),
  /** Whether the time cap ended the workout. */
  capped: z.optional(z.boolean()),
  rounds: z.optional(integerIn(0, 500)),
  reps: z.optional(integerIn(0, 100_000)),
  /** What `reps` counts instead of repetitions. */
  scoreUnit: z.optional(z.enum(['calories', 'meters'])),
  loadKg: z.optional(numberIn(0, 500)),
  effort: z.optional(z.enum(['easy', 'right', 'hard'])),
});
export type WodScore = z.infer<typeof wodScoreSchema>;

export const crossfitSettingsSchema = closedRecord({
  startedAtUtc: z.optional(dateTime()),
  level: z.optional(crossfitTierSchema),
  /** Whose benchmark standards apply. */
  division: z.optional(z.enum(['men', 'women'])),
  /** The skills that the user can do. */
  skills: z.optional(
    listOf(crossfitSkillSchema, 0, 10).check(
      z.refine((skills) => allUnique(skills), { error: 'duplicate skill' }),
    ),
  ),
  movementStyle: z.optional(z.enum(['standard', 'low_impact', 'no_running', 'no_jumping'])),
  focus: z.optional(z.enum(['balanced', 'strength', 'engine', 'gymnastics'])),
  /** Whether there is room to run. */
  runSpace: z.optional(z.boolean()),
  scores: z.optional(listOf(wodScoreSchema, 0, 200)),
  /** Choices for today's workout alone. */
  today: z.optional(
    closedRecord({
      untilUtc: dateTime(),
      tier: z.optional(crossfitTierSchema),
      minutes: z.optional(integerIn(6, 60)),
      benchmarkId: z.optional(benchmarkId),
      format: z.optional(wodFormatSchema),
    }),
  ),
});
export type CrossfitSettings = z.infer<typeof crossfitSettingsSchema>;

export const powerliftingLiftSchema = z.enum(['squat', 'bench', 'deadlift']);
export type PowerliftingLift = z.infer<typeof powerliftingLiftSchema>;

const liftLoadKg = numberIn(1, 700);

export const powerliftingSettingsSchema = closedRecord({
  startedAtUtc: z.optional(dateTime()),
  /** Pure strength, or a heavy lift followed by work for size. */
  emphasis: z.optional(z.enum(['powerlifting', 'powerbuilding'])),
  /** Loads by felt effort, or as a share of the training max. */
  dosing: z.optional(z.enum(['rpe', 'percent'])),
  /** The training max as a fraction of the max. */
  trainingMaxPct: z.optional(numberIn(0.8, 0.95)),
  maxes: z.optional(
    z.partialRecord(
      powerliftingLiftSchema,
      closedRecord({ kg: liftLoadKg, source: z.enum(['tested', 'user', 'e1rm']), atUtc: dateTime() }),
    ),
  ),
  /** The exercise ids of the plain, low-bar and high-bar squat. */
  squatId: z.optional(z.enum(['barbell_squat', 'dataset_1435', 'dataset_1436'])),
  deadliftId: z.optional(z.enum(['barbell_deadlift', 'sumo_deadlift'])),
  meet: z.optional(
    closedRecord({
      dateUtc: dateTime(),
      federation: z.enum(['ipf', 'other']),
      name: z.optional(text(1, 80)),
      benchOnly: z.optional(z.boolean()),
      weightClassKg: z.optional(numberIn(30, 200)),
      goals: z.optional(z.partialRecord(powerliftingLiftSchema, liftLoadKg)),
      confirmedAtUtc: z.optional(dateTime()),
    }),
  ),
  gear: z.optional(z.enum(['raw', 'sleeves', 'wraps'])),
  weakPoints: z.optional(
    listOf(
      closedRecord({
        lift: powerliftingLiftSchema,
        region: z.enum(['hole', 'mid', 'lockout', 'off_chest', 'off_floor', 'knees', 'speed', 'technique']),
        source: z.enum(['user', 'coach_local', 'coach_ai', 'data']),
        untilUtc: z.optional(dateTime()),
      }),
      0,
      6,
    ),
  ),
  /** Whose formula the strength scores use. */
  scoreSex: z.optional(z.enum(['male', 'female'])),
  spotter: z.optional(z.boolean()),
  testRequestedAtUtc: z.optional(dateTime()),
  testKind: z.optional(z.enum(['single', 'rep_max'])),
  /** Whether one day a week trains strongman events. */
  strongman: z.optional(z.boolean()),
});
export type PowerliftingSettings = z.infer<typeof powerliftingSettingsSchema>;
