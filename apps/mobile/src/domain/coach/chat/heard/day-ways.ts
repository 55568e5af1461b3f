import { shiftDate } from '@velmo/contracts';
import { nextWeekday } from '../../notices/notice-days';
import { ANY_WEEKDAY, daysIn } from '../actions/weekday-requests';
import { anyOf, everywhere } from '../phrases';
import { remembering } from '../remembering';
import type { Directions } from './directions';

/** What the words around a day say of it. The first kind that fits a place counts. */
const CUES = {
  /** "Change my days: Monday and Friday", "ابدل ايام التمرين اتنين واربع": those that come are the new ones. */
  renews:
    '(?:change|switch|move|swap|shift|replace) (?:(?:my|the|our|training|workout|gym|lifting) )+days|[اتن]?(?:غير|بدل|حول|نقل|ستبدل)(?:ي|لي|يلي)? (?:(?:ال)ايام|(?:ايام|مواعيد)ي|(?:ايام|مواعيد) (?:ال)?(?:تمرين|تمارين|جيم|نادي|رياضه|تدريب)\\p{L}*)',
  /** "Friday instead of Monday": what comes next goes, and what stands before comes. */
  gives:
    'instead of|rather than|in (?:place|lieu) of|over|than|(?:اك[تث]ر|احسن|افضل|اريح|انسب) من|(?:في )?مكان|بدل|بدال|بدلا (?:من|عن)|عوضا? عن|(?<=(?:افضل|احب|بحب|بفضل) .*)(?:عن|علي)',
  /** "Friday in its place." */
  takes: 'instead|in (?:its|that) place|(?:مكان|بدال|بدل)(?:ه|ها)|بدلا (?:منه|منها|عنه|عنها)|عوضا عن(?:ه|ها)',
  /** "But on Monday" after what can't be. "غير" is also "change". */
  excepts:
    'except|but (?:on|for)|other than|unless|apart from|(?:any|every)(?: ?day)? but|الا|غير|(?:ما ?)?عدا|سوي|باستثناء',
  /** "Thursday, make it Saturday." */
  turns:
    '(?:move|make|change|switch|shift|do|put) (?:it|that|this)(?! up)(?: (?:one|day|workout|session))?(?: to)?|(?:[اتن]?(?:نقل|حول|غير|بدل|جعل)|خلي?|حط|اجل)(?:ه|ها|هولي|هالي)',
  moves:
    'push (?:it|this|that|(?:my |the |todays? )*(?:workout|session|training|today)?)(?= (?:to|back|until|till))|move|moving|postpone|delay|shift|swap|switch|change|replace|[اتن]?(?:نقل|حول|غير|بدل|ستبدل)(?:ي|لي|يلي)?|نقل|تغيير|تبديل|[اتن]?ا?اجل(?:ي|لي|يلي)?(?= (?:ال|لي )?(?:تمرين|تمارين|حصه|يوم))',
  from: 'from|من',
  to: 'to|onto|into|for(?! (?:my|the|our|a) )|with|ل|الي',
  denies:
    "no|not|nothing|never|nor|neither|can'?t|cannot|won'?t|don'?t|doesn'?t|isn'?t|aren'?t|without|skip|drop|remove|cancel|quit|(?:stop|give up) (?:training|working out|lifting|going)(?: on)?|ditch|take (?:off|out)|مش|مو|مب|ما|مهوب|ماني|لا|ولا|ليس|لن|لم|بلاش|بلا|بدون|من غير|[اتن]?بطل\\p{L}*|(?:[اتن]|ا?ن)?(?:شيل|لغي?|حذف|كنسل|تخطي)\\p{L}*|شل|م\\p{L}{2,}ش",
  /** Said of a day, most often after it. */
  isTaken:
    "i'?m (?:with|at)(?! (?:the )?gym)|(?:is|are|comes?|visits?) (?:here|over|round)|" +
    '(?:stays?|remains?|(?:has|have|needs?) to (?:be|stay|remain)|must (?:be|stay|remain)|kept) free|(?:[يت](?:فضل|بقي|ظل|كون|ضل)) (?:فاضيه?|فارغه?)|off|out|rest|busy|closed|shut|impossible|taken|(?<!days |days? (?:do(?:es)?|wo)n.?t )work(?:ing)?(?! ?outs?)|on call|shifts?|nights|(?:i )?have (?:a )?(?!time|only|(?:sun|mon|tues|wednes|thurs|fri|satur)day)\\p{L}+|away|travell?ing|(?:family|church) day|for (?:(?:my|the|our) \\p{L}+|church|family|mass|prayers?|school|rest)|(?:ال|لل)?(?:راحه|اجازه|عطله|دوام|دوامي|شغل|شغلي|كنيسه|عيله|عائله|عاءله|اهل|عيال|اولاد|صلاه|مداوم|اداوم|بداوم|بشتغل|اشتغل|ورديه|ورديتي|مناوبه|شيفت|شفت|شفتي)|مشغوله?|مسكره?|مقفوله?|مقفله?|قافله?|مغلقه?|مستحيل|صعب|برا|عندي(?! وقت)|ورايا|مسافره?',
  suits:
    'free|available|works?(?! ?out)|do(?:es)?(?= *(?:$|[,.!]))|suits?|fine|(?<!for )good|ok(?:ay)?|best|better|فاضيه?|متاحه?|[يت]ناسب\\p{L}*|مناسب\\p{L}*|[يت]نفع\\p{L}*|تمام|احسن|افضل لي|ماشي',
  wants:
    "i'?ll go(?= (?:on |this )?(?:mon|tue|wed|thu|fri|sat|sun))|train|training|gym|work ?outs?|lift|put|add|make|leave|prefer|want|wanna|only|just|can|keep|have|bring|give|yes|make (?:(?:it|that|this) )?up|[اهن]ا?عوض\\p{L}*|(?:[اتن]?(?:حط|ضيف|زود|زيد|رجع|خلي|سيب)|اضف|هات|خل)\\p{L}*|زد|ا?تمرن|[هبن]تمرن|اتدرب|العب|تمرين|تماريني|افضل|بفضل|ا?حب|بحب|عا[يو]زه?|ابي|ابغي|بدي|ودي|اريد|اود|ا?قدر|بقدر|[هح]روح|اروح|انزل",
  // "بسهر" is no "but", nor is "soccer" a "so".
  ends: '[,،.:;!؟?\\n]+|(?<!\\p{L})(?:(?:but|so|then|because|cause|cuz|لكن|عشان|علشان|لان\\p{L}*)(?!\\p{L})|بس(?!\\p{L}| *(?:$|[،,.]|لل))|ف(?=خلي|حط|انقل))',
} as const;
type Cue = keyof typeof CUES;

