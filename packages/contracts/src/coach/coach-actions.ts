/*
 * Defines the changes a coach may propose and the plan that carries them. Each action is a closed
 * record with its own `kind`, and the union uses that field to choose the one schema that checks
 * the rest. These schemas only check shape and range; nothing here applies an action. Limits and
 * options come mostly from the training, food and body schemas, so a change there alters what the
 * coach may propose. The list of kinds is read from the union, which therefore has to be defined
 * first.
 */
import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { nutritionChangeSchema } from '../food/nutrition';
import { nutritionGoalSchema, targetsModeSchema } from '../food/nutrition-goal';
import { closedRecord, integerIn, listOf, text, trimmedText } from '../ground/schema';
import { equipmentAreaSchema } from '../training/equipment';
import { endProgramAdjustmentsSchema, programAdjustmentDraftSchema } from '../training/program-adjustments';
import { trainingFormulaChangeSchema, trainingTuningSchema } from '../training/training-formula';
import {
  trainingExperienceSchema,
  trainingMixSchema,
  trainingSplitSchema,
} from '../training/training-profile';
import {
  calisthenicsChangeSchema,
  calisthenicsLadderIdSchema,
  crossfitSettingsSchema,
  hybridCalisthenicsSettingsSchema,
  powerliftingSettingsSchema,
  trainingGoalSchema,
  trainingStyleSchema,
} from '../training/training-styles';
import { COACH_NOTICE_PATHS, COACH_NOTICE_TOPICS, coachNotificationPrefsSchema } from './coach-notices';
import { coachSessionHintsSchema } from './preference-changes';

/** The version of the action format. */
export const COACH_ACTIONS_VERSION = 1;
/**
 * Counts actions, not changes: one action may itself carry several, such as a nutrition action
 * with up to eight.
 */
export const MAX_COACH_ACTIONS = 8;

/**
 * A list of ids may be empty but must be present. The ids are checked for length only, not for
 * whether they exist or repeat.
 */
const ids = (max: number) => listOf(text(1, 200), 0, max);
/** Null leaves the setting as it is. */
const flag = () => z.nullable(z.boolean());

export const coachFormulaActionSchema = closedRecord({
  kind: z.literal('formula'),
  change: trainingFormulaChangeSchema,
});

/**
 * Keys can't be left out; null stands for no change. At most six training days are allowed, both
 * as a number and as a list, so naming all seven weekdays fails. The two fields are not compared
 * with each other, and a repeated weekday such as [1, 1] passes.
 */
export const coachScheduleActionSchema = closedRecord({
  kind: z.literal('schedule'),
  daysPerWeek: z.nullable(integerIn(1, 6)),
  /** 0 is Sunday. */
  weekdays: z.nullable(listOf(integerIn(0, 6), 1, 6)),
  durationMinutes: z.nullable(integerIn(15, 120)),
});

/**
 * The four settings are independent, so a plan can change the split and send null for the rest.
 */
export const coachProgramActionSchema = closedRecord({
  kind: z.literal('program'),
  goal: z.nullable(trainingGoalSchema),
  split: z.nullable(trainingSplitSchema),
  experience: z.nullable(trainingExperienceSchema),
  preferUnilateral: flag(),
});

export const coachAdjustmentActionSchema = closedRecord({
  kind: z.literal('adjustment'),
  draft: programAdjustmentDraftSchema,
});

export const coachEndAdjustmentsActionSchema = closedRecord({
  kind: z.literal('endAdjustments'),
  value: endProgramAdjustmentsSchema,
});

export const coachTuningActionSchema = closedRecord({
  kind: z.literal('tuning'),
  value: trainingTuningSchema,
});

/**
 * Every list is required, and an empty one means nothing to change there. The limit of five
 * applies to each list separately, not to the action as a whole.
 */
export const coachExercisesActionSchema = closedRecord({
  kind: z.literal('exercises'),
  favorite: ids(5),
  unfavorite: ids(5),
  exclude: ids(5),
  include: ids(5),
  /** Into every workout that trains their muscles. */
  lock: ids(5),
  unlock: ids(5),
});

/**
 * Spreading `shape` copies the fields with their own checks, such as the one that reports a
 * duplicate skill, but not checks made on the whole source record. `partialRecord` lets `levels`
 * name just some ladders, where a plain record with enum keys would demand them all; a key that is
 * no ladder is still refused.
 */
