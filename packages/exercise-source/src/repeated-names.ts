import type { ExerciseRecord } from '@velmo/exercise-catalog/making';
import { distinct } from './distinct';

/**
 * Marks each imported exercise that adds nothing for who searches: a better one is called as it is, in English or in
 * Arabic, or is done on both sides where it is one half. The better one is found by the names of both.
 */
export function markRepeatedNames(exercises: readonly ExerciseRecord[]): ExerciseRecord[] {
  const bestCalled = new Map<string, string>();
  const namesOfOthers = new Map<string, string[]>();
  const repeated = new Set<string>();
  for (const exercise of [
    ...exercises.filter(isReviewed),
    ...exercises.filter((each) => !isReviewed(each)),
  ]) {
    const { id, name } = exercise;
    const [english, arabic] = [englishKey(name.en), arabicKey(name.ar)];
    const called = bestCalled.get(english) ?? bestCalled.get(arabic);
    const best = isReviewed(exercise) ? undefined : (GOES_LIKE[id] ?? called);
    if (best) {
      // A plural or another order of the words adds nothing to find it by.
      const own = name.ar.replace(NUMBER, '');
      const names = bestCalled.has(english) ? [own] : [own, name.en];
      namesOfOthers.set(best, [...(namesOfOthers.get(best) ?? []), ...names]);
    }
    for (const key of [english, arabic]) if (!bestCalled.has(key)) bestCalled.set(key, best ?? id);
    if (best || (!isReviewed(exercise) && ONE_HALF.test(name.en))) repeated.add(id);
  }
  return exercises.map((exercise) => {
    const others = namesOfOthers.get(exercise.id);
    if (repeated.has(exercise.id)) return { ...exercise, isRepeated: true };
    return others ? { ...exercise, aliases: distinct([...exercise.aliases, ...others]) } : exercise;
  });
}

const isReviewed = ({ reviewStatus }: ExerciseRecord) => reviewStatus !== 'sourceImported';

