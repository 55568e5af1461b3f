import type { LocalizedText, PainRegion } from '@velmo/contracts';
import { asksWhatNow, SOUNDS_ASKED } from '../asked-of-pain';
import { regionsIn } from '../body-words';
import { clausesOf } from '../clauses';
import { ON_STAIRS } from '../heard/subjects/first-week-questions';
import { wantsAnswer } from '../questions';
import { joinTexts } from '../reading';

/** What is normal there, or where it mostly comes from in somebody's first months, and what eases it. */
const USUAL: Readonly<Record<PainRegion, LocalizedText>> = {
  knee: {
    ar: 'الركبة غالباً بتوجع لما تنزل بسرعة أو لتحت أوي. لما وجعها يهدى، ارجع بحوضك لورا كأنك بتقعد على كرسي، وانزل على قد ما يريّحك.',
    en: 'Knee pain mostly comes from going down too fast or too deep. Once it has settled, sit back as if onto a chair, and only as low as is comfortable.',
  },
  lower_back: {
    ar: 'التكسير الخفيف في الناحيتين طبيعي يومين تلاتة بعد التمرين. بس الوجع الحاد أو اللي بيزيد أو بينزل لرجلك مش طبيعي: روح لدكتور.',
    en: "A dull ache on both sides for 2 or 3 days after a workout is normal. A sharp pain, or one that gets worse or goes down a leg, isn't normal: see a doctor.",
  },
  neck: {
    ar: 'رقبتك بتتعب في تمارين البطن لما إيدك تشدها. بص للسقف، وسيب راسك تقيلة على إيدك من غير شد.',
    en: 'In ab exercises your neck gets tired if you pull on it with your hands. Look at the ceiling, and let your head rest in your hands without pulling.',
  },
  wrist: {
    ar: 'في تمرين الضغط، اسند على قبضة إيدك، أو حط إيدك على ترابيزة أو حيطة: كده رسغك بيتتني أقل.',
    en: 'Do push-ups on your fists, or with your hands on a table or a wall, so that your wrists bend less.',
  },
  shoulder: {
    ar: 'قرّب كوعك من جسمك، وما ترفعش دراعك فوق مستوى الكتف لحد ما الوجع يهدى.',
    en: "Keep your elbows close to your body, and don't lift your arms above shoulder height until the pain has settled.",
  },
  elbow: {
    ar: 'الكوع غالباً بيوجع من وزن تقيل أو مسكة جامدة. لما يهدى، ابدأ أخف، وخلّي رسغك مفرود.',
    en: 'Elbow pain mostly comes from too much weight or a very tight grip. Once the pain has settled, start lighter and keep your wrists straight.',
  },
  hip: {
    ar: 'لما الوجع يهدى، ارجع بحركة أصغر: خطوة أقصر، ونزول أقل.',
    en: "Once the pain has eased, make the movement smaller: take shorter steps, and don't go as deep.",
  },
  ankle: {
    ar: 'لو السبب المشي أو الجري، غالباً زوّدته فجأة: امشي نص المسافة أسبوعين، بجزمة مريحة.',
    en: 'If it comes from walking or running, you probably did too much too soon: go half the distance for two weeks, in comfortable shoes.',
  },
};

/** For who asks about a pain in one place whether it is normal, or what to do. */
export const usualPain = (text: string, regions: readonly PainRegion[]): LocalizedText | undefined => {
  const [region, ...others] = regions;
  const isAsked =
    wantsAnswer(text) ||
    IN_AN_EXERCISE.test(text) ||
    clausesOf(text).some((part) => asksWhatNow(part) || SOUNDS_ASKED.test(part));
  if (!region || others.length > 0 || !isAsked) return undefined;
  return region === 'hip' && MAY_BE_BROKEN.test(text) ? SEEN_FIRST : USUAL[region];
};

/**
 * "My knee hurts, can I climb the stairs?" The next ones are there today, whatever a workout leaves out, and so is the way
 * to the shop.
 */
