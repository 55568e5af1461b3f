import { type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  type ExerciseGroup,
  type PlanBlock,
  type SessionPlan,
  trainingDayNumber,
} from '@velmo/training-engine';
import { demandOf } from '../lifting/demand';
import { loadedBlock } from '../lifting/loaded-block';
import { pastSessions } from '../lifting/past-sessions';
import { targetsOf } from '../lifting/targets';
import { plainBlock } from '../plain-block';
import { groupSeconds, secondsOf, sessionPlan } from '../session-plan';
import type { Today } from '../today';

/** Everyday movements, each with the best form of it first: stand up, push, pull, lift, and carry or brace. */
const MOVEMENTS: readonly (readonly string[])[] = [
  ['goblet_squat', 'bodyweight_squat', 'reverse_lunge', 'step_up'],
  ['pushup', 'incline_pushup', 'db_shoulder_press', 'dataset_0997'],
  ['band_row', 'single_db_row', 'inverted_row', 'table_inverted_row', 'door_towel_row', 'rear_delt_fly'],
  ['db_rdl', 'glute_bridge', 'single_leg_glute_bridge'],
  ['farmer_carry', 'plank', 'dead_bug', 'anti_rotation_press', 'bird_dog'],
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
    title: { ar: 'دايرة فانكشنال', en: 'Functional circuit' },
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
  const isFree = ({ id }: ExerciseRecord) => !without.includes(id);
  const trained = new Set(without.flatMap(targetsOf));
  const isTrained = ({ id }: ExerciseRecord) => targetsOf(id).some((muscle) => trained.has(muscle));
  const demand = demandOf(today);
  const liftOf = (id: string) => today.lifts.find((lift) => lift.id === id && isFree(lift));
  /** The next step of its ladder takes the place of a movement without weights once all its reps go. */
  const hardEnough = (exercise: ExerciseRecord): ExerciseRecord => {
    const place = ladderStepOf(exercise.id);
    const [harder] =
      place?.ladder.steps.slice(place.index + 1).flatMap((step) => liftOf(step.exerciseId) ?? []) ?? [];
    const [last] = harder ? pastSessions(exercise, today, demand) : [];
    return harder && last && last.fewestReps >= REPS[1] ? hardEnough(harder) : exercise;
  };
  const all = MOVEMENTS.flatMap((forms) => forms.flatMap((id) => liftOf(id) ?? []).slice(0, 1)).map(
    hardEnough,
  );
  // Beside lifting there is time for two or three, each day for others, and first for what the lifts leave out.
  const dayNumber = trainingDayNumber(today.date, today.profile.scheduledWeekdays);
  const inTurn = (some: readonly ExerciseRecord[]) => {
    const first = without.length > 0 ? dayNumber % Math.max(1, some.length) : 0;
    return [...some.slice(first), ...some.slice(0, first)];
  };
  const moves = [...inTurn(all.filter((one) => !isTrained(one))), ...inTurn(all.filter(isTrained))];
  for (let size = moves.length; size >= 2; size--) {
    for (let rounds = MOST_ROUNDS; rounds >= 2; rounds--) {
      // One side after the other takes longer.
      for (let from = 0; from + size <= moves.length; from++) {
        const circuit = circuitOf(moves.slice(from, from + size), rounds, role, today);
        if (secondsOf(circuit.blocks) + groupSeconds(circuit) <= seconds) return asItGoes(circuit, today);
      }
    }
  }
  return undefined;
}

function circuitOf(
  moves: readonly ExerciseRecord[],
  rounds: number,
  role: PlanBlock['role'],
  today: Today,
): Circuit {
  const blocks = moves.map((exercise) => {
    const isHeld = exercise.logging === 'duration';
    const dose = {
      sets: rounds,
      repRange: isHeld ? ([0, 0] as [number, number]) : REPS,
      restSeconds: ROUND_REST_SECONDS,
      durationSeconds: isHeld ? HOLD_SECONDS : null,
      targetRir: TARGET_RIR,
    };
    const block = plainBlock(exercise, dose, today, [{ code: 'FUNCTIONAL_CIRCUIT' }]);
    return { ...block, ...(role && { role }) };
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

/** With the loads that the user's own log tells and no more reps than went: a round leaves no time to find out. */
function asItGoes({ blocks, exerciseGroups }: Circuit, today: Today): Circuit {
  const demand = demandOf(today);
  const known = blocks.map((block) => {
    const exercise = exerciseById(block.exerciseId);
    if (!exercise) return block;
    const { suggestedLoadKg, repRange } = loadedBlock(exercise, { ...block, reasons: [] }, today, demand);
    const [low, high] = block.repRange;
    return { ...block, suggestedLoadKg, repRange: [Math.min(low, repRange[0]), high] as [number, number] };
  });
  return { blocks: known, exerciseGroups };
}
