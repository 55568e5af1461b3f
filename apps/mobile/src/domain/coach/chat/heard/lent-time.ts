import { dayOrUtcDay, onceEach } from '@velmo/contracts';
import { wantsAnswer } from '../questions';
import type { Message } from '../reading';
import { hasOwnTime, sessionDayIn } from '../session-day';
import { spanIn } from '../spans';
import { likeliestWish } from '../wishes/likeliest-wish';
import { ASKS } from './asks';
import { type Part, partsOf } from './parts';

/** What is told or asked of a time, and what the time itself is wished for. */
const KEEPS_ITS_TIME =
  /^(?:talk|number|place|newplan|dayoff|missed|nextworkout|week|lighterweek|vegetarian|\w*notices|quietnight|\w*reminder(?:at)?)(?!\w)/;
/** How one is today is no end of what one wants to become. */
const OF_TODAY =
  /^(?:tired|energetic|sleepless|sore|minutes|hurry|moretime|crowded|muscletoday|nomuscletoday)(?!\w)/;
const HOW_HARD = /^(?:lighterweek|hard|allhard|lightload)$/;
const TO_BECOME = /^(?:grow|lose|gain|size|strength|endurance|tone|maintain|lighterweek)(?!\w)/;

const LASTS = new RegExp(`${TO_BECOME.source}|^(?:weekdays|days|sets)$`);
/** So far from all that he knows, a text tells of nothing that a workout depends on. */
const FAR_FROM_ALL = -0.6;

const OF_KIT = /^(?:nokit|onlykit|havekit|athome)$/;
const IS_BUSY =
  /(?<!\p{L})(?:exams?|finals|midterms|deadlines?|busy|slammed|eid|guests|kids|مضغوط\p{L}*|(?:ال)?(?:امتحان|اختبار|مذاكر)\p{L}*|مشغول\p{L}*|مزنوق\p{L}*|ضغط شغل|(?:ال)?عيد(?! ميلاد)|ضيوف|مشروع)(?!\p{L})/u;
const IS_FREE = /(?<!\p{L})(?:off work|holidays?|vacation|اجاز\p{L}*|عطل\p{L}*)(?!\p{L})/u;

/** "Exams next week": what is wished beside it holds for that time. */
export const tellsOfBusyTime = (text: string): boolean => IS_BUSY.test(text) && A_TIME.test(text);
const A_TIME = /(?<!\p{L})(?:weeks?|days|month|(?:ال|هال)?(?:اسبوع|اسبوعين|اسابيع|ايام|شهر))(?!\p{L})/u;

/** Whether the day or the weeks that another part of a message names hold for this part too: "this week no squats, and no lunges". */
export function isOfSameTime(whole: Message, text: string): boolean {
  if (hasOwnTime(text)) return false;
  const holder = holderOfTime(whole);
  if (!holder || holder.text.includes(text) || text.includes(holder.text)) return true;
  const { wish } = likeliestWish(holder.text);
  // "I have a headache today, take it easy."
  if (
    sessionDayIn(holder.text) === 'today' &&
    /^talk(?!:ask)/.test(wish) &&
    HOW_HARD.test(likeliestWish(text).wish)
  )
    return true;
  // "Away until Friday, the hotel has a small gym", "off work this week, I can train 5 days".
  const own = likeliestWish(text).wish;
  if (wish === 'dayoff' && (OF_KIT.test(own) || (own === 'days' && IS_FREE.test(holder.text)))) return true;
  // "Exams next week, I want short workouts."
  if (IS_BUSY.test(holder.text) && ASKS.test(text) && lasts(holder, whole)) return true;
  // "The app is slow today, I want a bigger chest."
  if (LASTS.test(own) && likeliestWish(holder.text).score < FAR_FROM_ALL && !IS_BUSY.test(holder.text))
    return false;
  if (KEEPS_ITS_TIME.test(wish) || wantsAnswer(holder.text)) return false;
  // "Arms today, and only abs" asks for both today.
  if (wish === 'muscletoday' && !ASKS.test(text)) return true;
  return !(OF_TODAY.test(wish) && TO_BECOME.test(likeliestWish(text).wish));
}

/** The part that names the day or the weeks. */
const holderOfTime = onceEach(
  (whole: Message): Part | null => partsOf(whole.text).find((part) => namesTime(part, whole)) ?? null,
);

const namesTime = (part: Part, whole: Message): boolean =>
  sessionDayIn(part.text) !== null || lasts(part, whole);

const lasts = ({ text }: Part, { now, profile }: Message): boolean =>
  spanIn(text, dayOrUtcDay(now, profile.timezone), profile) !== undefined;
