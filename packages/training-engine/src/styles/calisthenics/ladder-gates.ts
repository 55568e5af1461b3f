import type { CalisthenicsLadderId } from '@velmo/contracts';
import type { CalisthenicsLadder, LadderGate, LadderRequirement } from '@velmo/exercise-catalog';
import type { LadderLog } from './ladder-log';
import { isTimedStep, ladderOf } from './step-spec';

/** Progress from which a locked gate is about to open. */
export const ALMOST_READY_SHARE = 0.75;

/** The most that standing on a lower step counts for, and that a best below the one asked for does. */
const MOST_STEP_PROGRESS = 0.7;
const MOST_BEST_PROGRESS = 0.99;

export type RequirementProgress = LadderRequirement & {
  /** The best result of the last months; null when the gate asks for none or there is none. */
  readonly best: number | null;
  readonly met: boolean;
  /** 0 to 1. */
  readonly progress: number;
};

/** What a closed gate still asks for. */
export type GateProgress = {
  readonly requirements: readonly RequirementProgress[];
  readonly almostReady: boolean;
};

export type Standing = { readonly step: number; readonly status: string };

export type GateQuestion = {
  readonly ladder: CalisthenicsLadder;
  readonly log: LadderLog;
  /** The step of the last session since the ladder's level was set. */
  readonly trained: number | undefined;
  readonly standingOf: (ladder: CalisthenicsLadderId) => Standing | undefined;
};

/** A gate with the index of the first step that it can lock. */
export type PlacedGate = LadderGate & { readonly start: number };

export function gatesOf({ gate, stepGates = [], steps }: CalisthenicsLadder): readonly PlacedGate[] {
  return (gate ? [gate, ...stepGates] : stepGates)
    .map((placed) => ({
      ...placed,
      start: placed.from === undefined ? 0 : steps.findIndex(({ exerciseId }) => exerciseId === placed.from),
    }))
    .filter(({ start }) => start >= 0);
}

/** What a gate still asks for; undefined when it is open. */
export function closedGate(
  { requires, start }: PlacedGate,
  question: GateQuestion,
): GateProgress | undefined {
  const requirements = requires.map((requirement) => requirementProgress(requirement, start, question));
  if (requirements.every(({ met }) => met)) return undefined;
  return { requirements, almostReady: requirements.every(({ progress }) => progress >= ALMOST_READY_SHARE) };
}

function requirementProgress(
  requirement: LadderRequirement,
  gateStep: number,
  question: GateQuestion,
): RequirementProgress {
  const { ladder, atLeast, minBest } = requirement;
  const standing = question.standingOf(ladder);
  const needed = ladderOf(ladder).steps.findIndex(({ exerciseId }) => exerciseId === atLeast);
  if (!standing || standing.status === 'noEquipment' || needed < 0) {
    return { ...requirement, best: null, met: false, progress: 0 };
  }

  const isReached = standing.step >= needed;
  const stepProgress = needed === 0 ? 0 : Math.min(MOST_STEP_PROGRESS, standing.step / needed);
  if (minBest === undefined) {
    return { ...requirement, best: null, met: isReached, progress: isReached ? 1 : stepProgress };
  }

  const isOwn = ladder === question.ladder.id;
  const best = bestSince(needed, ladderOf(ladder), question.log);
  const hasBest = (isReached || isOwn) && (best ?? 0) >= minBest;
  const met =
    hasBest || (isOwn ? hasEarnedSteps(gateStep, standing, question) : isReached && standing.step > needed);
  const bestProgress = Math.min(MOST_BEST_PROGRESS, Math.max(0, (best ?? 0) / minBest));
  return { ...requirement, best, met, progress: met ? 1 : isReached || isOwn ? bestProgress : stepProgress };
}

/** The best result on a step or a harder one that is measured alike. */
function bestSince(first: number, { steps }: CalisthenicsLadder, log: LadderLog): number | null {
  const asked = steps[first];
  const bests = steps
    .slice(first)
    .filter((step) => !step.weighted && asked && isTimedStep(step) === isTimedStep(asked))
    .flatMap(({ exerciseId }) => log.bestOf(exerciseId) ?? []);
  return bests.length > 0 ? Math.max(...bests) : null;
}

/** Whether the user trained up into a gate's steps, or has worked there before without pain. */
function hasEarnedSteps(
  gateStep: number,
  standing: Standing,
  { ladder, log, trained }: GateQuestion,
): boolean {
  if (gateStep <= 0) return false;
  const hasClimbedIn =
    trained !== undefined && trained < gateStep && standing.status === 'levelUp' && standing.step >= gateStep;
  return hasClimbedIn || log.setsOf(ladder.id).some(({ step, set }) => step >= gateStep && !set.painReported);
}
