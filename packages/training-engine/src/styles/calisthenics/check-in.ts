import type { CalisthenicsLadderId, EquipmentProfile, SetEvent } from '@velmo/contracts';
import {
  CALISTHENICS_LADDERS,
  calisthenicsLadder,
  type LadderStep,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import { clamp, DAY_MS, finite } from '../../basics/numbers';
import { kitAvailable } from './ladder-kit';
import { isOwnSet, isTrained } from './ladder-log';
import { type LadderInput, ladderPositions } from './ladder-positions';
import type { LadderSteps } from './placement';
import { calisthenicsSettings, type ResolvedCalisthenicsSettings } from './settings';

/** Days between check-ins. */
export const CHECK_IN_DAYS = 14;
/** Sessions on one step that make a ladder stalled. */
export const STALLED_SESSIONS = 6;

const LIGHTER_DAYS = 7;

export type CalisthenicsCheckIn = {
  readonly due: boolean;
  /** The last check-in, or the start of calisthenics. */
  readonly sinceUtc: string;
  readonly levelledUp: readonly CalisthenicsLadderId[];
  readonly stalled: readonly CalisthenicsLadderId[];
  readonly sessions: number;
  /** Sessions that the week's plan asked for and that weren't done. */
  readonly missed: number;
};

/** Go on, take a lighter week, or go back a step on the ladders that stalled. */
export type CalisthenicsCheckInAnswer = 'continue' | 'lighter' | 'stepBack';

/** What the last two weeks, or the time since the last check-in, brought. */
export function calisthenicsCheckIn(
  input: LadderInput & { readonly daysPerWeek: number },
): CalisthenicsCheckIn {
  const { profile, now, events, daysPerWeek } = input;
  const { checkedAtUtc, startedAtUtc } = calisthenicsSettings(profile, now);
  const sinceUtc = checkedAtUtc ?? startedAtUtc;
  const nowMs = Date.parse(now);
  const sinceMs = Date.parse(sinceUtc);
  const startMs = Math.max(sinceMs, nowMs - CHECK_IN_DAYS * DAY_MS);

  const isRecent = ({ occurredAtUtc }: SetEvent) =>
    Date.parse(occurredAtUtc) >= startMs && Date.parse(occurredAtUtc) <= nowMs;
  const recent = events.filter(
    (set) => ladderStepOf(set.exerciseId) && isTrained(set) && isOwnSet(set, profile.id) && isRecent(set),
  );
  const sessions = new Set(recent.map(({ sessionId }) => sessionId)).size;
  const trained = new Set(recent.map(({ exerciseId }) => ladderStepOf(exerciseId)?.ladder.id));
  const ladders = CALISTHENICS_LADDERS.map(({ id }) => id).filter((id) => trained.has(id));

  const after = ladderPositions(input);
  const before = ladderPositions({ ...input, now: new Date(startMs).toISOString() });
  // Sets that still grow lead to the next step by themselves: a long hold takes more sessions than that.
  const isGrowing = (id: CalisthenicsLadderId) =>
    after[id].step > before[id].step ||
    (after[id].shortest ?? 0) > shortestAtFirst(recent, id, after[id].step);
  const planned = Math.round((daysPerWeek * (nowMs - startMs)) / (7 * DAY_MS));
  return {
    due: nowMs - sinceMs >= CHECK_IN_DAYS * DAY_MS && sessions > 0,
    sinceUtc,
    levelledUp: ladders.filter((id) => after[id].step > before[id].step),
    stalled: ladders.filter(
      (id) => after[id].status === 'stay' && after[id].sessions >= STALLED_SESSIONS && !isGrowing(id),
    ),
    sessions,
    missed: Math.max(0, planned - sessions),
  };
}

/** The lowest result of the first of these sessions on a step. */
function shortestAtFirst(sets: readonly SetEvent[], ladderId: CalisthenicsLadderId, step: number): number {
  const onStep = sets.filter(({ exerciseId }) => {
    const place = ladderStepOf(exerciseId);
    return place?.ladder.id === ladderId && place.index === step;
  });
  const startedAtUtc = onStep.map(({ occurredAtUtc }) => occurredAtUtc).sort()[0];
  const first = onStep.find(({ occurredAtUtc }) => occurredAtUtc === startedAtUtc)?.sessionId;
  const results = onStep.filter(({ sessionId }) => sessionId === first);
  return Math.min(...results.map(({ reps, durationSeconds }) => reps ?? durationSeconds ?? 0));
}

/** The settings after an answer; `steps` are the present ones of the ladders to step back on. */
export function applyCheckIn(
  settings: ResolvedCalisthenicsSettings,
  answer: CalisthenicsCheckInAnswer,
  steps: LadderSteps,
  atUtc: string,
  equipment?: EquipmentProfile,
): ResolvedCalisthenicsSettings {
  const checked = { ...settings, checkedAtUtc: atUtc };
  if (answer === 'lighter') {
    const untilMs = Date.parse(atUtc) + LIGHTER_DAYS * DAY_MS;
    return { ...checked, lighterUntilUtc: new Date(untilMs).toISOString() };
  }
  if (answer !== 'stepBack') return checked;

  const isPassedOver = ({ exerciseId, weighted, optional }: LadderStep): boolean =>
    (weighted === true && !settings.weighted) ||
    (optional === true && !(equipment && kitAvailable(equipment, exerciseId)));
  const levels = { ...settings.levels };
  for (const [id, step] of Object.entries(steps)) {
    const ladder = calisthenicsLadder(id);
    if (!ladder || !finite(step)) continue;
    const below = ladder.steps.slice(0, clamp(Math.round(step), 0, ladder.steps.length - 1));
    const target = below.findLastIndex((lower) => !isPassedOver(lower));
    levels[ladder.id] = { step: Math.max(0, target), atUtc, source: 'user' };
  }
  return { ...checked, levels };
}
