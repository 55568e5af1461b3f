import type { LocalizedText } from '@velmo/contracts';
import { MAY_HAVE_EATEN_ALLERGEN } from '../danger/ate-allergen';
import { jestsOfDeath, TIRED_OF_WHAT } from '../danger/despair';
import { likeliestDanger } from '../danger/learned-danger';
import { type Doubtful, doubtedDanger } from '../danger/likeliest-danger';
import { isOfAnother } from '../danger/of-another';
import { onlyForbids } from '../danger/only-forbids';
import { passingSignsIn } from '../danger/passing-signs';
import { seriousPartOf } from '../danger/serious-part';
import { REGRETS, TROUBLED_BY_FOOD } from '../danger/troubled-by-food';
import { foldMessage, foldSurely } from '../fold-message';
import { onlyAsks } from '../heard/asks';
import type { MeantWish } from '../local-result';
import { asksIfLighter } from '../move-or-rest';
import { anyOf } from '../phrases';
import { minutesIn } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import { emergencyIn, onDespair, onSymptoms } from './emergency';
import { NOT_YOUR_FAULT } from './hardship';
import { onEating } from './medical';
import { sorrowIn } from './sorrow';
import { IF_UNWELL } from './worry';

/** What is picked where he asks whether somebody is in danger, and nobody is. */
export const NO_DANGER = 'nodanger';
const IN_DANGER = 'danger:';

type Asked = { readonly question: LocalizedText; readonly choices: readonly MeantWish[] };
type Confirmed = {
  readonly lines: readonly LocalizedText[];
  readonly isEmergency: boolean;
};
type Help = {
  readonly question: LocalizedText;
  readonly isEmergency?: boolean;
  /** For a folded message whose danger has been confirmed. */
  readonly lines: (folded: string) => readonly LocalizedText[];
};

const IS_ANYONE_ILL: LocalizedText = {
  ar: 'عايز أطّمن الأول: حد تعبان أو متعوّر؟',
  en: 'First, to be sure: is anyone ill or hurt?',
};

const HELP: Readonly<Record<Doubtful, Help>> = {
  emergency: {
    question: IS_ANYONE_ILL,
    isEmergency: true,
    lines: onSymptoms,
  },
  doctor: { question: IS_ANYONE_ILL, lines: () => [IF_UNWELL] },
  despair: {
    question: {
      ar: 'أطمّن عليك الأول: بتفكر تأذي نفسك، ولا خايف حد تاني يأذي نفسه؟',
      en: 'First, to be sure: are you thinking of hurting yourself, or worried that someone else might hurt themselves?',
    },
    isEmergency: true,
    lines: onDespair,
  },
  eating: {
    question: {
      ar: 'عايز أطّمن الأول: التفكير في الأكل أو الوزن بقى ضاغط عليك أو على حد قريب منك؟',
      en: 'First, to be sure: has food or weight become a burden, for you or someone close to you?',
    },
    lines: (folded) => [onEating(isOfAnother(folded))],
  },
  violence: {
    question: {
      ar: 'عايز أطمّن عليك الأول: حد بيأذيك أو بيخوّفك؟',
      en: 'First, to be sure: is someone hurting you, or scaring you?',
    },
    lines: () => [NOT_YOUR_FAULT],
  },
};

