import { isPlanned } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { trainingToday } from '../training/week/today';
import { wasLastPainful } from './done-today';

/** What opens by itself over the page that the user came for, the first in line first. */
const SELF_OPENING = ['tour', 'usageStats'] as const;
export type SelfOpening = (typeof SELF_OPENING)[number];

/**
 * What may come up by itself now: one at a time, and no other until the app is started again. The questions wait for a
 * start after the first workout in which nobody trains.
 */
export function comesUpNow(
  wanting: ReadonlySet<SelfOpening>,
  shownSinceStart: SelfOpening | undefined,
  mayAsk: boolean,
): SelfOpening | undefined {
  const inLine = SELF_OPENING.filter((each) => wanting.has(each) && (each === 'tour' || mayAsk));
  return shownSinceStart === undefined ? inLine[0] : inLine.find((each) => each === shownSinceStart);
}

/**
 * Whether somebody who opens the app has time for a question: not before their first workout, nor on the way to one, nor
 * after one that hurt.
 */
export function hasTimeForQuestions(state: AppState, now: string): boolean {
  const { today, doneToday, daysSinceLast } = trainingToday(state, now);
  const isFree = doneToday || !isPlanned(today, state.profile);
  return daysSinceLast !== undefined && isFree && !wasLastPainful(state);
}
