import {
  type CalisthenicsLadderId,
  groupBy,
  MS_PER_DAY,
  type MuscleId,
  muscleIdSchema,
  type SetEvent,
} from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import {
  calisthenicsSessionSignals,
  calisthenicsSettings,
  type LadderPosition,
  type LadderPositions,
  ladderPairRest,
  ladderPositions,
  MOST_REPS,
  olderAdult,
  performedSets,
  type ResolvedCalisthenicsSettings,
  type SessionSignals,
  setRir,
  staleLadders,
} from '@velmo/training-engine';
import type { MuscleNeed } from '../lifting/muscle-need';
import { muscleNeeds } from '../lifting/muscle-needs';
import type { Today } from '../today';

/** Where the user stands on the ladders today, and what the last workouts ask of this one. */
export type LadderDay = {
  readonly settings: ResolvedCalisthenicsSettings;
  readonly positions: LadderPositions;
  readonly signals: SessionSignals;
  /** Whether the user could do a step here, were they strong enough for it. */
  readonly isSuitable: (exercise: ExerciseRecord) => boolean;
  /** Left out for a week, the longest first. */
  readonly stale: readonly CalisthenicsLadderId[];
  /** Exercises whose ladder is well ahead of its partner. */
  readonly resting: ReadonlySet<string>;
  readonly daysSince: ReadonlyMap<CalisthenicsLadderId, number>;
  /** What was done of each step the last time. */
  readonly lastSets: ReadonlyMap<string, readonly SetEvent[]>;
  /** By muscle; what is too sore to be trained is left out. */
  readonly needs: ReadonlyMap<MuscleId, MuscleNeed>;
};

export function ladderDay(today: Today): LadderDay {
  const { profile, equipment, request, now, log } = today;
  const settings = calisthenicsSettings(profile, now);
  // A ladder tells by itself what its user is ready for, whatever experience they have with weights.
  const isSuitable = (exercise: ExerciseRecord) => today.allows(exercise, 'advanced');
  // Steps are earned by what was done, not by what is planned for the days before this one.
  const positions = ladderPositions({
    profile,
    equipment,
    events: request.events,
    now,
    eligible: isSuitable,
  });
  // What never comes for the user keeps its partner waiting for nothing.
  const worthwhile = Object.values(positions).filter(
    (position) => isWorthwhile(position) && suitsShoulders(position.ladder, today),
  );
  const history = { now, events: log, profileId: profile.id, positions };
  return {
    settings,
    positions,
    isSuitable,
    signals: calisthenicsSessionSignals({ ...history, settings }),
    stale: staleLadders(history).filter((id) => worthwhile.some(({ ladder }) => ladder === id)),
    resting: ladderPairRest({
      ...history,
      plannable: (id) => worthwhile.some(({ exerciseId }) => exerciseId === id),
    }),
    daysSince: daysSinceTrained(log, now),
    lastSets: setsOfLastTime(performedSets(request.events, now)),
    needs: new Map(muscleNeeds(today, muscleIdSchema.options).map((need) => [need.muscleId, need])),
  };
}

/** Dips turn the arms far back, and push-ups with the hips up put the head down. */
const FOR_YOUNG_SHOULDERS: readonly CalisthenicsLadderId[] = ['dip', 'overhead'];

export const suitsShoulders = (ladder: CalisthenicsLadderId, { profile, now }: Today): boolean =>
  !FOR_YOUNG_SHOULDERS.includes(ladder) || profile.experience === 'advanced' || !olderAdult(profile, now);

/** Whether a step makes the user stronger: neither one that was finished and has no kit for the next, nor one still too hard. */
export const isWorthwhile = ({ blockedByKit, exerciseId, isTooHard }: LadderPosition): boolean =>
  blockedByKit === undefined && (!isTooHard || exerciseId === ROW_FOR_ALL);
/** With the bar set higher, or the knees bent, everybody can row themselves up. */
const ROW_FOR_ALL = 'inverted_row';

/** Whether nothing but the experience that somebody named tells that they can do a step. */
export const isGuess = (
  { ladder, status }: LadderPosition,
  { settings }: Pick<LadderDay, 'settings'>,
  { profile }: Today,
): boolean =>
  status === 'start' && settings.levels[ladder] === undefined && profile.experience !== 'advanced';

/** Whether a step of the pull-ups or dips only gets hands and shoulders ready for one. */
export const isHang = ({ ladder, exerciseId }: Pick<LadderPosition, 'ladder' | 'exerciseId'>): boolean =>
  (ladder === 'pull' || ladder === 'dip') &&
  (exerciseId === 'scapular_pullup' || ladderStepOf(exerciseId)?.step.type === 'hold');

/** Whether a step is nothing but the way down. */
export const isLoweredOnly = ({ exerciseId }: LadderPosition): boolean =>
  ladderStepOf(exerciseId)?.step.type === 'eccentric';

/** Whether a step was done as often as makes sense, with none after it that the user could go on to. */
export const isOutgrownStep = ({ nextExerciseId, shortest }: LadderPosition): boolean =>
  nextExerciseId === undefined && (shortest ?? 0) >= MOST_REPS;

/** Whether each set of a step went so often the last time that it is no work any more, or would have, had it left no more than usual. */
export const hasBecomeEasy = (exerciseId: string, { lastSets }: Pick<LadderDay, 'lastSets'>): boolean =>
  lastSets.get(exerciseId)?.every((set) => {
    const spare = Math.max(0, (setRir(set) ?? 0) - USUAL_RIR);
    return (set.reps ?? 0) + spare >= MOST_REPS;
  }) === true;
const USUAL_RIR = 2;

function daysSinceTrained(log: readonly SetEvent[], now: string): Map<CalisthenicsLadderId, number> {
  const nowMs = Date.parse(now);
  const days = new Map<CalisthenicsLadderId, number>();
  for (const { exerciseId, occurredAtUtc, kind, deletedAtUtc } of log) {
    const ladder = ladderStepOf(exerciseId)?.ladder.id;
    if (!ladder || deletedAtUtc || (kind !== 'working' && kind !== 'skill')) continue;
    const ago = (nowMs - Date.parse(occurredAtUtc)) / MS_PER_DAY;
    if (ago >= 0) days.set(ladder, Math.min(ago, days.get(ladder) ?? ago));
  }
  return days;
}

function setsOfLastTime(events: readonly SetEvent[]): ReadonlyMap<string, readonly SetEvent[]> {
  const steps = events.filter(
    ({ exerciseId, kind, completion }) =>
      (kind === 'working' || kind === 'skill') &&
      completion === 'completed' &&
      ladderStepOf(exerciseId) !== undefined,
  );
  const byStep = groupBy(steps, ({ exerciseId }) => exerciseId);
  return new Map(
    [...byStep].map(([id, sets]) => [
      id,
      sets.filter(({ sessionId }) => sessionId === sets.at(-1)?.sessionId),
    ]),
  );
}
