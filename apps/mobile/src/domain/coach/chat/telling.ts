import { clauseSpans, leftOver } from './clauses';
import { denies } from './denials';
import { anyOf, wordOf } from './phrases';
import { remembering } from './remembering';
import { LIGHT_WEEK } from './session-words';
import { SOMEBODY_ELSE } from './somebody-else';
import { STOP_WORDS, WISH_WORDS } from './style-words';

/** "Couldn't make it on Tuesday" tells of the last one. */
export const MISSED_IT = anyOf(
  /(?<!\p{L})(?:could ?n'?t|did ?n'?t|was ?n'?t able to|never) (?:get to |manage to |make it (?:to )?)?(?:train|work ?out|lift|go|make it|the gym|gym)(?!\p{L})/u,
  /(?<!\p{L})و?(?:(?:لم (?:اتمكن من|استطع)|م(?:ا )?قدرتش?|ما تمكنت من|معرفتش) (?:ان )?(?:ا?تمرن|اتدرب|العب|انزل|اروح|(?:ال)?(?:تدرب|تدريب|تمرين|تمرن|ذهاب))|لم (?:اتمرن|اتدرب|العب|اذهب)|م(?:ا )?(?:تمرنت|اتمرنت|لعبت|نزلت|رحت)ش?)(?!\p{L})/u,
);

/** What was, and what one has read or heard. */
const TOLD = anyOf(
  /(?<!\p{L})(?:yesterday|last (?:week|month|year|night|time|workout|session)|used to|i (?:did|had|was|ran|trained|lifted|read|heard|went|thought)|(?:the|my) old gym)(?!\p{L})/u,
  wordOf(
    'امبارح',
    'مبارح',
    'امس',
    /(?<!(?:من|زي) )زمان/,
    'سابقا',
    'كنت',
    'سمعت',
    'قريت',
    'قرات',
    'بيقولوا',
    'بيقول',
    'اللي فات',
  ),
  /مش ب(?:عمل|لعب) /,
  /(?:الجيم|النادي) القديم/,
  /(?:الاسبوع|الشهر|السنه|المره) (?:اللي فات|الماضي|السابق)/,
);
/** Whether something is so, or good: it is to be answered, and asks for nothing. */
const ASKED = anyOf(
  / (?:ولا|او|ام) (?:لا|ايه)(?= *$)/,
  /^(?:هو|هي) (?:ال|لازم|ينفع|ممكن|انا|احنا|فيه?(?!\p{L}))|^هل (?!ممكن|يمكن|تقدر|تستطيع)|^(?:ما|ايه) راي/u,
  /(?:is|are) (?:that|this|it|these) (?:\p{L}+ )?(?:enough|ok|okay|good|bad|normal|too (?:much|little|many))(?= *$)|(?:كده|كدا|ده|هذا|هل) (?:كفايه|كافي|يكفي|كويس|تمام|صح|مناسب|كتير)(?= *$)/u,
  /^(?:do|does) \p{L}+(?: \p{L}+)? (?:build|help|burn|grow|hurt|work|cause|count)(?!\p{L})/u,
  /^ا\p{L}+ (?:\p{L}+ ){1,2}ولا \p{L}+(?= *$)/u,
  /^ما (?:اهميه|فايده|فاءده|معني|سبب|افضل)/,
  /^(?!no )\p{L}+(?: \p{L}+)? or \p{L}+(?: \p{L}+)?(?= *$)|(?<!(?:to|wanna) )(?:looks?|seems?|sounds?) \p{L}+(?= *$)/u,
  /^(?:i )?(?:don'?t|do not) (?:want to|wanna) (?:get |be )?(?:hurt|injured)(?: myself)?(?= *$)/,
  /^how (?:do|can|should|to) (?:i )?(?:avoid|prevent|not get) (?:injur|hurt|pain|getting)/,
  /^(?:what (?:would |will )?happens? )?if i (?!.*(?:please|want|can(?!'?t)|could)).*(?:happen|would|lose|too much|too many)/,
  /^(?:طب |طيب |هو )?لو (?:انا )?\p{L}+ت (?:.* )?(?:ه[ينتا]?(?:حصل|جر[اي]|خسر|خس|تخن|بقي|اثر|ضر|ضعف|كبر|وقف)|يحصل)\p{L}*/u,
  /^(?:how|why) (?:do|does|can|would) (?:people|anyone|anybody|they|he|she|some)(?!\p{L})/u,
  /^(?:is|are|does|did|was|were|do (?=i |we |you |they |people )) ?(?!it possible|there (?:a|any) way)|^what do you think/,
);
/** What shall stay as it is, what one doesn't say, and what has been done already. */
const TURNED_DOWN = anyOf(
  /(?<!\p{L})(?:i(?:'m| am)? )?(?:never said|not saying|wouldn'?t say(?! no)|didn'?t say)(?!\p{L})/u,
  /(?<!\p{L})(?:don'?t|do not|never) (?:you dare )?(?:ever )?(?:(?:turn|switch) (?:\p{L}+ )*off|delete|remove|hide|disable|reset|change|touch|(?:switch|put|move) (?:me|it) (?:to|on)|give me [0-9] days|make (?:\p{L}+ ){1,4}(?:hard|easi|long|short|heavi|light|bigg|small)\p{L}*er)(?!\p{L})/u,
  /(?<!\p{L})(?:م(?:ا )?ت(?:قفل|طفي|مسح|حذف|شيل|لغي|خفي|صعب|غير)\p{L}*ش|لا ت(?:قفل|طفي|طف|مسح|حذف|شيل|لغي|لغ|خفي|خف|غير))(?!\p{L})/u,
  /^(?:i'?m |im )?(?:so |very |really )?glad(?!\p{L})|^(?:thanks|thank you) for(?!\p{L})|^شكرا (?:علي|انك)(?!\p{L})/u,
  /(?<!\p{L})(?:keep|leave) (?:the |my )?cardio(?= *$| please)/u,
  /(?:cross ?fit|lifting|calisthenics) (?:is not|isn'?t) (?:for me|my thing)(?= *$)|عمري ما ه?\p{L}+ (?:ال)?(?:كروس|باور|كال)/u,
  /(?:i'?m|i am|am) not (?:lactose )?(?:intolerant|allergic)|(?:معنديش|ما عندي|ليس لدي|مش عندي) (?:اي )?حساسي/,
);
const ABOUT_OTHERS = anyOf(
  // "ابي" is "my father", and in the Gulf "I want".
  new RegExp(
    `^و?(?!ابي (?!ي|بي|عند|كان|عمره|مريض))${SOMEBODY_ELSE} (?!.*(?:مفيش|وقتي|معايا|(?<!\\p{L})i'?m(?!\\p{L})))`,
    'u',
  ),
  /^و?(?:my (?:kids|parents|friends|sons|daughters|family|roommates?)|عيالي|ولادي|اولادي|اهلي|اخواتي|زمايلي|المدرب|مديري) (?!.*(?:i want|i need|عايز|اريد|وانا))/,
  /^(?:(?:he|she|they)(?:'s|'re|'ll)?|people|everyone|everybody|some people|most people|(?:power)?lifters) (?!.*(?:i want|i need))/,
  /^(?:في |معظم |كل |اغلب )?(?:ال)?(?:ناس|واحد|اصحابي|صحابي)(?!\p{L})/u,
  // "Whoever trains for an hour."
  /^(?:اللي|الي|من) ب?[يت]\p{L}{3,}|^(?:who(?:so)?ever|anyone who|those who) /u,
);
/** "Does it grow the chest?" */
const DOES_SO = /(?<!\p{L})ب[يت]\p{L}{2,}/u;
const QUESTION_MARK = /^ *[?؟]/;

/** What is broken or new since then is so now, and an order is a wish. */
const STILL_SO = anyOf(
  /broke|bought|(?<!\p{L})(?:got|make|change|put|set)(?!\p{L})/u,
  /باظ|عطل|اشتر|جديد/,
  wordOf(/(?:رجع|غير|زود|قلل|ظبط|اعمل)(?:لي|ي|ه|ها)?/),
);

/** "Why are there squats twice a week?", "what is push pull legs?" "Why don't we train on Friday?" is a wish. */
export const ASKS_WHY = anyOf(
  /^(?:\p{L}+ ){0,2}(?:why|how come)(?!\p{L})(?! (?:not|don'?t|can'?t|won'?t) ?(?:we|you|i)?(?!\p{L}))[^?؟.!\n]*[?؟.! ]*$/u,
  /^(?:\p{L}+ ){0,2}(?:ليه|ليش|لماذا|علاش)(?!\p{L})(?! (?:لا|مش|(?:ما |م|لا )ن\p{L}+)(?!\p{L}))[^?؟.!\n]*[?؟.! ]*$/u,
  /^(?:what(?:'?s| is| are) (?!(?:an? )?(?:good|better|other|alternative))(?:an? )?(?!my |the |your )[^?؟.!,\n]{2,30}|what does [^?؟.!,\n]{2,30} (?:mean|stand for))[?؟.! ]*$/u,
  /^(?:(?:يعني|ايه هو|هو|وش|شو|ايش) )*(?:يعني ايه|ايه هو|ايه هي|ما هو|ما هي|ما معني|وش يعني|شو يعني|ايش يعني|ya3ny eh) [^?؟.!،\n]{2,30}[?؟.! ]*$/u,
);

/** "Why is there no squat this week?" */
export const ASKS_WHY_NOT =
  /(?<!\p{L})(?:why|how come)(?!\p{L}).*(?<!\p{L})(?:no|not|n'?t|without|never)(?!\p{L})|(?<!\p{L})(?:ليه|ليش|لماذا|لم)(?!\p{L}).*(?<!\p{L})(?:م(?:ا )?فيش|ما ?في|ما فيه|لا (?:يوجد|توجد|ارى|اجد)|مش موجوده?|مو موجوده?|بدون|من غير|ماكو)(?!\p{L})/u;

/** "I wish I could train 6 days." */
const CANT_BE =
  /(?<!\p{L})(?:(?:i )?wish i (?:could|had|were|was)|if only i|يا ?ريتن[اي]|كان نفسي)(?!\p{L})/u;

/** "My friend is vegan", "I ran 30 minutes yesterday." */
export const isOfOthersOrPast = (clause: string): boolean =>
  !WILL_KILL_ME.test(clause) &&
  (ABOUT_OTHERS.test(clause) ||
    CANT_BE.test(clause) ||
    MISSED_IT.test(clause) ||
    (TOLD.test(clause) && !WISH_WORDS.test(clause) && !STOP_WORDS.test(clause) && !STILL_SO.test(clause)));

/** "My wife will kill me if that alarm rings at 5 again, make it 7": the wish is his own. */
const WILL_KILL_ME =
  /(?<!\p{L})(?:will|is going to|is gonna|'?ll) (?:kill|divorce|murder) me if(?!\p{L})|(?<!\p{L})(?:ه|ح|را?ح |ب)?[يت](?:قتل|دبح|ذبح|موت|طلق|طرد)ن?ي (?:لو|اذا)(?!\p{L})/u;

const asksForNothing = remembering(
  (clause): boolean =>
    isOfOthersOrPast(clause) ||
    ASKED.test(clause) ||
    ASKS_WHY.test(clause) ||
    TURNED_DOWN.test(clause) ||
    denies(clause, LIGHT_WEEK),
);

/** A text without the clauses that only tell or ask: "my friend is vegan", "I ran 30 minutes yesterday". */
export const withoutTelling = (text: string): string =>
  leftOver(
    text,
    clauseSpans(text),
    ({ text: clause, end }) =>
      asksForNothing(clause) || (DOES_SO.test(clause) && QUESTION_MARK.test(text.slice(end, end + 2))),
  );
