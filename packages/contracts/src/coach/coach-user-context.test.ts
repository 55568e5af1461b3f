/*
 * Checks the limits of the context that goes with a coach request. Each case lays its change over
 * `context`, which holds just the required fields, and expects the whole to pass or fail. The
 * spread is shallow, so a change to a nested part replaces that part entirely; this is why the row
 * with the broken profile spreads `profile` again.
 */
import { expect, test } from 'vitest';
import type { TrainingProfile } from '../training/training-profile';
import { coachUserContextSchema } from './coach-user-context';

const profile: TrainingProfile = {
  id: 'p1',
  preferenceVersion: 1,
  adult: true,
  goal: 'general',
  experience: 'beginner',
  split: 'auto',
  daysPerWeek: 3,
  durationMinutes: 45,
  timezone: 'Africa/Cairo',
  equipmentProfileId: 'gym',
  musclePriority: {},
  weeklyTargets: {},
  excludedExerciseIds: [],
  restrictedPatterns: [],
  restrictedMuscles: [],
  favoriteExerciseIds: [],
  preferUnilateral: false,
  scheduledWeekdays: [1, 3, 5],
  minimumRestHours: 24,
  approvedSpecialPopulation: false,
};
const context = { version: 1, nowUtc: '2026-03-01T10:00:00.000Z', timezone: 'Africa/Cairo', profile };
const notice = { id: 'n1', topic: 'workout', atUtc: '2026-03-01T10:00:00.000Z', source: 'coach_local' };

// Copies of one notice are enough to test the limit of 30, as repeated ids aren't refused.
// `enabled` is the one required field of `nutrition`, so it passes alone, and a `goal` without it
// fails.
test.each<[boolean, string, object]>([
  [true, 'nothing more', {}],
  [false, 'another version', { version: 2 }],
  [true, '30 notices', { recentNotices: Array(30).fill(notice) }],
  [false, '31 notices', { recentNotices: Array(31).fill(notice) }],
  [true, 'a check every 5 weeks', { physique: { lagging: [], daysAgo: null, everyWeeks: 5 } }],
  [true, 'nutrition switched off', { nutrition: { enabled: false } }],
  [false, 'nutrition neither on nor off', { nutrition: { goal: 'lose' } }],
  [true, 'a fractional target', { targets: { energyKcal: 2100.5, proteinG: 0, carbG: 0, fatG: 0 } }],
  [false, 'a long place name', { places: [{ id: 'gym', name: 'g'.repeat(81) }] }],
  [false, 'a broken profile', { profile: { ...profile, goal: 'fame' } }],
])('accepted: %s, a context with %s', (accepted, _name, change) => {
  expect(coachUserContextSchema.safeParse({ ...context, ...change }).success).toBe(accepted);
});
