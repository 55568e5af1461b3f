import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { musclesIn } from '../body-words';
import { clauseSpans, isFiller, leftOver } from '../clauses';
import { WITHOUT_DYING } from '../danger/not-meant';
import { asForbidden } from '../danger/only-forbids';
import { exercisesNamedIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf, everywhere } from '../phrases';
import { wantsAnswer } from '../questions';
import type { Message } from '../reading';
import { remembering } from '../remembering';
import { NOT_ONLY_TODAY, sessionDayIn } from '../session-day';
import { BACK_NEXT_WEEK, UNTIL_WHEN } from '../spans';
import { FOR_LIFE } from '../time-words';
import { likeliestWish, rankedWishes, type Scored } from '../wishes/likeliest-wish';
import { asidesIn } from './asides';
import { ASKS, asksForNothing, LAUGHS, saysOnlyWhen } from './asks';
import type { Detail } from './details';
import { knownFoodsIn } from './foods';
import { leavesAlone, wantsNoOther } from './left-alone';
import { BY_MEAL, isNarrow, type Limit, limitsIn } from './limits';
import { withoutMockery } from './mockery';
import { tellsOfOccasion } from './occasions';
import { isAskedByAll } from './one-question';
import {
  BEGINS_ASKING,
  bare,
  IS_FINE,
  laterIn,
  partsOf,
  piecesIn,
  pointsBack,
  refersBack,
  SUITS_ME,
} from './parts';
import { wishedAfterMeal } from './told-meal';
import { partOf } from './wished';
import { subjectOf, wishWith } from './wishes';

/** "Hi coach, no squats please, thanks a lot": of this only the squats are a wish. */
const CIVILITIES = anyOf(
  /^(?:(?:hi+|hello|hey+|hiya|yo|good (?:morning|evening|afternoon)|how (?:are|r) (?:you|u)(?: doing| today)?)(?: there)?(?: (?:coach|kivo|captain|man|bro|mate|dude|buddy))*[\s,،.!?؟]+)+/,
  /^(?:(?:اهلا(?: وسهلا| بيك)?|(?:يا )?هلا(?: والله)?|مرحبا|هاي|(?:صباح|مساء) (?:الخير|النور|الفل)|(?:ال)?سلام(?: عليكم(?: ورحمه الله(?: وبركاته)?)?)?|ازيك|عامله? ايه|كيفك|كيف حالك|شلونك|شخبارك|اخبارك ايه|(?:يا )?(?:كابتن|كوتش|كيفو)|يا مدربي?)(?:[\s,،.!?؟]+|$))+/,
  /[\s,،.]*(?<!\p{L})(?:(?<!no )thanks?(?: (?:you|u))?(?! for)(?: (?:so much|very much|a lot|in advance|mate|man|bro|coach|dear|love|my friend))*|thx|tysm|cheers(?: mate)?|ta(?=[\s!.]*$)|much appreciated)(?!\p{L})/u,
  /[\s,،.]*(?<!\p{L})و?(?:(?:(?:الف )?شكرا|ميرسي|مرسي|merci)(?: (?:جزيلا|بزاف|ليك|لك|جدا|يا \p{L}+))*|متشكره?|مشكور|تسلم(?: ايدك)?|يعطيك العافيه|(?:الله|ربنا) ي(?:خليك|كرمك|وفقك|سعدك|حفظك|عافيك))(?!\p{L})/u,
  /(?<=(?:مشكور|شكرا|تسلم)[^\n]*)[\s،,.]*(?<!\p{L})(?:و?(?:انت )?ما ?قصرت(?:وا|ي)?|تعبت(?:ك|كم) مع(?:ي|انا))(?: (?:اليوم|والله|ابدا))*(?!\p{L})/u,
  /(?<!\p{L})kindly(?!\p{L}),? */u,
  /[\s,،]*(?<!\p{L})(?:if (?:it'?s )?(?:possible|ok|okay)|if you (?:can|could|don'?t mind))(?!\p{L})/u,
  /[\s,،]*(?<!\p{L})(?:(?:لو|اذا) (?:سمحت[يم]?|ممكن|امكن)|من فضلك|بعد اذنك|معلش|والله(?! ما)|بصراحه)(?!\p{L})/u,
  /[\s،,]*(?<!\p{L})يا (?:غالي|غاليه|حبيبي|حبيبتي|باشا|معلم|نجم|فندم|ريس|برنس|وحش|بطل|صاحبي|صديقي|اخوي|اخي|عم|كبير)(?!\p{L})/u,
  /^(?:you know(?: what)?|so yeah|well|تعرفي? ان|عارفي? ان|بص|شوف)(?:[\s,،]+)/,
);
const ENDS_SENTENCE = /[\s،,.!?؟]+$/u;
const EDGES = /^[\s،,.!?؟]+|[\s،,]+$/gu;

const withoutCivilities = (text: string): string => {
  const rest = text.replace(everywhere(CIVILITIES), ' ').replace(/ {2,}/g, ' ').replace(EDGES, '');
  return /\p{L}/u.test(rest) && !saysOnlyWhen(rest) ? rest : text;
};

/** "Because" and "although", but neither "that's why", "does it cause pain" nor what somebody trains for: "عشان اخس". */
const BECAUSE =
  '(?<!\\p{L})(?:because(?: of)?|(?<!(?:does|do|can|could|will|might|may|to)(?: \\p{L}+){0,3} )cause|cuz|coz|bcz|since(?= (?:i|my|we|our|the)(?!\\p{L}))|(?:و)?لان(?:ي|نا|ه|ها|هم)?|اصل(?:ي|نا|ه|ها|هم)(?= \\p{L})|(?:عشان|علشان)(?! (?:كده|كدا|خاطر|(?:ان)?(?:اخس|انزل|انحف|اضعف|ازيد|ازود|اكبر|اضخم|ابني عضل|اقوي|اشد|اتعلم|اركز|اتمرن|اتدرب|العب(?! مع)))\\p{L}*)|بسبب|بما ان|(?:مع|رغم|بالرغم من) ان(?:ي|نا|ه|ها)?|even though|although)(?!\\p{L})';
