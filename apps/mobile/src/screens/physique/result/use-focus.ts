/*
 * Offers to turn the weak spots of a check-in into a focus of the training program, and to end a
 * focus that runs. The candidates are worked out from the check-in and the training state, the
 * user's picks narrow them, and `apply` writes the picks to the store. The picks, the outcome and
 * the dismissal live in the component only. The focus itself lives in the stored profile, so
 * `active` follows the store.
 */
import type { MuscleId, ProgramAdjustment } from '@velmo/contracts';
import { useMemo, useState } from 'react';
import { withPhysiqueFocus } from '../../../domain/progress/physique/physique-changes';
import { physiqueSettings } from '../../../domain/progress/physique/physique-checks';
import {
  activePhysiqueFocus,
  type FocusCandidate,
  focusCandidates,
  focusWeeks,
} from '../../../domain/progress/physique/physique-focus';
import { withoutAdjustment } from '../../../domain/training/program/adjustment-changes';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { useAppActions, useAppState } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useTimeOf } from '../../../ui/use-time-of';

/**
 * The most that picking by hand can leave chosen.
 */
const MOST_MUSCLES = 2;

export type FocusChoice = {
  /** The muscles of the check-in that the program can train more. */
  readonly candidates: readonly FocusCandidate[];
  readonly chosen: readonly MuscleId[];
  readonly toggle: (muscle: MuscleId) => void;
  /** The focus that photos led to already. */
  readonly active: ProgramAdjustment | null;
  readonly weeks: number;
  readonly apply: () => Promise<void>;
  readonly end: () => Promise<void>;
  /** What came of applying it. */
  readonly outcome: 'applied' | 'unsaved' | undefined;
  readonly isDismissed: boolean;
  readonly dismiss: () => void;
};

/** From what a check-in found behind to a focus of the program. */
export function useFocus(check: PhysiqueCheckRecord): FocusChoice {
  const { update } = useAppActions();
  const state = useAppState(({ id, sets, sessions, profile }) => ({ id, sets, sessions, profile }));
  const weeks = useAppState((all) => focusWeeks(physiqueSettings(all)));
  const now = useTimeOf(state);
  const candidates = useMemo(() => focusCandidates(check, state, now), [check, state, now]);
  const active = activePhysiqueFocus(state.profile, now);
  // The picks carry the id of their check-in. When another one is shown, the ids differ and the
  // choice falls back to the candidates of that check-in.
  const [picked, setPicked] = useState<{ readonly checkId: string; readonly muscles: readonly MuscleId[] }>();
  const [outcome, setOutcome] = useState<FocusChoice['outcome']>();
  const [isDismissed, setIsDismissed] = useState(false);
  // Until the user picks, all that can be trained more are chosen.
  const chosen = picked?.checkId === check.id ? picked.muscles : candidates.map(({ muscle }) => muscle);
  return {
    candidates,
    chosen,
    toggle: (muscle) => {
      // Adding to a full choice drops the one that was chosen longest ago: with chest and back
      // chosen, tapping calves leaves back and calves. Tapping a chosen muscle takes it out.
      const muscles = chosen.includes(muscle)
        ? chosen.filter((other) => other !== muscle)
        : [...chosen, muscle].slice(-MOST_MUSCLES);
      setPicked({ checkId: check.id, muscles });
    },
    active,
    weeks,
    apply: async () => {
      const appliedAt = new Date().toISOString();
      // The change is made on the state that `update` hands over, not on the one of this render.
      const saved = await isSaved(update((all) => withPhysiqueFocus(all, check.id, chosen, appliedAt)));
      setOutcome(saved ? 'applied' : 'unsaved');
      // Counted only once the focus is really stored.
      if (saved) track('physique_focus_applied', { muscles: chosen.length, weeks });
    },
    end: async () => {
      if (!active) return;
      // Cleared first, so that the word of an applied focus doesn't outlast the focus.
      setOutcome(undefined);
      const endedAt = new Date().toISOString();
      await isSaved(
        update((all) => ({ ...all, profile: withoutAdjustment(all.profile, active.id, endedAt) })),
      );
    },
    outcome,
    isDismissed,
    // Not stored, so the offer is back when the screen is opened anew.
    dismiss: () => setIsDismissed(true),
  };
}
