import { resolveTrainingMix, type WorkoutSession } from '@velmo/training-engine';
import { useMemo } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import {
  type ExtraSessionKind,
  extraSession,
  extraSessionMinutes,
} from '../../domain/training/mix/extra-sessions';
import { useAppState } from '../../store/app-context';
import { useNow } from '../use-now';
import { useStartSession } from './use-start-session';

export type StartExtraSession = {
  /** Starts a session of this kind from today's plan and opens it, or tells why there is none. */
  readonly startNow: (kind: ExtraSessionKind) => void;
  readonly minutesFor: (kind: ExtraSessionKind) => number;
  /** The workout that is going on, beside which none can be started. */
  readonly active: WorkoutSession | undefined;
};

/** Sessions of an extra on its own, each as long as the user has set it. */
export function useStartExtraSession(source = 'training_mix'): StartExtraSession {
  const startSession = useStartSession(source);
  const profile = useAppState((state) => state.profile);
  const active = useAppState(activeWorkout);
  const now = useNow();
  const mix = useMemo(() => resolveTrainingMix(profile, now), [profile, now]);
  return {
    startNow: (kind) => startSession(extraSession(mix, kind)),
    minutesFor: (kind) => extraSessionMinutes(mix, kind),
    active,
  };
}
