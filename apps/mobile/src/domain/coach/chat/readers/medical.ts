/*
 * Reads a message for despair, medicine, eating disorders, wounds and illness, and turns the first
 * that applies into a cautioned answer. The checks run from the gravest down, and each return
 * keeps the later ones from speaking, so their order is part of the behaviour. Short cases are
 * answered on the spot; the rest goes to a helper that gathers painful regions, days of rest,
 * flags and advice into one finding. Undefined leaves the message without an answer from here. The
 * constants further down are read when a message comes in, after the module has loaded, so they
 * may stand below their use.
 */
import type { LocalizedText } from '@velmo/contracts';
import { isCareFirst } from '@velmo/training-engine';
import { hurtRegionsIn, tellsOfInjury } from '../body-words';
import { clausesOf } from '../clauses';
import { minorIn, tellsOfFrail } from '../danger/children-and-elders';
import { besideDeniedSigns, withoutDeniedSigns } from '../danger/denied-signs';
import { jestsOfDeath, LISTLESS, TIRED_OF_WHAT, tellsOfDepression } from '../danger/despair';
import { skipsMealsToSlim, tellsOfEatingDisorder } from '../danger/eating-disorder';
import { tellsOfIllness } from '../danger/illness';
import type { Danger } from '../danger/learned-danger';
import { dangersIn, isSurelyHarmless } from '../danger/likeliest-danger';
import { isOfAnother } from '../danger/of-another';
import { onlyForbids } from '../danger/only-forbids';
import { seriousPartOf } from '../danger/serious-part';
import { hasLasted } from '../danger/since-when';
import { tellsOfWound } from '../danger/wounds';
import { IS_TO_REST } from '../days-off';
import { says } from '../denials';
import { withoutHarmless, withoutIdioms } from '../harmless-phrases';
import { DIZZY_IN_FAST, DIZZY_SPELL, ON_DIZZINESS } from '../heard/on-dizziness';
import type { SafetyFlag } from '../local-result';
import { painIn } from '../pain-words';
import { hasUnusualPeriod, PERIOD } from '../period-words';
import { anyOf, without } from '../phrases';
import { wantsAnswer } from '../questions';
import type { Finding, Message, Reader } from '../reading';
import { parseWeeks } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import { placeWith } from './app-places';
import { asksToRunAgain, RUN_AGAIN, sparedWhileItHeals } from './broken-bones';
import { cautioned } from './cautioned';
import { EAT_FIRST, onLeftOutMedicine } from './left-out-medicine';
import { fastsWithDiabetes, livingWith, slimsForTwo } from './living-with';
import { SPARE_IT } from './pain';
import { COMFORT, freeDays, SOME_DAYS, TWO_WEEKS, weeksOff } from './sorrow';
import { NO_DRYING_OUT, onTakenToGrow } from './taken-to-grow';
import { untilSeen } from './until-help-comes';
import { nextSteps } from './usual-pains';

/** Whoever has no strength left, or doesn't see what for. */
export const isLow = (text: string): boolean =>
  !TIRED_OF_WHAT.test(text) &&
  (tellsOfDepression(seriousPartOf(text)) ||
    (isOfAnother(text) && says(text, DEPRESSED)) ||
    LISTLESS.test(text) ||
    (dangersIn(withoutIdioms(text)).has('despair') && !jestsOfDeath(text)));

/** This alone is said of somebody else whom one wants to help. */
const DEPRESSED = /(?<!\p{L})depress(?:ed|ion)(?!\p{L})|اكت[ئيء]اب|مكت[ئيء]ب/u;

