import type { LocalizedText, PainRegion } from '@velmo/contracts';
import { activeCareMode, isTrainingStopped } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { hurtLately } from '../../guide/done-today';
import { AGREED_WEIGHT, isUnderweight, mayAimAtWeight } from '../../person/body/weight-goal';
import { isSoreToWalk } from '../../training/care/told-pain';
import { withoutPointer } from './answers/nearest';
import { regionsIn, tellsOfInjury } from './body-words';
import { clausesOf } from './clauses';
import { EASY_WALKS, GOOD_FOR_KNEES } from './heard/subjects/first-week-questions';
import { wantsAnswer } from './questions';
import { joinTexts } from './reading';

const MOVE = '(?:walk|move|exercise|train|[اهن]?تمشي|[اهن]?مشي|[اهن]?تحرك|[اهن]?تمرن)';
const REST = String.raw`(?:rest|[اهن]?ريح\p{L}*|[اهن]?رتاح)`;
const OR = String.raw`(?!\p{L})[^\n]{0,25}(?<!\p{L})(?:or|ولا|والا|او|ام)(?!\p{L})[^\n]{0,15}(?<!\p{L})`;
const MOVE_OR_REST = new RegExp(
  String.raw`(?<!\p{L})(?:${MOVE}${OR}${REST}|${REST}${OR}${MOVE})(?!\p{L})`,
  'u',
);

/** "Shall I walk today, or rest my knee?" While care mode looks after a joint, he says what its page says. */
export function moveOrRest(state: AppState, folded: string, now: string): LocalizedText | undefined {
  const [region, ...others] = regionsIn(folded);
  if (isTrainingStopped(state)) return MAY_I_WALK.test(folded) ? DOCTOR_FIRST : undefined;
  // What hurts is known: nobody has to tell it anew.
  if (!region) {
    if (!isSoreToWalk(state.profile, now)) return undefined;
    if (MAY_I_WALK.test(folded)) return hurtLately(state, now) ? REST_TODAY : joinTexts([YES, EASY_WALKS]);
    return asksHowFar(folded) ? EASY_WALKS : undefined;
  }
  const isInCare = activeCareMode(state.profile) !== null;
  const restsToday = isInCare && hurtLately(state, now);
  if (isInCare && MOVE_OR_REST.test(folded)) return restsToday ? REST_TODAY : MOVE_GENTLY;
  if (asksIfLighter(folded)) return mayAimAtWeight(state) && !isUnderweight(state) ? LIGHTER : AGREED_WEIGHT;
  if (!asksIfGood(folded)) return undefined;
  // On a broken ankle, or after an operation.
  if (tellsOfInjury(folded) || MENDS.test(folded)) return ASK_FIRST;
  const good = others.length === 0 ? GOOD_FOR[region] : undefined;
  return (
    good && joinTexts([...yesOrNo(folded), ...(restsToday ? [NOT_TODAY, withoutPointer(good)] : [good])])
  );
}

const DOCTOR_FIRST: LocalizedText = {
  ar: 'لسه: قلتلي على علامة خطر. روح لدكتور الأول، وبعدها جاوب على أسئلة الأمان في وضع العناية.',
  en: 'Not yet: you told me about a warning sign. See a doctor first, then answer the safety questions in Care mode.',
};

/** "The doctor says to move, how much should I walk?" What was walked, and what it burns, is asked of the log. */
const asksHowFar = (folded: string): boolean =>
  HOW_MUCH.test(folded) && WALKS.test(folded) && !OF_FIGURES.test(folded);
const HOW_MUCH = /(?<!\p{L})(?:how (?:much|far|long|many)|قد ايه|قديش|قداش|كام|كم)(?!\p{L})/u;
const WALKS = /(?<!\p{L})(?:walk|[اتن]?تمشي|[اني]?مشي|(?:ال)?مشي)(?!\p{L})/u;
const OF_FIGURES = /(?<!\p{L})(?:did|have) i(?!\p{L})|calor|kcal|burn|سعر|حرق/u;

/** "May I walk today?", and nothing else. */
export const MAY_I_WALK =
  /^(?:(?:can|may|should) i (?:go for a )?walk|is it ok(?:ay)? to walk|(?:هو |هل )?(?:ينفع|ممكن|اقدر|عادي|يصير) (?:ان )?[ا]?(?:تمشي|مشي))(?: (?:today|now|tomorrow|every day|a bit|النهارده|اليوم|دلوقتي|بكره|كل يوم|شويه))*[\s?؟.]*$/u;

/** "Will my knee feel better if I lose weight?" */
export const asksIfLighter = (folded: string): boolean =>
  regionsIn(folded).some((region) => GOOD_FOR[region] !== undefined) &&
  /[?؟]/.test(folded) &&
  OWN_WEIGHT.test(folded) &&
  FEELS_IT.test(folded) &&
  clausesOf(folded).length === 1;
const OWN_WEIGHT =
  /(?<!\p{L})(?:(?:my|los(?:e|ing)|lost|extra|body) ?(?:some )?weight|وزني|(?:ال)?وزن (?:ال)?زايد|[اه]?خسي?ت?|[اه]خس|نحفت|[اه]نحف)(?!\p{L})/u;
