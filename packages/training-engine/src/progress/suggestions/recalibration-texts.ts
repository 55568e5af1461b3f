/*
 * Holds the Egyptian Arabic and English sentences that accompany a recalibration proposal. The
 * helpers behind planRecalibration work out and round the numbers first and then pick an entry, so
 * nothing is checked here. Entries that mention a number are functions, and the two about failure
 * are plain objects.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { arNum } from '../../basics/numbers';

/**
 * The keys don't match the kinds of proposal one to one: shorterSessions takes ranLong or
 * stoppedEarly, and gentlerProgression takes closeToFailure or atFailure.
 */
export const RECALIBRATION_TEXTS = {
  // Gets whole weeks, rounded down: 20 days off are told as 2 weeks.
  comeback: (weeks: number): LocalizedText => ({
    ar: `بقالك ${countMessage('weeks', weeks, 'ar-EG')} من غير تمارين قوة. أول أسبوع هيبقى أخف (مجموعات أقل، وبتوقّف كل مجموعة بدري) وبعدين نرجع للخطة.`,
    en: `It's been ${countMessage('weeks', weeks, 'en')} since your last strength workout. The first week back is lighter (fewer sets, and you stop each one earlier), then your plan goes back to normal.`,
  }),
  // The 4 weeks are written out in both languages, so they must change together with
  // COMPARED_WEEKS.
  fewerDays: (days: number, planned: number): LocalizedText => ({
    ar: `آخر ٤ أسابيع عملت تمارين قوة حوالي ${countMessage('days', days, 'ar-EG')} في الأسبوع، مش ${arNum(planned)}. نخلّي الخطة ${countMessage('days', days, 'ar-EG')} عشان كل عضلة تاخد حقها؟`,
    en: `In the last 4 weeks you did strength workouts on about ${countMessage('days', days, 'en')} a week, not ${planned}. Plan for ${countMessage('days', days, 'en')}, so that every muscle gets its share?`,
  }),
  // The compiler can't tell three numbers apart, so their order matters: 75, 60 and 50 are the
  // measured, planned and offered minutes.
  ranLong: (typical: number, current: number, proposed: number): LocalizedText => ({
    ar: `تمارينك بتاخد حوالي ${countMessage('minutes', typical, 'ar-EG')} مع إن الخطة ${arNum(current)}. نخطط على ${countMessage('minutes', proposed, 'ar-EG')} بس، عشان تخلّص في وقتك؟`,
    en: `Your workouts take about ${typical} minutes, but the plan says ${current}. Shall we plan only ${proposed}, so that you finish on time?`,
  }),
  stoppedEarly: (proposed: number): LocalizedText => ({
    ar: `كتير بتوقّف قبل ما التمرين يخلص. نخلّيه ${countMessage('minutes', proposed, 'ar-EG')} عشان تكمّله للآخر؟`,
    en: `You often stop before the last exercises. Shall we plan ${proposed}-minute workouts instead?`,
  }),
  // Gets the median reserve rounded down, so 3.5 reps are told as 3.
  fasterProgression: (reserve: number): LocalizedText => ({
    ar: `مجموعاتك بتخلص وانت لسه قادر على حوالي ${countMessage('reps', reserve, 'ar-EG')} كمان. هنزوّد الوزن أسرع شوية.`,
    en: `Your sets end with about ${countMessage('reps', reserve, 'en')} in reserve. We'll raise the weights a little faster.`,
  }),
  closeToFailure: {
    ar: 'في أغلب مجموعاتك بتقرّب من آخر عدّة تقدر عليها. هنزوّد الوزن أبطأ، عشان أداءك يفضل مظبوط وجسمك يلحق يرتاح.',
    en: "In most of your sets you could hardly have done another rep. We'll raise the weights more slowly, so that you lift well and recover.",
  },
  atFailure: {
    ar: 'أغلب مجموعاتك بتكمّلها لآخر عدّة تقدر عليها. هنزوّد الوزن على مهل، عشان أداءك يفضل مظبوط وجسمك يرتاح.',
    en: "You take most of your sets to your last possible rep. We'll raise the weights more slowly, so that you lift well and recover.",
  },
} as const;