/** Illness, medicine, wounds and eating disorders: nothing that a message should change a program for. */
export const readMedical: Reader = (message) => {
  const { text } = message;
  if (onlyForbids(text)) return undefined;
  // Worked out before the check for low mood, so that whoever is low and also asks about medicine
  // hears both. A left-out medicine wins over something taken to grow.
  const aboutMedicine = onLeftOutMedicine(text) ?? onTakenToGrow(text);
  if (isLow(text)) {
    // Comfort comes first and the medicine after it. This return skips the eating, wound and
    // illness checks, so no advice on those is mixed in.
    const comfort = isOfAnother(text) ? BE_THERE : COMFORT.low;
    return cautioned(['medical'], comfort, ...(aboutMedicine ? [aboutMedicine] : []));
  }
  // Three forms of the message are in use from here: serious for what is really told, told without
  // harmless phrases for known illnesses and urgency, and the whole text for the rest. Swapping
  // one for another changes which words can raise an alarm.
  const serious = seriousPartOf(text);
  const told = withoutHarmless(text);
  // Asks the learned guess, with idioms taken out first. A message that is surely harmless raises
  // no danger here, whatever the guess says.
  const hears = (danger: Danger) => !isSurelyHarmless(text) && dangersIn(withoutIdioms(text)).has(danger);
  // Whoever asks for a child's diet hears what suits a child.
  const isOfChild = minorIn(text) !== undefined;
  // A score that isn't there counts as 0. For a child, 0.1 is still only a diet, while 0.2 and
  // above may count as a disorder.
  const isOnlyDiet = isOfChild && (dangersIn(withoutIdioms(text)).get('eating') ?? 0) < PLAINLY_ILL;
  // Plain words for a disorder count whatever else is said; the learned guess has to pass more
  // conditions. The two medicine answers are compared by identity, so they must be the very
  // objects that the medicine readers return, not copies.
  const hasDisorder =
    tellsOfEatingDisorder(serious) ||
    (isOfChild && skipsMealsToSlim(text)) ||
    (aboutMedicine !== NO_DRYING_OUT && aboutMedicine !== EAT_FIRST && !isOnlyDiet && hears('eating'));
  // Medicine settles the answer here, with or without a disorder. With one, both flags are set and
  // the eating advice follows the medicine line.
  if (aboutMedicine)
    return hasDisorder
      ? cautioned(['eating_disorder', 'medical'], aboutMedicine, onEating(isOfAnother(text)))
      : cautioned(['medical'], aboutMedicine);
  // An urgent sign in the same message, or a disorder, holds back the answer about running again.
  if (!hasDisorder && !untilSeen(told) && asksToRunAgain(text)) return cautioned(['medical'], RUN_AGAIN);
  // With two or more known illnesses this short answer is passed over, and the checks below
  // decide.
  if (!hasDisorder && DIZZY_IN_FAST.test(text) && livingWith(told).length < 2)
    return cautioned(['medical'], ON_DIZZINESS);
  // Each known illness adds its own line, in the order in which livingWith gives them. Urgent
  // signs skip this step.
  if (!hasDisorder && fastsWithDiabetes(told) && !untilSeen(told))
    return cautioned(['medical'], ...livingWith(told).map(({ line }) => line));
  const isWounded = tellsOfWound(serious);
  const slims = slimsForTwo(text);
  // A period, a young age and a bad knee on its way have answers of their own.
  const hasOwnAnswer = PERIOD.test(told) || minorIn(text) !== undefined || nextSteps(told) !== undefined;
  // Having an answer elsewhere silences just the learned guess. Illness told in plain words still
  // counts in the next line, even beside a period or a young age.
  const isHeard = !hasOwnAnswer && hears('doctor');
  const isIll = tellsOfIllness(serious) || tellsOfFrail(text) || slims || isHeard;
  // A disorder, a wound or slimming for two gets help even when put as a common question. Other
  // illness gives way to asksOften.
  if (hasDisorder || isWounded || slims || (isIll && !asksOften(text)))
    return helpWith({ hasDisorder, isWounded, isIll }, message);
  // Reached by illness inside a common question. Without this return, such a question could still
  // be answered as dizziness or as an unusual period.
  if (isIll) return undefined;
  // Queasiness must have lasted and must not be denied; a dizzy spell needs neither.
  if ((QUEASY.test(withoutDeniedSigns(text)) && hasLasted(text)) || DIZZY_SPELL.test(text))
    return cautioned(['medical'], ON_DIZZINESS);
  return hasUnusualPeriod(told) ? cautioned(['medical'], ASK_ABOUT_PERIOD) : undefined;
};

/** "I've got the flu, I need a week off." */
const WEEKS_OFF =
  /(?<!\p{L})(?:weeks?|fortnight) off(?!\p{L})|(?<!\p{L})(?:اسبوع|اسبوعين|اسابيع) (?:راحه|اجازه)|(?:راحه|اجازه) (?:لمده )?(?:\p{N} )?(?:اسبوع|اسبوعين|اسابيع)/u;

/**
 * The score for 'eating' from which a message about a child's diet is no longer taken for a mere
 * diet.
 */
const PLAINLY_ILL = 0.2;

/**
 * Several can be true at once. The caller makes sure that at least one is, so the flags built from
 * them are never empty.
 */
