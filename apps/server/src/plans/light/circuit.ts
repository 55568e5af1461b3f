import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import {
  type ExerciseGroup,
  estimateBlockSeconds,
  type PlanBlock,
  type SessionPlan,
  stationOf,
} from '@velmo/training-engine';
import { groupSeconds, secondsOf, sessionPlan } from '../session-plan';
import type { Today } from '../today';

/** Everyday movements, one after the other: each row is one of them, with the best form of it first. */
const MOVEMENTS: readonly (readonly MovementPattern[])[] = [
  ['squat', 'lunge'],
  ['horizontal_push', 'vertical_push'],
  ['hinge', 'hip_extension'],
  ['horizontal_pull', 'horizontal_abduction'],
  ['carry', 'anti_extension', 'anti_rotation'],
];
const REPS: [number, number] = [10, 12];
const HOLD_SECONDS = 30;
const TRANSITION_SECONDS = 15;
const ROUND_REST_SECONDS = 60;
const MOST_ROUNDS = 4;
const TARGET_RIR = 3;

/** A circuit at moderate effort, for whatever kit needs no machine. */
export function functionalSession(today: Today, minutes: number): SessionPlan | null {
  const circuit = circuitFor(today, minutes * 60, undefined);
  if (!circuit) return null;
  return sessionPlan(today, {
    focus: 'functional',
    title: { ar: 'تمرين وظيفي', en: 'Functional circuit' },
    minutes,
    ...circuit,
  });
}

export type Circuit = {
  readonly blocks: readonly PlanBlock[];
  readonly exerciseGroups: readonly ExerciseGroup[];
};

/** As many rounds as the time allows; undefined when there is nothing to go round. */
export function circuitFor(
  today: Today,
  seconds: number,
  role: PlanBlock['role'],
  without: readonly string[] = [],
): Circuit | undefined {
  const moves = MOVEMENTS.flatMap((patterns) => moveOf(today, patterns, without) ?? []);
  for (let size = moves.length; size >= 2; size--) {
    for (let rounds = MOST_ROUNDS; rounds >= 2; rounds--) {
      const circuit = circuitOf(moves.slice(0, size), rounds, role);
      if (secondsOf(circuit.blocks) + groupSeconds(circuit) <= seconds) return circuit;
    }
  }
  return undefined;
}

function moveOf(
  { lifts, equipment }: Today,
  patterns: readonly MovementPattern[],
  without: readonly string[],
): ExerciseRecord | undefined {
  const free = lifts.filter(
    (exercise) =>
      stationOf(exercise, equipment).station === 'free' &&
      exercise.loadSemantics !== 'barTotal' &&
      exercise.skillTier === 'beginner' &&
      !without.includes(exercise.id),
  );
  const [first] = patterns.flatMap((pattern) => free.filter((exercise) => exercise.pattern === pattern));
  return first;
}

function circuitOf(moves: readonly ExerciseRecord[], rounds: number, role: PlanBlock['role']): Circuit {
  const blocks = moves.map((exercise) => {
    const isHeld = exercise.logging === 'duration';
    const dose = {
      sets: rounds,
      repRange: isHeld ? ([0, 0] as [number, number]) : REPS,
      restSeconds: ROUND_REST_SECONDS,
      durationSeconds: isHeld ? HOLD_SECONDS : null,
    };
    return {
      ...dose,
      exerciseId: exercise.id,
      targetRir: TARGET_RIR,
      suggestedLoadKg: null,
      estimatedSeconds: estimateBlockSeconds(dose, exercise),
      sidePolicy: exercise.unilateral ? ('both' as const) : ('bilateral' as const),
      reasons: [{ code: 'FUNCTIONAL_CIRCUIT' }],
      ...(role && { role }),
    };
  });
  const group: ExerciseGroup = {
    id: 'circuit',
    kind: 'circuit',
    exerciseIds: moves.map(({ id }) => id),
    transitionSeconds: TRANSITION_SECONDS,
    roundRestSeconds: ROUND_REST_SECONDS,
  };
  return { blocks, exerciseGroups: [group] };
}
