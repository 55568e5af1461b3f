import { equipmentItems } from './equipment-items';
import type { EquipmentItem } from './exercise';
import { STAPLE_EQUIPMENT } from './kit/staple-kit';
import { SOURCE_EQUIPMENT } from './source-equipment';
import { CALISTHENICS_EQUIPMENT } from './styles/calisthenics/kit';
import { CROSSFIT_EQUIPMENT } from './styles/crossfit/kit';
import { POWERLIFTING_EQUIPMENT } from './styles/powerlifting/kit';

/** What any ordinary gym is taken to have; also the kit that a new gym starts with. */
export const EVERY_GYM_EQUIPMENT: readonly string[] = Object.freeze([
  'bodyweight',
  'wall',
  'dumbbells',
  'bench',
  'adjustable_bench',
  'barbell',
  'plates',
  'ez_bar',
  'rack',
  'cable',
  'cable_crossover',
  'pulldown',
  'row_machine',
  'chest_press',
  'pec_deck',
  'reverse_pec_deck',
  'shoulder_press',
  'leg_press',
  'leg_extension',
  'leg_curl',
  'seated_leg_curl',
  'lying_leg_curl',
  'seated_calf',
  'preacher_bench',
  'pullup_bar',
  'dip_bars',
  'roman_chair',
  'smith_machine',
  'treadmill',
  'bike',
  'elliptical',
]);

/** Not in every gym, yet familiar enough to be offered first. */
const COMMON_EXTRAS: readonly string[] = [
  'standing_calf',
  'hack_squat',
  'assisted_pullup',
  'abductor',
  'adductor',
  'ab_crunch_machine',
  'back_extension_machine',
  'incline_chest_machine',
  'lateral_raise_machine',
  'biceps_machine',
  'triceps_machine',
  'chest_supported_row',
  'functional_trainer',
  'ankle_strap',
  'dip_belt',
  'kettlebell',
  'bands',
  'decline_bench',
  't_bar_row',
  'hip_thrust_machine',
  'plate_chest_press',
  'plyo_box',
  'step_platform',
  'ab_wheel',
  'medicine_ball',
  'stability_ball',
  'rower',
  'stair_climber',
  'foam_roller',
  'bosu_ball',
  'rack_safeties',
];

/** Attachments and personal gear that records may name but no list offers. */
const HIDDEN_EQUIPMENT: ReadonlySet<string> = new Set([
  'calf_machine',
  'olympic_platform',
  'lifting_belt',
  'knee_sleeves',
  'wrist_wraps',
  'rope_handle',
  'straight_handle',
  'v_handle',
  'd_handle',
]);

const BASE_EQUIPMENT = equipmentItems([
  ['bodyweight', 'وزن الجسم', 'Bodyweight'],
  ['dumbbells', 'دمبل', 'Dumbbells'],
  ['bench', 'بنش مستوي', 'Flat bench'],
  ['barbell', 'بار', 'Barbell'],
  ['plates', 'طارات', 'Plates'],
  ['rack', 'راك سكوات', 'Squat rack'],
  ['cable', 'كيبل', 'Cable station'],
  ['pulldown', 'جهاز سحب عالي', 'Lat pulldown'],
  ['row_machine', 'جهاز سحب أفقي للضهر', 'Seated row machine'],
  ['leg_press', 'ليج بريس', 'Leg press'],
  ['leg_extension', 'جهاز رجل أمامي', 'Leg extension'],
  ['leg_curl', 'جهاز رجل خلفي (نوع تاني)', 'Leg curl (another kind)'],
  ['chest_press', 'جهاز صدر', 'Chest press'],
  ['shoulder_press', 'جهاز كتف', 'Shoulder press'],
  ['pullup_bar', 'عقلة', 'Pull-up bar'],
  ['assisted_pullup', 'جهاز عقلة بمساعدة', 'Assisted pull-up machine'],
  ['bands', 'أستيك مقاومة', 'Resistance bands'],
  ['kettlebell', 'كيتل بل', 'Kettlebell'],
  ['treadmill', 'مشاية', 'Treadmill'],
  ['bike', 'عجلة ثابتة', 'Stationary bike'],
  ['elliptical', 'إليبتكال (أوربتراك)', 'Elliptical'],
  ['rower', 'جهاز تجديف كارديو', 'Rowing machine (cardio)'],
  ['calf_machine', 'جهاز سمانة', 'Calf machine'],
  ['dip_bars', 'متوازي', 'Dip bars'],
  ['abductor', 'جهاز فتح الرجلين', 'Hip abduction machine'],
  ['adductor', 'جهاز ضم الرجلين', 'Hip adduction machine'],
  ['wall', 'حيطة', 'Wall'],
]);

