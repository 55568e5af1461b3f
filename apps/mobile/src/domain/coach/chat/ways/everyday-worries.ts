/*
 * Answers everyday worries, such as a small cut, a skipped meal or fear of the stairs, with a
 * prepared text. everydayWorry goes through the WORRIES table from the top and takes the first
 * entry whose patterns fit the message; most constants above the table are building blocks for
 * those entries. The text then comes from the entry's care wording, its own answer or a common
 * question, in that order. Signs of danger or breathlessness withdraw the answer after it is
 * picked. The result also tells whether the answer covers the whole message, judged part by part.
 * Since the first fit wins, the table's order matters.
 */
import type { LocalizedText } from '@velmo/contracts';
import { isCareFirst } from '@velmo/training-engine';
import { asksIfAllowed } from '../beside-pain';
import { isSmallCut } from '../danger/everyday-signs';
import { AFTER_BIRTH } from '../heard/after-birth';
import { ASKS } from '../heard/asks';
import { partsOf } from '../heard/parts';
import { answerAbout } from '../heard/subjects/common-questions';
import { ON_STAIRS } from '../heard/subjects/first-week-questions';
import { IS_GOOD_FOR_IT } from '../heard/subjects/trouble';
import { MAY_I_WALK } from '../move-or-rest';
import { anyOf } from '../phrases';
import { explained } from '../readers/questions';
import { joinTexts, readWith } from '../reading';
import {
  GAINS_LITTLE,
  LOSES_IN_FIRST_WEEK,
  LOSES_LITTLE,
  losesTooMuch,
  MORE_THAN_WEIGHT,
} from '../weight-changes';
import { dangersIn } from './dangers';
import { NURSING_WORRIES } from './nursing-worries';
import type { Way } from './way';

/** What somebody who begins at home worries about. Each has a word that sounds like a goal, or like a gym. */
export const everydayWorry: Way = ({ message }) => {
  // The patterns written here have no i flag, so English has to arrive in lower case: "Protein"
  // would not match. Arabic has to come in the spelling they use, with a plain ه at the end of
  // كفايه and ي at the end of علي. A new pattern must follow both habits.
  const { text, profile } = message;
  // An entry fits when all of its says match somewhere in the text, in whatever order, and its
  // unless does not. Without an unless nothing holds it back, since !undefined is true. The search
  // stops at the first fit, so a later entry that fits better is not considered.
  const worry = WORRIES.find(
    ({ says, unless }) => says.every((words) => words.test(text)) && !unless?.test(text),
  );
  // Care wording wins for a care-first profile and brings the Care page with it. Other people fall
  // through to answer, so an entry with inCare needs an answer or about as well. Place is read
  // only together with answer; beside about it would have no effect. An entry with neither text
  // nor about gets the 'balance' answer, which is what the fear of falling relies on.
  const found =
    worry &&
    (worry.inCare && isCareFirst(profile)
      ? { ...explained(worry.inCare), place: '/care' as const }
      : worry.answer
        ? { ...explained(worry.answer), ...(worry.place && { place: worry.place }) }
        : answerAbout(worry.about ?? 'balance', profile));
  // A danger or a word of breathlessness cancels the answer whichever entry was found, so "breath"
  // or "my heart" in a question about protein gets nothing from here either. Found can only be set
  // when worry is, which is why worry is read below without another check.
  if (!found || dangersIn(message).readers.length > 0 || OUT_OF_BREATH.test(text)) return undefined;
  // Covers the message when each part matches at least one of the says. It is some and not every
  // here because the patterns may be spread over several parts, with the birth in one and the
  // doctor's consent in the next. For a worry that tells its cause, a part that matches none still
  // passes if asksIfAllowed accepts it or ASKS finds no question in it. Any other part makes this
  // false.
  const isWhole =
    worry.isWhole === true ||
    partsOf(text).every(
      (part) =>
        worry.says.some((words) => words.test(part.text)) ||
        (worry.tellsCause && (asksIfAllowed(part.text) || !ASKS.test(part.text))),
    );
  return { found: readWith([() => found], message), isWhole };
};

/** Whoever is afraid for that reason needs no stronger legs. */
const OUT_OF_BREATH =
  /breath|(?:my|the) (?:chest|heart)|(?<!\p{L})(?:صدري|قلبي)(?!\p{L})|نفسي (?:\p{L}+ )?[بت]?[يت]?(?:ت?قطع|ضيق|روح|كتم)|(?<!\p{L})[ابك]?ن?نهج(?!\p{L})/u;
const AFRAID =
  /(?<!\p{L})(?:afraid|scared|fear(?:s|ful|less)?|frightened|terrified|worried|nervous|confiden(?:t|ce|tly)|(?:ب|م)?خايفه?|[بت]?[نا]?خاف|خوف|خوفا|مرعوبه?|قلقانه?)(?!\p{L})/u;

/** "I want a stronger knee for the stairs", "I'd like to get up them without tiring." */
const GETS_UP =
  /(?:strengthen|stronger) (?:\p{L}+ )?(?:knees?|legs?)|(?<!\p{L})(?:able to|can) (?:climb|go up|get up|walk up|take|manage)(?!\p{L})|(?<!\p{L})[انب]?قوي (?:ال)?(?:ركب|رجل)\p{L}*|(?<!\p{L})[انب]?قدر (?:ان )?[انب]?(?:طلع|نزل|صعد)(?!\p{L})/u;
