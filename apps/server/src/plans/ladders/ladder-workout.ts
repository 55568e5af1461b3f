import type { CalisthenicsLadderId, LocalizedText, MuscleId } from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import {
  calisthenicsGroups,
  type ExerciseGroup,
  hybridGroupOfLadder,
  type PlanBlock,
  type ReasonToken,
} from '@velmo/training-engine';
import type { PlannedWorkout } from '../bundle-day';
import { alternativesFor } from '../lifting/alternatives';
import { demandOf } from '../lifting/demand';
import { suitabilityFor } from '../lifting/exercise-choice';
import { fillSession } from '../lifting/fill-session';
import { loadedBlocks } from '../lifting/loaded-block';
import { muscleNeeds } from '../lifting/muscle-needs';
import type { PlannedLift } from '../lifting/planned-lift';
import { reasonsOfLimits } from '../lifting/reasons-of-limits';
import { framedWorkout, sessionFrame } from '../lifting/session-frame';
import type { SlotOfTheDay } from '../lifting/slot-of-the-day';
import { inTrainingOrder } from '../lifting/training-order';
import { secondsOf } from '../session-plan';
import type { Today } from '../today';
import { ladderAlternatives, ladderBlock } from './ladder-block';
import { laddersInTurn } from './ladder-choice';
import type { LadderDay } from './ladder-day';
import { ladderPicks, secondsOfPicks, withMoreSets } from './ladder-picks';
import { skillPractice } from './skill-practice';

/** How a workout shares its time between ladders and other exercises. */
export type LadderMix = {
  readonly title: LocalizedText;
  readonly ladders: ReadonlySet<CalisthenicsLadderId>;
  /** Of the time that skills leave. */
  readonly ladderShare: number;
  readonly others: readonly ExerciseRecord[];
  /** Whether the others only end the workout, with as little as this says. */
  readonly finisher?: { readonly exercises: number; readonly sets: number };
  readonly maxSkills?: number;
  readonly reasons: readonly ReasonToken[];
};

/** Skills while one is fresh, then the ladders, then what else there is time for; null without any ladder. */
export function ladderWorkout(
  today: Today,
  { slot, reasons }: SlotOfTheDay,
  day: LadderDay,
  mix: LadderMix,
): PlannedWorkout | null {
  const demand = demandOf(today);
  const suitability = suitabilityFor(today, demand);
  // Every day has room for the trunk, unless the user has chosen the muscles.
  const muscles: readonly MuscleId[] =
    today.profile.split === 'custom' ? slot.muscles : [...new Set<MuscleId>([...slot.muscles, 'abs'])];
  const needs = muscleNeeds(today, slot.muscles);
  const practice = skillPractice(today, day, demand, mix.maxSkills);
  const skillIds = practice.blocks.map(({ exerciseId }) => exerciseId);
  const inTurn = laddersInTurn(today, day, mix.ladders, muscles);

  const pick = (seconds: number, extraIds: readonly string[] = []) => {
    const taken = new Set([...skillIds, ...extraIds]);
    const time = seconds - secondsOf(practice.blocks);
    const open = inTurn.filter(({ exerciseId }) => !taken.has(exerciseId));
    const usual = ladderPicks(open, today, day, demand, time * mix.ladderShare);
    const lifts = mix.others.filter(({ id }) => !taken.has(id));
    const othersBeside = (ladders: readonly PlannedLift[]) =>
      fillSession({ ...today, lifts }, demand, needs, suitability, time - secondsOfPicks(ladders), ladders);
    if (mix.finisher) {
      const ladders = withMoreSets(usual, today, time - secondsOfPicks(usual));
      return { usual, ladders, others: asFinisher(othersBeside(ladders), mix.finisher) };
    }
    const others = othersBeside(usual);
    const left = time - secondsOfPicks([...usual, ...others]);
    return { usual, ladders: withMoreSets(usual, today, left), others };
  };
  const frame = sessionFrame(today, (seconds) => {
    const { ladders, others } = pick(seconds);
    return [...skillIds, ...[...ladders, ...others].map(({ exercise }) => exercise.id)];
  });
  const { ladders, others, usual } = pick(frame.seconds, frame.exerciseIds);
  if (ladders.length === 0) return null;

  const blocks = ladders.map((each) => ladderBlock(each, today, demand));
  const exerciseGroups = calisthenicsGroups(blocks);
  const ordered = inGroups(blocks, exerciseGroups);
  const lifts = inTrainingOrder(others);
  const picks = [...ladders, ...lifts];
  const isFilled = mix.finisher && (others.length > 0 || secondsOfPicks(ladders) > secondsOfPicks(usual));
  const codes = {
    CALI_SKILLS_FIRST: practice.blocks.length > 0,
    CALI_PAIRS: exerciseGroups.some(({ kind }) => kind === 'superset'),
    CALI_TIME_FILLED: isFilled,
  };
  return framedWorkout(today, frame, {
    focus: slot.id,
    title: mix.title,
    blocks: [...practice.blocks, ...ordered, ...loadedBlocks(lifts, today, demand)],
    exerciseGroups,
    alternatives: [
      ...practice.blocks.map(() => []),
      ...ordered.flatMap(({ exerciseId }) => {
        const own = ladders.find(({ exercise }) => exercise.id === exerciseId);
        return own ? [ladderAlternatives(own, picks, today, day, demand, suitability)] : [];
      }),
      ...lifts.map((each) => alternativesFor(each, picks, today, demand, suitability)),
    ],
    reasons: [
      ...mix.reasons,
      ...reasons,
      ...Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : [])),
      ...practice.reasons,
      ...day.signals.reasons,
      ...demand.reasons,
      ...reasonsOfLimits(today),
    ],
  });
}

const asFinisher = (
  lifts: readonly PlannedLift[],
  { exercises, sets }: NonNullable<LadderMix['finisher']>,
): PlannedLift[] =>
  lifts.slice(0, exercises).map((lift) => ({
    ...lift,
    dose: {
      ...lift.dose,
      sets: Math.min(sets, lift.dose.sets),
      reasons: [{ code: 'CALI_FINISHER' }, ...lift.dose.reasons],
    },
  }));

/** The partners of a group stand together; the trunk, which holds everything else, is trained last. */
function inGroups(blocks: readonly PlanBlock[], groups: readonly ExerciseGroup[]): PlanBlock[] {
  const isCore = ({ exerciseId }: PlanBlock) =>
    hybridGroupOfLadder(ladderStepOf(exerciseId)?.ladder.id ?? '') === 'core';
  const inOrder = [...blocks.filter((block) => !isCore(block)), ...blocks.filter(isCore)];
  const together = inOrder.flatMap((block) => {
    const group = groups.find(({ exerciseIds }) => exerciseIds.includes(block.exerciseId));
    if (!group) return [block];
    return group.exerciseIds.flatMap((id) => blocks.find(({ exerciseId }) => exerciseId === id) ?? []);
  });
  return [...new Set(together)];
}