/** Machines, special bars, attachments and small gear. */
export const EXTRA_EQUIPMENT = equipmentItems([
  ['ez_bar', 'بار زجزاج', 'EZ curl bar'],
  ['safety_bar', 'بار سكوات بمقابض (سيفتي بار)', 'Safety squat bar'],
  ['trap_bar', 'بار سداسي', 'Trap bar'],
  ['swiss_bar', 'بار سويسري (قبضة محايدة)', 'Swiss bar (neutral grip)'],
  ['smith_machine', 'سميث', 'Smith machine'],
  ['landmine', 'لاند ماين', 'Landmine'],
  ['t_bar_row', 'جهاز تي بار', 'T-bar row'],
  ['preacher_bench', 'بنش باي بمسند', 'Preacher bench'],
  ['adjustable_bench', 'بنش متعدد الأوضاع', 'Adjustable bench'],
  ['decline_bench', 'بنش داون (مايل لتحت)', 'Decline bench'],
  ['roman_chair', 'بنش ضهر ٤٥ درجة (كرسي روماني)', '45° back-extension bench (Roman chair)'],
  ['ghd', 'جهاز GHD (جلوت هام)', 'Glute-ham developer (GHD)'],
  ['reverse_hyper', 'جهاز فرد الضهر العكسي', 'Reverse hyperextension machine'],
  ['hack_squat', 'هاك سكوات', 'Hack squat'],
  ['pendulum_squat', 'جهاز سكوات بندول', 'Pendulum squat'],
  ['belt_squat', 'جهاز سكوات بالحزام', 'Belt squat'],
  ['v_squat', 'جهاز سكوات V', 'V-squat'],
  ['horizontal_leg_press', 'ليج بريس أفقي', 'Horizontal leg press'],
  ['vertical_leg_press', 'ليج بريس عمودي', 'Vertical leg press'],
  ['seated_leg_curl', 'جهاز رجل خلفي (قاعد)', 'Seated leg curl'],
  ['standing_leg_curl', 'جهاز رجل خلفي (واقف)', 'Standing leg curl'],
  ['lying_leg_curl', 'جهاز رجل خلفي (نايم)', 'Lying leg curl'],
  ['seated_calf', 'جهاز سمانة (قاعد)', 'Seated calf raise'],
  ['standing_calf', 'جهاز سمانة (واقف)', 'Standing calf raise'],
  ['donkey_calf', 'جهاز سمانة (مايل لقدام)', 'Donkey calf raise machine'],
  ['hip_thrust_machine', 'جهاز دفع الحوض', 'Hip thrust machine'],
  ['glute_kickback', 'جهاز زق الرجل لورا', 'Glute kickback machine'],
  ['multi_hip', 'جهاز ورك متعدد الحركات', 'Multi-hip machine'],
  ['pec_deck', 'جهاز بترفلاي (تجميع صدر)', 'Pec deck (butterfly)'],
  ['reverse_pec_deck', 'جهاز كتف خلفي', 'Reverse pec deck'],
  ['incline_chest_machine', 'جهاز صدر مايل', 'Incline chest press machine'],
  ['plate_chest_press', 'جهاز صدر بالطارات', 'Plate-loaded chest press'],
  ['plate_shoulder_press', 'جهاز كتف بالطارات', 'Plate-loaded shoulder press'],
  ['lateral_raise_machine', 'جهاز رفرفة جانبية', 'Lateral raise machine'],
  ['plate_row', 'جهاز تجديف بالطارات', 'Plate-loaded row'],
  ['plate_pulldown', 'جهاز سحب عالي بالطارات', 'Plate-loaded pulldown'],
  ['high_row', 'جهاز هاي رو', 'High row machine'],
  ['low_row', 'جهاز تجديف للضهر (لو رو)', 'Low row machine'],
  ['chest_supported_row', 'جهاز تجديف بمسند للصدر', 'Chest-supported row machine'],
  ['pullover_machine', 'جهاز بول أوفر', 'Pullover machine'],
  ['biceps_machine', 'جهاز باي', 'Biceps curl machine'],
  ['triceps_machine', 'جهاز تراي', 'Triceps extension machine'],
  ['dip_machine', 'جهاز متوازي (قاعد)', 'Seated dip machine'],
  ['assisted_dip', 'جهاز متوازي بمساعدة', 'Assisted dip machine'],
  ['ab_crunch_machine', 'جهاز بطن', 'Ab crunch machine'],
  ['torso_rotation', 'جهاز لف الوسط', 'Torso rotation machine'],
  ['back_extension_machine', 'جهاز أسفل الضهر', 'Back extension machine'],
  ['functional_trainer', 'كيبل مزدوج', 'Functional trainer (two cables)'],
  ['cable_crossover', 'كيبل كروس أوفر', 'Cable crossover'],
  ['single_cable', 'كيبل فردي', 'Single cable column'],
  ['rope_handle', 'حبل للكيبل', 'Rope attachment'],
  ['straight_handle', 'مسكة كيبل مستقيمة', 'Straight bar attachment'],
  ['v_handle', 'مسكة كيبل V', 'V-handle'],
  ['d_handle', 'مسكة كيبل فردية', 'D-handle'],
  ['ankle_strap', 'رباط كاحل للكيبل', 'Ankle strap'],
  ['dip_belt', 'حزام أوزان للمتوازي', 'Dip belt'],
  ['weight_vest', 'سديري أوزان', 'Weighted vest'],
  ['suspension_trainer', 'حبال TRX (تعليق)', 'Suspension trainer (TRX)'],
  ['gym_rings', 'حلقات جمباز', 'Gymnastic rings'],
  ['parallettes', 'متوازي أرضي صغير', 'Parallettes'],
  ['plyo_box', 'صندوق نط', 'Plyo box'],
  ['step_platform', 'ستيب', 'Step platform'],
  ['medicine_ball', 'كورة طبية', 'Medicine ball'],
  ['slam_ball', 'كورة خبط في الأرض (سلام بول)', 'Slam ball'],
  ['stability_ball', 'كورة توازن كبيرة', 'Stability ball'],
  ['ab_wheel', 'عجلة بطن', 'Ab wheel'],
  ['battle_rope', 'باتل روب (حبال تقيلة)', 'Battle ropes'],
  ['sled', 'زلاجة أوزان', 'Push/pull sled'],
  ['stair_climber', 'جهاز سلّم', 'Stair climber'],
  ['air_bike', 'عجلة بمروحة', 'Air bike'],
]);

