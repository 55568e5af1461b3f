/*
 * Puts the findings about a lighter week into a title and a message, in Arabic and English. The
 * level picks the title, and for a running or unneeded week a fixed message too. Otherwise each
 * signal adds a line built from the findings, and an offer that leaves the choice to the user
 * closes the text. The lines keep the order of the signals.
 */
import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countedLifts, countedText } from '../../basics/counted-text';
import { asWritten, listedTexts } from '../../basics/text-list';
import type { DeloadFindings, DeloadSignal } from './deload-findings';

/**
 * Typed by level, so a new level doesn't compile until it has a title here.
 */
const TITLES: Readonly<Record<DeloadFindings['level'], LocalizedText>> = {
  active: { ar: 'انت في أسبوع تخفيف', en: "You're in a lighter week" },
  none: { ar: 'مش محتاجين أسبوع تخفيف', en: 'No lighter week needed' },
  recommended: { ar: 'جه وقت أسبوع تخفيف', en: 'Time for a lighter week' },
  consider: { ar: 'ممكن تاخد أسبوع تخفيف', en: 'A lighter week could help' },
};

const ACTIVE: LocalizedText = {
  ar: 'مجموعات أقل (النص تقريباً)، ووزن أخف بحوالي ١٠٪، وبتوقّف كل مجموعة وانت لسه قادر على حوالي ٤ عدّات. وبعد الأسبوع ده برنامجك بيرجع زي ما كان.',
  en: 'You do about half the sets with about 10% less weight, and stop each set while you could still do about 4 more reps. Then you go back to your normal plan.',
};

const OFFER: LocalizedText = {
  ar: 'أسبوع تخفيف (نص المجموعات، ووزن أخف بحوالي ١٠٪) بيساعد قوتك وطاقتك يرجعوا من غير ما تخسر عضل. القرار ليك.',
  en: "A lighter week (half the sets, weights about 10% lighter) helps your strength and energy come back, and you lose no muscle. It's up to you.",
};

const OFFER_BEFORE_TIRED: LocalizedText = {
  ar: 'أسبوع تخفيف (نص المجموعات، ووزن أخف بحوالي ١٠٪) بيريّح جسمك قبل ما يتعب، من غير ما تخسر عضل. القرار ليك.',
  en: "A lighter week (half the sets, weights about 10% lighter) gives your body a rest before it gets tired, and you lose no muscle. It's up to you.",
};

const NONE: LocalizedText = { ar: 'كمّل على برنامجك.', en: 'Keep going with your plan.' };

export const deloadTexts = (findings: DeloadFindings) => ({
  title: TITLES[findings.level],
  message: messageFor(findings),
});

function messageFor(findings: DeloadFindings): LocalizedText {
  if (findings.level === 'active') return ACTIVE;
  // Signals may be present even at this level, such as poor sleep alone, but the user isn't told
  // of them.
  if (findings.level === 'none') return NONE;
  const lines = findings.signals.map((signal) => LINES[signal](findings));
  // Weeks of training make nobody tired by themselves.
  const isTired = findings.signals.some((signal) => signal !== 'longBlock');
  // A long block alone gets the offer that speaks of resting before tiredness, and its English
  // text leaves out "Signs of tiredness".
  const offer = isTired ? OFFER : OFFER_BEFORE_TIRED;
  const reasons = lines.map(({ en }) => en).join(', ');
  return {
    ar: `${lines.map(({ ar }) => ar).join('. ')}. ${offer.ar}`,
    en: `${isTired ? `Signs of tiredness: ${reasons}` : reasons}. ${offer.en}`,
  };
}

/** Few are told by name, many by their number. */
const MOST_NAMED = 4;
/**
 * Four lifts are listed and five become a number. An id that the catalog doesn't know is shown as
 * it is written.
 */
const namedLifts = (exerciseIds: readonly string[]): LocalizedText =>
  exerciseIds.length > MOST_NAMED
    ? countedLifts(exerciseIds.length)
    : listedTexts(exerciseIds.map((id) => exerciseById(id)?.name ?? asWritten(id)));

/** Beyond three months nobody counts weeks, and next to those of a streak the number would only confuse. */
const MOST_WEEKS = 13;
const MONTHS: LocalizedText = {
  ar: 'أكتر من ٣ شهور تمرين من غير تخفيف',
  en: 'more than 3 months without a lighter week',
};
/**
 * 13 weeks are still told as a number; from 14 on the text speaks of more than three months.
 */
export const weeksWithoutLighter = (hardWeeks: number): LocalizedText =>
  hardWeeks > MOST_WEEKS ? MONTHS : countedText(hardWeeks, 'hardWeeks');

/**
 * Each line is a piece of a sentence without a full stop, because `messageFor` joins them: with
 * commas in English, with full stops in Arabic.
 */
const LINES: Readonly<Record<DeloadSignal, (findings: DeloadFindings) => LocalizedText>> = {
  longBlock: ({ hardWeeks }) => {
    const { ar, en } = weeksWithoutLighter(hardWeeks);
    // Arabic needs an opening word before the length of time, while the English phrase stands by
    // itself.
    return { ar: `بقالك ${ar}`, en };
  },
  effortDrift: ({ driftExerciseIds }) => {
    const { ar, en } = namedLifts(driftExerciseIds);
    return { ar: `نفس الأوزان بقت أصعب في ${ar}`, en: `the same weights feel harder on ${en}` };
  },
  performanceDecline: ({ declineExerciseIds }) => {
    const { ar, en } = namedLifts(declineExerciseIds);
    return { ar: `الأداء نزل في ${ar}`, en: `your strength dropped on ${en}` };
  },
  manyPlateaus: ({ plateauExerciseIds }) => {
    const { ar, en } = namedLifts(plateauExerciseIds);
    return { ar: `التقدّم واقف في ${ar}`, en: `you've stalled on ${en}` };
  },
  // The findings hold no number of nights, so this line and the next are fixed.
  poorSleep: () => ({ ar: 'نوم قليل كذا ليلة', en: 'several nights of little sleep' }),
  lowEnergy: () => ({ ar: 'طاقتك قليلة النهارده', en: 'little energy today' }),
};
