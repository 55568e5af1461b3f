import type { LoadSemantics } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** How a load is told on each implement, as in the project's own exercises. */
const LOADS: readonly (readonly [LoadSemantics, string])[] = [
  ['barTotal', 'barbell ez_bar sandbag smith_machine t_bar_row trap_bar'],
  ['perDumbbell', 'dumbbells kettlebell medicine_ball'],
  ['addedToBodyweight', 'dip_belt weight_vest'],
  ['assistance', 'assisted_dip assisted_pullup'],
  ['band', 'bands'],
  ['plateLoadedPerSide', 'hack_squat hip_thrust_machine pendulum_squat plate_chest_press plate_row'],
  [
    'machineStack',
    `ab_crunch_machine abductor adductor back_extension_machine belt_squat biceps_machine cable chest_press
    dip_machine donkey_calf glute_kickback high_row horizontal_leg_press incline_chest_machine lateral_raise_machine
    leg_curl leg_extension leg_press low_row lying_leg_curl multi_hip pec_deck pulldown pullover_machine
    reverse_hyper reverse_pec_deck row_machine seated_calf seated_leg_curl shoulder_press standing_calf standing_leg_curl
    torso_rotation triceps_machine`,
  ],
  // What only holds the body.
  [
    'bodyweightOnly',
    `ab_wheel adjustable_bench bench bodyweight bosu_ball chair climbing_rope decline_bench dip_bars foam_roller ghd gym_rings low_bar
    nordic_anchor plyo_box preacher_bench pullup_bar roman_chair stability_ball suspension_trainer table towel
    v_handle`,
  ],
];

/** The weight lies on the body or hangs from it. */
const WORN = /\b(?:push[- ]?ups?|plank|dips?|hanging|hyperextension|donkey)\b/i;

const LOAD_OF: ReadonlyMap<string, LoadSemantics> = new Map(
  LOADS.flatMap(([load, items]) => items.split(/\s+/).map((item) => [item, load] as const)),
);

/** Tells by the equipment how a load is logged that no source or table tells; else its kilos would count for nothing. */
export function withKnownLoad(exercise: ExerciseDraft): ExerciseDraft {
  const { modality, loadSemantics, logging, equipmentAlternatives } = exercise;
  if (modality === 'cardio' || logging !== 'repsLoad' || loadSemantics !== 'unknown') return exercise;
  // Any one weight will do. In however many hands, it counts once.
  if (equipmentAlternatives.flat().includes('plates')) {
    return WORN.test(exercise.name.en)
      ? { ...exercise, loadSemantics: 'addedToBodyweight' }
      : { ...exercise, loadSemantics: 'perDumbbell', oneImplement: true };
  }

  const loads = (equipmentAlternatives[0] ?? []).map((item) => LOAD_OF.get(item));
  const known = loads.find((load) => load !== 'bodyweightOnly') ?? loads[0];
  if (known === undefined || loads.includes(undefined)) return exercise;
  return {
    ...exercise,
    loadSemantics: known,
    logging: known === 'band' || known === 'bodyweightOnly' ? 'reps' : 'repsLoad',
  };
}