const FEELS_IT =
  /(?<!\p{L})(?:better|less|helps?|affects?|relie\p{L}+|easier|(?:[هبيتن]{1,2})(?:رتاح|اثر|فرق|ساعد|خف|تحسن|ضر|تعب)\p{L}{0,2})(?!\p{L})/u;
const LIGHTER: LocalizedText = {
  ar: 'لو وزنك زيادة، أيوه: كل كيلو بينزل بيخفف الحمل على المكان ده في كل خطوة. انزل بالراحة، ومع تمارين تقوّي العضل اللي حواليه.',
  en: 'If you have weight to lose, yes: each kilo less takes load off that joint with every step. Lose it slowly, and train the muscles around the joint.',
};

/** "Is walking good for my knee, or does it harm it?" */
const asksIfGood = (folded: string): boolean =>
  EASY_CARDIO.test(folded) &&
  (IS_GOOD.test(folded) || IS_BAD.test(folded)) &&
  (wantsAnswer(folded) || /[?؟]/.test(folded)) &&
  clausesOf(folded).length === 1;
const MENDS =
  /(?<!\p{L})(?:broken?|fractur\p{L}*|surger\p{L}*|operat\p{L}*|replace\p{L}*|stitch\p{L}*|numb\p{L}*|(?:ال)?(?:كسر|مكسور\p{L}*|عملي\p{L}*|جراح\p{L}*|جبس|غرز|شرخ|مشروخ\p{L}*|[تم]نمل\p{L}*|تنميل\p{L}*))(?!\p{L})/u;
const EASY_CARDIO =
  /(?<!\p{L})(?:walk(?:ing|s)?|swim(?:ming)?|cycling|biking|(?:ال)?(?:مشي|سباحه|عوم|عجله?|دراجه))(?!\p{L})/u;
const IS_GOOD =
  /(?<!\p{L})(?:good|ok|okay|fine|safe|healthy|helps?|كويسه?|حلوه?|زينه?|منيحه?|مفيده?|امنه?|امان|صح|ينفع|[بيت]{0,2}فيد\p{L}*)(?!\p{L})/u;
const IS_BAD =
  /(?<!\p{L})(?:bad(?! (?:backs?|knees?|hips?|ankles?)(?!\p{L}))|harm(?:s|ful)?|hurts?|damages?|ruins?|wears?|worse|وحشه?|غلط|خطر|مضره?|[هبيت]{1,3}(?:ضر|اذي|اثر|وجع|بوظ|تعب)\p{L}{0,3})(?!\p{L})/u;

/** Who asks for one of them hears it first. */
function yesOrNo(folded: string): readonly LocalizedText[] {
  const [isGood, isBad] = [IS_GOOD.test(folded), IS_BAD.test(folded)];
  return isGood === isBad ? [] : [isGood ? YES : NO];
}
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };
const NO: LocalizedText = { ar: 'لأ.', en: 'No.' };

const ASK_FIRST: LocalizedText = {
  ar: 'اسأل دكتورك الأول: بعد إصابة أو عملية، هو اللي يعرف تتحرك إمتى وقد إيه.',
  en: 'Ask your doctor first: after an injury or an operation, they know when you may move it, and how much.',
};
const GOOD_THERE: LocalizedText = {
  ar: 'المشي والعجلة والسباحة على مهلك غالباً بيفيدوا المكان ده. ابدأ بـ١٠ دقايق، وزوّد شوية كل أسبوع. وجع خفيف لحد ٣ من ١٠ مقبول، لو راح تاني يوم. لو بيزيد أو بينزل لرجلك، روح لدكتور.',
  en: "Easy walking, cycling and swimming usually help there. Begin with 10 minutes and add a little each week. Mild discomfort up to 3 out of 10 is fine if it's gone the next day. If it gets worse or runs down your leg, see a doctor.",
};
const GOOD_FOR: Readonly<Partial<Record<PainRegion, LocalizedText>>> = {
  knee: GOOD_FOR_KNEES,
  lower_back: GOOD_THERE,
  hip: GOOD_THERE,
  ankle: GOOD_THERE,
};

const REST_TODAY: LocalizedText = {
  ar: 'النهارده ريّح المكان اللي بيوجعك. الجلسة الجاية هتبدأ بسؤال عن ألمك.',
  en: 'Let the painful part rest today. Your next session starts with a question about your pain.',
};
const NOT_TODAY: LocalizedText = {
  ar: 'النهارده ريّح المكان اللي بيوجعك. ولما يهدى:',
  en: 'Let the painful part rest today. Once it has calmed down:',
};
const MOVE_GENTLY: LocalizedText = {
  ar: 'اتحرّك على مهلك: المشي الهادي على أرض مستوية ينفعك النهارده. لو الألم زاد، وقّف وارتاح.',
  en: 'Move gently: an easy walk on flat ground is fine today. If the pain gets worse, stop and rest.',
};
