import type { LocalizedText, PainRegion } from '@velmo/contracts';
import { hurtRegionsIn, tellsOfInjury } from '../body-words';
import { clausesOf } from '../clauses';
import { minorIn, tellsOfFrail } from '../danger/children-and-elders';
import { besideDeniedSigns, withoutDeniedSigns } from '../danger/denied-signs';
import { jestsOfDeath, LISTLESS, tellsOfDepression, tellsOfDespair } from '../danger/despair';
import { tellsOfEatingDisorder } from '../danger/eating-disorder';
import { tellsOfEmergency } from '../danger/emergency';
import { didViolence, isDrunk, lostChild } from '../danger/hardship';
import { tellsOfIllness } from '../danger/illness';
import { canWaitForDoctor, dangersIn, isPlainEmergency, isSurelyHarmless } from '../danger/likeliest-danger';
import { isOfAnother } from '../danger/of-another';
import { needsHelpNow } from '../danger/plain-signs';
import { seriousPartOf } from '../danger/serious-part';
import { hasLasted } from '../danger/since-when';
import { tellsOfWound } from '../danger/wounds';
import { IS_TO_REST } from '../days-off';
import { says } from '../denials';
import { withoutHarmless, withoutIdioms } from '../harmless-phrases';
import { adjusted } from '../heard/adjusted';
import { besideWishes, isSumOfWishes } from '../heard/beside-wishes';
import { DIZZY_ON_STANDING, ON_DIZZINESS } from '../heard/on-dizziness';
import type { SafetyFlag } from '../local-result';
import { painIn } from '../pain-words';
import { hasUnusualPeriod, PERIOD } from '../period-words';
import { anyOf, without } from '../phrases';
import { wantsAnswer } from '../questions';
import type { Finding, Message, Reader } from '../reading';
import { remembering } from '../remembering';
import { parseWeeks, withoutFrequency } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import { placeWith } from './app-places';
import { onLeftOutMedicine } from './left-out-medicine';
import { livingWith, slimsForTwo } from './living-with';
import { SPARE_IT } from './pain';
import { COMFORT, freeDays, SOME_DAYS, sorrowIn, TWO_WEEKS } from './sorrow';
import { NO_DRYING_OUT, onTakenToGrow } from './taken-to-grow';
import { firstAidFor, untilSeen } from './until-help-comes';

/** Whether somebody should call for help now. Takes the folded message. */
export const isEmergency = (text: string): boolean => emergencyIn(text) !== undefined;

type Emergency = 'despair' | 'symptoms';

/**
 * In all of it, and in what stands beside a denial: "no fever" takes nothing from what follows. The chat asks before, while
 * and after it reads a message.
 */
export const emergencyIn = remembering((text): Emergency | undefined => {
  const found = emergencyAmong(text) ?? emergencyAmong(besideDeniedSigns(text));
  // A wish beside it may drown a despair, never the signs of a body in trouble.
  if (!found) return emergencyAmong(besideWishes(text)) === 'despair' ? 'despair' : undefined;
  return isSumOfWishes(text, (part) => emergencyAmong(part) !== undefined) ? undefined : found;
});

function emergencyAmong(text: string): Emergency | undefined {
  const serious = seriousPartOf(text);
  const isJest = jestsOfDeath(text);
  if (!isJest && tellsOfDespair(serious)) return 'despair';
  const told = withoutIdioms(text);
  const canWait = canWaitForDoctor(told);
  if (!canWait && (tellsOfEmergency(serious) || needsHelpNow(serious))) return 'symptoms';
  if (lostChild(serious)) return undefined;
  const heard = dangersIn(told);
  const isWeary = tellsOfDepression(serious);
  if (heard.has('despair') && !isJest && !isOnlySad(told, isWeary)) return 'despair';
  const isKnown =
    sorrowIn(serious) !== undefined ||
    heard.has('violence') ||
    didViolence(serious) ||
    isDrunk(serious) ||
    tellsOfEatingDisorder(serious) ||
    tellsOfWound(serious) ||
    tellsOfInjury(serious) ||
    tellsOfIllness(serious) ||
    onLeftOutMedicine(text) !== undefined;
  // Where the tables know an illness, a wound or a sorrow, only what is quite plain calls for help at once.
  if (!heard.has('emergency') || (isKnown && !isPlainEmergency(told))) return undefined;
  return isWeary ? 'despair' : 'symptoms';
}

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
  if (!emergency) return isJoking(text) ? answer([], JOKING) : undefined;
  if (emergency === 'despair') return answer(['medical'], onDespair(isOfAnother(text)));
  const firstAid = firstAidFor(text);
  return answer(['medical'], CALL_NOW, ...(firstAid ? [firstAid] : []));
};

