import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { musclesIn } from '../body-words';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import type { CoachSettingsDraft } from '../local-result';
import { anyOf, wordOf } from '../phrases';
import { withoutQuestions } from '../questions';
import type { Finding, Found, Message, Reader } from '../reading';
import { whoseWorkout } from '../session-day';
import { minutesIn, type TrainingFrequency, trainingFrequencyIn } from '../time-words';
import { LESS_OF, MORE_OF, ofThese } from '../wish-verbs';
import { A_WORKOUT } from './wanted-muscles';

const MOST_DAYS = 6;
const SHORTEST_DEFAULT = 15;
const LONGEST_DEFAULT = 120;

/** On how many days a week the user trains. */
export const readTrainingDays: Reader = ({ text, profile, day }, { remaining, settings }) => {
  // "I missed 2 workouts this week" counts what is over.
  const asked = withoutMuscleTimes(withoutQuestions(remaining).replace(MISSED_COUNT, ' '));
  const plain =
    day === null ? (plainFrequencyIn(asked, profile) ?? changedFrequencyIn(asked, profile)) : undefined;
  const frequency = trainingFrequencyIn(asked) ?? plain ?? styleFrequencyIn(text, settings);
  if (!frequency) return undefined;
  const days = Math.min(frequency.days, MOST_DAYS);
  const oneWeek = NEXT_WEEK.test(asked) ? 'next' : frequency.thisWeekOnly ? 'this' : null;
  const finding = daysFinding(days, oneWeek, profile.daysPerWeek);
  return frequency.days > MOST_DAYS
    ? { ...finding, lines: [...(finding.lines ?? []), ONE_DAY_OFF] }
    : finding;
};

/** "Chest twice a week" leaves the days as they are, and so does what one eats. */
const withoutMuscleTimes = (text: string): string =>
  TIMES.test(text)
    ? clausesOf(text)
        .filter((clause) => !TIMES.test(clause) || (musclesIn(clause).length === 0 && !MEALS.test(clause)))
        .join(', ')
    : text;
export const MEALS = /(?<!\p{L})(?:eat|ate|drink)(?!\p{L})|اكل|شرب/u;
const TIMES = /twice|times|مرتين|مرات/;

export function daysFinding(days: number, oneWeek: 'this' | 'next' | null, before: number): Finding {
  const shown = countMessage('days', days, 'ar-EG');
  if (oneWeek) {
    const usual = countMessage('days', before, 'ar-EG');
    const thisWeek = {
      ar: `الأسبوع ده: اتمرن ${shown} من أيامك. اليوم اللي هتفوّته مش بيبوّظ الخطة ومفيش حاجة بتتصفّر؛ إعدادك (${usual}) زي ما هو.`,
      en: `This week: train on any ${days} of your days. A skipped day doesn't break the plan and nothing resets; your ${before}-day setting stays.`,
    };
    const nextWeek = {
      ar: `الأسبوع الجاي: اتمرن ${shown} من أيامك. إعدادك (${usual}) زي ما هو.`,
      en: `Next week: train on any ${days} of your days. Your ${before}-day setting stays.`,
    };
    return { isAboutSession: true, lines: [oneWeek === 'next' ? nextWeek : thisWeek] };
  }
  if (days === before) {
    return {
      isAboutSession: true,
      lines: [
        {
          ar: `برنامجك أصلاً ${shown} في الأسبوع.`,
          en: `Your program already uses ${countMessage('days', days, 'en')} a week.`,
        },
      ],
    };
  }
  return {
    patch: { daysPerWeek: days },
    lines: [
      {
        ar: `هتتمرن ${shown} في الأسبوع بعد موافقتك؛ البرنامج هيوزّع المجموعات على الأيام دي.`,
        en: `You'll train ${countMessage('days', days, 'en')} a week after you confirm; the program spreads your sets over those days.`,
      },
    ],
  };
}

/** "عايز أتمرن ٤ أيام": of a week, without saying so. */
function plainFrequencyIn(text: string, { daysPerWeek }: TrainingProfile): TrainingFrequency | undefined {
  if (EVERY_DAY.test(text)) return { days: 7, thisWeekOnly: false };
  // That is 3 days in one week and 4 in the next. Of 4 in every week two would follow each other.
  if (EVERY_OTHER_DAY.test(text)) return { days: daysPerWeek === 4 ? 4 : 3, thisWeekOnly: false };
  const inWeek = DAYS_IN_WEEK.exec(text);
  if (inWeek) return trainingFrequencyIn(`${inWeek[1] ?? 2} days this week`);
  const count = TRAINED_DAYS.exec(text)?.[1] ?? SPLIT_DAYS.exec(text)?.[1] ?? ONLY_DAYS.exec(text)?.[1];
  return count === undefined ? undefined : trainingFrequencyIn(`${count} days a week`);
}

/** "One more day", "يوم أقل": counted from those of now. */
function changedFrequencyIn(text: string, { daysPerWeek }: TrainingProfile): TrainingFrequency | undefined {
  const change = says(text, FEWER_DAYS) ? -1 : says(text, MORE_DAYS) ? 1 : 0;
  const thisWeekOnly = THIS_WEEK.test(text);
  return change === 0 ? undefined : { days: Math.max(1, daysPerWeek + change), thisWeekOnly };
}

