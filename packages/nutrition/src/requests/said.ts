/**
 * Phrases in a folded text. They are patterns; each begins a word, to which Arabic may join "and", "the", "with" or
 * "for", and may end inside one, so that "وجبات" is found in "وجباتي". An apostrophe may be left out.
 */
export function phrases(...patterns: readonly string[]): RegExp {
  const said = patterns.join('|').replaceAll("'", ' ?');
  return new RegExp(`(?<![a-zء-ي\\d])[وف]?(?:ال|بال|لل|[بل])?(?:${said})`, 'g');
}

const DENIALS = [
  'مش|مو|لست|ليس|لا|بلاش|بدون|من غير|كفايه|بطلت|وقفت|سبت|تركت|خلصت|مبقتش|مقدرش|مبقدرش|معنديش|ماليش|مبحبش|مباكلش|بكره|اكره',
  'not|no|never|without|stop|stopped|quit|hate|(?:don|doesn|isn|won|can) ?t',
].join('|');
/** May stand between a denial and what it denies. */
const WISHES = [
  'عايز|عايزه|عاوز|عاوزه|محتاج|محتاجه|بحب|باكل|اكل|اريد|احب|بقيت|اخس|انزل|اي|خالص',
  'want|need|like|eat|lose|weight|any|a|an|the|to|be|really',
].join('|');
/** Ends in words that turn what follows around: "مش عايز", "I'm not", "no". */
const DENIED = new RegExp(`(?:^| )[وف]?(?:${DENIALS})(?: (?:${WISHES}))*$`);

/** Whether a text says one of the phrases, and doesn't deny it. */
export const says = (text: string, said: RegExp): boolean =>
  [...text.matchAll(said)].some(({ index }) => !DENIED.test(text.slice(0, index).trimEnd()));

/** Whether the letters of one of the phrases stand in a text, denied or not. */
export const mentions = (text: string, said: RegExp): boolean => text.search(said) !== -1;

/** Whether a text is about losing weight. */
export const speaksOfLoss = (text: string): boolean => /خس|lose|نزول|انزل|loss/.test(text);
