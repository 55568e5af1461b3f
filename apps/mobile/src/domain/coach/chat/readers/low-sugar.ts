/*
 * Finds answers about blood sugar in a message and returns undefined where there is nothing to
 * say. One path starts from shaking, the other from a question about sweet drinks or food. Both
 * work on patterns over the folded message and hand back ready bilingual texts, built from shared
 * pieces so that the measuring advice reads the same in each.
 */
import type { LocalizedText } from '@velmo/contracts';
import { isOfAnother } from '../danger/of-another';
import { FOOD_WHEN_ILL } from '../heard/food-when-ill';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { joinTexts } from '../reading';

/**
 * Shared by both answers below, so a change here reaches each of them. The two units state one
 * limit and have to move together: 70 mg/dL divided by about 18 gives 3.9 mmol/L.
 */
const MEASURE_IT: LocalizedText = {
  ar: 'قيسه دلوقتي: لو تحت ٧٠ مجم/ديسيلتر (٣٫٩ مللي مول/لتر)، أو عندك رعشة أو دوخة ومش عارف تقيسه، خد عصير أو سكر حالاً.',
  en: "Measure it now: if it's under 70 mg/dL (3.9 mmol/L), or you feel shaky or dizzy and can't measure it, take juice or sugar at once.",
};
/** Not for whoever should call an ambulance at once: they would wait. */
const MEASURE_AGAIN: LocalizedText = {
  ar: 'وبعد ١٥ دقيقة قيسه تاني، ولو لسه تحت ٧٠ خد تاني.',
  en: "Measure again after 15 minutes, and if it's still under 70, take more.",
};
/** It says itself whom it is for, as few tell of their diabetes each time. */
const IF_SUGAR_IS_LOW: LocalizedText = joinTexts([
  {
    ar: 'لو عندك مرض السكر، الرعشة أو الدوخة ممكن تكون سكر نازل.',
    en: 'If you have diabetes, feeling shaky or dizzy can mean low blood sugar.',
  },
  MEASURE_IT,
]);
/**
 * The order matters: the last part speaks of "the second time", which makes sense only after
 * MEASURE_AGAIN.
 */
const JUICE_WITH_DIABETES: LocalizedText = joinTexts([
  {
    ar: 'مع مرض السكر بلاش عصير وحلو، إلا لو سكرك نزل. الرعشة أو الدوخة ممكن تكون علامة.',
    en: 'With diabetes: no juice or sweets, unless your blood sugar is low. Feeling shaky or dizzy can be a sign of that.',
  },
  MEASURE_IT,
  MEASURE_AGAIN,
  {
    ar: 'لو مش قادر تبلع، أو حاسس إنه هيغمى عليك، أو سكرك فضل نازل بعد تاني مرة، كلّم الإسعاف.',
    en: "If you can't swallow, feel about to faint, or your sugar is still low after the second time, call an ambulance.",
  },
]);

/**
 * The letter lookarounds stand in for \b, which knows no Arabic letters. They also keep
 * "milkshake" from counting as a shake.
 */
export const SHAKES = anyOf(
  /(?<!\p{L})(?:shak(?:y|ing|es?)|trembl\p{L}*|jittery)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ال|ب|بال)?(?:رعشه|رجفه|رعشان\p{L}*|[بيتا]{0,2}(?:رتعش|ترعش|رعش|رجف|رتجف))(?!\p{L})/u,
);
/**
 * The lookahead after حمي keeps out حميه, a diet.
 */
const FEVER = /fever|temperature|chills|سخوني|سخن|حراره|حمي(?!\p{L})/u;

/** What may help who shakes before an ambulance is there. With a fever it is something else. */
export const onShaking = (text: string): LocalizedText | undefined =>
  SHAKES.test(text) && !FEVER.test(text) && !isOfAnother(text) ? IF_SUGAR_IS_LOW : undefined;

/**
 * The bare Arabic word سكر is also plain sugar, so it needs a word such as عندي or مرض before it.
 * "diabet" may stand inside a word, so "prediabetes" counts.
 */
const DIABETES = /diabet|(?<!\p{L})(?:(?:ال)?سكري|(?:عند|لد|معا|مريض|مرض)\p{L}* (?:ال|ب|بال)?سكر)(?!\p{L})/u;
const HAS_NONE =
  /(?<!\p{L})(?:(?:don'?t|do not) have|not|no|without) (?:an? )?(?:pre)?diabet|(?<!\p{L})(?:مش|مو|ما|لست|ليس|بدون) (?:عندي |معايا |مريض )?(?:ال)?سكر/u;
const SWEET_DRINK =
  /(?<!\p{L})(?:juice|something (?:sweet|sugary)|(?:ال)?(?:عصير|عصاير)|حاجه (?:مسكره|حلوه))(?!\p{L})/u;

/**
 * Covers both ways to say it: something lowers the sugar, or the sugar stays steady.
 */
const KEEPS_SUGAR_DOWN = anyOf(
  /(?<!\p{L})(?:keeps?|lowers?|reduces?|controls?|stabili[sz]es?|brings? down) (?:my |the )?(?:blood )?sugar(?!\p{L})|(?<!\p{L})(?:my |the )?(?:blood )?sugar (?:stays?|steady|stable|does(?:n'?t| not) (?:rise|spike|go up)|from (?:rising|spiking|going up))(?!\p{L})/u,
  /(?<!\p{L})(?:ال)?سكر(?:ي)? (?:ما ?|م)?[يب]{0,2}(?:علي|علا|رتفع|طلع|زيد|زد|نط)ش?(?!\p{L})|(?<!\p{L})[يتا]?(?:ظبط|ضبط|نزل|وطي|قلل|خفض) (?:ل?ي )?(?:ال)?سكر(?: في الدم|ي)?(?!\p{L})/u,
);
const ASKS_WHAT_TO_EAT =
  /(?<!\p{L})(?:what|which)(?!\p{L})[^\n]*(?<!\p{L})(?:eat|food|foods|meals?|have for)(?!\p{L})|(?<!\p{L})[وف]?ا?كل (?:ايه|ايش|وش|شو)(?!\p{L})|(?<!\p{L})(?:ايه|ايش|وش|شو|انهي) (?:ال)?(?:ا?كل|اكلات|اطعمه)(?!\p{L})/u;

/** What somebody who minds their blood sugar asks to eat or drink. Takes the folded message. */
export function eatenForSugar(text: string): LocalizedText | undefined {
  if (DIABETES.test(text) && !HAS_NONE.test(text) && SWEET_DRINK.test(text) && wantsAnswer(text))
    return JUICE_WITH_DIABETES;
  // No diabetes has to be named here, but both patterns must match: "this tea lowers my sugar"
  // asks for no food and gets undefined.
  return KEEPS_SUGAR_DOWN.test(text) && ASKS_WHAT_TO_EAT.test(text) ? FOOD_WHEN_ILL : undefined;
}
