import type { AppLocale, ChooseText, SetEvent } from '@velmo/contracts';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { restAfterTrainingSet } from '../../../domain/workout/set-order';
import { uuid } from '../../../state/uuid';
import type { AppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import type { OpenSheet } from '../open-sheet';
import type { Visit } from '../visit';

/** What the workout's screen lends its actions. */
export type WorkoutAccess = Pick<AppActions, 'current' | 'update' | 'logSet'> & {
  readonly text: ChooseText;
  readonly locale: AppLocale;
  readonly change: (part: Partial<Visit> | ((visit: Visit) => Partial<Visit>)) => void;
};

export type WorkoutTools = ReturnType<typeof workoutTools>;

/** What the actions have in common. */
export function workoutTools({ current, update, logSet, text, locale, change }: WorkoutAccess) {
  return {
    current,
    logSet,
    text,
    locale,
    change,
    /** Gives whether the change was saved. */
    save: (...change: Parameters<AppActions['update']>) => isSaved(update(...change)),
    session: () => activeWorkout(current()),
    moment: () => ({ now: new Date().toISOString(), newId: uuid }),
    tell: (message: string) => change({ message }),
    openSheet: (sheet?: OpenSheet) => change({ sheet }),
    closeSheet: () => change({ sheet: undefined }),
    trackHere: (control: string) => track('ui_action', { control, route: '/workout' }),

    /** The rest that follows a set, as the plan stands by now. */
    restAfter(set: SetEvent): number {
      const state = current();
      const running = activeWorkout(state);
      if (!running) return 0;
      const sets = setsOfWorkout(state.sets, running.id);
      return restAfterTrainingSet(running.plan, sets, set.id, state.profile.excludedExerciseIds);
    },
  };
}
