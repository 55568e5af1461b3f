import { dayOrUtcDay, type LocalizedText, weekdayOf } from '@velmo/contracts';
import { ANY_WEEKDAY, daysIn, USUAL_WEEKEND } from '../actions/weekday-requests';
import { WEEKENDS } from '../actions/wished-week';
import type { Message } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { limitsIn } from './limits';

/**
 * When something is wished for, where that isn't the next workout alone: "tomorrow", "later" (next week, from Sunday),
 * "forSomeTime" (this week, for a month) or "onSomeDays" (at weekends, every Thursday).
 */
export type WhenMeant = 'tomorrow' | 'later' | 'forSomeTime' | 'onSomeDays';

export function whenMeant({ text, day, span, now, profile, context }: Message): WhenMeant | undefined {
  const today = weekdayOf(dayOrUtcDay(now, profile.timezone));
  const named = limitsIn(text).flatMap((limit) =>
    limit.kind !== 'days'
      ? []
      : ANY_WEEKDAY.test(limit.text)
        ? daysIn(limit.text)
        : WEEKENDS.test(limit.text)
          ? (context.weekend ?? USUAL_WEEKEND)
          : [],
  );
  // "On Thursday", said on a Thursday.
  const isToday = day === 'today' || (named.length === 1 && named[0] === today && !EACH.test(text));
  if (isToday) return undefined;
  if (named.length > 0) return 'onSomeDays';
  if (COMING_WEEKEND.test(text)) return 'later';
  // "From tomorrow" is for more than one day.
  if (span && span.first > 0) return 'later';
  if (day === 'tomorrow') return 'tomorrow';
  return span?.end === undefined || span.end === 1 ? undefined : 'forSomeTime';
}
const COMING_WEEKEND =
  /(?<!\p{L})(?:this|next|the coming) weekend(?!\p{L})|(?:ويك ?اند|ويكند) (?:ده|دا|هذا|(?:ال)?جاي|(?:ال)?قادم)(?!\p{L})/u;
const EACH = /(?<!\p{L})(?:every|each|always|\p{L}+days|كل|دايما)(?!\p{L})/u;

/** How one workout shall be, which he sees to on its day. */
const OF_A_WORKOUT =
  /^(?:nomuscletoday|lessmuscle|tired|energetic|sleepless|crowded|allhard|hard|lightload|lighterweek|sore)(?!\w)/;

/** "Lighter on Thursdays" wishes for a lighter workout, and for no other days of training. */
export function wishesForOneWorkout(text: string): boolean {
  const rest = limitsIn(text)
    .reduce((left, limit) => (limit.kind === 'days' ? left.replace(limit.text, ' ') : left), text)
    .trim();
  const { wish, score } = likeliestWish(rest === '' ? text : rest);
  return OF_A_WORKOUT.test(wish) && score >= LEAST_PLAIN && !ANY_WEEKDAY.test(rest);
}
const LEAST_PLAIN = -0.3;

export const ON_ITS_OWN_DAY: LocalizedText = {
  ar: 'بظبط كل تمرين في يومه. لما ييجي وقته، قولّي عايز إيه.',
  en: 'I adjust each workout on the day itself. When that day comes, tell me what you want.',
};
