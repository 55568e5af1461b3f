import * as z from 'zod/mini';

/** The 20 muscles that the app tracks, in the order in which lists show them. */
export const muscleIdSchema = z.enum([
  'chest',
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'lats',
  'upper_back',
  'traps',
  'spinal_erectors',
  'biceps',
  'triceps',
  'forearms',
  'abs',
  'obliques',
  'quadriceps',
  'hamstrings',
  'glutes',
  'hip_abductors',
  'adductors',
  'calves',
  'tibialis',
]);
export type MuscleId = z.infer<typeof muscleIdSchema>;

export const painRegionSchema = z.enum([
  'knee',
  'shoulder',
  'lower_back',
  'elbow',
  'wrist',
  'hip',
  'neck',
  'ankle',
]);
export type PainRegion = z.infer<typeof painRegionSchema>;

/** Modalities that count as mobility work and never as lifting. */
export const MOBILITY_MODALITIES = Object.freeze(['mobility', 'stretch', 'balance', 'rehab'] as const);
