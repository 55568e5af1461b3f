import type { MuscleId } from '@velmo/contracts';
import { musclesIn } from '../body-words';
import { exercisesIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf, without } from '../phrases';
import { isQuestion } from '../questions';
import { likeliestWish } from '../wishes/likeliest-wish';
import { WEIGHT_CHANGE, WEIGHT_GOAL, WEIGHT_NOW } from './weight-words';

/** A number of the user's own log that a question wants to know. */
export type AskedFigure =
  | { readonly kind: 'bestLift'; readonly exerciseIds: readonly string[] }
  /** What was done of an exercise on its last day. */
  | { readonly kind: 'lastSets'; readonly exerciseIds: readonly string[] }
  /** Whether lifts rise; all of them where none is named. */
  | { readonly kind: 'trend'; readonly exerciseIds: readonly string[] }
  | { readonly kind: 'muscleSets'; readonly muscles: readonly MuscleId[] }
  | {
      readonly kind: 'lastTime';
      readonly muscles: readonly MuscleId[];
      readonly exerciseIds: readonly string[];
    }
  | { readonly kind: 'training' | 'comparison' | 'weightChange' | 'weightNow' | 'weightGoal' }
  /** Out of the plan, or of when and how long somebody trained. */
  | { readonly kind: 'loads' | 'restDay' | 'left' | 'since' | 'burned' | 'size' }
  | { readonly kind: 'bests' }
  /** How many workouts came from another app. */
  | { readonly kind: 'imported' }
  | {
      readonly kind:
        | 'streak'
        | 'level'
        | 'usualWeight'
        | 'weightLately'
        | 'plannedLoss'
        | 'lossInTime'
        | 'trends';
    }
  /** How heavy an exercise was in the last workouts with it, or at its best; nothing where it hasn't been lifted. */
  | { readonly kind: 'recentLoads' | 'ownBest'; readonly exerciseIds: readonly string[] }
  | { readonly kind: 'loadToCome'; readonly exerciseIds: readonly string[] }
  | { readonly kind: 'changedLoads' };

/** A day that is planned, 0 for Sunday; "week" is what is left of this one. */
export type PlannedDay = 'today' | 'tomorrow' | 'next' | 'week' | number;

/** "كام" stands before or after what it counts. */
const HOW_MANY = 'ب?(?:كام|كم|قد ايه|اد ايه|قديش|شقد|ايش قد)';
const LIFTED =
  '(?:رفعت|شلت|شيلت|لعبت|ضغطت|سحبت|عملت|عامله?|حملت|ارفع|اشيل|برفع|بشيل|بلعب|بضغط|بسحب|رفعتي|اقدر ارفع)';
const TRAINED =
  '(?:ا?تمرنت|ا?تدربت|لعبت|(?:روحت|رحت|نزلت) (?:ال)?(?:جيم|نادي|تمرين)|انجزت|اديت|عملت|خلصت|التزمت)';

/** "Benched" is done on the bench. */
const DONE = /(squat|bench|deadlift|press|row|curl)t?ed(?!\p{L})/gu;

