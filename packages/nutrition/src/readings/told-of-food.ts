import { isArabicWord } from '../search/normalize-food-search';
import { bareOf, type Word } from './joints';
import { PEOPLE, SHARED } from './spoken-words';

/** What a word tells of food that stood there. */
export type Role =
  | 'ate'
  | 'finished'
  | 'left'
  | 'not'
  | 'hardly'
  | 'except'
  | 'me'
  | 'others'
  | 'it'
  | 'last'
  | 'rest'
  | 'all'
  | 'the'
  | 'for'
  | 'later'
  | 'tonight'
  | 'more';

const formOf = (words: string): RegExp =>
  new RegExp(`^(?:${words.trim().replaceAll('*', '\\S*').replace(/\s+/g, '|')})$`);
const rolesBy = (table: Partial<Record<Role, string>>) =>
  Object.entries(table).map(([role, words]) => [role as Role, formOf(words)] as const);

const ENGLISH = rolesBy({
  ate: 'ate eat eaten eating had have having drank drink touch touched took managed manage tried',
  finished: 'finish finished',
  left: `left froze threw binned spilled spilt dropped saved kept gave skipped ditched returned wasted stole nicked pinched
    swiped put went fell minus picked`,
  not: 'didn couldn never not wasn',
  hardly: 'barely hardly',
  except: 'except excluding',
  me: 'i me',
  others: `${PEOPLE} he she they dog cat toddler baby boss`,
  it: 'it them which',
  last: 'last second third final other',
  rest: 'rest remainder',
  all: 'all whole everything entire',
  the: 'the my his her our',
  for: 'to for',
  later: 'tomorrow later bin fridge freezer',
  tonight: 'tonight night lunch dinner evening',
});

const ARABIC = rolesBy({
  left: 'ناقص*',
  except: 'غير الا سوي',
  not: 'مش مو ما',
  me: 'انا ليا ليه لي',
  others: `${PEOPLE} هو هي هم قطه كلب`,
  it: 'منه منها منهم',
  last: 'تاني تانيه ثاني ثانيه تالت تالته اخير اخيره اخرانيه',
  rest: 'باقي',
  all: 'كل كله كلها كلهم',
  later: 'بكره تلاجه ثلاجه زباله شنطه',
  tonight: 'بالليل ليل عشا',
});

export const roleOf = (text: string): Role | undefined => {
  const bare = bareOf(text);
  const roles = isArabicWord(text) ? ARABIC : ENGLISH;
  return roles.find(([, form]) => form.test(text) || form.test(bare))?.[0];
};

/** What somebody did, or didn't, and with what: "مكملتهاش". */
export const DEED =
  /^(م|ما)?(?:(اكلت|كلت|كليت|شربت|خدت|اخدت|اخذت|لمست|دقت|اكل|كل(?!ه)|خد|اخد|شرب|اكلوا|اكلو|كلوا|كلو|خدوا|خدو|شربوا|شربو)|(خلصت|كملت|خلصوا|خلصو|كملوا|كملو|خلص|كمل|اخلص|اكمل)|(سبت|سابت|سيبت|تركت|خليت|رميت|كبيت|دلقت|رجعت|اديت|عطيت|اعطيت|فضلت?|حفظت|خزنت|علبت|وقعت?|قعت?|خطفت?|حطيت)|قدرت|عرفت)(ه|ها|هم|و|هو)?(ش)?$/;
export const BEGINNING = /^(?:threw|binned|saved|kept|gave|minus)$/;
export const GONE = /^(?:went|fell)$/;
export const FIRST_DEED = /^(?:ا?كلت|شربت|سبت)/;

/** What other rules judge: what was made or bought, shared, or had once more. */
export const OTHERWISE =
  /^(?:ordered|made|bought|cooked|shared?|split|halved|swapped|instead|طلبت|عملت|جبت|اشتريت|زودت|قسم\S*|اتقسم\S*)$/;

export function deedIn(text: string): readonly Role[] | undefined {
  const [deed, no, ate, finished, left, whose, not] = DEED.exec(text) ?? [];
  const told: Partial<Record<Role, unknown>> = { ate, finished, left, it: whose, not: no && not };
  return deed === undefined ? undefined : (Object.keys(told) as Role[]).filter((role) => told[role]);
}

/** "Half a bowl more", "the same again" */
export const MORE = /^(?:more|another|again|same|extra|كمان)$/;

const OF_HOW_MUCH: ReadonlySet<Role> = new Set(['left', 'not', 'hardly', 'except', 'last', 'rest', 'later']);
const TOGETHER = formOf(SHARED.replaceAll('|', ' '));
/** What an amount is compared with. */
const AS_MUCH_AS =
  /^(?:كتير|كثير|ضعف|نفس|قد|بحجم|حجم|double|twice|triple|lots?|loads|tons|plenty|sized?|palm|fist)$/;

/** How much it was they leave open. */
const VAGUE =
  /^(?:some|several|bits|leftovers?|snacked|nibbled|nibbles|crusts|picked|grazed|بعض|نصيب|متفرقه|فضله|بواقي|بقايا|نقنقت|نقنقنا|كميه)$/;
export const isVague = (text: string): boolean => VAGUE.test(text);

/** "مبحبوش", "معجبنيش" */
const DENIED = /^م\S{3,}ش$/;

/** Whether a word tells by itself that there was more or less of a food than was told. */
const tellsHowMuch = (text: string): boolean =>
  TOGETHER.test(text) ||
  AS_MUCH_AS.test(text) ||
  isVague(text) ||
  DENIED.test(text) ||
  MORE.test(text) ||
  // "زي ما" is "as".
  [text === 'ما' ? undefined : roleOf(text), ...(deedIn(text) ?? [])].some(
    (role) => role !== undefined && OF_HOW_MUCH.has(role),
  );

export const isOfOthers = (text: string): boolean => roleOf(text) === 'others';

/** "لصاحبي" */
const isForOthers = (text: string): boolean =>
  /^لل?(?=...)/.test(text) && isOfOthers(text.replace(/^لل?/, ''));

/**
 * Words that tell how much of a food somebody had, or who else had some, are gone once a rule has made use of them. Where
 * one of them is left over, the amount that was read may be wrong in whatever way, and the user is asked to check it.
 */
export const isOfAmounts = ({ text }: { readonly text: string }): boolean =>
  tellsHowMuch(text) || isForOthers(text);

/** "Couldn't sleep" and "ما لحقتش اطبخ" tell of no food that was left. */
export function isOfAnotherDeed(words: readonly Word[], at: number): boolean {
  const next = words.slice(at + 1).find(({ text }) => text !== 't')?.text;
  return (
    roleOf(words[at]?.text ?? '') === 'not' &&
    next !== undefined &&
    /[a-z]{3}|ت(?:ش)?$/.test(next) &&
    roleOf(next) === undefined &&
    deedIn(next) === undefined
  );
}

/** The places of those that were lost when others said the same in plainer words. */
export const lostBetween = (
  words: readonly Word[],
  plainer: readonly Word[],
  isTelling: (word: Word) => boolean = isOfAmounts,
): readonly number[] => {
  const isKept = ({ place }: Word) =>
    plainer.some((word) => word.place <= place && place <= (word.until ?? word.place));
  return words === plainer
    ? []
    : words.filter((word) => isTelling(word) && !isKept(word)).map(({ place }) => place);
};
