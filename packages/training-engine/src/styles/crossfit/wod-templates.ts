/*
 * Holds the data that shapes workouts of the day: a frozen list of templates and, for each level,
 * the minutes, rounds and reps. A template fixes the format and which slots may fill each
 * movement, but carries no amounts. Those stand apart in LEVEL_PLAN, so one template can serve
 * several levels. Each interval pair there adds up to 60 seconds, so a higher level works longer
 * and rests less within the same minute.
 */
import type { WodFormat } from '@velmo/contracts';
import type { CrossfitMovement } from '@velmo/exercise-catalog';

/** A shape that workouts of the day are built in. */
export type WodTemplate = {
  /**
   * A plan's workout marker names its template by text, which wodOfPlan copies into `templateId`
   * without looking it up here. Keep ids unique, or such a name no longer points to one entry.
   */
  readonly id: string;
  readonly format: WodFormat;
  /** For each movement, in order, the slots that may fill it. */
  readonly slots: readonly (readonly CrossfitMovement['slot'][])[];
  /** The kinds of day that it serves. */
  readonly days: readonly ('strength' | 'engine' | 'gymnastics' | 'long' | 'chipper')[];
  /** The kinds of movement that suit it, the best first. */
  readonly prefer: readonly CrossfitMovement['modality'][];
  /** The lowest level that gets it: 0 foundations, 1 scaled. */
  readonly minTier: 0 | 1;
};

/**
 * The position decides, the labels only help reading. Index 0 is foundations and 1 scaled, the
 * same numbers that `minTier` uses.
 */
type PerTier<T> = readonly [foundations: T, scaled: T, rx: T];

/**
 * Every kind of day has at least one template with `minTier` 0, so foundations is served on each.
 * For a chipper day that is chipper_four_light alone; without it, that level would have no
 * template there. The freeze covers the list itself, while the entries inside are kept from change
 * by their readonly types only.
 */