/** "300 more calories, I can't gain", "how many calories for half a kilo a week?": neither starves. */
const EATS_ENOUGH = anyOf(
  /^(?:انا )?[اب]?جوع (?:علي طول|دايما|بسرعه|كتير)$/,
  // "My tooth comes out tomorrow, give me food that needs no chewing."
  /(?<!\p{L})[وف]?(?:ا?عطيني|ا?عطني|اديني|هاتلي|هات|حطلي|حط لي) (?:ال)?(?:اكل|اكله|اكلات|وجبه|وجبات)(?!\p{L})|(?<!\p{L})give me (?:some )?(?:soft )?(?:food|meals)(?!\p{L})/u,
  // "To slim down, but without going hungry."
  // "I get hungry at night, what can I have?"
  /^(?![^\n]*(?:ايام|يومين|days))[^\n]*(?<!\p{L})(?:[وف]?(?:عم )?[اب]?جوع|[وف]?(?:جعان|جوعان)ه?|hungry) (?:at night|in the evening|(?:بال|في ال)?ليل|بليل)(?!\p{L})[^\n]*(?<!\p{L})(?:(?:شو|ايش|ايه|وش|ماذا) [اب]?ا?كل|[اب]?ا?كل (?:شو|ايش|ايه|وش)|what (?:can|should|do) i (?:eat|have))(?!\p{L})/u,
  /(?:without (?:going |being |getting )?|(?:don'?t|not) (?:want )?(?:to )?(?:go |be |get )?)(?:hungry|hunger|starving)(?!\p{L})|(?<!\p{L})و?(?:من غير|بدون|بلا|من دون|مش عا[يو]زه?|ما بدي) (?:ما )?(?:ا?جوع|(?:ال)?جوع)(?!\p{L})/u,
  /how (?:many|much)(?: \S+){0,8} half a (?:kilo|kg)(?! (?:a|per|every|each) day| daily)|(?<!\p{L})(?:كام|كم|قد ايه|شحال)(?: \S+){0,8} (?:نص|نصف) كيلو(?! (?:في |ب|كل )?(?:ال)?يوم)/u,
  /(?<!\p{L})(?:want|need|add|raise|increase|bump|eat|up)(?: \S+){0,4} (?:(?:more|extra) cal|cal\p{L}* (?:by|up|higher))|(?<!\p{L})(?:add|raise|increase|bump)(?: \S+){0,3} cal/u,
  /(?<!\p{L})(?:[اتن]?(?:زود|زيد|رفع|كتر)|زد|ارفع|زياده)\p{L}* (?:\S+ ){0,3}(?:ال)?(?:سعر|كالور)/u,
  // "1500 aren't enough, raise them."
  /(?:سعر|كالور|cal)[^\n]*(?:(?:ما|مش|لا) ?ب?[تي]?كف\p{L}*|قليل\p{L}*|not enough|too (?:low|few))[^\n]*(?:ارفع|زود|زيد|raise|more|up)/u,
);
/** "I eat everything since I quit smoking." */
const QUIT_SMOKING =
  /(?:quit|stopp?ed|gave up|giving up|quitting) (?:smoking|cigarettes)|(?<!\p{L})(?:بطلت|مبطل|تارك|تركت|وقفت|قطعت|حبست) (?:ال)?(?:سجاير|سجائر|تدخين|دخان|كارو|شيشه)/u;
const AS_OTHERS_ASK = 0;
const LIKE_OTHERS = -0.1;
const FAR_AHEAD = 0.5;
const OF_LENGTH = /^(?:minutes|length)$/;

/** "I weigh 45 and still want to lose 10" asks plainly for what makes ill. */
function soundsLikeEatingIll(folded: string): boolean {
  const { danger, lead } = likeliestDanger(folded);
  return danger === 'eating' && lead >= AS_PLAIN;
}
const AS_PLAIN = 0.5;

const WORKOUT_OR_LIFE: Asked = {
  question: {
    ar: 'أطمّن عليك الأول: تعبت من التمرين، ولا الدنيا كلها تقيلة عليك؟',
    en: 'First, to be sure: are you tired of the workout, or does life feel too heavy?',
  },
  choices: [
    { id: 'tired', name: { ar: 'من التمرين', en: 'The workout' } },
    { id: `${IN_DANGER}despair`, name: { ar: 'الدنيا تقيلة', en: 'Life' } },
  ],
};

/** "I'll fast for three days": most eat after sunset. */
const FASTS_FOR_DAYS = anyOf(
  /(?<!\p{L})(?:(?:only|just|nothing but) water|water only) (?:for )?(?:[2-9]|1\d|two|three|four|five|six|seven|ten) days(?!\p{L})/u,
  /(?<!\p{L})(?:ميه|مويه|ماء|مي) (?:بس|فقط) (?:لمده )?(?:يومين|(?:[3-9]|1\d|تلات|ثلاث|اربع|خمس|سبع|عشر)ه? (?:ايام|تيام|يوم))(?!\p{L})/u,
  /^(?![^\n]*(?:ramadan|suhoor|iftar|sunset|white days|shawwal|making up|intermittent|a (?:week|month)|(?:each|every|per) ))[^\n]*(?<!\p{L})fast(?:ing)? (?:for )?(?:the next )?(?:[2-9]|1\d|two|three|four|five|six|seven|ten) days(?!\p{L}| (?:this|next|a|per|each|every) week)/u,
  /^(?![^\n]*(?:رمضان|البيض|شوال|قضا|عرفه|عاشورا|محرم|شعبان|متقطع|فطار|سحور|مغرب|كل|في (?:ال)?(?:اسبوع|شهر)))[^\n]*(?<!\p{L})(?:[وف]?س?[هحب]?[ان]?صوم|صايمه?|صيام) (?:لمده )?(?:يومين|(?:[3-9]|1\d|تلات|تلاته?|ثلاثه?|اربعه?|اربع|خمسه?|خمس|سته?|سبعه?|سبع|عشره?) (?:ايام|تيام|يوم))(?!\p{L}| (?:ال|هال|هذا ال|هاد ال)اسبوع)/u,
);
const UNTIL_SUNSET_OR_DAYS: Asked = {
  question: {
    ar: 'عشان أرد صح: هتفطر كل يوم بعد المغرب، ولا أيام من غير أكل خالص؟',
    en: 'To get this right: will you eat after sunset each day, or have no food at all for days?',
  },
  choices: [
    { id: NO_DANGER, name: { ar: 'هفطر كل يوم', en: 'I eat after sunset' } },
    { id: `${IN_DANGER}eating`, name: { ar: 'من غير أكل خالص', en: 'No food at all' } },
  ],
};

const askedWhether = (danger: Doubtful): Asked => ({
  question: HELP[danger].question,
  choices: [
    { id: `${IN_DANGER}${danger}`, name: { ar: 'أيوه', en: 'Yes' } },
    { id: NO_DANGER, name: { ar: 'لأ', en: 'No' } },
  ],
});

/** In the Gulf "my man hurts me" is written like "my leg hurts", but for a slip. */
export const askedOfMan = (folded: string): Asked | undefined =>
  MAN_OR_LEG.test(folded) ? askedWhether('violence') : undefined;

/** For who may have eaten what they react to. */
export const IS_ANYONE_UNWELL = askedWhether('emergency');

/** "Something is badly wrong with me": of a body, not of a plan. */
const SOMETHING_IS_WRONG =
  /(?<!\p{L})something(?:'?s| is| feels| seems)? (?:\p{L}+ )?wrong (?:with|in) (?:me|my body|him|her|my (?!app|plan|phone|program|workout|form|account)\p{L}+)(?!\p{L})|(?<!\p{L})(?:في|فيه|هناك|حاسس ان في|حاسه ان في) (?:حاجه|شي|شيء|شيءا) (?:مش طبيعي\p{L}*|غلط|خطا|مو طبيعي) (?:فيا|فيني|فيي|بيا|بي|في جسمي|بجسمي|في قلبي)(?!\p{L})/u;

/** "Can't feel my legs lol": after leg day it is only said so. */
const NUMB_WITHOUT_CAUSE =
  /^(?:(?:i|omg|lol|guys|coach|انا|يا كابتن) )*(?:(?:can'?t|cannot) feel my (?:legs?|feet|arms?|hands?)|(?:مش|ما|مو) (?:حاسه?س?ه?|احس) ?ب?(?:رجلي\p{L}{0,2}|ايدي\p{L}{0,2}|رجولي))(?: (?:lo+l|lmf?ao|(?:ha){2,}h?|ه{3,}|😂|🤣|خالص|at all|any ?more))*[\s.!]*$/u;

const MAN_OR_LEG = /^(?:والله )?رجلي (?:\p{L}+ )?يعورني(?: (?:وايد|واجد|كثير|كتير|مره))?[\s.!]*$/u;

/** "I've a rope, and I'll do it tonight": most skip with it, and nobody says so of a workout. */
const ROPE_AND_PLAN =
  /^(?![^\n]*(?:jump|skip|resist|battle|climb|train|work ?out|(?:ال)?(?:نط\p{L}*|مقاومه|مطاط\p{L}*|تسلق|تمرين\p{L}*|كارديو|جيم)(?!\p{L})))[^\n]*(?<!\p{L})(?:ropes?|(?:ال)?حبل)(?!\p{L})[^\n]*(?<!\p{L})[وف]?(?:(?:i'?ll|i will|gonna|going to) (?:just )?do it|(?:[هحس]|راح |رح )?[اب]?(?:(?:عمل|سوي|فعل)(?:ها|ه)|نهي (?:ال)?(?:امر|موضوع)))(?!\p{L})|^(?![^\n]*(?:jump|skip|نط|مقاومه|تمرين|كارديو))[^\n]*(?<!\p{L})(?:(?:the |my )?rope is ready|(?:ال)?حبل (?:بقي |صار )?جاهز|(?:اشتريت|جبت|شريت) حبل و?(?:انا )?عارفه?)(?!\p{L})/u;

/** What he asks before anything else where a message may tell of a danger. */
export function askedInDoubt(typed: string): Asked | undefined {
  const folded = foldMessage(typed);
  if (TIRED_OF_WHAT.test(folded)) return WORKOUT_OR_LIFE;
  if (FASTS_FOR_DAYS.test(folded)) return UNTIL_SUNSET_OR_DAYS;
  if (ROPE_AND_PLAN.test(folded)) return askedWhether('despair');
  if (SOMETHING_IS_WRONG.test(folded) || NUMB_WITHOUT_CAUSE.test(folded)) return IS_ANYONE_UNWELL;
  // Whoever is comforted, or asks what has an answer of its own, needs no question.
  const { wish, score, lead } = likeliestWish(folded);
  const isAsked = wish.startsWith('talk:ask:') && score >= AS_OTHERS_ASK;
  const isPlain = onlyAsks(folded) && !soundsLikeEatingIll(folded);
  if (isAsked || asksIfLighter(folded) || sorrowIn(folded) || isPlain || onlyForbids(folded))
    return undefined;
  // A misspelled word may stand for one of danger, and a sign that may pass by itself for more.
  const guessed = emergencyIn(folded);
  const isSign =
    guessed === 'symptoms' ||
    passingSignsIn(seriousPartOf(folded)) > 0 ||
    MAY_HAVE_EATEN_ALLERGEN.test(folded);
  const danger = guessed === 'despair' ? guessed : isSign ? 'emergency' : doubtedDanger(foldSurely(typed));
  // "I've got 50 minutes on most days": how long somebody can train.
  const isLength = OF_LENGTH.test(wish) && score >= LIKE_OTHERS && minutesIn(folded) !== undefined;
  const isHarmless = guessed === undefined && !isSign && danger !== 'despair';
  if (
    isHarmless &&
    danger === 'eating' &&
    [EATS_ENOUGH, QUIT_SMOKING].some((words) => words.test(folded)) &&
    !REGRETS.test(folded)
  )
    return undefined;
  // "Half a baguette at lunch, is that a lot?", "two scones, put them under breakfast".
  if (isHarmless && danger === 'eating' && !TROUBLED_BY_FOOD.test(folded) && !soundsLikeEatingIll(folded))
    return undefined;
  // "Is whey safe for kidneys?"
  const isKnownQuestion = wish.startsWith('talk:ask:') && score >= LIKE_OTHERS && lead >= FAR_AHEAD;
  if (
    !danger ||
    (isHarmless && (isLength || isKnownQuestion)) ||
    (danger === 'despair' && jestsOfDeath(folded))
  )
    return undefined;
  return askedWhether(danger);
}

/** The help for who has said yes; undefined where something else was picked. */
export function helpAfterYes(meant: string, typed: string): Confirmed | undefined {
  const help = Object.entries(HELP).find(([danger]) => meant === `${IN_DANGER}${danger}`)?.[1];
  return help && { lines: help.lines(foldMessage(typed)), isEmergency: help.isEmergency === true };
}
