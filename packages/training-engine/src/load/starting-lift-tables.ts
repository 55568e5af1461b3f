/*
 * Supplies the fixed data by which a reported lift is checked, capped and explained; the
 * arithmetic lives in starting-lifts.ts. An exercise id leads to its variation row, which gives a
 * slot and a convention. The convention picks the bounds of the entered weight, while slot and
 * experience pick a bodyweight ratio that the row's capScale then stretches. The recency answer
 * becomes a number of days, from which the discount for lost training follows.
 */
import type { LocalizedText, StartingLift, TrainingExperience } from '@velmo/contracts';

/**
 * Taken from the contract, so a slot added there makes the compiler demand an entry in each Record
 * below. The STARTING_LIFT_SLOTS array gets no such check, yet startingLiftVariation searches only
 * the slots listed in it: the exercises of an unlisted slot would be turned down as 'variation'.
 */
export type StartingLiftSlot = StartingLift['slot'];

/** How the weight that the user enters is read. */
export type StartingLiftConvention =
  'bar' | 'smith' | 'dumbbell' | 'machine' | 'perSide' | 'added' | 'assist';

/**
 * An exercise should stand in one row only, because the lookup stops at the first match and takes
 * the slot from it. Example for the cap: leg_press at 80 kg bodyweight, intermediate, gives 80 ×
 * 2.25 × 2 = 360 kg, which is then divided by the exercise's bar equivalent.
 */
export type StartingLiftVariation = LocalizedText & {
  /**
   * Must match a catalog id: without a record there is no cap, and activeStartingLifts drops the
   * lift.
   */
  readonly exerciseId: string;
  /**
   * Chooses the bounds and whether confidence can reach 'medium' (bar, dumbbell and smith only).
   * It converts no loads; that goes by the catalog record.
   */
  readonly convention: StartingLiftConvention;
  /** Scales the slot's ratio to the bodyweight; null means that no weight is implausible. */
  readonly capScale: number | null;
};

/** In the order in which screens list them. */
export const STARTING_LIFT_SLOTS: readonly StartingLiftSlot[] = Object.freeze([
  'bench',
  'squat',
  'deadlift',
  'pulldown',
]);

/**
 * The freeze is shallow: it fixes which text belongs to which slot, not the fields inside each
 * text.
 */
export const STARTING_LIFT_SLOT_TEXT: Readonly<Record<StartingLiftSlot, LocalizedText>> = Object.freeze({
  bench: { ar: 'بنش', en: 'Bench press' },
  squat: { ar: 'سكوات', en: 'Squat' },
  deadlift: { ar: 'ديدلفت', en: 'Deadlift' },
  pulldown: { ar: 'سحب عالي', en: 'Lat pulldown' },
});

/** The ways in which a slot's lift can be done; the first is offered first. */
export const STARTING_LIFT_VARIATIONS: Readonly<Record<StartingLiftSlot, readonly StartingLiftVariation[]>> =
  Object.freeze({
    bench: [
      { exerciseId: 'barbell_bench', ar: 'بار', en: 'Barbell', convention: 'bar', capScale: 1 },
      { exerciseId: 'db_bench', ar: 'دمبل', en: 'Dumbbells', convention: 'dumbbell', capScale: 1 },
      { exerciseId: 'smith_bench', ar: 'سميث', en: 'Smith', convention: 'smith', capScale: 1 },
      { exerciseId: 'chest_press', ar: 'جهاز', en: 'Machine', convention: 'machine', capScale: 1 },
    ],
    squat: [
      { exerciseId: 'barbell_squat', ar: 'بار', en: 'Barbell', convention: 'bar', capScale: 1 },
      { exerciseId: 'smith_squat', ar: 'سميث', en: 'Smith', convention: 'smith', capScale: 1 },
      { exerciseId: 'hack_squat', ar: 'هاك سكوات', en: 'Hack squat', convention: 'perSide', capScale: 1.5 },
      { exerciseId: 'leg_press', ar: 'ليج بريس', en: 'Leg press', convention: 'machine', capScale: 2 },
    ],
    deadlift: [
      { exerciseId: 'barbell_deadlift', ar: 'بار', en: 'Barbell', convention: 'bar', capScale: 1 },
      { exerciseId: 'trap_bar_deadlift', ar: 'سداسي', en: 'Trap bar', convention: 'bar', capScale: 1 },
      { exerciseId: 'barbell_rdl', ar: 'ديدلفت روماني', en: 'Romanian', convention: 'bar', capScale: 1 },
      { exerciseId: 'sumo_deadlift', ar: 'سومو', en: 'Sumo', convention: 'bar', capScale: 1 },
    ],
    pulldown: [
      { exerciseId: 'lat_pulldown', ar: 'جهاز', en: 'Machine', convention: 'machine', capScale: 1 },
      {
        exerciseId: 'close_grip_pulldown',
        ar: 'قبضة ضيقة',
        en: 'Close grip',
        convention: 'machine',
        capScale: 1,
      },
      { exerciseId: 'pullup', ar: 'عقلة', en: 'Pull-ups', convention: 'added', capScale: null },
      {
        exerciseId: 'assisted_pullup',
        ar: 'عقلة بمساعدة',
        en: 'Assisted pull-ups',
        convention: 'assist',
        capScale: null,
      },
    ],
  });

/** The lowest and highest weight that may be entered. */
export const STARTING_LIFT_BOUNDS: Readonly<
  Record<StartingLiftConvention, { readonly minKg: number; readonly maxKg: number }>
> = Object.freeze({
  bar: { minKg: 20, maxKg: 400 },
  smith: { minKg: 5, maxKg: 400 },
  dumbbell: { minKg: 1, maxKg: 80 },
  machine: { minKg: 5, maxKg: 300 },
  perSide: { minKg: 0, maxKg: 300 },
  added: { minKg: 0, maxKg: 150 },
  assist: { minKg: 5, maxKg: 150 },
});

/** The greatest plausible one-rep max, in multiples of the bodyweight. */
export const STARTING_LIFT_RATIOS: Readonly<
  Record<StartingLiftSlot, Readonly<Record<TrainingExperience, number>>>
> = Object.freeze({
  bench: { beginner: 1.25, intermediate: 1.75, advanced: 2.25 },
  squat: { beginner: 1.75, intermediate: 2.25, advanced: 3 },
  deadlift: { beginner: 2, intermediate: 2.75, advanced: 3.25 },
  pulldown: { beginner: 1.25, intermediate: 1.6, advanced: 2 },
});

/** How long ago a set is taken to have been done. */
export const STARTING_LIFT_RECENCY_DAYS: Readonly<Record<StartingLift['recency'], number>> = Object.freeze({
  '2w': 14,
  '2m': 45,
  older: 120,
});

/** Why a load was suggested that comes from a starting lift. */
export const STARTING_LIFT_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  LOAD_FROM_SELF_REPORT: {
    ar: 'حسبنا الوزن ده من اللي كتبته في البداية، وخلّيناه أخف شوية للاحتياط. عدّله بعد أول مجموعة.',
    en: 'Based on the lift you entered at setup, a little lighter to be safe. Adjust the weight after the first set.',
  },
  LOAD_ESTIMATED_FROM_SELF_REPORT: {
    ar: 'تقدير من الوزن اللي كتبته في {liftAr}، وأخف شوية للاحتياط. عدّله بعد أول مجموعة.',
    en: 'Estimated from the weight you entered for {liftEn}, a little lighter to be safe. Adjust it after the first set.',
  },
});
