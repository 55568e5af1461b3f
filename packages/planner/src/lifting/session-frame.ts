import { DEFAULT_CONFIG, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import type { PlannedWorkout } from '../planned-workout';
import { groupSeconds, secondsOf, sessionPlan } from '../session-plan';
import type { Today } from '../today';
import type { Demand } from './demand';
import { easyEnd, NO_END } from './easy-end';
import { type Extras, extrasAround } from './extras';

/** What stands around the exercises of a session, and the time that it leaves them. */
export type SessionFrame = {
  readonly extras: Extras;
  /** The exercises of the extras. */
  readonly exerciseIds: readonly string[];
  readonly warmupSeconds: number;
  readonly bufferSeconds: number;
  /** For the exercises themselves. */
  readonly seconds: number;
};

/** Time kept for what nobody plans: a drink, a chat, a taken bench. */
const BUFFER_SHARE = 0.05;

/** The extras are chosen for the exercises that the session would hold without them. */
export function sessionFrame(
  today: Today,
  exercisesFor: (seconds: number) => readonly string[],
): SessionFrame {
  const minutes = today.profile.durationMinutes;
  const bufferSeconds = Math.round(minutes * 60 * BUFFER_SHARE);
  const seconds = minutes * 60 - bufferSeconds;
  const extras = extrasAround(exercisesFor(seconds), today);
  const warmupSeconds = extras.before.length > 0 ? 0 : DEFAULT_CONFIG.generalWarmupSeconds;
  return {
    extras,
    exerciseIds: [...extras.before, ...extras.after].map(({ exerciseId }) => exerciseId),
    warmupSeconds,
    bufferSeconds,
    seconds: seconds - warmupSeconds - extras.secondsInside,
  };
}

/** The whole workout, its extras included. */
export function framedWorkout(
  today: Today,
  { extras, warmupSeconds, bufferSeconds, seconds }: SessionFrame,
  { fewerSets }: Demand,
  {
    blocks,
    exerciseGroups = [],
    alternatives,
    reasons,
    ...session
  }: Pick<SessionPlan, 'focus' | 'title' | 'blocks' | 'exerciseGroups'> &
    Pick<PlannedWorkout, 'alternatives' | 'reasons'>,
): PlannedWorkout {
  const isCooldown = ({ role }: PlanBlock) => role === 'cooldown';
  const around = [...extras.before, ...extras.after];
  const left = seconds - secondsOf(blocks) - groupSeconds({ blocks, exerciseGroups });
  // What is shorter for a reason isn't filled up again.
  const end = fewerSets > 0 ? NO_END : easyEnd(today, [...around, ...blocks], left);
  const after = [
    ...extras.after.filter((block) => !isCooldown(block)),
    ...end.blocks,
    ...extras.after.filter(isCooldown),
  ];
  return {
    plan: sessionPlan(today, {
      ...session,
      blocks: [...extras.before, ...blocks, ...after],
      exerciseGroups: [...exerciseGroups, ...extras.exerciseGroups],
      minutes: today.profile.durationMinutes,
      warmupSeconds,
      bufferSeconds,
    }),
    alternatives: [...extras.before.map(() => []), ...alternatives, ...after.map(() => [])],
    reasons: [...reasons, ...end.reasons],
  };
}
