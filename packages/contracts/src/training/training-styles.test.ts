/*
 * Checks how a training style is stored in the preferences and read back, and which settings each
 * style's schema accepts. Calisthenics is kept as a goal, weightlifting as the absence of a style,
 * and the others in the style key, so changing style may have to rewrite the goal too. The schema
 * tests run accepted and refused values through one shared table, and the last test pins the
 * messages for skill goals.
 */
import { describe, expect, it } from 'vitest';
import type * as z from 'zod/mini';
import {
  calisthenicsSettingsSchema,
  crossfitSettingsSchema,
  hybridCalisthenicsSettingsSchema,
  powerliftingSettingsSchema,
  resolveTrainingStyle,
  TRAINING_STYLES,
  type TrainingGoal,
  type TrainingStyle,
  trainingGoalSchema,
  withTrainingStyle,
  wodScoreSchema,
} from './training-styles';

type Preferences = { goal: TrainingGoal; style?: TrainingStyle; daysPerWeek: number };

describe('the style in the preferences', () => {
  // Strict equality tells a missing style key from one set to undefined, so the old style must be
  // removed altogether. In the second row no calisthenics settings say what was trained for
  // before, so the goal falls back to "general".
  it.each<
    [before: Omit<Preferences, 'daysPerWeek'>, style: TrainingStyle, after: Omit<Preferences, 'daysPerWeek'>]
  >([
    [{ goal: 'strength', style: 'powerlifting' }, 'calisthenics', { goal: 'calisthenics' }],
    [{ goal: 'calisthenics' }, 'hybrid_calisthenics', { goal: 'general', style: 'hybrid_calisthenics' }],
    [{ goal: 'strength', style: 'crossfit' }, 'weightlifting', { goal: 'strength' }],
  ])('turns %j with %s into %j', (before, style, after) => {
    expect(withTrainingStyle({ ...before, daysPerWeek: 3 }, style)).toStrictEqual({
      ...after,
      daysPerWeek: 3,
    });
  });

  // The third argument takes the place of the goal derived from the calisthenics settings. Only
  // the goal "calisthenics" is ever replaced, so preferences without a goal stay without one.
  it('takes another fallback goal, and adds no goal where there was none', () => {
    expect(
      withTrainingStyle<Partial<Preferences>>({ goal: 'calisthenics' }, 'weightlifting', 'cardio'),
    ).toStrictEqual({
      goal: 'cardio',
    });
    expect(withTrainingStyle<Partial<Preferences>>({}, 'crossfit')).toStrictEqual({ style: 'crossfit' });
  });

  it('reads back every style that was set', () => {
    // Runs all 7 × 5 × 5 = 175 combinations. The delicate ones leave the goal "calisthenics" for
    // weightlifting: no style is stored then, so a goal left in place would read back as
    // calisthenics.
    for (const goal of trainingGoalSchema.options) {
      for (const before of TRAINING_STYLES) {
        for (const style of TRAINING_STYLES) {
          const preferences: Preferences = { goal, style: before, daysPerWeek: 3 };
          expect(resolveTrainingStyle(withTrainingStyle(preferences, style))).toBe(style);
        }
      }
    }
  });

  it('goes by the goal when no style is stored', () => {
    expect(resolveTrainingStyle({ goal: 'strength' })).toBe('weightlifting');
    // A null style counts as none and the goal decides; on the next line a stored style wins over
    // the goal.
    expect(resolveTrainingStyle({ goal: 'calisthenics', style: null })).toBe('calisthenics');
    expect(resolveTrainingStyle({ goal: 'calisthenics', style: 'crossfit' })).toBe('crossfit');
  });
});

const atUtc = '2026-01-01T00:00:00.000Z';
const calisthenics = { skills: [], levels: {}, weighted: false, startedAtUtc: atUtc };
const level = (step: number) => ({ step, atUtc, source: 'check' });
const score = { id: 's1', atUtc, format: 'amrap', tier: 'rx' };

// Each row gives values on the edge of a limit and values just past it: ladder step 20 against 21,
// 14,400 seconds (four hours) against 14,401, a training max of 0.95 against 0.96. Repeated
// bodyweight patterns pass as long as there are at most four, whereas repeated CrossFit skills
// don't.
it.each<[name: string, schema: z.ZodMiniType, accepted: object[], refused: object[]]>([
  [
    'calisthenics',
    calisthenicsSettingsSchema,
    [calisthenics, { ...calisthenics, levels: { l_sit: level(20) }, ladderVersion: 2 }],
    [
      { ...calisthenics, levels: { push: level(21) } },
      { ...calisthenics, levels: { sprint: level(1) } },
      { ...calisthenics, ladderVersion: 1 },
    ],
  ],
  [
    'hybrid calisthenics',
    hybridCalisthenicsSettingsSchema,
    [{}, { bodyweightPatterns: ['push', 'push'] }],
    [{ bodyweightPatterns: ['push', 'pull', 'legs', 'core', 'push'] }],
  ],
  [
    'workout score',
    wodScoreSchema,
    [{ ...score, timeSeconds: 14_400 }],
    [
      { ...score, timeSeconds: 14_401 },
      { ...score, tier: undefined },
    ],
  ],
  [
    'CrossFit',
    crossfitSettingsSchema,
    [{}, { skills: ['pistol'], scores: [score], today: { untilUtc: atUtc } }],
    [{ skills: ['pistol', 'pistol'] }, { today: {} }, { scores: Array(201).fill(score) }],
  ],
  [
    'powerlifting',
    powerliftingSettingsSchema,
    [
      {},
      { trainingMaxPct: 0.8 },
      { trainingMaxPct: 0.95, maxes: { squat: { kg: 1, source: 'user', atUtc } } },
    ],
    [
      { trainingMaxPct: 0.96 },
      { maxes: { squat: { kg: 0, source: 'user', atUtc } } },
      { maxes: { curl: {} } },
    ],
  ],
])('%s settings keep to their limits', (_name, schema, accepted, refused) => {
  // Comparing the data as well shows that parsing neither drops nor fills in anything.
  for (const value of accepted) expect(schema.safeParse(value)).toEqual({ success: true, data: value });
  for (const value of refused) expect(schema.safeParse(value).success, JSON.stringify(value)).toBe(false);
});

it('says which rule the skill goals break, repeats first', () => {
  const messages = (...skills: string[]) =>
    calisthenicsSettingsSchema
      .safeParse({ ...calisthenics, skills })
      .error?.issues.map((issue) => issue.message);
  expect(messages('handstand', 'handstand')).toEqual(['duplicate skill']);
  expect(messages('front_lever', 'back_lever', 'planche')).toEqual(['at most 2 straight-arm skills']);
  // Both rules run even when the first fails, and in the order they were declared. The repeated
  // planche counts twice, so with human_flag there are three straight-arm entries against a limit
  // of two.
  expect(messages('planche', 'planche', 'human_flag')).toEqual([
    'duplicate skill',
    'at most 2 straight-arm skills',
  ]);
  // muscle_up isn't counted as a straight-arm skill, so this stays at two.
  expect(messages('front_lever', 'back_lever', 'muscle_up')).toBeUndefined();
});
