import {
  emptyTrainingFormulaChange,
  type NutritionPreferences,
  type ProgramAdjustment,
  type TrainingFormulaChange,
  type TrainingProfile,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '@velmo/training-engine';
import { expect } from 'vitest';
import type { CoachActionState } from './action-check';
import { validateCoachActions } from './validate-actions';

export const now = '2026-03-10T07:00:00.000Z';
export const daysLater = (days: number) => new Date(Date.parse(now) + days * 86_400_000).toISOString();

const prefs = {
  version: 1,
  diet: 'omnivore',
  excludePork: true,
  excludeAlcohol: true,
  allergies: ['peanut'],
  intolerances: ['lactose'],
  dislikedFoodIds: [],
  dislikedKeywords: ['kiwi'],
  likedFoodIds: [],
  cuisines: [],
  country: 'EG',
  mealsPerDay: 3,
  snacks: 1,
  fasting: 'none',
  kitchen: 'full',
  maxPrepMinutes: 30,
  eatingContext: 'mixed',
  packedLunch: false,
  shoppingReach: 'everywhere',
  budget: { tier: 3, currency: 'EGP' },
  proteinPowder: false,
  jobActivity: 'desk',
  updatedAtUtc: now,
} satisfies NutritionPreferences;

/** Whom the coach would change something for, unless a test says otherwise. */
export const state: CoachActionState = {
  profile: createDefaultProfile(),
  timezone: 'Africa/Cairo',
  equipment: { ...createDefaultEquipment('gym'), name: 'Gold' },
  places: [
    { id: 'gym', name: 'Gold' },
    { id: 'home', name: 'Home' },
  ],
  nutrition: { prefs, enabled: true, context: 'none' },
  notifications: { enabled: true, prefs: {} },
};

export const ofProfile = (changes: Partial<TrainingProfile>) => ({
  profile: { ...state.profile, ...changes },
});

/** What comes of a list of actions as a coach gives it. */
export function review(
  actions: unknown,
  changes: Partial<CoachActionState> = {},
  safetyFlags: string[] = [],
  source: 'coach_ai' | 'coach_local' = 'coach_ai',
) {
  const result = validateCoachActions({ now, source, state: { ...state, ...changes }, actions, safetyFlags });
  expect(trainingProfileSnapshotSchema.parse(result.profile)).toEqual(result.profile);
  return { ...result, issues: result.checks.map(({ issues }) => issues.join()) };
}

export const adjustment = (changes: Partial<ProgramAdjustment>): ProgramAdjustment => ({
  id: 'held',
  kind: 'avoidExercise',
  muscles: [],
  exerciseIds: [],
  regions: [],
  startsAtUtc: daysLater(-1),
  endsAtUtc: null,
  source: 'user',
  ...changes,
});
export const kneeInjury = adjustment({ kind: 'injury', regions: ['knee'], endsAtUtc: daysLater(40) });

export const formula = (change: Partial<TrainingFormulaChange>) => ({
  kind: 'formula',
  change: { ...emptyTrainingFormulaChange(), ...change },
});
export const adjust = (draft: object) => ({
  kind: 'adjustment',
  draft: { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: null, ...draft },
});
export const exercises = (lists: object) => ({
  ...{ kind: 'exercises', favorite: [], unfavorite: [], exclude: [], include: [], lock: [], unlock: [] },
  ...lists,
});
export const limits = (change: object) => ({
  ...{ kind: 'limits', noImpact: null, noFloor: null, avoidPatterns: [], allowPatterns: [] },
  ...change,
});
export const schedule = (change: object) => ({
  ...{ kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes: null },
  ...change,
});
export const program = (change: object) => ({
  ...{ kind: 'program', goal: null, split: null, experience: null, preferUnilateral: null },
  ...change,
});
export const nutrition = (...changes: object[]) => ({ kind: 'nutrition', changes });
export const notify = (topic: string, delayHours: number | null = null) => ({
  ...{ kind: 'notify', topic, title: 'Hello', body: 'How is it going?', delayHours, path: '/coach' },
});
export const notifications = (change: object) => ({
  kind: 'notifications',
  enabled: null,
  prefs: {},
  ...change,
});
export const endAll = {
  kind: 'endAdjustments',
  value: { kinds: ['focusMuscle', 'reduceMuscle', 'laggingMuscle', 'avoidExercise', 'injury'], muscles: [] },
};
