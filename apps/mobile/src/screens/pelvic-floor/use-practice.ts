/*
 * Gathers what a pelvic floor practice screen needs: the stored settings and sessions, the plan
 * worked out from them, one guided set and a message line. Data flows down from the app state
 * through pelvicSettings into pelvicFloorPlan, and changes go back through update, after which the
 * new state comes round again.
 */
import {
  type PelvicFloorSession,
  type PelvicFloorSettings,
  pelvicFloorPlan,
  pelvicSettings,
} from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { GuidedSet } from '../../domain/training/pelvic-floor/guided-set';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';

export type Practice = {
  readonly settings: PelvicFloorSettings;
  /** The oldest first. */
  readonly log: readonly PelvicFloorSession[];
  readonly plan: ReturnType<typeof pelvicFloorPlan>;
  readonly set: GuidedSet;
  /** What the latest change came to. */
  readonly message: string;
  readonly say: (message: string) => void;
  /** Nothing of the practice ever leaves the phone. */
  readonly change: (next: (state: AppState) => AppState) => Promise<boolean>;
  readonly changeSettings: (changes: Partial<PelvicFloorSettings>) => Promise<boolean>;
};

export function usePractice(): Practice {
  const { update } = useAppActions();
  const { pelvicFloor, pelvicFloorSessions } = useAppState((state) => ({
    pelvicFloor: state.pelvicFloor,
    pelvicFloorSessions: state.pelvicFloorSessions,
  }));
  const settings = useMemo(() => pelvicSettings(pelvicFloor ? { pelvicFloor } : {}), [pelvicFloor]);
  const plan = useMemo(
    () => pelvicFloorPlan(settings.level, settings.focus),
    [settings.level, settings.focus],
  );
  // The initialiser function runs on the first render only, so the same GuidedSet lives as long as
  // the screen does.
  const [set] = useState(() => new GuidedSet());
  const [message, say] = useState('');
  const change: Practice['change'] = (next) => isSaved(update(next));
  return {
    settings,
    log: pelvicFloorSessions ?? NOTHING,
    plan,
    set,
    message,
    say,
    change,
    // Starts from the state handed to the updater, not from the settings of this render, so a
    // change isn't laid over stale values.
    changeSettings: (changes) =>
      change((state) => ({ ...state, pelvicFloor: { ...pelvicSettings(state), ...changes } })),
  };
}

/**
 * One shared array, so that log keeps its identity between renders while there are no sessions.
 */
const NOTHING: readonly PelvicFloorSession[] = [];
