import { everywhere } from './phrases';

/** Between what is wished and what isn't: "3 days, not 5". */
export const AND_NOT = '(?<!\\p{L})(?:not|[وف]?(?:مش|مو|مب|موب|مهوب|ماهو|ليست?)|(?<=\\p{N}\\D*)لا)(?!\\p{L})';

/** Words that turn around what comes after them. */
export const DENIALS = [
  "not|no|never|without|stop|quit|nor|dont|don't|do not|doesnt|doesn't|isnt|isn't|arent|aren't|wasnt|wasn't",
  "wont|won't|cant|can't|cannot|didnt|didn't|aint|ain't",
  'بدون ما|من غير ما|دون (?:ما|ان)',
  'مش|مو|مب|لست|ليس|ليست|لن|لم|بلاش|بدون|من غير|مفيش|مافيش|ولا|بطل|مبقتش|مبقيتش',
  'لا(?= +[اتين])',
  'م(?:ا ?)?حدش?(?= )|nobody|no one',
  "(?:take|get) me off|(?:i'?m|im) (?:coming |getting |going )?off",
  'no longer|لم [اتين]?عد|ما عاد\\p{L}*|ما عدت',
  'ما(?= +(?:عم|احب|بحب|ابي|ابغي|بدي|ودي|اقدر|بقدر|اريد|عندي|فيني)(?!\\p{L}))',
  // "متبعتليش" denies what comes after it. "Sorry", "don't forget" and "match" only look alike.
  'م(?!علش|تنساش|تنسيش|اتش )[ء-ي]{2,}ش',
].join('|');

/** May stand between a denial and what it denies. */
const BETWEEN = [
  'want|wanna|need|like|to|here|more|any|a|an|the|really|be|me|my|you|your|it|that|so|very|all|going|trying|planning|looking',
  'feel|feeling|getting|give|giving|send|sending|add|adding|do|doing|go|push|train|work|lift|use|using|for',
  'ما(?= +[اتن])|ان|عايز|عايزه|عاوز|عاوزه|محتاج|محتاجه|اريد|ارغب|احب|بحب|ابي|ابغي|بدي|ودي|اقدر|بقدر|عم|حابب|حابه|حاسس|حاسه|ابقي|اكون|اصير|اني|ان|انك|اي|في|تاني|هو|هي|تبعتلي|قادر|قادره|ارفع|اشيل',
].join('|');

const DENIED = new RegExp(`(?<![\\p{L}\\p{N}'])[وف]?(?:${DENIALS})(?: +(?:${BETWEEN}))* *$`, 'u');
/** Most words that stand before a place neither deny nor lead on from a denial, which one look at the last of them tells. */
const MAY_DENY = new RegExp(
  `(?<![\\p{L}\\p{N}'])[وف]?(?:غير|ما|ان|longer|off|عاد\\p{L}*|عدت|[اتين]?عد|${DENIALS}|${BETWEEN})$`,
  'u',
);
/** Before a verb it denies; else it only begins an answer: "لا فكرني". */
const NO_BEFORE_VERB = /(?<!\p{L})لا +[اتين]$/u;
const WORD_START = /[\p{L}\p{N}_']*$/u;
const WORD = /^[\p{L}\p{N}_']+/u;
const FARTHEST = 60;

/** Whether the words before a place turn around what stands there: "not tired", "مش عايز اتخن", "متفكرنيش". */
export function isDenied(text: string, place: number): boolean {
  const before = text.slice(Math.max(0, place - FARTHEST), place);
  const opening = WORD_START.exec(before)?.[0] ?? '';
  const word = WORD.exec(text.slice(place - opening.length))?.[0] ?? '';
  const earlier = before.slice(0, before.length - opening.length);
  // The Arabic "not" may hold a verb between its two halves, the first of which may stand alone.
  if (word.endsWith('ش') && (/^[وف]?م/.test(opening) || /(?<!\p{L})ما +$/u.test(earlier))) return true;
  return (endsInDenial(earlier) && DENIED.test(earlier)) || NO_BEFORE_VERB.test(earlier + word.charAt(0));
}

function endsInDenial(text: string): boolean {
  const words = text.trimEnd();
  return MAY_DENY.test(words.slice(words.lastIndexOf(' ') + 1));
}

/** Whether a text says a phrase somewhere without denying it. */
export function says(text: string, phrase: RegExp): boolean {
  // Most phrases aren't there at all or aren't denied, and finding every match costs five times as much as finding one.
  const first = phrase.exec(text);
  if (!first || !isDenied(text, first.index)) return first !== null;
  for (const { index } of text.matchAll(everywhere(phrase))) {
    if (!isDenied(text, index)) return true;
  }
  return false;
}

/** Whether a text says a phrase only to deny it. */
export const denies = (text: string, phrase: RegExp): boolean => phrase.test(text) && !says(text, phrase);
