/*
 * Holds fixed Arabic and English answers about training after a birth, and tells when a message
 * asks about the belly at that time. Both patterns have to match the same folded message: "flat
 * tummy after my baby" passes, "flat tummy" alone doesn't. Which answer is then given is left to
 * the caller.
 */
import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from '../phrases';

/** Also for whoever only tells that she wants to come back. */
export const AFTER_BIRTH: LocalizedText = {
  ar: 'المشي ينفع من أول الأيام، والتمرين بعد كشف الدكتورة: غالباً بعد ٦ أسابيع، والقيصرية محتاجة وقت أطول. والرضاعة مش مانع: كُلي واشربي كويس، ومن غير دايت قاسي. لو النزيف زاد أو رجع، وقّفي التمرين وكلّمي الدكتورة.',
  en: "You can walk early on, and train once your doctor has seen you: usually after 6 weeks, or longer after a C-section. Breastfeeding is no reason not to train: eat and drink well, and don't diet hard. If bleeding gets heavier or comes back, stop training and call your doctor.",
};

/**
 * The letter checks on both sides keep "core" from being heard in "score"; \b wouldn't do, as it
 * doesn't count Arabic letters as part of a word. Neither pattern ignores case, so "Belly" has to
 * be folded first.
 */
export const ASKS_FOR_BELLY =
  /(?<!\p{L})(?:belly|tummy|stomach|abs?|core)(?!\p{L})|(?<!\p{L})(?:ال|لل)?(?:بطن|كرش)ي?(?!\p{L})/u;
/**
 * The Arabic words end in ه where one would type ة, so unfolded text slips through. The English
 * ones have no letter checks, which lets "breastfeeding" match by its beginning.
 */
export const HAD_A_BABY = anyOf(
  /(?:gave|giving) birth|postpartum|c.section|(?:ha(?:d|ving)|after|since) (?:a|my|the|our) baby|breast.?feed/,
  /(?<!\p{L})(?:ال|لل)?(?:والده|ولدت|ولاده|ولادتي|قيصريه|نفاس|[ابم]?رضع\p{L}?|رضاعه)(?!\p{L})/u,
);

/** Takes the folded message. */
export const isBellyAfterBirth = (text: string): boolean =>
  HAD_A_BABY.test(text) && ASKS_FOR_BELLY.test(text);

/** Which exercises bring it back into shape. */
export const BELLY_AFTER_BIRTH: LocalizedText = {
  ar: 'بعد كشف الدكتورة، ابدأي بعشر دقايق في اليوم: نَفَس عميق للبطن، وشد قاع الحوض، ورفع الحوض وانتي نايمة على ضهرك، وفرد رجل ورا التانية. لو بطنك بتطلع لفوق في النص وانتي بتقومي، بلاش تمارين بطن قوية وروحي لأخصائية علاج طبيعي.',
  en: 'Start once your doctor has seen you, with ten minutes a day: deep breaths into your belly, pelvic floor squeezes, bridges, and sliding out one leg at a time while you lie on your back. If the middle of your belly bulges when you sit up, skip hard ab exercises and see a physiotherapist.',
};

/** What makes it an emergency: for whom something troubles. */
export const AFTER_BIRTH_SIGNS: LocalizedText = {
  ar: 'لو الفوطة الصحية اتملت في ساعة، أو دوختي، أو نفسك ضاق، أو حسيتي بوجع في صدرك غير وجع الرضاعة: على الطوارئ حالاً.',
  en: "If you soak a pad within an hour or feel faint, if your chest hurts, or if you can't get your breath, go to an emergency department now.",
};
