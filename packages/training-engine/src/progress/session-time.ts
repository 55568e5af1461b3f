import { remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '../basics/session';
import { countDoneSets } from '../load/session-shortening';
import { isExtraBlock } from '../week/mix';

/** When the running workout will end, and what to leave out if that is too late. */
export type SessionTimeStatus = {
  readonly elapsedSeconds: number;
  /** For all sets still to do. */
  readonly remainingSeconds: number;
  /** Length of the part of the workout that its planned length stands for. */
  readonly projectedSeconds: number;
  readonly targetSeconds: number;
  readonly overrunSeconds: number;
  readonly status: 'behind' | 'ahead' | 'onTrack';
  readonly projectedEndUtc: string;
  /** In the order in which to apply them. */
  readonly suggestedCuts: readonly SuggestedCut[];
};

export type SuggestedCut = {
  readonly exerciseId: string;
  readonly kind: 'dropBlock' | 'dropSet';
  readonly seconds: number;
};

type BlockProgress = {
  readonly block: PlanBlock;
  readonly isExtra: boolean;
  readonly setSeconds: number;
  readonly setsLeft: number;
  readonly secondsLeft: number;
  readonly secondsDone: number;
};

const LATE_SECONDS = 180;
const EARLY_SECONDS = 300;
/** What goes first when time is short; warm-ups stay. */
const EXTRA_CUTS: readonly PlanBlock['role'][] = ['finisher', 'functional', 'cooldown', 'mobility'];

export function sessionTimeStatus({
  plan,
  events,
  sessionId,
  startedAtUtc,
  now,
  targetMinutes = plan.durationMinutes,
  countExtras = false,
}: {
  readonly plan: Pick<SessionPlan, 'blocks' | 'durationMinutes'>;
  readonly events: readonly SetEvent[];
  readonly sessionId: string;
  /** Moved by the pauses, so that they don't count. */
  readonly startedAtUtc: string;
  readonly now: string;
  readonly targetMinutes?: number | undefined;
  /** Warm-up and extras belong to the planned length. */
  readonly countExtras?: boolean | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): SessionTimeStatus {
  const nowMs = Date.parse(now);
  const elapsedSeconds = Math.max(0, Math.round((nowMs - Date.parse(startedAtUtc)) / 1000));
  const sets = setsOfSession(events, sessionId);
  const blocks = withOpenSet(
    plan.blocks.map((block) => progressOf(block, sets)),
    sets,
    startedAtUtc,
    nowMs,
  );
  const counted = blocks.filter(({ isExtra }) => countExtras || !isExtra);
  const others = blocks.filter(({ isExtra }) => !countExtras && isExtra);

  const secondsLeft = total(counted, 'secondsLeft');
  const remainingSeconds = secondsLeft + total(others, 'secondsLeft');
  const projectedSeconds = Math.max(0, elapsedSeconds - total(others, 'secondsDone')) + secondsLeft;
  const targetSeconds = Math.round(targetMinutes * 60);
  const overrunSeconds = projectedSeconds - targetSeconds;
  const status = statusOf(overrunSeconds);
  return {
    elapsedSeconds,
    remainingSeconds,
    projectedSeconds,
    targetSeconds,
    overrunSeconds,
    status,
    projectedEndUtc: new Date(nowMs + remainingSeconds * 1000).toISOString(),
    suggestedCuts: status === 'behind' ? cutsFor(overrunSeconds, blocks, countExtras) : [],
  };
}

/** Screens ask every second. */
const setsOfSession = remembered((events: readonly SetEvent[], sessionId: string) =>
  events.filter((set) => set.sessionId === sessionId),
);

function progressOf(block: PlanBlock, sessionSets: readonly SetEvent[]): BlockProgress {
  const sets = Math.max(1, block.sets);
  const own = sessionSets.filter(({ exerciseId }) => exerciseId === block.exerciseId);
  const setsDone = Math.min(sets, countDoneSets(own)) - sidesToCome(own) / 2;
  const setSeconds = block.estimatedSeconds / sets;
  return {
    block,
    isExtra: isExtraBlock(block),
    setSeconds,
    setsLeft: sets - setsDone,
    secondsLeft: Math.round((sets - setsDone) * setSeconds),
    secondsDone: Math.round(setsDone * setSeconds),
  };
}

/** How many sets wait for their other side. */
function sidesToCome(sets: readonly SetEvent[]): number {
  const logged = sets.filter(({ pairedSetId, deletedAtUtc }) => pairedSetId !== null && !deletedAtUtc);
  const done = new Set(
    logged.flatMap(({ completion, pairedSetId }) => (completion === 'completed' ? pairedSetId : [])),
  );
  return logged.filter(({ completion, pairedSetId }) => completion === 'planned' && done.has(pairedSetId))
    .length;
}

/** Time that went into the set that is going on counts as done, or half an hour of cardio is late until it is logged. */
function withOpenSet(
  blocks: readonly BlockProgress[],
  sessionSets: readonly SetEvent[],
  startedAtUtc: string,
  nowMs: number,
): readonly BlockProgress[] {
  const done = sessionSets.filter(
    ({ completion, deletedAtUtc }) => completion === 'completed' && !deletedAtUtc,
  );
  const last = latestOf(done);
  // Its warm-up sets are a part of it.
  const lastWork = latestOf(done.filter(({ kind }) => kind !== 'warmup'));
  const lastPlace = blocks.findIndex(({ block }) => block.exerciseId === last?.exerciseId);
  const isOpen = ({ setsLeft }: BlockProgress) => setsLeft > 0;
  const open = blocks.slice(Math.max(0, lastPlace)).find(isOpen) ?? blocks.find(isOpen);
  const sinceMs = Math.max(Date.parse(startedAtUtc), Date.parse(lastWork?.occurredAtUtc ?? startedAtUtc));
  const sinceSeconds = Math.max(0, Math.round((nowMs - sinceMs) / 1000));
  return blocks.map((each) => {
    if (each !== open) return each;
    // Of a set with one side done, the other is left.
    const openSeconds = each.setSeconds * (each.setsLeft % 1 || 1);
    const spent = Math.min(sinceSeconds, Math.round(openSeconds));
    return { ...each, secondsLeft: each.secondsLeft - spent, secondsDone: each.secondsDone + spent };
  });
}

const latestOf = (sets: readonly SetEvent[]): SetEvent | undefined =>
  sets.reduce<SetEvent | undefined>(
    (latest, set) => (latest && latest.occurredAtUtc > set.occurredAtUtc ? latest : set),
    undefined,
  );

const total = (blocks: readonly BlockProgress[], seconds: 'secondsLeft' | 'secondsDone'): number =>
  blocks.reduce((sum, block) => sum + block[seconds], 0);

function statusOf(overrunSeconds: number): SessionTimeStatus['status'] {
  if (overrunSeconds > LATE_SECONDS) return 'behind';
  return overrunSeconds < -EARLY_SECONDS ? 'ahead' : 'onTrack';
}

/** Whole extras first, if they count, then the last set of each exercise, from the last exercise on. */
function cutsFor(
  overrunSeconds: number,
  blocks: readonly BlockProgress[],
  countExtras: boolean,
): readonly SuggestedCut[] {
  const extras = countExtras
    ? EXTRA_CUTS.flatMap((role) =>
        blocks.filter(({ block, isExtra, setsLeft }) => isExtra && block.role === role && setsLeft > 0),
      )
    : [];
  const longBlocks = blocks.filter(({ isExtra, setsLeft }) => !isExtra && setsLeft > 1).reverse();
  const candidates = [
    ...extras.map(({ block, secondsLeft }) => ({ block, kind: 'dropBlock' as const, seconds: secondsLeft })),
    ...longBlocks.map(({ block, setSeconds }) => ({ block, kind: 'dropSet' as const, seconds: setSeconds })),
  ];

  const cuts: SuggestedCut[] = [];
  let uncovered = overrunSeconds;
  for (const { block, kind, seconds } of candidates) {
    if (uncovered <= 0) break;
    cuts.push({ exerciseId: block.exerciseId, kind, seconds: Math.round(seconds) });
    uncovered -= seconds;
  }
  return cuts;
}
