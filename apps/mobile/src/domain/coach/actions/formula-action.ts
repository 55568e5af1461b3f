import {
  type LocalizedText,
  mergeTrainingFormula,
  TRAINING_FORMULA_KEYS,
  type TrainingFormula,
  type TrainingFormulaChange,
  type TrainingFormulaKey,
} from '@velmo/contracts';
import { arabicNumber, savedFormula } from '@velmo/training-engine';
import { LOAD_PACES } from '../lines/formula-lines';
import { type ActionCheck, refused } from './action-check';
import type { LineOf } from './named-lines';
import { startEdit, write } from './profile-edit';
import { isCaredFor, PROTECTED } from './protections';

/** Reps in reserve that older adults keep. */
const LEAST_OLDER_ADULT_RIR = 2;

export const checkFormula: ActionCheck<'formula'> = ({ change }, { now, isOlderAdult, running }) => {
  if (!change.resetToDefaults && TRAINING_FORMULA_KEYS.every((key) => change[key] === null)) {
    return refused('EMPTY');
  }
  const hurried = olderAdultIssues(change);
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

const olderAdultIssues = ({ targetRir, progressionPace }: TrainingFormulaChange): string[] => [
  ...(targetRir !== null && targetRir < LEAST_OLDER_ADULT_RIR ? ['OLDER_ADULT_RIR'] : []),
  ...(progressionPace === 'fast' ? ['OLDER_ADULT_PACE'] : []),
];

function mergedFormula(current: unknown, change: TrainingFormulaChange): TrainingFormula | undefined {
  try {
    return mergeTrainingFormula(savedFormula(current), change);
  } catch {
    // Which value is at fault isn't told apart.
    return undefined;
  }
}

/** A valid change of the formula, a line for each value. */
export function describeFormulaKeys(change: TrainingFormulaChange): LocalizedText[] {
  if (change.resetToDefaults) {
    return [{ ar: 'رجوع لإعدادات المعادلة الافتراضية', en: 'Workout formula back to defaults' }];
  }
  return TRAINING_FORMULA_KEYS.flatMap((key) => {
    const { [key]: value } = change;
    if (value === null || value === undefined) return [];
    return LINES[key](
      typeof value === 'number' ? { ar: arabicNumber(value), en: `${value}` } : WORDS[`${value}`],
    );
  });
}

const YES: LocalizedText = { ar: 'أيوه', en: 'yes' };
const NO: LocalizedText = { ar: 'لأ', en: 'no' };
const WORDS = { ...LOAD_PACES, true: YES, false: NO, rirWave: YES, none: NO };

const LINES: Readonly<Record<TrainingFormulaKey, LineOf>> = {
  compoundRepMin: ({ ar, en }) => ({
    ar: `أقل عدّات للتمارين المركبة: ${ar}`,
    en: `fewest reps for big lifts: ${en}`,
  }),
  compoundRepMax: ({ ar, en }) => ({
    ar: `أعلى عدّات للتمارين المركبة: ${ar}`,
    en: `most reps for big lifts: ${en}`,
  }),
  isolationRepMin: ({ ar, en }) => ({
    ar: `أقل عدّات لتمارين العزل: ${ar}`,
    en: `fewest reps for small lifts: ${en}`,
  }),
  isolationRepMax: ({ ar, en }) => ({
    ar: `أعلى عدّات لتمارين العزل: ${ar}`,
    en: `most reps for small lifts: ${en}`,
  }),
  setsPerExercise: ({ ar, en }) => ({ ar: `مجموعات لكل تمرين: ${ar}`, en: `sets per exercise: ${en}` }),
  targetRir: ({ ar, en }) => ({ ar: `عدّات احتياطي: ${ar}`, en: `reps in reserve: ${en}` }),
  compoundRestSeconds: ({ ar, en }) => ({
    ar: `راحة التمارين المركبة (ث): ${ar}`,
    en: `rest after big lifts (s): ${en}`,
  }),
  isolationRestSeconds: ({ ar, en }) => ({
    ar: `راحة تمارين العزل (ث): ${ar}`,
    en: `rest after small lifts (s): ${en}`,
  }),
  weeklyVolumeMultiplier: ({ ar, en }) => ({ ar: `حجم التمرين الأسبوعي: ×${ar}`, en: `weekly sets: ×${en}` }),
  maxExercisesPerSession: ({ ar, en }) => ({
    ar: `أقصى تمارين: ${ar}`,
    en: `most exercises in a workout: ${en}`,
  }),
  progressionPace: ({ ar, en }) => ({ ar: `سرعة زيادة الأوزان: ${ar}`, en: `how fast weights go up: ${en}` }),
  loadIncrementMultiplier: ({ ar, en }) => ({
    ar: `مقدار زيادة الوزن: ×${ar}`,
    en: `size of each step up: ×${en}`,
  }),
  deloadAfterMissedSessions: ({ ar, en }) => ({
    ar: `كام مرة العدّات تنقص قبل ما نخفّف: ${ar}`,
    en: `times with too few reps before the weight goes down: ${en}`,
  }),
  deloadFraction: ({ ar, en }) => ({ ar: `نسبة التخفيف: ${ar}`, en: `weight lowered by: ${en}` }),
  startingLoadMultiplier: ({ ar, en }) => ({ ar: `أوزان البداية: ×${ar}`, en: `starting weights: ×${en}` }),
  compoundBias: ({ ar, en }) => ({ ar: `أولوية التمارين المركبة: ${ar}`, en: `more big lifts: ${en}` }),
  freeWeightBias: ({ ar, en }) => ({
    ar: `أوزان حرة مقابل أجهزة: ${ar}`,
    en: `free weights vs machines: ${en}`,
  }),
  bodyweightBias: ({ ar, en }) => ({
    ar: `تمارين وزن الجسم أكتر: ${ar}`,
    en: `more bodyweight exercises: ${en}`,
  }),
  variety: ({ ar, en }) => ({ ar: `التنويع: ${ar}`, en: `variety: ${en}` }),
  warmupSets: ({ ar, en }) => ({ ar: `مجموعات إحماء: ${ar}`, en: `warm-up sets: ${en}` }),
  cardioFinisherMinutes: ({ ar, en }) => ({
    ar: `كارديو في الآخر (د): ${ar}`,
    en: `cardio at the end (min): ${en}`,
  }),
  periodization: ({ ar, en }) => ({ ar: `مراحل تمرين: ${ar}`, en: `training cycles: ${en}` }),
  mesocycleWeeks: ({ ar, en }) => ({ ar: `طول المرحلة (أسابيع): ${ar}`, en: `cycle length (weeks): ${en}` }),
  recoveryHalfLifeHours: ({ ar, en }) => ({
    ar: `ساعات الاستشفاء (تقديرنا): ${ar}`,
    en: `hours to recover (our guess): ${en}`,
  }),
  autoregulateSets: ({ ar, en }) => ({
    ar: `تعديل المجموعة الجاية: ${ar}`,
    en: `next-set adjustment: ${en}`,
  }),
  repUndulation: ({ ar, en }) => ({
    ar: `يوم تقيل ويوم عدّات أكتر: ${ar}`,
    en: `heavy and light days: ${en}`,
  }),
};