/** Where what is wished begins again. */
const WISHES_AGAIN = anyOf(
  /[,،.;!؟?\n]/u,
  /(?<!\p{L})(?:و?كمان|و?بعدين|و?ايضا|ثم|لكن)(?!\p{L})/u,
  /(?<!\p{L})(?:so|then|but|and|also|please|can|could|i (?:want|need|can only)|give|make|let'?s|put|no|skip|remove|add|keep|set)(?!\p{L})/u,
  /(?<!\p{L})[فو]?(?:بلاش|عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|اريد|ممكن|خل(?:ي|يني|يلي|يها|يه|نا|ينا)?|شيل\p{L}*|زود\p{L}*|قلل\p{L}*|خفف\p{L}*|غير\p{L}*|بدل\p{L}*|ضيف\p{L}*|حط\p{L}*|وقف\p{L}*|فكرني|ذكرني|اديني|هات\p{L}*|اجعل|قصر\p{L}*|م[اتن]\p{L}+ش)(?!\p{L})/u,
);
const REASON = new RegExp(`${BECAUSE}(?:(?!${WISHES_AGAIN.source}).)*`, 'gsu');

/** "It takes long because of the rests, cut them": what the wish speaks of stays. */
function withoutReasons(said: string): string {
  const rest = said.replace(REASON, ' ');
  return rest !== said && piecesIn(rest).some(({ text }) => refersBack(text)) ? said : rest;
}

/** What is told beside a wish: of one's day, of others, or nothing at all; what others ask about is told here. */
const ONLY_TELLS = /^talk:(?:told|others|life|chat|calm|gym|ask)(?!\w)/;
const AGE =
  /^(?:i'?m|i am|انا)? ?(?:not |مش )?(?:عندي |عمري )?\p{N}{2}(?: years? old| سنه)?(?: now| دلوقتي| anymore)?$/u;
/** "A lighter week? Nah." */
const REFUSES = /^(?:nah|nope|no|لا+)(?: (?:thanks?|thx|شكرا))?$/u;
const onlyTells = (clause: string): boolean => {
  if (REFUSES.test(clause) || BEGINS_ASKING.test(clause)) return false;
  // "I hate running, but want more stamina."
  if (DISLIKES.test(clause)) return false;
  if (isFiller(clause) || tellsOfOccasion(clause) || AGE.test(clause)) return true;
  const { wish, score } = likeliestWish(clause);
  return ONLY_TELLS.test(wish) && score >= PLAIN_TALK && !wantsAnswer(clause);
};
const PLAIN_TALK = 0;
const RATHER_TALK = -0.1;
const DISLIKES =
  /(?<!\p{L})(?:hate|can'?t stand|don'?t like|not a fan)(?!\p{L})|(?<!\p{L})(?:[اب]?كره|(?:مش|ما|لا) ب?ا?حب|مبحبش)(?!\p{L})/u;

/** A clause that only tells something is no part of the wish beside it. */
const withoutTalk = (text: string): string => {
  const clauses = clauseSpans(text);
  if (clauses.length < 2 || SUITS_ME.test(text)) return text;
  // "Squats finished me today, new record!": what is left of joy is no complaint.
  const { wish, score } = likeliestWish(text);
  if (wish === 'talk:chat:glad') return text;
  // "Oh great, lunges again. My favourite": what is left of a joke is no wish.
  if (wish === 'talk:chat:banter' && score >= RATHER_TALK) return text;
  if (clauses.some((clause) => pointsBack(clause.text))) return text;
  return leftOver(
    text,
    clauses,
    (clause) => onlyTells(clause.text) && !QUESTION_MARK.test(text.slice(clause.end)),
  );
};

const QUESTION_MARK = /^ *[?؟]/;

/** "My brother thinks squats ruin your knees, is that true?" asks whether they do. */
const HEARSAY = anyOf(
  /^(?:(?:my|a|some|the) [\p{L}' ]{2,30}? (?:says?|said|thinks?|told me|claims?|reckons?|swears?|keeps? (?:saying|telling me))|i(?:'?ve)? (?:heard|read)) (?:that )?/u,
  /^(?:\p{L}+ ){1,3}?(?:ب?[يت]قول(?:وا|ون)?|قال(?:ت|وا)?)(?:ل?ي|ولي)? (?:ان )?/u,
);
const IS_IT_TRUE =
  /[\s،,.]*(?<!\p{L})(?:(?:is (?:that|this|it|he|she) )?(?:true|right)|(?:هل |ا)?(?:(?:ال)?كلام )?(?:ده |هذا )?(?:صح|صحيح|حقيقي|بجد))(?: هذا| ذلك)?(?: ولا لا)? *[?؟]* *$/u;
const withoutHearsay = (text: string): string =>
  HEARSAY.test(text) &&
  (/[?؟]/.test(text) || IS_IT_TRUE.test(text)) &&
  wishWith(likeliestWish(text).wish) === undefined
    ? `${text
        .replace(HEARSAY, '')
        .replace(IS_IT_TRUE, '')
        .replace(/[\s?؟]+$/u, '')}?`
    : text;

const HOUR =
  '(?:ال)?(?:ساعه )?\\p{N}{1,2}(?::\\p{N}{2})? ?(?:[ap]m|الصبح|الضهر|الظهر|العصر|المغرب|بالليل|بليل|مساء|صباحا)(?!\\p{L})';
const GIVEN_UP = new RegExp(
  `(?<!\\p{L})(?:(?:instead of|rather than|not|no more|بدل|بدال|بدلا من|مش|مو|وليس|لا) (?:(?:at|in|on|the|more|for) )*(${HOUR}|(?:ال)?\\p{L}+)(?= *(?:$|[،,.;!؟?\\n]))|(?<=(?:move|change|shift|انقل|غير|خلي).*)(?:from|من) (${HOUR})(?= (?:to|ل|الي)))`,
  'gu',
);
const AIM =
  /^(?:strength|size|mass|bulk\p{L}*|muscles?|cardio|endurance|(?:لل?|ال)?(?:قوه|تضخيم|ضخامه|عضل|عضلات|تنشيف|تحمل|كارديو|تخسيس))$|(?<!\p{L})(?:for|stronger|(?:لل?|ال)(?:قوه|تضخيم|ضخامه|تنشيف|تحمل))(?!\p{L})/u;
const OF_FOOD =
  /(?<!\p{L})(?:protein|carbs?|fats?|calories|(?:ال)?(?:بروتين|كارب|كاربوهيدرات|نشويات|دهون|سعرات))(?!\p{L})/u;
/** "At 8 in the morning, not at night." */
const PART_OF_DAY =
  /(?<!\p{L})(?:night|evening|morning|afternoon|noon|(?:(?:ب|ف)?ال|ب)?(?:ليل|صبح|مساء?|عصر|ضهر|ظهر|مغرب|فجر|صباح)ا?)(?!\p{L})|\p{N} ?[ap]m(?!\p{L})/u;
/** "At 7 pm instead of 9 am", "back, not chest", "for strength, not for size". Days, foods and exercises have an order of their own. */
/** "Gain muscle, not lose weight." */
const OTHER_AIM =
  /[\s،,]*(?<!\p{L})(?:not|instead of|rather than|مش|مو|مب|بدل ما|وليس|لا) (?:to )?(?:los(?:e|ing)|gain(?:ing)?|bulk(?:ing)?|cut(?:ting)?|[ان]?(?:خس|نحف|نزل|زيد|تخن|ضخم|نشف)|انقاص|زياده) ?(?:weight|fat|muscle|(?:ال)?(?:وزن|وزني|دهون|عضل))?(?= *(?:$|[،,.]| (?:انا )?(?:عا[يو]زه?|ابي|ابغي|بدي|ودي|اريد|i want)(?!\p{L})))/gu;
/** "Done with cutting, I want to gain", "خلصت تنشيف وعايز اضخم". */
const AIM_THAT_IS_OVER =
  /(?<!\p{L})(?:(?:i'?m |im |i am )?(?:done|finished|through|over|fed up|bored|sick|tired|enough)(?: with| of)? (?:the |my |this )?(?:cut(?:ting)?|bulk(?:ing)?|diet(?:ing)?|deficit|surplus|(?:los|gain)ing(?: weight| fat| muscle)?)|(?:انا )?(?:خلصت|خلصنا|انتهيت من|انتهت مرحله|كفايه|يكفي|بطلت|زهقت من|مليت من|تعبت من|طفشت من) (?:ال)?(?:تنشيف|تخسيس|تضخيم|دايت|رجيم|حميه|بالك|bulk|cut)(?: (?:بقي|خلاص|كده))?)(?!\p{L})|(?<!\p{L})من (?:ال)?(?:خساره|خسران|انقاص|فقدان|نزول|زياده) (?:ال)?(?:وزن|دهون)(?= (?:الي |ل))|(?<!\p{L})من (?:ال)?(?:(?:ضخامه|قوه)(?= الي )|(?:تنشيف|تخسيس|تضخيم)(?= الي (?!(?:ال)?(?:تنشيف|تخسيس|تضخيم))))/gu;
const AIMS =
  /los(?:e|ing)|gain|bulk|cut|muscle|اخس|انحف|انزل|ازيد|اتخن|[اتن]ضخم|[اتن]نشف|تضخيم|ضخامه|تنشيف|تخسيس|قوه|strength|عضل|وزن/;
const withoutOtherAim = (text: string): string => {
  const rest = text.replace(OTHER_AIM, ' ').replace(AIM_THAT_IS_OVER, ' ');
  return AIMS.test(rest) ? rest : text;
};

/** "I'd rather do full body than this upper lower thing." Of foods and exercises both count. */
const withoutLessLiked = (text: string): string =>
  text.replace(LESS_LIKED, (said) =>
    usualExercisesIn(said).length + knownFoodsIn(said).length > 0 ? said : ' ',
  );
const LESS_LIKED =
  /(?= (?:than|over|to) )(?<=(?<!\p{L})(?:rather|prefer)(?!\p{L})[^،,.;!؟?\n]+) (?:than|over|to(?= (?:the|this|that))) [^،,.;!؟?\n]+/gu;

const withoutGivenUp = (text: string): string =>
  withoutLessLiked(withoutOtherAim(text)).replace(GIVEN_UP, (all, named = '', from = '') =>
    from ||
    /\p{N}/u.test(named) ||
    (PART_OF_DAY.test(named) && PART_OF_DAY.test(text.replace(all, ' '))) ||
    (AIM.test(named) && AIM.test(text.replace(all, ' '))) ||
    (OF_FOOD.test(named) && OF_FOOD.test(text.replace(all, ' '))) ||
    (musclesIn(named).length > 0 && musclesIn(text.replace(all, ' ')).length > 0)
      ? ' '
      : all,
  );

const WANT =
  "(?:عا[يو]زه?|محتاجه?|حابه?|ابي|ابغي|بدي|ودي|اريد|اود|ارغب في|i (?:want|need|wanna|would like)|i'?d like|just)";
/** "I don't want to change the days, I want shorter workouts": what is to stay is no wish beside another. */
/** "Make it shorter, the rest stays the same": what is to stay needs nothing. Of muscles and exercises it tells which. */
const STAYS =
  /[\s،,]*(?:and |but |و|بس |لكن )?(?:(?:the |my )?\p{L}+(?: \p{L}+)? (?:stays?|remains?) (?:the same|as (?:it|they) (?:is|are|was|were))|(?:leave|keep) (?:the |my )?\p{L}+(?: \p{L}+)? (?:the same|as (?:it|they) (?:is|are))|(?:سيب|خلي|اترك)\p{L}* (?:ال)?\p{L}+(?: \p{L}+)? زي ما (?:هو|هي|هم))(?!\p{L})/gu;
const withoutWhatStays = (text: string): string =>
  withoutAllowed(withoutLeftAlone(text.replace(NOT_WHOLLY, ''))).replace(STAYS, (said) =>
    musclesIn(said).length + usualExercisesIn(said).length + knownFoodsIn(said).length > 0 ? said : ' ',
  );

/** "Less bread, but don't take it out completely." */
const NOT_WHOLLY =
  /[\s،,]+(?:(?:and|but|just|بس|لكن) )*(?:(?:(?:مش|ما|لا|من غير ما|بدون ما) (?:عا[يو]زه? )?[اتن]?(?:شيل|قطع|منع|لغي|بطل)|مت(?:شيل|قطع|منع|لغي))\p{L}* (?:خالص|كله|كلها|كلهم|نهاييا?|تماما)|(?:not|don'?t) (?:(?:cut|take|remove|drop)(?:ting)? (?:it |them )?(?:out )?)?(?:completely|entirely|altogether|totally))(?= *(?:$|[،,.]))/gu;

/** "More bench, but without making the workout longer": he changes no length unasked. */
function withoutLeftAlone(text: string): string {
  const pieces = piecesIn(text);
  const rest = pieces.filter((piece) => !leavesAlone(piece.text));
  if (rest.length === pieces.length || rest.length === 0) return text;
  return rest
    .map(({ start, end }) => text.slice(start, end))
    .join(' ')
    .replace(ENDS_OPEN, '');
}
const ENDS_OPEN = /[\s،,]+(?:and|but|بس|لكن|و)?[\s،,]*$/u;

/** "Box jumps out, skipping rope is fine" speaks of two exercises; "no squats, front squats are fine" of one kind. */
function withoutAllowed(text: string): string {
  const clauses = clauseSpans(text);
  if (clauses.length < 2 || !clauses.some((clause) => IS_FINE.test(clause.text))) return text;
  return leftOver(text, clauses, (clause) => {
    const named = IS_FINE.test(clause.text) ? usualExercisesIn(clause.text) : [];
    const others = exercisesNamedIn(text.replace(clause.text, ' ')).flat();
    return named.length > 0 && named.every(({ id }) => !others.includes(id));
  });
}

const UNCHANGED = new RegExp(
  `(?<!\\p{L})(?:(?:مش|مو|مب|ما|لا) ${WANT} (?:ان )?(?:اغير|تغيير|اقلل|تقليل|ازود|زياده|انقص|اشيل|الغي)|i (?:don'?t|do not) (?:want|need) (?:to )?(?:chang|reduc|cut|drop|add|touch)\\p{L}*)(?!\\p{L})[^،,.;]*?[،,.; ]+(?:انا |بس |لكن |but )*(?=${WANT} )`,
  'gu',
);

/** "Don't make it easier, make it shorter." */
const NOT_SO =
  /(?<!\p{L})(?:(?:don'?t|do not) (?:make|change)|لا ت(?:غير|جعل|خلي)|مت(?:غير|خلي)\p{L}*ش)(?!\p{L})[^،,.;]*[،,;]+\s*(?=(?:make|change|just|غير|اجعل|خلي|بس غير)(?!\p{L}))/gu;

const TAKES_BACK =
  '(?:لا+ (?:خلاص|لا+|استن[يي]|سيبك|بلاش كده)|(?:ولا|لا) ا?قول(?:ك|لك)|actually,? no|no,? (?:wait|actually)|wait,? no|scratch that|(?:never ?mind|forget) (?:it|that)(?! (?:last|change|one)(?!\\p{L}))|on second thoughts?|or rather)';
/** "5 days? No, leave it at 4": what came before it counts no more. */
const TAKEN_BACK = new RegExp(
  `^.+(?:(?<!\\p{L})${TAKES_BACK}(?!\\p{L})[\\s،,.!]*|(?:[?؟…]|\\.\\.)\\s*(?:no|nah|nope|لا+)[\\s،,.!]+(?:(?:ما?ليش|ما لي) (?:نفس|خلق|مزاج) )?(?=(?:${WANT}|خلي|سيب|make|keep|leave|give|let)\\p{L}*(?!\\p{L})))`,
  'su',
);
/** "Take out the bread. No, wait, leave it." */
const LEAVES_IT =
  /(?<!\p{L})(?:leave|keep) (?:it|them|that)(?: in| there| as it is)?[\s.!]*$|(?<!\p{L})(?:سيب|خلي|اترك)(?:ه|ها|هم)(?: (?:زي ما (?:هو|هي|هم)|موجود\p{L}*))?[\s.!]*$/u;
const CHANGED_MIND = /^.+[\s،,.]((?:رجعت في كلامي|غيرت ر[اي]+|(?:i )?changed my mind)[\s.!]*)$/su;
/** "I changed my mind, I want to gain": only what follows counts. */
const WITH_NEW_MIND = /^(?:غيرت ر[اي]+|رجعت في كلامي|(?:i(?:'?ve)? )?changed my mind)[\s،,.!:]+(?=\S+ \S+)/u;
/** "8 exercises at most, actually make it 5": the last number is said of the same. */
const CORRECTED =
  /(?<!\p{N})\p{N}{1,3}(?!\p{N})([^\p{N}]+?)[\s،,.…]+(?:(?:actually|no|wait|sorry|or rather|i mean|لا+|استن[يي]|قصدي|اقصد|معلش|ولا اقولك) *[،,.]* *)+(?:(?:make|let'?s (?:make|do|say)) (?:it|that) |خل(?:يه[ام]?|ها|هم) )?(\p{N}{1,3})(?= *(?:$|[،,.!]|better|احسن|افضل))/u;

/** "5 sets again? Make it 3": the same, without a word of correcting. */
const MADE_ANOTHER =
  /(?<!(?<!\p{L})(?:took|lasted|weigh|lost|gained|slept|ate|did|ran|[اي]?خدت?|استغرق|وزني|خسيت|نزلت|زدت|نمت|ا?كلت|عملت|جريت)(?: \p{L}+)? )(?<!\p{N})\p{N}{1,3}(?!\p{N})((?:(?!too m|كتير|كثير|واجد|وايد|instead|بدل|to(?:day|morrow)|نهارد|بكره|باجر|غدا)[^\p{N}])+?)[\s،,.…؟?!]+(?:(?:just )?make (?:it|that|them)|خل(?:يه[ام]?|ها|هم|وه[ام]?)|(?<!(?:kgs?|kilos?|lbs?|pounds?|كيلو|كجم|كغ)[\s،,.…؟?!]+)(?:i (?:need|want)|(?:انا )?(?:عا[يو]زه?|ابي|ابغي|بدي)(?:هم|ها)?)) (\p{N}{1,3})(?= *(?:$|[،,.!؟?]|بس|only|please|pls))/u;

/** "3 days aren't enough, make it 5." */
const NOT_ENOUGH =
  /(?<!\p{N})\p{N}{1,3}(?!\p{N})((?: \p{L}+){1,3}?) (?:(?:is|are|was)(?: not|n'?t) enough|(?:مش|مو|مب) (?:كفايه|كافي\p{L}*)|(?:ما|لا) ?ت?كفي\p{L}*|قليله?)[\s،,.!]+(?:make (?:it|that|them)|i (?:need|want)|خل(?:يه[ام]?|ها|هم|وه[ام]?)|(?:انا )?(?:عا[يو]زه?|ابي|ابغي|بدي)(?:هم|ها)?) (\p{N}{1,3})(?= *(?:$|[،,.!؟?]))/u;

/** "Stop making me do 12 reps, 8 is plenty\", "I used to do 5 days, that's over. 3 is realistic." */
const IS_PLENTY =
  /(?<!\p{N})\p{N}{1,3}(?!\p{N})( (?!too m|كتير|كثير|واجد|وايد)\p{L}+(?: (?!too m|كتير|كثير|واجد|وايد)\p{L}+)?)(?:[،,.;؟?!]+[^\p{N}،,.;؟?!]+)?[\s،,.;؟?!]+(?:(?:just|now|maybe|دلوقتي|الحين|يمكن) )?(\p{N}{1,3}) (?:(?:is|are|would be|will be|sounds?|feels?|هيبقي|هتبقي|يكون) )?(?:more )?(?:plenty|enough|fine|realistic|better|doable|perfect|ideal|ok|okay|my max|the max|كفايه|يكفي|تكفي|بس|احسن|افضل|انسب|مناسب|معقول|تمام|حلو)(?= *(?:$|[،,.!]))/u;

/** "Not 3 days, 4": the second number is said of the same. */
const NOT_SO_MANY =
  /(?<!\p{L})(?:not|مش|مو|مب|ليس) \p{N}{1,3}((?: \p{L}+){1,4}?)(?:[،,.]+ ?| (?=but|بل))(?:(?:but|بل|لا) )?(\p{N}{1,3})(?= *(?:$|[،,.!]|(?:and|but|بس|و\p{L}+)(?!\p{L})))/u;

/** What was done so often is to be done less. */
const IT_WAS = /(?<!\p{L})(?:(?:i )?used to|كنت|كنا)(?!\p{L}) ?/u;

/** "You said 3 minutes of rest, can it be 90 seconds?", "5 meals?? 3 please": how it is now. */
const AS_IT_IS = anyOf(
  /(?<!\p{L})(?:you(?:'?ve| have)? (?:said|say|told me|gave me|give me|put|set|want me to|have me|keep (?:saying|telling me|giving me))|(?:it|the (?:app|plan)) (?:says|gives me))(?!\p{L})[^.!?؟،,\n]*?(?<!\p{N})(?<said>\p{N}+)(?!\p{N})/u,
  /^(?:me|you) (?<me>\p{N}+)(?!\p{N})/u,
  /(?<!\p{L})(?:the (?:rest )?timer|(?:ال)?(?:عداد|تايمر|موقت))(?!\p{L})[^.!?؟،,\n]*?(?<!\p{N})(?<timer>\p{N}+)(?!\p{N})/u,
  /(?<!\p{L})(?:انت )?(?:قلت|قايل|قايلي|[بت]{1,2}?قول|كاتب|كتبت|طالعه?|حاطط|حاط|حطيت|مخلي|مديني)(?:ه|ها|ل?ي|لنا|هالي|هولي)? ?(?:لي )?[^.!?؟،,\n]*?(?<!\p{N})(?<told>\p{N}+)(?!\p{N})/u,
  /(?<!\p{N})(?<mocked>\p{N}+) \p{L}+(?: ايه(?!\p{L})|[?؟!]{2,})/u,
  // "The rest is 60 seconds, I need 90", "90 seconds aren't enough, make it 4 minutes".
  /(?<!\p{L})(?:is|are)(?: set (?:to|at))? (?<is>\p{N}+)(?!\p{N})(?=[^\n]{0,40}(?:i (?:need|want)|i'?d like|should be|make (?:it|that|them)|change (?:it|that) to) (?:\p{L}+ )?\p{N}+ ?(?:min|sec|hour|دقي|دقا|ثان|ساع))/u,
  /(?<!\p{N})(?<few>\p{N}+)(?!\p{N}) [^\p{N}\n]{0,40}?(?:(?:isn'?t|aren'?t|not) enough|too (?:short|few|little|long|much|many)|(?:كتيره?|كثيره?|وايد|واجد|بزاف|طويله?) (?!من )|(?:مش|مو|مب|ما|لا) ?ب?[يت]?كفي\p{L}*|ما?ب?[يت]كفي\p{L}*|مش كفايه|قليله?)(?=[^\n]*(?:\p{N}+ ?(?:min|sec|hour|دقي|دقا|ثان|ساع)|(?:نص|نصف|half an) (?:ساعه|hour)|خل\p{L}+ ساعه))/u,
);
/** "The rests are too short, 45 seconds." */
const ONLY_SO_SHORT =
  /(too short|قصيره? (?:اوي|قوي|جدا|مره)?|قصيره?)([،, ]+)(?:only |just |بس )?\p{N}+ ?(?:sec(?:ond)?s?|min(?:ute)?s?|ثانيه|ثواني|دقيقه|دقايق)(?!\p{L}| *(?:please|pls|instead|is|would|بدل|احسن))/u;
function withoutNumberOfNow(typed: string): string {
  const text = typed.replace(ONLY_SO_SHORT, '$1$2');
  const now = AS_IT_IS.exec(text);
  const number = Object.values(now?.groups ?? {}).find((each) => each !== undefined);
  if (!now || number === undefined) return text;
  const next = text.slice(now.index + now[0].length);
  const isAnother =
    (next.match(/\p{N}+/gu) ?? []).some((other) => other !== number) || COUNTS_ANEW.test(next);
  return isAnother ? text.replace(new RegExp(`(?<!\\p{N})${number}(?!\\p{N}) ?`, 'gu'), '') : text;
}
const COUNTS_ANEW =
  /(?<!\p{L})(?:two|three|four|five|six|half|اتنين|اثنين|تلاته?|ثلاثه?|اربعه?|خمسه?|سته|(?:نص|نصف|ربع|تلت|ثلث) ساعه)(?!\p{L})|(?:make it|خليه?ا?|تبقي|يبقي) (?:an? )?(?:minute|hour|دقيقه|دقيقتين|ساعه)(?!\p{L})/u;

/** "Is the powder a must, or can I manage with eggs?" */
const MUST_IT_BE =
  /(?<!(?:مش|مو|مب|ما|لا) )(?<!\p{L})(لازم|ضروري) ولا (?=(?:ا?قدر|ممكن|ينفع|عادي|يكفي|كفايه)(?!\p{L}))/gu;

const DENIES_NUMBER =
  "(?<!\\p{L})(?:(?:please )?(?:don'?t|do not|never) (?:you dare )?(?:make|set|change|turn|put|give) (?:it|this|that|them|me|(?:the|my) \\p{L}+)(?: (?:to|into|at|on|do|train))?|i (?:never|didn'?t|did not|haven'?t) (?:say|said|ask(?:ed)?|want(?:ed)?|tell you|told you)(?: (?:that|for|to|i|you|want(?:ed)?|do|train|need(?:ed)?))*" +
  '|(?:لا |ما |م)ت(?:خلي|جعل|عمل|سوي|دير|حط)\\p{L}*(?: ال\\p{L}+)?|(?:(?:انا|عمري) )*(?:ما ?|م|لم )(?:ا?قلت?|ا?طلبت?|بغيت)ش?(?:لك)?(?: (?:ان[ي]?|عا[يو]زه?|ابي|ابغي|بغيت|بدي|ودي|اريد))*) \\p{N}{1,3}';
const UNITS =
  '(?: (?:days?|times|minutes?|mins?|hours?|sets?|reps?|meals?|ايام|يوم|مرات|دقيقه|دقايق|دقائق|ساعات|مجموعات|عدات|وجبات))';
/** "I never said 4 days, make it 3." */
const DENIED_FOR_ANOTHER = new RegExp(
  `${DENIES_NUMBER}(${UNITS})[\\s،,.!]+(?:(?:but|just|i (?:said|want|need)|make (?:it|that|them)|بس|لكن|قلت|خل(?:يه[ام]?|ها|هم)|(?:انا )?(?:عا[يو]زه?|ابي|ابغي|بغيت|بدي|ودي|اريد)) )+(\\p{N}{1,3})(?!\\p{N})(?= *(?:$|[،,.!]))`,
  'u',
);
/** "Don't make it 5 days." */
const DENIED_NUMBER = new RegExp(
  `(?:^|[،,.!]+ *)(?:(?:and|but|so|بس|لكن) )?${DENIES_NUMBER}${UNITS}?(?: (?:off|a (?:week|day)|في (?:ال)?(?:اسبوع|يوم)|بالاسبوع))?(?= *(?:$|[،,.!]| (?:and|but|بس|لكن)(?!\\p{L})| و\\p{L}))`,
  'gu',
);

/** "No no, I said Thursday, not Tuesday." */
const SAID_BEFORE =
  /^(?:(?:no|nah|nope|لا+)[\s،,]+)+(?:(?:but )?i (?:said|meant)|(?:انا )?(?:قلت|قولت|اقصد|قصدي))(?: (?:لك|ان))? (?!no(?!\p{L})|not(?!\p{L}))/u;

function withoutTakenBack(said: string): string {
  const typed = said
    .replace(SAID_BEFORE, '')
    .replace(DENIED_FOR_ANOTHER, '$2$1')
    .replace(DENIED_NUMBER, ' ')
    .trim();
  if (/\p{L}/u.test(said) && !/\p{L}/u.test(typed)) return allStays(said);
  const now = withoutNumberOfNow(typed.replace(WITH_NEW_MIND, '').replace(MUST_IT_BE, '$1 او '));
  const enough = now.replace(IS_PLENTY, '$2$1');
  const text = (enough === now ? now : enough.replace(IT_WAS, ''))
    .replace(CORRECTED, '$2$1')
    .replace(NOT_ENOUGH, '$2$1')
    .replace(MADE_ANOTHER, '$2$1')
    .replace(NOT_SO_MANY, '$2$1');
  const rest = text.replace(CHANGED_MIND, '$1').replace(TAKEN_BACK, '').trim();
  if (rest === text || !/\p{L}/u.test(rest)) return text;
  if (LEAVES_IT.test(rest)) return allStays(rest);
  // It is still said of the same day.
  const isOfToday = sessionDayIn(text) === 'today' && sessionDayIn(rest) === null;
  const meant = isOfToday ? `${/[ء-ي]/.test(rest) ? 'النهارده' : 'today'} ${rest}` : rest;
  return wishedIn(meant).score >= LEAST_SAID ? meant : text;
}

/** "And back next week" is the end of a wish, and none itself. */
const AND_THEN_BACK = new RegExp(
  `(?:[,،.;]| and| but|(?= و))(?: and| then)? ?${BACK_NEXT_WEEK.source}|(?:[,،.;]| and| but)* (?:then|after(?: that)?) (?:(?:go|put it|take it|switch) )?back to (?:normal|usual|(?:\\p{N}|two|three|four|five|six)(?: days)?|(?:the |my )?(?:old|normal|usual) \\p{L}+)(?!\\p{L})|[ ،]+و?(?:بعدين|بعد(?:ها|ه|هم)|بعد كده|ثم|بكره|باجر|باكر) (?:[انتي]?رجع|[انتي]?عود)\\p{L}*(?: (?:زي|مثل|متل|كما|لل?)(?: ?\\p{L}+){1,2}| ل?\\p{N}(?: ايام)?)?(?= *(?:$|[،,.]))`,
  'gu',
);

/** The likeliest wish; "train on Monday and Thursday" sounds as if it only told. */
function wishedIn(text: string): Scored {
  const [told, next] = rankedWishes(text);
  const isNext = told && next && ONLY_TELLS.test(told.wish) && next.score > told.score - NEXT_TO_TALK;
  return (isNext ? next : told) ?? likeliestWish(text);
}
const NEXT_TO_TALK = 0.2;

/** From when and for how long, which is found for all of a message at once. */
const DATED = `(?:the |يوم |ال)?(?:${ANY_WEEKDAY.source}|tomorrow|next (?:week|month)|(?:the )?\\p{N}{1,2}(?:st|nd|rd|th)?(?: (?:of )?\\p{L}{3,9})?|(?:ال)?(?:اسبوع|شهر) (?:ال)?(?:جاي|قادم|مقبل)|بكره|غد)(?!\\p{L})`;
const TIME = anyOf(
  new RegExp(`${UNTIL_WHEN.source}(?:(?!${WISHES_AGAIN.source}).)*`, 'su'),
  new RegExp(
    `(?<!\\p{L})(?:from|starting(?: from)?|as of|beginning|ابتداء من|بدءا من|من) ${DATED}(?! *(?:to|till?|and|ل|الي|و|-))`,
    'u',
  ),
  /(?<!\p{L})(?:just |only )?(?:for )?(?:the )?(?:(?:next|coming) )?(?:\p{N}+|an?|one|two|three) (?:weeks?|months?)(?: only)?(?! (?:ago|off|out))(?!\p{L})/u,
  /(?<!\p{L})(?:just |only )?for (?:the )?(?:(?:next|coming) )?\p{N}+ days(?! ago)(?!\p{L})/u,
  /(?<!\p{L})(?:just |only )?(?:for |during )?(?:this|next) (?:week|month)(?: only)?(?!\p{L})/u,
  /(?<!\p{L})(?:لمده (?:\p{N}+ )?(?:يومين|ايام|يوم|اسبوع(?:ين)?|اسابيع|شهر(?:ين)?|شهور)|(?:\p{N}+ (?:اسابيع|شهور)|اسبوعين|شهرين|شهر(?= بس| واحد))|(?:[89]|\p{N}{2}) (?:ايام|يوم)|(?:ال|هال|هذا ال)(?:اسبوع|شهر)(?: (?:ده|دا|هذا|(?:ال)?جاي|القادم))|هال(?:اسبوع|شهر))(?: (?:بس|فقط))?(?!\p{L})/u,
);
const withoutTime = (text: string): string => {
  if (wantsAnswer(text)) return text;
  const whole = likeliestWish(text);
  const rest = text.replace(everywhere(TIME), ' ').trim();
  const said = wishedIn(rest);
  if (OF_TIME.test(said.wish) || AWAY.test(whole.wish)) return text;
  if (whole.wish === 'lighterweek' && whole.score >= 0) return text;
  // "Off" is heard in "for two weeks" too.
  const isSame = said.wish === whole.wish;
  const least = isSame || OF_TIME.test(whole.wish) ? PLAIN_BY_ITSELF : Math.max(PLAIN_BY_ITSELF, whole.score);
  return said.score < least ? text : rest;
};
const AWAY = /^(?:nokit|onlykit)$/;
const PLAIN_BY_ITSELF = -0.3;
/** They ask for a time, or tell of one. */
const OF_TIME =
  /^(?:dayoff|movetomorrow|missed|nokit|onlykit|lighterweek|week|nextworkout|newplan|days|minutes|hurry|moretime|undo|asbefore|number:.*|place:.*|talk:.*)$/;

const LEAST_SAID = -0.5;

/** Left out only where the rest says by itself what is wished. */
function without(text: string, leaveOut: (text: string) => string): string {
  const rest = leaveOut(text).replace(/ {2,}/g, ' ').replace(EDGES, '');
  // A question is one by its mark.
  if (rest === text.replace(ENDS_SENTENCE, '') || rest === text || rest === '') return text;
  const { wish, score } = wishedIn(rest);
  const whole = likeliestWish(text);
  const isPlainer = wishWith(whole.wish) !== undefined && whole.score > score + MUCH_PLAINER;
  const isLost = isPlainer || isAskedByAll(text, rest) || !/\p{L}{3}/u.test(rest);
  return wishWith(wish) && score >= LEAST_SAID && !isLost ? rest : text;
}
/** "Exam week, keep it light" says more than either half. */
const MUCH_PLAINER = 0.3;

/** "In the morning instead of at night": what is given up is no limit. */
const GIVES_UP_NEXT = /(?<!\p{L})(?:instead of|rather than|than|بدل|بدال|بدلا من|مكان) *$/u;
const ENDS_WISH = /^ *(?:$|[،,.;!؟?\n]|(?:and|but|w|بس|لكن|و)(?!\p{L})|و\p{L})/u;
/** What a wish has to read for it to hold for certain days, hours or so often. */
const HELD_BY: Readonly<Record<Exclude<Limit['kind'], 'lifts' | 'but'>, readonly Detail[]>> = {
  days: ['weekdays'],
  apart: [],
  hour: ['hours'],
  often: ['days'],
  meal: [],
  case: [],
};
/**
 * "Less bread, but only at dinner" is understood by the bread. Whether it can be done for that meal alone is looked at once
 * he knows what is wished for; wishes about days need theirs at once.
 */
function withoutLimits(text: string): string {
  return limitsIn(text).reduceRight((rest, { kind, start, text: said }) => {
    const after = text.slice(start + said.length);
    // "Fridays without meat."
    const before = piecesIn(text.slice(0, start)).at(-1)?.text ?? piecesIn(after)[0]?.text ?? '';
    const { wish, score } = wishedIn(before);
    const uses = wishWith(wish)?.uses ?? [];
    const isApart =
      (ENDS_WISH.test(after) || start === 0) &&
      !GIVES_UP_NEXT.test(text.slice(0, start)) &&
      // "No time for lunch" is said of the kitchen.
      (kind !== 'meal' || subjectOf(wish) === 'food') &&
      // "8 in the morning" is an hour.
      !(kind === 'hour' && /\p{N} *$/u.test(text.slice(0, start))) &&
      kind !== 'lifts' &&
      // "Take Monday out" is about the day itself.
      !(kind === 'days' && !before.includes(' ') && BEGINS_ASKING.test(before)) &&
      kind !== 'but' &&
      // "Glutes three times a week" wants more of it.
      (kind !== 'often' || (isNarrow(said) && before.includes(' '))) &&
      subjectOf(wish) !== undefined &&
      // No reminder comes so often.
      ((kind === 'often' && subjectOf(wish) === 'notices') ||
        !HELD_BY[kind].some((detail) => uses.includes(detail))) &&
      score >= LEAST_SAID;
    return isApart ? `${rest.slice(0, start)} ${rest.slice(start + said.length)}` : rest;
  }, text);
}

/** "No legs, running a 10k on Saturday": the day is that of the run. */
const withoutOccasions = (text: string): string => {
  const clauses = clauseSpans(text);
  return clauses.length < 2 ? text : leftOver(text, clauses, (clause) => tellsOfOccasion(clause.text));
};

const WITHOUT_ASIDES: readonly ((said: string) => string)[] = [
  withoutReasons,
  (said) => withoutWhatStays(said.replace(UNCHANGED, ' ').replace(NOT_SO, ' ')),
  withoutGivenUp,
  (said) => said.replace(AND_THEN_BACK, ' '),
  withoutLimits,
];
const [withoutReason, withoutUnchanged, ...others] = WITHOUT_ASIDES;

/** Whoever laughs has ended a sentence: "that killed me lol can we do a short one". */
const LAUGHTER =
  /(?<=\p{L} *)[\s،,.!]*(?<!\p{L})(?:lo+l|lmao|(?:ha){2,}h?|ه{3,}|[😂🤣😅💀]+)(?!\p{L})[\s،,.!]*(?=[\p{L}\p{N}])/gu;
/** "من غير ما أحرم نفسي من العيش": the bread stays. */
const GIVES_UP_NOTHING =
  /(?<=(?<!\p{L})(?:عا[يو]زه?|ابي|ابغي|بدي|ودي|اريد)(?!\p{L})[^\n]*)[\s،,]*(?<!\p{L})(?:بس |لكن )?(?:من غير|من دون|بدون|دون) (?:ما |ان )?[ان]?(?:حرم|منع) (?:نفسي|حالي|روحي) من (?:ال)?\p{L}+(?!\p{L})/gu;
const plainlySaid = (text: string): string =>
  withoutMockery(
    withoutTakenBack(
      withoutCivilities(
        asForbidden(LAUGHS.test(text) ? text.replace(LAUGHTER, ', ') : text)
          .replace(AND_NO_MORE, (said) => (/[ء-ي]/.test(said) ? ' بس' : ' only'))
          .replace(NOT_ONLY_TODAY, ' ')
          .replace(NO_TIME_FOR_MORE, '')
          .replace(BY_MEAL, '')
          .replace(SINCE_RAMADAN, ' ')
          .replace(ONLY_TODAY, '$1$2$3')
          .replace(AS_LONG_AS_NOT, 'but not')
          .replace(FOR_LIFE, ' ')
          .replace(GROWS_FAST, '$1')
          .replace(LESS_THAN_HE_CAN, 'too light')
          .replace(INSTEAD_OF_THREE, '$1')
          .replace(WITHOUT_DYING, ' ')
          .replace(GIVES_UP_NOTHING, ' ')
          .replace(NOT_TAKEN_OUT, staysAsItIs)
          .replace(ONLY_ALLOWED, '')
          .replace(NEEDS_IT, (said, named = '', other = '') => staysAsItIs(said, named || other))
          .replace(EATEN_BY_VEGETARIANS, '')
          .replace(ALL_BUT, (said, things: string, named: string) =>
            usualExercisesIn(named).length + knownFoodsIn(named).length > 0
              ? `${/[ء-ي]/.test(things) ? 'مش عايز' : 'no'} ${named}`
              : said,
          )
          .replace(TRADES_SESSIONS, 'swap $<day> and $<other>')
          .replace(DEAD_BODY, 'i am never ')
          .replace(ARABIC_DEAD_BODY, 'مش عايز '),
      ),
    ),
  );
/** "5 days instead of 3", where three is written like Tuesday. */
const INSTEAD_OF_THREE = /(?<!\p{L})(ب?\p{N} (?:ايام|يوم)) (?:بدل|بدال|مكان) (?:ال)?(?:تلات|ثلاث)(?!\p{L})/u;
const LESS_THAN_HE_CAN =
  /(?<!(?<!\p{L})(?:want|need|give|make|keep|be|go|use|set)(?!\p{L})[^\n,.]*)(?<!\p{L})(?:less|lighter) than (?:what )?i can (?:lift|do|handle)(?!\p{L})/u;
/** "I want to get bigger fast": nobody is in a hurry today. */
const GROWS_FAST =
  /(?<!\p{L})((?:get(?:ting)? (?:big(?:ger)?|huge|muscular|jacked)|bulk(?: up)?|(?:gain|build|put on) (?:\p{L}+ )?(?:muscles?|weight|size|mass)|[اتن](?:ضخم|تضخم)|[اتن](?:كبر|زيد|بني) (?:ال)?(?:عضل\p{L}*|جسمي|وزني|وزن))(?: جسمي| عضلي| عضلاتي)?) (?:(?:really|very|as) )?(?:fast(?:er)?|quick(?:ly|er)?|asap|بسرعه|بسرعه كبيره|باسرع وقت|سريعا?)(?!\p{L})/u;
/** Of foods "keep" would ask for more. */
function staysAsItIs(said: string, named: string): string {
  const isArabic = /[ء-ي]/.test(named);
  if (usualExercisesIn(named).length + musclesIn(named).length > 0)
    return isArabic ? `سيب ${named} زي ما هو` : `keep ${named} as it is`;
  return knownFoodsIn(named).length === 0 ? said : allStays(named);
}
const allStays = (said: string): string =>
  /[ء-ي]/.test(said) ? 'سيب كل حاجه زي ما هي' : 'leave it as it is';
/** "I never want to skip legs", "can't live without bread": it stays. */
const NOT_TAKEN_OUT =
  /(?<!\p{L})(?:i )?(?:(?:(?:i'?m |i am )?not (?:going to |gonna )?|won'?t |will not |refuse to )(?:giv(?:e|ing) up|cut(?:ting)? out|quit(?:ting)?)|(?:مش|مو|لن) (?:[هح]|را[يح]+ )?ا?(?:بطل|قطع|سيب|ترك)|(?:never|don'?t|do not)(?: (?:ever|you dare|dare|want to|wanna|think (?:of|about)|let me|make me|even))* (?:skip|remove|drop|take out|cut out|leave out|miss|give up|delete|touch(?! [^\n,.]*(?<!\p{L})again(?!\p{L})))|(?:can'?t|cannot|could never|couldn'?t|could not) (?:live|survive|function) without|(?:(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|ا?بي|ابغي|بدي|ودي|اريد|ناويه?|حابه?) (?:ان )?ا?|(?:اوعي|اياك) (?:ان )?ت|عمري ما ه?ا?)(?:شيل|سيب|ترك|لغي|فوت|طنش|بطل|حذف)(?:ي|وا)?) ((?:the |my |تمرين |تمارين )*\p{L}+)(?!\p{L})/u;
/** "Without bread I'm never full": nobody takes it out. */
const NEEDS_IT =
  /(?<!\p{L})(?:من غير|من دون|بدون|بلا) ((?:ال)?\p{L}{2,}) (?:مش |ما |لا |م)[انبه]{0,2}(?:شبع|اكل|كل|عيش|قدر)\p{L}*|(?<!\p{L})without ((?:my )?\p{L}+) i(?:'?m| am)? (?:can'?t|cannot|don'?t|never|not|always) (?:\p{L}+ ){0,2}(?:full|eat|live|hungry)(?!\p{L})/u;
/** "I want everything except squats." */
const ALL_BUT =
  /(?<=^|[،,.;!؟?\n] *|(?<!\p{L})(?:and|but|so|و|بس) )(?:(?:i (?:want|like|love|eat|can (?:eat|do))|give me|عا[يو]زه?|ابي|ابغي|بدي|اريد|هات(?:لي)?|باكل|بحب) )?(every ?thing|any ?thing|(?:كل|اي) (?:حاجه|شي|شيء))(?: (?:is fine|تمام|عادي|ماشي))? (?:except|but|apart from|other than|الا|غير|سوي|(?:ما ?)?عدا) (?:for |the )?(\p{L}+(?: \p{L}+)?)/u;
const EGGS_AND_DAIRY =
  '(?:(?:و|ال|the |and |or )*(?:eggs?|milk|dairy|cheese|yogh?urt|laban|labneh|بيض|لبن\\p{L}{0,2}|حليب|جبن\\p{L}{0,2}|زبادي|البان)(?:[ ،,]+|(?=[.!]|$)))+';
/** "Vegetarian, but I eat eggs and dairy": all that is in the word. */
const EATEN_BY_VEGETARIANS = new RegExp(
  `(?<=(?:vegetarian|(?<!\\p{L})veg(?!\\p{L})|نباتي)[^\\n]*)[\\s،,.]*(?:(?:and|but|بس|لكن|و) ?)?(?:(?:(?:i )?(?:still |do |can )?eat|keep|(?:ب|ن)?اكل|خلي\\p{L}{0,2}|سيب\\p{L}{0,2}) ${EGGS_AND_DAIRY}|${EGGS_AND_DAIRY}(?:(?:is|are) )?(?:fine|ok|okay|allowed|عادي|تمام|ماشي)(?!\\p{L}))`,
  'u',
);
/** "I don't mind fish, but no shrimp." */
export const ONLY_ALLOWED =
  /^(?:i(?:'?m| am)? )?(?:(?:don'?t|do not) mind|(?:ok|okay|fine) with|عادي|معنديش مشكله|ما عندي مشكله) (?:(?:اكل|في|مع|with) )?\p{L}+[\s،,]+(?:but|just|بس|لكن) (?=(?:no|not|without|مش|مو|بلاش|من غير|بدون|لا)(?!\p{L}))/u;
/** "Swap Sunday's workout with Monday's." */
const TRADES_SESSIONS = new RegExp(
  `(?<!\\p{L})(?:(?:can|could) (?:you|we|i) (?:please )?)?(?:swap|switch|exchange|trade) (?:the |my )?(?<day>${ANY_WEEKDAY.source}) (?:workouts?|sessions?|training) (?:and|with|for) (?:the |my )?(?<other>${ANY_WEEKDAY.source})(?: (?:workouts?|sessions?|training|one))?(?!\\p{L})`,
  'u',
);
/** "Over my dead body am I doing lunges." */
const DEAD_BODY = /(?<!\p{L})over my dead body(?: (?:am|will) i)?(?!\p{L}) ?/u;
const ARABIC_DEAD_BODY = /(?<!\p{L})علي جثتي (?:لو |ان |اني )?(?:[اهب]?ا?(?:عمل|لعب) )?/u;
/** "Any cardio, as long as it's not the treadmill." */
const AS_LONG_AS_NOT = /(?<!\p{L})(?:as|so) long as (?:it|they)(?:'?s| is|'?re| are)(?: not|n'?t)(?!\p{L})/gu;
/** "No squats just for today" is "no squats today". */
const ONLY_TODAY =
  /(?<!\p{L})(?:(?:just|only) (?:for )?(today|tonight)|(?:for )?(today|tonight) only|(?:بس |فقط )?(النهارده|اليوم|الليله) (?:بس|فقط))(?= *(?:$|[،,.!؟?]))/gu;
/** "Only arms today, no time for the rest": neither a day off nor a pause between sets. */
const NO_TIME_FOR_MORE =
  /[\s،,]*(?<!\p{L})(?:(?:(?:i )?(?:have|'?ve got|got) )?no time for (?:the (?:rest|others?)|anything else|more)|(?:مش فاضيه?|معنديش وقت|ما ?عندي وقت|مفيش وقت|ماليش وقت) (?:ل|لل|لال)(?:باقي|بقيه|بقي|غيره?ا?))(?= *(?:$|[،,.!؟?]))/gu;
/** "Vegetarian since Ramadan" fasts no more. */
const SINCE_RAMADAN =
  /(?<!\p{L})(?:(?:ever )?since (?:last )?ramadan|منذ رمضان|من (?:ايام |وقت )?رمضان (?:اللي فات|الماضي|الفايت))(?!\p{L})/gu;
/** "I have a band, and nothing else." */
const AND_NO_MORE =
  /[\s،,]+(?:(?:and|but) )?that'?s (?:it|all)(?: (?:i have|i'?ve got|there is))?(?= *(?:$|[.!]))|[\s،,]+(?:بس|و)? ?(?:كده|خلاص)(?= *(?:$|[.!]))(?<=(?:وبس|بس) (?:كده|خلاص)|وخلاص)|[\s،,]+(?:(?:and|but) )?nothing (?:else|more)(?!\p{L})|[\s،,]+(?:بس |و ?|لكن )?(?:مفيش|مافيش|معنديش|ما ?عنديش|ما في|مافي|ما عندي|لا شي|ولا) (?:اي )?(?:حاجه|شي|شيء|غيره|غيرها|غيرهم)(?: (?:تانيه?|ثانيه?|اخر|اخري|غير(?:ه|ها|هم|ها)))?(?= *(?:$|[،,.]| و))/gu;

/** All that still counts of a folded message, also what is only told. */
export const saidIn = remembering((text): string =>
  [withoutOccasions, ...WITHOUT_ASIDES].reduce(without, plainlySaid(text)),
);

/** What a folded message asks for, without what only stands around it: civilities, reasons, and what is told beside. */
const askedOf = remembering((text): string => {
  // "ولا أستطيع…" goes on from what nobody wrote.
  const plain = bare(plainlySaid(text));
  if (wantsNoOther(plain)) return allStays(plain);
  return [withoutReason, withoutUnchanged, withoutTalk, ...others]
    .filter((leaveOut) => leaveOut !== undefined)
    .reduce(without, wishedAfterMeal(plain) ?? withoutHearsay(plain));
});

export function askedIn(message: Message): Message {
  const asked = askedOf(message.text);
  const { span } = message;
  if (!span) return partOf(message, asked);
  // "Money is tight this month, so no legs today."
  const own = partOf(message, asked);
  if (own.span === undefined && sessionDayIn(asked) !== null) return own;
  // How long it holds stays, though the words for it are left out: "lunges out of my plan until Friday".
  return { ...partOf(message, without(asked, withoutTime)), span };
}

/** "I've an exam tomorrow, so no training": today it is studied for. */
const STUDIES_UNTIL =
  /(?<!\p{L})((?:an? )?(?:exams?|midterms?|quiz|finals?|presentation|deadline|interview)|(?:ال)?(?:امتحان|اختبار|ميد ?ترم|كويز|فاينال|تسليم|مناقشه|انترفيو)\p{L}*) (?:tomorrow|بكر[هاة]|باجر|باكر|غدا)(?!\p{L})/gu;

/** What may tell which days are free: neither how often somebody trains, nor when his wedding is. */
export const ofFreeDays = (text: string): string => {
  const asked = askedOf(text).replace(STUDIES_UNTIL, '$1 ');
  const [later, asides] = [laterIn(asked), asidesIn(asked)];
  const parts = partsOf(asked).filter(
    ({ text }) => !later.includes(text) && !isOfNoDayOff(text) && !asides.includes(text),
  );
  // "Ramadan is in two weeks, move today's workout to tomorrow": the part that asks for it names its day.
  const isNamed = parts.some((part) => freesNamedTime(part.text));
  const free = isNamed ? parts.filter(({ text }) => freesNamedTime(text) || !asksForNothing(text)) : parts;
  return (free.length > 0 ? free : parts).map((part) => part.text).join(', ') || asked;
};
/** "Busy this week" hardly sounds like a lighter one. */
function isOfNoDayOff(text: string): boolean {
  const { wish, score } = likeliestWish(text);
  return OF_NO_DAY_OFF.test(wish) && score >= (wish === 'lighterweek' ? PLAIN_BY_ITSELF : -1);
}
const freesNamedTime = (text: string): boolean =>
  NAMES_TIME.test(text) && FREES.test(likeliestWish(text).wish);
const FREES = /^(?:dayoff|movetomorrow)$/;
const NAMES_TIME =
  /(?<!\p{L})(?:today|tonight|tomorrow|days?|weeks?|(?:ال)?(?:نهارده|يوم(?:ين)?|ايام|اسبوع(?:ين)?)|بكر[ها]|باجر|غدا)(?!\p{L})/u;
/** "Exhausted today, no gym tomorrow" names one free day. */
const OF_NO_DAY_OFF =
  /^(?:days|length|minutes|tired|energetic|sleepless|sore|muscletoday|nomuscletoday|lighterweek)(?!\w)/;

/** The part that asks for free days in so many words. */
export const timeOffIn = (text: string): string | undefined =>
  partsOf(text).find((part) => ASKS.test(part.text) && likeliestWish(part.text).wish === 'dayoff')?.text;
