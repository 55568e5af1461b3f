/*
 * Answers messages about a missed workout, a return to training, making up a workout on a named
 * day, and another style for one day. afterMissed weighs what missedWorkoutRecovery reports
 * against signs of a longer absence in the text, and picks the lines from both. readMakeUp and
 * readDayStyle return undefined when the message is not theirs. The makeUpDay and todayStyle hints
 * carry the decision beside the words, so hint and line must name the same thing. The fixed texts
 * at the end serve this code and, being exported in part, other readers.
 */
import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { isPlanned, missedWorkoutRecovery, WEEKDAY_TEXT } from '@velmo/training-engine';
import { styleCard } from '../../../training/style/style-cards';

import { datesOf, daysNamedIn } from '../heard/day-ways';
import { anyOf } from '../phrases';
import type { Finding, Message, Reader } from '../reading';
import { whoseWorkout } from '../session-day';
import { interpretTodayStyle } from '../settings/style-request';
import { parseWeeks } from '../time-words';

/** Who has missed a meal has missed no workout. */
export const MISSED_MEALS =
  /(?:فات\p{L}*|فوت\p{L}*|missed|skipped) (?:\p{L}+ )?(?:ال)?(?:فطار|فطور|غدا|عشا|وجب|اكل|breakfast|lunch|dinner|meals?)\p{L}*|(?:ال)?وجب\p{L}* (?:اللي|التي) فات\p{L}*/u;

/** Nothing starts over, and a free day may make up for the one that was missed. */
export function afterMissed({ text, profile, now, context: { events = [], sessions } }: Message): Finding {
  const { makeUpDay, message, missedDays, missedYesterday } = missedWorkoutRecovery({
    profile,
    events,
    sessions,
    now,
  });
  // The week that merely says when is cut out first, or "this week" could be read as a length of
  // absence.
  const weeks = parseWeeks(text.replace(THAT_WEEK, ' '));
  // Any one sign of a real absence is enough. Number(undefined) is NaN, so a message without weeks
  // fails the comparison, and exactly one week fails it too.
  const isBack =
    COMES_BACK.test(text) ||
    YEARS_AWAY.test(text) ||
    Number(weeks) > 1 ||
    A_WEEK_OR_MORE.test(text) ||
    WAS_ILL.test(text);
  // Weaker signs, a single week or a word of returning, count only if the plan shows no missed
  // day. With missed days, those explain the message better.
  const isBackAfterWeeks =
    isBack || (missedDays.length === 0 && (weeks !== undefined || RETURNED.test(text)));
  // One more day makes up for no holiday, and is too much after an illness.
  const extraDay = !isBack && makeUpDay !== null && extraDayLine(makeUpDay);
  // The order of the cases decides: an extra day first, then a return, then missed days, then
  // reassurance. The hint is null for whoever is back, which matches extraDay being false then, so
  // no day is proposed without its line.
  return {
    hints: { makeUpDay: isBack ? null : makeUpDay },
    lines: extraDay
      ? [message, extraDay]
      : isBackAfterWeeks
        ? [BACK_AFTER_WEEKS]
        : missedDays.length > 0
          ? [message]
          : missedYesterday || (MISSED.test(text) && !ASKS_WHETHER.test(text))
            ? [NOTHING_LOST]
            : [message, NOTHING_LOST],
    isAboutSession: true,
  };
}

/**
 * Says that the day is added after the user confirms and for this week only, so callers should
 * pass it with a makeUpDay hint and not after the change is made.
 */
export function extraDayLine(day: string): LocalizedText {
  const { ar, en } = WEEKDAY_TEXT[weekdayOf(day)] ?? { ar: '', en: '' };
  return {
    ar: `هنضيف ${ar} يوم تعويض للأسبوع ده بس، بعد موافقتك.`,
    en: `Once you confirm, I'll add ${en} as a catch-up day, for this week only.`,
  };
}

