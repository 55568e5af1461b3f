/*
 * Recognises a message that says no more than that the gym is closed on one weekday, and answers
 * from the weekdays the user trains on. The day is looked up among them: a rest day needs no
 * change, a training day gets the next free day as an example, and a week without a free day gets
 * a workout at home.
 */
import type { LocalizedText } from '@velmo/contracts';
import { asWritten, WEEKDAY_TEXT } from '@velmo/training-engine';
import { filledText } from '../lines/filled-text';
import { ANY_WEEKDAY, daysIn, WEEKDAYS } from './actions/weekday-requests';

const WHAT_THEN =
  "(?:(?:ا?عمل|اسوي|اتصرف) (?:ايه|اي|ازاي)|(?:ايه|وش|شو) (?:العمل|الحل|اسوي|اعمل)|what (?:if|then|now|(?:should|do|can) i do(?: if)?)|what'?s the plan if)";
/** The whole message: whoever says more wants more than to know what then. */
const CLOSED = new RegExp(
  `^(?:${WHAT_THEN} )?(?:(?:لو|اذا|if) )?(?:(?:the|my) gym (?:is |will be )?(?:closed|closes|shut|shuts)|(?:ال)?(?:جيم|نادي|صاله) (?:[بهيت]{0,2}(?:قفل|سكر)|(?:هيكون |يكون )?(?:قافل|مقفول|مسكر|مغلق)ه?)) (?:(?:on|يوم|في) )*(?:${ANY_WEEKDAY.source})(?:[,،]? ${WHAT_THEN})?[ ?؟.!]*$`,
  'u',
);

/** What somebody can do whose gym is closed on a day of the week. */
export function onClosedGym(folded: string, scheduled: readonly number[]): LocalizedText | undefined {
  // A second weekday makes the message unclear, so it gets no answer. Sunday is 0, which is why
  // the day is compared with undefined and not just tested.
  const [day, ...others] = CLOSED.test(folded) ? daysIn(folded) : [];
  if (day === undefined || others.length > 0) return undefined;
  // Looks forward from the closed day itself and wraps after Saturday. With workouts on 0, 2 and
  // 4, a closed 0 gives 1, while a closed 1 is free already and gives itself.
  const free = WEEKDAYS.map((_, ahead) => (day + ahead) % 7).find((each) => !scheduled.includes(each));
  const values = {
    day: WEEKDAY_TEXT[day] ?? asWritten(''),
    free: WEEKDAY_TEXT[free ?? day] ?? asWritten(''),
  };
  if (free === day) return filledText(FREE_THEN, values);
  return filledText(free === undefined ? AT_HOME : MOVE_IT, values);
}

const FREE_THEN: LocalizedText = {
  ar: 'مفيش مشكلة: {day} يوم راحة في خطتك.',
  en: 'No problem: {day} is a rest day in your plan.',
};
const MOVE_IT: LocalizedText = {
  ar: 'ننقل التمرين ليوم تاني. قولّي مثلاً: «انقل تمرين {day} ليوم {free}».',
  en: 'We can move the workout to another day. Tell me, for example: “Move my {day} workout to {free}”.',
};
const AT_HOME: LocalizedText = {
  ar: 'اتمرن يومها في البيت. قولّي ساعتها، وهجهّزلك تمرين من غير أجهزة.',
  en: "Train at home that day. Tell me then, and I'll make you a workout without machines.",
};
