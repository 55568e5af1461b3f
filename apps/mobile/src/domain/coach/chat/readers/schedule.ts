/*
 * Turns a wanted number of training days or workout length into a Finding with Arabic and English
 * lines. A lasting change travels as a patch, and its lines say that it waits for consent. A
 * length for one workout travels as a hint, and an answer about one week carries neither, so the
 * plan's usual numbers stay.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';

import type { Finding, Message } from '../reading';
import { whoseWorkout } from '../session-day';

const SHORTEST_DEFAULT = 15;
const LONGEST_DEFAULT = 120;
/**
 * The English words need a non-letter on both sides, so "great" does not count as "eat"; the
 * Arabic ones match inside longer words too. There is no case flag, so the text must already be in
 * lower case.
 */
export const MEALS = /(?<!\p{L})(?:eat|ate|drink)(?!\p{L})|اكل|شرب/u;

/**
 * A single week is settled first, even when days equals before. Without one, 3 days against a
 * usual 3 only states the fact, while 4 against 3 proposes daysPerWeek: 4. The range of days is
 * not checked here.
 */
export function daysFinding(days: number, oneWeek: 'this' | 'next' | null, before: number): Finding {
  const shown = countedText(days, 'days');
  if (oneWeek) {
    const usual = countedText(before, 'days');
    const thisWeek = {
      ar: `الأسبوع ده: اتمرن ${shown.ar} وقت ما يناسبك. اليوم اللي يفوتك مش بيبوّظ الخطة، ومش هتبدأ من الصفر. عدد أيامك المعتاد (${usual.ar}) زي ما هو.`,
      en: `This week: train on any ${shown.en}. A skipped day doesn't break the plan, and you don't start from zero; your plan keeps its usual ${usual.en} a week.`,
    };
    const nextWeek = {
      ar: `الأسبوع الجاي: اتمرن ${shown.ar}، زي ما يناسبك. عدد أيامك المعتاد (${usual.ar}) زي ما هو.`,
      en: `Next week: train on any ${shown.en}. Your plan keeps its usual ${usual.en} a week.`,
    };
    return { isAboutSession: true, lines: [oneWeek === 'next' ? nextWeek : thisWeek] };
  }
  if (days === before) {
    return {
      isAboutSession: true,
      lines: [
        {
          ar: `برنامجك أصلاً ${shown.ar} في الأسبوع.`,
          en: `Your program is already set to ${shown.en} a week.`,
        },
      ],
    };
  }
  return {
    patch: { daysPerWeek: days },
    lines: [
      {
        ar: `بعد ما توافق هتتمرن ${shown.ar} في الأسبوع، والبرنامج هيوزّع المجموعات على الأيام دي.`,
        en: `Once you confirm, you'll train ${shown.en} a week; the program spreads your sets over those days.`,
      },
    ],
  };
}

/**
 * The minutes go into hints and not into a patch, so the default length stays. The limits above
 * are not applied: 10 minutes pass here, but allWorkoutsLast(10) gives undefined.
 */
export function nextWorkoutLasts(minutes: number, day: Message['day']): Finding {
  const whose = whoseWorkout(day);
  return {
    hints: { todayDurationMinutes: minutes },
    isAboutSession: true,
    lines: [
      {
        ar: `${whose.ar}: ${countMessage('minutes', minutes, 'ar-EG')} بالتسخين؛ باقي تمارينك بمدتها المعتادة.`,
        en: `${whose.en} workout: ${countMessage('minutes', minutes, 'en')} with the warm-up; your other workouts are as long as usual.`,
      },
    ],
  };
}

export function allWorkoutsLast(minutes: number): Finding | undefined {
  // Both limits are included: 15 and 120 are accepted, 14 and 121 are not.
  if (minutes < SHORTEST_DEFAULT || minutes > LONGEST_DEFAULT) return undefined;
  return {
    patch: { durationMinutes: minutes },
    lines: [
      {
        ar: `مدة كل تمرين هتبقى ${countMessage('minutes', minutes, 'ar-EG')} بعد موافقتك.`,
        en: `Your workouts will take ${countMessage('minutes', minutes, 'en')} once you confirm.`,
      },
    ],
  };
}

export const ONE_DAY_OFF: LocalizedText = {
  ar: 'بالكتير ٦ أيام: لازم يوم راحة واحد على الأقل في الأسبوع.',
  en: 'The maximum is 6 days; keep at least one rest day a week.',
};
