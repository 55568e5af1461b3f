/*
 * Lists, for each care area, the movement patterns and the single exercises to leave out of
 * lifting. It is plain data that knows nothing of the stage of care; limits that ease off by stage
 * come from the strains in area-strains.ts. Several entries build on the shared pain-region
 * patterns, so a change there also changes what is left out here. The table is keyed by the whole
 * CareArea type, so a new area doesn't compile until it has an entry. The freeze covers the outer
 * table alone; the lists inside are guarded by their readonly types.
 */
import type { CareArea } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog';
import { PAIN_REGION_PATTERNS } from '../basics/pain-region-patterns';

/**
 * The two lists work side by side, and a match in either is enough to leave an exercise out. A
 * pattern takes out a whole family, as 'carry' does for elbow_wrist; an id takes out one lift and
 * spares its relatives, as the hip loses barbell_deadlift but keeps db_rdl.
 */
export type CareAreaRestriction = {
  readonly patterns: readonly MovementPattern[];
  /**
   * Plain strings, so a misspelt id still compiles and simply matches no exercise.
   */
  readonly exerciseIds: readonly string[];
};

/**
 * One object shared by seven areas, so a limit for one of them needs an entry of its own. Empty
 * lists don't mean that nothing is barred: anterior_tilt and gentle_strength still have strains.
 */
const NONE: CareAreaRestriction = { patterns: [], exerciseIds: [] };

/**
 * The same object serves lower_back, sciatica and stenosis, so an edit here reaches all three.
 * Where stenosis differs from the other two, its own list of strains says so.
 */
const LOWER_BACK: CareAreaRestriction = {
  patterns: [...PAIN_REGION_PATTERNS.lower_back, 'trunk_flexion', 'trunk_rotation', 'hip_flexion'],
  exerciseIds: [
    'barbell_squat',
    'front_squat',
    'safety_bar_squat',
    'barbell_row',
    't_bar_row',
    'db_bent_over_row',
    'barbell_ohp',
    'ab_wheel_rollout',
    'donkey_calf_raise',
  ],
};

/** What lifting leaves out while an area is looked after. */
export const CARE_AREA_RESTRICTIONS: Readonly<Record<CareArea, CareAreaRestriction>> = Object.freeze({
  lower_back: LOWER_BACK,
  sciatica: LOWER_BACK,
  stenosis: LOWER_BACK,
  upper_back: {
    patterns: ['scapular_elevation'],
    exerciseIds: ['barbell_shrug', 'barbell_row', 't_bar_row', 'barbell_ohp', 'good_morning'],
  },
  neck: {
    patterns: PAIN_REGION_PATTERNS.neck,
    exerciseIds: ['barbell_squat', 'barbell_shrug', 'barbell_ohp', 'handstand_pushup', 'flutter_kick'],
  },
  neck_disc: {
    patterns: PAIN_REGION_PATTERNS.neck,
    exerciseIds: [
      'barbell_squat',
      'barbell_shrug',
      'barbell_ohp',
      'handstand_pushup',
      'pike_pushup',
      'flutter_kick',
    ],
  },
  jaw: NONE,
  shoulder: {
    patterns: [...PAIN_REGION_PATTERNS.shoulder, 'shoulder_flexion'],
    exerciseIds: [
      'barbell_bench',
      'incline_barbell_bench',
      'decline_barbell_bench',
      'close_grip_bench',
      'smith_bench',
      // The arms hang behind the body.
      'incline_db_curl',
    ],
  },
  elbow_wrist: {
    patterns: ['carry'],
    exerciseIds: [
      'barbell_curl',
      'ez_curl',
      'reverse_curl',
      'preacher_curl',
      'dead_hang',
      'close_grip_bench',
    ],
  },
  wrist_hand: {
    patterns: PAIN_REGION_PATTERNS.wrist,
    exerciseIds: [
      'front_squat',
      'barbell_curl',
      'ez_curl',
      'dead_hang',
      'handstand_pushup',
      'pushup',
      'diamond_pushup',
      'archer_pushup',
      'dip',
      'bench_dip',
    ],
  },
  hip: {
    patterns: ['lunge'],
    exerciseIds: [
      'barbell_squat',
      'front_squat',
      'sumo_deadlift',
      'barbell_deadlift',
      'bulgarian_split_squat',
      // The hips pull the trunk or the legs up.
      'sit_up',
      'decline_crunch',
      'v_up',
      'russian_twist',
    ],
  },
  sacroiliac: {
    patterns: ['lunge', 'jump'],
    exerciseIds: [
      'barbell_squat',
      'barbell_deadlift',
      'sumo_deadlift',
      'bulgarian_split_squat',
      'cossack_squat',
    ],
  },
  thigh: {
    patterns: ['jump'],
    exerciseIds: [
      'barbell_deadlift',
      'sumo_deadlift',
      'barbell_rdl',
      'db_rdl',
      'single_leg_rdl',
      'good_morning',
      'glute_ham_raise',
      'cossack_squat',
      'db_walking_lunge',
      'jump_squat',
    ],
  },
  knee: {
    patterns: ['lunge', 'jump'],
    exerciseIds: [
      'barbell_squat',
      'front_squat',
      'hack_squat',
      'pendulum_squat',
      'bulgarian_split_squat',
      'pistol_squat',
      'jump_squat',
    ],
  },
  ankle_foot: {
    patterns: ['jump'],
    exerciseIds: ['jump_rope', 'treadmill_run', 'outdoor_run', 'jump_squat'],
  },
  hernia: {
    patterns: ['trunk_flexion', 'trunk_rotation', 'hip_flexion', 'anti_extension', 'hinge'],
    exerciseIds: [
      'barbell_squat',
      'front_squat',
      'safety_bar_squat',
      'barbell_ohp',
      'leg_press',
      'hack_squat',
      'barbell_hip_thrust',
    ],
  },
  ab_separation: {
    patterns: ['trunk_flexion', 'trunk_rotation', 'hip_flexion'],
    exerciseIds: [
      'ab_wheel_rollout',
      'machine_ab_crunch',
      'barbell_squat',
      'barbell_deadlift',
      'barbell_ohp',
    ],
  },
  rounded_back: NONE,
  anterior_tilt: NONE,
  posterior_tilt: NONE,
  winged_scapula: NONE,
  uneven_posture: NONE,
  gentle_strength: NONE,
});
