import type { SetEvent, WodScore } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { changeWorkoutSets, setsOfWorkout } from '../../basics/log/workout-in-log';
import { setPlaces } from '../../basics/log/workout-sets';
import { isWodMovement } from '../../training/session-plan/wod-rows';
import { doneSet } from '../entry/entered-set';
import { stampedSet } from '../log-set';
import { SKIPPED_NOTE } from './skip-set';
import { isPlanned, withoutPlannedSets } from './workout-edit';

/**
 * Whoever has logged the score of the workout that is going on has said what they did of it: those rounds are done, and no
 * further ones are asked for. A score that is put right counts them anew.
 */
export function withScoredRounds(state: AppState, score: WodScore, before: WodScore | undefined): AppState {
  const session = activeWorkout(state);
  if (!session || session.plan.id !== score.planId || score.loadKg !== undefined) return state;
  const moves = session.plan.blocks.filter(isWodMovement).map(({ exerciseId }) => exerciseId);
  const isOfWod = ({ exerciseId }: SetEvent) => moves.includes(exerciseId);
  const now = score.atUtc;
  const asPlanned = before ? withoutScore(state.sets, session.id, before, now) : state.sets;
  const done = setsDone(setsOfWorkout(asPlanned, session.id).filter(isOfWod), moves, score);
  const told = changeWorkoutSets(asPlanned, session.id, (set) => {
    if (!isPlanned(set) || !done.has(set.id)) return set;
    const { value: load, unit } = set.load;
    const entry = { amount: amountOf(set), load, unit: unit ?? state.unit, effort: UNTOLD, now };
    const logged = doneSet(set, entry);
    return logged ? stampedSet(state, logged) : set;
  });
  return { ...state, sets: withoutPlannedSets(told, session.id, now, isOfWod, SKIPPED_NOTE.en) };
}

const UNTOLD = { rir: null, rpe: null, effortSource: 'unknown' } as const;

/** Its sets as they were before an earlier score was logged, which is known by its moment. */
const withoutScore = (log: readonly SetEvent[], sessionId: string, score: WodScore, now: string) =>
  changeWorkoutSets(log, sessionId, (set) => {
    if (set.recordedAtUtc !== score.atUtc) return set;
    const revision = set.revision + 1;
    return { ...set, completion: 'planned', deletedAtUtc: null, note: null, recordedAtUtc: now, revision };
  });

/** The sets that the score says were done. A movement that was only begun when the time ran out isn't one of them. */
function setsDone(
  sets: readonly SetEvent[],
  moves: readonly string[],
  { capped = false, rounds = capped ? 0 : Number.POSITIVE_INFINITY, reps = 0 }: WodScore,
): ReadonlySet<string> {
  const inOrder = moves
    .flatMap((move, place) => {
      const own = sets.filter(({ exerciseId }) => exerciseId === move);
      const roundOf = setPlaces(own);
      return own.map((set, at) => ({ set, place, round: roundOf[at] ?? 1 }));
    })
    .sort((one, other) => one.round - other.round || one.place - other.place);
  const further = inOrder.filter(({ round }) => round > rounds);
  let left = reps;
  const firstMissed = further.findIndex(({ set }) => {
    left -= amountOf(set);
    return left < 0;
  });
  const reached = firstMissed < 0 ? further : further.slice(0, firstMissed);
  const full = inOrder.filter(({ round }) => round <= rounds);
  return new Set([...full, ...reached].map(({ set }) => set.id));
}

/** Reps, or the seconds of a timed movement. */
const amountOf = ({ reps, durationSeconds }: SetEvent): number => reps ?? durationSeconds ?? 0;
