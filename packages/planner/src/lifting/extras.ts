import type { MuscleId, TrainingMix } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  type ExerciseGroup,
  mixExtraMinutes,
  type PlanBlock,
  resolveTrainingFormula,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { carePrimers } from '../care-session';
import { balanceBlocks } from '../light/balance';
import { cardioBlock } from '../light/cardio-session';
import { type Circuit, circuitFor } from '../light/circuit';
import { mobilityBlocks } from '../light/drill-sessions';
import { chooseDrills, drillBlock, drillsOfRole } from '../light/drills';
import { groupSeconds, secondsOf } from '../session-plan';
import type { Today } from '../today';
import { targetsOf } from './targets';

/** What the user's mix puts around the lifting. */
export type Extras = {
  readonly before: readonly PlanBlock[];
  readonly after: readonly PlanBlock[];
  readonly exerciseGroups: readonly ExerciseGroup[];
  /** What they take from the session's own time. */
  readonly secondsInside: number;
};

type Part = Circuit & {
  readonly isBefore?: true;
  /** It takes its time from the session, whatever the mix says of extras. */
  readonly isMainWork?: true;
};

const SHORTEST_FINISHER_MINUTES = 5;
const LEGS: readonly MuscleId[] = ['quadriceps', 'hamstrings'];
/** On a day for the arms, whatever they do, the shoulders are warmed up all around. */
const SHOULDER_GIRDLE: readonly MuscleId[] = [
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'upper_back',
  'traps',
];
const BALANCE_SECONDS = 360;
/** Of a session, however short. */
const MOST_FOR_BALANCE = 0.15;
const BALANCE_SETS = 2;
/** Extras inside the session leave the lifting at least as much time as they take. */
const MOST_INSIDE = 0.5;

export function extrasAround(liftedIds: readonly string[], today: Today): Extras {
  const { profile, now } = today;
  const mix = resolveTrainingMix(profile, now);
  const isInside = mix.extrasInsideDuration === true;
  const room = isInside ? profile.durationMinutes * 60 * MOST_INSIDE : Number.POSITIVE_INFINITY;
  const parts = fitting(partsOf(mix, liftedIds, today), room);
  const blocksOf = (some: readonly Part[]) => some.flatMap(({ blocks }) => blocks);
  const secondsOfParts = (some: readonly Part[]) =>
    some.reduce((total, each) => total + secondsOfPart(each), 0);
  // Nothing takes longer than the user was told: what else there is, as drills for a sore area, takes its time from the lifts.
  const { cardioFinisherMinutes } = resolveTrainingFormula(profile, now);
  const toldSeconds = isInside ? 0 : mixExtraMinutes(mix, cardioFinisherMinutes) * 60;
  const mainSeconds = secondsOfParts(parts.filter(({ isMainWork }) => isMainWork));
  return {
    before: blocksOf(parts.filter(({ isBefore }) => isBefore)),
    after: inOrder(blocksOf(parts.filter(({ isBefore }) => !isBefore))),
    exerciseGroups: parts.flatMap(({ exerciseGroups }) => exerciseGroups),
    secondsInside: mainSeconds + Math.max(0, secondsOfParts(parts) - mainSeconds - toldSeconds),
  };
}

/** The most useful first. */
function partsOf(mix: TrainingMix, liftedIds: readonly string[], today: Today): Part[] {
  const muscles = [...new Set(liftedIds.flatMap(targetsOf))];
  const isForArms = !muscles.some((muscle) => LEGS.includes(muscle));
  const warmed = isForArms ? [...new Set([...muscles, ...SHOULDER_GIRDLE])] : muscles;
  const drills = (role: 'warmup' | 'cooldown', code: string, minutes: number) =>
    part(drillsFor(role, code, minutes, role === 'warmup' ? warmed : muscles, today));
  const finisherMinutes = resolveTrainingFormula(today.profile, today.now).cardioFinisherMinutes;
  const finisher =
    finisherMinutes >= SHORTEST_FINISHER_MINUTES ? cardioBlock(today, 'zone2', finisherMinutes) : null;
  const hasPrimers = activeCareMode(today.profile)?.plan === 'alongside';
  const circuit = circuitFor(today, mix.functionalBlockMinutes * 60, 'functional', liftedIds);
  return [
    { ...drills('warmup', 'WARMUP_BLOCK', mix.warmupMinutes), isBefore: true },
    { ...part(hasPrimers ? carePrimers(today) : []), isBefore: true },
    { ...part(balanceFirst(today)), isBefore: true, isMainWork: true },
    drills('cooldown', 'COOLDOWN_BLOCK', mix.cooldownMinutes),
    circuit ?? part([]),
    part(finisher ? [asFinisher(finisher)] : []),
    part(mobilityBlocks(today, mix.mobilityBlockMinutes * 60, 'mobility')),
  ];
}

const part = (blocks: readonly PlanBlock[]): Part => ({ blocks, exerciseGroups: [] });

/** Who trains for balance practises it while the legs are fresh. */
function balanceFirst(today: Today): PlanBlock[] {
  if (today.profile.goal !== 'stability') return [];
  const seconds = Math.min(BALANCE_SECONDS, today.profile.durationMinutes * 60 * MOST_FOR_BALANCE);
  return balanceBlocks(today, seconds, BALANCE_SETS, [{ code: 'BALANCE_FIRST' }]);
}

const asFinisher = (block: PlanBlock): PlanBlock => ({
  ...block,
  role: 'finisher',
  reasons: [{ code: 'CARDIO_FINISHER' }, ...block.reasons],
});

/** The parts that there is room for. A drill may serve several of them, and is done for the first. */
function fitting(parts: readonly Part[], room: number): Part[] {
  const done = new Set<string>();
  let left = room;
  return parts.flatMap((each) => {
    const blocks = each.blocks.filter(({ exerciseId }) => !done.has(exerciseId));
    const isWhole = blocks.length === each.blocks.length;
    const own = { ...each, blocks, exerciseGroups: isWhole ? each.exerciseGroups : [] };
    const seconds = secondsOfPart(own);
    if (seconds > left) return [];
    left -= seconds;
    for (const { exerciseId } of blocks) done.add(exerciseId);
    return [own];
  });
}

const secondsOfPart = (some: Part): number => secondsOf(some.blocks) + groupSeconds(some);

/** Stretches come last, whatever there was room for. */
const inOrder = (blocks: readonly PlanBlock[]): PlanBlock[] => [
  ...blocks.filter(({ role }) => role !== 'cooldown'),
  ...blocks.filter(({ role }) => role === 'cooldown'),
];

/** For the muscles that the session is about. */
function drillsFor(
  role: 'warmup' | 'cooldown',
  code: string,
  minutes: number,
  muscles: readonly MuscleId[],
  today: Today,
): PlanBlock[] {
  const candidates = drillsOfRole(today, role);
  const blocksOf = (drills: readonly ExerciseRecord[]) =>
    drills.map((drill) => drillBlock(drill, role, [{ code }], today));
  const fitting = chooseDrills(today, candidates, minutes * 60, muscles);
  const blocks = blocksOf(fitting);
  if (fitting.length > 1 || role === 'cooldown') return blocks;
  // Where hardly any is for these muscles, others that get the body going are better than to begin cold.
  const others = candidates.filter((drill) => !fitting.includes(drill));
  return [...blocks, ...blocksOf(chooseDrills(today, others, minutes * 60 - secondsOf(blocks)))];
}
