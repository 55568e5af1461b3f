/*
 * Lets the resolved training style decide which settings reader may claim a message, and on what
 * evidence. Powerlifting needs a telling word before its reader runs, while CrossFit and
 * calisthenics read first and then judge what was found. Undefined leaves the message to other
 * readers.
 */
import { resolveTrainingStyle } from '@velmo/contracts';
import { CANNOT_WORDS } from '../crossfit/asked-settings';
import { CROSSFIT_WORDS } from '../crossfit/crossfit-words';
import { anyOf } from '../phrases';
import { ATTEMPT_WORDS, MEET_WORDS } from '../powerlifting/competition-words';
import { wantsAnswer } from '../questions';
import { readCrossfit, readPowerlifting, readTrainingSettings } from '../readers/app-changes';
import type { Reader } from '../reading';

/**
 * "Max" followed by " out" is left alone, since that speaks of effort rather than of a lift's
 * maximum.
 */
const OF_COMPETING = anyOf(
  MEET_WORDS,
  ATTEMPT_WORDS,
  /(?<!\p{L})(?:dots|wilks|ipf|power ?building|1 ?rm|max(?:es)?(?! out)|(?:use|by) percent\p{L}*)(?!\p{L})|ماكس|باور ?بيلد/u,
  /(?:i|i'm|im) (?:use|wear|wearing|lift (?:in|with))(?: \p{L}+)? (?:sleeves|wraps)|بلبس (?:ركب|رباط)/u,
);
const OF_WODS = anyOf(
  CROSSFIT_WORDS,
  /(?<!\p{L})(?:amraps?|emoms?|tabata|chipper|(?:my|the) score|rounds)(?!\p{L})|امراب|ايموم|تاباتا|تشيبر|(?:ال)?سكور(?!\p{L})|جولات/u,
);

/** What people say of the style that they train in. From others the same words mean something else. */
export const readOwnStyle: Reader = (message, found) => {
  const { profile, text } = message;
  switch (resolveTrainingStyle(profile)) {
    case 'powerlifting':
      return OF_COMPETING.test(text) ? readPowerlifting(message, found) : undefined;
    case 'crossfit': {
      const finding = readCrossfit(message, found);
      // A plain word of these workouts is enough; without one, only the kinds of change below are
      // let through.
      if (OF_WODS.test(text)) return finding;
      const change = finding?.settings?.change.crossfit ?? {};
      // No room to run is stored as false, so runSpace is compared with undefined: a truthiness
      // check would drop that answer.
      const { runSpace, skills } = change;
      // "Finished in 12:05."
      if ('scores' in change && !wantsAnswer(text)) return finding;
      // What somebody can't do stays out of all their training, not of these workouts alone.
      return (skills && !CANNOT_WORDS.test(text)) || runSpace !== undefined ? finding : undefined;
    }
    case 'calisthenics':
    case 'hybrid_calisthenics': {
      const finding = readTrainingSettings(message, found);
      // An empty skills list still counts as a change, and so does weighted when it is false.
      const { levels, skills, weighted } = finding?.settings?.change.calisthenics ?? {};
      return levels || skills || weighted !== undefined ? finding : undefined;
    }
    default:
      return undefined;
  }
};