/** Further names of one exercise, or such that tell nobody what is different, and the exercise that goes as they do. */
const GOES_LIKE: Readonly<Record<string, string>> = {
  wger_9: 'kettlebell_swing',
  wger_12: 'hip_adduction',
  wger_46: 'everkinetic_459',
  wger_50: 'everkinetic_950',
  wger_73: 'barbell_bench',
  wger_82: 'rear_delt_fly',
  wger_83: 'barbell_row',
  wger_202: 'concentration_curl',
  wger_203: 'goblet_squat',
  wger_205: 'everkinetic_462',
  wger_211: 'db_triceps_extension',
  wger_256: 'db_front_raise',
  wger_285: 'wger_983',
  wger_292: 'glute_bridge',
  wger_301: 'back_extension',
  wger_348: 'db_lateral_raise',
  wger_375: 'hack_squat',
  wger_382: 'l_sit',
  wger_406: 'dataset_0863',
  wger_487: 'rear_delt_fly',
  wger_549: 'dataset_2188',
  wger_577: 'db_side_bend',
  wger_595: 'jump_rope',
  wger_607: 'sit_up',
  wger_621: 'db_curl',
  wger_718: 'wall_sit',
  wger_803: 'wger_1969',
  wger_828: 'dataset_0326',
  wger_912: 'cable_curl',
  wger_926: 'pec_deck_fly',
  wger_985: 'dataset_0664',
  wger_993: 'jump_rope',
  wger_1015: 'wger_1017',
  wger_1016: 'wger_1017',
  wger_1086: 'everkinetic_937',
  wger_1093: 'rowing_cardio',
  wger_1101: 'wger_1537',
  wger_1102: 'reverse_lunge',
  wger_1132: 'machine_glute_kickback',
  wger_1188: 'db_side_bend',
  wger_1192: 'wger_1012',
  wger_1200: 'wall_tibialis_raise',
  wger_1219: 'inverted_row',
  wger_1244: 'cat_cow',
  wger_1261: 'wger_958',
  wger_1270: 'low_high_cable_fly',
  wger_1283: 'chest_supported_row',
  wger_1290: 'reverse_curl',
  wger_1294: 'dataset_0795',
  wger_1307: 'plank',
  wger_1320: 'bench_dip',
  wger_1324: 'wger_984',
  wger_1325: 'dataset_3361',
  wger_1333: 'wrist_curl',
  wger_1348: 'back_extension',
  wger_1392: 'bodyweight_good_morning',
  wger_1396: 'wide_leg_forward_fold',
  wger_1406: 'wger_112',
  wger_1440: 'wger_478',
  wger_1443: 'wger_351',
  wger_1473: 'cable_rear_delt_fly',
  wger_1478: 'reverse_crunch',
  wger_1483: 'db_curl',
  wger_1484: 'cable_fly',
  wger_1511: 'db_curl',
  wger_1512: 'db_curl',
  wger_1516: 'wger_711',
  wger_1530: 'everkinetic_985',
  wger_1672: 'hip_abduction',
  wger_1694: 'chest_press',
  wger_1699: 'wger_84',
  wger_1702: 'wger_723',
  wger_1703: 'dataset_0394',
  wger_1709: 'cable_rear_delt_fly',
  wger_1724: 'everkinetic_886',
  wger_1729: 'wger_142',
  wger_1733: 'wall_sit',
  wger_1774: 'bench_dip',
  wger_1775: 'reverse_pec_deck_fly',
  wger_1807: 'wger_1753',
  wger_1833: 'slider_hamstring_curl',
  wger_1845: 'dataset_1587',
  wger_1881: 'reverse_wrist_curl',
  wger_1901: 'wger_1638',
  wger_1904: 'pec_deck_fly',
  wger_1906: 'glute_bridge',
  wger_1907: 'wger_984',
  wger_1933: 'crunch',
  wger_2490: 'wger_1928',
  wger_2493: 'wger_1605',
  wger_2504: 'hammer_curl',
  wger_2507: 'plank',
  everkinetic_50: 'rotating_db_press',
  everkinetic_119: 'wger_84',
  everkinetic_231: 'pec_deck_fly',
  everkinetic_371: 'inverted_row',
  everkinetic_404: 'wger_723',
  everkinetic_407: 'dataset_1284',
  everkinetic_453: 'cable_glute_kickback',
  everkinetic_870: 'hack_squat',
  everkinetic_894: 'wger_373',
  everkinetic_907: 'dataset_0851',
  everkinetic_919: 'machine_dip',
  everkinetic_921: 'everkinetic_949',
  everkinetic_931: 'barbell_skullcrusher',
  everkinetic_932: 'everkinetic_929',
  everkinetic_940: 'dataset_0398',
  everkinetic_941: 'dataset_0394',
  everkinetic_943: 'dataset_2188',
  everkinetic_945: 'db_kickback',
  everkinetic_946: 'dataset_0420',
  everkinetic_948: 'wger_1668',
  everkinetic_965: 'everkinetic_995',
  everkinetic_966: 'cable_hammer_curl',
  everkinetic_975: 'db_spider_curl',
  everkinetic_978: 'incline_db_curl',
  everkinetic_979: 'everkinetic_988',
  everkinetic_981: 'incline_db_curl',
  everkinetic_984: 'everkinetic_995',
  everkinetic_989: 'preacher_curl',
  everkinetic_994: 'wger_1289',
  everkinetic_996: 'db_curl',
  everkinetic_999: 'wger_208',
  everkinetic_1012: 'dataset_0968',
  everkinetic_1017: 'dataset_1658',
  everkinetic_1047: 'wger_165',
  dataset_0002: 'wger_556',
  dataset_0009: 'assisted_dip',
  dataset_0018: 'everkinetic_951',
  dataset_0019: 'wger_1372',
  dataset_0023: 'barbell_curl',
  dataset_0035: 'everkinetic_916',
  dataset_0048: 'dataset_1257',
  dataset_0055: 'close_grip_bench',
  dataset_0057: 'barbell_skullcrusher',
  dataset_0059: 'preacher_curl',
  dataset_0060: 'barbell_skullcrusher',
  dataset_0069: 'wger_441',
  dataset_0072: 'everkinetic_995',
  dataset_0098: 'dataset_1410',
  dataset_0110: 'reverse_curl',
  dataset_0117: 'sumo_deadlift',
  dataset_0129: 'bench_dip',
  dataset_0130: 'dataset_1423',
  dataset_0150: 'lat_pulldown',
  dataset_0152: 'everkinetic_924',
  dataset_0154: 'cable_rear_delt_fly',
  dataset_0155: 'cable_fly',
  dataset_0179: 'low_high_cable_fly',
  dataset_0185: 'everkinetic_273',
  dataset_0188: 'cable_fly',
  dataset_0194: 'cable_overhead_triceps',
  dataset_0197: 'lat_pulldown',
  dataset_0206: 'wger_439',
  dataset_0223: 'dataset_0222',
  dataset_0227: 'cable_fly',
  dataset_0228: 'cable_glute_kickback',
  dataset_0229: 'cable_curl',
  dataset_0231: 'wger_1969',
  dataset_0242: 'dataset_0873',
  dataset_0321: 'everkinetic_282',
  dataset_0331: 'everkinetic_299',
  dataset_0337: 'everkinetic_930',
  dataset_0338: 'everkinetic_929',
  dataset_0349: 'dataset_0347',
  dataset_0353: 'everkinetic_1009',
  dataset_0354: 'db_kickback',
  dataset_0382: 'everkinetic_1008',
  dataset_0389: 'dataset_2188',
  dataset_0401: 'wrist_curl',
  dataset_0402: 'wger_208',
  dataset_0410: 'wger_1706',
  dataset_0423: 'everkinetic_949',
  dataset_0428: 'wger_208',
  dataset_0429: 'everkinetic_1008',
  dataset_0430: 'everkinetic_915',
  dataset_0434: 'dataset_0432',
  dataset_0443: 'everkinetic_1041',
  dataset_0469: 'dataset_2429',
  dataset_0473: 'toes_to_bar',
  dataset_0488: 'back_extension',
  dataset_0572: 'wger_1737',
  dataset_0591: 'machine_dip',
  dataset_0593: 'reverse_hyperextension',
  dataset_0595: 'machine_ab_crunch',
  dataset_0596: 'pec_deck_fly',
  dataset_0602: 'reverse_pec_deck_fly',
  dataset_0620: 'everkinetic_99',
  dataset_0637: 'everkinetic_950',
  dataset_0668: 'glute_bridge',
  dataset_0672: 'dip',
  dataset_0696: 'dataset_0697',
  dataset_0710: 'side_lying_hip_abduction',
  dataset_0740: 'wger_374',
  dataset_0741: 'everkinetic_896',
  dataset_0742: 'wger_148',
  dataset_0749: 'everkinetic_426',
  dataset_0798: 'cycling',
  dataset_0805: 'wger_1246',
  dataset_0812: 'wger_197',
  dataset_0813: 'wger_197',
  dataset_0814: 'everkinetic_920',
  dataset_0815: 'wger_1000',
  dataset_0818: 'wger_1136',
  dataset_0847: 'everkinetic_1019',
  dataset_0871: 'reverse_crunch',
  dataset_0874: 'dataset_0226',
  dataset_1010: 'dataset_1009',
  dataset_1023: 'dataset_1009',
  dataset_1269: 'wger_323',
  dataset_1270: 'wger_1296',
  dataset_1301: 'chest_press',
  dataset_1349: 't_bar_row',
  dataset_1352: 'back_extension',
  dataset_1380: 'everkinetic_1028',
  dataset_1381: 'everkinetic_1028',
  dataset_1401: 'muscle_up',
  dataset_1427: 'side_lying_hip_abduction',
  dataset_1452: 'machine_ab_crunch',
  dataset_1467: 'wger_2530',
  dataset_1624: 'wger_1497',
  dataset_1653: 'everkinetic_1020',
  dataset_1660: 'dataset_1673',
  dataset_1722: 'cable_overhead_triceps',
  dataset_1724: 'cable_overhead_triceps',
  dataset_1733: 'everkinetic_958',
  dataset_1737: 'dataset_0394',
  dataset_1740: 'db_kickback',
  dataset_1741: 'dataset_0420',
  dataset_1749: 'wger_1519',
  dataset_1775: 'wger_1605',
  dataset_2142: 'wger_1526',
  dataset_2189: 'dataset_2188',
  dataset_2286: 'machine_glute_kickback',
  dataset_2288: 'wger_279',
  dataset_2289: 'dataset_2335',
  dataset_2293: 'everkinetic_1002',
  dataset_2312: 'everkinetic_1041',
  dataset_2315: 'dataset_2335',
  dataset_2462: 'straight_bar_dip',
  dataset_2706: 'dataset_2705',
  dataset_2812: 'dataset_2796',
  dataset_3013: 'glute_bridge',
  dataset_3161: 'dataset_1773',
  dataset_3219: 'jumping_lunge',
  dataset_3220: 'jumping_jack',
  dataset_3223: 'jumping_jack',
  dataset_3234: 'db_fly',
  dataset_3287: 'bench_dip',
  dataset_3299: 'planche',
  dataset_3301: 'frog_stand',
  dataset_3419: 'l_sit',
  dataset_3420: 'v_sit',
  dataset_3470: 'wger_984',
  dataset_3563: 'wger_1972',
};

