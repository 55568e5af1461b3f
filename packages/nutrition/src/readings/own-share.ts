import { MEAL_TEXT_NUMBER_WORDS, PART_WORDS } from '../search/amount-words';
import { isArabicWord } from '../search/normalize-food-search';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { typedAmount } from '../search/typed-amount';

/** What somebody ate of a meal that others ate of too, and the text without the words that say so. */
export type OwnShare = {
  readonly text: string;
  readonly share: number;
  /** Of what came whole or in an amount for all at the table. Of rice or soup everybody had a plate of their own. */
  readonly ofTable: number;
};

/** Who else may have eaten; Arabic adds letters that tell whose they are. */
export const FAMILY =
  '(?:صاح|صحب|زميل|اخو|اخت|اخي|مرات|زوج|جوز|بنت|ابن|امي|ماما|بابا|ابو|العيال|عيال|ولاد|خطيب|خال|عمي|جد|تيت|حما|صديق|رفيق|جماع)';
const FAMILY_IN_LATIN = 'so7ab|as7ab|sa7b|akhoy|a5oy|okhty|o5ty|merat|gooz|gozy|mama|baba|el ?3eyal';
export const COMPANY =
  'friends?|wife|husband|partner|brothers?|sisters?|mum|mom|dad|sons?|daughters?|kids?|cousins?|colleagues?|roommates?|people';
const PARTS = 'نصه|نصها|نصهم|ربعه|ربعها|تلته|تلتها';

/** "نص بالنص" */
const HALF_EACH = / (?:\S*قسم\S* )?(?:نصف? )?(?:بالنصف?|مناصفه)(?= |$)/;

/** "قسمتها", "اتقاسمناها", "تشاركتها", "مشاركة" */
const SHARE = '(?:قا?سم|شارك)';

