/*
 * Builds the title, body and reason, in Arabic and English, of the notices that ask for photos:
 * the first ones, those that are due, and those that a rise in strength calls for. The functions
 * only fill in the numbers and lifts that they are given; the caller decides whether a notice is
 * made at all.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage, pluralMessage } from '@velmo/localisation';
import { arabicNumber, type StrengthGain } from '@velmo/training-engine';

type NoticeTexts = {
  readonly title: LocalizedText;
  readonly body: LocalizedText;
  readonly reason: LocalizedText;
};

/** By how much a lift has gone up. */
export function gainLine({ name, measure, before, after, percent }: StrengthGain): LocalizedText {
  // Reps are shown as two counts, such as 8 → 10. The Arabic arrow points left because that line
  // reads from right to left.
  if (measure === 'reps') {
    return {
      ar: `${name.ar}: ${arabicNumber(before)} ← ${countMessage('reps', after, 'ar-EG')}`,
      en: `${name.en}: ${before} → ${countMessage('reps', after, 'en')}`,
    };
  }
  // The percent is a fraction: 0.125 becomes 12.5 and is rounded to 13. In Arabic, U+2066 and
  // U+2069 isolate the number as left-to-right text, so that the plus sign keeps its place before
  // the digits.
  const whole = Math.round(percent * 100);
  return { ar: `${name.ar}: \u2066+${arabicNumber(whole)}٪\u2069`, en: `${name.en}: +${whole}%` };
}

/**
 * The reason has the 6 of FIRST_AFTER_SESSIONS in physique-nudge.ts written out, while the body
 * counts the workouts really done. A change of that limit needs new words here.
 */
export const firstTexts = (workouts: number): NoticeTexts => ({
  title: { ar: 'اتصوّر صور البداية 📸', en: 'Take your starting photos 📸' },
  body: {
    ar: `خلّصت ${countMessage('workouts', workouts, 'ar-EG')}. صوّر ٣ صور النهارده عشان تقارن بيها بعد كام أسبوع، والـAI يقولك أنهي عضلة محتاجة شغل أكتر.`,
    en: `${countMessage('workouts', workouts, 'en')} done. Take 3 photos today. In a few weeks, compare them with new ones, and the AI will show which muscles need more work.`,
  },
  reason: { ar: 'أول صور متابعة بعد ٦ تمارين.', en: 'Your first physique check-in comes after 6 workouts.' },
});

export const dueTexts = (weeks: number): NoticeTexts => ({
  title: { ar: 'جه وقت صور المتابعة 📸', en: 'Physique check-in time 📸' },
  body: {
    ar: `عدّى ${countMessage('weeks', weeks, 'ar-EG')} على آخر صور. صوّر في نفس المكان والإضاءة، الصبح قبل الأكل، وشوف إيه اللي اتغيّر.`,
    en: `${countMessage('weeks', weeks, 'en')} since your last photos. Take new ones in the same spot and light, in the morning before eating, and see what changed.`,
  },
  reason: {
    ar: `المتابعة اللي اخترتها: كل ${countMessage('weeks', weeks, 'ar-EG')}.`,
    en: `You chose a check-in every ${countMessage('weeks', weeks, 'en')}.`,
  },
});

/** Somebody without earlier photos has nothing to compare with yet. */
export function strengthTexts(
  [first, ...others]: readonly StrengthGain[],
  hasEarlierPhotos: boolean,
): NoticeTexts {
  const line = first ? gainLine(first) : { ar: '', en: '' };
  // Closes the sentence that the first gain opens. With three gains the first is written out, and
  // the English goes on with ". Plus 2 more lifts."
  const more = others.length > 0 ? moreLifts(others.length) : { ar: '.', en: '.' };
  const { invitation, reason } = hasEarlierPhotos ? NEXT_PHOTOS : FIRST_PHOTOS;
  return {
    title: {
      ar: 'قوتك بتزيد 💪 طب وشكل جسمك، اتغيّر؟',
      en: "You're getting stronger 💪 Is your body changing too?",
    },
    body: {
      ar: `${line.ar}${more.ar} غالباً شكل عضلاتك كمان اتغيّر. ${invitation.ar}`,
      en: `${line.en}${more.en} Your physique has probably changed too. ${invitation.en}`,
    },
    reason,
  };
}

const NEXT_PHOTOS = {
  invitation: {
    ar: 'صوّر صور المتابعة وقارن بعينك.',
    en: 'Take your progress photos and see for yourself.',
  },
  reason: {
    ar: 'قوتك زادت بوضوح من وقت آخر صور متابعة.',
    en: 'Your lifts have clearly gone up since your last progress photos.',
  },
};
/**
 * The 6 weeks in this reason are the 42 days of FIRST_GAINS_DAYS in physique-nudge.ts, so the two
 * must change together.
 */
const FIRST_PHOTOS = {
  invitation: {
    ar: 'صوّر نفسك دلوقتي عشان تقارن بعدين.',
    en: 'Take your starting photos so you can compare later.',
  },
  reason: {
    ar: 'قوتك زادت بوضوح في آخر ٦ أسابيع.',
    en: 'Your lifts have clearly gone up over the last 6 weeks.',
  },
};

/**
 * Each form begins with a space because it is joined directly to the first lift. The forms for one
 * and two say the number in words, so they have no {count}.
 */
const MORE_LIFTS: Parameters<typeof pluralMessage>[1] = {
  one: ' وتمرين تاني كمان.',
  two: ' وتمرينين تانيين كمان.',
  few: ' و{count} تمارين تانية كمان.',
  other: ' و{count} تمرين تاني كمان.',
};

const moreLifts = (count: number): LocalizedText => ({
  ar: pluralMessage(count, MORE_LIFTS, 'ar-EG'),
  en: `. Plus ${count} more lift${count > 1 ? 's' : ''}.`,
});
