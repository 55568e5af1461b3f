import { useSyncExternalStore } from 'react';
import type { GuidedSet, SetMoment } from '../../../domain/training/pelvic-floor/guided-set';

/** A part of what a set shows. Its view is drawn anew only when that part changes. */
export const useMoment = <Part extends string | number | boolean>(
  set: GuidedSet,
  partOf: (moment: SetMoment) => Part,
): Part => useSyncExternalStore(set.subscribe, () => partOf(set.moment));

export const useStatus = (set: GuidedSet) => useMoment(set, ({ status }) => status);
