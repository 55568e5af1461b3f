import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { HOLD_STEP_SECONDS, type PlanBlock, type ReasonToken, setsOfExercise } from '@velmo/training-engine';
import { needsGentle } from '../steadiness';
import type { Today } from '../today';
import { chooseDrills, drillBlock, drillsOfRole } from './drills';

const LONGEST_SECONDS = 45;
/** After so many sessions on both feet one leg has its turn, beside something to hold on to; who has trained for long begins there. */
const SESSIONS_ON_BOTH_FEET = 6;
const isSteady = (today: Today): boolean => today.profile.experience !== 'beginner' && !needsGentle(today);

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
  const all = drillsOfRole(today, 'balance');
  // Nobody falls over on hands and knees.
  const standing = all.filter(({ demands }) => demands.includes('standing'));
  const drills = standing.length > 0 ? standing : all;
  const isOnOneLeg = ({ demands }: ExerciseRecord) => demands.includes('onOneLeg');
  const onBothFeet = drills.filter(
    (drill) => !isSteady(today) && !isOnOneLeg(drill) && sessionsOf(drill.id) < SESSIONS_ON_BOTH_FEET,
  );
  const inTurn = onBothFeet.length > 0 ? onBothFeet : drills.filter(isOnOneLeg);
  const chosen = chooseDrills(today, inTurn, seconds / sets);
  // A short session has no time for one leg after the other.
  return (chosen.length > 0 ? chosen : chooseDrills(today, drills, seconds / sets)).map((drill) => {
    const usual = drill.defaultDurationSeconds;
    // In a session for mobility the same drill is one of many, and shorter. Who changes from one to another holds it as long.
    const alike = drills.filter((each) => isOnOneLeg(each) === isOnOneLeg(drill));
    const held = Math.max(
      0,
      ...alike.flatMap(({ id }) => setsOf(id)).map(({ durationSeconds }) => durationSeconds ?? 0),
    );
    const longer = Math.max(usual, Math.min(LONGEST_SECONDS, held + HOLD_STEP_SECONDS));
    const defaultDurationSeconds = held < usual ? usual : longer;
    return drillBlock({ ...drill, defaultDurationSeconds }, 'skill', reasons, today, sets);
  });
}
