import {
  type CalisthenicsLadderId,
  type EquipmentProfile,
  type LocalizedText,
  remembered,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { CALISTHENICS_LADDERS, calisthenicsLadder, type ExerciseRecord } from '@velmo/exercise-catalog';
import { harmfulTo, isExerciseAllowed } from '../../selection/eligibility';
import { isForYoungerYears } from '../../selection/late-years';
import { gatesOf } from './ladder-gates';
import { readLadderLog } from './ladder-log';
import type { LadderPosition, LadderPositions } from './ladder-position';
import { type LadderSituation, placeLadder } from './place-ladder';
import { readRungs } from './rungs';
import { calisthenicsSettings } from './settings';
import { startStepsOf } from './start-steps';
import { tooEarlySteps } from './too-early';

export type LadderInput = {
  readonly profile: TrainingProfile;
  readonly now: string;
  readonly equipment: EquipmentProfile;
  /** In any order; of each set the latest revision. */
  readonly events: readonly SetEvent[];
  /** Refuses exercises beyond those that the profile rules out, such as what hurts today. */
  readonly eligible?: ((exercise: ExerciseRecord) => boolean) | undefined;
};

/** Gates ask where the user stands on ladders that have none. */
const LADDERS_IN_TURN = [
  ...CALISTHENICS_LADDERS.filter(({ gate }) => !gate),
  ...CALISTHENICS_LADDERS.filter(({ gate }) => gate),
];

/** The step that the user trains now on every ladder, and why. */
export const ladderPositions = (input: LadderInput): LadderPositions =>
  positionsOf(input.events, input.events.length, input.profile, input.now, input.equipment, input.eligible);

/** The overview, the check-in and the screens ask for the same positions, one after the other. */
const positionsOf = remembered(
  (
    events: LadderInput['events'],
    _count: number,
    profile: LadderInput['profile'],
    now: string,
    equipment: EquipmentProfile,
    eligible: LadderInput['eligible'],
  ): LadderPositions => placeLadders(readSituation({ events, profile, now, equipment, eligible })),
);

/** The steps of a ladder that its gates keep closed, each with the reason. */
export function lockedSteps(input: LadderInput, ladderId: string): ReadonlyMap<number, LocalizedText> {
  const locked = new Map<number, LocalizedText>();
  const ladder = calisthenicsLadder(ladderId);
  if (!ladder) return locked;
  const situation = readSituation(input);
  for (const { start, why } of gatesOf(ladder)) {
    // Whoever put themselves there today would find out.
    const level = { step: start, atUtc: input.now, source: 'user' } as const;
    const positions = placeLadders({ ...situation, levels: { ...situation.levels, [ladder.id]: level } });
    if (positions[ladder.id].status !== 'locked') continue;
    for (let step = start; step < ladder.steps.length; step++) {
      if (!locked.has(step)) locked.set(step, why);
    }
  }
  return locked;
}

function readSituation({ profile, now, equipment, events, eligible }: LadderInput): LadderSituation {
  const { levels, weighted, focus = 'strength' } = calisthenicsSettings(profile, now);
  const nowMs = Date.parse(now);
  const log = readLadderLog(events, nowMs, profile.id);
  const isHarmful = harmfulTo(profile, now);
  const isAllowed = (exercise: ExerciseRecord) =>
    isExerciseAllowed(exercise, profile) && !isHarmful(exercise) && (eligible?.(exercise) ?? true);
  const rungs = new Map(
    CALISTHENICS_LADDERS.map((ladder) => {
      const tooEarly = tooEarlySteps(ladder, profile, log, now);
      const isOpen = (exercise: ExerciseRecord) =>
        !tooEarly.has(exercise.id) && !isForYoungerYears(exercise, profile, now) && isAllowed(exercise);
      return [ladder, readRungs(ladder, { equipment, weighted, eligible: isOpen })];
    }),
  );
  return {
    levels,
    focus,
    startSteps: startStepsOf(profile, now),
    nowMs,
    log,
    rungsOf: (ladder) => rungs.get(ladder) ?? [],
    hasParallettes: equipment.availability.parallettes === 'present',
  };
}

function placeLadders(situation: LadderSituation): LadderPositions {
  const positions: Partial<Record<CalisthenicsLadderId, LadderPosition>> = {};
  for (const ladder of LADDERS_IN_TURN) positions[ladder.id] = placeLadder(ladder, situation, positions);
  return positions as LadderPositions;
}