/** Each with the share that its groups tell. */
const SHARED: readonly (readonly [RegExp, (groups: readonly string[]) => number])[] = [
  [new RegExp(` بيني وبين ${FAMILY}\\S*(?= |$)`), () => 0.5],
  [new RegExp(` (?:ليا|لي) ول${FAMILY}\\S*(?= |$)`), () => 0.5],
  // "قسمناها أنا وصاحبي"
  [
    new RegExp(`(?:(?<=قسم.*) | \\S*علي(?:ا|نا) )انا و${FAMILY}\\S*((?: و${FAMILY}\\S*)*)(?= |$)`),
    ([others]) => 1 / withMe(others),
  ],
  [
    / (?:\S*قسم\S*|بين)(?: علي| بين)?(?:نا)? (\S+)(?: مننا| افراد| اشخاص| انفار)?$/,
    ([count]) => 1 / numberOf(count),
  ],
  // "قسمت البيتزا مع صاحبي"
  [new RegExp(`(?<=^ \\S*${SHARE}\\S*(?: .*)?) (?:مع |انا و)${FAMILY}\\S*(?= |$)`), () => 0.5],
  // "كنافة قسمتها مع زوجي"
  [
    new RegExp(
      ` (?:و|ف|ب)?\\S*${SHARE}\\S*(?:ها|ه|هم|نا) (?:مع |انا و|علي(?:ا|نا) انا و)${FAMILY}\\S*(?= |$)`,
    ),
    () => 0.5,
  ],
  // "About half of what I'd normally have"
  [
    / (?:about )?(half|a quarter|a third) (?:of )?(?:what i (?:d )?(?:normally|usually) \w+|(?:my|the) (?:usual|normal) (?:portion|amount|plate))$/,
    ([part]) => partOf(part ?? ''),
  ],
  [
    / (نصف?|ربع|ثلث|تلت) (?:ال)?(?:كميه|حصه|طبق) (?:اللي |الي )?(?:\S*(?:باكلها?|باكله|باخدها?)(?: عاده| دايما)?|(?:ال)?(?:معتاده?|عاديه?))$/,
    ([part = '']) => partOf(part),
  ],
  // "Didn't finish it"
  [/^ (?:i )?(?:did|could)(?:n t| not) finish (?:it|them|it all|all of it)$/, () => 0.5],
  [/^ (?:بس |و)?(?:ما|مو|مش) ?(?:كمل|خلص)\S*(?:ه|ها|هم|هاش|هوش)$/, () => 0.5],
  // "m3 sa7by 2smnaha"
  [new RegExp(` (?:m3|ma3a?|w|ana w) (?:${FAMILY_IN_LATIN})\\S* \\S*2\\w?sm\\S*$`), () => 0.5],
  // "One for me and one for my son"
  [/ واحده? (?:ليا|لي) وواحده? ل\S+(?= |$)/, () => 0.5],
  // "I took a little of everything"
  [/^ (?:و)?ا?(?:خدت|خذت|كلت) من كل\S* (?:شويه|حته)$/, () => 0.5],
  [HALF_EACH, () => 0.5],
  [new RegExp(` (?:و|ف)?(?:اكلت|كلت|خدت|شربت|خلصت) (${PARTS})(?= |$)`), ([part = '']) => partOf(part)],
  [
    new RegExp(` (?:و|ف)?(?:سبت|سابت|سيبت|تركت|خليت|فضل) (${PARTS})(?= |$)`),
    ([part = '']) => 1 - partOf(part),
  ],
  [
    new RegExp(` (?:i )?(?:shared|split)(?: it)? with (?:my |a |the )?(?:(\\S+) )?(?:${COMPANY})$`),
    ([count]) => 1 / (1 + numberOf(count)),
  ],
  [/ (?:i )?(?:shared|split)(?: it)? with (?:my |a |the )?\S+$/, () => 0.5],
  // "I shared a large pizza with two friends"
  [
    new RegExp(`(?<=^ (?:(?:i|we) )?(?:shared|split) .*) with (?:my |a |the )?(?:(\\S+) )?(?:${COMPANY})$`),
    ([count]) => 1 / (1 + numberOf(count)),
  ],
  [/^ (?:only |just |about )*(half|a quarter|a third) of it$/, ([part]) => partOf(part ?? '')],
  [/ (?:i |but |and )*(?:ate|had|finished) (?:most|nearly all)(?: of (?:it|them))?$/, () => 0.75],
  [/ (?:shared|split)?(?: it)? ?between (\S+)(?: of us| people)?$/, ([count]) => 1 / numberOf(count)],
  [
    / (?:i |but |and |only )*(?:ate|had|finished) (?:only |about )?(half|a quarter|a third)(?: of it)?$/,
    ([part]) => partOf(part ?? ''),
  ],
  [
    / (?:i |but |and )*left (?:only |about )?(half|a quarter|a third)(?: of it)?$/,
    ([part]) => 1 - partOf(part ?? ''),
  ],
  // "I gave half to my son"
  [
    / (?:i |but |and )*gave (half|a quarter|a third)(?: of (?:it|them))? to .+$/,
    ([part]) => 1 - partOf(part ?? ''),
  ],
  [new RegExp(` (?:و|ف|بس )?ا?(?:ديت|عطيت) (${PARTS}) ل\\S+$`), ([part = '']) => 1 - partOf(part)],
  // "A kilo of strawberries over two days"
  [/ (?:over|across) (\S+) (?:days|meals)$/, ([count]) => 1 / numberOf(count)],
  [/ (?:\S*قسوم\S* )?(?:ع|علي) (?:يومين|وجبتين|مرتين)$/, () => 0.5],
  [/ (?:\S*قسوم\S* )?(?:ع|علي) (\S+) (?:ايام|وجبات|مرات)$/, ([count]) => 1 / numberOf(count)],
];
/** Each with how many its groups tell that there were. */
const AT_TABLE: readonly (readonly [RegExp, (groups: readonly (string | undefined)[]) => number])[] = [
  // "A kilo of kebab for four"
  [
    / ل(اتنين|اثنين|تلاته|ثلاثه|اربعه|خمسه|سته|[2-6])(?: افراد| اشخاص| انفار)?$/,
    ([count]) => numberOf(count),
  ],
  [/ ل(?:شخصين|فردين|نفرين)$/, () => 2],
  [/ for (two|three|four|five|six|[2-6])(?: of us| people| persons)?$/, ([count]) => numberOf(count)],
  // "كيلو برتقال على تلاتة"
  [
    /(?<=(?:كيلو|كامله?|صينيه) .*|كامله?) (?:ع|علي) (اتنين|اثنين|تلاته|ثلاثه|اربعه|خمسه|سته|[2-6])(?=$| و)/,
    ([count]) => numberOf(count),
  ],
  // "We were 4"
  [/ (?:و)?(?:احنا|كنا) (\S+)(?: افراد| اشخاص| انفار)?$/, ([count]) => numberOf(count)],
  [/ (?:و)?(?:احنا|كنا) (\d)(?= و)/, ([count]) => numberOf(count)],
  [/ (?:we|there) were (\S+)(?: of us| people)?$/, ([count]) => numberOf(count)],
  // "انا والعيال ٥"
  [/ انا وال(?:عيال|ولاد|اولاد|شباب|جماعه|عيله) (\d)$/, ([count]) => numberOf(count)],
  // "أنا وصاحبي"
  [new RegExp(` انا و${FAMILY}\\S*((?: و${FAMILY}\\S*)*)(?= |$)`), ([others]) => withMe(others)],
  // "Ana w so7aby", "ana w 3 so7abi"
  [
    new RegExp(` ana (?:w|we|wi) (?:(\\d) )?(?:${FAMILY_IN_LATIN})\\S*(?= |$)`),
    ([count]) => 1 + numberOf(count),
  ],
];
/** "Half a kilo …, that is a quarter for me" */
const FOR_ME =
  /^(?:\S+ )?(?:كيلو|علبه|طبق|صينيه) (.*?)(?: انا و\S+)? (?:يعني )?((?:نص|ربع|تلت|\d+) \S+) (?:ليا|لي|نصيبي)$/;