/** How somebody asks names no exercise. */
const ASKING = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:${LIFTED}(?:ها?)?|${HOW_MANY}|كان|كانت|(?:ال)?(?:وزن|اوزان)|(?:ال)?ماكس|بتاعي|اللي|رقمي?|ما|مجموع|اعلي|اتقل|اثقل|اكبر|اكتر|اكثر|اقصي|احسن|افضل|اخر|مره|المره|فاتت|عده|عدات|كيلو|امتي|متي)(?!\\p{L})`,
    'u',
  ),
  /(?<!\p{L})(?:how|much|many|did|do|can|have|i|what'?s?|my|best|max|heaviest|most|i'?ve|record|prs?|lift(?:ed)?|ever|weight|last|time|when|was|since|ago|this|week|month)(?!\p{L})/u,
);
const LIFTS = anyOf(
  /^(?:best|top|max) (?!way|time|exercise|workout|food|diet|for)\p{L}+/u,
  /(?:the )?most (?:weight )?(?:i'?ve|i have|i) (?:ever )?\p{L}+(?:ed|t)(?!\p{L})/u,
  /how (?:much|heavy|many (?:kilos?|kgs?|pounds|lbs?))(?: \p{L}+)? (?:did|do|have|can|(?:am|was)(?= i \p{L}+ing)) i(?! (?:weigh|los|gain|eat|drink|sleep|walk|run|cost|pay|need|have|get|got|spend|burn|want|improv|progress|grow))/u,
  /what(?:'?s| is| was| did) (?:i |my )(?:\p{L}+ ){0,4}(?:prs?|max(?:es)?|best|record|(?:dead)?lift(?:ed)?|bench(?:ed)?|squat(?:ted)?|press(?:ed)?|row(?:ed)?|curl(?:ed)?|1rm)(?! (?:heart|hr|exercise|muscle))/u,
  /(?<!\p{L})(?:my (?:best|top|max|record)|(?:my )?(?:heaviest|strongest)) (?!friend|muscle|exercise|heart|hr|plates?|dumbbells?|bar(?!bell)|weights? (?:i|we|here|there))/u,
  new RegExp(`(?<!\\p{L})${LIFTED} (?:\\S+ ){0,3}${HOW_MANY}(?! مره)`, 'u'),
  new RegExp(`${HOW_MANY} (?:كيلو |وزن )?(?:\\S+ )?${LIFTED}(?!\\p{L})`, 'u'),
  /(?:اعلي|اتقل|اقصي|احسن|اكبر) (?!وقت|ميعاد|معاد|موعد|يوم|ايام|تمرين|اكل|حاجه|نظام|مكان)(?:\S+ ){1,2}(?:ليا|عندي)(?= *$)|(?:اعلي|اتقل|اقصي|احسن) (?:\S+ ){1,3}(?:عملت|رفعت|لعبت|شلت)ه?ا?(?!\p{L})|(?:اعلي|اتقل|اثقل|اكبر|اكتر|اكثر|اقصي|احسن|افضل) (?:وزن|رقم|رفعه|حمل)(?!\p{L})|(?:رقمي|الماكس|ماكسي?|اقصي وزني?)(?: \S+){0,3} (?:كام|كم)|(?:مجموع|اجمالي|توتال) (?:\S+ ){0,3}(?:رفع|شلت|حملت|اوزان)\S*/u,
);
const SETS = /(?:how many|(?<!same )number of) sets|(?:كام|كم|عدد) (?:ال)?(?:مجموع\S*|سيت\S*)/;
const WORKOUTS = anyOf(
  /total volume|how many (?:workouts|sessions)(?: \w+)? (?:this|last|in)|how many (?:rest|training) days (?:did|have|had|were|this|last)/,
  /عدد (?:ال)?(?:ايام|مرات|تمارين|تمريناتي) ?(?:\S+ )?(?:تمريني|التمرين|تمرنت|تدربت|الشهر|الاسبوع|هذا)/,
  /how (?:long|many (?:calories|minutes|hours)) (?:\p{L}+ ){0,2}(?:my |the |yesterday'?s |last )?(?:\p{L}+ )?(?:workout|session|training)/u,
  /(?:تمرين|تمريني|التمرين) (?:\S+ ){0,3}(?:طو[يا]?ل|اخد|خد|استغرق)\S* (?:\S+ )?(?:كام|كم|قد ايه)|(?:حرقت|حارق) (?:\S+ )?(?:كام|كم|قد ايه)|(?:كام|كم) (?:\S+ )?حرقت/,
  /how (?:many|often|much) (?:\p{L}+ ){0,2}?(?:workouts?|sessions?|days|times|training|sets)?(?: \p{L}+){0,2}? ?(?:did|do|have|'?ve) i (?:\p{L}+ )?(?:do|done|train|trained|work|worked|go|gone|been|finish|finished|complete|completed|make|made|hit|log|logged)(?!\p{L})/u,
  new RegExp(`(?<!\\p{L})${TRAINED} (?:\\S+ ){0,2}${HOW_MANY}(?!\\p{L})`, 'u'),
  new RegExp(`${HOW_MANY} (?:مره|يوم|تمرين\\S*|حصه|جلسه|مجموعه|ساعه) (?:\\S+ ){0,2}${TRAINED}`, 'u'),
);

/** This week beside the last, or this month. */
const COMPARES = anyOf(
  /(?:more|less|better|worse|heavier|stronger) (?:\p{L}+ ){0,3}than last(?! (?:time|year))(?!\p{L})|compare (?:this|last|my) (?:week|month)/u,
  /(?:اكتر|اكثر|احسن|افضل|اقل|اتقل) (?:من|ولا|ام) (?:\S+ )?(?:اللي فات|الماضي|السابق)|قارن (?:\S+ ){0,2}(?:الاسبوع|الشهر)/,
);
const LAST_TIME = anyOf(
  /when (?:did i last|was my last(?! (?:\p{L}+ )?(?:week|deload))|was the last time)|(?:last time|how (?:long|many days) (?:ago|since)) i/u,
  /اخر مره (?:لعبت|عملت|اتمرنت|تمرنت|تدربت|رحت)|اخر مره (?:\S+ ){0,4}(?:امتي|متي)|(?:امتي|متي) (?:كان |كانت )?(?:اخر )(?!اسبوع)|(?:اخر (?:تمرين|يوم)|تمريني الاخير) (?:\S+ ){0,3}(?:امتي|متي)|(?:بقالي|مر) (?:قد ايه|كام يوم|كم يوما?) (?:\S+ )?(?:م?لعبتش|م?ا?تمرنتش|لم)/,
);
/** The last time that something was done. */
const OF_LAST_TIME = anyOf(
  /(?<!\p{L})(?:last|previous) (?:time|workout|session)(?!\p{L})|(?<!\p{L})my last (?=\p{L})/u,
  /(?:ال)?مره (?:اللي فاتت|الماضيه|السابقه|الي فاتت)|اخر (?:مره|وزن|تمرين|حصه)/,
);
/** "Did my squat improve?", "is my bench stuck?", "how's my deadlift going?" */
const GOES_UP = anyOf(
  /(?<!\p{L})compare my (?!weeks?|months?|weight|food)\p{L}+(?: \p{L}+)? (?:to|with|against) /u,
  /(?<!\p{L})قارن(?:لي)? (?!(?:ال)?(?:اسبوع|شهر|وزن|اكل))\p{L}+ (?:\p{L}+ )?(?:ب|مع|من|قبل)/u,
  /how(?:'?s| is| are) my (?:\p{L}+ ){1,3}(?:going|doing|coming along|progressing)(?!\p{L})/u,
  /انا (?:بقيت )?(?:اقوي|اضعف) من (?:ال)?(?:شهر|اسبوع|اول)/,
  /(?:بتاعي|بتاعتي|عندي|حقي) (?:عامله?|ماشيه?) (?:ايه|ازاي)|(?:كيف|شلون) (?:\S+ )?(?:عندي|حقي)(?!\p{L})/u,
  /(?:(?:did|has|have|is|are|am|was) (?:i|my|the|any)|which (?:exercises|lifts)(?: am i| are)?)(?!\p{L}) ?(?:\p{L}+ ){0,4}?(?:improv\p{L}*|progress\p{L}*|(?:get|got|gotten|getting|become|any) (?:any )?(?:stronger|better|weaker)|stuck|stall\p{L}*|plateau\p{L}*|go(?:ing|ne)? (?:up|down|anywhere)|went up|moving up)(?!\p{L})/u,
  /(?<!\p{L})(?:ا?تحسن(?:ت|ا)?|(?:بي|[بي])تحسن|ا?تقدمت?|[بي]تقدم|ا?تطورت?|[بي]تطور|قويت|[بي]قوي|[بي]علي|[بي]زيد|زادت?|محلك سر|واقف مكاني)(?!\p{L})/u,
);
const ASKS_IF = /[?؟]|(?<!\p{L})(?:هل|هو انا|ولا|ام)(?!\p{L})/u;

const ASKS_WHAT = /(?<!\p{L})(?:ما|كام|كم)(?!\p{L})/u;

/** "Did I train legs last week?" */
const TRAINED_THEN = anyOf(
  /(?<!\p{L})(?:did|have) i (?:\p{L}+ )?(?:train|trained|do|done|hit|work|worked)(?!\p{L})[^,.]*(?:week|month|yesterday)/u,
  /(?<!\p{L})what (?:did|have) i (?:do|done|train|trained) (?:last|yesterday)/u,
  /(?<!\p{L})(?:هل )?(?:لعبت|ا?تمرنت|دربت|ا?تدربت|عملت) [^،,.]*(?:(?:ال)?اسبوع|(?:ال)?شهر|امبارح|امس)[^،,.]*(?:[?؟]|(?<!\p{L})ولا)|(?:عملت|لعبت|سويت|ا?تمرنت) (?:ايه|شو|وش|ايش|شنو) (?:امبارح|امس|(?:ال)?(?:اسبوع|شهر) (?:اللي فات|الماضي))/u,
);

/** Reasons stand in no log, nor does what one had better do. */
const REASON = /(?<!\p{L})(?:why|ليه|لماذا|ليش)(?!\p{L})/u;
const ADVICE = anyOf(
  /(?<!\p{L})(?:should|(?:need|have|ought|supposed) to|must)(?!\p{L}| (?:know|see))/u,
  // What is planned for each week doesn't either.
  /how (?:often|many (?:days|times|workouts|sessions)) (?:a|per|each|every) week (?:do|am) i(?!\p{L})/u,
  // What a muscle needs, and what others do, stands in no log.
  /(?:per|for (?:each|every|a|one)) (?:muscle|exercise|body ?part)|(?:they|someone|somebody|he|she) (?:have|has|got)(?!\p{L})/u,
  /(?:لكل|لل|كل|في ال) ?(?:عضل\p{L}*|تمرين)(?!\p{L})(?!.*(?:لعبت|عملت|خلصت))/u,
  // Who wants another number asks for none.
  /(?<!\p{L})(?:(?:want|need) (?:to )?(?:train|do|work)|reduce|lower|increase|(?:ارفع|خلي|نزل|اجعل)(?:لي|ه|ها)?|تقليل|زياده|خفض|رفع عدد|قلل|زود)(?!\p{L})/u,
  /^(?!.*(?<!\p{L})(?:did|have i|done|عملت|لعبت|خلصت|سويت)(?!\p{L})).*(?<!\p{L})(?:enough|كفايه|كافيه?|[بيت]{1,2}كفي)(?!\p{L})/u,
  /(?<!\p{L})(?:لازم|المفروض|محتاج|محتاجه|يجب|ينبغي|ينفع|الافضل)(?!\p{L}| (?:ا?عرف|ا?شوف))/u,
  /(?<!(?:اقدر|بقدر|استطيع|ممكن) (?:ان )?)(?<!\p{L})(?:العب|اعمل|اتمرن|اتدرب|ارفع|اشيل) (?:\S+ )?(?:كام|كم)(?!\p{L})/u,
);

/** What is left of a week is told with the week. */
const LEFT_TO_DO =
  /(?:workouts?|sessions?|days) (?:are |do i have )?left|left (?:this|for the) week|(?:تمرين|تمارين|يوم|حصه)\S* (?:\S+ )?(?:باقي|فاضل|متبقي)|(?:باقي|فاضل)\S* (?:\S+ )?(?:كام |كم )?(?:تمرين|تمارين|حصه)/;

/** What one ate stands in the diary. */
const EATEN = /prot(?:ei|ie)n|calories(?! (?:did|have) i burn)|carbs|بروتين|(?<!حرقت |حارق )سعر|كارب/;

/** Those that are known by their examples alone. */
export const HEARD_FIGURES: Readonly<Record<string, AskedFigure>> = {
  'number:loads': { kind: 'loads' },
  'number:restday': { kind: 'restDay' },
  'number:left': { kind: 'left' },
  'number:since': { kind: 'since' },
  'number:burned': { kind: 'burned' },
  'number:size': { kind: 'size' },
  'number:streak': { kind: 'streak' },
  'number:level': { kind: 'level' },
};
const SURELY = { score: -0.3, lead: 0.2 };
const OTHER_QUESTION =
  /^(?:talk:ask:(?!weeksets|improving|liftdate)|(?:whatweight|place:(?:weight|health))$)/;
const OTHERWISE = { score: 0.1, lead: 0.3 };

/** "كام عدة ضغط": alone the word may mean a press, or blood. */
const PUSH_UPS = /(?<=(?<!\p{L})عد(?:ه|ات) )(?:ال)?ضغط(?!\p{L})/u;

export function askedFigureIn(typed: string): AskedFigure | undefined {
  const clause = typed.replace(PUSH_UPS, 'push ups');
  const { wish, score, lead } = likeliestWish(clause);
  const heard = HEARD_FIGURES[wish];
  if (heard && score >= SURELY.score && lead >= SURELY.lead) return heard;
  if (REASON.test(clause) || EATEN.test(clause)) return undefined;
  // "Am I losing fat or muscle?" has an answer of its own.
  const isOfOther = OTHER_QUESTION.test(wish) && score >= OTHERWISE.score && lead >= OTHERWISE.lead;
  if (isOfOther) return undefined;
  if (WEIGHT_GOAL.test(clause)) return { kind: 'weightGoal' };
  if (WEIGHT_CHANGE.test(clause)) return { kind: 'weightChange' };
  if (ADVICE.test(clause) || LEFT_TO_DO.test(clause)) return undefined;
  if (WEIGHT_NOW.test(clause) && usualExercisesIn(clause).length === 0) return { kind: 'weightNow' };
  if (COMPARES.test(clause)) return { kind: 'comparison' };
  const asksOfTrend = GOES_UP.test(clause) && asksOfLog(clause);
  const asksOfLast =
    OF_LAST_TIME.test(clause) && (isQuestion(clause) || ASKS_WHAT.test(clause)) && !LAST_TIME.test(clause);
  const isNamed = (asksOfTrend || asksOfLast) && usualExercisesIn(clause).length > 0;
  const named = isNamed ? exercisesIn(clause) : [];
  if (asksOfTrend && (named.length > 0 || OF_ALL_LIFTS.test(clause)))
    return { kind: 'trend', exerciseIds: named };
  if (asksOfLast && named.length > 0) return { kind: 'lastSets', exerciseIds: named };
  const isLastTime = LAST_TIME.test(clause);
  const asksOfLifts = LIFTS.test(clause);
  // "How many sets of hip thrusts?" asks for what is to come, unless it says what was.
  if (SETS.test(clause) && usualExercisesIn(clause).length > 0 && !IS_OVER.test(clause))
    return { kind: 'loads' };
  const asksOfTraining = SETS.test(clause) || WORKOUTS.test(clause) || TRAINED_THEN.test(clause);
  if (!isLastTime && !asksOfLifts && !asksOfTraining) return undefined;
  const muscles = musclesIn(clause);
  const exerciseIds =
    asksOfLifts || (isLastTime && muscles.length === 0)
      ? exercisesIn(without(clause.replace(DONE, '$1'), ASKING))
      : [];
  if (isLastTime && !(asksOfLifts && exerciseIds.length > 0))
    return { kind: 'lastTime', muscles, exerciseIds };
  if (exerciseIds.length > 0 && !COUNTS_TIMES.test(clause)) return { kind: 'bestLift', exerciseIds };
  if (muscles.length > 0) return { kind: 'muscleSets', muscles };
  return asksOfLifts && OF_BEST.test(clause) ? { kind: 'bests' } : { kind: 'training' };
}
const IS_OVER =
  /(?<!\p{L})(?:did|have i|done|was|last|this|since|عملت|لعبت|خلصت|سويت|اللي فات\p{L}*|اخر|الاسبوع|الشهر)(?!\p{L})/u;
const OF_BEST =
  /(?<!\p{L})(?:best|top|max(?:es)?|heaviest|strongest|records?|prs?|(?:ا|ال)?(?:علي|قصي|تقل|ثقل|حسن|كبر|فضل|ماكس)\p{L}*)(?!\p{L})/u;

const asksOfLog = (clause: string): boolean => !/[ء-ي]/.test(clause) || ASKS_IF.test(clause);
/** Whoever asks of themselves asks of all they lift. */
const OF_ALL_LIFTS =
  /(?<!\p{L})(?:(?:am|did|have) i|which (?:exercises|lifts)|my (?:lifts|strength|progress))(?!\p{L})|(?<!\p{L})انا(?!\p{L})/u;

const COUNTS_TIMES =
  /how (?:many (?:times|days|sets)|often)|(?:كام|كم|عدد) (?:ال)?(?:مره|مرات|يوم|مجموع|سيت)/;
