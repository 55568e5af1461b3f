/*
 * Turns the code of a failed photo analysis into a text in Arabic and English. The lookup takes
 * only the table's own keys, so a code such as "toString" can't reach an inherited property, and a
 * code without an entry gets one shared fallback.
 */
import type { LocalizedText } from '@velmo/contracts';

/** By the code of the failed request. */
const ERRORS: Readonly<Record<string, LocalizedText>> = {
  CONSENT_REQUIRED: {
    ar: 'محتاجين موافقتك الأول عشان نبعت صورك للـAI.',
    en: 'First agree to send your photos to the AI.',
  },
  INVALID_REQUEST: {
    ar: 'الصور مش مناسبة. صوّر تاني بنور أحسن وجسمك كله باين.',
    en: "We couldn't use the photos. Retake them in better light with your whole body in view.",
  },
  RATE_LIMITED: { ar: 'محاولات كتير ورا بعض. استنى دقيقة.', en: 'Too many requests. Wait a minute.' },
  PROVIDER_UNAVAILABLE: {
    ar: 'مقدرناش نوصل لنتيجة نثق فيها، فمش هنعرض حاجة. جرّب صور أوضح، أو جرّب بعدين.',
    en: "We couldn't get a reliable result, so we aren't showing one. Try clearer photos, or try again later.",
  },
};

/**
 * A single object, so that two codes without an entry give the same reference.
 */
const UNAVAILABLE: LocalizedText = {
  ar: 'مش قادرين نحلل صورك دلوقتي، بس تقدر تحفظها.',
  en: "We can't analyse your photos right now, but you can save them.",
};

/** Why photos weren't analysed, and what helps. */
export const physiqueErrorText = (code: string): LocalizedText =>
  (Object.hasOwn(ERRORS, code) ? ERRORS[code] : undefined) ?? UNAVAILABLE;