/** "A pot of …, of which I ate 10" */
const OF_WHICH =
  /^(?:(?:(?:نصف?|ربع|\d+) )?(?:حله|صينيه|طاسه|علبه|طبق|كيلو|كيس|بوكس|كرتونه) )?(.*?)(?: \d+ (?:حبات|قطع|حته|حتت))? (?:و|ف)?(?:اكلت|كلت|خدت|شربت) من(?:ه|ها|هم) (?:حوالي |بس )?(.+?)((?: مع | و).*)?$/;

/** The parts of a meal between its commas, each with the share of it. */
export function ownShares(text: string): readonly OwnShare[] {
  let parts: readonly OwnShare[] = [];
  for (const part of withoutLeftovers(text).split(BETWEEN_FOODS).map(partFirst).map(ownShare)) {
    // "Pizza and fries, shared with my wife"
    const isOfAll = part.text.trim() === '' && part.share * part.ofTable < 1;
    parts = isOfAll
      ? parts.map(({ text, share, ofTable }) => ({
          text: text.replace(NOT_ALL, ''),
          share: share * part.share,
          ofTable: ofTable * part.ofTable,
        }))
      : [...parts, part];
  }
  return parts;
}

/** "Fish with chips, left half the chips" */
const LEFTOVER =
  /[,،;.]?\s*(?:و|but |and )?(?:i )?(?:left|سبت|سيبت|تركت|خليت)\s+(?:about )?(half|a quarter|a third|some|most|a few|نص|نصف|ربع|تلت|ثلث|شوية|معظم)\s+(?:of )?(?:the |my |ال)?([^\s,،;]+)(?=\s*(?:[,،;]|$))/i;
const EATEN_OF: Readonly<Record<string, string>> = {
  'a quarter': '3/4',
  ربع: '3/4',
  'a third': '2/3',
  تلت: '2/3',
  ثلث: '2/3',
  most: 'quarter',
  معظم: 'ربع',
};

/** The text with so much of a food as wasn't left on the plate. */
function withoutLeftovers(text: string): string {
  const [said = '', part = '', what = ''] = LEFTOVER.exec(text) ?? [];
  if (!said) return text;
  const eaten = text.replace(said, '');
  const place = eaten.search(
    new RegExp(
      `(?<![^\\s,،و])${what.replace(/\W/g, (sign) => (isArabicWord(sign) ? sign : '.'))}(?![^\\s,،])`,
      'i',
    ),
  );
  const share = EATEN_OF[part.toLowerCase()] ?? (isArabicWord(what) ? 'نص' : 'half');
  // Nothing was told of it before.
  if (place < 0) return text.startsWith(said) ? `${share} ${what}${eaten}` : `${eaten}, ${share} ${what}`;
  if (/fish (?:and|&) $/i.test(eaten.slice(0, place))) return eaten;
  return `${eaten.slice(0, place)}${share} ${eaten.slice(place)}`;
}