/** "Calisthenics 4 days": the days of a style that the message switches to. */
function styleFrequencyIn(
  text: string,
  settings: CoachSettingsDraft | null | undefined,
): TrainingFrequency | undefined {
  const { style, calisthenics, hybridCalisthenics } = settings?.change ?? {};
  if (!style && calisthenics?.mode === undefined && !hybridCalisthenics) return undefined;
  const styled = clausesOf(text)
    .filter((clause) => STYLE_WORDS.test(clause) && !NO_LIFTING.test(clause))
    .join(' ');
  const count = DAY_COUNT.exec(styled)?.[1];
  return trainingFrequencyIn(styled) ?? (count ? trainingFrequencyIn(`${count} days a week`) : undefined);
}

/** How long workouts last: the next one, or all of them. */
export const readDuration: Reader = (message, found) => {
  if (found.usesMinutes || found.switchesStyle || setsDuration(found)) return undefined;
  const isShort = SHORT_TIME.test(found.remaining) && !FOR_WEEKS.test(found.remaining);
  const minutes = minutesIn(found.remaining) ?? (isShort ? SHORT_MINUTES : undefined);
  if (minutes === undefined) return undefined;
  return isShort || isForNextSession(message, found)
    ? nextWorkoutLasts(minutes, message.day)
    : allWorkoutsLast(minutes);
};

export function nextWorkoutLasts(minutes: number, day: Message['day']): Finding {
  const whose = whoseWorkout(day);
  return {
    hints: { todayDurationMinutes: minutes },
    isAboutSession: true,
    lines: [
      {
        ar: `${whose.ar} ${countMessage('minutes', minutes, 'ar-EG')} بس؛ الوقت الافتراضي زي ما هو.`,
        en: `${whose.en} workout: ${countMessage('minutes', minutes, 'en')}; your default stays the same.`,
      },
    ],
  };
}

export function allWorkoutsLast(minutes: number): Finding | undefined {
  if (minutes < SHORTEST_DEFAULT || minutes > LONGEST_DEFAULT) return undefined;
  return {
    patch: { durationMinutes: minutes },
    lines: [
      {
        ar: `الوقت الافتراضي هيبقى ${countMessage('minutes', minutes, 'ar-EG')} بعد موافقتك.`,
        en: `Your default duration becomes ${countMessage('minutes', minutes, 'en')} after you confirm.`,
      },
    ],
  };
}

