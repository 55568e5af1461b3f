/*
 * Holds the equipment and substitution data for powerlifting and strongman training. Items new to
 * this style are declared with their labels, and the lists after them refer to equipment by id,
 * mixing these items with ones declared elsewhere, such as barbell and yoke. The lists are typed
 * as plain strings, so a misspelled id still compiles. The substitution table is keyed by exercise
 * id instead, and belt_squat occurs in both senses. Its entries can point at each other, as
 * block_pull and dataset_0074 do, so following them repeatedly needs a guard against going round
 * in circles.
 */
import { equipmentItems } from '../../equipment-items';

/**
 * Each row is an id, an Arabic label and an English label, in that order. Declaring an item here
 * puts it in none of the lists below: lifting_belt, knee_sleeves and wrist_wraps appear in no
 * list. Whatever is in the gym extras is also in the powerlifting kit, so an addition there
 * belongs in both.
 */
export const POWERLIFTING_EQUIPMENT = equipmentItems([
  ['competition_bench', 'بنش بطولة', 'Competition bench'],
  ['monolift', 'مونوليفت', 'Monolift'],
  ['rack_safeties', 'حواجز أمان الراك', 'Rack safety arms'],
  ['cambered_bar', 'بار مقوّس (كامبرد)', 'Cambered bar'],
  ['deadlift_bar', 'بار ديدلفت', 'Deadlift bar'],
  ['chains', 'جنازير للبار', 'Lifting chains'],
  ['bench_boards', 'بوردز للبنش', 'Bench press boards'],
  ['deficit_platform', 'منصة ديفيسِت', 'Deficit platform'],
  ['lifting_blocks', 'بلوكات للسحب', 'Pulling blocks'],
  ['lifting_belt', 'حزام رفع', 'Lifting belt'],
  ['knee_sleeves', 'ركبيات (نِي سليفز)', 'Knee sleeves'],
  ['wrist_wraps', 'أربطة ضاغطة للرسغ', 'Wrist wraps'],
  ['calibrated_plates', 'طارات معايرة', 'Calibrated plates'],
  ['change_plates', 'طارات فكّة (٠٫٢٥–٢٫٥ كجم)', 'Small plates (0.25–2.5 kg)'],
  ['atlas_stone', 'حجر أطلس', 'Atlas stone'],
  ['log_bar', 'بار لوج (زي جذع شجرة)', 'Strongman log bar'],
  ['axle_bar', 'بار أكسل (تخين)', 'Axle bar'],
  ['carry_frame', 'فريم شيل ومشي', 'Carry frame'],
  ['keg', 'برميل (Keg)', 'Keg'],
  ['tire', 'كاوتش كبير', 'Large tyre'],
  ['sledgehammer', 'مرزبّة', 'Sledgehammer'],
]);

/** What powerlifting uses. */
export const POWERLIFTING_KIT: readonly string[] = Object.freeze([
  'barbell',
  'plates',
  'calibrated_plates',
  'change_plates',
  'rack',
  'rack_safeties',
  'monolift',
  'bench',
  'competition_bench',
  'safety_bar',
  'cambered_bar',
  'deadlift_bar',
  'trap_bar',
  'chains',
  'bands',
  'bench_boards',
  'deficit_platform',
  'lifting_blocks',
  'belt_squat',
  'reverse_hyper',
  'ghd',
]);

/** What strongman training uses. */
export const STRONGMAN_KIT: readonly string[] = Object.freeze([
  'yoke',
  'farmer_handles',
  'carry_frame',
  'atlas_stone',
  'log_bar',
  'axle_bar',
  'keg',
  'sandbag',
  'tire',
  'sledgehammer',
  'sled',
]);

/** What a powerlifting gym has beside the kit of any ordinary gym. */
export const POWERLIFTING_GYM_EXTRAS: readonly string[] = Object.freeze([
  'rack_safeties',
  'competition_bench',
  'safety_bar',
  'deadlift_bar',
  'trap_bar',
  'chains',
  'bands',
  'bench_boards',
  'deficit_platform',
  'calibrated_plates',
  'change_plates',
]);

/** Exercises that stand in for one whose kit is missing, the closest first. */
export const POWERLIFTING_SUBSTITUTIONS: Readonly<Record<string, readonly string[]>> = Object.freeze({
  cambered_bar_squat: ['safety_bar_squat', 'wger_2662', 'front_squat'],
  safety_bar_squat: ['cambered_bar_squat', 'front_squat', 'wger_2662'],
  ssb_good_morning: ['good_morning', 'barbell_rdl'],
  pin_start_squat: ['wger_977', 'wger_2662'],
  wger_1437: ['wger_977', 'wger_2662'],
  board_press: ['dataset_1751', 'hover_pause_bench', 'close_grip_bench'],
  dataset_1751: ['board_press', 'barbell_floor_press', 'close_grip_bench'],
  banded_bench: ['wger_445', 'hover_pause_bench'],
  banded_deadlift: ['pause_deadlift', 'wger_189'],
  wger_189: ['pause_deadlift', 'snatch_grip_deadlift'],
  block_pull: ['dataset_0074', 'pause_deadlift'],
  dataset_0074: ['block_pull', 'pause_deadlift'],
  belt_squat: ['leg_press', 'hack_squat'],
});