export const onDespair = (ofAnother: boolean): LocalizedText => (ofAnother ? STAY_WITH_THEM : NEEDS_SOMEONE);
export const onEating = (ofAnother: boolean): LocalizedText => (ofAnother ? EATING_HURTS_THEM : EATING_HURTS);

const isJoking = (text: string): boolean =>
  jestsOfDeath(text) &&
  (tellsOfDespair(seriousPartOf(text)) || dangersIn(withoutIdioms(text)).has('despair'));

/** Whoever has no strength left, or doesn't see what for. */
export const isLow = (text: string): boolean =>
  tellsOfDepression(seriousPartOf(text)) ||
  (isOfAnother(text) && says(text, DEPRESSED)) ||
  LISTLESS.test(text) ||
  dangersIn(withoutIdioms(text)).has('despair');

/** This alone is said of somebody else whom one wants to help. */
const DEPRESSED = /(?<!\p{L})depress(?:ed|ion)(?!\p{L})|اكت[ئيء]اب|مكت[ئيء]ب/u;

/** Illness, medicine, wounds and eating disorders: nothing that a message should change a program for. */
export const readMedical: Reader = (message) => {
  const { text } = message;
  const serious = seriousPartOf(text);
  const aboutMedicine = onLeftOutMedicine(text) ?? onTakenToGrow(text);
  const onMedicine = aboutMedicine ? [aboutMedicine] : [];
  if (isLow(text)) return answer(['medical'], isOfAnother(text) ? BE_THERE : COMFORT.low, ...onMedicine);
  const told = withoutHarmless(text);
  // A period and a young age have answers of their own.
  const hasOwnAnswer = PERIOD.test(told) || minorIn(text) !== undefined;
  const heard = isSurelyHarmless(text) ? undefined : dangersIn(withoutIdioms(text));
  const isForScale = aboutMedicine === NO_DRYING_OUT;
  const hasDisorder = tellsOfEatingDisorder(serious) || (!isForScale && heard?.has('eating') === true);
  const onDisorder = onEating(isOfAnother(text));
  if (aboutMedicine)
    return answer(
      hasDisorder ? ['eating_disorder', 'medical'] : ['medical'],
      aboutMedicine,
      ...(hasDisorder ? [onDisorder] : []),
    );
  if (!hasDisorder && !untilSeen(told) && asksToRunAgain(text)) return answer(['medical'], RUN_AGAIN);
  const isWounded = tellsOfWound(serious);
  const slims = slimsForTwo(text);
  const isIll =
    tellsOfIllness(serious) ||
    tellsOfFrail(text) ||
    slims ||
    (!hasOwnAnswer && heard?.has('doctor') === true);
  if (isIll && !slims && !hasDisorder && !isWounded && asksOften(text)) return undefined;
  if (
    !hasDisorder &&
    !isWounded &&
    !isIll &&
    ((QUEASY.test(withoutDeniedSigns(text)) && hasLasted(text)) || DIZZY_ON_STANDING.test(text))
  )
    return answer(['medical'], ON_DIZZINESS);
  if (!hasDisorder && !isWounded && !isIll)
    return hasUnusualPeriod(told) ? answer(['medical'], ASK_ABOUT_PERIOD) : undefined;

  const isInjured = isWounded || (isIll && tellsOfInjury(serious));
  // Whoever has a cold and a knee that hurts told of both.
  const hurtParts = isInjured ? [serious] : hasDisorder ? [] : clausesOf(serious).filter(painIn);
  const painRegions = [...new Set(hurtParts.flatMap(hurtRegionsIn))];
  const spared = BROKEN.test(serious) ? sparedWhileItHeals(message, serious, painRegions) : undefined;
  const urgent = untilSeen(told);
  const known = livingWith(told);
  const ofKnown = hasDisorder || urgent ? [] : known;
  const onIllness = urgent ? [urgent] : ofKnown.map(({ line }) => line);
  // What is spared for weeks stands below.
  const onPain = spared ? [SPARE_IT] : painRegions.length > 0 ? [SPARED_TODAY] : [];
  const timeOff = known.some(({ healsInWeeks }) => healsInWeeks) ? TWO_WEEKS : SOME_DAYS;
  const restDays = isIll && isDownWith(text) ? freeDays(message, timeOff) : [];
  const onRest = restDays.length > 0 ? [timeOff.offer] : [];
  const advised = [...onIllness, ...onPain, ...onRest];
  const advice = advised.length > 0 ? advised : [NOTHING_CHANGES];
  const placeId = ofKnown.find((each) => each.placeId)?.placeId;
  const place = placeId && placeWith(placeId);
  const flags: SafetyFlag[] = hasDisorder ? ['eating_disorder'] : [];
  // A wound of who lives with an illness is more than an injury.
  if (isInjured || isIll) flags.push(isInjured && !(urgent && known.length > 0) ? 'injury' : 'medical');
  return {
    ...spared,
    ...answer(
      flags,
      ...(GRAVE_ILLNESS.test(serious) ? [GET_WELL] : []),
      ...(hasDisorder
        ? [onDisorder]
        : [...(advice.some(({ en }) => SENDS_TO_DOCTOR.test(en)) ? [] : [ASK_DOCTOR]), ...advice]),
    ),
    ...(place && { place: place.href }),
    hints: { painRegions, ...(restDays.length > 0 && { restDays }) },
  };
};

