import { anyOf } from './phrases';
import { remembering } from './remembering';

const DIGIT = '[0-9٠-٩۰-۹]';

/** "And" is joined to the next word in Arabic. Before one of these it begins something new, not the next of a list. */
const NEW_WISH =
  '(?:مت[ء-ي]{2,}ش|مع(?:ن)?دي?ش|معايا|عندي|لدي|ليس|عا[يو]زه?|[اأ]ريد|محتاجه?|مش|م[ا]?فيش|مليش|ممكن|لازم|فكرني|قول(?:ي|لي|ولي)|خليها?|بلاش|شيل(?:لي)?|زود(?:لي)?|قلل(?:لي)?|بدي|[اأ]ب[يغ]ى?|ما عندي|تعبانه?|منمتش|الجيم|مسافر)';

/** Between two requests. A point in a number, in a date or in "p.m." parts nothing. */
const BREAKS = new RegExp(
  [
    String.raw`\s*[,،;!?؟\n]+\s*(?:(?:and|but|also|then|و)\s+)?`,
    String.raw`\s*(?<!${DIGIT})(?<!\b[ap](?:\.m)?)\.+\s*`,
    String.raw`\s*(?<=${DIGIT})\.+(?!${DIGIT})\s*`,
    String.raw`\s+(?:and|but|also|plus|then|w(?=\s+[a-z]*[2-9][a-z])|(?!(?<=[a-z\d]\s+)و\s+[a-z])و|وكمان|بس كمان|وبعدين)\s+(?!(?:an? )?(?:half|quarter)|نص|ربع|[تث]لت)`,
    String.raw`\s+و(?=${NEW_WISH}(?!\p{L}))`,
    String.raw`\s+بس\s+(?=${NEW_WISH}(?!\p{L}))`,
  ].join('|'),
  'giu',
);

/** What carries no request of its own. */
const FILLERS: ReadonlySet<string> = new Set([
  // Reasons, which ask for nothing themselves.
  "i can't",
  'i cant',
  'im done',
  'not today',
  'مش قادر',
  'مش قادره',
  'مش هقدر',
  'مش هلحق',
  'مش لاحق',
  'ما اقدر',
  'لا استطيع',
  'i',
  'i also',
  'also',
  'and',
  'please',
  'no more',
  'max',
  'tops',
  'مش اكتر',
  'لا اكثر',
  'بالكتير',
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
  "let's go",
  'lets go',
  'يلا بينا',
]);

/** A part of a message, and where it stands there. */
export type Clause = { readonly text: string; readonly start: number; readonly end: number };

/** A message in parts that may each ask for something. Most readers take the same one apart. */
export const clauseSpans = remembering((text): readonly Clause[] => {
  const breaks = [...text.matchAll(BREAKS)];
  const starts = [0, ...breaks.map(({ index, 0: { length } }) => index + length)];
  return starts.flatMap((start, place) => {
    const piece = text.slice(start, breaks[place]?.index);
    const clause = piece.trim();
    const from = start + piece.length - piece.trimStart().length;
    return clause === '' ? [] : [{ text: clause, start: from, end: from + clause.length }];
  });
});

/** Folded or not, a message comes apart at the same places. */
export const clausesOf = (text: string): string[] => clauseSpans(text).map((clause) => clause.text);

/** What a message says beside the clauses that were understood. Neighbours keep what stood between them. */
export function leftOver(
  text: string,
  clauses: readonly Clause[],
  isUsed: (clause: Clause) => boolean,
): string {
  const runs: Clause[][] = [[]];
  for (const clause of clauses) {
    if (isUsed(clause)) runs.push([]);
    else runs.at(-1)?.push(clause);
  }
  return runs.flatMap((run) => text.slice(run[0]?.start, run.at(-1)?.end ?? 0) || []).join(', ');
}

/** How the day was, and how one feels about it: a reason for the wish beside it. */
const REASON = new RegExp(
  `^(?:${
    anyOf(
      /(?:i (?:had|have)|had|it was|it'?s been|been) (?:an? )?(?:\p{L}+ )?(?:long|hard|rough|busy|crazy|tough|stressful) (?:day|week)(?: at \p{L}+)?/u,
      /(?:long|hard|rough|busy|crazy|tough|stressful) (?:day|week)(?: at \p{L}+)?/u,
      /(?:my )?(?:work|job|office|school|uni) (?:was|is|has been) (?:\p{L}+ )?\p{L}+(?: today)?/u,
      /(?:i )?(?:feel|feeling|felt) (?:\p{L}+ )?(?:guilty|bad|sad|sorry|lazy)(?: about (?:it|that))?/u,
      /(?:i'?m|i am) (?:so )?(?:ashamed|embarrassed)(?: of myself| to (?:come|go) back)?|(?:انا )?(?:مكسوف|محرج|خجلان)ه?(?: (?:من نفسي|منك|ارجع|اوي|جدا))*/,
      /(?:i'?m|i am) (?:so |too |really )?fat|(?:انا |بقيت )?(?:تخين|سمين)ه?(?: اوي| جدا)?/,
      /(?:i'?m )?on my period|(?:النهارده )?(?:اول|تاني|تالت) يوم (?:ال)?دوره|(?:عندي|عليا|جاتلي) (?:ال)?(?:دوره|بيريود)(?: النهارده)?|الدوره (?:جاتلي|جتلي|جايالي|نزلت)(?: النهارده)?/,
      /(?:انا )?زهق(?:انه?|ت)(?: (?:اوي|جدا|النهارده|بقي))?/,
      /(?:ال)?(?:شغل|يوم|مذاكره|كليه) (?:كان|كانت) \p{L}+(?: (?:اوي|جدا|النهارده|اليوم))?/u,
      /(?:انا )?(?:(?:مضغوط|مزنوق)ه?|عندي ضغط) (?:في|من) (?:ال)?(?:شغل|مذاكره|كليه)/u,
      /(?:انا )?(?:زعلانه?|مضايقه?|متضايقه?) (?:من نفسي|عشان كده)|(?:حاسس|حاسه|اشعر) بال(?:ذنب|تقصير)/u,
    ).source
  })$`,
  'u',
);

export const isFiller = (clause: string): boolean => FILLERS.has(clause) || REASON.test(clause);
