import type { MovementFamilyId } from './movement-family';

/** Imported exercises whose names lead the rules to muscles that they don't train: a "curl-up" is no curl. */
export const MISNAMED_EXERCISES: Readonly<Record<string, MovementFamilyId>> = {
  wger_139: 'rear_delt',
  wger_314: 'push_up',
  wger_1473: 'rear_delt',
  wger_1474: 'crunch',
  wger_1637: 'vertical_pull',
  wger_2522: 'triceps_extension',
  everkinetic_96: 'rear_delt',
  everkinetic_453: 'glute_kickback',
  everkinetic_911: 'straight_arm_pulldown',
  everkinetic_933: 'triceps_extension',
  everkinetic_1039: 'crunch',
  dataset_0172: 'straight_arm_pulldown',
  dataset_0204: 'triceps_extension',
  dataset_0457: 'crunch',
  dataset_0484: 'crunch',
  dataset_0609: 'vertical_pull',
  dataset_0705: 'side_plank',
  dataset_0870: 'plank',
  dataset_1343: 'reverse_hyper',
  dataset_1638: 'curl',
  dataset_1772: 'scapular',
  dataset_2987: 'vertical_pull',
  dataset_3016: 'crunch',
  dataset_3287: 'bench_dip',
};
