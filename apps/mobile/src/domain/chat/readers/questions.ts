import type { LocalizedText } from '@velmo/contracts';
import { denies } from '../denials';
import { exerciseNamedAround } from '../exercise-names';
import { explainExercise } from '../explain-exercise';
import { likeliestFirst } from '../likeliest-exercise';
import { interpretLongTermPlan } from '../long-term-plan/long-term-plan';
import { anyOf, stemOf } from '../phrases';
import { isQuestion } from '../questions';
import { type Finding, joinTexts, type Reader } from '../reading';
import { LIGHT_WEEK } from '../session-words';
import { ASKS_WHICH, THIS_EXERCISE } from '../this-exercise';

export const readWeeklyReview: Reader = ({ text, muscles, context }) => {
  if (muscles.length > 0 || !WEEKLY_REVIEW.test(text)) return undefined;
  const lines = context.weeklyReview?.() ?? [];
  return lines.length > 0 ? explained(joinTexts(lines, { ar: '\n', en: '\n' })) : undefined;
};

/** "Why is today so short?" */
export const readWhySession: Reader = ({ text, day, context }) => {
  if (day === 'tomorrow' || !WHY_SESSION.test(text)) return undefined;
  const lines = context.sessionReasons?.() ?? [];
  return lines.length > 0 ? explained(joinTexts(lines)) : undefined;
};

/** The whole message asks for what was before. The way back stands below each answer. */
export const readUndo: Reader = ({ text }) => (UNDO.test(text) ? explained(UNDO_IS_BELOW) : undefined);

/** What the training engine answers by itself. */
export const readEngineRequest: Reader = ({ text, context }) => {
  const answer = context.engine?.(text);
  if (!answer) return undefined;
  const { draft, reply } = answer;
  // "What's a deload week?"
  if (draft?.action.kind === 'deloadStart' && (isQuestion(text) || denies(text, LIGHT_WEEK)))
    return undefined;
  return draft ? { kind: 'proposal', engine: draft, lines: [draft.explanation] } : explained(reply);
};

export const readWhyExercise: Reader = ({ text, profile, context }) => {
  if (!WHY_EXERCISE.test(text)) return undefined;
  const { plan = null, currentExerciseId } = context;
  const { ids, names } = exerciseNamedAround(text, WHY_EXERCISE);
  const exerciseId = likeliestFirst(ids, context)[0] ?? currentExerciseId;
  if (exerciseId !== undefined) return explained(joinTexts(explainExercise(exerciseId, profile, plan)));
  if (!THIS_EXERCISE.test(text) && names.length === 0) return undefined;
  return { kind: 'clarify', clarification: ASKS_WHICH.why };
};

export const readLongTermPlan: Reader = ({ text, profile, context: { events, unit }, now }) => {
  const plan = interpretLongTermPlan(text, profile, {
    now,
    ...(events && { events }),
    ...(unit && { unit }),
  });
  return plan ? { kind: 'proposal', plan, patch: plan.proposal.patch, lines: [plan.explanation] } : undefined;
};

export const explained = (line: LocalizedText): Finding => ({ kind: 'explain', lines: [line] });

const UNDO = new RegExp(
  `^ *(?:please |ممكن )?(?:${[
    '(?:undo|revert)(?: (?:it|that|this|everything|the last (?:change|one)))?',
    '(?:put|change|switch|set|take) (?:it|that|everything|things) back(?: (?:to )?(?:how|the way|as) (?:it|they|things) (?:was|were))?',
    '(?:ا?رجع|خلي)(?:لي|لنا|ها|ه)? ?(?:كل (?:حاجه|شيء?)|التمرين|البرنامج|الخطه)? ?(?:زي|كما|مثل) ?(?:ما )?(?:الاول|كانت?|كانوا|قبل)',
    '(?:ا?رجع|عايز)(?:لي|لنا|ني)? (?:ال|لل|علي ال)(?:تمرين|برنامج|خطه|جدول|تقسيمه) القديمه?',
    '(?:go|take me|switch|change|get) (?:me )?back to (?:my|the) (?:old|previous|last) (?:plan|program|routine|split|schedule)',
    'bring back (?:my|the) (?:old|previous|last) (?:plan|program|routine|split|schedule|workouts?)',
    '(?:i )?want my old (?:plan|program|routine|split|schedule) back',
    '(?:عايز )?(?:ا?رجع|عايز)(?:لي|لنا)? (?:ل)?(?:ال|ل)(?:تمرين|برنامج|خطه|اعدادات) القديمه?',
    '(?:تراجع|الغي|ا?رجع)(?: (?:عن|في))? (?:اخر )?(?:تعديل|تغيير|التعديل|التغيير|اللي عملته)(?: الاخير)?',
  ].join('|')})(?: please| before| تاني| لو سمحت)* *[.!؟?]*$`,
  'u',
);
export const UNDO_IS_BELOW: LocalizedText = {
  ar: 'لو غيّرنا حاجة هنا، دوس «تراجع عن آخر تعديل» تحت الرد ده. وأي إعداد تاني بترجّعه من مكانه.',
  en: 'If we changed something here, tap “Undo last change” below this answer. Any other setting can be put back where it is.',
};