export const WOD_TEMPLATES: readonly WodTemplate[] = Object.freeze([
  {
    id: 'short_couplet_amrap',
    format: 'amrap',
    slots: [
      ['pull', 'push'],
      ['squat', 'lunge', 'jump'],
    ],
    days: ['strength'],
    prefer: ['G', 'W'],
    minTier: 0,
  },
  {
    id: 'short_mono_couplet',
    format: 'rounds_for_time',
    slots: [['mono'], ['push', 'pull', 'core']],
    days: ['strength', 'engine'],
    prefer: ['M', 'G'],
    minTier: 0,
  },
  {
    id: 'short_21_15_9',
    format: 'rep_scheme',
    slots: [
      ['squat', 'olympic', 'hinge'],
      ['pull', 'push'],
    ],
    days: ['strength'],
    prefer: ['W', 'G'],
    minTier: 1,
  },
  {
    id: 'short_emom_pair',
    format: 'emom',
    slots: [
      ['olympic', 'hinge', 'squat'],
      ['core', 'push', 'jump'],
    ],
    days: ['strength', 'gymnastics'],
    prefer: ['W', 'G'],
    minTier: 0,
  },
  {
    id: 'short_triplet_rft',
    format: 'rounds_for_time',
    slots: [['mono'], ['hinge', 'olympic'], ['push', 'core']],
    days: ['strength', 'long'],
    prefer: ['M', 'W'],
    minTier: 1,
  },
  {
    id: 'short_for_time_pair',
    format: 'for_time',
    slots: [
      ['squat', 'hinge', 'olympic'],
      ['pull', 'push', 'jump'],
    ],
    days: ['strength'],
    prefer: ['W', 'G'],
    minTier: 0,
  },
  {
    id: 'gym_triplet_amrap',
    format: 'amrap',
    slots: [['pull'], ['push'], ['squat', 'lunge']],
    days: ['gymnastics', 'long'],
    prefer: ['G'],
    minTier: 0,
  },
  {
    id: 'gym_core_emom',
    format: 'emom',
    slots: [['pull', 'push'], ['core'], ['jump', 'squat', 'mono']],
    days: ['gymnastics'],
    prefer: ['G'],
    minTier: 0,
  },
  {
    id: 'gym_ladder',
    format: 'rep_scheme',
    slots: [['push', 'pull'], ['core'], ['squat', 'lunge']],
    days: ['gymnastics'],
    prefer: ['G'],
    minTier: 0,
  },
  {
    id: 'gym_tabata',
    format: 'tabata',
    slots: [['squat', 'lunge'], ['push'], ['core'], ['jump', 'mono', 'full']],
    days: ['gymnastics', 'engine'],
    prefer: ['G'],
    minTier: 1,
  },
  {
    id: 'engine_intervals',
    format: 'interval',
    slots: [['mono']],
    days: ['engine'],
    prefer: ['M'],
    minTier: 0,
  },
  {
    id: 'engine_mixed_intervals',
    format: 'interval',
    slots: [['mono'], ['full', 'jump', 'squat'], ['core', 'carry']],
    days: ['engine'],
    prefer: ['M', 'G'],
    minTier: 0,
  },
  {
    id: 'engine_rft',
    format: 'rounds_for_time',
    slots: [['mono'], ['full', 'squat']],
    days: ['engine', 'long'],
    prefer: ['M'],
    minTier: 0,
  },
  {
    id: 'long_four_amrap',
    format: 'amrap',
    slots: [['mono'], ['hinge', 'olympic', 'squat'], ['pull', 'push'], ['core', 'lunge', 'full']],
    days: ['long'],
    prefer: ['M', 'W', 'G'],
    minTier: 0,
  },
  {
    id: 'long_rft_run',
    format: 'rounds_for_time',
    slots: [['mono'], ['squat', 'hinge', 'olympic'], ['pull', 'push']],
    days: ['long'],
    prefer: ['M', 'W', 'G'],
    minTier: 1,
  },
  {
    id: 'long_emom_three',
    format: 'emom',
    slots: [['mono'], ['olympic', 'hinge', 'squat'], ['push', 'pull', 'core']],
    days: ['long'],
    prefer: ['M', 'W', 'G'],
    minTier: 0,
  },
  {
    id: 'chipper_five',
    format: 'chipper',
    slots: [['mono'], ['squat', 'lunge'], ['pull', 'push'], ['hinge', 'olympic'], ['core', 'full']],
    days: ['chipper'],
    prefer: ['M', 'W', 'G'],
    minTier: 1,
  },
  {
    id: 'chipper_four_light',
    format: 'chipper',
    slots: [['squat', 'lunge'], ['push'], ['core'], ['mono', 'full']],
    days: ['chipper'],
    prefer: ['G', 'M'],
    minTier: 0,
  },
]);

/** How long a workout is and how it counts down, by level. */
export const LEVEL_PLAN: {
  /**
   * In minutes, whereas timeDomainOf takes seconds: 8 minutes are 480 s and short, 12 minutes are
   * 720 s and already medium.
   */
  readonly amrapMinutes: PerTier<number>;
  /**
   * A round goes through all the movements, so this multiplies the whole work: a template of three
   * slots means 2 × 3 = 6 turns at a movement for foundations and 5 × 3 = 15 for rx.
   */
  readonly rftRounds: PerTier<number>;
  /** Seconds of work and of rest. */
  readonly interval: PerTier<readonly [work: number, rest: number]>;
  /**
   * In minutes, unlike `timeCapSeconds` of a Wod: 12 here equals 720 there.
   */
  readonly chipperCapMinutes: PerTier<number>;
  /** Reps of each round. */
  readonly repSchemes: PerTier<readonly number[]>;
  /**
   * Reps of each round as well, but starting lower and spread over four or five rounds instead of
   * three. The totals stay close to those of `repSchemes`: 28 against 27, 40 against 36, and 45
   * against 45.
   */
  readonly ladders: PerTier<readonly number[]>;
} = Object.freeze({
  amrapMinutes: [8, 12, 16],
  rftRounds: [2, 3, 5],
  interval: [
    [30, 30],
    [40, 20],
    [45, 15],
  ],
  chipperCapMinutes: [12, 16, 20],
  repSchemes: [
    [12, 9, 6],
    [15, 12, 9],
    [21, 15, 9],
  ],
  ladders: [
    [10, 8, 6, 4],
    [12, 10, 8, 6, 4],
    [15, 12, 9, 6, 3],
  ],
});
