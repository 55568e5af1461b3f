import type { LocalizedText } from '@velmo/contracts';
import type { LoadSuggestion } from '../../basics/session';

/** Where the suggested load comes from. */
export const LOAD_SOURCE_LINES: Readonly<Record<LoadSuggestion['source'], LocalizedText>> = {
  history: {
    ar: 'الوزن محسوب من آخر مرة عملت فيها التمرين ده.',
    en: 'The weight comes from the last time you did this exercise.',
  },
  related: {
    ar: 'قدّرنا الوزن من تمرين مشابه عملته قبل كده. عدّله بعد أول مجموعة.',
    en: "We estimated the weight from a similar lift you've done. Adjust it after the first set.",
  },
  self_report: {
    ar: 'الوزن ده أخف شوية من وزن المجموعة اللي كتبتها في البداية. عدّله بعد أول مجموعة.',
    en: 'This weight is a little lighter than the one you entered at the start. Adjust it after the first set.',
  },
  starting: {
    ar: 'وزن خفيف تبدأ بيه. عدّله بعد أول مجموعة.',
    en: 'A light weight to start with. Adjust it after the first set.',
  },
};

/** What the plan's own reasons mean for one exercise; other reasons concern the whole plan. */
export const PLAN_REASON_LINES: ReadonlyMap<string, LocalizedText> = new Map(
  Object.entries({
    ADAPTATION_VOLUME: {
      ar: 'التقدّم واقف، فزوّدنا مجموعة.',
      en: "You've stopped getting stronger at this exercise, so you get an extra set.",
    },
    ADAPTATION_INTENSITY: {
      ar: 'التقدّم واقف، فالوزن أتقل والعدّات أقل.',
      en: "Your strength in this exercise has stalled, so you'll lift more weight for fewer reps.",
    },
    ADAPTATION_RECOVERY: {
      ar: 'قوتك نزلت الفترة دي، فقلّلنا المجموعات.',
      en: 'Your strength has dropped lately, so you get fewer sets.',
    },
    UNDULATION_HEAVY_DAY: { ar: 'يوم تقيل: عدّات أقل ووزن أتقل.', en: 'Heavy day: fewer reps, more weight.' },
    UNDULATION_VOLUME_DAY: { ar: 'يوم أخف: عدّات أكتر.', en: 'Lighter day: more reps.' },
    MODERATE_SORENESS_REDUCED_DEMAND: {
      ar: 'العضلة متكسّرة، فشغلها أخف.',
      en: 'The muscle is sore, so it gets less work.',
    },
    SEVERE_SORENESS_REDUCED_DEMAND: {
      ar: 'العضلة متكسّرة جداً، فليها مجموعة واحدة خفيفة.',
      en: 'Very sore muscle: one light set.',
    },
    CALF_STRETCH_PARTIALS: {
      ar: 'السمانة بتكبر أكتر لما تطلع من تحت لحد النص بس، مش لحد فوق.',
      en: 'Your calves grow more when you rise from the very bottom to halfway than when you rise all the way to the top.',
    },
    LOAD_REDUCED_AFTER_BREAK: {
      ar: 'الوزن أقل بعد فترة انقطاع.',
      en: "You've had a break, so the weight is lower.",
    },
    REPEATED_MISSED_REPS_LIGHTER_LOAD: {
      ar: 'العدّات قلّت عن المطلوب مرتين، فخفّفنا الوزن.',
      en: 'Twice you did fewer reps than planned, so the weight is lighter.',
    },
    HOLD_PROGRESSION: {
      ar: 'بنثبّت الوزن لحد ما العدّات تكمل.',
      en: 'The weight stays the same until you can do all the reps.',
    },
    TRY_HARDER_VARIATION: {
      ar: 'وصلت لأعلى عدد مطلوب من العدّات: جرّب نسخة أصعب.',
      en: "You've reached the top of your rep range: try a harder version.",
    },
    WARMUP_BLOCK: {
      ar: 'تسخين للمفاصل اللي هتشتغل النهارده.',
      en: "A warm-up for the joints you'll use today.",
    },
    COOLDOWN_BLOCK: { ar: 'تهدئة وإطالة بعد التمرين.', en: 'Cool-down stretch after lifting.' },
    CARDIO_FINISHER: {
      ar: 'كارديو في الآخر حسب إعداداتك.',
      en: 'Cardio at the end, as you chose in your settings.',
    },
    FUNCTIONAL_BLOCK: {
      ar: 'دايرة فانكشنال على حسب إعداداتك.',
      en: 'A functional circuit, as you chose in your settings.',
    },
  }),
);
