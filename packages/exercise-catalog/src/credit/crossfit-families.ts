import { GYM_NAMES, namePattern } from '../naming/gym-names';
import { type FamilyNameRule, low, type MovementFamily } from './movement-family';

export const CROSSFIT_FAMILY_TABLE = {
  ball_slam: {
    label: 'Ball slam',
    lead: 'lats',
    why: 'slam = overhead pull-down throw; no EMG study found; extrapolated from pullover/crunch families (conditioning, low hypertrophy)',
    muscles: {
      lats: low(0.3, 0.35),
      abs: low(0.25, 0.3),
      deltoid_anterior: low(0.1, 0.2),
      triceps: low(0.1, 0.15),
      glutes: low(0.1, 0.15),
    },
  },
  overhead_squat: {
    label: 'Overhead squat / snatch balance',
    lead: 'quadriceps',
    why: 'squat pattern with an overhead hold; no EMG study found; squat family plus shoulder/trunk stabilisation',
    muscles: {
      quadriceps: low(0.8, 0.85),
      glutes: low(0.6, 0.7),
      adductors: low(0.4, 0.45),
      deltoid_anterior: low(0.2, 0.35),
      traps: low(0.15, 0.3),
      abs: low(0.1, 0.3),
      spinal_erectors: low(0.1, 0.3),
    },
  },
} as const satisfies Record<string, MovementFamily>;

/** Tried before all other name rules. */
export const CROSSFIT_NAME_RULES: readonly FamilyNameRule[] = [
  [/^wall-ball shot$/, 'wall_ball'],
  [/^devil press$/, 'olympic_snatch'],
  [/^ball slams?$|^slam ball/, 'ball_slam'],
  [/^overhead squat|^snatch balance$|^drop snatch$/, 'overhead_squat'],
  [/double[- ]unders?|^tuck jump$|^broad jump$|^box jump[- ]over$/, 'jumping'],
  [/^knees[- ]to[- ]elbows$/, 'leg_raise'],
  [/^ghd hip extension$/, 'back_extension'],
  [/^dumbbell box step[- ]over$/, 'lunge'],
  [/^clean and jerk$|^dumbbell clean and jerk$/, 'olympic_clean'],
  [/^plate ground[- ]to[- ]overhead$/, 'olympic_snatch'],
  [/^snatch[- ]grip push press$/, 'push_press'],
  [namePattern(`^${GYM_NAMES.squatBottomPress}$`), 'overhead_press'],
  [/^handstand walk$/, 'handstand_hold'],
];