/** Days that are named from today on, after those of the week. */
const NEAR_DAYS: readonly RegExp[] = [
  /(?<!\p{L})(?:today|tonights?|(?:ال|ا)نهارد[هاي]|(?:ال)?يوم(?= (?:ما|مش|مو|مب|عندي|مشغول|تعبان))|اليوم|الليله)(?!\p{L})/u,
  /(?<!\p{L})(?<!(?:day after|بعد) )(?:tomorrows?|tomorow|tmrw?|2morrow|[ول]?(?:بكره|بكرا|باجر|باكر|غدا|الغد))(?!\p{L})/u,
  /(?<!\p{L})(?:(?:the )?day after(?: tomorrow)?|[ول]?بعد (?:بكره|بكرا|باجر|الغد|غد)|و?بعد(?:ه|ها|يه))(?!\p{L})/u,
];
/** In how many days the first of them is; undefined where none is named. */
export const nearDayIn = (text: string): number | undefined =>
  [0, 1, 2].find((ahead) => NEAR_DAYS[ahead]?.test(text));
export const namesTomorrow = (text: string): boolean => NEAR_DAYS[1]?.test(text) === true;

/** "Today back, tomorrow legs": what is said of today. */
export function saidOfToday(text: string): string {
  const days = text.split(AT_ANOTHER_DAY);
  const isNamedFirst = nearDayIn(days.at(-1)?.split(' ').slice(0, 2).join(' ') ?? '') !== undefined;
  const [today, ...others] = days.filter((each) => !namesTomorrow(each));
  return days.length === 2 && isNamedFirst && today && others.length === 0 ? today : text;
}
const AT_ANOTHER_DAY =
  /(?<=(?<!\p{L})و?(?:today|tonight|tomorrow|(?:ال|ا)نهارد[هاي]|اليوم|بكر[هاي]|باجر|باكر|غدا)(?!\p{L}).* \p{L}+)[,،]? (?=(?:and |و)?(?:today|tonight|tomorrow|(?:ال|ا)نهارد[هاي]|اليوم|بكر[هاي]|باجر|باكر|غدا) \p{L})/u;
