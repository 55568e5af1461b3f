/*
 * Holds the wording around the tour in Arabic and English: fixed labels in one frozen table, and
 * small functions for sentences that carry a name or a number. Each function returns both
 * languages at once, so the choice between them is left to the caller.
 */
import { arabicDigits, type LocalizedText } from '@velmo/contracts';
import { MASCOT_NAME } from '../basics/mascot-moods';

/**
 * The badge's own label and both finish titles take the name from here, so they can't drift apart.
 */
const FIRST_STEP: LocalizedText = { ar: 'أول خطوة', en: 'First step' };

/** What stands around the tour's stops. */
export const TOUR_COPY = Object.freeze({
  name: MASCOT_NAME,
  next: { ar: 'التالي', en: 'Next' },
  tryIt: { ar: 'جرّبها', en: 'Try it' },
  skip: { ar: 'تخطّى الجولة', en: 'Skip tour' },
  done: { ar: 'خلّصنا ✓', en: 'Done ✓' },
  back: { ar: 'رجوع', en: 'Back' },
  offerYes: { ar: 'يلا نتفرّج', en: "Let's go" },
  offerLater: { ar: 'بعدين', en: 'Later' },
  offerFootnote: {
    ar: 'هتلاقي الجولة دايماً في «أنا ← المساعدة».',
    en: "You'll always find the tour in Me → Help.",
  },
  whatsNew: { ar: 'فيه جديد. تحب تبص عليه؟', en: "There's something new. Want a quick look?" },
  resumeYes: { ar: 'كمّل', en: 'Continue' },
  resumeNo: { ar: 'لا شكراً', en: 'No thanks' },
  skippedToast: {
    ar: 'تمام! هتلاقي الجولة في «أنا ← المساعدة».',
    en: "OK! You'll find the tour in Me → Help.",
  },
  finished: { ar: 'خلّصنا الجولة!', en: 'Tour done!' },
  finishTitle: {
    ar: `خلّصنا الجولة! وسام «${FIRST_STEP.ar}» على رف أوسمتك.`,
    en: `Tour done! “${FIRST_STEP.en}” is on your badge shelf.`,
  },
  finishNote: {
    ar: 'الوسام ده للذكرى، من غير جواهر. الجواهر من التمرين: ١٠ لكل تمرين.',
    en: 'This badge is yours to keep, but it adds no gems. Gems come from training: 10 per workout.',
  },
  finishStart: { ar: 'ابدأ أول تمرين', en: 'Start your first workout' },
  firstStepBadge: FIRST_STEP,
} satisfies Record<string, LocalizedText>);

export function offerGreeting(firstName?: string): LocalizedText {
  // A name that is missing, empty or only spaces gives the greeting without one, so no gap or
  // stray comma is left before the mark.
  const name = firstName?.trim();
  return name
    ? { ar: `أهلاً يا ${name}! أنا كابتن كيفو.`, en: `Hi ${name}, I'm Coach Kivo.` }
    : { ar: 'أهلاً بيك! أنا كابتن كيفو.', en: "Hi, I'm Coach Kivo." };
}

/** There are five or six stops, so one form of the noun does. */
export const offerBody = (stops: number): LocalizedText => ({
  ar: `تحب أفرّجك على التطبيق في دقيقة؟ ${arabicDigits(stops)} حاجات بس، وتقدر توقّف في أي وقت.`,
  en: `Want a one-minute tour? I'll show you just ${stops} things, and you can stop any time.`,
});

/** The numbers come as they are to be read. */
export const resumePrompt = (step: string, total: string): LocalizedText => ({
  ar: `نكمّل الجولة؟ (${step} من ${total})`,
  en: `Continue the tour? (${step} of ${total})`,
});

/**
 * Takes strings because both languages print the same two values: the caller has to choose the
 * digits first. offerBody differs, as it takes a number and converts it for Arabic alone.
 */
export const stepCounter = (step: string, total: string): LocalizedText => ({
  ar: `${step} من ${total}`,
  en: `${step} of ${total}`,
});
