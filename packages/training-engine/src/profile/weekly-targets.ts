import type { MuscleId, TrainingProfile } from '@velmo/contracts';

type WeeklyTargets = Readonly<Partial<Record<MuscleId, number>>>;

/** Working sets a week that a new profile aims at. */
export const DEFAULT_WEEKLY_TARGETS: WeeklyTargets = Object.freeze({
  chest: 6,
  lats: 6,
  upper_back: 6,
  quadriceps: 6,
  hamstrings: 6,
  glutes: 6,
  deltoid_lateral: 6,
  deltoid_posterior: 4,
  biceps: 5,
  triceps: 5,
  calves: 5,
  abs: 4,
});

/** The same for a muscle that a profile doesn't name. */
export const USUAL_WEEKLY_TARGET = 6;

/** What profiles were once made with. */
export const LEGACY_WEEKLY_TARGETS: WeeklyTargets = Object.freeze({
  chest: 6,
  lats: 6,
  upper_back: 6,
  quadriceps: 6,
  hamstrings: 4,
  glutes: 6,
  deltoid_lateral: 4,
  biceps: 4,
  triceps: 4,
  calves: 4,
});

/** The profile with today's default targets, if it still holds the old ones untouched. */
export function withCurrentWeeklyTargets<T extends Pick<TrainingProfile, 'weeklyTargets'>>(profile: T): T {
  const targets = Object.entries(profile.weeklyTargets ?? {});
  const legacy: Readonly<Record<string, number>> = LEGACY_WEEKLY_TARGETS;
  const isLegacy =
    targets.length === Object.keys(legacy).length &&
    targets.every(([muscle, sets]) => legacy[muscle] === sets);
  return isLegacy ? { ...profile, weeklyTargets: { ...DEFAULT_WEEKLY_TARGETS } } : profile;
}