/** "I missed yesterday's workout. Can I do it today?": the day that is named, not the one that would suit best. */
export const readMakeUp: Reader = ({ text, profile, now }) => {
  // A missed meal or no missed workout leaves missed undefined, and the loop below then runs over
  // an empty list.
  const [missed] = (!MISSED_MEALS.test(text) && MISSED.exec(text)) || [];
  const [, does = '', after = ''] = MADE_UP.exec(text) ?? [];
  // after begins with a space, so the split yields an empty first item, which slice drops: " on
  // friday" becomes "on", "friday".
  const words = after.split(' ').slice(1);
  const today = dayOrUtcDay(now, profile.timezone);
  // Tries ever longer beginnings of the words until one names a day: "on", then "on friday". The
  // shortest that works is used, so words after the day stay in remaining.
  for (const place of missed === undefined ? [] : words.keys()) {
    const named = words.slice(0, place + 1).join(' ');
    const [day] = datesOf(daysNamedIn(named), today);
    // The workout can't be made up in the past, so an earlier date moves on to the next longer
    // phrase. The comparison is between strings and relies on year-first dates.
    if (day === undefined || day < today) continue;
    // Both phrases are removed as they stood: named starts with the first word after does, so the
    // two joined by a space are a literal piece of the text. The fallback for missed is never used
    // inside the loop.
    const remaining = text.replace(missed ?? '', ' ').replace(`${does} ${named}`, ' ');
    // A day that already has training gets no makeUpDay hint, because the workout continues there;
    // a free day gets the hint and its line.
    return isPlanned(day, profile)
      ? { remaining, lines: [trainsThen(day)], isAboutSession: true }
      : { remaining, hints: { makeUpDay: day }, lines: [extraDayLine(day)], isAboutSession: true };
  }
  return undefined;
};
function trainsThen(day: string): LocalizedText {
  const { ar, en } = WEEKDAY_TEXT[weekdayOf(day)] ?? { ar: '', en: '' };
  return {
    ar: `يوم ${ar} فيه تمرين أصلاً، وهتكمّل فيه من مكانك.`,
    en: `You already train on ${en}, and you'll continue there from where you stopped.`,
  };
}
/**
 * A weekday is enough in English: "skipped monday" fits without the word workout. It has no g
 * flag, so test and exec start from the beginning on each message.
 */
