import type { DailyNudge } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isBodySpared, type ToldPregnancy } from '../person/body/pregnancy';
import { weeklyQuest } from '../progress/goals/weekly-quest';
import { isNewHere } from '../training/plans/own-day';
import { isWorkoutLeft, sleepsUntil, trainingToday } from '../training/week/today';
import { currentNudge } from '../training/week/training-week';
import { wasInHurry, wasLastPainful } from './done-today';

type Nudged = Parameters<typeof currentNudge>[0] &
  Parameters<typeof wasLastPainful>[0] &
  Pick<AppState, 'equipment' | 'cloudOwnerId' | 'tourProgress'> &
  ToldPregnancy;

/** What to suggest today beside the plan. A walk is said to bring the week's cardio nearer, so none follows once that is done. */
export function nudgeOfToday(state: Nudged, now: string): DailyNudge | null {
  // Who has no account begins with a workout, whatever the day.
  const begins = state.cloudOwnerId === null && isNewHere(state);
  const nudge = begins || isBodySpared(state) ? null : currentNudge(state, now);
  if (!nudge || isToldToRest(state, now)) return null;
  // Nobody is told of a day of rest beside a workout that waits, or past midnight, right after one.
  const isOfTraining = isWorkoutLeft(state, now) || sleepsUntil(state, now) !== undefined;
  if (nudge.kind !== 'post_lift_walk') return isOfTraining ? null : nudge;
  // After a workout in the night that of the day is still ahead.
  if (!trainingToday(state, now).doneToday || wasInHurry(state)) return null;
  const cardio = weeklyQuest(state, now).items.find(({ id }) => id === 'cardio');
  return cardio && cardio.done < cardio.target ? nudge : null;
}

const isToldToRest = (state: Nudged, now: string): boolean =>
  trainingToday(state, now).doneToday && wasLastPainful(state);