const TODAY = 7;
/** "جمعه" alone is also "a gathering". */
const daysCalled = (said: string): readonly number[] => daysIn(`يوم ${said}`);
export const daysNamedIn = (text: string): readonly number[] => [
  ...daysCalled(text),
  ...NEAR_DAYS.flatMap((phrase, ahead) => (phrase.test(text) ? [TODAY + ahead] : [])),
];

const NEAR_DAY = anyOf(...NEAR_DAYS).source;
const JOINS_DAYS = '(?:and|or|nor|n|to|till|until|through|thru|ولا|او|و|ل|الي|لحد|[-–&/+,،])';
const KINDS = Object.keys(CUES) as Cue[];
const EACH = anyOf(
  `(?<days>(?:${NEAR_DAY})(?: *(?:and|or|nor|ولا|او|و)+ *(?:${NEAR_DAY}))*|(?:${ANY_WEEKDAY.source})(?:(?: *${JOINS_DAYS})* *(?:on |يوم )?(?:${ANY_WEEKDAY.source}))*)`,
  ...KINDS.map((kind) =>
    kind === 'ends' ? `(?<ends>${CUES.ends})` : `(?<${kind}>(?<!\\p{L})و?(?:${CUES[kind]})(?!\\p{L}))`,
  ),
);
const INTO = / (?:to|into|with|for|ل|الي) (?:يوم )?| (?=لل|بال|ال)/;
const INTO_OR_AND = / (?:to|into|with|for|and|ل|الي) (?:يوم )?| ويوم | (?=لل|بال|وال)/;
const SWAPS = /swap|switch|تبديل/;
const SWAP_OR_INSTEAD = /^و?بدل$/;
const AS_TARGET = /^و?(?:لل|بال|ل(?=بكر|باجر|باكر|غدا|بعد ))/;
const CHANGES = /غير/;
const KEEPS = /keep|leave|خل|سيب/;
const FREE = /free|فاضي/;
const TRAINS = /train(?!ing)|work ?out(?!s)|lift|تمرن|تدرب|العب/;
/** The last of several days. */
const ONE_MORE = new RegExp(
  `(?<=(?:${ANY_WEEKDAY.source}).*)(?:[ ,،]|and )+(?:on |يوم )?(?:${ANY_WEEKDAY.source})$`,
  'u',
);

const ONE_APART = new RegExp(`[،,] *(?:on |يوم )?(?:${ANY_WEEKDAY.source})$`, 'u');
const IS_REST = /^(?:و?(?:ال|لل)?(?:راحه|اجازه)|off|rest|out)$/;

type Way = keyof Directions<number>;
type Named = { said: string; way: Way | undefined };

/** What has been said of the days so far. */
class Hearing {
  readonly all: Named[] = [];
  isExchange = false;
  /** "Move it to tomorrow": from whichever day it is on. */
  isPutOff = false;
  /** What was said since the last day, and holds for the next one. */
  private next: Way | undefined;
  private isMoved = false;
  /** "غير يوم الراحة": from which day, and to which, may come. */
  private isChanged = false;
  /** "Swap Monday and Wednesday." */
  private isSwapped = false;
  /** The last day of this clause, as long as what comes may still be said of it. */
  private before: Named | undefined;
  /** "Friday doesn't suit me": denied, and not yet known of what. */
  private isDenied = false;
  /** "Keep Friday free." */
  private isKept = false;
  private isTraining = false;