/** "I want to climb the stairs without my knee hurting", "which exercise makes the stairs easy?" */
const WANTS_EASE =
  /(?<!\p{L})(?:want|wanna|like|love|lets?|makes?|helps?)(?!\p{L}).*(?:without|eas(?:y|ier|ily)|pain.?free|no pain)|(?<!\p{L})(?:عايزه?|عاوزه?|نفسي|بدي|ا?ب[يغ]ي|ودي|اريد|حابه?|[يت]خليني|[يت]ساعدني)(?!\p{L}).*(?:من غير|بدون|من دون|بلا|بسهول|اسهل|براحه|بالراحه)/u;
/**
 * Neither half mentions stairs: "stronger knee" is enough for the first. It therefore has to be
 * paired with ON_STAIRS, as the stairs entry does.
 */
const WANTS_UP = anyOf(GETS_UP, WANTS_EASE);

/**
 * Source text for building patterns, not a pattern itself. The outer group keeps its alternatives
 * together when it is put between other pieces, and whoever uses it adds the word edges. "can i
 * train fast?" holds both this and TRAINS, so the entry's unless drops a message that ends in
 * "fast", where it can mean speed.
 */
const FASTS = '(?:fast(?:ing)?|[انب]{0,2}صوم|صايمه?|صاءمه?|صائمه?|(?:ال)?(?:صيام|صوم))';
/**
 * Source text like FASTS. In "can i fast and train?" MAY_DO_BOTH takes "can i fast" and looks
 * ahead for "train", so it already demands both. The entry's second pattern, either word alone,
 * therefore doesn't narrow the choice. It serves the check by parts: "and train" on its own fails
 * MAY_DO_BOTH but passes that one.
 */
const TRAINS =
  '(?:train|work ?out|exercise|lift|(?:[انب]{0,2}(?:تمرن|تدرب|تريني)|العب|(?:ال)?(?:تمرين|تدريب|تدرب)))';
/** "May I fast and train?" */
const MAY_DO_BOTH = new RegExp(
  `(?<!\\p{L})(?:(?:can|may|could|should) i(?: still| also)?|is it (?:ok|okay|fine|safe|bad) to|ينفع|ممكن|عادي|[انب]?قدر|استطيع|يمكنني|فيني|يصير) (?:ان |اني )?(?:${FASTS}(?= .*(?<!\\p{L})و?${TRAINS}(?!\\p{L}))|${TRAINS}(?= .*(?<!\\p{L})و?${FASTS}(?!\\p{L})))`,
  'u',
);
/**
 * Asks for an amount of anything, so the sleep entry also wants a word for sleep and one for need:
 * "how much sleep do i need" has all three.
 */
const HOW_MUCH = /(?<!\p{L})(?:how (?:much|many|long)|شحال|كام|كم|قد ايه|قديش|اديش)(?!\p{L})/u;

/**
 * One row of the table. The fields says and unless decide whether it fits, inCare, answer and
 * about hold what is said, and tellsCause and isWhole affect only whether the answer counts as
 * covering the whole message.
 */
type Worry = {
  /**
   * All of them must match. Asking for no more than a test method lets a plain function stand in
   * for a pattern, as isSmallCut and losesTooMuch do. A pattern with the g flag must not go in
   * here: its test would remember a position from one message to the next.
   */
  readonly says: readonly Pick<RegExp, 'test'>[];
  readonly unless?: RegExp;
  /** What else is told is how it happened: "while chopping onions" leaves none out. */
  readonly tellsCause?: true;
  /**
   * Used when no care wording applies, and preferred to about where both are given.
   */
  readonly answer?: LocalizedText;
  /** The page that goes with the answer. */
  readonly place?: '/food';
  /** What stands around its words only tells more of it. */
  readonly isWhole?: boolean;
  /** For whom care is all the training there is; the Care page goes with it. */
  readonly inCare?: LocalizedText;
  /** The common question that has its answer. */
  readonly about?: string;
};
/**
 * The dot in c.?section takes "c-section", "c section" and "csection" alike. A birth alone chooses
 * no entry: both that use this want MAY_TRAIN too.
 */
const HAS_GIVEN_BIRTH =
  /(?<!\p{L})(?:gave birth|had (?:a|my) baby|postpartum|after (?:the |my )?(?:birth|baby|c.?section)|(?:was |had )(?:a |an |my )?c.?section|ولدت|(?:ال)?ولاده|قيصريه?)(?!\p{L})/u;
/**
 * Matches that somebody agreed, without looking at who it was or whether it was denied.
 * BY_A_DOCTOR settles the first and the entry's unless the second. "My mom said it's fine" matches
 * here, but names no doctor and so leads to AFTER_BIRTH.
 */
