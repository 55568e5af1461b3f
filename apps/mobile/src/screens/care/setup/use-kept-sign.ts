import { useEffect, useEffectEvent, useState } from 'react';
import { withSetupSign } from '../../../domain/training/care/setup-sign';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';

/**
 * Stores a warning sign as soon as it is marked, and not only when the set-up is left: an app that is closed gets no
 * chance to.
 */
export function useKeptSign(isMarked: boolean): void {
  const { update } = useAppActions();
  const [setupId] = useState(() => `setup-${uuid()}`);
  const keep = useEffectEvent(() => {
    isSaved(update((state) => withSetupSign(state, setupId, isMarked, new Date().toISOString())));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the answer is stored
  useEffect(() => keep(), [isMarked]);
  // What couldn't be saved then is tried again.
  useEffect(() => () => keep(), []);
}
