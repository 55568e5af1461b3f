/*
 * Checks a change of the workout formula and describes it line by line. A null in a change means
 * that the value stays as it is, which is what both the check for an empty wish and the lines rely
 * on. Limits for older adults and for a body that heals are tested on the change itself, before it
 * is merged into the saved formula. Only a merge that succeeds leads to an edit, which also notes
 * when the formula began.
 */
import {
  type LocalizedText,
  mergeTrainingFormula,
  TRAINING_FORMULA_KEYS,
  type TrainingFormula,
  type TrainingFormulaChange,
} from '@velmo/contracts';
import { arabicNumber, savedFormula } from '@velmo/training-engine';
import { type DescribedFormula, describeFormulaChange } from '../lines/formula-lines';
import { type ActionCheck, refused } from './action-check';
import type { LineOf } from './named-lines';
import { startEdit, write } from './profile-edit';
import { isCaredFor, PROTECTED } from './protections';

/** Reps in reserve that older adults keep. */
const LEAST_OLDER_ADULT_RIR = 2;

export const checkFormula: ActionCheck<'formula'> = ({ change }, { now, isOlderAdult, running }) => {
  // A reset is a wish of its own, even with all values null.
  if (!change.resetToDefaults && TRAINING_FORMULA_KEYS.every((key) => change[key] === null)) {
    return refused('EMPTY');
  }
  const hurried = olderAdultIssues(change);
  // Older adults come first, because they get the precise issues; the check below answers with
  // PROTECTED alone. For anybody else a hurried change is refused only while something is being
  // cared for.
  if (isOlderAdult && hurried.length > 0) return refused(...hurried);
  // What heals needs as much time.
  if (hurried.length > 0 && isCaredFor(running.profile, now)) return refused(PROTECTED);
  const trainingFormula = mergedFormula(running.profile.trainingFormula, change);
  if (!trainingFormula) return refused('FORMULA_RANGE');
  return {
    edit: write(startEdit(running.profile), { trainingFormula, trainingFormulaStartedAtUtc: now }),
    lines: describeFormulaKeys(change),
  };
};

/**
 * A target of 1 is too low and 2 is just enough. Both issues can come at once, so the refusal may
 * name two. A null target is no breach, but has to be ruled out first, since null counts as 0 in a
 * comparison.
 */
const olderAdultIssues = ({ targetRir, progressionPace }: TrainingFormulaChange): string[] => [
  ...(targetRir !== null && targetRir < LEAST_OLDER_ADULT_RIR ? ['OLDER_ADULT_RIR'] : []),
  ...(progressionPace === 'fast' ? ['OLDER_ADULT_PACE'] : []),
];

/**
 * Reading the saved formula stands inside the `try` as well, so a failure there is answered with
 * FORMULA_RANGE just like a value out of range.
 */
function mergedFormula(current: unknown, change: TrainingFormulaChange): TrainingFormula | undefined {
  try {
    return mergeTrainingFormula(savedFormula(current), change);
  } catch {
    // Which value is at fault isn't told apart.
    return undefined;
  }
}

/** A valid change of the formula. Of reps and rests one bound may come without the other, so each has its own line. */
export function describeFormulaKeys(change: TrainingFormulaChange): LocalizedText[] {
  if (change.resetToDefaults) {
    return [
      { ar: 'رجوع معادلة التمرين للإعدادات الافتراضية', en: 'Workout formula back to the usual settings' },
    ];
  }
  // The bounds are blanked here and told by BOUNDS, or they could be told twice. A change with
  // only `compoundRepMin` at 6 gives the single line "Minimum reps for big lifts: 6".
  const others: DescribedFormula = { ...change, ...NO_BOUNDS };
  return [
    ...BOUNDS.flatMap(([key, lineOf]) => {
      const { [key]: value } = change;
      return value === null ? [] : [lineOf({ ar: arabicNumber(value), en: `${value}` })];
    }),
    ...describeFormulaChange(others),
  ];
}

/**
 * `satisfies` keeps the exact keys, from which BOUNDS takes its type. A bound added here needs an
 * entry there too; the compiler doesn't ask for it, and the change would go untold.
 */
const NO_BOUNDS = {
  compoundRepMin: null,
  compoundRepMax: null,
  isolationRepMin: null,
  isolationRepMax: null,
  compoundRestSeconds: null,
  isolationRestSeconds: null,
} satisfies DescribedFormula;

const BOUNDS: readonly (readonly [keyof typeof NO_BOUNDS, LineOf])[] = [
  [
    'compoundRepMin',
    ({ ar, en }) => ({
      ar: `أقل عدّات للتمارين الكبيرة: ${ar}`,
      en: `Minimum reps for big lifts: ${en}`,
    }),
  ],
  [
    'compoundRepMax',
    ({ ar, en }) => ({ ar: `أكتر عدّات للتمارين الكبيرة: ${ar}`, en: `Maximum reps for big lifts: ${en}` }),
  ],
  [
    'isolationRepMin',
    ({ ar, en }) => ({
      ar: `أقل عدّات لتمارين العضلات الصغيرة: ${ar}`,
      en: `Minimum reps for small-muscle exercises: ${en}`,
    }),
  ],
  [
    'isolationRepMax',
    ({ ar, en }) => ({
      ar: `أكتر عدّات لتمارين العضلات الصغيرة: ${ar}`,
      en: `Maximum reps for small-muscle exercises: ${en}`,
    }),
  ],
  [
    'compoundRestSeconds',
    ({ ar, en }) => ({ ar: `راحة التمارين الكبيرة: ${ar} ث`, en: `Rest between sets of big lifts: ${en} s` }),
  ],
  [
    'isolationRestSeconds',
    ({ ar, en }) => ({
      ar: `راحة تمارين العضلات الصغيرة: ${ar} ث`,
      en: `Rest between sets of small-muscle exercises: ${en} s`,
    }),
  ],
];
