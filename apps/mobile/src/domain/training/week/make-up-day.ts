import { MAX_MAKE_UP_DAYS, nextWeekStart, type TrainingProfile, weekStartOf } from '@velmo/contracts';
import type { MissedWorkoutRecovery } from '@velmo/training-engine';

/**
 * Plans one more day of training, be it one to which a workout moves from a day off. One that is over is forgotten, unless it
 * tells where a workout of its week went.
 */
export function withMakeUpDay(
  profile: TrainingProfile,
  day: string,
  today: string,
  isMove = false,
): TrainingProfile {
  const { makeUpDays = [], restDays = [], movedDays = [] } = profile;
  const restedWeeks = new Set(restDays.map((rested) => weekStartOf(rested, profile)));
  const others = makeUpDays.filter(
    (other) => other !== day && (other >= today || restedWeeks.has(weekStartOf(other, profile))),
  );
  const changed = {
    ...profile,
    makeUpDays: [...others, day].sort().slice(-MAX_MAKE_UP_DAYS),
    ...(isMove && { movedDays: [...new Set([...movedDays, day])].sort().slice(-MAX_MAKE_UP_DAYS) }),
  };
  // It may have been asked off before.
  return restDays.includes(day)
    ? { ...changed, restDays: restDays.filter((other) => other !== day) }
    : changed;
}

/** How a week's missed workouts can be made up: the days added for it, and one more while more were missed. */
export function makeUpOffer(
  { missedDays, remainingDays, makeUpDay, weekStart }: MissedWorkoutRecovery,
  { makeUpDays = [], ...weeks }: Pick<TrainingProfile, 'makeUpDays' | 'weekStarts'>,
): { readonly added: readonly string[]; readonly offered: string | null } {
  const isAdded = (day: string) => makeUpDays.includes(day);
  const added = remainingDays.filter((day) => isAdded(day) && day < nextWeekStart(weekStart, weeks));
  const missed = missedDays.filter((day) => !isAdded(day));
  return { added, offered: added.length < missed.length ? makeUpDay : null };
}
