/*
 * Holds the fixed table of benchmark workouts, together with the small builders that write its
 * rows. The builders run while the module loads: reps and meters make the movements, kg and cm
 * their standards, and girl or hero wraps them into a frozen workout with its names. The format of
 * a row decides which of the optional fields it carries, and also how scores for it are ranked
 * elsewhere.
 */
import type { LocalizedText, WodFormat } from '@velmo/contracts';

/** A named workout that athletes repeat to see how they progress. */
export type BenchmarkWod = {
  /** Its common name, in lower-case letters. */
  readonly id: string;
  /**
   * The Arabic name is written out in each row, while the English one is derived from the id.
   */
  readonly name: LocalizedText;
  readonly kind: 'girl' | 'hero';
  /**
   * Scores are ranked by this format and not by the one they were logged with, so changing it
   * re-ranks results that users already have.
   */
  readonly format: WodFormat;
  /**
   * In the order in which they are done. An exercise may occur twice, as the run that opens and
   * closes murph does, so exerciseId is no unique key within a workout.
   */
  readonly movements: readonly BenchmarkMovement[];
  /** Reps of each round. */
  readonly scheme?: readonly number[];
  /**
   * Set for rounds_for_time alone. Amounts are for one round: helen has 3 rounds with 21 swings
   * each, so 63 in total.
   */
  readonly rounds?: number;
  /**
   * The fixed length of an amrap or emom, which therefore has no capMinutes.
   */
  readonly minutes?: number;
  /**
   * The time limit of the formats that end when the work is done; each row has either this or
   * minutes, never both.
   */
  readonly capMinutes?: number;
  /**
   * Rest between rounds, which only barbara has: 180 seconds.
   */
  readonly roundRestSeconds?: number;
  /** Only for advanced athletes who do it as written. */
  readonly advancedOnly?: true;
  /** Done in a weighted vest. */
  readonly vest?: true;
};

export type BenchmarkMovement = {
  /**
   * Must be an id of the exercise catalog. The type accepts any string, so a typo shows up only in
   * the tests.
   */
  readonly exerciseId: string;
  /** For one round; 1 where the scheme gives the reps. */
  readonly amount: number;
  /**
   * Tells what amount counts: 400 is a distance for outdoor_run, while 21 is a number of swings.
   */
  readonly unit: 'reps' | 'meters';
  /** The written load or height for men and women. */
  readonly rx?: Standard;
};

/**
 * Kilograms are for loads and centimetres for heights; m and f share the one unit.
 */
type Standard = { readonly m: number; readonly f: number; readonly unit: 'kg' | 'cm' };
/**
 * What a row spells out itself; the builders add the three omitted fields.
 */
type Workout = Omit<BenchmarkWod, 'id' | 'name' | 'kind'>;

/**
 * Men's value first, as in kg(43, 29); swapped numbers would still compile.
 */
const kg = (m: number, f: number): Standard => ({ m, f, unit: 'kg' });
const cm = (m: number, f: number): Standard => ({ m, f, unit: 'cm' });

/**
 * Leaves the rx key out altogether when there is no standard, instead of storing undefined. That
 * is also how linda and christine are written, whose bars depend on the athlete's own weight.
 */
const reps = (amount: number, exerciseId: string, rx?: Standard): BenchmarkMovement => ({
  exerciseId,
  amount,
  unit: 'reps',
  ...(rx && { rx }),
});
/**
 * Takes no standard, since the distances in the table carry neither load nor height.
 */
const meters = (amount: number, exerciseId: string): BenchmarkMovement => ({
  exerciseId,
  amount,
  unit: 'meters',
});

/**
 * Takes the kind first, so that one call gives a builder for many rows. The English name comes
 * from the id: 'fran' becomes 'Fran' and 'dt' becomes 'DT'. The freeze is shallow and doesn't
 * reach the movements or the scheme. As englishName is a const, it must be defined before the
 * first row is built.
 */
const benchmark =
  (kind: BenchmarkWod['kind']) =>
  (id: string, ar: string, workout: Workout): BenchmarkWod =>
    Object.freeze({ id, name: { ar, en: englishName(id) }, kind, ...workout });
/** Two letters are somebody's initials. */
const englishName = (id: string) =>
  id.length === 2 ? id.toUpperCase() : id.charAt(0).toUpperCase() + id.slice(1);
const girl = benchmark('girl');
/**
 * Marks every hero workout as advanced only. The flag comes after the spread, so a row can't
 * switch it off; a girl workout has to set it itself, as amanda, linda and mary do.
 */