  names(said: string): void {
    const [first = said, last] = this.isMoved ? said.split(this.isSwapped ? INTO_OR_AND : INTO) : [said];
    const isTarget = first === said && AS_TARGET.test(said);
    this.isPutOff ||= this.isMoved && isTarget;
    this.add(first, isTarget ? 'wanted' : this.next);
    if (last) {
      this.add(last, 'wanted');
      this.isExchange = true;
    }
    [this.next, this.isDenied] = [undefined, false];
  }

  endsClause(): void {
    if (this.isDenied) this.tellsOfLast('unwanted');
    [this.next, this.before, this.isDenied, this.isMoved] = [undefined, undefined, false, false];
    this.isTraining = false;
  }

  /** Whether a day comes right after it tells of which one it is said. */
  cue(kind: Exclude<Cue, 'ends'>, said: string, isBeforeDay: boolean): void {
    switch (kind) {
      case 'renews':
        [this.next, this.isChanged, this.isMoved] = [this.isDenied ? 'unwanted' : 'wanted', true, false];
        return;
      case 'gives':
        this.tellsOfLast('wanted');
        [this.next, this.isExchange] = ['unwanted', true];
        // "بدل الجمعة بالسبت": with no day before it, it is the verb.
        this.isMoved ||= this.before === undefined && SWAP_OR_INSTEAD.test(said);
        return;
      case 'takes':
        if (isBeforeDay) this.next = 'wanted';
        else this.tellsOfLast('wanted');
        this.isExchange = true;
        return;
      case 'turns':
        if (!isBeforeDay) return;
        this.givesUpLast();
        [this.next, this.isPutOff] = ['wanted', true];
        return;
      case 'moves':
        [this.next, this.isMoved, this.isSwapped] = ['unwanted', true, SWAPS.test(said)];
        return;
      case 'from':
        this.isMoved ||= this.isChanged && isBeforeDay;
        if (this.isMoved) this.next = 'unwanted';
        return;
      case 'to':
        if (!this.isMoved) return;
        [this.next, this.isExchange] = ['wanted', this.before !== undefined];
        this.isPutOff ||= isBeforeDay;
        return;
      case 'excepts': {
        const isLeft = this.next === 'unwanted' || this.isDenied;
        // "Change the days: Saturday and Monday."
        if (!isLeft && !isBeforeDay && CHANGES.test(said)) {
          this.isChanged = true;
          return;
        }
        this.isMoved = !isLeft && CHANGES.test(said);
        [this.next, this.isDenied] = [isLeft ? 'wanted' : 'unwanted', false];
        return;
      }
      case 'denies':
        [this.next, this.isDenied] = ['unwanted', true];
        return;
      case 'isTaken':
        this.judges(this.isDenied, isBeforeDay, !IS_REST.test(said));
        return;
      case 'suits':
        this.judges(!(this.isKept && FREE.test(said)) !== this.isDenied, isBeforeDay);
        return;
      case 'wants':
        this.isKept = KEEPS.test(said);
        this.isTraining ||= TRAINS.test(said);
        if (!this.isDenied && !this.isMoved) this.next = 'wanted';
    }
  }

  private judges(isGood: boolean, isBeforeDay: boolean, isBusy = false): void {
    // "Move it to tomorrow, work is killing me."
    if (this.isMoved && this.before?.way === 'wanted') return;
    const way = isGood ? 'wanted' : 'unwanted';
    // "Train on Sunday, Tuesday and Thursday, and Friday off."
    const days = this.before?.said ?? '';
    // "Saturday and Tuesday, Thursday I have class."
    const isApart = isBusy && ONE_APART.test(days);
    const last = (this.isTraining || isApart) && !isGood && ONE_MORE.exec(days);
    if (last && this.before?.way === 'wanted') {
      this.before.said = this.before.said.slice(0, last.index);
      this.add(last[0], undefined);
    }
    if (this.before && !(isBeforeDay && this.before.way)) this.before.way = way;
    else this.next = way;
    this.isDenied = false;
  }