const MAY_TRAIN =
  /(?<!\p{L})(?:cleared|gave (?:me )?(?:the )?(?:ok|okay|green light)|said (?:it'?s )?(?:ok|okay|fine|yes)|approved|سمحت|سمحتلي|وافقت|(?:قالت|قالتلي) (?:ا?رجعي|ا?بد[اي]\p{L}*|عادي|ينفع|تمام))(?!\p{L})/u;
/**
 * "Cleared" counts as a doctor's word by itself, so "i was cleared after my c-section" gets the
 * ten-minute plan though no doctor is named. The short "dr" and "ob" need word edges, or they
 * would be found in "drop" and "job".
 */
const BY_A_DOCTOR = /doctor|midwife|physio|gyn|(?<!\p{L})(?:dr|ob|cleared)(?!\p{L})|دكتور|طبيب|قابله|دايه/u;

/**
 * Both protein entries start from this, since their other patterns can fit an amount of something
 * else.
 */
const OF_PROTEIN = /protein|بروتين/u;
/**
 * Takes a question of duty followed by an amount, or an amount that is called too much. "do i have
 * to eat 136 g of protein?" fits the first pattern through "do i have to" and "136 g"; "136 g of
 * protein seems too much" fits the third. A following علي keeps that third one from matching.
 */
const MUST_EAT_ALL = anyOf(
  /(?<!\p{L})(?:do i (?:\p{L}+ )?(?:have|need)(?: to)?|must i|is it (?:\p{L}+ )?necessary)(?!\p{L}).*(?<!\p{L})(?:all|(?:so|that|this) much|\p{N}+ ?(?:g|gr|grams?))(?!\p{L})/u,
  /(?<!\p{L})(?:لازم|ضروري|محتاجه?|هل يجب)(?!\p{L}).*(?<!\p{L})(?:كل (?:ال|ده|دا|هذا|هاد)|(?:ده|دا|هذا|هاد) كله|\p{N}+ ?(?:جم|جرام|غرام|غ|ج))/u,
  /\p{N} ?(?:g|gr|grams?|جم|جرام|غرام)(?!\p{L}).*(?<!\p{L})(?:(?:is|seems|sounds|feels) (?:\p{L}+ )?(?:too much|a lot)|كتير|كثير)(?!\p{L})(?! علي)/u,
);
/**
 * Its entry comes after the one for MUST_EAT_ALL, so a message that asks both ways is answered
 * with the "no" that belongs to having to eat it all.
 */
const MAY_EAT_LESS =
  /(?<!\p{L})(?:can|may|could|ok(?:ay)?|fine|ينفع|ممكن|عادي|يصير|يجوز)(?!\p{L}).*(?<!\p{L})(?:less protein|(?:ا?كل|اخد|اخذ|اكل) بروتين اقل|(?:ا?قلل|[انب]قلل) (?:ال)?بروتين)(?!\p{L})/u;
/** How much it should be, where to get it, and a powder. */
const OF_ANOTHER_AMOUNT =
  /(?<!\p{L})(?:how (?:much|many)|where|from what|powder|whey|shakes?|meal|scoops?|at once|after|before|بعد|قبل|كام|كم|قد ايه|منين|من وين|من فين|بودره?|واي|سكوب|وجبه|مره واحده|كلي\p{L}*|kidneys?)(?!\p{L})/u;
/**
 * Opens the answer to "can i eat less protein?"; SOME_PROTEIN follows it.
 */
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };
/**
 * Opens the answer to having to eat it all. The question is turned round, so the same advice needs
 * a no here and a yes above.
 */
const NOT_ALL: LocalizedText = { ar: 'لأ، مش لازم كله.', en: "No, you don't need all of it." };
/**
 * Follows either opening, so it must begin a new sentence and say neither yes nor no. The quoted
 * words are what the user is told to type. Alone they fit neither protein entry, because
 * MAY_EAT_LESS wants a word such as "can" before them, so typing them doesn't bring this text
 * back.
 */
const SOME_PROTEIN: LocalizedText = {
  ar: 'بروتين أقل من هدفك شوية يكفي، ويوم ناقص مش هيضرك: حط حاجة فيها بروتين في كل وجبة. لو الهدف كتير عليك، قولّي «قلّل البروتين» وأنزّله.',
  en: "A little less protein than your target is enough, and a day with less does no harm: have some with each meal. If the target is too much for you, tell me “less protein” and I'll lower it.",
};

/**
 * In English the verb has to come before the place, as in "lose my belly"; Arabic is matched in
 * both orders. Wishing for it is not enough: the entry also wants WHAT_TO_DO.
 */
const SLIMS_A_PLACE =
  /(?<!\p{L})(?:los(?:e|ing)|slim(?:mer)?|smaller|shrink|flat(?:ter)?|burn|rid of)(?!\p{L}).*(?<!\p{L})(?:belly|tummy|stomach|waist|thighs?|love handles)(?!\p{L})|(?<!\p{L})[انب]?(?:خس|نحف|ضعف|نزل|حرق|صغر|تخلص)(?!\p{L}).*(?<!\p{L})(?:بطني|كرشي|(?:ال)?كرش|وسطي|خصري|فخاد\p{L}*|جنابي|اردافي|وشي|وجهي)(?!\p{L})|(?<!\p{L})(?:بطني|كرشي|وسطي|وشي|وجهي) [يت]?(?:خس|نحف|نزل|صغر)(?!\p{L})/u;
/**
 * The final i must end its word, so "how i" and "how do i" match while "how is" doesn't. In Arabic
 * the question word may stand before or after the verb.
 */
const WHAT_TO_DO =
  /(?<!\p{L})(?:what (?:do|should|can) i do|how(?: do| can| should)? i|(?:ا?عمل|اسوي|ادير|افعل) (?:ايه|ايش|وش|شو|شنو|ماذا)|(?:ايش|وش|شو|شنو|ماذا) (?:ا?عمل|اسوي|ادير|افعل)|ازاي|كيف)(?!\p{L})/u;

/**
 * Keeps three entries on the subject of exercise: whether it is safe, who wrote it and whether its
 * length is enough. Without it "is this tea safe?" would be told about exercises.
 */
const EXERCISES_SAID =
  /(?<!\p{L})(?:exercis\p{L}*|workouts?|sessions?|movements?|(?:ال)?(?:تمارين|تمرين|حركات|جلسات?))(?!\p{L})/u;
/**
 * Asks from both sides, "are they safe?" and "are they dangerous?". One answer serves both, so its
 * text has to state what holds and can't open with yes or no.
 */
const ARE_SAFE =
  /(?<!\p{L})(?:safe|dangerous|harmful|risky|امنه?|امان|خطر|خطيره?|مضره?|[بيت]{1,2}ضر\p{L}{0,2})(?!\p{L})/u;
/**
 * Allows one word after "who", as in "who actually chose my exercises". Somebody in care gets
 * OF_CARE for it, anybody else the rules by which exercises are chosen.
 */
const WHO_WROTE =
  /(?<!\p{L})(?:who (?:\p{L}+ )?(?:wrote|made|designed|reviewed|checked|chose|picks?)|(?:مين|منو|من) (?:اللي |الي )?(?:كتب|عمل|حط|راجع|اختار|صمم)\p{L}*)(?!\p{L})/u;
/**
 * Takes the movements of prayer as well as the word itself. The entry's unless leaves out times,
 * reminders and training before or after prayer, where advice about a sore knee would miss the
 * question.
 */
const PRAYS =
  /(?<!\p{L})(?:pray(?:ing)?|prostrat\p{L}*|[انب]{0,2}(?:صلي|سجد|ركع)|(?:ال)?(?:سجود|ركوع))(?!\p{L})/u;
/**
 * Shared by the entries on prayer, daily stairs, skipped meals and training after food. For a
 * skipped meal the entry's unless takes "how" out again, because its answer opens with yes and
 * suits "can i" but not "how do i".
 */
const MAY_OR_HOW = /(?<!\p{L})(?:can|may|should|how|ok(?:ay)?|ينفع|ممكن|اقدر|عادي|ازاي|كيف)(?!\p{L})/u;
/**
 * "A lot" counts as daily. This entry stands above the one for fear of the stairs, so a message
 * that fits both gets the common answer about stairs.
 */
const EACH_DAY = /(?<!\p{L})(?:every ?day|daily|a lot|كل يوم|يوميا|كتير)(?!\p{L})/u;
/**
 * Means a single meal: "skip dinner" and "skip my dinner" match, while "skip meals" doesn't,
 * because the word has to end after "meal". One word may stand between the verb and the meal.
 */
const SKIPS_A_MEAL =
  /(?<!\p{L})skip(?:ping)?(?: \p{L}+)? (?:dinner|lunch|breakfast|meal)(?!\p{L})|(?<!\p{L})(?:[انب]?(?:لغي|فوت|سيب)(?: وجبه)? (?:ال)?(?:عشاء?|غداء?|فطار|فطور|وجبه)|ما ?(?:اتعشاش|اتغداش|افطرش))(?!\p{L})/u;
/**
 * The order is fixed, training first and food after it, so "can i eat after i train" doesn't
 * match. Its answer gives a waiting time and no yes or no, which suits both "can i" and "should
 * i".
 */
const TRAINS_AFTER_FOOD =
  /(?:train|work ?out|exercise|gym|run) (?:\p{L}+ )?(?:right |straight |just )?after (?:eating|food|a meal|lunch|dinner|breakfast)|(?<!\p{L})(?:[انب]{0,2}(?:تمرن|تدرب|جري)|(?:ال)?تمرين) (?:علي طول )?بعد (?:ال)?(?:ا?كل|غدا|عشا|فطار|وجبه)(?!\p{L})/u;
/**
 * One digit before the unit is enough, so "45 min" matches through its 5. In English an hour
 * counts only in words: "an hour" matches and "2 hours" doesn't.
 */
const A_LENGTH =
  /\p{N} ?(?:min\p{L}*|دقيق\p{L}*|دقاي?ق|د)(?!\p{L})|(?<!\p{L})(?:half an hour|an hour|نص ساعه|ساعه)(?!\p{L})/u;
/**
 * Says nothing of what is enough. The dumbbell entry has a wider pattern of its own that also
 * takes "too light".
 */
const IS_ENOUGH = /(?<!\p{L})(?:enough|كفايه|كافيه?|[بيت]{1,2}كفي|[بيت]{1,2}كفوا)(?!\p{L})/u;
/**
 * Drops other activities and anything with a purpose: "enough to build muscle" goes out because of
 * "to". The last alternative drops single-digit minutes. In "5 min" no digit stands before the 5,
 * so it matches; in "45 min" the 4 stands before it, so the question is kept.
 */
const OF_ANOTHER_LENGTH =
  /(?<!\p{L})(?:cardio|walk\p{L}*|run\p{L}*|sleep|rest|warm\p{L}*|كارديو|(?:ال)?مشي|جري|نوم|راحه|احماء|تسخين|عشان|علشان|to)(?!\p{L})|(?<!\p{N})\p{N} ?(?:min|دق|د(?!\p{L}))/u;
/**
 * Opens with yes whatever length was named, so a length that it shouldn't approve has to be kept
 * out by the entry's patterns, as "5 min" is.
 */
const ENOUGH_TIME: LocalizedText = {
  ar: 'أيوه: حتى ٢٠ دقيقة بتفرق، ومن نص ساعة لساعة كفاية جداً. المهم تتمرن كل أسبوع.',
  en: 'Yes: even 20 minutes make a difference, and half an hour to an hour is plenty. What counts is training every week.',
};
/**
 * Stands alone when somebody in care asks who wrote the exercises, and follows MOSTLY when they
 * ask whether these are safe, so it must read well both ways. It states who has reviewed the
 * movements: if that changes, both languages have to change with it.
 */
const OF_CARE: LocalizedText = {
  ar: 'كتبها فريق فيلمو: حركات هادية، وكل جلسة بتتظبط على ألمك. لسه ما راجعهاش أخصائي علاج طبيعي، فلو بتتابع مع دكتور أو أخصائي، وريهاله الأول. ولو الألم حاد أو بيزيد، أو ظهر تورّم أو تنميل، وقّف وروح لدكتور.',
  en: "The Velmo team wrote them: gentle movements, and each session adapts to your pain. No physiotherapist has reviewed them yet, so if you're seeing one, or a doctor, show them first. If the pain is sharp or gets worse, or you notice swelling or numbness, stop and see a doctor.",
};
/**
 * Comes before OF_CARE, whose "them" then still means the exercises.
 */
const MOSTLY: LocalizedText = { ar: 'آمنة لأغلب الناس.', en: "They're safe for most people." };

/**
 * Narrow entries stand above wider ones, and moving one can change answers. "Is exercise safe for
 * my milk supply?" fits both a nursing entry and the one on safe exercises, so the nursing ones
 * come first. Birth with a doctor's consent precedes birth with anybody's. For weight that drops,
 * losesTooMuch is tried before the first week, and that before a small loss, so the warning to see
 * a doctor isn't hidden behind a reassuring text.
 */
const WORRIES: readonly Worry[] = [
  ...NURSING_WORRIES,
  // "Are these exercises safe?" An illness that is named has its own answer.
  {
    says: [EXERCISES_SAID, ARE_SAFE],
    unless:
      /\p{N}|مش امان|(?<!\p{L})(?:what|which|drink|eat|ايه|انهي|[انب]?شرب|alone|home|لوحدي|سكوات|squats?|deadlifts?|ديدلفت)(?!\p{L})/u,
    inCare: joinTexts([MOSTLY, OF_CARE]),
    answer: {
      ar: 'آمنة لأغلب الناس: تمارينك متظبطة على مستواك، وعلى اللي قلته عن صحتك. وقّف لو الألم حاد، أو دوخت، أو صدرك وجعك. ولو عندك مرض أو إصابة، اسأل دكتورك الأول.',
      en: "They're safe for most people: your exercises suit your level and what you've told me about your health. Stop if you feel sharp pain, get dizzy or your chest hurts. If you have an illness or injury, ask your doctor first.",
    },
  },
  {
    says: [EXERCISES_SAID, WHO_WROTE],
    inCare: OF_CARE,
    answer: {
      ar: 'أنا بختار تمارينك بقواعد كتبها فريق فيلمو، على حسب هدفك ومستواك وأجهزتك واللي بتسجّله.',
      en: 'I choose them by rules that the Velmo team wrote, from your goal, your level, your equipment and what you log.',
    },
  },
  // "May I pray on a chair?"
  {
    says: [PRAYS, MAY_OR_HOW],
    unless:
      /(?<!\p{L})(?:before|after|times?|remind\p{L}*|notif\p{L}*|قبل|بعد|ميعاد|مواعيد|وقت|فكرني|تنبيه\p{L}*|تمرين|[انب]?تمرن)(?!\p{L})/u,
    answer: {
      ar: 'أيوه، على قد ما يريّحك. لو السجود بيتعب ركبتك، حط مخدة طرية تحتها، أو صلّي على كرسي لحد ما تهدى. ولو المفصل وارم أو الوجع بيزيد، روح لدكتور.',
      en: 'Yes, as far as it feels comfortable. If kneeling bothers your knees, put a soft cushion under them, or pray on a chair until they settle. If a joint is swollen or the pain gets worse, see a doctor.',
    },
  },
  {
    says: [ON_STAIRS, MAY_OR_HOW, EACH_DAY],
    unless: /(?<!\p{L})(?:machine|cardio|جهاز|كارديو)(?!\p{L})/u,
    about: 'stairs',
  },
  {
    says: [SKIPS_A_MEAL, MAY_OR_HOW],
    unless:
      /(?<!\p{L})(?:how|what|protein|ازاي|كيف|بروتين|train\p{L}*|work ?out|gym|[انب]?تمرن|(?:ال)?(?:تمرين|جيم))(?!\p{L})/u,
    answer: {
      ar: 'أيوه، لو مش جعان: أكل اليوم كله هو اللي بيفرق في وزنك، مش عدد الوجبات. بس ما تجوّعش نفسك عشان تخس. ولو بتاخد دوا للسكر، اسأل دكتورك الأول.',
      en: "Yes, if you're not hungry: what counts for your weight is the whole day's food, not the number of meals. But don't starve yourself to lose weight. If you take medicine for diabetes, ask your doctor first.",
    },
  },
  // "May I train right after lunch?"
  {
    says: [TRAINS_AFTER_FOOD, MAY_OR_HOW],
    unless:
      /(?<!\p{L})(?:water|drink|protein|ميه|ماء|[انب]?شرب|بروتين|رمضان|ramadan|iftar|صيام|صايمه?|سكري?|diabet\p{L}*)(?!\p{L})/u,
    answer: {
      ar: 'استنى ساعتين أو تلاتة بعد وجبة كبيرة، وساعة بعد حاجة خفيفة. المشي الهادي ينفع على طول.',
      en: 'Wait 2 or 3 hours after a big meal, and an hour after something light. An easy walk is fine right away.',
    },
  },
  // "Should I wear a knee brace?"
  {
    says: [
      /(?<!\p{L})(?:(?:knee|back) (?:brace|support|sleeves?)|ركبه طبيه|(?:دعامه|مشد|رباط) (?:ال|لل)?(?:ركبه|ضهر|ظهر)|حزام (?:طبي|(?:ال|لل)?(?:ضهر|ظهر)))(?!\p{L})/u,
    ],
    unless: /(?<!\p{L})(?:اتقطع|مقطوع|قطع|عمليه|torn?|tear|surger\p{L}*|heavy|تقيل|belt)(?!\p{L})/u,
    answer: {
      ar: 'ممكن تريّحك شوية وانت ماشي، بس مش بتقوّي العضل: التمارين هي اللي بتقوّيه. لو دكتور كتبهالك، البسها زي ما قال. ولو بتضغط أو بتنمّل، اقلعها.',
      en: "It may feel more comfortable when you walk, but it doesn't strengthen your muscles: your exercises do. If a doctor gave you one, wear it as they said. Take it off if it's tight or you feel tingling.",
    },
  },
  {
    says: [/(?<!\p{L})(?:collagen|glucosamine|(?:ال)?(?:كولاجين|كولاچين|جلوكوزامين))(?!\p{L})/u],
    unless: /(?<!\p{L})(?:skin|hair|بشر\p{L}*|شعر\p{L}*)(?!\p{L})/u,
    about: 'jointfood',
  },
  {
    says: [MAY_I_WALK],
    answer: {
      ar: 'أيوه، المشي ينفع في أي يوم، حتى يوم الراحة.',
      en: 'Yes, you can walk on any day, rest days too.',
    },
  },
  {
    says: [{ test: isSmallCut }],
    tellsCause: true,
    answer: {
      ar: 'اغسل الجرح بمية وغطّيه. لو صغير وبطّل ينزف، اتمرن عادي وسيب أي حركة بتشد عليه أو بتحك فيه. لو عميق أو مفتوح، أو لسه بينزف بعد ١٠ دقايق ضغط، خليك ضاغط عليه وروح لدكتور فوراً.',
      en: "Wash the cut with water and cover it. If it's small and has stopped bleeding, you can train: just skip whatever pulls or rubs on it. If it's deep or wide open, or still bleeds after 10 minutes of pressing on it, keep pressing and see a doctor right away.",
    },
  },
  // "Must I eat all this protein? 136 g is a lot."
  {
    says: [OF_PROTEIN, MUST_EAT_ALL],
    unless: OF_ANOTHER_AMOUNT,
    answer: joinTexts([NOT_ALL, SOME_PROTEIN]),
  },
  {
    says: [OF_PROTEIN, MAY_EAT_LESS],
    unless: OF_ANOTHER_AMOUNT,
    answer: joinTexts([YES, SOME_PROTEIN]),
  },
  // "Is half an hour enough?", of a workout.
  { says: [A_LENGTH, IS_ENOUGH, EXERCISES_SAID], unless: OF_ANOTHER_LENGTH, answer: ENOUGH_TIME },
  // "I want a smaller belly, what do I do?"
  { says: [SLIMS_A_PLACE, WHAT_TO_DO], about: 'belly' },
  // "My cousin says lifting stops you growing."
  {
    says: [
      /(?<!\p{L})(?:lift\p{L}*|weights?|gym|(?:ال)?(?:حديد|اوزان|جيم))(?!\p{L})/u,
      /(?:stops?|stunts?) (?:you(?:r)?|me|my|him|her|them|kids?|teens?|growth)(?: from)?(?: grow\p{L}*)?|[يبت]{0,2}(?:وقف|قصر) (?:ال)?(?:طول|نمو)/u,
    ],
    unless: /\p{N}|hurt|pain|وجع/u,
    about: 'joints',
  },
  // Her doctor has seen her already.
  {
    says: [HAS_GIVEN_BIRTH, MAY_TRAIN, BY_A_DOCTOR],
    unless:
      /(?:n'?t|not|never|until|before) (?:\p{L}+ ){0,3}(?:cleared|approved|ok|okay|said|gave)|(?<!\p{L})(?:لسه|لم|ما|مش) (?:ما ?|لم )?(?:سمح|وافق|قال)|(?<!\p{L})ما?(?:سمح|وافق)\p{L}*ش(?!\p{L})|bleed|pain|hurt|leak|dizz|fever|نزيف|نزف|وجع|الم(?!\p{L})|دوخ|حراره|سلس/u,
    answer: {
      ar: 'ابدأي بعشر دقايق في اليوم: مشي، ونَفَس عميق للبطن، وشد خفيف لقاع الحوض. بعد أسبوعين زوّدي قعدة وقومة من على كرسي وأوزان خفيفة. بلاش تمارين بطن قوية ولا نط في أول ٣ شهور، ولو حسيتي بشد أو تقل لتحت، خففي.',
      en: 'Start with ten minutes a day: walking, deep breaths into your belly, and gentle pelvic floor squeezes. After two weeks, add standing up from a chair and light weights. No crunches or jumping in the first 3 months, and ease off if anything pulls or feels heavy down below.',
    },
  },
  // Her mother thinks it's fine.
  { says: [HAS_GIVEN_BIRTH, MAY_TRAIN], answer: AFTER_BIRTH },
  // "Why don't I gain weight?" sounds like a scale that won't go down.
  {
    says: [
      anyOf(
        /(?<!\p{L})(?:why (?:don'?t|can'?t|am|do|is|isn'?t|doesn'?t|won'?t)|how come) (?:i|my weight)(?: (?:not|never|can'?t|don'?t|isn'?t|doesn'?t))? (?:gain(?:ing)?|put(?:ting)? on|go(?:ing)? up|increas(?:e|ing))(?: (?:any|more))*(?: weight)?(?= *(?:$|[?؟.!,]))/u,
        /(?<!\p{L})(?:ليه|ليش|علاش|لماذا|لاش|لم)(?!\p{L})[^\n،,.]*(?<!\p{L})(?:(?:مش|ما|مو|لا|مب) ?(?:عم |راضي )?|م)(?:ك|ب)?[ايتن]{0,2}(?:زيد|زاد|سمن|تخن)ش?(?= *(?:$|[?؟.!،,]| (?:وزني|(?:في |ف|ب)?(?:ال)?وزن|ابدا|خالص)(?!\p{L})))/u,
        /(?<!\p{L})(?:مش|ما|مو) (?:عم )?ب?زيد(?!\p{L}).*(?:مع اني|رغم اني|وانا) (?:[اب]?اكل)/u,
        /(?<!\p{L})وزني (?:(?:مش|ما|مو|لا|مب) ?|م)(?:ك|ب)?[يت](?:زيد|زاد)ش? (?:ليه|ليش|علاش)(?!\p{L})/u,
      ),
    ],
    unless: /عضل|قوت|قوه|اوزان|دراع|ذراع|صدر|muscle|strength|lift|بنتي|ابني|طفل|baby/u,
    about: 'gainhow',
  },
  // Training has another reason for it.
  {
    says: [GAINS_LITTLE],
    unless: anyOf(MORE_THAN_WEIGHT, /تمري?ن|تدري?ب|جيم|train|gym|work(?:ing)? ?out/u),
    about: 'scale',
  },
  // "My knee clicks on the stairs. Is this exercise good for it?"
  {
    says: [/(?<!\p{L})(?:clicks?|clicking|cracks?|cracking|ب?[يت]?طقطق|ب?[يت]طق)(?!\p{L})/u, IS_GOOD_FOR_IT],
    isWhole: true,
    about: 'joints',
  },
  {
    says: [{ test: losesTooMuch }],
    isWhole: true,
    answer: {
      ar: 'النزول ده كله كان مقصود؟ لو لأ، لازم دكتور يشوف السبب الأسبوع ده. ولو مقصود، كفاية كده: زوّد الأكل شوية. عايز تثبت على وزنك؟ قولّي «ثبّت وزني».',
      en: "Was losing that much on purpose? If not, a doctor should find out why this week. If it was, that's enough now: eat a little more. To stay at this weight, tell me “keep my weight”.",
    },
  },
  {
    says: [LOSES_IN_FIRST_WEEK],
    unless: MORE_THAN_WEIGHT,
    answer: {
      ar: 'أول أسبوع أغلب اللي بينزل مية، فوزنك بينزل أسرع. بعد كده الآمن لحد ١٪ من وزنك في الأسبوع، يعني ٦٠٠ جم لو وزنك ٦٠. لو فضل ينزل أسرع، زوّد أكلك شوية. ولو بينزل من غير ما تقصد، أو فيه حمل، اسأل دكتور.',
      en: "Much of the weight you lose in the first week is water, so it drops faster. After that, losing up to 1% of your weight a week is safe (600 g if you weigh 60 kg). If you keep losing faster than that, eat a little more. If you're losing weight without trying, or while pregnant, see a doctor.",
    },
  },
  {
    says: [LOSES_LITTLE],
    unless: MORE_THAN_WEIGHT,
    answer: {
      ar: 'ده كويس. الآمن إن وزنك ينزل لحد ١٪ في الأسبوع، يعني ٦٠٠ جم لو وزنك ٦٠، وأبطأ من كده كويس برضه. الميزان بيطلع وينزل من المية والملح، فاحكم بالشهر كله، مش بأسبوع.',
      en: "That's fine. It's safe to lose up to 1% of your weight a week (600 g if you weigh 60 kg), and slower is fine too. Water and salt move the scale, so look at the whole month, not at one week.",
    },
  },
  {
    says: [MAY_DO_BOTH, new RegExp(`(?<!\\p{L})و?(?:${FASTS}|${TRAINS})(?!\\p{L})`, 'u')],
    // Nobody who fasts for days on end, nor what has an answer of its own.
    unless: /\p{N}|days|week|ايام|يومين|اسبوع|متواصل|رمضان|ramadan|break|[يت]فطر|fast(?: *[?.!]*$| enough)/u,
    about: 'fasted',
  },
  {
    says: [
      HOW_MUCH,
      /(?<!\p{L})(?:sleep|(?:ال)?(?:نوم|نعاس)|[انب]{0,2}(?:نام|نعس))(?!\p{L})/u,
      /(?<!\p{L})(?:need|should|enough|خاصني|خصني|محتاجه?|احتاج|لازم|يلزمني|يكفي\p{L}*|كفايه)(?!\p{L})/u,
    ],
    about: 'sleep',
  },
  {
    says: [anyOf(AFRAID, WANTS_UP), ON_STAIRS],
    isWhole: true,
    unless: /(?<!\p{L})(?:when|how long|امتي|متي|machine|جهاز)(?!\p{L})/u,
    inCare: {
      ar: 'جلسات العناية هي اللي بتقوّي رجلك للسلّم، وبتصعب مع كل مرحلة على قد ما ألمك يسمح. على السلّم امسك الدرابزين، درجة درجة: اطلع برجلك القوية الأول، وانزل بالتعبانة الأول. مرحلتك هنا:',
      en: 'Your care sessions make your legs strong for the stairs, and get harder with each stage, as far as your pain allows. On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first. Your stage is here:',
    },
    answer: {
      ar: 'السلّم بيبقى أسهل لما رجلك تقوى. في البيت قوم من على كرسي ضهره للحيطة واقعد تاني بالراحة، ٨ مرات، يوم آه ويوم لأ. وعلى السلّم امسك الدرابزين، درجة درجة: اطلع برجلك القوية الأول، وانزل بالتعبانة الأول. لو بتدوخ أو وقعت قبل كده، اسأل دكتور الأول.',
      en: 'Stairs get easier as your legs get stronger. At home, stand up from a chair with its back to the wall and slowly sit down again, 8 times, every other day. On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first. If you get dizzy or have fallen before, ask a doctor first.',
    },
  },
  // "I'm afraid I'll fall when I train alone."
  {
    says: [
      AFRAID,
      /(?<!\p{L})(?:fall(?:ing)?(?! (?:asleep|behind|off))|(?:ا|ن|ت)?(?:قع|طيح|وقع)|(?:ال)?وقوع)(?!\p{L})/u,
    ],
  },
  {
    says: [
      /(?<!\p{L})(?:dumb ?bells?|kettle ?bells?|weights|(?:ال)?(?:دمبل|دامبل|دنبل|دمبلز|دمبلين|اوزان))(?!\p{L})/u,
      /(?<!\p{L})(?:enough|too light|(?:ب?ي|ت)?كفي|كفايه|كافيه?)(?!\p{L})/u,
      anyOf(
        /(?<!\p{L})(?:to|for) (?:los(?:e|ing)|slim|burn|weight loss|fat loss)/u,
        /(?<!\p{L})(?:عشان|علشان|لكي|كي|حتي|باش) (?:ان )?(?:ا|ن)(?:خس|نزل|نحف|ضعف|حرق)|(?<!\p{L})لل?(?:تخسيس|تنحيف)(?!\p{L})/u,
      ),
    ],
    answer: {
      ar: 'أيوه، كفاية تبدأ بيه. وزنك بينزل بالأكل والحركة، والدمبل بيحافظ على عضلك وانت بتخس. لما يبقى خفيف عليك، زوّد العدّات ونزّله بالراحة. مش لازم تشتري أتقل.',
      en: "Yes, it's enough to start with. You lose weight through what you eat and how much you move; dumbbells keep your muscles while you do. Once they feel light, do more reps and lower them slowly. You don't have to buy heavier ones.",
    },
  },
];
