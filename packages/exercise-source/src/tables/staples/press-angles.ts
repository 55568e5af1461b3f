import type { PressAngle } from '@velmo/exercise-catalog/making';

/**
 * The direction of the press against the torso, not the slope of the body: a push-up with the hands raised
 * presses downwards.
 */
export const PRESS_ANGLES: Readonly<Record<string, PressAngle>> = Object.freeze({
  barbell_bench: 'flat',
  db_bench: 'flat',
  chest_press: 'flat',
  smith_bench: 'flat',
  plate_chest_press: 'flat',
  db_floor_press: 'flat',
  pushup: 'flat',
  cable_fly: 'flat',
  pec_deck_fly: 'flat',
  incline_db_press: 'incline',
  incline_machine_press: 'incline',
  incline_pushup: 'decline',
  db_shoulder_press: 'overhead',
  machine_shoulder_press: 'overhead',
  smith_shoulder_press: 'overhead',
  plate_shoulder_press: 'overhead',
});