/** "I didn't finish the soup, I had half of it" */
const NOT_ALL =
  /^\s*(?:(?:ما|مو|مش) ?(?:كمل|خلص)\S* |(?:i )?(?:did|could)n['’]?t finish (?:the |my |all )*)/i;

const BETWEEN_FOODS = /[،+;\n]|,(?!\d)/;

/** "A tray of basbousa, I ate half of it" */
const OF_A_TRAY = new RegExp(
  `^(صينيه|حله|طاسه) (.*?) (?:و|ف)?(?:اكلت|كلت|خدت)(?: منها)? (${PARTS})(?: و?(?:احنا|كنا) \\S+)?((?: مع | و).*)?$`,
);

/** Half of it is half a tray. */
function partFirst(typed: string): string {
  const [, tray, dish, part = '', more = ''] = OF_A_TRAY.exec(normalizeKeepingDecimals(typed)) ?? [];
  return tray ? `${part.replace(/(?:ها|هم|ه)$/, '')} ${tray} ${dish}${more}` : typed;
}

/** Who ate half a sandwich and left half of it left the other one. */
const OTHER_HALF =
  /( (?:نصف?|half) .*?) (?:و|and )(?:i )?(?:سبت|سيبت|تركت|خليت|left) (?:نصه|نصها|نصهم|half(?: of it)?)$/;

function ownShare(typed: string): OwnShare {
  const whole = ` ${normalizeKeepingDecimals(typed)}`;
  const text = whole.replace(OTHER_HALF, '$1');
  const told = FOR_ME.exec(text.trim()) ?? OF_WHICH.exec(text.trim());
  if (told) {
    const [, dish = '', part = '', more = ''] = told;
    // "A tray of potatoes with chicken, of which I ate a piece of chicken"
    const isNamed = dish.includes(typedAmount(part).rest || part);
    return { text: `${part} ${isNamed ? '' : dish}${more}`, share: 1, ofTable: 1 };
  }
  for (const [form, shareIn] of SHARED) {
    const said = form.exec(text);
    const share = said ? shareIn(said.slice(1)) : 1;
    if (said && share > 0 && share < 1) return { text: allOf(text.replace(form, '')), share, ofTable: 1 };
  }
  for (const [form, countIn] of AT_TABLE) {
    const said = form.exec(text);
    const count = said ? countIn(said.slice(1)) : 1;
    if (count > 1) return { text: allOf(text.replace(form, '')), share: 1, ofTable: 1 / count };
  }
  return { text: text === whole ? typed : text, share: 1, ofTable: 1 };
}

/** What the shares are of. */
const allOf = (text: string): string =>
  text.replace(HALF_EACH, '').replace(WHO_SHARED, '').replace(A_WHOLE, '$1 كامله');

/** "I shared a pizza" */
const WHO_SHARED = /^ (?:(?:i|we) )?(?:shared|split)(?= an? )/;

/** Who shares a chicken or a pizza had a whole one. */
const A_WHOLE = new RegExp(
  `^( (?:\\S*${SHARE}\\S* )?(?:ال)?(?:فرخه|دجاجه|بيتزا))(?= |$)(?! (?:كامل|كبير|وسط|صغير))`,
);

/** "أنا وصاحبي وأخويا" are three. */
const withMe = (others = ''): number => 1 + others.split(' و').length;

function numberOf(word = ''): number {
  const plain = word.replace(/^ال/, '');
  return (
    Number(plain) ||
    (MEAL_TEXT_NUMBER_WORDS.get(plain) ?? MEAL_TEXT_NUMBER_WORDS.get(plain.replace(/ه$/, '')) ?? 1)
  );
}

const partOf = (part: string): number =>
  PART_WORDS.get(part.replace(/^a /, '')) ?? PART_WORDS.get(part.replace(/(?:ه|ها|هم)$/, '')) ?? 1;