const WEEKLY_REVIEW = anyOf(
  /how(?:'s| was| did| is| has) (?:my|this|the) week/,
  /week(?:ly)? (?:review|recap|summary|report)/,
  /review (?:my|this) (?:week|progress)|show (?:me )?my progress|how(?:'s| is) my progress/,
  /how am i (?:doing|progressing)(?! with (?:food|my food|eating|my diet|nutrition|calories|protein))|am i (?:getting|becoming|any) (?:stronger|better|fitter|weaker)|am i (?:making |seeing )?(?:progress|improving)(?:ing)?/,
  /(?:اتحسنت|بتحسن|تحسنت|قويت|بقوي|بتقدم|اتقدمت|تقدمت) (?:\S+ )?(?:ولا|ام) (?:لا|لسه|ايه)|هل (?:انا )?(?:[اب]?تحسن|[اب]?تقدم|تحسنت|تقدمت|قويت|اصبحت اقوي)/,
  /(?:ادايي|اداءي|مستوايا?|مستواي) (?:\S+ )?(?:عامل |ماشي )?(?:ازاي|ايه|كيف)|كيف (?:كان |هو )?(?:ادايي|اداءي|مستواي|تقدمي)/,
  /اسبوعي (?:كان )?(?:عامل )?ازاي|الاسبوع (?:ده )?كان (?:عامل )?ازاي/,
  /(?:ملخص|مراجعه|تقرير) (?:ال)?اسبوع/,
  /how many (?:workouts|sessions) (?:do i have |are |have i got )?(?:left|remaining)|(?:فاضل|باقي|متبقي)\p{L}* كام تمرين|كام تمرين (?:فاضل|باقي)/u,
  /(?:فاضل|باقي|متبقي)(?:لي)? (?:\S+ )?(?:كام|كم)? ?(?:تمرين|يوم|تمارين)|(?:كام|كم) (?:تمرين|يوم) (?:\S+ )?(?:فاضل|باقي|متبقي)|(?:workouts?|sessions?) (?:\w+ ){0,3}left/,
  /(?:did|have) i (?:hit|set|get|got|break|broken|made?) (?:a |any )?(?:new )?(?:prs?|records?)|(?:which|what) muscles? (?:am i|do i|is|are) (?:\w+ )*(?:neglect|miss|behind|weak|lag|skip)\w*/,
  /(?:انهي|اي|ايه|ما) (?:هي )?(?:ال)?عضل\S* (?:\S+ ){0,2}(?:مهمل|ناقص|ضعيف|مقصر|اهمل|متاخر)\S*/,
  /(?:قويت|اتحسنت|تحسنت|اتقدمت)(?: \S+){0,3} ?[؟?]|(?:كملت|خلصت|انهيت) (?:كل )?تمارين (?:ال)?اسبوع/,
  /am i on (?:the right )?track|how do i know (?:if )?i'?m (?:progressing|improving)/,
  /(?:انا )?ماشي صح|هل انا علي الطريق|(?:اوزاني|ارقامي|قوتي) بت(?:زيد|تحسن)|(?:اعرف|اتاكد) (?:ازاي )?(?:اني|انني) (?:[اب]ت?تقدم|[اب]ت?تحسن)/,
  /عملت ايه الاسبوع|ماشي ازاي|(?<!اشارك |ابعت |شارك )تقدمي|كيف كان اسبوعي/,
);

const WHY_SESSION = anyOf(
  /why (?:is|was|are) (?:today'?s?|my|this|the) (?:workout|session|training|plan)/,
  /why (?:is (?:it|today|my \w+) )?(?:so )?(?:short|light|easy|few|fewer|less|lighter)(?!\p{L})/u,
  /why (?:these|those) exercises|why (?:a |the )?deload/,
  /what(?: am i (?:doing|training|lifting)|(?:'s| is) (?:my|the|today'?s?) (?:workout|training|session|plan)(?: for)?)(?: today|$)|what(?:'s| is) today'?s (?:workout|training|session)/,
  /^(?:so )?what (?:should|do) i do (?:now|next|today)[ ?]*$|^(?:طب |طيب )?(?:ه?اعمل|العب|اسوي) (?:ايه|شو|وش) (?:دلوقتي|النهارده|اليوم|الان|الحين)[ ؟]*$/,
  /(?<!\p{L})(?:ايه|شو|وش|ما|ما هو|ايش) (?:هو )?(?:ال)?تمرين(?:ي)? (?:النهارده|اليوم)(?!\p{L})|(?:ه[تن]مرن|هلعب|العب|اتمرن) ايه (?:النهارده|اليوم)/u,
  /(?:pick|choose|show|tell|give) (?:me )?(?:my |the )?today'?s? (?:workout|session|training)(?= *$)|what (?:do|should|shall) i (?:start with|train|do today|work on today|hit today)/,
  /(?:ا?ختا?ر|قول|شوف|حدد|اديني|هات|اعرض|وريني)(?: ?لي)? (?:ال)?تمرين(?:ي)? (?:النهارده|اليوم)(?= *$)|[اه]?بدا ب(?:ايه|اي|ماذا)(?!\p{L})|(?:ا?لعب|[اه]تمرن) (?:ايه|شو|وش)(?= *$)/u,
  /how (?:long|many exercises) (?:is|are|do i have|will) (?:there |in )?(?:my |the |today)/,
  /تمرين(?:ي)? (?:النهارده|اليوم) (?:كام|كم|قد ايه|اد ايه|فيه ايه|عباره عن)/,
  /(?:is (?:today|it)|today is|today'?s) (?:a |my )?\p{L}+(?: day)?(?: today)?,? right|is (?:today|it) \p{L}+ day/u,
  /what (?:muscles?|body ?parts?) (?:am i|do i|are we)/,
  /(?:النهارده|اليوم) (?:ايه|شو|وش)(?= *$)|^(?:النهارده|اليوم) \p{L}+(?: و\p{L}+)? صح(?= *$)/u,
  /why (?:do i have|are there) so (?:many|few) (?:exercises|sets)/,
  // Whether there is one at all.
  /(?:should i|do i|am i supposed to) (?:train|work ?out|rest|have (?:a )?(?:workout|training)) (?:or (?:rest|train) )?today|is (?:today|it) (?:a |my )?rest day/,
  /(?:هل|هو انا|ينفع) ا(?:تمرن|تدرب|رتاح) (?:اليوم|النهارده)(?= *(?:$|[؟?]|ام |ولا |او ))|(?:عندي|فيه?) تمرين (?:النهارده|اليوم)(?= *(?:$|[؟?]|ولا ))|(?:النهارده|اليوم) (?:راحه|تمرين) (?:ولا|ام) /,
  /why (?:did|do) (?:my )?(?:weights?|sets|loads?) (?:go|drop|change)/,
  stemOf(
    /ليه (?:التمرين|تمرين النهارده|تمريني) (?:قصير|خفيف|سهل|كده|النهارده)/,
    /ليه (?:التمارين دي|المجموعات قليله|المجموعات قلت|الوزن قل|الاوزان قلت|خفيف|قصير)/,
    /ليه النهارده/,
    /لماذا (?:التمرين|تمرين اليوم|تمريني) (?:قصير|خفيف|سهل)/,
  ),
);

const WHY_EXERCISE = anyOf(
  /why (?:am i (?:doing|training|lifting|getting)|do i|is|are|should i|this)(?!\p{L})/u,
  /what(?:'s| is) the point of|purpose of/,
  stemOf(/(?:ليه|لماذا) (?:بعمل|بلعب|العب|اعمل|حاطط|التمرين|بتديني|عندي|هذا|ال)/),
  /(?<!(?:مفيش|مافيش|ملهاش|مالهاش|ملوش|مالوش|بلا) )فايده|بيفيد في ايه/,
);
