/*
 * Maps equipment ids to built-in pictures, and equipment without one to the simple drawing of a
 * family. The picture table is built once, when the module loads: first the ids with a drawing of
 * their own, then the imported ids, each pointing straight at the picture of its counterpart. The
 * family lookup is separate and doesn't consult that table, so a caller has to look for a picture
 * first and turn to the family when there is none.
 */
import type { BuiltInPicture } from './built-in-picture';

/** Whatever has a picture of its own, by its equipment id. */
const DRAWN = words(`
  ab_crunch_machine ab_wheel abcoaster_machine abductor abmat adductor adjustable_bench air_bike
  american_football ankle_strap archery_bow arm_blaster arm_ergometer assisted_dip assisted_pullup
  atlas_stone axle_bar back_extension_machine badminton_racket balance_board bands barbell basketball
  battle_rope belt_squat bench bench_boards biceps_machine bicycle bike bosu_ball bumper_plates cable
  cable_crossover calf_machine calf_press_machine calibrated_plates cambered_bar captains_chair carry_frame
  chains chair change_plates chest_press chest_supported_row climbing_rope competition_bench d_ball d_handle
  deadlift_bar decline_bench deficit_platform dip_bars dip_belt dip_machine donkey_calf doorway_bar dumbbells
  elliptical ez_bar ez_cable_handle farmer_handles foam_roller functional_trainer ghd glute_kickback
  golf_club grip_station gym_rings gymnastic_box hack_squat hand_grippers hangboard high_row hiking_backpack
  hip_thrust_machine horizontal_leg_press ice_skates incline_chest_machine iso_leg_press_machine jump_rope
  keg kettlebell knee_sleeves kneeling_leg_curl_machine kneeling_twist_machine landmine lat_bar_handle
  lateral_raise_machine leg_curl leg_extension leg_press leg_raise_machine lifting_belt lifting_blocks
  log_bar loop_bands low_bar low_row lying_leg_curl lying_squat_machine massage_ball medicine_ball
  mini_loop_bands monolift multi_hip neutral_pullup_handles nordic_anchor olympic_platform parallettes
  pec_deck pendulum_squat pilates_reformer plate_bench_press plate_chest_press plate_decline_press
  plate_donkey_calf plate_incline_press plate_pulldown plate_row plate_shoulder_press plates plyo_box pool
  preacher_bench preacher_curl_machine pulldown pullover_machine pullup_bar pullup_rig pvc_pipe rack
  rack_safeties recumbent_bike reverse_hyper reverse_pec_deck rolled_towel roman_chair rope rope_handle
  row_cable row_machine rower safety_bar sandbag seated_calf seated_good_morning_machine seated_leg_curl
  selectorized_high_row shoulder_press shoulder_shrug_machine single_cable ski_erg ski_poles skis slam_ball
  sled sledgehammer slider_discs smith_machine snowboard soccer_ball stability_ball stair_climber stall_bars
  standing_calf standing_chest_press_machine standing_lateral_raise_machine standing_leg_curl
  standing_preacher_bench step_platform straight_handle supine_bench_press_machine suspension_trainer
  swim_kickboard swiss_bar t_bar_row table tennis_ball tennis_racket therapy_ball tire torso_rotation towel
  trap_bar treadmill triceps_machine triceps_v_bar v_handle v_squat vertical_leg_press vertical_pole
  vertical_traction_machine viking_press_machine volleyball wall wall_ball water_polo_ball weight_vest
  wide_neutral_handle wrist_roller wrist_wraps yoga_mat yoke
`);

/** Equipment of imported exercises that is the same as a piece with a picture. */
const SAME_AS: Readonly<Record<string, string>> = {
  source_cable_machine: 'cable',
  source_swiss_ball: 'stability_ball',
  source_resistance_band: 'loop_bands',
  source_exercise_band: 'loop_bands',
  source_flat_bench: 'bench',
  source_butterfly_machine: 'pec_deck',
  source_decline_bench: 'decline_bench',
  source_parallel_bars: 'dip_bars',
  source_bench_press_machine: 'supine_bench_press_machine',
  source_bosu_ball: 'bosu_ball',
  source_dumbell: 'dumbbells',
  source_weight_plate: 'plates',
  source_v_bar: 'triceps_v_bar',
  source_balance_board: 'balance_board',
  source_olympic_barbell: 'barbell',
  source_roller: 'foam_roller',
  source_wheel_roller: 'ab_wheel',
  source_elliptical_machine: 'elliptical',
  source_stepmill_machine: 'stair_climber',
  source_rope: 'rope',
};

/** The picture of a piece of equipment, by its id. */
export const KELTO_EQUIPMENT_ICONS: Readonly<Record<string, BuiltInPicture>> = Object.freeze(
  Object.fromEntries([
    ...DRAWN.map((id) => [id, pictureOf(id)] as const),
    ...Object.entries(SAME_AS).map(([id, same]) => [id, pictureOf(same)] as const),
  ]),
);

/** A simple drawing that stands for a whole kind of equipment. */
export type EquipmentFamily =
  'dumbbell' | 'barbell' | 'kettlebell' | 'bodyweight' | 'cardio' | 'bands' | 'equipment';

/**
 * Searched from the top, and the first family that lists the id wins, so an id belongs in one row
 * only. Whatever is in no row becomes 'equipment': 'rower' gives 'cardio', while 'sled' gives
 * 'equipment'. Imported ids are not translated here, so 'source_dumbell' gives 'equipment' and not
 * 'dumbbell'. 'bodyweight' appears here but has no picture in the table above.
 */
const FAMILIES: readonly (readonly [EquipmentFamily, readonly string[]])[] = [
  ['dumbbell', ['dumbbells']],
  ['barbell', ['barbell', 'ez_bar', 'trap_bar', 'safety_bar', 'plates']],
  ['kettlebell', ['kettlebell']],
  ['bodyweight', ['bodyweight', 'wall', 'bench', 'pullup_bar', 'dip_bars']],
  ['cardio', ['bike', 'treadmill', 'elliptical', 'rower']],
  ['bands', ['bands']],
];

/** The drawing for equipment without a picture. */
export const equipmentIllustration = (equipmentId: string): EquipmentFamily =>
  FAMILIES.find(([, ids]) => ids.includes(equipmentId))?.[0] ?? 'equipment';

/**
 * Has to stay a function declaration: the table above calls it while the module loads, and a const
 * at this place would not be initialized yet. The same goes for words below.
 */
function pictureOf(id: string): BuiltInPicture {
  // Only builds the name and doesn't check that such a picture exists. 'cable' and
  // 'source_cable_machine' both end up as 'equipment/cable', the second because its counterpart's
  // id is passed in. A new entry in SAME_AS must therefore name an id from DRAWN, not another
  // imported id.
  return { builtIn: `equipment/${id}` };
}

function words(text: string): readonly string[] {
  // The trim matters: the list begins and ends with a line break, and the split would otherwise
  // give an empty id at both ends. Any run of spaces and line breaks separates two ids, so the
  // list can be wrapped freely.
  return text.trim().split(/\s+/);
}
