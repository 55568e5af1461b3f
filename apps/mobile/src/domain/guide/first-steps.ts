/*
 * Derives a new user's checklist from the app state and stores nothing of its own. The workout
 * step and `isFirstDay` rest on the same test, so that step is done exactly when the first day is
 * over. Steps that are done stay in the list with their flag set, in a fixed order.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { AppLink } from '../basics/navigation/paths';
import { ENGAGEMENT_RULES } from '../progress/rewards/engagement-rules';
import { tourProgressOf } from './tour-progress';

/** What is left of setting up. */
export type FirstStep = {
  readonly id: 'setup' | 'workout' | 'meal' | 'tour';
  readonly done: boolean;
  readonly title: LocalizedText;
  readonly href: AppLink;
  readonly gems?: number;
};

type Trained = Pick<AppState, 'sessions' | 'sets'>;

export function hasCompletedWorkout({ sessions, sets }: Trained): boolean {
  // The first sets of a log answer it, as a rule: a list of all complete workouts would take longer.
  const isComplete = (wanted: string) =>
    sessions.some(({ id, status }) => id === wanted && status === 'completed');
  // The checks on the set itself come first, so the sessions are searched only for a completed
  // working set that isn't deleted. A set whose session isn't in the list counts for nothing.
  return sets.some(
    ({ sessionId, completion, deletedAtUtc, kind }) =>
      completion === 'completed' && !deletedAtUtc && kind !== 'warmup' && isComplete(sessionId),
  );
}

/** However many days pass: until something was trained. */
export const isFirstDay = (state: Trained): boolean => !hasCompletedWorkout(state);

export function firstSteps(
  state: Trained & Pick<AppState, 'onboardingDone' | 'nutritionEnabled' | 'meals' | 'tourProgress'>,
): FirstStep[] {
  // A finish time alone is enough for the tour step, whatever the status says.
  const { status, finishedAtUtc } = tourProgressOf(state);
  const meal: FirstStep = {
    id: 'meal',
    done: state.meals.length > 0,
    title: { ar: 'سجّل أول وجبة', en: 'Log your first meal' },
    href: '/food',
  };
  return [
    {
      id: 'setup',
      done: state.onboardingDone,
      title: { ar: 'خلّصت الإعداد', en: 'Setup done' },
      href: '/program',
    },
    {
      id: 'workout',
      done: hasCompletedWorkout(state),
      title: { ar: 'خلّص أول تمرين', en: 'Finish your first workout' },
      href: '/generate',
      gems: ENGAGEMENT_RULES.gemsPerWorkout,
    },
    ...(state.nutritionEnabled ? [meal] : []),
    {
      id: 'tour',
      done: status === 'done' || finishedAtUtc !== undefined,
      title: { ar: 'جولة في دقيقة مع كيفو', en: 'A one-minute tour with Kivo' },
      href: '/?tour=1',
    },
  ];
}
