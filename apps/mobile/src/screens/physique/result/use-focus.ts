import type { MuscleId, ProgramAdjustment } from '@velmo/contracts';
import { useMemo } from 'react';
import {
  activePhysiqueFocus,
  type FocusCandidate,
  focusCandidates,
} from '../../../domain/progress/physique/physique-focus';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { useTimeOf } from '../../../ui/use-time-of';
import type { PhysiqueCheckWork } from '../use-physique-check';

const MOST_MUSCLES = 2;

/** The muscles of a check-in that the program can train more, and those that are chosen for it. */
export type FocusChoice = {
  readonly candidates: readonly FocusCandidate[];
  readonly chosen: readonly MuscleId[];
  readonly toggle: (muscle: MuscleId) => void;
  /** The one that photos led to already. */
  readonly active: ProgramAdjustment | null;
  readonly apply: () => void;
  readonly end: () => void;
  readonly isDismissed: boolean;
  readonly dismiss: () => void;
};

export function useFocus(work: PhysiqueCheckWork, check: PhysiqueCheckRecord): FocusChoice {
  const state = useAppState(({ id, sets, profile }) => ({ id, sets, profile }));
  const now = useTimeOf(state);
  const candidates = useMemo(() => focusCandidates(check, state, now), [check, state, now]);
  const active = activePhysiqueFocus(state.profile, now);
  const { muscles, setMuscles, isFocusDismissed, dismissFocus } = work;
  const chosen = muscles ?? candidates.map(({ muscle }) => muscle);
  return {
    candidates,
    chosen,
    toggle: (muscle) =>
      setMuscles(
        chosen.includes(muscle)
          ? chosen.filter((other) => other !== muscle)
          : [...chosen, muscle].slice(-MOST_MUSCLES),
      ),
    active,
    apply: () => work.applyFocus(check.id, chosen),
    end: () => active && work.endFocus(active.id),
    isDismissed: isFocusDismissed,
    dismiss: dismissFocus,
  };
}
