import { useMemo } from 'react';
import { type OwnTraining, ownTraining } from '../../domain/workout/own-training';
import { partsOf } from '../../state/parts-of';
import { useAppActions, useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { useHour } from '../use-hour';

/** What a workout of the phone's own goes by: it takes a while to put one together. */
const ASKED = partsOf('cloudOwnerId', 'profile', 'sets', 'sessions', 'equipment', 'feedback', 'careCheckIns');

/** What the phone has for who isn't signed in. */
export function useOwnTraining(): OwnTraining {
  const isSignedIn = useAccountId() !== null;
  const { current } = useAppActions();
  const asked = useAppState(ASKED);
  const now = useHour();
  return useMemo(
    () => (isSignedIn ? 'none' : ownTraining({ ...current(), ...asked }, now)),
    [current, asked, isSignedIn, now],
  );
}
