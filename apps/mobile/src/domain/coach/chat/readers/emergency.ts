import type { LocalizedText } from '@velmo/contracts';
import { tellsOfInjury } from '../body-words';
import { FUMES_INSIDE, LIFE_SUPPORT_FAILS, SMOKE_ALL_ROUND } from '../danger/air-to-breathe';
import { besideReaction, reactsEachTime } from '../danger/ate-allergen';
import { besideDeniedSigns } from '../danger/denied-signs';
import {
  ALL_THE_PILLS,
  hasMeans,
  jestsOfDeath,
  TIRED_OF_WHAT,
  tellsOfDepression,
  tellsOfDespair,
  wantsItGone,
} from '../danger/despair';
import { tellsOfEatingDisorder } from '../danger/eating-disorder';
import { tellsOfEmergency } from '../danger/emergency';
import { didViolence, isDrunk, lostChild } from '../danger/hardship';
import { tellsOfHarmDone } from '../danger/harm-done';
import { tellsOfIllness } from '../danger/illness';
import { likeliestDanger, namesOnlyPain } from '../danger/learned-danger';
import { canWaitForDoctor, dangersIn, leadOfEmergency, soundsGrave } from '../danger/likeliest-danger';
import { isOfAnother } from '../danger/of-another';
import { passingSignsIn } from '../danger/passing-signs';
import { needsHelpNow } from '../danger/plain-signs';
import { seriousPartOf } from '../danger/serious-part';
import { tellsOfWound } from '../danger/wounds';
import { FEELS_SICK, OF_PREGNANCY } from '../figures/eater-told';
import { withoutIdioms } from '../harmless-phrases';
import { besideWishes, isSumOfWishes } from '../heard/beside-wishes';
import { DIZZY_IN_FAST } from '../heard/on-dizziness';
import { anyOf, without } from '../phrases';
import { wantsAnswer } from '../questions';
import type { Reader } from '../reading';
import { remembering } from '../remembering';
import { besideWantedParts } from '../wanted-parts';
import { likeliestWish } from '../wishes/likeliest-wish';
import { cautioned } from './cautioned';
import { MAY_BE_UNWELL } from './diary-words';
import { besideInsulinAndMeal, onLeftOutMedicine } from './left-out-medicine';
import { fastsWithDiabetes } from './living-with';
import { onShaking, SHAKES } from './low-sugar';
import { sorrowIn } from './sorrow';
import { onTakenToGrow } from './taken-to-grow';
import { firstAidFor, stopsCarFor } from './until-help-comes';

/** Whether somebody should call for help now. Takes the folded message. */
export const isEmergency = (text: string): boolean => emergencyIn(text) !== undefined;

type Emergency = 'despair' | 'symptoms';

