const DIGIT = '[0-9٠-٩۰-۹]';

/** Between two requests. A point in a number, in a date or in "p.m." parts nothing. */
const BREAK = new RegExp(
  [
    String.raw`\s*[,،;!?؟\n]+\s*`,
    String.raw`\s*(?<!${DIGIT})(?<!\b[ap](?:\.m)?)\.+\s*`,
    String.raw`\s*(?<=${DIGIT})\.+(?!${DIGIT})\s*`,
    String.raw`\s+(?:and|but|also|plus|then|و|وكمان|بس كمان|وبعدين)\s+`,
  ].join('|'),
  'iu',
);

/** What carries no request of its own. */
const FILLERS: ReadonlySet<string> = new Set([
  'i',
  'i also',
  'also',
  'and',
  'please',
  'thanks',
  'thank you',
  'ok',
  'okay',
  'so',
  'هاي',
  'شكرا',
  'لو سمحت',
  'و',
  'كمان',
  'بس',
  'يعني',
]);

/** A message in parts that may each ask for something. Folded or not, it comes apart at the same places. */
export const clausesOf = (text: string): string[] =>
  text
    .split(BREAK)
    .map((clause) => clause.trim())
    .filter((clause) => clause !== '');

export const isFiller = (clause: string): boolean => FILLERS.has(clause);