const MISSED = anyOf(
  /(?<!\p{L})(?:missed|skipped) (?:\p{L}+ ){0,3}?(?:workout|session|training|gym|yesterdays?|\p{L}+days?)(?: workout| session| training)?(?!\p{L})/u,
  /(?<!\p{L})(?:فات(?:ني|ت)?|فوت|ضيعت|راحت? علي) (?:\p{L}+ ){0,2}?(?:ال)?تمرين\p{L}*|(?<!\p{L})(?:ال)?تمرين (?:اللي |الي |الذي )(?:فات\p{L}*|راح علي)/u,
);
/** Who tells of one needn't hear that there was none: it may be made up for already. */
const ASKS_WHETHER = /(?<!\p{L})(?:did i|have i|how many|هل|كام|كم)(?!\p{L})/u;
/** The words for doing it, and those in which its day may stand. */
const MADE_UP =
  /(?<!\p{L})(make (?:it|that|this) up|make up for (?:it|that)|catch up|(?:do|have) (?:it|that)|move|shift|push|put|(?:[انهح]{1,2}(?:عوض|عمل|رحل|خلي)|[انهح]{0,2}نقل)(?:ه|ها|و|يه|يها)?)((?: [\p{L}']+){1,6})/u;

/** From a holiday, or to training. */
export const COMES_BACK =
  /(?:back|return(?:ing|ed)?) (?:\p{L}+ ){0,3}(?:after|from)(?!\p{L})|(?:get|go|come|getting|going|coming) back (?:in)?to|(?<!\p{L})(?:[انهح]?رجع|اعود) (?:ا?تمرن|العب|لل?تمرين|لل?تدريب|للجيم|للنادي)|(?<!\p{L})(?:رجعت|راجعه?|عدت) من (?:ال)?(?:اجازه|سفر|عطله|مصيف|عمره|حج|مرض)/u;
/** "Missed two workouts this week" tells when, not how long. */
const THAT_WEEK =
  /(?<!\p{L})(?:this|last) week(?!\p{L})|(?<!\p{L})(?:ال|هال|هذا ال)اسبوع(?: (?:ده|دا|هذا|اللي فات|الماضي))?(?!\p{L})/gu;
/** "I haven't trained in years": this week's workouts are none of it. */
const YEARS_AWAY = /(?<!\p{L})(?:years?|ages|decades?|سنين|سنوات|سنه|زمان)(?!\p{L})/u;
/**
 * Takes 7, 8, 9 or a two-digit number: "10 days" counts as an absence and "3 days" does not.
 */
const A_WEEK_OR_MORE = /(?<!\p{N})(?:[7-9]|\p{N}{2}) (?:days|ايام|يوم)(?!\p{L})/u;
/**
 * An illness makes isBack true, which rules out the extra day. In English a cold needs its
 * article, "a cold" or "a bad cold", so cold weather is not taken for one.
 */
const WAS_ILL =
  /(?<!\p{L})(?:sick|ill|illness|flu|covid|corona|fever|a (?:bad |nasty )?cold|surgery|hospital|و?(?:ال|ب|بال)?(?:مريضه?|مرضت|مرض|عيانه?|عييت|انفلونزا|كورونا|زكام|سخونيه|حمي|عمليه|مستشفي)|(?:دور|نزله) برد)(?!\p{L})/u;
/**
 * Looser than COMES_BACK, with words such as "months off", and therefore consulted only when
 * missedDays is empty.
 */
const RETURNED =
  /(?:back|return(?:ing|ed)?) (?:\p{L}+ ){0,3}(?:after|from)|(?:get|go|come|getting|going|coming) back (?:in)?to|(?<!\p{L})[انهح]?رجع (?:اتمرن|العب|للتمرين|التمرين|للجيم)|العوده (?:الي|ل)|(?:months|years?) off|انقطاع|(?<!\p{L})(?:راجع|رجعت|عدت|عايد|منقطع|انقطعت|غبت|بقالي|صارلي)/u;

/** "CrossFit today": for this once. */
export const readDayStyle: Reader = ({ text, profile, day }) => {
  // The profile goes in with the text, and no style found means the message is left to other
  // readers.
  const todayStyle = interpretTodayStyle(text, profile);
  if (!todayStyle) return undefined;
  const { ar, en } = styleCard(todayStyle);
  const whose = whoseWorkout(day);
  // The style travels as a hint for one day, and the line promises that the program keeps its own,
  // so whoever applies the hint must not store it as the program's style.
  return {
    hints: { todayStyle },
    lines: [
      {
        ar: `${whose.ar} هيبقى ${ar}، للمرة دي بس؛ أسلوب برنامجك زي ما هو.`,
        en: `${whose.en} workout: ${en}, just this once; your program's style stays the same.`,
      },
    ],
    isAboutSession: true,
  };
};

/**
 * Given alone by afterMissed, in place of the recovery message, since single missed days no longer
 * matter after a long absence.
 */
export const BACK_AFTER_WEEKS: LocalizedText = {
  ar: 'ارجع عادي، مش هتبدأ من الصفر. لو بقالك كتير غايب، الأوزان بتبدأ أخف وتزيد مع كل تمرين تسجّله.',
  en: "Just come back: you won't be starting from zero. After a long break your weights start lighter and go up with every workout you log.",
};
/**
 * States that sets become fewer and lighter while key lifts stay, so it fits only where the
 * session is really changed that way. LOW_ENERGY makes a similar promise.
 */
export const SORE: LocalizedText = {
  ar: 'العضلات المتكسّرة هتاخد مجموعات أقل وأخف النهارده، من غير ما نشيل تمارينها الأساسية.',
  en: 'Sore muscles get fewer, lighter sets today; their key lifts stay in the plan.',
};
/**
 * Unlike LOW_ENERGY, this promises no fewer sets: the advice is one rep less on heavy lifts, which
 * the user does alone.
 */
export const BAD_NIGHT: LocalizedText = {
  ar: 'ليلة نوم وحشة لوحدها مش سبب إننا نلغي التمرين. بس في التمارين التقيلة وقّف قبل المعتاد بعدّة واحدة.',
  en: 'One bad night is no reason to skip training. On heavy lifts, just stop one rep earlier than usual.',
};
export const SLEEP_BETTER: LocalizedText = {
  ar: 'جرّب ميعاد نوم ثابت، وبلاش قهوة من بعد الضهر ولا موبايل في السرير. لو نومك كده من كام أسبوع، اسأل دكتور.',
  en: 'Try a fixed bedtime, no coffee in the afternoon and no phone in bed. If it has been like this for weeks, ask a doctor.',
};
export const LOW_ENERGY: LocalizedText = {
  ar: 'النهارده مجموعاتك أقل. وقّف كل مجموعة قبل المعتاد بعدّة واحدة.',
  en: 'You do fewer sets today. Stop each one a rep earlier than usual.',
};
/**
 * Speaks to somebody about to stop for a while, where BACK_AFTER_WEEKS speaks to somebody
 * returning. Both promise lighter weights after a long break and should change together.
 */
export const LONG_BREAK: LocalizedText = {
  ar: 'خد راحتك، مش هتبدأ من الصفر. لو غبت كتير، الأوزان بتبدأ أخف وتزيد مع كل تمرين تسجّله.',
  en: "Take the break you need: you won't start from zero. After a long break your weights start lighter and grow with every workout you log.",
};
/**
 * Stands alone for a single miss, and follows the recovery message when nothing else in
 * afterMissed applies.
 */
export const NOTHING_LOST: LocalizedText = {
  ar: 'مفيش مشكلة، اليوم اللي يفوتك مش بيبوّظ الخطة: تمرينك الجاي بيكمّل من مكان ما وقفت.',
  en: "No problem: a skipped day doesn't break the plan. Your next workout continues from where you stopped.",
};