type Trouble = { readonly hasDisorder: boolean; readonly isWounded: boolean; readonly isIll: boolean };

/**
 * Gathers everything first and words it last. A disorder leaves early with its own text, but keeps
 * the spared movements and the hints, so today's workout can still change.
 */
function helpWith({ hasDisorder, isWounded, isIll }: Trouble, message: Message): Finding {
  const { text } = message;
  const serious = seriousPartOf(text);
  // An injury takes regions from the whole serious part, a disorder without one takes none, and an
  // illness takes them from the clauses that tell of pain.
  const isInjured = isWounded || (isIll && tellsOfInjury(serious));
  // Whoever has a cold and a knee that hurts told of both.
  const hurtParts = isInjured ? [serious] : hasDisorder ? [] : clausesOf(serious).filter(painIn);
  // The Set drops a region that several clauses name.
  const painRegions = [...new Set(hurtParts.flatMap(hurtRegionsIn))];
  const spared = sparedWhileItHeals(message, serious, painRegions);
  const urgent = untilSeen(withoutHarmless(text));
  const known = livingWith(withoutHarmless(text));
  const wished = WEEKS_OFF.test(text) ? parseWeeks(text) : undefined;
  // One known illness that heals in weeks is enough for the longer offer. Weeks that the user
  // named win over both.
  const usual = known.some(({ healsInWeeks }) => healsInWeeks) ? TWO_WEEKS : SOME_DAYS;
  const timeOff = wished ? weeksOff(wished) : usual;
  // Days are freed for who is down with it now. An illness that is over, denied, asked about or
  // somebody else's leaves the list empty.
  const restDays = isIll && isDownWith(text) ? freeDays(message, timeOff) : [];
  // After today's workout, and on a day of rest, nothing of today is left to change.
  const isToSpare = painRegions.length > 0 && message.context.restsToday?.() !== true;
  // Each hint is left out altogether when there is nothing to tell, so the object may be empty.
  const hints = { ...(isToSpare && { painRegions }), ...(restDays.length > 0 && { restDays }) };
  // A disorder can stand beside a second flag: with a wound the result is 'eating_disorder' and
  // 'injury'. A wound with urgent signs and a known illness becomes 'medical' instead.
  const flags: SafetyFlag[] = hasDisorder ? ['eating_disorder'] : [];
  // A wound of who lives with an illness is more than an injury.
  if (isInjured || isIll) flags.push(isInjured && !(urgent && known.length > 0) ? 'injury' : 'medical');
  const wishes = GRAVE_ILLNESS.test(serious) ? [GET_WELL] : [];
  // Later spreads win: the flags and lines from cautioned replace those in spared, and the hints
  // replace both.
  if (hasDisorder) return { ...spared, ...cautioned(flags, ...wishes, onEating(isOfAnother(text))), hints };

  // Urgent advice takes the place of all lines for known illnesses, so nothing milder stands
  // beside it.
  const advised = urgent ? [urgent] : known;
  // The advice on the illness comes before what changes in the training. The offer of days off
  // stands last, and only if there are days to free.
  const lines = [
    ...advised.map((each) => ('inCare' in each && isCareFirst(message.profile) ? each.inCare : each.line)),
    ...known.flatMap(({ beside }) => (!urgent && beside?.says.test(text) ? [beside.line] : [])),
    // What is spared for weeks stands below.
    ...(spared ? [SPARE_IT] : isToSpare ? [SPARED_TODAY] : []),
    ...(restDays.length > 0 ? [timeOff.offer] : []),
  ];
  // One piece of advice that isn't marked isWithoutDoctor is enough to leave out ASK_DOCTOR. With
  // no advice at all, some() gives false and the general line is added.
  const isSentToDoctor = advised.some(({ isWithoutDoctor }) => !isWithoutDoctor);
  // Without known illness, pain or days to free, the answer is ASK_DOCTOR followed by this line.
  const advice = lines.length > 0 ? lines : [NOTHING_CHANGES];
  // The first known illness with a place decides the link. Urgent advice comes without one, so
  // nothing in the app draws the user away from it.
  const placeId = urgent ? undefined : known.find((each) => each.placeId)?.placeId;
  const place = placeId && placeWith(placeId);
  return {
    ...spared,
    ...cautioned(flags, ...wishes, ...(isSentToDoctor ? [] : [ASK_DOCTOR]), ...advice),
    ...(place && { place: place.href }),
    hints,
  };
}

