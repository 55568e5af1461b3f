import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

type Kit = readonly string[];
type Kits = readonly Kit[];
type NameRule = readonly [name: RegExp, kits: Kits];

/** What the sources' equipment words mean here. */
const SOURCE_KITS: Readonly<Record<string, Kits>> = {
  source_cable_machine: [['cable']],
  source_swiss_ball: [['stability_ball']],
  source_resistance_band: [['bands']],
  source_exercise_band: [['bands']],
  source_flat_bench: [['bench']],
  source_decline_bench: [['decline_bench']],
  source_butterfly_machine: [['pec_deck']],
  source_bench_press_machine: [['chest_press']],
  source_chest_machine: [['chest_press']],
  source_parallel_bars: [['dip_bars']],
  source_bar: [['pullup_bar']],
  source_bosu_ball: [['bosu_ball']],
  source_balance_board: [['balance_board']],
  source_dumbell: [['dumbbells']],
  source_barbell_or_dumbbell: [['barbell'], ['dumbbells']],
  source_olympic_barbell: [['barbell']],
  source_weight_plate: [['plates']],
  source_weight: [['dumbbells'], ['plates']],
  source_v_bar: [['v_handle']],
  source_roller: [['foam_roller']],
  source_wheel_roller: [['ab_wheel']],
  source_elliptical_machine: [['elliptical']],
  source_stepmill_machine: [['stair_climber']],
  source_stationary_bike: [['bike']],
  source_skierg_machine: [['ski_erg']],
  source_tire: [['tire']],
  source_hammer: [['sledgehammer']],
};

/** Which machine the sources mean; the first name that fits decides. */
const MACHINE_RULES: readonly NameRule[] = [
  [/treadmill/i, [['treadmill']]],
  [/cross ?trainer/i, [['elliptical']]],
  [/assisted.*(?:chin|pull)/i, [['assisted_pullup']]],
  [/assisted.*dip/i, [['assisted_dip']]],
  [/hack.*calf/i, [['hack_squat']]],
  [/(?:calf|calves).*(?:leg press|leg machine|sled)|leg press.*calf|sled.*calf/i, [['leg_press']]],
  [/horizontal.*leg press/i, [['horizontal_leg_press'], ['leg_press']]],
  [/leg press|sled 45/i, [['leg_press']]],
  [/hack squat|sled .*squat|lying squat/i, [['hack_squat']]],
  [/seated (?:squat )?calf/i, [['seated_calf']]],
  [/donkey calf/i, [['donkey_calf']]],
  [/calf|calves/i, [['standing_calf'], ['seated_calf']]],
  [/leg extension/i, [['leg_extension']]],
  [/kneeling leg curl/i, [['standing_leg_curl'], ['leg_curl']]],
  [/lying.*leg curl/i, [['lying_leg_curl'], ['leg_curl']]],
  [/seated leg curl/i, [['seated_leg_curl'], ['leg_curl']]],
  [/leg curl/i, [['leg_curl']]],
  [/abduct/i, [['abductor']]],
  [/adduct/i, [['adductor']]],
  [/reverse hyper/i, [['reverse_hyper']]],
  [/hip extension|kickback/i, [['glute_kickback'], ['multi_hip']]],
  [/back extension|hyperextension/i, [['back_extension_machine'], ['roman_chair']]],
  [/pullover/i, [['pullover_machine']]],
  [/twist|rotation/i, [['torso_rotation']]],
  [/crunch/i, [['ab_crunch_machine']]],
  [/reverse fly|rear delt/i, [['reverse_pec_deck']]],
  [/\bfly\b|pec deck|butterfly/i, [['pec_deck']]],
  [/incline chest press/i, [['incline_chest_machine'], ['chest_press']]],
  [/chest press/i, [['chest_press'], ['plate_chest_press']]],
  [/lateral raise/i, [['lateral_raise_machine']]],
  [/shoulder press|military press/i, [['shoulder_press'], ['plate_shoulder_press']]],
  [/preacher|bicep/i, [['biceps_machine']]],
  [/triceps? extension/i, [['triceps_machine']]],
  [/\bdips?\b/i, [['dip_machine'], ['assisted_dip']]],
  [/t[- ]?bar/i, [['t_bar_row']]],
  [/high row/i, [['high_row']]],
  [/pull ?down/i, [['pulldown'], ['plate_pulldown']]],
  [/\brow\b/i, [['row_machine'], ['plate_row'], ['low_row']]],
];
const UNNAMED_MACHINES: readonly string[] = [
  'source_machine',
  'source_leverage_machine',
  'source_sled_machine',
];

