import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { everywhere } from '../phrases';
import { remembering } from '../remembering';

/** For what of a wish alone it is meant: "only on Mondays", "في العشا بس", "for isolation". */
export type Limit = {
  readonly kind: 'days' | 'meal' | 'hour' | 'lifts';
  readonly text: string;
  readonly start: number;
};

const DAY = `(?:${ANY_WEEKDAY.source})s?`;
const KINDS: Readonly<Record<Limit['kind'], string>> = {
  days: `${DAY}(?:(?: ?,| and| or|، ?| و| او)? ?(?:on |يوم )?${DAY})*|weekends?|weekdays?|weeknights?|workdays?|(?:\\p{L}+ )?days(?! (?:a|per) )|(?:leg|chest|back|arm|push|pull|rest|training|gym) day|(?:ال)?(?:ويك ?اند|ويكند)|(?:وسط|نص) (?:ال)?اسبوع|(?:يوم|ايام) (?:ال)?(?:راحه|تمرين|رجل|صدر|ضهر|ظهر|كتف|دراع|شغل|دوام|عطله|اجازه)`,
  meal: 'breakfasts?|lunch(?:es)?|dinners?|suppers?|iftar|suhoor|snacks?|(?:ال)?(?:فطار|فطور|غدا|غداء|عشا|عشاء|سحور|سناك)',
  hour: 'mornings?|evenings?|nights?|afternoons?|(?:ال)?(?:صبح|صباح|عصر|مغرب|مساء?|ليل)|بليل|بالليل',
  lifts:
    '(?:isolation|compounds?|(?:big|small|heavy|main) (?:lifts|exercises|ones|moves))(?: (?:lifts|exercises|moves))?|(?:ال)?(?:تمارين |حركات )?(?:ال)?(?:عزل|معزوله|مركبه|تقيله|ثقيله)',
};
const NAMED = Object.entries(KINDS).map(([kind, words]) => `(?<${kind}>${words})`);

const ONLY = 'only|just|except|apart from|other than|but not|not|بس|فقط|غير|الا|(?:ما ?)?عدا|سوي|باستثناء|مش';
const AT =
  '(?:on|at|in|for|with|during)(?: (?:my|the))?|every|في|ف|علي|ع|من|كل|(?:يوم|ايام)(?= (?!راحه|شغل|تمرين))';
const LIMIT = new RegExp(
  `(?<!\\p{L})(?:(?:but|بس|لكن) )?(?:(?:(?:${ONLY}) )+(?:(?:${AT}) )*|(?:(?:${AT}) )+|(?=(?:يوم|ايام) )|(?:لل|بال))(?:${NAMED.join('|')})(?: (?:only|alone|بس|فقط))?(?!\\p{L})`,
  'u',
);

/** Most texts hold nothing of the kind, and the whole phrase takes long to look for. */
const MAY_LIMIT =
  /day|week|night|morning|evening|afternoon|lunch|dinner|supper|breakfast|iftar|suhoor|snack|isolat|compound|lifts|exercises|ones|moves|(?<![a-z])(?:mon|tue|wed|thu|fri|sat|sun)|يوم|ايام|اسبوع|ويك|حد|نين|تلات|ثلاث|اربع|خميس|جمع|سب[تث]|فطار|فطور|غدا|عشا|سحور|سناك|صب[اح]|عصر|مغرب|مسا|ليل|عزل|معزول|مركب|قيل/;

export const limitsIn = remembering((text): readonly Limit[] => (MAY_LIMIT.test(text) ? allIn(text) : []));
const allIn = (text: string): readonly Limit[] =>
  [...text.matchAll(everywhere(LIMIT))].flatMap(({ 0: said, index, groups = {} }) => {
    const kind = (Object.keys(KINDS) as Limit['kind'][]).find((each) => groups[each] !== undefined);
    return kind ? [{ kind, text: said, start: index }] : [];
  });

/** Nothing else is said: it belongs to the wish before it, and is none itself. */
export function isLimit(text: string): boolean {
  const [limit] = limitsIn(text);
  // "Sunday and Tuesday only": whoever names several days tells when they train.
  return limit?.text === text && (EXCEPTS.test(text) || !SEVERAL_DAYS.test(text));
}
const EXCEPTS = /^(?:except|apart from|other than|غير|الا|(?:ما ?)?عدا|سوي|باستثناء)(?!\p{L})/u;
const SEVERAL_DAYS = new RegExp(`(?:${ANY_WEEKDAY.source}).*(?:${ANY_WEEKDAY.source})`, 'u');
