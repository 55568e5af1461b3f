import { type PlanBlock, type SessionPlan, type Wod, wodOfPlan } from '@velmo/training-engine';

/** One set of a workout-of-the-day movement: its repetitions or its seconds. */
export type WodRow = { readonly reps: number | null; readonly seconds: number | null };

const FORMATS_WITH_ROWS: readonly Wod['format'][] = ['for_time', 'rounds_for_time', 'rep_scheme', 'chipper'];
const MOST_ROWS = 10;
const SHORTEST_SECONDS = 5;

/** Whether a block is a movement of the workout of the day. */
export const isWodMovement = ({ reasons }: Pick<PlanBlock, 'reasons'>): boolean =>
  reasons.some(({ code }) => code === 'CROSSFIT_MOVE');

/** Whether a block only practises a lift, with a load that says nothing of the user's strength. */
export const isTechniquePractice = ({ reasons }: Pick<PlanBlock, 'reasons'>): boolean =>
  reasons.some(({ code }) => code === 'CROSSFIT_TECHNIQUE');

/** The sets in which a movement is logged, one a round; null when the block's own sets serve. */
export function wodLogRows(plan: SessionPlan, block: PlanBlock): WodRow[] | null {
  const wod = isWodMovement(block) ? wodOfPlan(plan) : null;
  const movement = wod?.movements.find(({ exerciseId }) => exerciseId === block.exerciseId);
  const pattern = wod && roundPattern(wod);
  if (!movement || !pattern || pattern.length > MOST_ROWS) return null;

  if (movement.unit === 'reps') {
    const repsARound = Math.max(1, Math.round(movement.amount));
    return pattern.map((entry) => ({ reps: wod.scheme ? entry : repsARound, seconds: null }));
  }
  if (movement.unit === 'seconds' && block.durationSeconds) {
    const totalSeconds = block.sets * block.durationSeconds;
    const whole = pattern.reduce((sum, entry) => sum + entry, 0);
    return pattern.map((entry) => ({
      reps: null,
      seconds: Math.max(SHORTEST_SECONDS, Math.round((totalSeconds * entry) / whole)),
    }));
  }
  return null;
}

/** How the work is shared among the rounds, such as 21, 15 and 9. */
function roundPattern({ format, scheme, rounds = 0 }: Wod): readonly number[] | null {
  if (!FORMATS_WITH_ROWS.includes(format)) return null;
  if (scheme) return scheme;
  // One more than fits is enough to tell that they are too many.
  if (rounds > 1) return Array(Math.min(Math.floor(rounds), MOST_ROWS + 1)).fill(1);
  return format === 'rounds_for_time' ? null : [1];
}
