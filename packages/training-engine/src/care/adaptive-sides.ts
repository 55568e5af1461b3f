import type { AdaptiveLimits, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type ReasonToken, token } from '../basics/reason-token';
import type { PlanBlock } from '../basics/session';
import { CARE_NOTES } from './care-notes';
import { isArmMove, isLegMove, needsFloor } from './exercise-demands';

type Side = 'left' | 'right';

/** How sets are logged, and the one side to train when only one works. */
export type AdaptiveSide = { readonly sidePolicy: PlanBlock['sidePolicy']; readonly side?: Side };

const eitherSide = (note: LocalizedText) => ({ left: note, right: note });

/** By the side that one can use. */
const NOTES: Readonly<Record<string, Readonly<Record<Side, LocalizedText>>>> = {
  ADAPTIVE_ONE_SIDE: {
    left: {
      ar: 'الناحية الشمال بس، عشان هي اللي بتقدر تستخدمها.',
      en: 'Left side only: the side you can use.',
    },
    right: {
      ar: 'الناحية اليمين بس، عشان دي اللي تقدر تمرّنها.',
      en: 'Right side only: the side you can use.',
    },
  },
  ADAPTIVE_WORKING_LIMB: {
    left: {
      ar: 'استعمل الناحية الشمال، وخلّي التانية تساعد على قدها بس.',
      en: 'Use your left side, and let the other side help only as much as it can.',
    },
    right: {
      ar: 'استعمل الناحية اليمين، وسيب التانية تساعد على قد ما تقدر بس.',
      en: 'Use your right side, and let the other side help only as much as it can.',
    },
  },
  ADAPTIVE_ONE_WEIGHT: {
    left: { ar: 'دمبل واحد، في إيدك الشمال.', en: 'One dumbbell, in your left hand.' },
    right: { ar: 'دمبل واحد، في إيدك اليمين.', en: 'One dumbbell, in your right hand.' },
  },
  ADAPTIVE_ON_BED: eitherSide({
    ar: 'اعمله على سريرك أو على كنبة ناشفة بدل الأرض.',
    en: 'Do it on your bed or a firm sofa instead of the floor.',
  }),
  ADAPTIVE_HOLD_ON: eitherSide(CARE_NOTES.support),
};

/** The limb that can't be used, when the exercise needs it. */
export function limitFor(exercise: ExerciseRecord, limits: AdaptiveLimits | undefined): Side | undefined {
  if (isLegMove(exercise)) return limits?.leg;
  return isArmMove(exercise) ? limits?.arm : undefined;
}

export function adaptiveSide(exercise: ExerciseRecord, limits: AdaptiveLimits | undefined): AdaptiveSide {
  if (!exercise.unilateral) return { sidePolicy: 'bilateral' };
  const limited = limitFor(exercise, limits);
  return limited ? { sidePolicy: 'bilateral', side: otherSide(limited) } : { sidePolicy: 'both' };
}

/** How the exercise is done within the limits, as reasons of its block. */
export function adaptiveReasons(exercise: ExerciseRecord, limits: AdaptiveLimits | undefined): ReasonToken[] {
  if (!limits) return [];
  const reasons: ReasonToken[] = [];
  const limited = limitFor(exercise, limits);
  // With one arm to hold them, a pair of dumbbells is one.
  if (limits.arm && isPairOfWeights(exercise)) {
    reasons.push(token('ADAPTIVE_ONE_WEIGHT', { side: otherSide(limits.arm) }));
  } else if (limited) {
    const code = exercise.unilateral ? 'ADAPTIVE_ONE_SIDE' : 'ADAPTIVE_WORKING_LIMB';
    reasons.push(token(code, { side: otherSide(limited) }));
  }
  const staysOffFloor = limits.noFloor === true || limits.seatedOnly;
  if (staysOffFloor && exercise.modality === 'rehab' && needsFloor(exercise)) {
    reasons.push(token('ADAPTIVE_ON_BED'));
  }
  return reasons;
}

/** Whether each hand holds a weight of its own. */
export const isPairOfWeights = ({ loadSemantics, oneImplement, unilateral }: ExerciseRecord): boolean =>
  loadSemantics === 'perDumbbell' && !oneImplement && !unilateral;

/** A block's adaptive reasons in words. */
export const adaptiveNotesForBlock = ({ reasons }: Pick<PlanBlock, 'reasons'>): LocalizedText[] =>
  reasons.flatMap((reason) => adaptiveNote(reason) ?? []);

/** An adaptive reason in words; undefined for any other. */
export function adaptiveNote({ code, args }: ReasonToken): LocalizedText | undefined {
  const note = Object.hasOwn(NOTES, code) ? NOTES[code] : undefined;
  return note?.[args?.side === 'left' ? 'left' : 'right'];
}

const otherSide = (side: Side): Side => (side === 'left' ? 'right' : 'left');
