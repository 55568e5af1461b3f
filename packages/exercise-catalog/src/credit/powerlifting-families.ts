import { GYM_NAMES, namePattern } from '../naming/gym-names';
import { type FamilyNameRule, low, type MovementFamily } from './movement-family';

export const POWERLIFTING_FAMILY_TABLE = {
  lockout_press: {
    label: 'Partial / lockout press',
    lead: 'chest',
    why: 'bench lockout (board, pin, floor press): shorter range shifts work to the triceps; ext. from neighbouring families; no direct study',
    muscles: {
      chest: low(0.7, 0.8),
      triceps: low(0.7, 0.8, 'lockout range is triceps-dominant'),
      deltoid_anterior: low(0.45, 0.5),
      deltoid_lateral: low(0.05, 0.1),
    },
  },
  stone_load: {
    label: 'Stone / odd-object load',
    lead: 'glutes',
    why: 'round-back lift then hip extension; ext. from neighbouring families; no direct study',
    muscles: {
      glutes: low(0.6, 0.8),
      spinal_erectors: low(0.4, 1.1),
      hamstrings: low(0.35, 0.6),
      upper_back: low(0.35, 0.5),
      biceps: low(0.3, 0.5),
      quadriceps: low(0.3, 0.5),
      forearms: low(0.3, 0.6),
      abs: low(0.1, 0.3),
    },
  },
  tire_flip: {
    label: 'Tire flip',
    lead: 'glutes',
    why: 'deadlift-like drive into a push; ext. from neighbouring families; no direct study',
    muscles: {
      glutes: low(0.5, 0.7),
      quadriceps: low(0.4, 0.6),
      spinal_erectors: low(0.3, 0.9),
      hamstrings: low(0.3, 0.5),
      chest: low(0.2, 0.3),
      triceps: low(0.2, 0.3),
      deltoid_anterior: low(0.2, 0.3),
      forearms: low(0.2, 0.4),
      calves: low(0.1, 0.2),
    },
  },
  yoke_carry: {
    label: 'Yoke carry',
    lead: 'quadriceps',
    why: 'heavy back-loaded walk: spine and trunk loading, short knee range; ext. from neighbouring families; no direct study',
    muscles: {
      quadriceps: low(0.3, 0.6),
      spinal_erectors: low(0.3, 1),
      glutes: low(0.25, 0.5),
      traps: low(0.2, 0.5),
      abs: low(0.15, 0.5),
      obliques: low(0.15, 0.5),
      hip_abductors: low(0.2, 0.4),
      calves: low(0.1, 0.3),
    },
  },
  front_carry: {
    label: 'Front-loaded carry',
    lead: 'upper_back',
    why: 'bear-hug and elbow-crook carries: upper back and arms hold, trunk resists flexion; ext. from neighbouring families; no direct study',
    muscles: {
      upper_back: low(0.35, 0.6),
      biceps: low(0.3, 0.5),
      abs: low(0.2, 0.5),
      spinal_erectors: low(0.2, 0.7),
      forearms: low(0.2, 0.5),
      quadriceps: low(0.1, 0.3),
      glutes: low(0.1, 0.3),
      obliques: low(0.1, 0.3),
    },
  },
  viking_press: {
    label: 'Viking / landmine-handle press',
    lead: 'deltoid_anterior',
    why: 'neutral-grip press on an arc; ext. from neighbouring families; no direct study',
    muscles: {
      deltoid_anterior: low(0.9, 0.9),
      triceps: low(0.5, 0.6),
      deltoid_lateral: low(0.3, 0.35),
      traps: low(0.2, 0.3),
      abs: low(0.05, 0.2),
    },
  },
} as const satisfies Record<string, MovementFamily>;

/** Tried after the CrossFit rules and before the general ones. */
export const POWERLIFTING_NAME_RULES: readonly FamilyNameRule[] = [
  [namePattern(`^${GYM_NAMES.barToThroatPress}`), 'triceps_extension'],
  [/^board (bench )?press|^pin press|^barbell floor press/, 'lockout_press'],
  [/atlas stone|stone (load|to shoulder)/, 'stone_load'],
  [/^tire flip/, 'tire_flip'],
  [/^yoke (carry|walk)/, 'yoke_carry'],
  [namePattern('^keg (carry|load)', `^${GYM_NAMES.elbowCrook} carry`, GYM_NAMES.bearHugCarry), 'front_carry'],
  [/^log (clean (and|&) )?press|^axle press|^circus dumbbell press/, 'push_press'],
  [/^viking press/, 'viking_press'],
  [/^frame carry|^static farmer hold/, 'carry'],
];