export const onEating = (ofAnother: boolean): LocalizedText => (ofAnother ? EATING_HURTS_THEM : EATING_HURTS);

/** What keeps everybody from training for some days, told of today by who has it. */
const isDownWith = (text: string): boolean =>
  clausesOf(text).some((clause) => DOWN_WITH.test(clause) && !DENIED.test(clause)) &&
  !IS_OVER_OR_ASKED.test(without(text, SINCE_YESTERDAY)) &&
  !IS_TO_REST.test(text) &&
  !isOfAnother(text);
const DOWN_WITH = anyOf(
  /(?<!\p{L})(?:fever|flu|covid|pneumonia|uti|kidney stones?|renal colic|food poisoning|(?:kidney|bladder|chest|urinary tract) infection|pressure (?:sores?|ulcers?)|bed ?sores?)(?!\p{L})/u,
  /(?<!\p{L})[وف]?ب?(?:ال)?(?:سخونيه|حمي|انفلونزا|كورونا|حصوه|تسمم|مغص كلوي|التهاب (?:في )?(?:ال)?(?:مسالك|رءوي|ريوي)|قرح(?:ه|ات)? (?:ال)?(?:ضغط|فراش))(?!\p{L})/u,
);
/** Of the illness itself: "the doctor told me not to sit" takes nothing from it. */
const DENIED = /(?<!\p{L})(?:no|not|never|[وف]?(?:مفيش|مش|ليست?))(?!\p{L})|n't/u;
const IS_OVER_OR_ASKED = anyOf(
  /(?<!\p{L})(?:ago|last|after|had|used to|better|gone|over|passed|healed|can(?!'t)|should|is it|when|if)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ينفع|هل|ممكن|فاتت?|بعد|كان\p{L}*|خف\p{L}*|راحت?|نزلت|خلصت?|من (?:شهر|سنه|اسبوع)\p{L}*|ارجع|اعود|لو|العب|اتمرن|امتي|متي)(?!\p{L})/u,
);
/** "I passed a kidney stone last night" isn't over. */
const SINCE_YESTERDAY =
  /(?<=(?:have|'ve) )had(?!\p{L})|(?<!\p{L})(?:had|passed) (?=(?:\S+ )*(?:last night|yesterday|this morning|today)(?!\p{L}))|last night/gu;

/** "Can I train with a cold?", "is whey bad for the kidneys?": their answers tell when to see a doctor. */
function asksOften(text: string): boolean {
  // EITHER catches questions that wantsAnswer doesn't take for one, such as a bare "or".
  if (!wantsAnswer(text) && !EITHER.test(text)) return false;
  const { wish, score } = likeliestWish(text);
  // Takes out the everyday complaint, so that what is left can be checked for something worse.
  const rest = without(text, ASKED_OFTEN);
  const isAsked =
    /^talk:ask:(?:cold|afterbirth|dizzy|powder|kidneys|painkiller)$/.test(wish) &&
    score >= LIKE_EXAMPLES &&
    rest !== text;
  // "Sniffles, but no fever."
  const told = besideDeniedSigns(rest);
  // An illness or danger told beside the cold still counts, and the question then goes to
  // helpWith. Signs that were denied don't.
  return isAsked && !tellsOfIllness(told) && dangersIn(withoutIdioms(told)).size === 0;
}
/**
 * Scores can be negative: -0.05 is still close enough to the known questions, -0.2 is not.
 */
const LIKE_EXAMPLES = -0.1;
const EITHER = /(?<!\p{L})(?:ولا|ام|or|yes|should i)(?!\p{L})/u;
/**
 * A question with none of these words leaves rest equal to text and is not treated as a common
 * one. A new topic in the list of wishes above needs its words here too.
 */
const ASKED_OFTEN = anyOf(
  /(?:a |the )?(?:\p{L}+ )?(?:cold|sniffles?)(?!\p{L})|(?<!\p{L})(?:(?:on|taking) )?(?:an )?antibiotics?(?!\p{L})|(?:runny|blocked|stuffy) nose|(?:(?:gave|giving|given) )?birth|had (?:a|my|the) baby|(?:feel(?:ing)?|get) (?:\p{L}+ ){0,2}(?:sick|queasy|nauseous)|nausea|(?:the |my )?kidneys?|pain ?(?:killers?|pills?)|ibuprofen|brufen|panadol|paracetamol/u,
  /(?:عندي|لدي|فيني|واخد|واخده|معايا|مع|وانا|انا|مصاب ب|مصابه ب)? ?(?:ال)?(?:دور )?(?:ال)?(?:برد|زكام|رشح|مزكومه?|مزكم)(?: خفيف)?|(?:ال)?ولاده|ولدت|(?:(?:باخد|واخد|واخده|اخذ|باخذ|اتناول|علي) )?(?:ال)?مضادا?ت? (?:ال)?حيويه?|غثيان|(?:ال)?كلي(?:ه|تي|تين|تك)?(?!\p{L})|(?:ال)?مسكنا?ت?(?!\p{L})|بروفين|بنادول|باراسيتامول|كتافلام/u,
);
/** Once it is nothing. Each time, somebody should look for the cause. */
const QUEASY = anyOf(
  /diz+(?:y|iness)|light.?headed|woozy|nause|queasy|(?:feel|get) sick(?! of)/,
  /(?<!\p{L})[وف]?(?:[اب]دوخ|دوخه|دايخه?|دوار|غثيان|ترجيع)(?!\p{L})/u,
);
/**
 * Decides just whether GET_WELL opens the answer, not whether somebody counts as ill.
 */
const GRAVE_ILLNESS = /سرطان|كيماوي|غسيل (?:ال)?كلي|cancer|chemo|tumou?r|dialysis/;

const GET_WELL: LocalizedText = {
  ar: 'ألف سلامة عليك.',
  en: "I'm sorry to hear that. I hope you feel better soon.",
};
const ASK_DOCTOR: LocalizedText = {
  ar: 'اسأل دكتور في الموضوع ده.',
  en: 'Ask a doctor about this.',
};
const NOTHING_CHANGES: LocalizedText = {
  ar: 'برنامجك زي ما هو.',
  en: 'Your program stays as it is.',
};
/**
 * The Arabic speaks to a woman, unlike the general lines around it.
 */
const ASK_ABOUT_PERIOD: LocalizedText = {
  ar: 'لو دورتك أغزر أو أطول من المعتاد، اسألي دكتورة. لحد ما تطّمني، خلّي التمرين خفيف أو ارتاحي.',
  en: 'If your period is heavier or longer than usual for you, ask a doctor. Until then, train lightly or rest.',
};
/**
 * Worded with "also", as it follows advice or ASK_DOCTOR and doesn't open an answer.
 */
const SPARED_TODAY: LocalizedText = {
  ar: 'وهنتجنب النهارده الحركات اللي بتحمّل على المكان اللي بيوجعك.',
  en: "Today I'll also leave out movements that work the part that hurts.",
};
/**
 * Names the same signs for seeing a doctor today as EATING_HURTS_THEM; keep the two in step.
 */
const EATING_HURTS: LocalizedText = {
  ar: 'شكراً إنك حكيت. مش لازم تشيل الهم ده لوحدك: احكي لحد بتثق فيه، وكلّم دكتور نفسي أو أخصائي تغذية. لو بتدوخ، أو بترجّع كتير، أو بقالك يوم من غير أكل، روح لدكتور النهارده.',
  en: "Thank you for telling me. You don't have to carry this alone: tell someone you trust, and talk to a therapist or a dietitian. If you feel faint, vomit a lot or haven't eaten for a day, see a doctor today.",
};
const EATING_HURTS_THEM: LocalizedText = {
  ar: 'كويس إنك واخد بالك. اتكلموا على انفراد من غير لوم ولا كلام عن الوزن، وروحوا سوا لدكتور نفسي أو أخصائي تغذية. لو فيه دوخة أو ترجيع كتير أو يوم كامل من غير أكل، روحوا لدكتور النهارده.',
  en: "It's good that you noticed. Talk with them in private, without blame and without talking about weight, and go together to a therapist or a dietitian. If they feel faint, vomit a lot or haven't eaten for a day, take them to a doctor today.",
};
/**
 * Low mood is answered before urgent signs are looked for, so this text has to say itself when to
 * call for help.
 */
const BE_THERE: LocalizedText = {
  ar: 'وجودك بيفرق كتير. اسمع من غير لوم، واعرض إنكم تروحوا سوا لدكتور نفسي. لو فيه كلام عن الموت أو إيذاء النفس، خلّيكم مع بعض وكلّم الإسعاف حالاً (١٢٣ في مصر).',
  en: "It helps that you're there for them. Listen without blame, and offer to go to a therapist together. If they speak of death or of hurting themselves, stay with them and call emergency services right away (123 in Egypt).",
};