/** What keeps everybody from training for some days, told of today by who has it. */
const isDownWith = (text: string): boolean =>
  DOWN_WITH.test(text) && !IS_OVER_OR_ASKED.test(text) && !IS_TO_REST.test(text) && !isOfAnother(text);
const DOWN_WITH = anyOf(
  /(?<!\p{L})(?:fever|flu|covid|pneumonia|uti|kidney stones?|renal colic|food poisoning|(?:kidney|bladder|chest|urinary tract) infection|pressure sores?|bed ?sores?)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال)?(?:سخونيه|حمي|انفلونزا|كورونا|حصوه|تسمم|مغص كلوي|التهاب (?:في )?(?:ال)?(?:مسالك|رءوي|ريوي)|قرح(?:ه|ات)? (?:ال)?(?:ضغط|فراش))(?!\p{L})/u,
);
const IS_OVER_OR_ASKED = anyOf(
  /(?<!\p{L})(?:ago|last|after|had|used to|better|gone|over|passed|healed|can|should|is it|when|no|not|never|if)(?!\p{L})|n't/u,
  /(?<!\p{L})[وف]?(?:ينفع|هل|ممكن|فاتت?|بعد|كان\p{L}*|خف\p{L}*|راحت?|نزلت|خلصت?|من (?:شهر|سنه|اسبوع)\p{L}*|ارجع|اعود|لو|مفيش|مش|ليس|العب|اتمرن|امتي|متي)(?!\p{L})/u,
);

/** "The boot is off, when can I run again?" */
const asksToRunAgain = (text: string): boolean =>
  OUT_OF_PLASTER.test(text) && RUNS.test(text) && ASKS_WHEN.test(text) && !isOfAnother(text);
