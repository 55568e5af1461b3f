import { HOLD_STEP_SECONDS, type PlanBlock, type ReasonToken, setsOfExercise } from '@velmo/training-engine';
import type { Today } from '../today';
import { chooseDrills, drillBlock, drillsOfRole } from './drills';

const LONGEST_SECONDS = 45;
/** After so many sessions on both feet one leg has its turn, beside something to hold on to. */
const SESSIONS_ON_BOTH_FEET = 6;

/** What is practised for balance: held longer from time to time, and on one leg once both have become easy. */
export function balanceBlocks(
  today: Today,
  seconds: number,
  sets: number,
  reasons: readonly ReasonToken[],
): PlanBlock[] {
  const setsOf = (exerciseId: string) => setsOfExercise(today.log, today.now, exerciseId);
  const sessionsOf = (exerciseId: string) =>
    new Set(setsOf(exerciseId).map(({ sessionId }) => sessionId)).size;
  const drills = drillsOfRole(today, 'balance');
  const harder = drills.filter(
    ({ demands, id }) => demands.includes('onOneLeg') || sessionsOf(id) < SESSIONS_ON_BOTH_FEET,
  );
  const chosen = chooseDrills(today, harder, seconds / sets);
  // A short session has no time for one leg after the other.
  return (chosen.length > 0 ? chosen : chooseDrills(today, drills, seconds / sets)).map((drill) => {
    const usual = drill.defaultDurationSeconds;
    // In a session for mobility the same drill is one of many, and shorter.
    const held = Math.max(0, ...setsOf(drill.id).map(({ durationSeconds }) => durationSeconds ?? 0));
    const longer = Math.max(usual, Math.min(LONGEST_SECONDS, held + HOLD_STEP_SECONDS));
    const defaultDurationSeconds = held < usual ? usual : longer;
    return drillBlock({ ...drill, defaultDurationSeconds }, 'skill', reasons, today, sets);
  });
}