/** Who has no time for so long won't train at all. */
const FOR_WEEKS = /this (?:week|month)|(?:الاسبوع|الشهر) (?:ده|دا)|هذا (?:الاسبوع|الشهر)/;
/** What "something quick" comes to. */
const SHORT_MINUTES = 30;
const SHORT_TIME = anyOf(
  /(?:short|quick|fast) (?:workout|session|one|training)|something (?:quick|short)|in a (?:hurry|rush)|(?:short|tight) on time|running late/,
  /(?:no|(?:don'?t|do not) have(?: much| a lot of)?) time(?! to (?:cook|eat|shop)| (?:except|but|on|other))(?!s)/,
  /عالسريع|علي السريع|(?:يبقي|يكون|خليه?ا?) قصير|(?:وقتي|الوقت) ضيق|not much time/,
  /(?:تمرين[اه]?|حاجه) (?:قصير|سريع)[ها]?(?! (?:اوي|قوي|جدا))|مستعجل|خلصني بسرعه/,
  /(?:معنديش|مفيش|مافيش|ما ?عندي|ليس لدي|مش لاقيه?) وقت(?! (?:اطبخ|اكل|احضر|للاكل|غير|الا|يوم))/,
);

const setsDuration = ({ actions }: Found): boolean =>
  actions?.actions.some((action) => action.kind === 'schedule' && action.durationMinutes !== null) ?? false;

const isForNextSession = ({ text, isAboutOneSession }: Message, { hints }: Found): boolean =>
  isAboutOneSession ||
  hints.todayEnergy !== null ||
  A_WORKOUT.test(text) ||
  (HAS_TIME.test(text) && !FOR_GOOD.test(text));

const FOR_GOOD = /from now on|always|علي طول|دايما|من هنا ورايح/;

/** Who has so much time speaks of now, not of all workouts to come. */
const HAS_TIME = anyOf(
  /^got (?:about |around |like |only |just )?[0-9]/,
  /(?<!\p{L})(?:i|we|i'?ve|only|just) (?:only |just )?(?:have|got)(?!\p{L})|have (?:only|just)/u,
  wordOf('معايا', 'معاي', 'معي', 'عندي', 'لدي', 'فاضلي', 'فاضيلي', 'قدامي'),
  /(?:م[ا]?عنديش|مفيش|مافيش|مع(?:ا)?يش|ما عندي|ليس لدي|فاضيه?) (?:غير|الا|سوي)/,
  // Who has to leave by then.
  /(?:clos(?:es|ing)|leav(?:e|ing)|(?:have|need|gotta|got) to (?:go|leave|run|be out)) (?:\p{L}+ )?in/u,
  /(?:ماشيه?|همشي|امشي|نازله?|خارجه?|[بهي]?[يت]?قفل|يغلق|ساغادر|اغادر) (?:\p{L}+ )?(?:بعد|كمان|خلال)/u,
  /(?:دقيقه|دقايق|ساعه(?: واحده)?) (?:بس|فقط)|(?<!\p{L})only [0-9]+ ?min|min(?:ute)?s? (?:only|max)|hour (?:only|max|tops)/u,
);

const STYLE_WORDS = anyOf(
  /calisthenics|street workout|crossfit|powerlift|hybrid|weights|gym/,
  /كاليستنكس|كالستنكس|كروس ?فت|باور|هايبرد|حديد|الجيم/,
);
const NO_LIFTING = anyOf(/cardio|mobility|stretch|functional/, /كارديو|مرونه|اطاله|فانكشنال/);
const EVERY_DAY =
  /(?:train|work ?out|lift|go to the gym|[اهن]تمرن) (?:every ?day|daily|كل يوم|يوميا)(?! (?:this|الاسبوع ده))/;
const EVERY_OTHER_DAY =
  /(?:train|work ?out|lift|gym|exercise) every (?:other|second) day|(?:[اهن]تمرن|[اهن]تدرب|[اهن]لعب|التمرين|التدرب) يوم (?:(?:اه|ايوه) )?(?:و ?يوم(?!ين)|بعد يوم)/;
const THIS_WEEK = /this week|الاسبوع (?:ده|دا)|هذا الاسبوع/;
const NEXT_WEEK = /next week|(?:ال)?اسبوع (?:اللي )?(?:ال)?(?:جاي|قادم)/;
/** "الأسبوع ده يومين بس". */
const DAYS_IN_WEEK =
  /(?:this week|next week|الاسبوع (?:ده|دا|الجاي)) (?:\p{L}+ ){0,2}(?:([1-7١-٧])(?= ?(?:days|workouts|times|ايام|مرات|تمارين))|يومين)/u;
const TRAINED_DAYS =
  /(?<!\p{L})(?:train|work ?out|lift|full body|ppl|make it|خليه?ا?|خلي (?:ال)?تمريني?|[اهن]تمرن|التمرين|التدرب|جسم كامل|فو?ل ب[او]?دي|بوش بول لي?ج) (?:only |on |بس )?([1-7١-٧]) ?(?:days|ايام)(?! (?:ago|in a row|straight|off|ورا))/u;
const ONLY_DAYS = /^(?:خليه?ا?م? )?([1-7١-٧]) (?:days|ايام)(?: (?:please|pls|only|بس|كفايه|احسن|لو سمحت))*$/;
const SPLIT_DAYS = /([1-7])[ -]?days? (?:split|program|routine)/;
const DAY_COUNT = /([0-9٠-٩])\s*(?:days?|ايام)/u;

const MISSED_COUNT =
  /(?:missed|skipped|فاتني|فوتت?) (?:[0-9٠-٩]+ )?(?:workouts?|sessions?|days?|تمارين|ايام|تمرينين)/u;

const MORE_DAYS = anyOf(
  ofThese(MORE_OF, 'ايام (?:ال)?(?:تمرين|تدريب|تمارين)'),
  /(?:one more|an? (?:extra|additional)|add an?(?:other)?) (?:training |workout |gym )?day(?! off)/,
  /(?<!\p{L})يوم (?:(?:تمرين|تدريب|جيم) )?(?:كمان|زياده|اضافي)(?!\p{L})|(?:زود|ضيف|اضف|اضافه|زياده)(?:لي|ي|لنا)? يوم(?! راحه)(?!\p{L})/u,
);
const FEWER_DAYS = anyOf(
  ofThese(LESS_OF, 'ايام (?:ال)?(?:تمرين|تدريب|تمارين)'),
  /take (?:away|out|off) (?:a|one) (?:training |workout |gym )?day|(?<!\p{L})[انت]?شيل(?:لي|ي)? يوم(?: (?:تمرين|واحد))?(?= *(?:$|من))/u,
  /(?:one|a) (?:less|fewer) (?:training |workout |gym )?day|(?:drop|cut|remove) (?:a|one) (?:training |workout |gym )?day|(?:one more|another|an extra) (?:rest day|day off)|more (?:rest days|days off)/,
  /(?<!\p{L})يوم (?:(?:تمرين|تدريب|جيم) )?اقل(?!\p{L})|(?:قلل|نقص)(?:لي|ي)? يوم(?!\p{L})|يوم راحه (?:كمان|زياده|اضافي|تاني)|ايام (?:ال)?راحه (?:اكتر|اكثر|زياده)|(?:زود|ضيف|اضف)(?:لي|ي)? يوم راحه/u,
);

export const ONE_DAY_OFF: LocalizedText = {
  ar: 'أقصى حاجة ٦ أيام؛ يوم راحة واحد على الأقل في الأسبوع.',
  en: 'The maximum is 6 days; keep at least one rest day a week.',
};
