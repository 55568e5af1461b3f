/*
 * Estimates a single-rep max from a set that the message itself tells, without looking at the log.
 * The message has to ask for a max and hold a load with its reps; the estimate is then put into
 * words in the unit the user spoke in.
 */
import type { LocalizedText } from '@velmo/contracts';
import { estimatedOneRepMax } from '@velmo/training-engine';
import { type LoadUnit, toKg } from '../../../basics/units/load-units';
import { filledText } from '../../lines/filled-text';
import { loadText } from '../load-words';

const ASKS_FOR_MAX =
  /(?<!\p{L})(?:(?:1|one|single) ?-? ?rep ?-?(?: ?max)?|1 ?rm|one ?rm|e1rm|(?:what|how much)[^\n]*max(?:imum)?|(?:ال)?ماكس|(?:ال)?ون ?رب(?: ?ماكس)?|اقصي (?:وزن|رفعه)|عده واحده)(?!\p{L})/u;
/** "110x5", "140 kg for 5", "140 في 5". */
const SET_DONE =
  /(?<![\p{N}.:])(?<load>\p{N}{2,3}(?:\.\p{N}+)?) ?(?:(?<lb>lbs?|pounds?|رطل|باوند)|(?<kg>kgs?|kilos?|كيلو|كجم))? ?(?:x|×|\*|for|في|ف|ل)(?: ?ال)? ?(?<reps>\p{N}{1,2})(?!\p{N}|[.:%]| ?(?:sets?|x|×|min\p{L}*|weeks?|days?|مجموع\p{L}*|دقي\p{L}*|اسبوع|اسابيع|ايام))/u;
const MOST_REPS = 12;

/** "110x5 on squat, what's my max?": worked out from the set that is told, in a folded message. */
export function maxOfSet(folded: string, unit: LoadUnit): LocalizedText | undefined {
  // Without a question for a max, or without a set, this destructures an empty object, and the
  // check below ends it.
  const { load, lb, kg, reps } = (ASKS_FOR_MAX.test(folded) && SET_DONE.exec(folded)?.groups) || {};
  if (!load || !reps || Number(reps) < 1 || Number(reps) > MOST_REPS) return undefined;
  // A unit in the message wins over the user's setting.
  const told = lb ? 'lb' : kg ? 'kg' : unit;
  // Rounded while still in the told unit, so a set in pounds gives whole pounds.
  const most = Math.round(estimatedOneRepMax(Number(load), Number(reps)));
  return filledText(ABOUT, { load: loadText(toKg(most, told), told) });
}

const ABOUT: LocalizedText = {
  ar: 'أقصى وزن متوقع لعدّة واحدة حوالي {load}. ده تقدير، مش قياس.',
  en: 'Your estimated max for a single rep is about {load}.',
};