export function nextSteps(text: string): LocalizedText | undefined {
  // Old bones break at the hip, and are felt in the thigh.
  if (WALKS.test(text) && HURTS_IN_THIGH.test(text) && FELL.test(text)) return SEEN_FIRST;
  const hurtsToStand = regionsIn(text).some((region) => CARRIES.has(region));
  if (!hurtsToStand) return undefined;
  const isAllowed = MAY_I.test(text) && !HOW_OR_WHETHER.test(text) ? [IF_MILD] : [];
  const isOnStairs = ON_STAIRS.test(text);
  const isAsked = isAllowed.length > 0 || HOW_OR_WHETHER.test(text);
  if (!isOnStairs && !(isAsked && WALKS.test(text))) return undefined;
  if (MAY_BE_BROKEN.test(text)) return SEEN_FIRST;
  return joinTexts([...isAllowed, isOnStairs ? UP_THE_STAIRS : A_SHORT_WALK]);
}
/** A hip that hurts after a fall may be broken, and a hot knee inflamed. */
const MAY_BE_BROKEN =
  /(?<!\p{L})(?:fell|fall(?:en|ing)?|slipped|tripped|accident|crash\p{L}*|surger\p{L}*|operat\p{L}*|replace\p{L}*|lock(?:s|ed|ing)|gives? way|(?:and|is|feels|,) (?:\p{L}+ )?(?:red|hot|warm)(?! (?:out|today|weather|here))|و?(?:وقعت|سقطت|طحت|اتزحلقت|اتكعبلت|اتخبطت?|حادثه?|عمليه|العمليه|صناعي|(?:م|[بيت]{1,2})حمره?|حمرا|سخنه?|[بيت]{1,2}قفش))(?!\p{L})/u;
const HURTS_IN_THIGH =
  /(?<!\p{L})(?:thigh|groin) (?:\p{L}+ )?(?:hurts?|aches?|is (?:sore|killing)|pain)|(?:pain|ache) in (?:my|the) (?:\p{L}+ )?(?:thigh|groin)|(?<!\p{L})(?:فخد|فخذ|ورك)(?:ي|ه|ها) (?:\p{L}+ )?(?:ب?[يت]?وجع|واجع|ب?[يت]?عور|ب?[يت]?ولم)\p{L}*/u;
const FELL =
  /(?<!\p{L})(?:fell(?! asleep)|had a fall|slipped|tripped|[وف]?(?:وقعت|سقطت|طحت|اتزحلقت|اتكعبلت))(?!\p{L})/u;
/** Whether a part of such a message asks for no more than that. */
export const isOfNextSteps = (part: string, whole: string): boolean =>
  (ON_STAIRS.test(part) || WALKS.test(part)) && nextSteps(whole) !== undefined;
const CARRIES: ReadonlySet<PainRegion> = new Set(['knee', 'hip', 'ankle']);
const MAY_I =
  /(?<!\p{L})(?:(?:can|may|could|should) i|(?:is|are) [^?]{0,20}(?:ok|okay|fine|safe|good)|ينفع|ممكن|يمكن\p{L}*|[اب]?قدر|عادي|يصير|مسموح|كويسه?|مفيده?)(?!\p{L})/u;
/** How far, or whether it does harm: no yes answers that. */
const HOW_OR_WHETHER =
  /(?<!\p{L})(?:how (?:much|far|long|many)|bad|harmful|قد ايه|كام|كم|غلط|خطر|مضر|[هبي]{1,2}ضر\p{L}{0,2})(?!\p{L})/u;
const WALKS = /(?<!\p{L})(?:walk(?:ing)?|(?:ال)?مشي|[اتني]?تمشي|[اتني]?مشي)(?!\p{L})/u;
const IF_MILD: LocalizedText = { ar: 'أيوه، لو الوجع خفيف.', en: 'Yes, if it only hurts a little.' };
const UP_THE_STAIRS: LocalizedText = {
  ar: 'على السلّم امسك الدرابزين، درجة درجة: اطلع برجلك السليمة الأول، وانزل باللي بتوجعك الأول.',
  en: 'On the stairs, hold the rail and take one step at a time: up with your good leg first, down with the sore one first.',
};
const SEEN_FIRST: LocalizedText = {
  ar: 'ما تحمّلش عليه قبل ما دكتور يشوفه النهارده: بعد وقعة أو عملية، أو لو المفصل أحمر أو سخن أو بيقفش، ممكن يكون أكتر من وجع عادي.',
  en: 'Put no weight on it before a doctor has seen it today: after a fall or an operation, or with a joint that is red, hot or locks, it may be more than a sore joint.',
};
const A_SHORT_WALK: LocalizedText = {
  ar: 'امشي على مهلك ١٠ دقايق على أرض مستوية، وارتاح لو بتعرج.',
  en: 'Walk slowly for 10 minutes on flat ground, and rest if you limp.',
};

/** "My neck hurts in crunches" wants to know what to do about it. */
const IN_AN_EXERCISE =
  /(?<!\p{L})(?:(?:in|during|with) (?:my |the )?(?:push|squat|plank|crunch|sit.?up|lunge|curl|exercise)|when i (?:squat|push|plank|lunge|curl|run|walk)|(?:في|مع|ف) (?:ال)?(?:تمرين|تمارين|ضغط|سكوات|بلانك|كرانش|crunch))/u;
