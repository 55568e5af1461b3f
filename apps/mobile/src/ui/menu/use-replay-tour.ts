import { router } from 'expo-router';
import { track } from '../telemetry';
import { currentGuide } from './guide';

/** Gives the action that shows the guided tour again. It takes the route of the screen that it is called from. */
export function useReplayTour(): (route: string) => Promise<void> {
  const { useRestartTour } = currentGuide();
  const restartTour = useRestartTour();
  return async (route) => {
    track('ui_action', { control: 'tour_replay', route });
    const isSaved = await restartTour(new Date().toISOString()).then(
      () => true,
      // The store has told the user.
      () => false,
    );
    if (isSaved) router.navigate('/');
  };
}
