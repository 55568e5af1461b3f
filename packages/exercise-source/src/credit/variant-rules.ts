import type { VariantRule } from '@velmo/exercise-catalog/making';
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';

/** Every rule that fits an exercise applies, in this order; a later one overwrites an earlier one. */
export const VARIANT_RULES: readonly VariantRule[] = Object.freeze([
  { families: ['flat_press'], match: /machine|smith|lever/, patch: { triceps: { set: 0.35 } } },
  {
    families: ['flat_press', 'incline_press'],
    match: /wide/,
    patch: { triceps: { set: 0.3, fatigue: 0.5 } },
  },
  {
    families: ['chest_fly'],
    match: /incline|low[- ]to[- ]high/,
    patch: { deltoid_anterior: { set: 0.5, fatigue: 0.5 } },
  },
  {
    families: ['overhead_press'],
    match: /seated|machine/,
    patch: {
      deltoid_posterior: { set: 0.11, fatigue: 0.15 },
      abs: null,
      obliques: null,
      spinal_erectors: null,
    },
  },
  {
    families: ['overhead_press'],
    match: /behind/,
    patch: { deltoid_lateral: { set: 0.6, fatigue: 0.7 }, deltoid_posterior: { set: 0.25, fatigue: 0.3 } },
  },
  {
    families: ['vertical_pull'],
    match: /chin|supinat|underhand|reverse grip|neutral|close/,
    patch: { biceps: { set: 0.6, fatigue: 0.6 } },
  },
  { families: ['vertical_pull'], match: /wide/, patch: { biceps: { set: 0.45, fatigue: 0.45 } } },
  { families: ['vertical_pull'], match: /pull[- ]?down|lat pull|machine/, patch: { abs: null } },
  {
    families: ['row_supported'],
    match: /cable|seated|low row/,
    patch: { spinal_erectors: { set: 0.05, fatigue: 0.25 } },
  },
  {
    families: ['row_free'],
    match: namePattern('one[- ]arm', 'single[- ]arm', 'dumbbell row', 'bench', GYM_NAMES.heavyOneArmRow),
    patch: { spinal_erectors: { set: 0.1, fatigue: 0.3 }, hamstrings: null, glutes: null },
  },
  {
    families: ['row_free'],
    match: /inverted|australian|ring row|trx|lever row|towel row|door row|door[- ]?frame row/,
    patch: {
      spinal_erectors: { set: 0.05, fatigue: 0.2 },
      hamstrings: null,
      abs: { set: 0.1, fatigue: 0.2, confidence: 'low' },
    },
  },
  {
    families: ['squat', 'front_squat', 'hack_squat'],
    match: /half|quarter|partial|box|bench squat/,
    patch: { glutes: { set: 0.3 }, adductors: { set: 0.3 } },
  },
  { families: ['squat'], match: /sumo|wide/, patch: { glutes: { set: 0.9 }, adductors: { set: 0.8 } } },
  { families: ['front_squat'], match: /goblet/, patch: { spinal_erectors: { set: 0.1, fatigue: 0.4 } } },
  {
    families: ['squat', 'front_squat'],
    match: /bodyweight|air squat|body weight|assisted squat|archer/,
    patch: { spinal_erectors: { set: 0, fatigue: 0.1 } },
  },
  {
    families: ['lunge'],
    match: /bulgarian|rear[- ]foot/,
    patch: { hamstrings: { fatigue: 0.45 }, hip_abductors: { set: 0.35, fatigue: 0.45 } },
  },
  {
    families: ['lunge'],
    match: /pistol|single[- ]leg squat|skater/,
    patch: { hip_abductors: { set: 0.45, fatigue: 0.55 } },
  },
  {
    families: ['rdl'],
    match: /single[- ]leg|one[- ]leg/,
    patch: {
      hip_abductors: { set: 0.3, fatigue: 0.4, confidence: 'low' },
      spinal_erectors: { set: 0.2, fatigue: 0.4 },
    },
  },
  { families: ['leg_curl'], match: /lying|prone/, patch: { hamstrings: { set: 0.75 } } },
  {
    families: ['vertical_pull'],
    match: /muscle[- ]?up/,
    patch: {
      triceps: { set: 0.4, fatigue: 0.5, confidence: 'low', why: 'presses out the dip above the bar' },
      chest: { set: 0.25, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['planche'],
    match: /lean|frog|crow/,
    patch: { deltoid_anterior: { set: 0.6, fatigue: 0.7 }, triceps: { set: 0.3, fatigue: 0.4 } },
  },
  {
    families: ['push_up'],
    match: /pseudo[- ]planche/,
    patch: {
      deltoid_anterior: {
        set: 0.8,
        fatigue: 0.8,
        why: 'leaning forward moves the load to the front of the shoulder',
      },
      biceps: { set: 0.1, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['back_lever'],
    match: /german hang/,
    patch: {
      deltoid_anterior: { set: 0.3, fatigue: 0.5 },
      chest: { set: 0.2, fatigue: 0.4 },
      abs: null,
      spinal_erectors: null,
      glutes: null,
    },
  },
  {
    families: ['handstand_hold'],
    match: /wall plank/,
    patch: { deltoid_anterior: { set: 0.4, fatigue: 0.5 } },
  },
  {
    families: ['leg_curl'],
    match: /glute[- ]ham|nordic/,
    patch: {
      hamstrings: { set: 1, fatigue: 1.1 },
      glutes: { set: 0.3, fatigue: 0.3, confidence: 'low' },
      calves: { set: 0.2, fatigue: 0.3 },
    },
  },
  {
    families: ['triceps_extension'],
    match: /overhead|french|behind|over[- ]head/,
    patch: {
      triceps: { set: 1, fatigue: 1, why: 'arms overhead stretch its long head, where it grows best' },
    },
  },
  {
    families: ['triceps_extension'],
    match: namePattern('skull', 'lying', GYM_NAMES.elbowsOutTricepsPress, GYM_NAMES.barToThroatPress),
    patch: { triceps: { set: 0.85, fatigue: 0.95 } },
  },
  {
    families: ['back_extension'],
    match: /round|spinal|superman/,
    patch: { spinal_erectors: { set: 1, fatigue: 0.8 } },
  },
  {
    families: ['push_up'],
    match: /suspen|ring|trx/,
    patch: {
      abs: { set: 0.4, fatigue: 0.4, why: 'loose handles make the trunk work harder to stay straight' },
    },
  },
  {
    families: ['leg_raise'],
    match: /lying|floor|bench|standing|seated|flutter/,
    patch: { forearms: null, lats: null },
  },
  {
    families: ['carry'],
    match: /suitcase|one[- ]arm|single[- ]arm/,
    patch: {
      obliques: { set: 0.5, fatigue: 0.7, why: 'a load on one side has to be held by the other' },
      traps: { set: 0.3, fatigue: 0.6 },
      spinal_erectors: { set: 0.2, fatigue: 0.6 },
      hip_abductors: { set: 0.3, fatigue: 0.5 },
      abs: { set: 0.15, fatigue: 0.3 },
    },
  },
  {
    families: ['upright_row'],
    match: /wide/,
    patch: {
      deltoid_lateral: { set: 1, fatigue: 1, why: 'a wide grip lets the elbows travel further out' },
      traps: { set: 0.75, fatigue: 0.75 },
      upper_back: { set: 0.3, fatigue: 0.3 },
      deltoid_posterior: { set: 0.25, fatigue: 0.25 },
      biceps: { set: 0.1, fatigue: 0.15 },
    },
  },
  {
    families: ['upright_row'],
    match: /narrow|close/,
    patch: {
      deltoid_lateral: { set: 0.8, fatigue: 0.8 },
      traps: { set: 0.65, fatigue: 0.65 },
      biceps: { set: 0.25, fatigue: 0.3 },
    },
  },
  {
    families: ['kb_swing'],
    match: /one[- ]arm|single[- ]arm/,
    patch: { obliques: { set: 0.1, fatigue: 0.2, why: 'resists the turn that one hand causes' } },
  },
  {
    families: ['hip_abduction'],
    match: /clam/,
    patch: {
      hip_abductors: { set: 0.6, fatigue: 0.5, confidence: 'low', why: 'a small range against a light load' },
      glutes: { set: 0.3, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['hip_abduction'],
    match: /walk|band.*side|side ?step/,
    patch: {
      hip_abductors: { set: 0.5, fatigue: 0.5, confidence: 'low' },
      glutes: { set: 0.3, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['hip_adduction'],
    match: /copenhagen/,
    patch: {
      adductors: { set: 1, fatigue: 0.9, why: 'the top leg carries the body at a long lever' },
      obliques: { set: 0.3, fatigue: 0.35, confidence: 'low' },
      hip_abductors: { set: 0.15, fatigue: 0.2, confidence: 'low' },
      abs: { set: 0.1, fatigue: 0.15, confidence: 'low' },
    },
  },
  {
    families: ['rotation'],
    match: /side bend|side bent|trunk flexion|lateral flexion|side.*raise/,
    patch: {
      obliques: { set: 0.9, fatigue: 0.7, why: 'bends the trunk to the side over its whole range' },
      abs: { set: 0.1, fatigue: 0.15 },
      spinal_erectors: { set: 0.2, fatigue: 0.3, why: 'its working side helps with the bend' },
    },
  },
  {
    families: ['rotation'],
    match: /oblique crunch|bicycle|heel touch|elbow/,
    patch: { obliques: { set: 0.8, fatigue: 0.7 }, abs: { set: 0.5, fatigue: 0.5 }, spinal_erectors: null },
  },
  {
    families: ['rotation'],
    match: /russian/,
    patch: { obliques: { set: 0.6, fatigue: 0.5 }, abs: { set: 0.3, fatigue: 0.3 }, spinal_erectors: null },
  },
  {
    families: ['glute_kickback'],
    match: /bent[- ]knee|donkey|quadruped|kneeling/,
    patch: { hamstrings: { set: 0.15, fatigue: 0.25, why: 'short and weak with the knee bent' } },
  },
  {
    families: ['bench_dip'],
    match: /feet elevated|weighted/,
    patch: { triceps: { set: 0.85, fatigue: 0.9 } },
  },
  {
    families: ['olympic_clean'],
    match: /squat clean|full clean/,
    patch: {
      quadriceps: { set: 0.45, fatigue: 0.6 },
      glutes: { set: 0.4, fatigue: 0.55 },
      adductors: { set: 0.25, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['olympic_clean'],
    match: /jerk|press/,
    patch: {
      deltoid_anterior: { set: 0.4, fatigue: 0.5, confidence: 'low' },
      triceps: { set: 0.25, fatigue: 0.35, confidence: 'low' },
      deltoid_lateral: { set: 0.2, fatigue: 0.25, confidence: 'low' },
    },
  },
  {
    families: ['sled'],
    match: /backward|reverse|drag/,
    patch: { quadriceps: { set: 0.6, fatigue: 0.5 }, calves: { set: 0.2, fatigue: 0.3 } },
  },
  {
    families: ['squat'],
    match: /wall[- ]sit|wall squat/,
    patch: {
      glutes: { set: 0.3, fatigue: 0.4, why: 'hold the position without moving' },
      adductors: { set: 0.3, fatigue: 0.3 },
      spinal_erectors: null,
    },
  },
  {
    families: ['squat'],
    match: /jump/,
    patch: {
      spinal_erectors: { set: 0, fatigue: 0.1 },
      calves: { set: 0.3, fatigue: 0.4, why: 'push off into every jump' },
    },
  },
  {
    families: ['lunge'],
    match: /side|\blateral|cossack/,
    patch: { adductors: { set: 0.7, fatigue: 0.6, why: 'stretched under load in the wide step' } },
  },
  { families: ['lunge'], match: /archer/, patch: { hip_abductors: { set: 0.45, fatigue: 0.55 } } },
  {
    families: ['kb_swing'],
    match: /pull[- ]?through/,
    patch: {
      glutes: { set: 0.8, fatigue: 0.7, why: 'a cable keeps the load on to the end of the movement' },
      hamstrings: { set: 0.5, fatigue: 0.6 },
    },
  },
  {
    families: ['kb_swing'],
    match: /american/,
    patch: {
      deltoid_anterior: { set: 0.1, fatigue: 0.2, confidence: 'low', why: 'guides the bell overhead' },
    },
  },
  { families: ['leg_raise'], match: /dip|captain/, patch: { forearms: null, lats: null } },
  {
    families: ['leg_raise'],
    match: /dragon/,
    patch: {
      forearms: { set: 0.1, fatigue: 0.2 },
      lats: { set: 0.3, fatigue: 0.3, why: 'pull the body down against the bench' },
    },
  },
  {
    families: ['push_up'],
    match: /diamond|close[- ]grip|close[- ]hand|triangle|narrow/,
    patch: {
      chest: { set: 0.85 },
      triceps: { set: 0.7, fatigue: 0.75, why: 'hands close together ask more of the elbows' },
    },
  },
  {
    families: ['push_up'],
    match: /^planche push/,
    patch: {
      deltoid_anterior: { set: 0.8, fatigue: 0.8 },
      biceps: { set: 0.1, fatigue: 0.3, confidence: 'low' },
    },
  },
  { families: ['rdl'], match: /bodyweight|body weight/, patch: { forearms: null, traps: null } },
  {
    families: ['leg_curl'],
    match: /slider|sliding|towel|ball (leg |hamstring )?curl/,
    patch: {
      glutes: { set: 0.3, fatigue: 0.3, confidence: 'low', why: 'keep the hips up while the knees bend' },
    },
  },
  {
    families: ['vertical_pull'],
    match: /l[- ]sit/,
    patch: {
      abs: { set: 0.3, fatigue: 0.4 },
      quadriceps: { set: 0.2, fatigue: 0.3, confidence: 'low', why: 'keep the legs out in front' },
    },
  },
  {
    families: ['vertical_pull'],
    match: /jumping/,
    patch: {
      lats: { set: 0.5, fatigue: 0.5, why: 'the legs do the first part of the pull' },
      biceps: { set: 0.3, fatigue: 0.3 },
      upper_back: { set: 0.2, fatigue: 0.25 },
    },
  },
  {
    families: ['vertical_pull'],
    match: /scap/,
    patch: {
      lats: { set: 0.4, fatigue: 0.4, why: 'only draw the shoulders down; the elbows stay straight' },
      upper_back: { set: 0.4, fatigue: 0.4 },
      biceps: null,
      deltoid_posterior: { set: 0.1, fatigue: 0.15 },
      forearms: { set: 0.2, fatigue: 0.3 },
      traps: null,
      abs: null,
    },
  },
  {
    families: ['dip'],
    match: /straight[- ]bar|korean|russian/,
    patch: { triceps: { set: 0.75, fatigue: 0.8, why: 'hands in front of the body ask more of the elbows' } },
  },
  {
    families: ['planche'],
    match: /elbow lever/,
    patch: {
      deltoid_anterior: { set: 0.3, fatigue: 0.5, why: 'the elbows rest against the trunk and carry it' },
      triceps: { set: 0.3, fatigue: 0.4 },
      forearms: { set: 0.3, fatigue: 0.4 },
      chest: { set: 0.1, fatigue: 0.2 },
    },
  },
  {
    families: ['back_lever'],
    match: /skin the cat/,
    patch: {
      deltoid_anterior: { set: 0.3, fatigue: 0.5 },
      chest: { set: 0.2, fatigue: 0.4 },
      lats: { set: 0.4, fatigue: 0.4, confidence: 'low', why: 'pull the body round and back again' },
      abs: { set: 0.4, fatigue: 0.4 },
      spinal_erectors: null,
      glutes: null,
    },
  },
  {
    families: ['burpee'],
    match: /pull[- ]?up/,
    patch: {
      lats: { set: 0.3, fatigue: 0.4, confidence: 'low' },
      biceps: { set: 0.15, fatigue: 0.2, confidence: 'low' },
    },
  },
  {
    families: ['crunch'],
    match: /ghd/,
    patch: {
      quadriceps: {
        set: 0.3,
        fatigue: 0.4,
        confidence: 'low',
        why: 'keep the feet in place and help to lift the trunk',
      },
    },
  },
  {
    families: ['thruster'],
    match: /man[- ]?maker/,
    patch: {
      quadriceps: { set: 0.35, fatigue: 0.45 },
      deltoid_anterior: { set: 0.4, fatigue: 0.5 },
      glutes: { set: 0.25, fatigue: 0.35 },
      adductors: { set: 0.15, fatigue: 0.2 },
      chest: { set: 0.3, fatigue: 0.35, confidence: 'low', why: 'from the push-up in every repetition' },
      upper_back: { set: 0.3, fatigue: 0.35, confidence: 'low', why: 'from the rows in every repetition' },
      lats: { set: 0.25, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['olympic_snatch', 'olympic_clean'],
    match: /high pull/,
    patch: {
      deltoid_lateral: { set: 0.3, fatigue: 0.35, why: 'lifts the elbows at the end of the pull' },
      upper_back: { set: 0.25, fatigue: 0.3 },
      triceps: null,
      deltoid_anterior: null,
    },
  },
  {
    families: ['olympic_clean'],
    match: /^hang clean$|^hang squat clean/,
    patch: {
      quadriceps: { set: 0.45, fatigue: 0.6 },
      glutes: { set: 0.4, fatigue: 0.55 },
      adductors: { set: 0.25, fatigue: 0.3, confidence: 'low' },
    },
  },
  {
    families: ['sumo_deadlift'],
    match: /high pull/,
    patch: {
      glutes: { set: 0.4 },
      adductors: { set: 0.35 },
      quadriceps: { set: 0.3 },
      traps: { set: 0.4, fatigue: 0.5 },
      deltoid_lateral: { set: 0.3, fatigue: 0.35, confidence: 'low' },
      upper_back: { set: 0.2, fatigue: 0.25 },
    },
  },
  {
    families: ['deadlift'],
    match: /snatch[- ]grip/,
    patch: { upper_back: { set: 0.3, fatigue: 0.4 }, traps: { set: 0.3, fatigue: 0.6 } },
  },
]);
