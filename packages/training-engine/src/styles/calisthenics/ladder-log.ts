import type { CalisthenicsLadderId, SetEvent } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import { DAY_MS, finite } from '../../basics/numbers';
import { isTimedStep } from './step-spec';

/** How long a set tells what the user has trained before, and how long it shows what the user can do. */
const MEMORY_DAYS = 400;
const FORM_DAYS = 120;

const EASY_RIR = 4;

/** A finished set on a step, or on what does the step's work with other kit. */
export type LadderSet = {
  readonly set: SetEvent;
  readonly atMs: number;
  readonly step: number;
  /** Reps, or seconds on timed steps; undefined when none were logged. */
  readonly value: number | undefined;
};

/** What the set log tells of the ladders. Steps go by their exercise. */
export type LadderLog = {
  /** Oldest first. */
  readonly setsOf: (ladder: CalisthenicsLadderId) => readonly LadderSet[];
  /** Whether a session broke off a set of the step. */
  readonly isUnfinished: (stepId: string, sessionId: string) => boolean;
  /** The best painless result of the last months. */
  readonly bestOf: (stepId: string) => number | undefined;
  /** When the last set on any ladder was done; minus infinity without one. */
  readonly lastAtMs: number;
};

/** Reads the user's sets up to a moment, in one pass. */
export function readLadderLog(
  events: readonly SetEvent[],
  nowMs: number,
  profileId: string | undefined,
): LadderLog {
  const ladders = new Map<CalisthenicsLadderId, LadderSet[]>();
  const unfinished = new Set<string>();
  const bests = new Map<string, number>();

  for (const set of events) {
    const place = ladderStepOf(set.exerciseId);
    if (!place || !isTraining(set) || !isOwnSet(set, profileId)) continue;
    const atMs = Date.parse(set.occurredAtUtc);
    if (!isWithin(atMs, nowMs, MEMORY_DAYS)) continue;
    const { ladder, step, index } = place;
    if (isBrokenOff(set)) unfinished.add(`${step.exerciseId} ${set.sessionId}`);
    if (set.completion !== 'completed') continue;

    const measured = isTimedStep(step) ? set.durationSeconds : set.reps;
    const value = finite(measured) ? measured : undefined;
    const sets = ladders.get(ladder.id) ?? [];
    if (sets.length === 0) ladders.set(ladder.id, sets);
    sets.push({ set, atMs, step: index, value });
    if (value !== undefined && !set.painReported && isWithin(atMs, nowMs, FORM_DAYS)) {
      bests.set(step.exerciseId, Math.max(value, bests.get(step.exerciseId) ?? value));
    }
  }
  for (const sets of ladders.values()) sets.sort((a, b) => a.atMs - b.atMs);

  return {
    lastAtMs: Math.max(...[...ladders.values()].flatMap((sets) => sets.at(-1)?.atMs ?? [])),
    setsOf: (ladder) => ladders.get(ladder) ?? [],
    isUnfinished: (stepId, sessionId) => unfinished.has(`${stepId} ${sessionId}`),
    bestOf: (stepId) => bests.get(stepId),
  };
}

/** Whether a set is one that trains, not a warm-up or a drill, and still stands in the log. */
export const isTraining = ({ kind, deletedAtUtc }: SetEvent): boolean =>
  !deletedAtUtc && (kind === 'working' || kind === 'skill');

export const isTrained = (set: SetEvent): boolean => set.completion === 'completed' && isTraining(set);

export const isBrokenOff = ({ completion }: SetEvent): boolean =>
  completion === 'partial' || completion === 'aborted';

/** Whether a set is the user's; without an id on either side it is. */
export const isOwnSet = ({ userId }: SetEvent, profileId: string | undefined): boolean =>
  !userId || !profileId || userId === profileId;

/** Whether a moment lies in the last days up to now; an unreadable one doesn't. */
export const isWithin = (atMs: number, nowMs: number, days: number): boolean =>
  atMs <= nowMs && nowMs - atMs <= days * DAY_MS;

export const feltEasy = ({ effortLabel, rir }: SetEvent): boolean =>
  effortLabel === 'easy' || (rir ?? 0) >= EASY_RIR;
