/*
 * Holds the sentences that put a learned preference to the user, in Arabic and English. Those
 * about one exercise are functions of its name and, where it is mentioned, of how often something
 * showed; `timesIn` first puts that number into words that fit the language. The tempo texts
 * concern no single exercise and are fixed. The code that makes the suggestions picks most texts
 * by the suggestion's kind, so the keys have to match those kinds.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { favouriteText } from './exercise-affinity';

type Text = (name: LocalizedText, count: number) => LocalizedText;

/**
 * Arabic changes the word with the number: 2 gives «مرتين», 3 gives «٣ مرات».
 */
const timesIn = {
  ar: (count: number): string => countMessage('times', count, 'ar-EG'),
  en: (count: number): string => countMessage('times', count, 'en'),
};

/** By what was found out about an exercise, with how many times that showed. */
export const LEARNED_TEXTS = {
  avoid: ({ ar, en }, count) => ({
    ar: `قلت ${timesIn.ar(count)} إن تمرين ${ar} مش مريح. نبطّل نحطه في برنامجك؟ لو بيوجعك، سجّل الألم في «جسمك عامل إيه؟».`,
    en: `${en} felt uncomfortable ${timesIn.en(count)}. Shall we leave it out? If it hurts, log the pain under “How do you feel?”.`,
  }),
  // The four weeks named here belong to the action `avoidFourWeeks`; the two must change together.
  rotateOut: ({ ar, en }, count) => ({
    ar: `تمرين ${ar} طلع ممل ${timesIn.ar(count)}. نريّحك منه ٤ أسابيع ونجيب بديل لنفس العضلة؟`,
    en: `${en}: you found it boring ${timesIn.en(count)}. Shall we replace it for 4 weeks with another exercise for the same muscle?`,
  }),
  // Goes with the action `none`, so it tells the user what to tap instead of asking for a yes.
  easierVersion: ({ ar, en }, count) => ({
    ar: `تمرين ${ar} كان صعب ${timesIn.ar(count)}، فثبّتنا الوزن. لو لسه صعب، اختار «بدّل ← صعب عليّا» المرة الجاية وهنجيب نسخة أسهل.`,
    en: `${en} was too hard ${timesIn.en(count)}, so its weight stays the same. Still too hard? In the next workout, tap “Swap → Too hard” for an easier version.`,
  }),
  progressFaster: ({ ar, en }, count) => ({
    ar: `تمرين ${ar} كان سهل ${timesIn.ar(count)}. هنزوّد الوزن بعد المجموعات السهلة، وسجّل كام عدّة كنت لسه تقدر عليها عشان الزيادة تبقى مظبوطة.`,
    en: `${en} was too easy ${timesIn.en(count)}. The weight goes up after easy sets; log how many more reps you could have done, so that we add the right weight.`,
  }),
  favorite: favouriteText,
  // Also shown for the kind `rotateOut`, when workouts rather than answers led to it. `satisfies`
  // keeps the signature without a count, so it can be called with the name alone.
  skipped: ({ ar, en }) => ({
    ar: `بتتخطى تمرين ${ar} كتير. نريّحك منه ٤ أسابيع ونجيب بديل لنفس العضلة؟`,
    en: `You often skip this one: ${en}. For the next 4 weeks, shall we use another exercise for the same muscle?`,
  }),
} as const satisfies Readonly<Record<string, Text>>;

export const TEMPO_TEXTS = {
  tempoEase: {
    ar: 'كتير بتنزل أسرع من المطلوب. نرجّع سرعة العدّة للعادي (نزول في ثانيتين)؟',
    en: 'On the way down, you often go faster than planned. Shall we switch back to the normal speed (2 seconds down)?',
  },
  tempoCue: {
    ar: 'انت بتستعجل في العدّات. عِدّ ثواني النزول بصوت عالي، ولو مش قادر تتحكم، خفّف الوزن شوية.',
    en: "You're rushing your reps. Count the seconds out loud as you lower the weight; if you can't control it, use a little less weight.",
  },
} as const satisfies Readonly<Record<string, LocalizedText>>;