export const coachCalisthenicsSettingsSchema = z.partial(
  closedRecord({
    mode: z.boolean(),
    ...calisthenicsChangeSchema.shape,
    /** The user's step on each ladder. */
    levels: z.partialRecord(calisthenicsLadderIdSchema, integerIn(0, 20)),
    focus: z.enum(['strength', 'muscle', 'endurance']),
  }),
);
export type CoachCalisthenicsSettings = z.infer<typeof coachCalisthenicsSettingsSchema>;

/**
 * Five fields of the mix wrap their schema in a default, and `def.innerType` below takes the
 * schema inside. Without that, making the fields optional would not be enough: a change of
 * `warmupMinutes` alone would come back with five more settings and overwrite the user's own. A
 * field that later gains a default in `trainingMixSchema` needs the same treatment here.
 */
const { shape: mix } = trainingMixSchema;

/** Some fields of a mix; a complete mix would fill in the absent ones. */
const trainingMixChangeSchema = z.partial(
  closedRecord({
    ...mix,
    stretchSessionsPerWeek: mix.stretchSessionsPerWeek.def.innerType,
    stretchSessionMinutes: mix.stretchSessionMinutes.def.innerType,
    functionalBlockMinutes: mix.functionalBlockMinutes.def.innerType,
    functionalSessionsPerWeek: mix.functionalSessionsPerWeek.def.innerType,
    functionalSessionMinutes: mix.functionalSessionMinutes.def.innerType,
  }),
);

/**
 * An empty change is valid, and absent keys stay absent after parsing. Scores and start times are
 * left out of the styles, and because the records are closed, an action that sends them fails
 * rather than losing them silently. Powerlifting has `set` and `clear` because a missing key
 * already means no change and so can't also mean removal.
 */
export const coachSettingsChangeSchema = z.partial(
  closedRecord({
    varietyPreference: z.enum(['consistent', 'balanced', 'varied']),
    tempoPreference: z.enum(['off', 'standard', 'slow']),
    trainingMix: trainingMixChangeSchema,
    calisthenics: coachCalisthenicsSettingsSchema,
    style: trainingStyleSchema,
    hybridCalisthenics: z.omit(hybridCalisthenicsSettingsSchema, { startedAtUtc: true }),
    crossfit: z.omit(crossfitSettingsSchema, { scores: true, startedAtUtc: true }),
    powerlifting: z.partial(
      closedRecord({
        set: powerliftingSettingsSchema,
        /** Fields to remove. */
        clear: listOf(z.enum(['meet', 'testRequestedAtUtc', 'testKind']), 0, 3),
      }),
    ),
  }),
);
export type CoachSettingsChange = z.infer<typeof coachSettingsChangeSchema>;

export const coachSettingsActionSchema = closedRecord({
  kind: z.literal('settings'),
  change: coachSettingsChangeSchema,
});

/** Starts or ends the lighter week. */
export const coachDeloadActionSchema = closedRecord({ kind: z.literal('deload'), on: z.boolean() });

/** What the current place has. */
export const coachEquipmentActionSchema = closedRecord({
  kind: z.literal('equipment'),
  present: ids(10),
  absent: ids(10),
  areasOn: listOf(equipmentAreaSchema, 0, 9),
  areasOff: listOf(equipmentAreaSchema, 0, 9),
});

export const coachPlaceActionSchema = closedRecord({ kind: z.literal('place'), placeId: text(1, 200) });

/**
 * The flags have three states: true, false, and null for no change. Patterns to avoid and patterns
 * to allow again are separate lists, so one can be lifted without repeating the others.
 */
export const coachLimitsActionSchema = closedRecord({
  kind: z.literal('limits'),
  noImpact: flag(),
  noFloor: flag(),
  avoidPatterns: ids(6),
  allowPatterns: ids(6),
});

/**
 * At least one change is required, so an action with nothing to do is refused here, unlike the
 * lists of ids, which may be empty.
 */
export const coachNutritionActionSchema = closedRecord({
  kind: z.literal('nutrition'),
  changes: listOf(nutritionChangeSchema, 1, 8),
});

/**
 * Either part may be null, so the goal can change without touching how targets are set, and the
 * reverse.
 */
export const coachNutritionGoalActionSchema = closedRecord({
  kind: z.literal('nutritionGoal'),
  goal: z.nullable(nutritionGoalSchema),
  targetsMode: z.nullable(targetsModeSchema),
});

/** The user's own targets for each day. */
export const coachNutritionTargetsActionSchema = closedRecord({
  kind: z.literal('nutritionTargets'),
  energyKcal: integerIn(1200, 6000),
  proteinG: integerIn(30, 400),
  carbG: integerIn(0, 900),
  fatG: integerIn(20, 250),
});

