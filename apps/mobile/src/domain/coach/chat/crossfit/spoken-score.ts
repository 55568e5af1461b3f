/*
 * Turns a sentence about a finished workout into a stored score and a line that confirms it.
 * `loggedScore` reads the result as the workout's scoring demands, passes it through the same form
 * and saving functions as other code, and gives nothing if a step fails. `spokenTime` serves timed
 * workouts and can be used alone. Numbers are searched for after `entryText`, because the patterns
 * need digits.
 */
import type { LocalizedText, TrainingProfile, WodScore } from '@velmo/contracts';
import { entryText } from '@velmo/localisation';
import { arabicNumber, TIER_SHORT_NAMES } from '@velmo/training-engine';
import type { CurrentWod } from '../../../training/crossfit/current-wod';
import { wodTime } from '../../../training/crossfit/wod-clock';
import {
  saveWodScore,
  scoreFromForm,
  scoreText,
  type WodScoreForm,
} from '../../../training/crossfit/wod-results';
import { CAP_WORDS, tierIn } from './crossfit-words';

const MINUTE = '(?:دقيقه|دقايق|min(?:ute)?s?)';
const SECOND = '(?:ثانيه|ثواني|sec(?:ond)?s?)';

/** Done beside the workout of the day. */
const OTHER_WORK = /cardio|treadmill|كارديو|مشايه/;

const CLOCK_TIME = /(?<!\d)(\d{1,3})[:.](\d{2})(?!\d)/;
/**
 * A number after the minutes counts as seconds only before a word for seconds or at the end: "12
 * min 30" is 750 s, but in "12 min 5 rounds" the 5 is left for the rounds.
 */
const MINUTES = new RegExp(
  `(?<!\\d)(\\d{1,3})\\s*${MINUTE}(?:\\s*(?:و|and)?\\s*(?:(\\d{1,2})\\s*(?:${SECOND}|$)|(نص|a half)))?`,
  'u',
);
const ROUNDS = /(\d+)\s*(?:rounds?|جول)/;
const REPS = /(\d+)\s*(?:reps?|عد|تكرار)/;

/** A time as one types or dictates it, in seconds: "12:05", "12 min 30 sec", "١٢ دقيقة ونص". */
export function spokenTime(text: string): number | undefined {
  const typed = entryText(text);
  const [isClockTime, clockMinutes, clockSeconds] = CLOCK_TIME.exec(typed) ?? [];
  if (isClockTime) {
    // An impossible clock time ends the reading here and is not tried as minutes.
    return Number(clockSeconds) < 60 ? Number(clockMinutes) * 60 + Number(clockSeconds) : undefined;
  }
  const [hasMinutes, minutes, seconds = 0, half] = MINUTES.exec(typed) ?? [];
  return hasMinutes ? Number(minutes) * 60 + (half ? 30 : Number(seconds)) : undefined;
}

/** A result within a sentence. */
export const scoreLine = (score: WodScore, language: keyof LocalizedText): string =>
  scoreText(score, language === 'ar' ? arabicNumber : String, (ar, en) =>
    language === 'ar' ? ar : en.toLowerCase(),
  );

/** The user's result of a workout, stored; nothing when the text tells none. */
export function loggedScore(
  text: string,
  profile: TrainingProfile,
  { wod, planId }: Pick<CurrentWod, 'wod' | 'planId'>,
  now: string,
): { readonly profile: TrainingProfile; readonly line: LocalizedText } | undefined {
  const result = OTHER_WORK.test(text) ? undefined : resultIn(entryText(text), wod.scoring);
  if (!result) return undefined;
  // A level said in the message wins over the workout's.
  const tier = tierIn(text) ?? wod.tier;
  const entry = scoreFromForm(wod, planId, { tier, ...result }, now);
  // The form may refuse the values, and then nothing is saved or told.
  if ('error' in entry) return undefined;
  const { score } = entry;
  const saved = saveWodScore(profile, score);
  const told = (language: keyof LocalizedText) =>
    `${scoreLine(score, language)} (${TIER_SHORT_NAMES[tier][language]})`;
  return {
    profile: saved.profile,
    line: {
      ar: `هسجّل السكور: ${told('ar')}.${saved.pr ? ' رقم جديد ليك!' : ''}`,
      en: `I'll log the score: ${told('en')}.${saved.pr ? ' A new personal record!' : ''}`,
    },
  };
}

function resultIn(
  text: string,
  scoring: CurrentWod['wod']['scoring'],
): Omit<WodScoreForm, 'tier'> | undefined {
  // How long the workout took is no part of what it counted.
  const counted = text.replace(MINUTES, ' ').replace(CLOCK_TIME, ' ').replace('جولتين', '2 جوله');
  // A number beside a word for reps comes first, otherwise the first number left: "my score 85"
  // gives 85.
  const reps = REPS.exec(counted)?.[1] ?? /\d+/.exec(counted)?.[0];
  if (scoring === 'time') {
    if (CAP_WORDS.test(text)) return reps === undefined ? undefined : { capped: true, reps: Number(reps) };
    const seconds = spokenTime(text);
    // Zero seconds count as no result, like a missing time.
    return seconds ? { time: wodTime(seconds) } : undefined;
  }
  if (scoring === 'rounds_reps') {
    const from = ROUNDS.exec(counted)?.index;
    // Reps without rounds mean that the first round was not finished.
    if (from === undefined && REPS.test(counted)) return { rounds: 0, reps: Number(reps) };
    // Reading starts at the rounds, or at the beginning if none are named. "got 5 rounds + 12"
    // gives 5 and 12, and "my score 7" gives 7 and 0.
    const [rounds, extraReps = 0] = counted.slice(from).match(/\d+/g) ?? [];
    return rounds === undefined ? undefined : { rounds: Number(rounds), reps: Number(extraReps) };
  }
  return reps === undefined ? undefined : { reps: Number(reps) };
}
