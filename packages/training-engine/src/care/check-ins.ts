import { type CareCheckIn, localeOrder, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { trainingLocalDay } from '../basics/days';
import { DAY_MS } from '../basics/numbers';
import { CARE_EASE_PAIN, CARE_FLARE_RISE, CARE_STOP_PAIN } from './care-thresholds';

/** A check-in whose session was rated at its end too. */
export type CompletedCheckIn = CareCheckIn & { readonly painAfter: number };

type CheckIns = readonly CareCheckIn[] | undefined;

/** The sessions that were done and rated, by time. */
export const completedCareSessions = (checkIns: CheckIns): CompletedCheckIn[] =>
  painReports(checkIns).filter((checkIn): checkIn is CompletedCheckIn => checkIn.painAfter !== null);

/** Every rating of resting pain, by time, also when no session followed; a warning sign comes without one. */
export const painReports = (checkIns: CheckIns = []): CareCheckIn[] =>
  checkIns.filter(({ redFlag }) => redFlag === false).sort((a, b) => localeOrder(a.atUtc, b.atUtc));

/** Whether there was no session for the pain before it. */
export const wasCalledOff = ({ painBefore, painAfter }: CareCheckIn): boolean =>
  painAfter === null && painBefore >= CARE_STOP_PAIN;

/** Whether the session was too much. */
export const isFlare = ({
  painBefore,
  painAfter,
}: Pick<CompletedCheckIn, 'painBefore' | 'painAfter'>): boolean =>
  painAfter >= CARE_EASE_PAIN || painAfter - painBefore >= CARE_FLARE_RISE;

/** Whether the user's day already had a care session: a check-in, or a finished care drill. */
export function careDoneToday({
  now,
  timezone,
  checkIns = [],
  events,
  userId,
  catalog = EXERCISES,
}: {
  readonly now: string;
  readonly timezone: string;
  readonly checkIns?: CheckIns;
  readonly events: readonly SetEvent[];
  readonly userId: string;
  readonly catalog?: readonly ExerciseRecord[];
}): boolean {
  const today = trainingLocalDay(now, timezone);
  // The calendar is asked only about moments near enough.
  const isToday = (atUtc: string) =>
    Math.abs(Date.parse(atUtc) - Date.parse(now)) < 2 * DAY_MS && trainingLocalDay(atUtc, timezone) === today;
  const exercises = firstById(catalog);
  return (
    checkIns.some(({ atUtc }) => Date.parse(atUtc) <= Date.parse(now) && isToday(atUtc)) ||
    events.some(
      (event) =>
        event.userId === userId &&
        event.completion === 'completed' &&
        !event.deletedAtUtc &&
        exercises.get(event.exerciseId)?.modality === 'rehab' &&
        isToday(event.occurredAtUtc),
    )
  );
}
