/*
 * Picks the fields that the nudge is worked out from, pairs them with a time, and computes the
 * nudge again only when one of the two changes.
 */
import { useMemo } from 'react';
import {
  type NudgeState,
  type PhysiqueNudge,
  physiqueNudge,
} from '../../domain/progress/physique/physique-nudge';
import { useAppState } from '../../store/app-context';
import { useTimeOf } from '../use-time-of';

/** What there is to say about photos of the body now. */
export function usePhysiqueNudge(): PhysiqueNudge | null {
  // Optional fields are spread in only where they are set, so an absent one is a missing key and
  // not a key that holds undefined.
  const state = useAppState(
    ({
      id,
      sets,
      sessions,
      profile,
      bodyweights,
      bodyFacts,
      nutritionBody,
      pregnancy,
      physiqueChecks,
      physiqueSettings,
    }): NudgeState => ({
      id,
      sets,
      sessions,
      profile,
      bodyweights,
      ...(bodyFacts && { bodyFacts }),
      ...(nutritionBody && { nutritionBody }),
      ...(pregnancy && { pregnancy }),
      ...(physiqueChecks && { physiqueChecks }),
      ...(physiqueSettings && { physiqueSettings }),
    }),
  );
  const now = useTimeOf(state);
  return useMemo(() => physiqueNudge(state, now), [state, now]);
}
