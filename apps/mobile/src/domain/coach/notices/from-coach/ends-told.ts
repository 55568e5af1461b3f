/*
 * Prepares a notice for the moment at which a temporary change to the training ends. Two sources
 * feed one list of ends: the adjustments in the profile and the changes kept from the coach. Each
 * entry holds an id, an end and a text; ends already past are dropped, and the rest are moved out
 * of the quiet hours. Nothing is stored here, so the notices follow the state on every call.
 */
import {
  type LocalizedText,
  MS_PER_DAY,
  type ProgramAdjustment,
  type TrainingProfile,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { harmfulTo, textList } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import type { TrainingNotice } from '../../../../state/records/notices';
import { changesForNow } from '../../actions/kept-changes';
import { exerciseNames, muscleNames } from '../../actions/named-lines';
import { changeName } from '../../actions/running-changes';
import { filledText } from '../../lines/filled-text';
import { noticePrefs } from '../notice-prefs';
import { outOfQuietHours } from '../out-of-quiet-hours';

/**
 * Just the parts of the state that are read, so a caller needs no full state.
 */
type Told = Pick<AppState, 'profile' | 'changedByCoach' | 'timezone' | 'notificationPrefs'>;
type Text = Pick<TrainingNotice, 'title' | 'body'>;

/**
 * Keeps the body short: further exercises or muscles are left out without a word.
 */
const MOST_NAMES = 2;

/** A line for each change that ends by itself, when it does. */
export function endsTold(state: Told, now: string): TrainingNotice[] {
  const { profile, timezone } = state;
  const ends = [
    ...(profile.programAdjustments ?? []).flatMap((adjustment) => {
      // An end of null means the change stays until somebody undoes it. A length of exactly one
      // day is still skipped: from 08:00 to 08:00 the next day gives no notice, while three days
      // do. The changes in the second source pass no such check.
      const { id, startsAtUtc, endsAtUtc } = adjustment;
      // Who wanted it so for today alone knows that.
      if (endsAtUtc === null || Date.parse(endsAtUtc) - Date.parse(startsAtUtc) <= MS_PER_DAY) return [];
      const text = endOf(adjustment, profile, endsAtUtc);
      return text ? { id, endsAtUtc, text } : [];
    }),
    ...changesForNow(state).map((change) => ({
      id: change.id,
      endsAtUtc: change.endsAtUtc,
      text: { title: AS_BEFORE, body: filledText(IS_OVER, { change: changeName(change, profile) }) },
    })),
  ];
  // Returning an empty array drops an entry, while a bare object is kept as one.
  return ends.flatMap(({ id, endsAtUtc, text }) => {
    // Who has just ended it early, within the quiet hours, was told so at once.
    if (Date.parse(endsAtUtc) <= Date.parse(now)) return [];
    // The id comes from the change itself, so building the list again gives the same id for the
    // same end.
    const notice: TrainingNotice = {
      id: `coach-ended-${id}`,
      atUtc: endsAtUtc,
      path: '/training',
      category: 'workout',
      ...text,
      reason: REASON,
    };
    // This may give no notice at all, and then the entry drops out.
    return outOfQuietHours(notice, noticePrefs(state), timezone, now) ?? [];
  });
}

/** Undefined where nothing changes with the end. */
function endOf(adjustment: ProgramAdjustment, profile: TrainingProfile, endsAtUtc: string): Text | undefined {
  const { kind, exerciseIds, muscles } = adjustment;
  if (kind === 'avoidExercise') {
    // An injury that was told since then may keep them out for longer.
    const isHarmful = harmfulTo(profile, endsAtUtc);
    // An exercise stays out if the user excluded it themselves or if it would still do harm. An id
    // that the catalog doesn't know isn't held back here.
    const comesBack = (id: string) => {
      const exercise = exerciseById(id);
      return !profile.excludedExerciseIds.includes(id) && !(exercise && isHarmful(exercise));
    };
    // Filtered before it is cut, so the two names are exercises that do come back. With none left
    // there is nothing to tell.
    const names = exerciseNames(exerciseIds.filter(comesBack)).slice(0, MOST_NAMES);
    const named = textList(names);
    return names.length > 0 ? { title: BACK, body: filledText(MAY_COME, { named }) } : undefined;
  }
  if (kind === 'injury') return { title: BACK, body: HEALED };
  // The names are lowered for English alone, since they stand in the middle of a sentence there.
  const { ar, en } = textList(muscleNames(muscles).slice(0, MOST_NAMES));
  const named = { ar, en: en.toLowerCase() };
  // Every kind not handled above and other than reduceMuscle gets the text on extra work, so a new
  // kind needs a branch of its own before this line.
  return { title: AS_BEFORE, body: filledText(kind === 'reduceMuscle' ? LESS_WORK : MORE_WORK, { named }) };
}

/**
 * Serves both for exercises that were avoided and for an injury.
 */
const BACK: LocalizedText = { ar: 'في خطتك تاني', en: 'Back in your plan' };
const MAY_COME: LocalizedText = {
  ar: 'الفترة اللي اتفقنا عليها خلصت، فممكن تلاقي {named} في تمارينك تاني.',
  en: 'The time we agreed on is over: {named} can come up in your workouts again.',
};
const HEALED: LocalizedText = {
  ar: 'التمارين اللي اتشالت عشان الإصابة هترجع بأوزان أخف. لو الوجع لسه موجود قولّي، وروح لدكتور أو أخصائي علاج طبيعي.',
  en: 'The exercises left out because of your injury are coming back, with lighter weights. If it still hurts, tell me, and see a doctor or physiotherapist.',
};
const AS_BEFORE: LocalizedText = { ar: 'رجعنا للتمرين المعتاد', en: 'Back to your usual training' };
const LESS_WORK: LocalizedText = {
  ar: 'فترة تخفيف تمارين {named} خلصت.',
  en: 'The weeks with less work for {named} are over.',
};
const MORE_WORK: LocalizedText = {
  ar: 'فترة الشغل الزيادة على {named} خلصت. تحب تكمّل؟ قولّي.',
  en: 'The weeks with extra work for {named} are over. Want to go on? Tell me.',
};
const IS_OVER: LocalizedText = {
  ar: 'الفترة اللي اتفقنا عليها خلصت: {change}.',
  en: 'The time we agreed on for this change is over: {change}.',
};
/**
 * The same reason goes with every notice from here, whatever the change was.
 */
const REASON: LocalizedText = {
  ar: 'تعديل مؤقت في برنامجك خلص.',
  en: 'A temporary change to your program has ended.',
};