/** More work for lagging muscles. */
export const coachPhysiqueFocusActionSchema = closedRecord({
  kind: z.literal('physiqueFocus'),
  muscles: listOf(muscleIdSchema, 1, 3),
  /** Null for the usual length. */
  weeks: z.nullable(integerIn(4, 8)),
});

/**
 * `z.literal` with an array accepts exactly the values in it. This is not a range: 4 and 6 pass, 5
 * does not.
 */
export const coachPhysiqueSettingsActionSchema = closedRecord({
  kind: z.literal('physiqueSettings'),
  everyWeeks: z.nullable(z.literal([2, 3, 4, 6])),
  reminders: flag(),
});

/**
 * `enabled` set to null leaves the main switch alone while `prefs` is still required.
 */
export const coachNotificationsActionSchema = closedRecord({
  kind: z.literal('notifications'),
  enabled: flag(),
  prefs: coachNotificationPrefsSchema,
});

/** One message that the coach sends later. */
export const coachNotifyActionSchema = closedRecord({
  kind: z.literal('notify'),
  topic: z.enum(COACH_NOTICE_TOPICS),
  title: trimmedText(1, 60),
  body: trimmedText(1, 200),
  /** Null for the usual time of day. */
  delayHours: z.nullable(integerIn(0, 336)),
  path: z.enum(COACH_NOTICE_PATHS),
});

export const coachAppSettingsActionSchema = closedRecord({
  kind: z.literal('appSettings'),
  voiceCues: flag(),
  /** Large text and buttons. */
  largeMode: flag(),
  mascot: flag(),
  workoutEffortScale: z.nullable(z.enum(['rir', 'rpe'])),
});

/** For today's or tomorrow's workout alone. */
export const coachSessionActionSchema = closedRecord({
  kind: z.literal('session'),
  hints: coachSessionHintsSchema,
});

/** One change that the coach proposes and the user confirms. */
export const coachActionSchema = z.discriminatedUnion('kind', [
  coachFormulaActionSchema,
  coachScheduleActionSchema,
  coachProgramActionSchema,
  coachAdjustmentActionSchema,
  coachEndAdjustmentsActionSchema,
  coachTuningActionSchema,
  coachExercisesActionSchema,
  coachSettingsActionSchema,
  coachDeloadActionSchema,
  coachEquipmentActionSchema,
  coachPlaceActionSchema,
  coachLimitsActionSchema,
  coachNutritionActionSchema,
  coachNutritionGoalActionSchema,
  coachNutritionTargetsActionSchema,
  coachPhysiqueFocusActionSchema,
  coachPhysiqueSettingsActionSchema,
  coachNotificationsActionSchema,
  coachNotifyActionSchema,
  coachAppSettingsActionSchema,
  coachSessionActionSchema,
]);
/**
 * A union told apart by `kind`, so a switch on that field narrows the type to the fields of one
 * action.
 */
export type CoachAction = z.infer<typeof coachActionSchema>;
export type CoachActionKind = CoachAction['kind'];

/**
 * Each option's `kind` literal stores its values as an array, which `flatMap` joins into one list
 * in the order of the union, from `formula` to `session`. A new action in the union appears here
 * by itself. The restrictive kinds below are kept by hand: the compiler refuses a name that is no
 * kind, but it does not notice a new kind that belongs there.
 */
export const COACH_ACTION_KINDS: readonly CoachActionKind[] = Object.freeze(
  coachActionSchema.def.options.flatMap((action): CoachActionKind[] => action.shape.kind.def.values),
);

/** The kinds that can narrow training, the only ones open to someone in pain. */
export const RESTRICTIVE_COACH_ACTION_KINDS = Object.freeze([
  'adjustment',
  'limits',
  'session',
  'deload',
] as const satisfies readonly CoachActionKind[]);

/** The cloud coach's answer. */
export const coachActionPlanSchema = closedRecord({
  reply: text(0, 1200),
  actions: listOf(coachActionSchema, 0, MAX_COACH_ACTIONS),
  /** The coach asks before it acts, and the actions wait. */
  needsClarification: z.boolean(),
  clarification: z.nullable(text(0, 500)),
  safetyFlags: listOf(z.enum(['pain', 'injury', 'medical', 'eating_disorder']), 0, 4),
});
export type CoachActionPlan = z.infer<typeof coachActionPlanSchema>;
