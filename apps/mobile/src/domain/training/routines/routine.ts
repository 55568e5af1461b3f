import { clamp, cutText, type LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { estimateBlockSeconds, isExtraBlock, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import type { Routine, RoutineBlock } from '../../../state/records/routine';
import { DURATION_PRESETS } from '../plans/planner-input';
import { validExerciseGroups } from '../session-plan/exercise-groups';

type Range = readonly [min: number, max: number];

const LONGEST_NAME = 80;
export const MAX_BLOCKS = 12;
const SETS: Range = [1, 12];
const REPS: Range = [1, 50];
const REST_SECONDS: Range = [0, 600];
const SECONDS: Range = [10, 3600];

/** Whether a routine can be saved and trained. */
export function routineValid({ name, durationMinutes, blocks }: Routine): boolean {
  return (
    name.trim() !== '' &&
    name.length <= LONGEST_NAME &&
    DURATION_PRESETS.includes(durationMinutes) &&
    blocks.length >= 1 &&
    blocks.length <= MAX_BLOCKS &&
    new Set(blocks.map(({ exerciseId }) => exerciseId)).size === blocks.length &&
    blocks.every(isValidBlock)
  );
}

/** How long it takes as it stands, which the length that was chosen for it doesn't tell. */
export function routineMinutes({ blocks }: Routine): number {
  const seconds = blocks.reduce((sum, block) => {
    const exercise = exerciseById(block.exerciseId);
    return exercise ? sum + estimateBlockSeconds(block, exercise) : sum;
  }, 0);
  return Math.round(seconds / 60);
}

/** What a routine is called until it has a name. */
export const ROUTINE_TITLE: LocalizedText = Object.freeze({ ar: 'روتينك', en: 'Your routine' });

/** Saves a plan to repeat it. What a routine can't hold as it is comes as near as it may. */
export function routineFromPlan(plan: SessionPlan, id: string, name: string, updatedAtUtc: string): Routine {
  const { focus } = plan;
  const isFirst = ({ exerciseId }: PlanBlock, index: number) =>
    plan.blocks.findIndex((block) => block.exerciseId === exerciseId) === index;
  const known = plan.blocks.filter(isFirst).filter(({ exerciseId }) => exerciseById(exerciseId));
  // Of a long plan drills go, from the last on, rather than lifts.
  const drills = known.filter(isExtraBlock);
  const kept = new Set(drills.slice(0, Math.max(0, MAX_BLOCKS - (known.length - drills.length))));
  const blocks = known.filter((block) => !isExtraBlock(block) || kept.has(block)).slice(0, MAX_BLOCKS);
  return {
    id,
    name: cutText(name.trim() || ROUTINE_TITLE.en, LONGEST_NAME),
    durationMinutes: nearestPreset(plan.durationMinutes),
    ...((focus === 'cardio' || focus === 'stability') && { goal: focus }),
    updatedAtUtc,
    exerciseGroups: validExerciseGroups({ ...plan, blocks }),
    blocks: blocks.map(routineBlock),
  };
}

const isValidBlock = ({
  exerciseId,
  sets,
  repRange: [low, high],
  restSeconds,
  durationSeconds,
}: RoutineBlock): boolean =>
  exerciseById(exerciseId) !== undefined &&
  isWholeIn(sets, SETS) &&
  isWholeIn(low, REPS) &&
  isWholeIn(high, REPS) &&
  low <= high &&
  restSeconds >= REST_SECONDS[0] &&
  restSeconds <= REST_SECONDS[1] &&
  (durationSeconds === null || isWholeIn(durationSeconds, SECONDS));

function routineBlock({ exerciseId, sets, repRange, restSeconds, durationSeconds }: PlanBlock): RoutineBlock {
  const [low, high] = repRange.map((reps) => wholeWithin(reps, REPS)) as [number, number];
  return {
    exerciseId,
    sets: wholeWithin(sets, SETS),
    repRange: [Math.min(low, high), Math.max(low, high)],
    restSeconds: within(restSeconds, REST_SECONDS),
    durationSeconds: durationSeconds === null ? null : wholeWithin(durationSeconds, SECONDS),
  };
}

const isWholeIn = (value: number, [min, max]: Range): boolean =>
  Number.isInteger(value) && value >= min && value <= max;

const within = (value: number, [min, max]: Range): number => clamp(value, min, max);

const wholeWithin = (value: number, range: Range): number => within(Math.round(value), range);

/** The length that screens offer nearest to this one. */
export const nearestPreset = (minutes: number): number =>
  DURATION_PRESETS.reduce((nearest, preset) =>
    Math.abs(preset - minutes) < Math.abs(nearest - minutes) ? preset : nearest,
  );
