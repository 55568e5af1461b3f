import { useCallback, useEffect } from 'react';
import { onForeground } from '../../device/foreground';
import { withChangesEnded } from '../../domain/coach/actions/kept-changes';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';
import { useStateEffect } from './use-state-effect';

/** What was agreed to with the coach for some time ends with it, at the latest when the user comes back to the app. */
export function useEndedChanges(): void {
  const { current, update } = useAppActions();
  const end = useCallback(() => {
    const withEnded = (state: ReturnType<typeof current>) =>
      withChangesEnded(state, new Date().toISOString());
    if (withEnded(current()) !== current()) attempt('ended_changes', () => update(withEnded));
  }, [current, update]);
  useStateEffect(end);
  useEffect(() => onForeground(end), [end]);
}
