/** An English text with the words that gyms of a region use. */
export function englishGymTerms(text: string, region: string | undefined): string {
  if (!region || !mayHoldTerm(text.toLowerCase())) return text;
  return ENGLISH_GYM_TERM_RULES.filter(([, , regions]) => regions.includes(region)).reduce(
    (changed, [words, replacement]) =>
      changed.replace(words, (match: string, plural: unknown) =>
        inCaseOf(match, replacement.replace('$1', typeof plural === 'string' ? plural : '')),
      ),
    text,
  );
}

/** Most texts hold none of the terms, and looking for a letter sequence costs far less than a pattern. */
const mayHoldTerm = (text: string): boolean => PARTS_OF_TERMS.some((part) => text.includes(part));

const PARTS_OF_TERMS = ['push', 'jack', 'star jump', 'elliptical', ' ball', 'stationary', 'hex bar'];

type GymTermRule = readonly [words: RegExp, replacement: string, regions: readonly string[]];

/** "$1" is the plural's "s". */
const ENGLISH_GYM_TERM_RULES: readonly GymTermRule[] = [
  // "Push up from your heels" tells what to do.
  [/\bpush(?:-?up| up(?=s\b))(s?)\b/gi, 'press-up$1', ['GB', 'IE']],
  [/\bjumping jack(s?)\b/gi, 'star jump$1', ['GB', 'IE', 'AU', 'NZ', 'ZA']],
  [/\bstar jump(s?)\b/gi, 'jumping jack$1', ['US', 'CA', 'PH']],
  [/\belliptical (?:cross )?trainer(s?)\b/gi, 'cross trainer$1', ['GB', 'IE', 'AU', 'NZ', 'ZA']],
  [/\belliptical(?! cross)(?: machine)?\b/gi, 'cross trainer', ['GB', 'IE', 'AU', 'NZ', 'ZA']],
  [/\b(?:stability|exercise) ball(s?)\b/gi, 'Swiss ball$1', ['GB', 'IE', 'AU', 'NZ']],
  [/\bstationary bike(s?)\b/gi, 'exercise bike$1', ['GB', 'IE', 'AU', 'NZ', 'ZA']],
  [/\bhex bar\b/gi, 'trap bar', ['GB', 'IE', 'AU', 'NZ']],
];

export const ENGLISH_TERMINOLOGY_REGIONS: readonly string[] = Object.freeze([
  ...new Set(ENGLISH_GYM_TERM_RULES.flatMap(([, , regions]) => regions)),
]);

function inCaseOf(match: string, replacement: string): string {
  if (/[A-Z]/.test(match) && match === match.toUpperCase()) return replacement.toUpperCase();
  return /^[A-Z]/.test(match) ? replacement.charAt(0).toUpperCase() + replacement.slice(1) : replacement;
}
