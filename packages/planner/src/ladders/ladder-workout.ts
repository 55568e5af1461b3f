/*
 * Builds a workout from skill practice, ladder steps and other lifts, or null when neither a
 * ladder nor a big lift fits. Demand, suitability and candidates are worked out once, then the
 * content is chosen from them at least once more than the session frame asks for it: the frame
 * needs exercise ids to settle its seconds, and the final choice needs those seconds. Time left
 * after that choice may lengthen the rests, which has to happen before the picks become blocks.
 * Ladder blocks are then ordered and paired, and those for the trunk are split off to go after the
 * lifts.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import {
  calisthenicsGroups,
  type ExerciseGroup,
  hybridGroupOfLadder,
  isBigLift,
  type PlanBlock,
  type ReasonToken,
} from '@velmo/training-engine';
import { alternativesFor } from '../lifting/alternatives';
import { demandOf } from '../lifting/demand';
import { suitabilityFor } from '../lifting/exercise-choice';
import { loadedBlocks } from '../lifting/loaded-block';
import { muscleNeeds } from '../lifting/muscle-needs';
import { type PlannedLift, secondsOfPicks } from '../lifting/planned-lift';
import { reasonsOfLimits } from '../lifting/reasons-of-limits';
import { framedWorkout, sessionFrame } from '../lifting/session-frame';
import { musclesOfDay, type SlotOfTheDay } from '../lifting/slot-of-the-day';
import { inTrainingOrder } from '../lifting/training-order';
import type { PlannedWorkout } from '../planned-workout';
import { secondsOf } from '../session-plan';
import type { Today } from '../today';
import { ladderAlternatives, ladderBlock } from './ladder-block';
import { laddersInTurn } from './ladder-choice';
import type { LadderDay } from './ladder-day';
import { skillPractice } from './skill-practice';
import { type LadderMix, workoutContent } from './workout-content';

/** Skills while one is fresh, then the ladders, then what else there is time for; null without anything big. */
export function ladderWorkout(
  today: Today,
  { slot, reasons }: SlotOfTheDay,
  day: LadderDay,
  mix: LadderMix & {
    readonly title: LocalizedText;
    readonly maxSkills?: number;
    readonly reasons: readonly ReasonToken[];
  },
): PlannedWorkout | null {
  const { profile } = today;
  const demand = demandOf(today);
  const suitability = suitabilityFor(today, demand);
  const practice = skillPractice(today, day, demand, mix.maxSkills);
  const candidates = {
    skills: practice.blocks,
    ladders: laddersInTurn(today, day, mix.ladders, musclesOfLadders(slot.muscles, today)),
    needs: muscleNeeds(today, musclesOfDay(slot, today)),
    suitability,
  };
  // Takes the seconds as an argument because the frame tries out content before its length is
  // settled. The candidates stay the same between calls, so only the time and the taken ids can
  // change the outcome.
  const contentFor = (seconds: number, takenIds?: readonly string[]) =>
    workoutContent(mix, candidates, today, day, demand, seconds, takenIds);
  const frame = sessionFrame(today, (seconds) => {
    const { skills, ladders, others } = contentFor(seconds);
    const exercises = [...ladders, ...others].map(({ exercise }) => exercise.id);
    return [...skills.map(({ exerciseId }) => exerciseId), ...exercises];
  });
  const content = contentFor(frame.seconds, frame.exerciseIds);
  const { skills, others, isFilled } = content;
  // Counted before any rest is lengthened, so this is the time that longer rests may use up.
  const left = frame.seconds - secondsOf(skills) - secondsOfPicks([...content.ladders, ...others]);
  // Ample time has two effects: rests grow, and the ladders are no longer paired. Beginners and
  // days with fewer sets keep their short rests, however much time is left.
  const isUnhurried = profile.experience !== 'beginner' && demand.fewerSets === 0 && left >= SECONDS_TO_REST;
  const ladders = isUnhurried ? withFullRests(content.ladders, left) : content.ladders;
  // Skills alone don't make a workout, nor do small lifts.
  if (ladders.length === 0 && !others.some(({ exercise }) => isBigLift(exercise))) return null;

  const lifts = inTrainingOrder(others);
  const picks = [...ladders, ...lifts];
  const { blocks, exerciseGroups } = grouped(
    ladders.map((each) => ladderBlock(each, today, demand)),
    day,
    isUnhurried || isNewcomer(today),
  );
  // The trunk goes after the lifts, so the blocks are split here. The lists of blocks and
  // alternatives below name their parts in the same order; move a part in one and it must move in
  // the other.
  const trunk = blocks.filter(isForTrunk);
  const beforeLifts = blocks.filter((block) => !isForTrunk(block));
  const alternativesOf = ({ exerciseId }: PlanBlock) => {
    // Looked up by id, since grouping may have changed the order and the index no longer leads
    // back to the pick.
    const own = ladders.find(({ exercise }) => exercise.id === exerciseId);
    return own ? ladderAlternatives(own, picks, today, day, demand, suitability) : [];
  };
  const codes = {
    CALI_SKILLS_FIRST: skills.length > 0,
    CALI_PAIRS: exerciseGroups.some(({ kind }) => kind === 'superset'),
    CALI_TIME_FILLED: isFilled,
  };
  return framedWorkout(today, frame, demand, {
    focus: slot.id,
    title: mix.title,
    blocks: [...skills, ...beforeLifts, ...loadedBlocks(lifts, today, demand), ...trunk],
    exerciseGroups,
    alternatives: [
      ...skills.map(() => []),
      ...beforeLifts.map(alternativesOf),
      ...lifts.map((each) => alternativesFor(each, picks, today, demand, suitability)),
      ...trunk.map(alternativesOf),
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

/** Nobody goes home much earlier from hard sets with short rests. */
const SECONDS_TO_REST = 600;
const FULL_REST_SECONDS = 150;
const REST_STEP_SECONDS = 15;

/** With rests as long as strength takes, as far as the time that is left goes. */
function withFullRests(ladders: readonly PlannedLift[], seconds: number): readonly PlannedLift[] {
  // Timed holds keep their rest and don't count towards the share.
  const isHard = ({ dose: { durationSeconds } }: PlannedLift) => durationSeconds === null;
  // Only the rests between sets count: three sets have two.
  const rests = ladders.filter(isHard).reduce((total, { dose }) => total + dose.sets - 1, 0);
  // Rounded down to whole steps, so the added rest stays within the time left. With 700 seconds
  // and 12 rests, each could get 58, which becomes 45. The 1 avoids dividing by zero when there is
  // no rest to lengthen.
  const more = REST_STEP_SECONDS * Math.floor(seconds / Math.max(1, rests) / REST_STEP_SECONDS);
  // A rest of 90 with 45 more becomes 135; one of 120 stops at 150. The outer maximum keeps a rest
  // that was already longer than that.
  const longer = (rest: number) => Math.max(rest, Math.min(FULL_REST_SECONDS, rest + more));
  return ladders.map((lift) =>
    isHard(lift) ? { ...lift, dose: { ...lift.dose, restSeconds: longer(lift.dose.restSeconds) } } : lift,
  );
}

/** Nobody learns the moves and who takes turns with whom in one week. */
const isNewcomer = ({ profile, request: { events } }: Today): boolean =>
  profile.experience === 'beginner' &&
  new Set(events.map(({ sessionId }) => sessionId)).size < SESSIONS_BEFORE_PAIRS;
const SESSIONS_BEFORE_PAIRS = 3;

/** Every day has room for the trunk, unless the user has chosen the muscles. */
export const musclesOfLadders = (muscles: readonly MuscleId[], { profile }: Today): readonly MuscleId[] =>
  profile.split === 'custom' ? muscles : [...new Set<MuscleId>([...muscles, 'abs'])];

const isForTrunk = ({ exerciseId }: PlanBlock): boolean =>
  hybridGroupOfLadder(ladderStepOf(exerciseId)?.ladder.id ?? '') === 'core';

/**
 * The blocks with the partners of each pair together. What was left out for long comes first; the trunk, which holds
 * everything else, comes last.
 */
function grouped(
  ladders: readonly PlanBlock[],
  { stale }: LadderDay,
  oneByOne: boolean,
): { readonly blocks: readonly PlanBlock[]; readonly exerciseGroups: ExerciseGroup[] } {
  const groups = oneByOne ? [] : calisthenicsGroups(ladders);
  const rank = (block: PlanBlock) => {
    // Asked before staleness, so a trunk ladder left out for long still ranks last.
    if (isForTrunk(block)) return 2;
    const ladder = ladderStepOf(block.exerciseId)?.ladder.id;
    return ladder && stale.includes(ladder) ? 0 : 1;
  };
  // Sorts a copy, and equal ranks keep the order in which the ladders were picked.
  const inOrder = [...ladders].sort((one, other) => rank(one) - rank(other));
  // Each partner brings its whole group along, so a pair shows up twice; the sets below keep the
  // first showing. With A and C paired, A, B, C becomes A, C, B, A, C and then A, C, B.
  const blocks = inOrder.flatMap((block) => {
    const group = groups.find(({ exerciseIds }) => exerciseIds.includes(block.exerciseId));
    return group ? inOrder.filter(({ exerciseId }) => group.exerciseIds.includes(exerciseId)) : [block];
  });
  // Group members are listed in the final order of the blocks, whatever order the grouping gave
  // them.
  const ids = [...new Set(blocks)].map(({ exerciseId }) => exerciseId);
  return {
    blocks: [...new Set(blocks)],
    exerciseGroups: groups.map((group) => ({
      ...group,
      exerciseIds: ids.filter((id) => group.exerciseIds.includes(id)),
    })),
  };
}
