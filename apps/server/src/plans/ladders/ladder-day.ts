import {
  type CalisthenicsLadderId,
  MS_PER_DAY,
  type MuscleId,
  muscleIdSchema,
  type SetEvent,
} from '@velmo/contracts';
import {
  CALISTHENICS_LADDERS,
  calisthenicsLadder,
  type ExerciseRecord,
  exerciseById,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  calisthenicsSessionSignals,
  calisthenicsSettings,
  kitAvailable,
  type LadderPositions,
  ladderPairRest,
  ladderPositions,
  olderAdult,
  type ResolvedCalisthenicsSettings,
  type SessionSignals,
  staleLadders,
} from '@velmo/training-engine';
import { type MuscleNeed, muscleNeeds } from '../lifting/muscle-needs';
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
  /** By muscle; what is too sore to be trained is left out. */
  readonly needs: ReadonlyMap<MuscleId, MuscleNeed>;
};

export function ladderDay(today: Today): LadderDay {
  const { profile, equipment, request, now, log } = today;
  const settings = calisthenicsSettings(profile, now);
  const isSuitable = suitabilityOfSteps(today);
  // Steps are earned by what was done, not by what is planned for the days before this one.
  const positions = ladderPositions({
    profile,
    equipment,
    events: request.events,
    now,
    older: olderAdult(profile, now),
    eligible: isSuitable,
  });
  const history = { now, events: log, profileId: profile.id, positions };
  return {
    settings,
    positions,
    isSuitable,
    signals: calisthenicsSessionSignals({ ...history, settings }),
    stale: staleLadders(history),
    resting: ladderPairRest({
      ...history,
      plannable: (id) => {
        const exercise = exerciseById(id);
        return exercise !== undefined && isSuitable(exercise);
      },
    }),
    daysSince: daysSinceTrained(log, now),
    needs: new Map(muscleNeeds(today, muscleIdSchema.options).map((need) => [need.muscleId, need])),
  };
}

/** Whether the place has what some step of a ladder needs, be the user allowed to do it or not. */
export const hasKitFor = (ladder: CalisthenicsLadderId, { equipment }: Today): boolean =>
  (calisthenicsLadder(ladder)?.steps ?? []).some(({ exerciseId }) => kitAvailable(equipment, exerciseId));

/** A ladder tells by itself what its user is ready for, whatever experience they have with weights. */
function suitabilityOfSteps({ profile, allows, now }: Today) {
  const isOlder = olderAdult(profile, now);
  const tooMuch = new Set([
    ...(isOlder && profile.experience !== 'advanced' ? UPSIDE_DOWN : []),
    ...(isOlder && profile.experience === 'beginner' ? LOWERED : []),
  ]);
  return (exercise: ExerciseRecord): boolean => !tooMuch.has(exercise.id) && allows(exercise, 'advanced');
}

/** The steps that lower the whole weight slowly, which leaves untrained muscles sore for days. */
const LOWERED = CALISTHENICS_LADDERS.flatMap(({ steps }) =>
  steps.filter(({ type }) => type === 'eccentric').map(({ exerciseId }) => exerciseId),
);

/** From these steps on a ladder is done upside down, where dizziness or a fall is worst. */
const FIRST_UPSIDE_DOWN = ['wall_walk', 'wall_hspu_negative', 'german_hang'];
const UPSIDE_DOWN = CALISTHENICS_LADDERS.flatMap(({ steps }) => {
  const first = steps.findIndex(({ exerciseId }) => FIRST_UPSIDE_DOWN.includes(exerciseId));
  return first < 0 ? [] : steps.slice(first).map(({ exerciseId }) => exerciseId);
});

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