/** What a building offers beside its gym floor. */
export const FACILITY_EQUIPMENT = equipmentItems([
  ['pool', 'بيسين (حمام سباحة)', 'Swimming pool'],
  ['swim_kickboard', 'لوح سباحة (كيك بورد)', 'Swim kickboard'],
  ['foam_roller', 'فوم رولر', 'Foam roller'],
  ['bosu_ball', 'كورة بوسو (نص كورة)', 'BOSU ball'],
  ['balance_board', 'لوح توازن', 'Balance board'],
]);

/** Every equipment item that an exercise or a place may name. */
export const EQUIPMENT: readonly EquipmentItem[] = Object.freeze(
  [
    BASE_EQUIPMENT,
    EXTRA_EQUIPMENT,
    STAPLE_EQUIPMENT,
    CALISTHENICS_EQUIPMENT,
    CROSSFIT_EQUIPMENT,
    POWERLIFTING_EQUIPMENT,
    FACILITY_EQUIPMENT,
    SOURCE_EQUIPMENT,
  ]
    .flat()
    .map(withFamiliarity),
);

/** Whether lists and pickers may offer the item. Ids that no item has count as offered. */
export const isListedEquipment = (equipmentId: string): boolean =>
  !equipmentId.startsWith('source_') && !HIDDEN_EQUIPMENT.has(equipmentId);

function withFamiliarity(item: EquipmentItem): EquipmentItem {
  if (EVERY_GYM_EQUIPMENT.includes(item.id)) return { ...item, common: true, everyGym: true };
  return COMMON_EXTRAS.includes(item.id) ? { ...item, common: true } : item;
}
