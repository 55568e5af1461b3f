import * as z from 'zod/mini';

/** Where the user wants their weight to go. */
export const nutritionGoalSchema = z.enum(['lose', 'maintain', 'gain']);
export type NutritionGoal = z.infer<typeof nutritionGoalSchema>;

/** Whether the daily targets follow body and activity, or are the user's own. */
export const targetsModeSchema = z.enum(['smart', 'manual']);
export type TargetsMode = z.infer<typeof targetsModeSchema>;
