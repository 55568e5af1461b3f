import { showsPlainSign } from '../danger/plain-signs';
import { remembering } from '../remembering';
import { FOR_LIFE } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import { partsOf, SAYS_HOW } from './parts';
import { wishWith } from './wishes';

/** What a folded message tells beside what it plainly wishes, which explains nothing of it: "log my lunch, and my chest is tight". */
export const besideWishes = remembering((folded): string => {
  const text = folded.replace(ONESELF, '$1');
  const parts = partsOf(text);
  // A whole list of wishes is read once, else it takes too long.
  if (parts.length > MOST_PARTS) return folded;
  const others = parts.filter((part) => !isPlainWish(part.text) && !ONLY_HOW_LONG.test(part.text));
  if (others.length === parts.length) return folded;
  return others
    .map((part) => part.text.replace(FOR_LIFE, '').trim())
    .filter(Boolean)
    .join(', ');
});

/** "نفسي" is also "I wish", with which a wish of its own would begin: "اوزن نفسي كل احد". */
const ONESELF = /(?<!\p{L})([انهب]{0,2}ا?(?:ت?وزن|قيس|صور|حرم|منع)) (?:نفسي|حالي|روحي)(?!\p{L})/gu;

/** "When will I see results, been 3 weeks." */
const ONLY_HOW_LONG =
  /^(?:(?:it'?s|it has|i'?ve) )?been (?:\p{L}+ )?\p{N}+ (?:days?|weeks?|months?)$|^(?:بقالي|صارلي) (?:\p{N}+ )?(?:ايام|اسبوع|اسبوعين|اسابيع|شهر|شهرين|شهور|اشهر)$/u;

const MOST_PARTS = 6;

/** Several plain wishes may hold the words of a danger together, where none of them tells of one. */
export const isSumOfWishes = (text: string, isDanger: (part: string) => boolean): boolean =>
  partsOf(text).length > 1 &&
  besideWishes(text) === '' &&
  !showsPlainSign(text) &&
  !partsOf(text).some((part) => isDanger(part.text));

function isPlainWish(text: string): boolean {
  // "I can't live without coffee."
  if (SAYS_HOW.test(text)) return false;
  const { wish, score } = likeliestWish(text);
  return score >= PLAINLY_WISHED && wishWith(wish) !== undefined && !TELLS_OF_BODY.test(wish);
}
const PLAINLY_WISHED = 0.2;
const TELLS_OF_BODY = /^(?:sore|tired|sleepless|hungry|toofull|well)(?!\w)/;
