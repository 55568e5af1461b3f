import type { NutritionPreferences } from '@velmo/contracts';

/** Tells whether a plan was made with these preferences, whenever they were saved. */
export function preferencesFingerprint({ updatedAtUtc: _, ...prefs }: NutritionPreferences): string {
  let hash = 2166136261;
  for (const unit of JSON.stringify(prefs).split('')) {
    hash = Math.imul(hash ^ unit.charCodeAt(0), 16777619);
  }
  return (hash >>> 0).toString(16);
}