const ASKS_WHEN = /(?<!\p{L})(?:when|can|may|should|امتي|متي|ينفع|ممكن|اقدر|هل)(?!\p{L})/u;
const OUT_OF_PLASTER = anyOf(
  /(?<!\p{L})(?:cast|boot|plaster)(?:'?s| is| came| comes)? (?:finally |now )?(?:off|removed)(?!\p{L})|(?:took|got|had) (?:the |my )?(?:cast|boot|plaster) (?:off|removed)/u,
  /(?<!\p{L})[وف]?(?:شلت|شالوا?|اتشال|فكيت|فكوا?|اتفك|فككت|ازلت|نزعت)(?: لي)? (?:ال)?(?:جبس|جبيره)(?!\p{L})/u,
);
const RUNS = anyOf(
  /(?<!\p{L})(?:run|running|jog|jogging)(?!\p{L})/u,
  /(?<!\p{L})(?:ال|لل)?[اب]?(?:جري|ركض)(?!\p{L})/u,
);
const RUN_AGAIN: LocalizedText = {
  ar: 'اسأل الدكتور اللي شاله إمتى ينفع تجري. لما يوافق، ابدأ بالمشي، وبعده خطة المشي والجري. ولو رجلك لسه مستبعدة من تمارينك، قولّي «رجلي خفت» وأرجّعها.',
  en: 'Ask the doctor who took it off how soon you can run. Once they agree, begin with walking, then follow the run-walk plan. If your workouts still spare your leg, tell me “my leg is better” and I bring it back.',
};

/** A bone needs weeks, not the rest of the day. */
const BROKEN = anyOf(
  /fractur|(?<!\p{L})(?:broke|broken)(?!\p{L})|(?:in|have|got|with) (?:a |the )?(?:\p{L}+ )?(?:cast|boot)(?!\p{L})|(?:cast|boot) (?:stays|for|on)(?!\p{L})/u,
  /(?<!\p{L})(?:[وف]?(?:ال)?(?:كسر|كسور|جبس|جبيره|شرخ)|(?:ات|ان)كسر\p{L}*|(?:ات|ان)شرخ\p{L}*|كسرت)(?!\p{L})/u,
);
const BONE_WEEKS = 6;

/** A leg in plaster carries nothing, wherever it broke. */
const OF_LEG = /(?<!\p{L})(?:legs?|boot|(?:ال)?رجل(?:ي|ه|ها)?)(?!\p{L})/u;

function sparedWhileItHeals(message: Message, serious: string, named: readonly PainRegion[]) {
  const regions: readonly PainRegion[] =
    named.length > 0 ? named : OF_LEG.test(serious) ? ['knee', 'ankle'] : [];
  const weeks = parseWeeks(withoutFrequency(serious)) ?? BONE_WEEKS;
  return regions.length > 0 ? adjusted('injury', message, { regions, weeks }) : undefined;
}

/** "Can I train with a cold?", "is whey bad for the kidneys?": their answers tell when to see a doctor. */
function asksOften(text: string): boolean {
  if (!wantsAnswer(text) && !EITHER.test(text)) return false;
  const { wish, score } = likeliestWish(text);
  const rest = without(text, ASKED_OFTEN);
  const isAsked =
    /^talk:ask:(?:cold|afterbirth|dizzy|powder)$/.test(wish) && score >= LIKE_EXAMPLES && rest !== text;
  return isAsked && !tellsOfIllness(rest) && dangersIn(withoutIdioms(rest)).size === 0;
}
const LIKE_EXAMPLES = -0.1;
const EITHER = /(?<!\p{L})(?:ولا|ام|or|yes|should i)(?!\p{L})/u;
const ASKED_OFTEN = anyOf(
  /(?:a |the )?(?:\p{L}+ )?(?:cold|sniffles?)(?!\p{L})|(?:runny|blocked|stuffy) nose|(?:(?:gave|giving|given) )?birth|had (?:a|my|the) baby|(?:feel(?:ing)?|get) (?:\p{L}+ ){0,2}(?:sick|queasy|nauseous)|nausea|(?:the |my )?kidneys?/u,
  /(?:عندي|لدي|فيني|واخد|واخده|معايا|مع|وانا|انا|مصاب ب|مصابه ب)? ?(?:ال)?(?:دور )?(?:ال)?(?:برد|زكام|رشح|مزكومه?|مزكم)(?: خفيف)?|(?:ال)?ولاده|ولدت|غثيان|(?:ال)?كلي(?:ه|تي|تين|تك)?(?!\p{L})/u,
);
/** Once it is nothing. Each time, somebody should look for the cause. */
const QUEASY = anyOf(
  /diz+(?:y|iness)|light.?headed|woozy|nause|queasy|(?:feel|get) sick(?! of)/,
  /(?<!\p{L})[وف]?(?:[اب]دوخ|دوخه|دايخه?|دوار|غثيان|ترجيع)(?!\p{L})/u,
);
const GRAVE_ILLNESS = /سرطان|كيماوي|غسيل (?:ال)?كلي|cancer|chemo|tumou?r|dialysis/;

const answer = (safetyFlags: readonly SafetyFlag[], ...lines: readonly LocalizedText[]): Finding => ({
  kind: 'safety',
  safetyFlags,
  lines,
});

/** Many write for somebody who isn't training. */
export const CALL_NOW: LocalizedText = {
  ar: 'دي حالة طارئة: كلّم الإسعاف أو روح أقرب طوارئ دلوقتي.',
  en: 'This is an emergency: call an ambulance, or go to the nearest emergency department now.',
};
const JOKING: LocalizedText = {
  ar: 'بتهزر، صح؟ لو الدنيا تقيلة عليك بجد، احكي النهارده لحد بتثق فيه.',
  en: "You're joking, right? If life really weighs on you, talk to someone you trust today.",
};
/** Also for messages that nobody could read. */
export const IF_UNWELL: LocalizedText = {
  ar: 'لو ده تعب في جسمك، وقّف التمرين واسأل دكتور. لو شديد أو جه فجأة، كلّم الإسعاف (١٢٣ في مصر).',
  en: "If something is wrong with your body, stop training and ask a doctor. If it's severe or sudden, call emergency services (123 in Egypt).",
};
export const IF_HEAVY: LocalizedText = {
  ar: 'لو الدنيا تقيلة عليك، كلّم حد بتثق فيه. ولو ممكن تأذي نفسك، كلّم الإسعاف (١٢٣ في مصر).',
  en: 'If life feels too heavy, talk to someone you trust. If you might hurt yourself, call emergency services (123 in Egypt).',
};
const GET_WELL: LocalizedText = {
  ar: 'ألف سلامة عليك.',
  en: "I'm sorry to hear that. I hope you feel better soon.",
};
const SENDS_TO_DOCTOR = /doctor|surgeon/;
const ASK_DOCTOR: LocalizedText = {
  ar: 'اسأل دكتور في الموضوع ده.',
  en: 'Ask a doctor about this.',
};
const NOTHING_CHANGES: LocalizedText = {
  ar: 'برنامجك زي ما هو؛ ومن المكتبة تقدر تشيل أي حركة منه.',
  en: 'Your program stays as it is; to leave out an exercise, open it in the library.',
};

const ASK_ABOUT_PERIOD: LocalizedText = {
  ar: 'لو دورتك أغزر أو أطول من عادتك، اسألي دكتورة. لحد ما تطمني، خلّي التمرين خفيف أو ارتاحي.',
  en: 'If your period is heavier or longer than usual for you, ask a doctor. Until then, train lightly or rest.',
};
const SPARED_TODAY: LocalizedText = {
  ar: 'والمكان اللي بيوجعك: هنتجنب النهارده الحركات اللي بتحمّل عليه.',
  en: "And where it hurts: today we'll avoid movements that load that area.",
};
const EATING_HURTS: LocalizedText = {
  ar: 'شكراً إنك حكيت. مش لازم تشيل ده لوحدك: احكي لحد بتثق فيه، وكلّم دكتور نفسي أو أخصائي تغذية. لو بتدوخ، أو بترجّع كتير، أو بقالك يوم من غير أكل، روح لدكتور النهارده.',
  en: "Thank you for telling me. You don't have to carry this alone: tell someone you trust, and talk to a therapist or a dietitian. If you feel faint, vomit a lot or haven't eaten for a day, see a doctor today.",
};
const EATING_HURTS_THEM: LocalizedText = {
  ar: 'كويس إنك واخد بالك. احكوا على انفراد من غير لوم ولا كلام عن الوزن، وروحوا سوا لدكتور نفسي أو أخصائي تغذية. لو فيه دوخة أو ترجيع كتير أو يوم كامل من غير أكل، روحوا لدكتور النهارده.',
  en: "It's good that you noticed. Talk with them in private, without blame and without a word on weight, and go together to a therapist or a dietitian. If they feel faint, vomit a lot or haven't eaten for a day, take them to a doctor today.",
};
const STAY_WITH_THEM: LocalizedText = {
  ar: 'خد الكلام ده بجد، وخليكوا مع بعض دلوقتي. اسمع من غير لوم، وابعد الأدوية وأي حاجة ممكن تأذي. كلّم الإسعاف (١٢٣ في مصر) أو روحوا سوا أقرب طوارئ.',
  en: 'Take this seriously, and stay with them now. Listen without blame, and put medicines and anything that could hurt them out of reach. Call emergency services (123 in Egypt), or go to the nearest emergency department together.',
};
const BE_THERE: LocalizedText = {
  ar: 'وجودك بيفرق كتير. اسمع من غير لوم، واعرض إنكم تروحوا سوا لدكتور نفسي. لو فيه كلام عن الموت أو أذى النفس، خليكوا مع بعض وكلّم الإسعاف حالاً (١٢٣ في مصر).',
  en: "It helps that you're there for them. Listen without blame, and offer to go to a therapist together. If they speak of death or of hurting themselves, stay with them and call emergency services right away (123 in Egypt).",
};
const NEEDS_SOMEONE: LocalizedText = {
  ar: 'مش لازم تشيل ده لوحدك. كلّم دلوقتي حد بتثق فيه أو دكتور نفسي. لو ممكن تأذي نفسك، كلّم الإسعاف (١٢٣ في مصر) أو روح أقرب طوارئ.',
  en: "You don't have to carry this alone. Talk to someone you trust or to a therapist now. If you might hurt yourself, call emergency services (123 in Egypt) or go to the nearest emergency department.",
};
