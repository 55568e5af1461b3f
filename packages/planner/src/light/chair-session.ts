/*
 * Builds a strength session from a fixed list of seated or supported moves, taking them in order
 * of importance until the minutes are used up. Each move becomes a block with a fixed dose, except
 * that its rep range follows from how the last session with it went.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { type PlanBlock, type SessionPlan, setsOfExercise } from '@velmo/training-engine';
import { plainBlock } from '../plain-block';
import { sessionPlan } from '../session-plan';
import type { Today } from '../today';

/** Done on a chair, or holding on to one; what matters most for getting up and about comes first. */
const CHAIR_MOVES = [
  'sit_to_stand',
  'band_row',
  'scapular_squeeze',
  'seated_knee_extension',
  'db_shoulder_press',
  'band_forward_punch',
  'seated_knee_lift',
  'db_curl',
  'band_pull_apart',
  'db_lateral_raise',
  'seated_ankle_circles',
  'seated_thoracic_extension',
  'elbow_bend_straighten',
  'arm_circles',
  'overhead_triceps_stretch',
];
const REPS: [number, number] = [8, 12];
/** For who has done all of those in each set. */
const MORE_REPS: [number, number] = [12, 20];
const SETS = 2;
const REST_SECONDS = 45;
const TARGET_RIR = 3;

/** Strength for who would rather sit. */
export function chairSession(today: Today, minutes: number, sets = SETS): SessionPlan | null {
  const blocks: PlanBlock[] = [];
  let seconds = minutes * 60;
  for (const block of CHAIR_MOVES.flatMap((id) => chairBlock(id, today, sets) ?? [])) {
    // Skips rather than stops: with 100 seconds left, a block of 150 is passed over and a later
    // one of 90 still gets in.
    if (block.estimatedSeconds > seconds) continue;
    blocks.push(block);
    seconds -= block.estimatedSeconds;
  }
  if (blocks.length === 0) return null;
  const title = { ar: 'تمرين على الكرسي', en: 'Chair workout' };
  return sessionPlan(today, { focus: 'chair', title, blocks, minutes });
}

function chairBlock(id: string, today: Today, sets: number): PlanBlock | undefined {
  const exercise = exerciseById(id);
  if (!exercise || !today.allows(exercise)) return undefined;
  const isHeld = exercise.logging === 'duration';
  // A held move gets one set of its default length, whatever number of sets was asked for, and no
  // reps.
  const dose = {
    sets: isHeld ? 1 : sets,
    repRange: isHeld ? ([0, 0] as [number, number]) : repsOf(id, today),
    restSeconds: REST_SECONDS,
    durationSeconds: isHeld ? exercise.defaultDurationSeconds : null,
    targetRir: TARGET_RIR,
  };
  return plainBlock(exercise, dose, today, [{ code: 'CHAIR_STRENGTH' }]);
}

function repsOf(id: string, { now, request }: Today): [number, number] {
  const done = setsOfExercise(request.events, now, id);
  const last = done.filter(({ sessionId }) => sessionId === done.at(-1)?.sessionId);
  // A set logged without reps counts as 0 and keeps the lower range. Sets of 12 and 12 lead to
  // 12–20, sets of 12 and 11 to 8–12, also for who was on the higher range already. With nothing
  // logged the minimum is Infinity, hence the check of the length below.
  const fewest = Math.min(...last.map(({ reps }) => reps ?? 0));
  return last.length > 0 && fewest >= REPS[1] ? MORE_REPS : REPS;
}
