/*
 * Checks which exercises the adaptive limits rule out, and how those that remain are done with one
 * working arm or leg. Small made-up records try the rules one at a time; after that the same rules
 * run over the real catalog, picked by id, by setup text and by name. Later tests follow the
 * result onwards: into a profile's excluded ids, and from a chosen side through reason tokens to
 * the words that the user reads. The fixtures are shared but never changed, so the tests can run
 * in any order.
 */
import type { AdaptiveLimits } from '@velmo/contracts';
import { type BodyDemand, EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { adaptiveExcluded, applyAdaptiveLimits } from './adaptive-limits';
import { adaptiveNotesForBlock, adaptiveReasons, adaptiveSide } from './adaptive-sides';

/**
 * A case names just the limits that it is about. The callers below fill in `seatedOnly: false`,
 * and a case that sets it itself wins because its own limits are spread last.
 */
type Limits = Partial<AdaptiveLimits>;

/**
 * The cast hides absent fields from the compiler: a rule that starts to read another field finds
 * undefined here, so give it a default or pass it in `changes`, which overrides the defaults.
 */
const exercise = (id: string, demands: readonly BodyDemand[], changes: Partial<ExerciseRecord> = {}) =>
  ({
    id,
    demands,
    pattern: 'vertical_push',
    modality: 'resistance',
    muscles: [],
    equipmentAlternatives: [['dumbbells']],
    unilateral: false,
    ...changes,
  }) as unknown as ExerciseRecord;
/**
 * All the kit named forms a single alternative: `on('barbell', 'rack')` gives `[['barbell',
 * 'rack']]`, not a choice between the two.
 */
const on = (...kit: readonly string[]) => ({ equipmentAlternatives: [kit] });

const seatedPress = exercise('seated_db_press', ['armWork']);
const standingPress = exercise('standing_press', ['standing', 'armWork']);
/**
 * Differs from the seated press in its kit, not its demands, so it shows that a machine is out for
 * who stays in their own chair and comes back with `canTransfer`.
 */
const chestPress = exercise('chest_machine', ['armWork'], on('chest_press'));
const plank = exercise('plank', ['floor', 'bothHands', 'leavingSeat'], on('bodyweight'));
/**
 * Being a drill is what keeps it in under `noFloor`, where the plank goes.
 */
const floorDrill = exercise('bridge_hold', ['floor'], { modality: 'rehab', ...on('bodyweight') });
const wallDrill = exercise('wall_plank', [], { modality: 'rehab' });
const bike = exercise('hand_bike', [], { modality: 'cardio' });
const squat = exercise('barbell_squat', ['standing', 'leavingSeat', 'legWork'], on('barbell', 'rack'));
const hop = exercise('lateral_hop', ['impact']);
const legExtension = exercise('quads', ['legWork'], on('leg_extension'));
const oneLegCurl = exercise('seated_band_curl', ['legWork'], { unilateral: true });
/**
 * Pattern, band and lying on the belly are all needed to keep this two-legged exercise for a user
 * with one usable leg; change one of them and it is ruled out.
 */
const lyingBandCurl = exercise('lying_band_curl', ['floor', 'onBelly', 'legWork'], {
  pattern: 'knee_flexion',
  loadSemantics: 'band',
});
/**
 * Works one leg at a time and is still out with one usable leg, since it is done standing.
 */
const splitSquat = exercise('split_squat', ['standing', 'legWork'], { unilateral: true });
const kneelingPress = exercise('kneeling_press', ['kneeling', 'armWork']);
const barCurl = exercise('curl', ['bothHands', 'armWork']);

// Each row holds the limits, then the exercises that must stay, then those that must go.
test.each<[Limits | undefined, ExerciseRecord[], ExerciseRecord[]]>([
  [undefined, [squat, plank, bike, hop], []],
  [{ noImpact: true }, [squat], [hop]],
  [{ noLegWork: true }, [seatedPress, plank], [legExtension, splitSquat, standingPress]],
  [{ seatedOnly: true }, [seatedPress, wallDrill], [chestPress, floorDrill, plank, bike, squat]],
  [{ seatedOnly: true, canTransfer: true }, [chestPress, floorDrill], [plank, bike, squat]],
  [{ noFloor: true }, [floorDrill, squat], [plank]],
  [
    { leg: 'left' },
    [legExtension, oneLegCurl, lyingBandCurl, seatedPress],
    [squat, splitSquat, kneelingPress],
  ],
  [{ arm: 'right' }, [seatedPress, squat], [barCurl, plank]],
])('%j', (limits, allowed, excluded) => {
  // Undefined limits stay undefined here, so the first row tests having no limits at all rather
  // than limits that are all off.
  const isExcluded = (each: ExerciseRecord) =>
    adaptiveExcluded(each, limits && { seatedOnly: false, ...limits });
  // Comparing filtered lists with an empty one makes a failure print the exercises that were
  // judged wrongly.
  expect(allowed.filter(isExcluded)).toEqual([]);
  expect(excluded.filter((each) => !isExcluded(each))).toEqual([]);
});

/** Exercises of the catalog, by id, that the limits leave in. */
const left = (limits: Limits, ids: string) =>
  ids.split(' ').filter((id) => {
    const found = exerciseById(id);
    // Without this, an id that has left the catalog could pass for one that the limits exclude.
    if (!found) throw new Error(`no exercise ${id}`);
    return !adaptiveExcluded(found, { seatedOnly: false, ...limits });
  });

test('a user who stays seated gets nothing that is done standing, on the floor or upside down', () => {
  const impossible =
    'db_clean_and_jerk sled_pull band_terminal_knee_extension chest_to_wall_handstand wall_hspu_negative ' +
    'planche l_sit nordic_curl star_reach_balance';
  expect(
    left({ seatedOnly: true }, `${impossible} db_shoulder_press cable_row seated_knee_extension`),
  ).toEqual(['db_shoulder_press', 'cable_row', 'seated_knee_extension']);
});

// Each row holds a name, the limits, the ids that must all go and the ids that must all stay.
// Where a list runs over two literals, the first needs its trailing space, or two ids would merge
// into one.
test.each<[string, Limits, string, string]>([
  [
    'one usable arm',
    { arm: 'left' },
    'pause_deadlift cambered_bar_squat axle_deadlift log_press smith_bench inverted_row freestanding_hspu yoke_carry ' +
      'wger_1246 wger_927 wger_616 wger_1103 wger_1556 circus_db_press dataset_0527 single_db_row db_side_bend',
    'db_bench leg_press cable_row chest_press bodyweight_squat farmer_carry',
  ],
  [
    'one usable leg',
    { leg: 'left' },
    'barbell_row db_bent_over_row t_bar_row barbell_ohp push_jerk split_jerk log_press bird_dog inchworm',
    'chest_supported_row cable_row db_shoulder_press machine_shoulder_press leg_extension pullup',
  ],
  [
    'no floor',
    { noFloor: true },
    'plank crunch seated_hamstring_stretch reverse_lunge split_squat wger_132 wger_711',
    'machine_ab_crunch lying_leg_curl',
  ],
  [
    'a chair that is never left',
    { seatedOnly: true, canTransfer: true },
    'barbell_row barbell_ohp push_jerk pullup bench_dip human_flag knee_to_wall_ankle_rock wide_leg_forward_fold ' +
      'everkinetic_477 db_bench bench_dip',
    'sciatic_nerve_slider median_nerve_slider towel_scrunch chest_press lat_pulldown cable_row leg_press',
  ],
  [
    'weak bones',
    { osteoporosis: true },
    'crunch russian_twist lying_leg_raise flutter_kick db_rdl barbell_row kettlebell_swing jump_squat ' +
      'back_extension machine_back_extension thoracic_open_book worlds_greatest_stretch wger_562',
    'goblet_squat leg_press cable_row db_shoulder_press plank dead_bug seated_leg_curl glute_bridge superman',
  ],
])('with %s', (_case, limits, impossible, possible) => {
  expect(left(limits, impossible)).toEqual([]);
  // The filter keeps the order, so the whole list has to come back unchanged.
  expect(left(limits, possible)).toEqual(possible.split(' '));
});

test('a drill is offered in a chair when its own text says to sit, and not when it says to stand or kneel', () => {
  const drills = EXERCISES.filter(({ modality }) => modality === 'rehab');
  // A drill without setup text counts as an empty string, which none of the patterns used here
  // match.
  const starting = (how: RegExp) => drills.filter(({ setup }) => how.test(setup?.en ?? ''));
  const isOffered = (each: ExerciseRecord) => !adaptiveExcluded(each, { seatedOnly: true });
  const ids = (exercises: readonly ExerciseRecord[]) => exercises.map(({ id }) => id);
  // "Stand or sit" is let through by the lookahead, since such a drill can be done in a chair.
  expect(ids(starting(/^(Stand (?!or sit)|Lie |Start on your hands)/).filter(isOffered))).toEqual([]);
  // Standing up is the drill; the other may need a bed.
  const notInChair = ['sit_to_stand', 'quad_set'];
  // An exact list in catalog order: a new drill that begins with "Sit" and is not offered fails
  // here until it is added.
  expect(ids(starting(/^Sit /).filter((each) => !isOffered(each)))).toEqual(notInChair);
});

test('imported exercises are judged by what their names say', () => {
  const named = (name: RegExp) => {
    // Imported records are told by an id that ends in an underscore and digits, such as
    // `wger_1246`.
    const found = EXERCISES.filter(({ id, name: { en } }) => /_\d+$/.test(id) && name.test(en));
    // A pattern that matches nothing would let the checks for an empty list pass without testing
    // anything.
    expect(found.length, String(name)).toBeGreaterThan(0);
    return found;
  };
  const allowed = (name: RegExp, limits: Limits) =>
    named(name).filter((each) => !adaptiveExcluded(each, { seatedOnly: false, ...limits }));
  expect(allowed(/^standing .*dumbbell/i, { seatedOnly: true })).toEqual([]);
  expect(allowed(/running$|burpee|squat jump/i, { noImpact: true })).toEqual([]);
  expect(allowed(/^side plank$|get.?up/i, { noFloor: true })).toEqual([]);
  // The limits must not sweep out everything: here one remaining match is enough.
  expect(allowed(/^seated .*dumbbell shoulder press$/i, { seatedOnly: true })).not.toEqual([]);
  expect(allowed(/triceps pushdown/i, { noImpact: true })).not.toEqual([]);
});

test('the profile excludes whatever its limits rule out', () => {
  const profile = { ...createDefaultProfile(), excludedExerciseIds: ['plank'] };
  // With nothing to exclude, the very same object comes back, hence `toBe`.
  expect(applyAdaptiveLimits(profile, [plank])).toBe(profile);
  const limited = { ...profile, adaptiveLimits: { seatedOnly: true } };
  expect(applyAdaptiveLimits(limited, [seatedPress])).toBe(limited);
  const excluded = applyAdaptiveLimits(limited, [seatedPress, plank, squat]).excludedExerciseIds;
  // The plank is excluded by the user and by the limits but listed once, and the user's own ids
  // come first.
  expect(excluded).toEqual(['plank', 'barbell_squat']);
});

const oneArmRow = exercise('one_arm_row', ['armWork'], { unilateral: true });

// Limits name the limb that can't be used, so the expected side is the opposite one: `arm:
// 'right'` gives `side: 'left'`. A leg limit leaves the arm row on both sides. An exercise that
// isn't unilateral gets no `side`, just a note about which one should do the work.
test.each<[ExerciseRecord, Limits | undefined, ReturnType<typeof adaptiveSide>, string[]]>([
  [oneArmRow, undefined, { sidePolicy: 'both' }, []],
  [oneArmRow, { leg: 'left' }, { sidePolicy: 'both' }, []],
  [
    oneArmRow,
    { arm: 'right' },
    { sidePolicy: 'bilateral', side: 'left' },
    ['Left side only: the side you can use.'],
  ],
  [
    seatedPress,
    { arm: 'right' },
    { sidePolicy: 'bilateral' },
    ['Use your left side, and let the other side help only as much as it can.'],
  ],
  [
    exercise('db_press', ['armWork'], { loadSemantics: 'perDumbbell' }),
    { arm: 'right' },
    { sidePolicy: 'bilateral' },
    ['One dumbbell, in your left hand.'],
  ],
  [
    legExtension,
    { leg: 'left' },
    { sidePolicy: 'bilateral' },
    ['Use your right side, and let the other side help only as much as it can.'],
  ],
  [
    oneLegCurl,
    { leg: 'left' },
    { sidePolicy: 'bilateral', side: 'right' },
    ['Right side only: the side you can use.'],
  ],
  [
    floorDrill,
    { noFloor: true, arm: 'left' },
    { sidePolicy: 'bilateral' },
    ['Do it on your bed or a firm sofa instead of the floor.'],
  ],
  [
    floorDrill,
    { seatedOnly: true, canTransfer: true },
    { sidePolicy: 'bilateral' },
    ['Do it on your bed or a firm sofa instead of the floor.'],
  ],
])('%o with %j', (each, partial, side, notes) => {
  const limits = partial && { seatedOnly: false, ...partial };
  expect(adaptiveSide(each, limits)).toEqual(side);
  // The foreign reason has no note and must drop out without leaving a gap in the list.
  const reasons = [{ code: 'OTHER' }, ...adaptiveReasons(each, limits)];
  expect(adaptiveNotesForBlock({ reasons }).map(({ en }) => en)).toEqual(notes);
});
