/*
 * Holds the Arabic and English words for what a form check can answer: the subject of a note, its
 * severity, its certainty, and the reason for a failed request. The first three tables are keyed
 * by closed types, so a new key doesn't compile until it has a text here. Error codes are plain
 * strings instead, so they go through a lookup with a fallback.
 */
import type { FormConfidence, FormCueKey, FormSeverity, LocalizedText } from '@velmo/contracts';

/** What a note is about. */
export const CUE_TEXT: Readonly<Record<FormCueKey, LocalizedText>> = Object.freeze({
  range_of_motion: { ar: 'مدى الحركة', en: 'Range of motion' },
  depth: { ar: 'العمق', en: 'Depth' },
  bar_path: { ar: 'مسار البار', en: 'Bar path' },
  knee_position: { ar: 'الركبة', en: 'Knees' },
  torso_angle: { ar: 'زاوية الجذع', en: 'Torso angle' },
  back_position: { ar: 'الضهر', en: 'Back' },
  hip_hinge: { ar: 'الميل من الحوض', en: 'Bending at the hips' },
  lockout: { ar: 'آخر الرفعة', en: 'End of the lift' },
  tempo: { ar: 'التحكم والسرعة', en: 'Tempo & control' },
  elbow_path: { ar: 'الكوع', en: 'Elbows' },
  shoulder_position: { ar: 'الكتف', en: 'Shoulders' },
  foot_position: { ar: 'الرجلين', en: 'Feet' },
  balance: { ar: 'التوازن', en: 'Balance' },
  setup: { ar: 'البداية', en: 'Setup' },
  head_neck: { ar: 'الراس والرقبة', en: 'Head and neck' },
  symmetry: { ar: 'اليمين والشمال', en: 'Left vs right' },
  other: { ar: 'ملاحظة', en: 'Note' },
});

/**
 * The freeze is shallow: no entry can be replaced at run time, but the text objects inside aren't
 * frozen. sortObservations shows these in another order, with 'check' first and 'info' last.
 */
export const SEVERITY_TEXT: Readonly<Record<FormSeverity, LocalizedText>> = Object.freeze({
  info: { ar: 'تمام كده', en: 'Looks fine' },
  tip: { ar: 'ملاحظة صغيرة', en: 'Small tip' },
  check: { ar: 'يستاهل تظبطه', en: 'Worth fixing' },
});

/**
 * Certainty is separate from severity: a note can be worth fixing and still be unsure.
 */
export const CONFIDENCE_TEXT: Readonly<Record<FormConfidence, LocalizedText>> = Object.freeze({
  high: { ar: 'متأكدين', en: 'Sure' },
  medium: { ar: 'شبه متأكدين', en: 'Fairly sure' },
  low: { ar: 'مش متأكدين', en: 'Unsure' },
});

/** Why there is no review, by the code that the request ended with. */
export const formCheckErrorText = (code: string): LocalizedText => ERRORS.get(code) ?? UNAVAILABLE;

/**
 * Stands in for each code that ERRORS doesn't list, and points to the checklist, which
 * formCheckPlan provides without a request.
 */
const UNAVAILABLE: LocalizedText = {
  ar: 'مراجعة الـAI مش شغّالة دلوقتي. راجع حركتك بالقايمة اللي فوق.',
  en: "The AI check isn't working right now. Use the self-check above.",
};

/**
 * Codes must match exactly, capitals included. In a Map, a code such as "constructor" finds
 * nothing, where a plain object would give back an inherited member.
 */
const ERRORS: ReadonlyMap<string, LocalizedText> = new Map([
  [
    'CONSENT_REQUIRED',
    { ar: 'محتاجين موافقتك الأول عشان نبعت صورك للـAI.', en: 'First agree to send your photos to the AI.' },
  ],
  [
    'INVALID_REQUEST',
    {
      ar: 'الفيديو مش مناسب. صوّر المجموعة تاني بنور أحسن وجسمك كله باين.',
      en: "We couldn't use your video. Film your set again in better light, with your whole body visible.",
    },
  ],
  ['RATE_LIMITED', { ar: 'طلبات كتير ورا بعض. استنى دقيقة.', en: 'Too many requests. Wait a minute.' }],
  [
    'PROVIDER_UNAVAILABLE',
    {
      ar: 'مقدرناش نوصل لنتيجة نثق فيها، فمش هنعرض ملاحظات. جرّب تاني أو استخدم قايمة المراجعة.',
      en: "We couldn't get a reliable result, so there are no notes this time. Try again or use the self-check.",
    },
  ],
]);
