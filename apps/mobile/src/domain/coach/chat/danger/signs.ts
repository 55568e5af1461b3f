import { clausesOf } from '../clauses';
import { anyOf, everywhere, wordOf } from '../phrases';
import { SOMEBODY_ELSE } from '../somebody-else';

/** A part of the body, or something that it does, and what can be wrong with it. */
export type Sign = {
  readonly of: RegExp;
  /** Without it, the part is only named when something is wrong. */
  readonly is?: RegExp;
  /** What people say of it when all is well. */
  readonly unless?: RegExp;
};

/** "Not", "no longer" and "can't", before an Arabic verb. */
export const NOT =
  '(?<!\\p{L})[وف]?(?:(?:مش|مو|مب|لا|لن|لم اعد|لم|ماني|مبق(?:ي|ت|يت)ش|ما ?(?:عاد|عدت|بقيت?|بقا)|معدتش|بطلت?) |ما ?|م(?=ب[ايتن]?\\p{L}{2,9}ش(?!\\p{L})))(?:عم )?(?:قادره? |عارفه? |راضيه? |عايزه? |اقدر |بقدر |استطيع |فيني |فيي )?';

/** The same in English. */
export const CANT =
  "(?:can'?t|cannot|can not|could ?n'?t|unable to|barely|hardly|trouble|struggling to|hard to|difficult to)";

/** How many words apart the two may stand. */
const REACH = 5;

/** Arabic verbs by their roots, whoever does it and whenever, also denied: "ورم", "بتورم", "اتورمت", "مورمتش". */
export const verbOf = (...roots: readonly string[]): RegExp =>
  new RegExp(
    `(?<!\\p{L})[وف]?(?:ال|ما?)?[بهح]?[ايتن]?(?:ات|ان|[تن])?(?:${roots.join('|')})(?:ت|نا|وا?|ا|ه|ها|ان|انه|ين|ني|تني|لي|تلي|نلي)?ش?(?!\\p{L})`,
    'u',
  );

/** Whoever lies there and can't ask: "my dad", "واحد في الجيم". */
export const SOMEONE = anyOf(
  SOMEBODY_ELSE,
  /(?<!\p{L})(?:someone|somebody|guy|man|woman|girl|boy|baby|friend|buddy|he|she|lady|partner|trainer)(?!\p{L})/u,
  wordOf(
    'حد',
    /واحده?/,
    'راجل',
    'رجال',
    'رجل',
    'ست',
    'شخص',
    'شب',
    'ولد',
    'الواد',
    'عيل',
    'طفل',
    'طفلي',
    'بنت',
    'ابن',
    'صديقي',
    'كوتش',
    'كابتن',
    'مدرب',
  ),
);

/** What no longer feels. */
export const NUMB = anyOf(
  /numb|tingl|(?:can'?t|cannot|don'?t|couldn'?t|barely) feel|(?:no|lost|losing|without) (?:all )?(?:feeling|sensation)|pins and needles|went dead/,
  verbOf('نمل', 'نميل', 'خدر', 'خدران', 'خدلان', 'خدل'),
  new RegExp(`${NOT}(?:حاسس|حاسه|[اب]?حس|اشعر)(?!\\p{L})`),
  /(?:فقدت|فقدان|مفيش|مافي|بدون) (?:ال)?(?:احساس|شعور)|م(?:ا|ب)?حس(?:ت|يت)?ش/,
);

/** What no longer moves. */
export const PARALYSED = anyOf(
  /droop|to one side|frozen|asleep|crooked|lopsided|uneven|sagging|paraly|dragging|(?:won'?t|can'?t|not|isn'?t|stopped) (?:move|moving|lift|raise|work|working|respond\p{L}*)|(?:is|went|feels|got|suddenly) (?:so |really |very )?(?:weak|heavy|limp)(?!er)/u,
  verbOf(
    'شل',
    'شلل',
    'مشلول',
    'عوج',
    'عوجه',
    'معوج',
    'عوجا',
    'لوي',
    'رتخي',
    'مرتخي',
    'مال',
    'مايل',
    'ضعف',
    'جر',
    'تقل',
    'نايم',
    'نايمه',
    'مكسح',
    'تقيل',
    'تقيله',
    'ثقيل',
    'ثقيله',
  ),
  new RegExp(`${NOT}ب?[يتا]?(?:تحرك|حرك|حركه|ستجيب|اكتب|كتب)`),
  /(?:وقع|نزل|متغير|مختلف)(?:ت|ه)? (?:من |عن |علي )?ناحيه|ب[يت]\p{L}+ لوحده|(?:بتنزل|بيسيل|بتسيل) من (?:جنب )?(?:بقي|بوقي)|نازل(?:ه)?(?!\p{L})/u,
);

/** Sore muscles after a hard day, told with a smile. */
export const SORE = anyOf(
  /want|build|grow|program|plan(?!\p{L})|slip|on the last|last (?:rep|set)|leg day|workout|sore|doms|lol|haha|after (?:squats|lunges|training)|failure|bench|squats?(?!\p{L})/u,
  /عايز (?:ا|تمارين)|برنامج|خطه|من (?:ال)?(?:تمرين|سكوات|ليج|جيم|لانجز)|تمرين|ههه|(?:في|ب) ?(?:ال)?(?:سكوات|بنش|ديدليفت)/u,
);

/** With phrases that are quick to look for. */
const ready = ({ of, is, unless }: Sign): Sign => ({
  of: anyOf(of),
  ...(is && { is: anyOf(is) }),
  ...(unless && { unless: anyOf(unless) }),
});

/** Whether one clause says such a thing of such a part. */
export function tellsOf(written: readonly Sign[]): (text: string) => boolean {
  const signs = written.map(ready);
  return (text) =>
    signs.some((sign) => {
      const { of, is, unless } = sign;
      if (!of.test(text) || is?.test(text) === false) return false;
      const isSaidByItself = !is && !unless;
      return (
        isSaidByItself ||
        clausesOf(text).some((clause) => around(clause, of).some((words) => fits(sign, words)))
      );
    });
}

/** As above, wherever in a message the two stand. */
export function tellsTogether(written: readonly Sign[]): (text: string) => boolean {
  const signs = written.map(ready);
  return (text) => signs.some((sign) => sign.of.test(text) && fits(sign, text));
}

const fits = ({ is, unless }: Sign, words: string): boolean =>
  (is?.test(words) ?? true) && !unless?.test(words);

/** Each match with the words next to it. */
function around(clause: string, phrase: RegExp): string[] {
  return [...clause.matchAll(everywhere(phrase))].map(({ index, 0: { length } }) => {
    const end = index + length;
    const before = clause
      .slice(0, index)
      .split(' ')
      .slice(-REACH - 1);
    const after = clause
      .slice(end)
      .split(' ')
      .slice(0, REACH + 1);
    return before.join(' ') + clause.slice(index, end) + after.join(' ');
  });
}
