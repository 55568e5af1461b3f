/*
 * Builds the localized lines that tell a user why an exercise is in today's plan. The block's
 * exercise is looked up in the catalog, and its reasons are reduced to a set of codes that decides
 * both the sentence on its place in the plan and the texts per code. A source with nothing to say
 * leaves a gap in the array, and one filter at the end removes the gaps. The order of the array is
 * therefore the order in which the user reads the lines.
 */
import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { asToldToday } from '../../basics/reason-token';
import type { LoadSuggestion, PlanBlock, SessionPlan } from '../../basics/session';
import { isBigLift } from '../../load/big-lifts';
import { isLightPlan } from '../../week/plan-time';
import { isMainLift } from '../strength/main-lifts';
import { LOAD_SOURCE_LINES, PLAN_REASON_LINES } from './exercise-reason-texts';

type InclusionBlock = Pick<PlanBlock, 'exerciseId' | 'role' | 'reasons'> & {
  readonly loadSuggestion?: Pick<LoadSuggestion, 'source'> | undefined;
};

/** Why an exercise is in today's plan, line by line; nothing for one that the catalog lacks. */
export function explainExerciseInclusion({
  block,
  plan,
  profile,
  catalog = EXERCISES,
}: {
  readonly block: InclusionBlock;
  /** The workout that it stands in. */
  readonly plan?: Pick<SessionPlan, 'focus'> | null | undefined;
  readonly profile: Pick<TrainingProfile, 'lockedExerciseIds' | 'favoriteExerciseIds'>;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): LocalizedText[] {
  const exercise = firstById(catalog).get(block.exerciseId);
  if (!exercise) return [];
  // A block without a role counts as main, so it also gets the lines on its place and its muscles.
  const { role = 'main', loadSuggestion, reasons } = block;
  // The set drops repeated codes but keeps the order in which they first came.
  const codes = new Set(asToldToday(reasons).map(({ code }) => code));
  // Gaps are `false` or `undefined`. A null would slip through the filter, since its type is
  // 'object' as well.
  return [
    profile.lockedExerciseIds?.includes(exercise.id) && LOCKED,
    ...(role === 'main' ? [placeInPlan(exercise, codes, plan), trainedMuscles(exercise)] : []),
    profile.favoriteExerciseIds.includes(exercise.id) && FAVOURITE,
    loadSuggestion && LOAD_SOURCE_LINES[loadSuggestion.source],
    ...[...codes].map((code) => PLAN_REASON_LINES.get(code)),
  ].filter((line) => typeof line === 'object');
}

/** Whether it stays or changes. Cardio and the steps of a ladder do neither by the calendar. */
function placeInPlan(
  exercise: ExerciseRecord,
  codes: ReadonlySet<string>,
  plan: Pick<SessionPlan, 'focus'> | null | undefined,
): LocalizedText | undefined {
  // Comes before the check for main lifts, so a main lift that the user added is still told as
  // their own addition.
  if (codes.has('ADDED_BY_USER')) return ADDED;
  // What is put together for a single day belongs to no weeks.
  if (plan && isLightPlan(plan)) return undefined;
  // Where the usual lifts can't be done, others are built on for months.
  if (isMainLift(exercise) || isBigLift(exercise)) return MAIN_LIFT;
  // Reached by lifts that are neither main nor big: one with a `CALI_` code, or cardio, gets no
  // line on its place.
  const isStep = [...codes].some((code) => code.startsWith('CALI_'));
  return isStep || exercise.modality === 'cardio' ? undefined : ACCESSORY;
}

/**
 * The texts stand below the functions that use them; that works because they are read when a
 * function is called, after the module has loaded.
 */
const LOCKED: LocalizedText = {
  ar: 'انت مثبّت التمرين ده، فبيفضل في برنامجك.',
  en: 'You locked this exercise, so it stays in your plan.',
};
const ADDED: LocalizedText = {
  ar: 'انت اللي ضفت التمرين ده.',
  en: 'You added this exercise yourself.',
};
const MAIN_LIFT: LocalizedText = {
  ar: 'تمرين أساسي بيفضل معاك شهور، وأحياناً بالتبادل مع تمرين شبهه، عشان تشوف تقدّمك فيه.',
  en: 'A main exercise: it stays for months, at times in turn with one like it, so that you can see your progress.',
};
const ACCESSORY: LocalizedText = {
  ar: 'تمرين مساعد بيتغيّر كل كام أسبوع للتنويع.',
  en: 'An extra exercise that changes every few weeks, for variety.',
};
const FAVOURITE: LocalizedText = { ar: 'من تمارينك المفضلة.', en: 'One of your favourites.' };

/**
 * A muscle that `MUSCLES` lacks is skipped. With no name left the line is dropped, as it would
 * otherwise read "Trains: .".
 */
function trainedMuscles(exercise: ExerciseRecord): LocalizedText | undefined {
  const names = directMuscles(exercise).flatMap((muscleId) => {
    const muscle = MUSCLES.find(({ id }) => id === muscleId);
    return muscle ? [muscle.name] : [];
  });
  if (names.length === 0) return undefined;
  return {
    ar: `بيشغّل: ${names.map(({ ar }) => ar).join('، ')}.`,
    en: `Trains: ${names.map(({ en }) => en).join(', ')}.`,
  };
}