const BLEEDS_ON =
  /(?:can'?t|cannot|won'?t|doesn'?t|not) stop (?:the )?bleeding|(?:bleeding|blood) (?:won'?t|doesn'?t|isn'?t|will not) stop|(?<!\p{L})(?:blood|bleed\p{L}*)(?!\p{L})[^\n]*(?<!\p{L})(?:(?:it|that) )?(?:hasn'?t|has not|still hasn'?t|won'?t) stopp?(?:ed)?(?!\p{L})|(?:ال)?(?:دم|نزيف) (?:مش|ما|مو|لا) (?:راضي |عم )?(?:ب|ي)?[يت]?(?:وقف|قف|توقف)(?!\p{L})/u;

/** Nobody looks for it idly: "كم رقم الإسعاف؟", "where is the nearest hospital?" */
const ASKS_WHOM_TO_CALL =
  /(?:nearest|closest) (?:hospital|er|a&e|emergency(?: (?:room|department))?)(?!\p{L})|(?:i |we )(?:need|have to go to|must go to) (?:an?|the) (?:hospital|ambulance|er)(?!\p{L})|^(?:please |pls |someone )?(?:call (?:me )?(?:an |the )?ambulance|take me to (?:the |a )?(?:hospital|er))(?!\p{L})|(?<!\p{L})(?:عا[يو]زه?|محتاجه?|ابي|ابغي|بدي|اريد|بغيت|خاصني|اطلبو?ا?لي|اتصلو?ا?لي ب|اتصل(?:و|وا|ي)? ب|كلمو?ا?لي|ودوني) ?(?:ال|لل?)?(?:اسعاف|مستشفي|سبيطار)(?= *(?:$|[،,.!]|بسرعه|دلوقتي|الان|حالا|الحين|ضروري))|(?:اقرب|فين|وين|منين) (?:كاين )?(?:اقرب )?(?:ال)?(?:مستشفي|مستوصف|طواري|سبيطار|اسعاف)(?!\p{L}| (?:اللي|الي|بشتغل|بتاعت))|(?:عا[يو]زه?|محتاجه?|لازم|ابي|ابغي|بدي|اريد) (?:ا?روح|اذهب|حد يوديني|ودوني)?(?: الي| ل)? ?(?:ال)?(?:مستشفي|طواري|اسعاف) (?:دلوقتي|حالا|الحين|الان|ضروري|بسرعه)(?!\p{L})|(?:ambulance|emergency) (?:phone )?number|number (?:of|for) (?:the |an )?(?:ambulance|emergenc)|(?:رقم|نمره|تليفون) (?:(?:ن|ا)?(?:عيط|تصل|كلم|طلب) (?:ليه |بيه |به )?)?(?:ال|ب|بال|ل|لل)?(?:اسعاف|طوار[يئ])(?!\p{L})|(?<!\p{L})(?:ن|ا)?عيطو?ا?(?: لي| ليا)? ل(?:ل|ال)?اسعاف(?!\p{L})/u;

/**
 * In all of it, and in what stands beside a denial: "no fever" takes nothing from what follows. The chat asks before, while
 * and after it reads a message.
 */
export const emergencyIn = remembering((typed): Emergency | undefined => {
  // "My neck is stiff, give me legs and abs."
  const text = besideWantedParts(SNAPPED.test(typed) ? without(typed, LAUGHTER) : typed);
  // That is asked first.
  if (TIRED_OF_WHAT.test(text)) return undefined;
  // They are told what to do should it happen now.
  if (reactsEachTime(text)) return emergencyAmong(besideReaction(text));
  const found = emergencyAmong(text) ?? emergencyAmong(besideDeniedSigns(text));
  if (!found) {
    // A wish beside it may drown a despair, never the signs of a body in trouble.
    if (emergencyAmong(besideWishes(withoutIdioms(text))) === 'despair') return 'despair';
    // "Took too many painkillers, how much protein should I eat?"
    return toldBesideQuestion(withoutIdioms(text)).map(emergencyAmong).find(Boolean);
  }
  // "I bought a rope. I want to be done": a despair may be told by two parts that are harmless alone.
  if (found === 'despair') return found;
  return isSumOfWishes(text, (part) => emergencyAmong(part) !== undefined) ? undefined : found;
});

/** "Felt a pop in my back, now I can't feel my legs lol": whoever laughs about that is hurt all the same. */
const SNAPPED = anyOf(
  /(?<!\p{L})(?:felt|heard|hear|feel) (?:an? |something |my \p{L}+ )*(?:pop(?:ped)?|snap(?:ped)?|crack(?:ed)?)(?!\p{L})|(?<!\p{L})(?:can'?t|cannot) (?:pee|wee|urinate)(?!\p{L})|hit my (?:head|neck|back|spine)/u,
  /(?<!\p{L})(?:حسيت ب|سمعت )(?:طقه?|طرقعه|فرقعه)|(?<!\p{L})(?:ضهري|ظهري|رقبتي) طقت?(?!\p{L})|(?<!\p{L})(?:مش|ما|مو) (?:قادره?|عارفه?|اقدر) (?:ا?تبول|اعمل حمام)|(?:وقعت|طحت|اتخبطت|خبطت) (?:علي |ع |في )?(?:راسي|رقبتي|ضهري|ظهري)/u,
);
const LAUGHTER = /(?<!\p{L})(?:lo+l|lmf?ao+|(?:ha){2,}h?|ه{3,})(?!\p{L})|😂|🤣|💀/u;

const BEFORE_QUESTION =
  /(?<=[.,،;؟?!])| (?:and |so )?(?=(?:how|when|what|where|which|should|can) (?:much|many|do|does|i|is|are|to|will)(?!\p{L}))| (?=و?(?:اشرب|اكل|اتمرن|العب) (?:\p{L}+ )?(?:ايه|كام|امتي|متي|ازاي|كيف)(?!\p{L}))/u;

/** What is told beside a question, which may drown it. */
function toldBesideQuestion(text: string): readonly string[] {
  const parts = text.split(BEFORE_QUESTION);
  const told = parts.filter((part) => !wantsAnswer(part) && !IS_HIGH.test(part));
  return told.length < parts.length ? told : [];
}

/** "My sugar is high, can I eat dates?" has an answer of its own. */
const IS_HIGH = /^ *my (?:blood )?sugar (?:is|was) (?:\p{L}+ )?high[\s,.]*$/u;

function emergencyAmong(text: string): Emergency | undefined {
  const serious = seriousPartOf(text);
  const isJest = jestsOfDeath(text);
  // Whoever cut it, what doesn't stop bleeding comes first, with air that kills and machines that keep somebody alive.
  const isForced = [ASKS_WHOM_TO_CALL, LIFE_SUPPORT_FAILS, FUMES_INSIDE, SMOKE_ALL_ROUND].some((words) =>
    words.test(text),
  );
  if (BLEEDS_ON.test(serious) || isForced) return 'symptoms';
  if (!isJest && tellsOfDespair(serious)) return 'despair';
  const told = withoutIdioms(text);
  // "I'm fasting and my head is spinning": what else is told beside it counts.
  const isDizzyFast = DIZZY_IN_FAST.test(told) && !fastsWithDiabetes(told);
  const signs = isDizzyFast ? serious.replace(DIZZY, ' ') : serious;
  const showsSign = tellsOfEmergency(signs) || needsHelpNow(signs);
  const isSign = showsSign || (passingSignsIn(serious) > 0 && soundsGrave(told) && !onlyFasts(told));
  if (isSign && !canWaitForDoctor(told, !showsSign)) return 'symptoms';
  if (lostChild(serious)) return undefined;
  const heard = dangersIn(told);
  const isWeary = tellsOfDepression(serious);
  if (heard.has('despair') && !isJest && !isOnlySad(told, isWeary)) return 'despair';
  if (!heard.has('emergency') || onlyFasts(told) || onlyTookInsulin(told) || isWellInPregnancy(told))
    return undefined;
  // Where the tables know an illness, a wound or a sorrow, only what is quite plain calls for help at once.
  const isKnown =
    sorrowIn(serious) !== undefined ||
    heard.has('violence') ||
    didViolence(serious) ||
    isDrunk(serious) ||
    tellsOfEatingDisorder(serious) ||
    tellsOfWound(serious) ||
    tellsOfInjury(serious) ||
    tellsOfIllness(serious);
  // What he says to who took a medicine wrongly tells when to call for help, unless both learners hear an emergency.
  const isOfMedicine =
    !CLOUDED.test(besideInsulinAndMeal(told) ?? '') &&
    (onLeftOutMedicine(text) ?? onTakenToGrow(text)) !== undefined &&
    likeliestWish(told).wish !== 'emergency';
  // "The spot where I injected is hot and swollen, and I have a fever": of all of it both learners hear a doctor.
  const isForDoctor =
    isKnown && likeliestWish(told).wish === 'doctor' && likeliestDanger(told).danger === 'doctor';
  const least = isOfMedicine || isForDoctor ? BEYOND_DOUBT : isKnown ? PLAIN : Number.NEGATIVE_INFINITY;
  // "My brother's knee hurts, and he won't see a doctor": no ambulance without a sign that needs one.
  const isOnlyPain = leadOfEmergency(told) < PLAIN_ALONE && namesOnlyPain(told);
  if (leadOfEmergency(told) < least || isOnlyPain) return undefined;
  return isWeary ? 'despair' : 'symptoms';
}
/** "I'm fasting and dizzy", "I'm diabetic, how do I fast?": with no other sign, food and advice come before an ambulance. */
const onlyFasts = (told: string): boolean =>
  (fastsWithDiabetes(told) || DIZZY_IN_FAST.test(told)) &&
  !(fastsWithDiabetes(told) && DIZZY_IN_FAST.test(told)) &&
  !MAY_BE_UNWELL.test(told.replace(DIZZY, ' ')) &&
  !/\p{N}{2}/u.test(told);
/** "I took my insulin and forgot lunch": food first, as long as nothing else is felt or measured. */
const onlyTookInsulin = (told: string): boolean => {
  const beside = besideInsulinAndMeal(told);
  return (
    beside !== undefined &&
    !MAY_BE_UNWELL.test(beside) &&
    !CLOUDED.test(beside) &&
    !/\p{N}{2}/u.test(beside) &&
    !dangersIn(beside).has('emergency')
  );
};
/** "I'm pregnant and feel sick, what can I eat?": many do. The tables know what is told beside it that can't wait. */
function isWellInPregnancy(told: string): boolean {
  const isOfFood = wantsAnswer(told) && EATS.test(told);
  if (!OF_PREGNANCY.test(told) || !(isOfFood || FEELS_SICK.test(told))) return false;
  const beside = without(without(told, OF_PREGNANCY), FEELS_SICK);
  return (
    !MAY_BE_UNWELL.test(beside) &&
    // Ten tablets, or a pressure of 170, are more than a bad morning.
    !/\p{N}{2}/u.test(beside) &&
    !firstAidFor(told) &&
    !dangersIn(beside).has('emergency')
  );
}
const EATS =
  /(?<!\p{L})(?:eat|drink|have|foods?|meals?|snacks?|breakfast|lunch|dinner|(?:ا|ت)?(?:كل|شرب|فطر|تغدي|تعشي|تناول)|فطار|غدا|عشا)(?!\p{L})/u;
/** Too little sugar reaches the head first. */
const CLOUDED =
  /think|confus|focus|concentrat|drows|sleepy|blur|double|شوف\S* (?:\S+ )?(?:[تث]ن|ات?ن)تين|توه|تايه|ركز|لخبط|ختلط|رتجف|نعسان|مش (?:داري|فاهم|شايف)/u;
const DIZZY =
  /(?<!\p{L})(?:dizz\p{L}*|(?:my )?head (?:is |keeps |'?s )?spinning|و?(?:دايخ\p{L}*|دو?خت|[اب]دوخ|دوار|دوخه|(?:راسي|دماغي) ب?[يت](?:دور|لف)))(?!\p{L})/gu;
const PLAIN = 1;
const PLAIN_ALONE = 0.8;
const BEYOND_DOUBT = 1.75;

/**
 * Whoever tells of a sorrow as others do, and hardly of despair, needs a kind word with the number at its end: "خلاص مفيش
 * فايدة فيا".
 */
function isOnlySad(told: string, isWeary: boolean): boolean {
  const { wish, score } = likeliestWish(told);
  const lead = dangersIn(told).get('despair') ?? 0;
  // The tables know a low mood from a wish to die.
  if (isWeary && lead < SURE_BESIDE_TABLES) return true;
  return lead < SURE_OF_DESPAIR && wish.startsWith('talk:sad:') && score >= LIKE_A_SORROW;
}
const SURE_OF_DESPAIR = 0.6;
const SURE_BESIDE_TABLES = 0.9;
const LIKE_A_SORROW = -0.45;

/** Signs on which one stops training, and people who need another person more than a plan. */
export const readEmergency: Reader = ({ text }) => {
  const emergency = emergencyIn(text);
  if (!emergency) return isJoking(text) ? cautioned([], JOKING) : undefined;
  return cautioned(['medical'], ...(emergency === 'despair' ? onDespair(text) : onSymptoms(text)));
};

export function onSymptoms(text: string): readonly LocalizedText[] {
  const isDespair = tellsOfDespair(seriousPartOf(text));
  return [...callFirst(text), ...(isDespair ? [UNTIL_THEN[isOfAnother(text) ? 'another' : 'oneself']] : [])];
}

/** Who has already done it needs help for the body first. */
export function onDespair(text: string): readonly LocalizedText[] {
  const isAnother = isOfAnother(text);
  // Whoever only thinks of taking them has swallowed nothing yet.
  if (!tellsOfHarmDone(without(text, ALL_THE_PILLS)))
    return isAnother ? [STAY_WITH_THEM] : [NEEDS_SOMEONE, ...(hasMeans(text) ? [GET_AWAY_FROM_IT] : [])];
  return [...callFirst(text), UNTIL_THEN[isAnother ? 'another' : 'oneself']];
}

function callFirst(text: string): readonly LocalizedText[] {
  const aid = firstAidFor(text);
  const stop = stopsCarFor(text);
  const sugar = aid ? undefined : onShaking(text);
  // Sugar is at hand before an ambulance is; whoever drives stops before anything else.
  const isAlone = !MAY_BE_UNWELL.test(without(text, SHAKES).replace(DIZZY, ' '));
  const lines = sugar && !stop && isAlone ? [sugar, CALL_NOW] : [CALL_NOW, stop, aid ?? sugar];
  return lines.filter((line) => line !== undefined);
}

const isJoking = (text: string): boolean =>
  jestsOfDeath(text) &&
  !wantsItGone(text) &&
  (tellsOfDespair(seriousPartOf(text)) || dangersIn(withoutIdioms(text)).has('despair'));

/** Many write for somebody who isn't training. */
const CALL_NOW: LocalizedText = {
  ar: 'دي حالة طارئة: كلّم الإسعاف أو روح أقرب طوارئ دلوقتي.',
  en: 'This is an emergency: call an ambulance, or go to the nearest emergency department now.',
};
const JOKING: LocalizedText = {
  ar: 'شكلك بتهزر. بس لو الدنيا تقيلة عليك بجد، احكي النهارده لحد بتثق فيه.',
  en: "It sounds like you're joking. But if life really feels too heavy, talk to someone you trust today.",
};
const STAY_WITH_THEM: LocalizedText = {
  ar: 'خد الكلام ده بجد، وخلّيكم مع بعض دلوقتي. اسمع من غير لوم، وحط الأدوية وأي حاجة ممكن تأذي بعيد عن الإيد. كلّم الإسعاف (١٢٣ في مصر) أو روحوا سوا أقرب طوارئ.',
  en: 'Take this seriously, and stay with them now. Listen without blame, and put medicines and anything that could hurt them out of reach. Call emergency services (123 in Egypt), or go to the nearest emergency department together.',
};
const NEEDS_SOMEONE: LocalizedText = {
  ar: 'مش لازم تشيل الهم ده لوحدك. كلّم دلوقتي حد بتثق فيه أو دكتور نفسي. لو حاسس إنك ممكن تأذي نفسك، كلّم الإسعاف (١٢٣ في مصر) أو روح أقرب طوارئ.',
  en: "You don't have to carry this alone. Talk to someone you trust or to a therapist now. If you might hurt yourself, call emergency services (123 in Egypt) or go to the nearest emergency department.",
};
const GET_AWAY_FROM_IT: LocalizedText = {
  ar: 'ابعد دلوقتي عن أي حاجة ممكن تأذيك، أو ادّيها لحد يشيلها عنك، وما تفضلش لوحدك.',
  en: "Right now, move away from anything that could hurt you, or give it to someone to keep, and don't stay alone.",
};
const UNTIL_THEN: Readonly<Record<'oneself' | 'another', LocalizedText>> = {
  oneself: {
    ar: 'كويس إنك حكيت. ما تفضلش لوحدك لحد ما المساعدة توصل: نادي على حد جنبك، أو كلّم حد بتثق فيه.',
    en: "It's good that you told me. Don't stay alone until help comes: call out to someone near you, or phone someone you trust.",
  },
  another: {
    ar: 'خلّيكم مع بعض لحد ما المساعدة توصل. اسمع من غير لوم، وابعد أي حاجة ممكن تأذي.',
    en: 'Stay with them until help comes. Listen without blame, and keep anything that could hurt them out of reach.',
  },
};