/** Kit that only the name tells. */
const NAME_CUES: readonly NameRule[] = [
  [/\btrx\b|suspension/i, [['suspension_trainer'], ['gym_rings']]],
  [/\bbox jumps?\b|jumps? onto (?:a )?box|box step[- ]?ups?/i, [['plyo_box']]],
  [/\bwall ?balls?\b/i, [['wall_ball'], ['medicine_ball']]],
  [/rope climb|climbing rope/i, [['climbing_rope']]],
  [/double[- ]?unders?|jump(?:ing)? rope|skipping rope|rope skipping|^skipping\b/i, [['jump_rope']]],
  [/^sled (?:push|pull|drag)|\bprowler\b/i, [['sled']]],
  [/\brings?\b/i, [['gym_rings']]],
  [/parallettes?/i, [['parallettes']]],
  [/\bab (?:wheel|roller)\b/i, [['ab_wheel']]],
  [/battle ropes?|battling ropes?/i, [['battle_rope']]],
  [/foam ?roll/i, [['foam_roller']]],
  [/\bbosu\b/i, [['bosu_ball']]],
  [/balance board|wobble board/i, [['balance_board']]],
  [/\bsmith\b/i, [['smith_machine']]],
  [/pull[- ]?downs?\b/i, [['pulldown'], ['cable']]],
  [/butterfly(?! (?:stretch|yoga|sit|superman))|pec[- ]?deck/i, [['pec_deck'], ['cable']]],
  [/leg press/i, [['leg_press']]],
  [/leg extensions?/i, [['leg_extension']]],
  [/hack squat/i, [['hack_squat']]],
  [/\bcable\b/i, [['cable']]],
  [/pull[- ]?ups?|chin[- ]?ups?|toes[- ]to[- ]bar|hanging (?:leg|knee)/i, [['pullup_bar'], ['gym_rings']]],
];
const DIPS = /\bdips?\b/i;
const DIPS_ELSEWHERE = /bench|chair|floor|machine|hip|knee|sofa|couch/i;
const PULL_UPS = /pull[- ]?up|chin[- ]?up|muscle[- ]?up/i;
const WITH_BOARD = /kick ?board|with board/i;

/** Sources note these where they mean no equipment, or forgot it. */
const TELLS_NOTHING: readonly string[] = ['bodyweight', 'source_rope', 'source_swiss_ball'];

/** An imported exercise with its equipment in the catalog's own terms. */
export function withImpliedKit<Exercise extends ExerciseDraft>(exercise: Exercise): Exercise {
  const equipmentAlternatives = impliedKits(exercise);
  return equipmentAlternatives ? { ...exercise, equipmentAlternatives } : exercise;
}

/** Translates each item, and keeps one of the kits that come out the same. */
export function canonicalAlternatives(alternatives: Kits, englishName: string): string[][] {
  const kits = new Map<string, string[]>();
  for (const kit of alternatives.flatMap((items) => combinations(items, englishName))) {
    const items = [...new Set(kit)];
    const needed = items.length > 1 ? items.filter((item) => item !== 'bodyweight') : items;
    kits.set([...needed].sort().join('+'), needed);
  }
  return [...kits.values()];
}

function impliedKits({
  pattern,
  reviewStatus,
  name,
  equipmentAlternatives,
}: ExerciseDraft): Kits | undefined {
  if (pattern === 'swimming') return WITH_BOARD.test(name.en) ? [['pool', 'swim_kickboard']] : [['pool']];
  if (reviewStatus !== 'sourceImported' || equipmentAlternatives.length === 0) return undefined;

  const items = equipmentAlternatives.flat();
  const cue = items.every((item) => TELLS_NOTHING.includes(item)) ? kitsFromName(name.en) : undefined;
  if (cue) return cue;
  if (equipmentAlternatives.every((kit) => kit.length === 1 && kit[0] === 'source_rope')) {
    return [['towel'], ['bands']];
  }
  return items.some((item) => item.startsWith('source_'))
    ? canonicalAlternatives(equipmentAlternatives, name.en)
    : undefined;
}

function kitsFromName(name: string): Kits | undefined {
  const cue = NAME_CUES.find(([pattern]) => pattern.test(name))?.[1];
  if (cue) return cue;
  return DIPS.test(name) && !DIPS_ELSEWHERE.test(name) ? [['dip_bars'], ['gym_rings']] : undefined;
}

/** Every way to fill a kit whose items have several meanings. */
function combinations(items: Kit, name: string): string[][] {
  return items.reduce<string[][]>(
    (kits, item) => kits.flatMap((kit) => meaningsOf(item, name).map((meaning) => [...kit, ...meaning])),
    [[]],
  );
}

function meaningsOf(item: string, name: string): Kits {
  if (item === 'source_weighted') return weightedKits(name);
  if (UNNAMED_MACHINES.includes(item)) {
    return MACHINE_RULES.find(([pattern]) => pattern.test(name))?.[1] ?? [[item]];
  }
  return SOURCE_KITS[item] ?? [[item]];
}

/** Weight on the body where it hangs, in the hands elsewhere. */
function weightedKits(name: string): Kits {
  const hangsFrom = PULL_UPS.test(name)
    ? 'pullup_bar'
    : DIPS.test(name) && !/bench/i.test(name)
      ? 'dip_bars'
      : '';
  return hangsFrom
    ? [
        [hangsFrom, 'dip_belt'],
        [hangsFrom, 'weight_vest'],
      ]
    : [['dumbbells'], ['plates']];
}
