import type { CalisthenicsLadderId, LocalizedText } from '@velmo/contracts';
import type { CalisthenicsLadder } from '@velmo/exercise-catalog';
import type { GateProgress } from './ladder-gates';
import type { CalisthenicsFocus } from './step-spec';

export type LadderStatus = 'start' | 'stay' | 'levelUp' | 'stepBack' | 'top' | 'noEquipment' | 'locked';

/**
 * Where the user stands on a ladder; derived from the set log whenever it is needed. The requirements are those
 * of the gate that locks the ladder, or of a closed one just ahead.
 */
export type LadderPosition = Partial<GateProgress> & {
  readonly ladder: CalisthenicsLadderId;
  readonly kind: CalisthenicsLadder['kind'];
  readonly step: number;
  /** The exercise to plan: the step's own, or its twin where only that can be done. */
  readonly exerciseId: string;
  readonly status: LadderStatus;
  /** The best and the lowest result of the last session, when it was on this step: reps or seconds. */
  readonly best: number | null;
  readonly shortest: number | null;
  /** On a step that they come back to from a harder one: what each set of its last session reached. */
  readonly reachedBefore?: number;
  /** Sessions on this step since the level was set. */
  readonly sessions: number;
  /** Measured sets of the last session on this step. */
  readonly lastSets: number;
  /** When the ladder was first trained, as far as the rules look back. */
  readonly firstAtUtc: string | null;
  readonly firstTimeOnStep: boolean;
  readonly focus: CalisthenicsFocus;
  /** The exercise from which the user moved up; those between them were passed over. */
  readonly cameFromId?: string;
  /** The user moved up before the exit, since two sessions felt easy. */
  readonly earlyLevelUp?: true;
  /** The exit was reached, but this next exercise needs kit that the place lacks. */
  readonly blockedByKit?: string;
  /** The exit was reached, but the next step was too hard a few days ago. */
  readonly waitsToRetry?: true;
  /** The last sessions were too hard, and nothing easier lies below: the step waits as well. */
  readonly isTooHard?: true;
  /** The exit was reached once and must be once more. */
  readonly confirmExit?: true;
  readonly returning?: { readonly days: number; readonly steppedBack: boolean };
  /** An easier step of which a set stays in the session. */
  readonly consolidate?: { readonly step: number; readonly exerciseId: string };
  /** The step loads the wrists, with no parallettes to ease them. */
  readonly wristCue?: true;
  readonly lockedWhy?: LocalizedText;
  /** Nothing of the ladder can be trained, for lack of kit or since it is locked from the first step on. */
  readonly isClosed?: true;
  readonly nextExerciseId?: string;
  /** In its place: what would come next, if the place had the kit. */
  readonly nextWithoutKit?: string;
};

/** By ladder; those without a gate first. */
export type LadderPositions = Readonly<Record<CalisthenicsLadderId, LadderPosition>>;
