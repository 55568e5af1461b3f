/*
 * Covers the two questions asked before an exercise is used: whether it suits the profile, kit and
 * pain of today, and whether it would harm an injury. The first half lays small changes over one
 * bench press and an advanced profile, so that a refusal comes from the changed field alone. The
 * second half builds an injury, gets a predicate from harmfulTo and runs real catalog exercises
 * through it.
 */
import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { harmfulTo, isExerciseEligible } from './eligibility';

/**
 * This runs while the file loads, which works because known is a hoisted function declaration.
 */
const bench = known('barbell_bench');

describe('an exercise for a user', () => {
  const everything = { availability: {}, confirmedOnly: false };
  const profile: TrainingProfile = { ...createDefaultProfile(), experience: 'advanced' };
  const isEligible = (exercise: Partial<ExerciseRecord>, settings: Partial<TrainingProfile> = {}) =>
    isExerciseEligible({ ...bench, ...exercise }, { ...profile, ...settings }, everything);

  it('is finished and within the experience', () => {
    expect(isEligible({})).toBe(true);
    expect(isEligible({ reviewStatus: 'draft' })).toBe(false);
    expect(isEligible({ skillTier: 'intermediate' }, { experience: 'beginner' })).toBe(false);
    // A tier missing from SKILL_TIERS gets index -1, which would pass as easier than beginner
    // without the check for needed >= 0.
    expect(isEligible({ skillTier: 'expert' as 'advanced' })).toBe(false);
    expect(isEligible({}, { excludedExerciseIds: [bench.id] })).toBe(false);
  });

  it('avoids restricted patterns, those close to them, and muscles in any role', () => {
    const patterns = ['horizontal_push', 'horizontal_adduction', 'dip', 'vertical_push'] as const;
    const allowedWith = (restrictedPatterns: string[]) =>
      patterns.filter((pattern) => isEligible({ pattern }, { restrictedPatterns }));
    expect(allowedWith(['horizontal_push'])).toEqual(['vertical_push']);
    // The relation runs one way: horizontal_push takes dip along, but dip restricts only itself. A
    // name that is no pattern changes nothing.
    expect(allowedWith(['dip', 'constructor'])).toEqual([
      'horizontal_push',
      'horizontal_adduction',
      'vertical_push',
    ]);
    const [target] = bench.muscles;
    // The copy differs in muscle and role only, which shows that even a stabilizer counts as
    // worked.
    const muscles = target
      ? [target, { ...target, muscleId: 'abs' as const, role: 'stabilizer' as const }]
      : [];
    expect(isEligible({ muscles }, { restrictedMuscles: ['abs'] })).toBe(false);
    expect(isEligible({ muscles }, { restrictedMuscles: ['calves'] })).toBe(true);
  });

  it('goes into no deep squat to warm up either, where squats are left out', () => {
    // These are drills with patterns of their own, so restricting "squat" reaches the first three
    // only through their demands: standing, with a deep knee bend, not on one leg.
    const ids = ['cossack_squat', 'squat_to_stand', 'supported_deep_squat_hold', 'standing_quad_stretch'];
    const allowedWith = (...restrictedPatterns: string[]) =>
      ids.filter((id) => isEligible(known(id), { restrictedPatterns }));
    expect(allowedWith('hinge')).toEqual(ids);
    expect(allowedWith('squat')).toEqual(['standing_quad_stretch']);
  });

  it('spares what hurts today and what the body rules out', () => {
    expect(isExerciseEligible(bench, profile, everything, { painPatterns: ['horizontal_push'] })).toBe(false);
    expect(isExerciseEligible(bench, profile, everything, { painMuscles: ['chest'] })).toBe(false);
    expect(isExerciseEligible(bench, profile, everything, { painMuscles: ['calves'] })).toBe(true);
    expect(isEligible({}, { adaptiveLimits: { seatedOnly: false, arm: 'left' } })).toBe(false);
  });

  it('presses no free weight with a hurt wrist, which the handles of a machine hold straight', () => {
    const now = '2026-03-01T08:00:00.000Z';
    // It starts exactly at now and has no end, so an adjustment must count from its first instant.
    const hurt: ProgramAdjustment = {
      ...{ id: 'wrist', kind: 'injury', muscles: [], exerciseIds: [], regions: ['wrist'] },
      ...{ startsAtUtc: now, endsAtUtc: null, source: 'user' },
    };
    const isHarmful = harmfulTo({ programAdjustments: [hurt] }, now);
    const ids = ['db_bench', 'incline_db_press', 'barbell_ohp', 'db_triceps_extension', 'pushup'];
    // Collecting the ids that break the rule, instead of a single boolean, makes a failure name
    // them.
    expect(ids.filter((id) => !isHarmful(known(id)))).toEqual([]);
    expect(['chest_press', 'cable_row', 'lat_pulldown'].filter((id) => isHarmful(known(id)))).toEqual([]);
  });

  it('leaves out the whole movement that hurts, but of drills that one alone', () => {
    const now = '2026-03-01T08:00:00.000Z';
    const isHarmfulWith = (exerciseId: string) => {
      const hurt: ProgramAdjustment = {
        ...{ id: 'neck', kind: 'injury', muscles: [], exerciseIds: [exerciseId], regions: ['neck'] },
        ...{ startsAtUtc: now, endsAtUtc: null, source: 'user' },
      };
      return harmfulTo({ programAdjustments: [hurt] }, now);
    };
    const left = (hurting: string, ids: readonly string[]) =>
      ids.filter((id) => !isHarmfulWith(hurting)(known(id)));
    // A painful exercise that the neck injury wouldn't bar by itself passes its pattern on, so
    // leg_press goes with goblet_squat and db_rdl stays.
    expect(left('goblet_squat', ['goblet_squat', 'leg_press', 'db_rdl'])).toEqual(['db_rdl']);
    // A run passes on no pattern, because "locomotion" would take walking out too; it bars just
    // the locomotion with impact.
    expect(left('outdoor_run', ['treadmill_run', 'sprint', 'walking'])).toEqual(['walking']);
    const stretches = ['standing_quad_stretch', 'seated_hamstring_stretch'];
    // Stretches share a purpose rather than a movement, so their pattern isn't passed on and the
    // hurting one is barred by its id.
    expect(left('standing_quad_stretch', stretches)).toEqual(['seated_hamstring_stretch']);
  });

  it('needs its kit', () => {
    const place = { availability: { barbell: 'absent' as const }, confirmedOnly: false };
    expect(isExerciseEligible(bench, profile, place)).toBe(false);
  });
});

function known(id: string): ExerciseRecord {
  const exercise = exerciseById(id);
  // A missing id stops the test here with its name, instead of failing later inside a rule.
  if (!exercise) throw new Error(`No exercise ${id}`);
  return exercise;
}
