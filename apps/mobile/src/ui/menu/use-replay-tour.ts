import { startTour } from '../../domain/guide/tour-progress';
import { useTourProgress } from '../guide/use-tour-progress';
import { openPath } from '../open-path';
import { track } from '../telemetry';

/** Gives the action that shows the guided tour again. It takes the route of the screen that it is called from. */
export function useReplayTour(): (route: string) => Promise<void> {
  const { change } = useTourProgress();
  return async (route) => {
    track('ui_action', { control: 'tour_replay', route });
    const startedAtUtc = new Date().toISOString();
    const isSaved = await change((progress) => startTour(progress, startedAtUtc)).then(
      () => true,
      // The store has told the user.
      () => false,
    );
    if (isSaved) openPath('/');
  };
}