  private tellsOfLast(way: Way): void {
    if (this.before) this.before.way = way;
  }

  /** "It" is the workout of the last day that was named, also in the clause before. */
  private givesUpLast(): void {
    const last = this.all.at(-1);
    if (!last) return;
    last.way = 'unwanted';
    this.isExchange = true;
  }

  private add(said: string, way: Way | undefined): void {
    this.before = { said, way };
    this.all.push(this.before);
  }
}

/** "Sunday's workouts on Saturday." */
const PUT_ON = new RegExp(
  `(?:خلي?|حط|حطي|اجعل|اجعلي) (?:ال)?(?:تمارين|تمرين) (?:يوم )?(${ANY_WEEKDAY.source}) (?:يوم |في يوم |في |يكون |يصير |تصير |يبقي |تبقي )*(?!و)(?=${ANY_WEEKDAY.source})`,
  'u',
);

/** "Today's workout tomorrow." */
const PUT_OFF = new RegExp(
  `(?:خلي?|حط|حطي|اجعل|اجعلي) (?:ال)?تمرين (${NEAR_DAY}) (?:يوم |في )*(?=${NEAR_DAY}|${ANY_WEEKDAY.source})`,
  'u',
);

/** "Do tomorrow's workout today", "الغي تمرين بكره وخليه النهارده". */
export const BROUGHT_FORWARD = anyOf(
  /(?<!\p{L})tomorrow(?:'?s)?(?: (?:workout|session|training|one|gym))?(?: (?:forward|up|and|make|do|it))*(?: to)? (?=(?:today|tonight)(?!\p{L}))/u,
  /(?<!\p{L})(?:ال)?(?:تمرين|حصه|تدريب) (?:بكره|باجر|غدا|الغد)(?: (?:و?[اتن]?(?:خلي|عمل|لعب|حط)\p{L}*|الي|يبقي))* (?=(?:لل?|ال|ا)?(?:نهارده|يوم)(?!\p{L}))/u,
);

/** "Change the days so Friday is free." */
const SO_IT_IS_FREE = new RegExp(
  `[\\s،,]+(?:so (?:that )?|عشان |علشان |بحيث )(?=(?:يوم )?(?:my )?(?:${ANY_WEEKDAY.source})s? (?:is|are|stays?|will be|[يت](?:كون|بقي|فضل|صير)) (?:free|off|فاضيه?|راحه|اجازه)(?!\\p{L}))`,
  'gu',
);

/** "فخلي": so do. */
const SO = /(?<!\p{L})ف(?=(?:خل|حط|انقل|اجعل|غير|شيل|ممكن|عا[يو]ز|ابي|ابغي|اريد)\p{L}*(?!\p{L}))/gu;

/** "Tuesday's session on Wednesday." */
const DONE_ON = new RegExp(
  `(?<!\\p{L})(?:do|have|put|take) (?:the |my )?(${ANY_WEEKDAY.source})(?:'?s)? (?:workout|session|training) (?:on )?(?=${ANY_WEEKDAY.source})`,
  'u',
);

/** "I can't train on work days, except Friday": the work takes no day that is named. */
const ON_WORK_DAYS = /(?<!\p{L})(?:في )?ايام (?:ال)?(?:شغل|دوام)(?= (?:غير|الا|ما ?عدا|سوي))/gu;

/** "Sunday and Wednesday and no others" denies neither. */
const NO_OTHERS =
  /(?<!\p{L})(?:و?(?:مفيش|مافيش|مافي|ولا|مش) غير(?:هم|هما|ها|ه)|(?:and |, ?)?no (?:others?|other days?))(?!\p{L})/gu;

/** "To Sunday, Tuesday": without its article a day has "to" joined to it. */
const TO_BARE_DAY =
  /(?<!\p{L})ل(?:ي )?(?=(?:يوم(?= )|حد|احد|ا[تث]نين|[تث]لا[تث]\p{L}*|اربع\p{L}*|خميس|جمعه|سبت)(?!\p{L}))/gu;

/** "I train 4 days, and Thursday and Friday are free": the days begin a clause of their own. */
const DAYS_COUNTED = /(?<=\p{N} (?:days|ايام|يوم)(?: (?:a|per) week| في (?:ال)?اسبوع)?) (?=(?:and |و))/gu;

/** "I have Saturday and Monday only" names the days that are free, where "I have work on Monday" takes one. */
const HAS_ONLY = new RegExp(
  `(?<!\\p{L})(?:عندي|لدي) (?=(?:(?:يوم |و|او )*(?:${ANY_WEEKDAY.source})[ ،]*)+(?:بس|فقط)(?!\\p{L}))`,
  'gu',
);

/** "Can't do Thursday, Friday works": what is said of the second isn't said of the first. */
const JUDGED_APART = new RegExp(
  `(?<=(?<!\\p{L})(?:${CUES.denies})(?!\\p{L})[^،,.]*(?:${ANY_WEEKDAY.source})) *[,،] *(?=(?:يوم |on )?(?:${ANY_WEEKDAY.source}) (?:(?:is|i'?m|انا) )?(?:${CUES.suits})(?!\\p{L}))`,
  'gu',
);

/** "بدل الخميس والجمعة", where no other day comes in their place. */
const TRADED = new RegExp(
  `(?<!\\p{L})[اتن]?بدل(?:ي|لي|يلي)? (?:يوم )?(${ANY_WEEKDAY.source}) (?:و ?(?:يوم )?)?(?=(?:${ANY_WEEKDAY.source})(?: (?:(?:ال)?اسبوع|ده|دا|هذا|بس|مع بعض|لو سمحت))* *$)`,
  'u',
);

/** "Thursdays and Fridays are mad, no training then": said of the days before it. */
const NOT_THEN =
  /[،,.]? *(?:(?:so |and )?(?:no (?:training|workouts?|gym)|(?:i )?(?:can'?t|won'?t) (?:train|work ?out|go)) (?:then|on (?:them|those(?: days)?|either))(?!\p{L})|و?(?:مفيش|مافي|ما فيه?|بلا|بدون|من غير|بلاش) (?:ال)?(?:تمرين|تمارين|جيم) (?:فيه(?:م|ا|ن)?|ساعتها|وقتها)(?!\p{L})|و?(?:مش|ما|مو|مب|لا) (?:[هبح]?ا?قدر|[هبح]?ا?عرف|قادره?|فيني) ا(?:تمرن|تدرب|لعب|نزل|روح)(?: \p{L}+)? فيه(?:م|ا|ن)?(?!\p{L}))/gu;

const ONLY_BETWEEN = /^[ (]*(?:on |the |يوم )*$/;

const heardIn = remembering((typed): Hearing => {
  const hearing = new Hearing();
  const text = typed
    .replace(SO_IT_IS_FREE, (said) => (/[ء-ي]/.test(said) ? '، خلي ' : ', keep '))
    .replace(SO, '، ')
    .replace(JUDGED_APART, '. ')
    .replace(ON_WORK_DAYS, ' ')
    .replace(NOT_THEN, (said) => (/[ء-ي]/.test(said) ? ' اجازه' : ' off'))
    .replace(NO_OTHERS, ' ')
    .replace(HAS_ONLY, 'عايز ')
    .replace(DAYS_COUNTED, ', ')
    .replace(TO_BARE_DAY, 'ل ')
    .replace(BROUGHT_FORWARD, 'move tomorrow to ')
    .replace(DONE_ON, 'move $1 to ')
    .replace(TRADED, 'switch $1 and ')
    .replace(PUT_ON, 'انقل تمرين $1 الي ')
    .replace(PUT_OFF, 'انقل تمرين $1 الي ');
  const found = [...text.matchAll(everywhere(EACH))];
  for (const [place, { groups = {}, 0: said, index }] of found.entries()) {
    const kind = KINDS.find((each) => groups[each] !== undefined);
    const next = found[place + 1];
    const isBeforeDay =
      next?.groups?.days !== undefined && ONLY_BETWEEN.test(text.slice(index + said.length, next.index));
    if (kind === undefined) hearing.names(said);
    else if (kind === 'ends') hearing.endsClause();
    else hearing.cue(kind, said, isBeforeDay);
  }
  hearing.endsClause();
  return hearing;
});

export type DayWays = Directions<number> & {
  /** Only named. */
  readonly unsaid: readonly number[];
  /** One day makes way for another. */
  readonly isExchange: boolean;
};

/**
 * On which weekdays somebody wants to train and on which not, told by the words around each: "Sunday is work, make it
 * Friday". Of a day that is named twice the last word counts.
 */
export function dayWaysIn(text: string): DayWays {
  const { all, isExchange } = heardIn(text.replace(MAKES_IT_FREE, ' '));
  const ways = new Map<number, Way | undefined>();
  for (const { said, way } of all) for (const day of daysCalled(said)) ways.set(day, way ?? ways.get(day));
  const going = (way?: Way) => [...ways].flatMap(([day, each]) => (each === way ? [day] : [])).sort();
  return { wanted: going('wanted'), unwanted: going('unwanted'), unsaid: going(), isExchange };
}

/** "I'm up late every Monday, make it a rest day." */
const MAKES_IT_FREE =
  /[,،]+ *(?:so |ف)?(?:make (?:it|that)|خليه|خله|اجعله)(?= (?:an? |my |the |يوم )?(?:rest|free|off|راحه|اجازه)(?!\p{L}))/u;

/** "Swap Thursday and Friday": neither is said to come in the other's place. */
export const tradesDays = (text: string): boolean => TRADES.test(text);
const TRADES =
  /(?<!\p{L})(?:swap|switch|exchange|trade) .* (?:and|with|for) |(?<!\p{L})(?:تبديل|[اتن]?بدل(?:ي|لي|يلي)?) .* (?:و|مع )/u;

/** "Tomorrow instead of Sunday", "can't make Sunday, can I train tomorrow?": one of the two is near, so it is meant once. */
export function tradesNearDay(text: string): boolean {
  const { all } = heardIn(text);
  const [wanted, unwanted] = (['wanted', 'unwanted'] as const).map((way) =>
    all.filter((each) => each.way === way).flatMap(({ said }) => daysNamedIn(said)),
  );
  const days = [...(wanted ?? []), ...(unwanted ?? [])];
  return days.length === 2 && unwanted?.length === 1 && days.some((day) => day >= TODAY);
}

/** When each comes next. */
export const datesOf = (days: readonly number[], today: string): readonly string[] =>
  days.map((day) => (day >= TODAY ? shiftDate(today, day - TODAY) : nextWeekday(shiftDate(today, 1), day)));

/** "I can't get up, can I make it up tomorrow?" */
const MAKES_UP = /(?<!\p{L})(?:make (?:(?:it|that|this|today) )?up|[اهن]?ا?عوض\p{L}*)(?!\p{L})/u;

/** "Not today, Friday instead": when somebody wants to train once, and the text without it. */
export function trainsOnce(
  text: string,
  today: string,
): { readonly days: readonly string[]; readonly rest: string } {
  const { all, isPutOff } = heardIn(text);
  const isOff = isPutOff || MAKES_UP.test(text) || all.some(({ way }) => way === 'unwanted');
  const wanted = isOff ? all.filter(({ way }) => way === 'wanted') : [];
  const days = datesOf(
    wanted.flatMap(({ said }) => daysNamedIn(said)),
    today,
  );
  return { days, rest: wanted.reduce((left, { said }) => without(left, said), text) };
}

/** "الي يوم السبت" goes as a whole: "up to" tells of an end. */
function without(text: string, said: string): string {
  const at = text.indexOf(said);
  return at < 0 ? text : `${text.slice(0, at).replace(TO_DAY, ' ')} ${text.slice(at + said.length)}`;
}
const TO_DAY = / (?:ل|الي )يوم $/u;
