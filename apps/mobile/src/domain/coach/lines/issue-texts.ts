/*
 * Translates the code of a refused change into a short reason in Arabic and English. A code may
 * carry a detail after a colon, so the lookup tries the whole code, then its first part, and ends
 * with a general reason. A caller therefore gets a text for any string.
 */
import type { LocalizedText } from '@velmo/contracts';

/** Why a change of the coach wasn't made, to stand after "Won't apply: ". */
export function coachIssueText(issueCode: string): LocalizedText {
  // `UNKNOWN_PLACE:club` gives `UNKNOWN_PLACE`. Splitting by a colon yields at least one part, so
  // the default only satisfies the type checker.
  const [family = ''] = issueCode.split(':');
  // The whole code comes first, so an entry for one exact code with its detail would win over its
  // family's entry. `SCHEMA:change.targetRir` has neither and falls through to the general reason.
  return ISSUE_TEXTS.get(issueCode) ?? ISSUE_TEXTS.get(family) ?? OTHER_ISSUE;
}

/**
 * Like the entries below, this is a fragment without a capital or a full stop, since it continues
 * a sentence.
 */
const OTHER_ISSUE: LocalizedText = {
  ar: 'برا الحدود الآمنة، أو إعداداتك اتغيّرت',
  en: 'outside the safe limits, or your settings changed',
};

/**
 * A Map, because indexing a plain object with an arbitrary code could return an inherited member:
 * `constructor` would give a function instead of undefined, and the fallback would be skipped.
 * Keys here stand without a detail, so one entry serves each code of its family.
 */
const ISSUE_TEXTS: ReadonlyMap<string, LocalizedText> = new Map(
  Object.entries({
    NOTIFICATIONS_OFF: { ar: 'التنبيهات مقفولة', en: 'notifications are off' },
    COACH_NOTICES_OFF: { ar: 'رسايل كيفو مقفولة', en: 'messages from Kivo are off' },
    RATE_LIMITED_DAY: {
      ar: 'فيه رسالة تانية من كيفو النهارده',
      en: 'a message from Kivo is already due today',
    },
    RATE_LIMITED_WEEK: {
      ar: 'رسايل كيفو للأسبوع ده خلصت',
      en: "this week's messages from Kivo are used up",
    },
    TOPIC_COOLDOWN: { ar: 'اتبعتت رسالة زيها من قريب', en: 'a similar message went out recently' },
    NUTRITION_UNSET: { ar: 'إعدادات الأكل لسه ما كملتش', en: "food setup isn't done yet" },
    SPECIAL_CONTEXT: {
      ar: 'مع الحمل أو الرضاعة مش بنغيّر السعرات',
      en: 'no calorie changes during pregnancy or breastfeeding',
    },
    CLINICIAN_TARGETS: {
      ar: 'سعراتك بيحددها الدكتور أو أخصائي التغذية',
      en: 'your doctor or dietitian sets your calories',
    },
    UNDERWEIGHT: {
      ar: 'وزنك قليل على طولك، اسأل دكتور الأول',
      en: 'your weight is low for your height, so ask a doctor first',
    },
    OLDER_ADULT_RIR: {
      ar: 'من سن ٦٠ بتوقّف كل مجموعة قبل الفشل بعدّتين على الأقل',
      en: 'from age 60, you keep at least 2 reps in reserve in each set',
    },
    OLDER_ADULT_PACE: { ar: 'من سن ٦٠ الأوزان بتزيد واحدة واحدة', en: 'from age 60, weights go up gently' },
    SAFETY_BLOCKED: { ar: 'ده سؤال لدكتور', en: 'this is a question for a doctor' },
    SAFETY_RESTRICTIVE_ONLY: {
      ar: 'لو فيه ألم، بنخفّف التمرين وعمرنا ما بنصعّبه',
      en: 'when something hurts, we make workouts lighter, never harder',
    },
    NO_CHANGE: { ar: 'متظبط كده أصلاً', en: "that's already your setting" },
    NOTHING_TO_END: { ar: 'مفيش حاجة شغّالة نوقّفها', en: "there's nothing to end" },
    DELOAD_ACTIVE: { ar: 'انت أصلاً في أسبوع تخفيف', en: "you're already in a lighter week" },
    NO_DELOAD: { ar: 'مفيش أسبوع تخفيف شغّال', en: 'no lighter week is running' },
    UNKNOWN_EXERCISE: { ar: 'مش لاقيين التمرين ده', en: "couldn't find that exercise" },
    UNKNOWN_PLACE: { ar: 'المكان ده مش محفوظ', en: "that place isn't saved" },
    MACROS_MISMATCH: { ar: 'الماكروز مش ماشية مع السعرات', en: "macros don't add up to the calories" },
  }),
);
