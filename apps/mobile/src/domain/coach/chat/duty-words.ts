/*
 * Spots messages that tell of a meeting, guests, an exam or another duty, and tells apart those
 * that say nothing else.
 */
import { anyOf } from './phrases';

/** What takes one's time. */
export const HAS_DUTIES = anyOf(
  /(?:عند(?:ي|نا)|لد(?:ي|ينا)|جاي(?:لي|لنا|ني|ين لي)|ورا(?:يا|ي)) (?:ال)?(?:اجتماع|ميتنج|ضيوف|ضيف|عزومه|امتحان|اختبار|كويز|مذاكره|محاضره|كليه|مدرسه|جامعه|درس|كورس|شغل|دوام|شيفت|ورديه|فرح|خطوبه|زفاف|عرس|عيد ميلاد|حفله|مناسبه|ميعاد|موعد|مشوار|مشاوير|ولاد|اولاد|عيال|اطفال|ماتش|مباراه)(?:ات|ين)?(?!\p{L})/u,
  /(?:i have|i'?ve got|i got) (?:an? |my |some )?(?:\p{L}+ )?(?:meetings?|guests?|visitors|exams?|finals|class|classes|homework|work|shift|wedding|party|kids|errands|match|game)(?!\p{L})/u,
);

/**
 * Openers may stack or be missing; each brings its own trailing space.
 */
const BEFORE = /(?:(?:هو|هل|انا|طب|بس|ينفع|ممكن|اتمرن|العب|وانا|can i train if) )*/;
/**
 * Here the space leads, so the duty may also end the message.
 */
const AFTER =
  /(?: (?:كتير|كثير|النهارده|اليوم|بكره|بليل|بالليل|الصبح|العصر|دلوقتي|مهمه?|قريب|بعدها|بعده|بعد التمرين|صغيره?|صغيرين|today|tonight|tomorrow|later|after(?:wards)?|(?:at|الساعه) [0-9٠-٩:]+))*/;

/** For messages that say this and no more. */
export const saysOnly = (what: RegExp): RegExp =>
  new RegExp(`^ *${BEFORE.source}(?:${what.source})${AFTER.source}[ .!؟?]*$`, 'u');

export const HAS_ONLY_DUTIES = saysOnly(HAS_DUTIES);