const hero = (id: string, ar: string, workout: Workout) =>
  benchmark('hero')(id, ar, { ...workout, advancedOnly: true });

/**
 * Ids must be unique, because the lookup map is keyed by them and a later duplicate would replace
 * the earlier row. In a rep_scheme each movement has amount 1 and the scheme holds the reps:
 * fran's 21, 15 and 9 make 45 of each movement.
 */
export const BENCHMARKS: readonly BenchmarkWod[] = Object.freeze([
  girl('fran', 'فران', {
    format: 'rep_scheme',
    scheme: [21, 15, 9],
    capMinutes: 10,
    movements: [reps(1, 'wger_650', kg(43, 29)), reps(1, 'pullup')],
  }),
  girl('grace', 'جريس', {
    format: 'for_time',
    capMinutes: 10,
    movements: [reps(30, 'wger_1446', kg(61, 43))],
  }),
  girl('isabel', 'إيزابيل', {
    format: 'for_time',
    capMinutes: 10,
    movements: [reps(30, 'power_snatch', kg(61, 43))],
  }),
  girl('diane', 'ديان', {
    format: 'rep_scheme',
    scheme: [21, 15, 9],
    capMinutes: 12,
    movements: [reps(1, 'barbell_deadlift', kg(102, 70)), reps(1, 'handstand_pushup')],
  }),
  girl('elizabeth', 'إليزابيث', {
    format: 'rep_scheme',
    scheme: [21, 15, 9],
    capMinutes: 15,
    movements: [reps(1, 'wger_1438', kg(61, 43)), reps(1, 'ring_dip')],
  }),
  girl('annie', 'آني', {
    format: 'rep_scheme',
    scheme: [50, 40, 30, 20, 10],
    capMinutes: 15,
    movements: [reps(1, 'double_under'), reps(1, 'sit_up')],
  }),
  girl('amanda', 'أماندا', {
    format: 'rep_scheme',
    scheme: [9, 7, 5],
    capMinutes: 15,
    advancedOnly: true,
    movements: [reps(1, 'ring_muscle_up'), reps(1, 'wger_1447', kg(61, 43))],
  }),
  // The bars weigh 1½, 1 and ¾ times the athlete.
  girl('linda', 'ليندا', {
    format: 'rep_scheme',
    scheme: [10, 9, 8, 7, 6, 5, 4, 3, 2, 1],
    capMinutes: 40,
    advancedOnly: true,
    movements: [reps(1, 'barbell_deadlift'), reps(1, 'barbell_bench'), reps(1, 'wger_683')],
  }),
  girl('karen', 'كارين', {
    format: 'for_time',
    capMinutes: 15,
    movements: [reps(150, 'wger_1100', kg(9, 6))],
  }),
  girl('jackie', 'جاكي', {
    format: 'for_time',
    capMinutes: 15,
    movements: [meters(1000, 'rowing_cardio'), reps(50, 'wger_650', kg(20, 15)), reps(30, 'pullup')],
  }),
  girl('helen', 'هيلين', {
    format: 'rounds_for_time',
    rounds: 3,
    capMinutes: 18,
    movements: [meters(400, 'outdoor_run'), reps(21, 'american_kb_swing', kg(24, 16)), reps(12, 'pullup')],
  }),
  // The bar weighs as much as the athlete.
  girl('christine', 'كريستين', {
    format: 'rounds_for_time',
    rounds: 3,
    capMinutes: 18,
    movements: [
      meters(500, 'rowing_cardio'),
      reps(12, 'barbell_deadlift'),
      reps(21, 'wger_1373', cm(50, 50)),
    ],
  }),
  girl('nancy', 'نانسي', {
    format: 'rounds_for_time',
    rounds: 5,
    capMinutes: 22,
    movements: [meters(400, 'outdoor_run'), reps(15, 'everkinetic_901', kg(43, 29))],
  }),
  girl('kelly', 'كيلي', {
    format: 'rounds_for_time',
    rounds: 5,
    capMinutes: 35,
    movements: [
      meters(400, 'outdoor_run'),
      reps(30, 'wger_1373', cm(60, 50)),
      reps(30, 'wger_1100', kg(9, 6)),
    ],
  }),
  girl('eva', 'إيفا', {
    format: 'rounds_for_time',
    rounds: 5,
    capMinutes: 50,
    movements: [meters(800, 'outdoor_run'), reps(30, 'american_kb_swing', kg(32, 24)), reps(30, 'pullup')],
  }),
  girl('barbara', 'باربرا', {
    format: 'rounds_for_time',
    rounds: 5,
    roundRestSeconds: 180,
    capMinutes: 50,
    movements: [reps(20, 'pullup'), reps(30, 'pushup'), reps(40, 'sit_up'), reps(50, 'bodyweight_squat')],
  }),
  girl('angie', 'أنجي', {
    format: 'chipper',
    capMinutes: 30,
    movements: [reps(100, 'pullup'), reps(100, 'pushup'), reps(100, 'sit_up'), reps(100, 'bodyweight_squat')],
  }),
  girl('cindy', 'سيندي', {
    format: 'amrap',
    minutes: 20,
    movements: [reps(5, 'pullup'), reps(10, 'pushup'), reps(15, 'bodyweight_squat')],
  }),
  girl('mary', 'ماري', {
    format: 'amrap',
    minutes: 20,
    advancedOnly: true,
    movements: [reps(5, 'handstand_pushup'), reps(10, 'pistol_squat'), reps(15, 'pullup')],
  }),
  // Each round has as many pull-ups as the athlete can do without letting go; the number is a guide.
  girl('nicole', 'نيكول', {
    format: 'amrap',
    minutes: 20,
    movements: [meters(400, 'outdoor_run'), reps(15, 'kipping_pullup')],
  }),
  girl('chelsea', 'تشيلسي', {
    format: 'emom',
    minutes: 30,
    movements: [reps(5, 'pullup'), reps(10, 'pushup'), reps(15, 'bodyweight_squat')],
  }),
  hero('murph', 'ميرف', {
    format: 'chipper',
    capMinutes: 70,
    vest: true,
    movements: [
      meters(1600, 'outdoor_run'),
      reps(100, 'pullup'),
      reps(200, 'pushup'),
      reps(300, 'bodyweight_squat'),
      meters(1600, 'outdoor_run'),
    ],
  }),
  hero('dt', 'دي تي', {
    format: 'rounds_for_time',
    rounds: 5,
    capMinutes: 20,
    movements: [
      reps(12, 'barbell_deadlift', kg(70, 47)),
      reps(9, 'hang_power_clean', kg(70, 47)),
      reps(6, 'push_jerk', kg(70, 47)),
    ],
  }),
  hero('jt', 'جيه تي', {
    format: 'rep_scheme',
    scheme: [21, 15, 9],
    capMinutes: 25,
    movements: [reps(1, 'handstand_pushup'), reps(1, 'ring_dip'), reps(1, 'pushup')],
  }),
  hero('michael', 'مايكل', {
    format: 'rounds_for_time',
    rounds: 3,
    capMinutes: 35,
    movements: [meters(800, 'outdoor_run'), reps(50, 'back_extension'), reps(50, 'sit_up')],
  }),
  hero('badger', 'بادجر', {
    format: 'rounds_for_time',
    rounds: 3,
    capMinutes: 45,
    movements: [reps(30, 'wger_1438', kg(43, 29)), reps(30, 'pullup'), meters(800, 'outdoor_run')],
  }),
  hero('nate', 'نيت', {
    format: 'amrap',
    minutes: 20,
    movements: [
      reps(2, 'ring_muscle_up'),
      reps(4, 'handstand_pushup'),
      reps(8, 'american_kb_swing', kg(32, 24)),
    ],
  }),
  hero('randy', 'راندي', {
    format: 'for_time',
    capMinutes: 12,
    movements: [reps(75, 'power_snatch', kg(34, 25))],
  }),
  hero('ryan', 'رايان', {
    format: 'rounds_for_time',
    rounds: 5,
    capMinutes: 30,
    movements: [reps(7, 'ring_muscle_up'), reps(21, 'burpee')],
  }),
  hero('morrison', 'موريسون', {
    format: 'rep_scheme',
    scheme: [50, 40, 30, 20, 10],
    capMinutes: 45,
    movements: [
      reps(1, 'wger_1100', kg(9, 6)),
      reps(1, 'wger_1373', cm(60, 50)),
      reps(1, 'american_kb_swing', kg(24, 16)),
    ],
  }),
  hero('manion', 'مانيون', {
    format: 'rounds_for_time',
    rounds: 7,
    capMinutes: 50,
    movements: [meters(400, 'outdoor_run'), reps(29, 'barbell_squat', kg(61, 43))],
  }),
]);

/** Names that also come up when nobody speaks of a workout: common first names and pairs of letters. */
export const EVERYDAY_BENCHMARK_NAMES: ReadonlySet<string> = new Set([
  'grace',
  'karen',
  'mary',
  'nancy',
  'michael',
  'ryan',
  'dt',
  'jt',
]);
