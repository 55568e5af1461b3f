const DIGIT = '[0-9٠-٩۰-۹]';

/** "And" is joined to the next word in Arabic. Before one of these it begins something new, not the next of a list. */
const NEW_WISH =
  '(?:مع(?:ن)?دي?ش|معايا|عندي|لدي|ليس|عا[يو]زه?|[اأ]ريد|محتاجه?|مش|م[ا]?فيش|مليش|ممكن|لازم|[اأ]نا|فكرني|خليها?|بلاش|شيل|زود|قلل|تعبانه?|منمتش|الجيم|مسافر)';

/** Between two requests. A point in a number, in a date or in "p.m." parts nothing. */
const BREAK = new RegExp(
  [
    String.raw`\s*[,،;!?؟\n]+\s*(?:(?:and|but|also|then|و)\s+)?`,
    String.raw`\s*(?<!${DIGIT})(?<!\b[ap](?:\.m)?)\.+\s*`,
    String.raw`\s*(?<=${DIGIT})\.+(?!${DIGIT})\s*`,
    String.raw`\s+(?:and|but|also|plus|then|و|وكمان|بس كمان|وبعدين)\s+(?!(?:an? )?(?:half|quarter)|نص|ربع|[تث]لت)`,
    String.raw`\s+و(?=${NEW_WISH}(?!\p{L}))`,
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