/** "Split squats left": the app's own exercises are done on both sides. */
const ONE_HALF = /^(?:left|right)\b|\b(?:left|right)(?: leg)?$/i;

/**
 * The words that tell an exercise from others, in one spelling and order: "Dumbbell side bend" is "Side Bends with
 * Dumbbell", while "elbow to knee" is no "knee to elbow".
 */
function englishKey(name: string): string {
  const words = name
    .toLowerCase()
    .replace(/ v\. \d$/, '')
    .replace(/\b(pull|push|sit|step|cross|chin|kick|muscle|roll)[ -]?(up|down|over|back|out)/g, '$1$2')
    .replace(/\bv[ -]bar\b/g, 'vbar')
    .split(/[^a-z0-9/]+/)
    .map((word) => word.replace(/(?<=[^s])s$/, ''))
    .map((word) => SPELLINGS[word] ?? word)
    .filter((word) => !FILLERS.has(word));
  return (words.includes('to') ? words : words.sort()).join(' ');
}

const FILLERS: ReadonlySet<string> = new Set([
  '',
  'a',
  'an',
  'and',
  'for',
  'in',
  'of',
  'on',
  'the',
  'using',
  'with',
]);
const SPELLINGS: Readonly<Record<string, string>> = {
  armed: 'arm',
  bicep: 'biceps',
  db: 'dumbbell',
  flye: 'fly',
  flyes: 'fly',
  laying: 'lying',
  legged: 'leg',
  lever: 'machine',
  single: 'one',
  sitting: 'seated',
  tricep: 'triceps',
};

/**
 * The words of an Arabic name, without what only joins them: «جهاز خلفيات نايم» and «خلفيات على الجهاز نايم» are one.
 */
const arabicKey = (name: string): string =>
  name
    .replace(NUMBER, '')
    .replace(/\p{Mn}/gu, '')
    // A pulldown is no high row.
    .replace('سحب عالي', 'سحب_عالي')
    .split(' ')
    .map((word) => word.replace(/^(?:بال|ال|لل|ب(?=وزن|بار))/, ''))
    .filter((word) => !['على', 'قبضة', 'بقبضة'].includes(word))
    .sort()
    .join(' ');

/** What keeps a name apart from another one. */
const NUMBER = / \([٠-٩]+\)$/;
