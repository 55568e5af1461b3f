import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { joinTexts } from '../reading';
import type { AskedFigure } from './asked-figure';
import { periodIn, periodsToCompare } from './period';
import {
  heaviestIn,
  heaviestLastTime,
  lastTime,
  lastWorkout,
  muscleSetsIn,
  trainingIn,
} from './training-figures';
import { distanceToGoal, lastWeight, weightChangeIn } from './weight-figures';

/** The answer to a question for a number, out of the user's own log. */
export function figureInWords(
  state: AppState,
  asked: AskedFigure,
  question: string,
  now: string,
): LocalizedText {
  const period = periodIn(question, now, state.timezone);
  const isAboutLast = LAST_WORKOUT.test(question);
  switch (asked.kind) {
    case 'training':
      return isAboutLast ? lastWorkout(state, now) : trainingIn(state, period, now);
    case 'comparison':
      return joinTexts(
        periodsToCompare(question, now, state.timezone).map((each) => trainingIn(state, each, now)),
      );
    case 'bestLift':
      return isAboutLast
        ? heaviestLastTime(state, asked.exerciseIds, now)
        : heaviestIn(state, asked.exerciseIds, period, now);
    case 'muscleSets':
      return muscleSetsIn(state, asked.muscles, period, now);
    case 'lastTime':
      return lastTime(state, asked, now);
    case 'weightChange':
      return weightChangeIn(state, period);
    case 'weightNow':
      return lastWeight(state, period);
    case 'weightGoal':
      return distanceToGoal(state, now);
  }
}

const LAST_WORKOUT = /(?:last|latest|previous) (?:workout|session|training|time)|(?:اخر|احدث) (?:تمرين|مره)/;
